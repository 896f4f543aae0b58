/*
 * Fills the settings panel from the current state and reacts to its controls. The music and sound
 * switches act directly on their audio controllers, while vibration is passed on as a view event.
 * The remaining buttons copy the player's id or open further panels. Game and view may be null,
 * and the handlers then skip what depends on them.
 */
using Tolvane.Audio;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UISettingsViewExt
{
    public static void Initialize(GardenGame? game, GardenGameView? gameView, UISettingsView panel)
    {
        // Without a callback, since showing the stored state must not count as the player flipping
        // the switch. A missing controller shows as off.
        panel.toggleMusic!.Set(ControllerOf<MusicController>()?.GetIsUnmute() ?? false, sendCallback: false);
        panel.toggleSfx!.Set(ControllerOf<SfxController>()?.GetIsUnmute() ?? false, sendCallback: false);
        panel.toggleVibrate!.Set(game?.settingsManager.isVibrate ?? false, sendCallback: false);
        // The name section needs a game, so it stays uninitialised without one; a view is expected
        // to exist whenever a game does.
        if (game != null)
            panel.GetComponentInChildren<UINameChangeView>()?.Initialize(game, gameView!);
        panel.versionText!.Text = new StringParamLoc("Settings/Version", TolRestAPI.GetVersionString());
        panel.playerIdText!.Text = PlayerId;
        // Hides the whole id section when there is no id to show or copy.
        panel.playerIdPanel!.SetActive(PlayerId != "");
    }

    public static void OnPlayerIdButtonClick(GardenGame? game, GardenGameView? gameView, UISettingsView panel)
    {
        UISettingsView.GUIUtilityCopyClipboard(PlayerId);
        Panel.Say("Settings/Copied");
    }

    public static void OnToggleMusicValueChanged(GardenGame? game, GardenGameView? gameView, UISettingsView panel, bool isOn) =>
        ControllerOf<MusicController>()?.SetIsUnmute(isOn);

    public static void OnToggleSfxValueChanged(GardenGame? game, GardenGameView? gameView, UISettingsView panel, bool isOn) =>
        ControllerOf<SfxController>()?.SetIsUnmute(isOn);

    public static void OnToggleVibrationChanged(GardenGame? game, GardenGameView? gameView, UISettingsView panel, bool isOn) =>
        gameView?.ViewEventVibrationChanged?.Invoke(EventDataPool.instance.GetViewEventVibrationChangedData(isOn));

    public static void OnCommunityButtonClick(GardenGame? game, GardenGameView? gameView, UISettingsView panel) =>
        Panel.Tell("Settings/Credits", "Settings/CreditsText");

    public static void OnSupportButtonClick(GardenGame? game, GardenGameView? gameView, UISettingsView panel) =>
        Panel.Tell("Settings/Help", "Settings/HelpText");

    public static void OnLanguageButtonClick(GardenGame? game, GardenGameView? gameView, UISettingsView panel) =>
        Panel.Open<UILanguageSelectView>("settings/languages", static _ => { });

    public static void OnLegalButtonClick(GardenGame? game, GardenGameView? gameView, UISettingsView panel) =>
        Panel.Open<UILegalView>(panel.legalViewPrefab.path, legal => legal.Initialize(game, gameView));

    /// <summary>
    /// Looked up on each use; a missing link anywhere in the chain gives an empty string, not an
    /// error.
    /// </summary>
    private static string PlayerId => MetaManager.instance?.GetSubManager<AccountSubManager>()?.GetCurTolAuthClient()?.pid ?? "";

    /// <summary>
    /// Null while the audio view or the controller is missing; flipping a switch then has no
    /// effect.
    /// </summary>
    private static T? ControllerOf<T>() where T : AudioController => MetaManager.MetaView?.GetSubView<AudioSubView>()?.GetController<T>();
}
