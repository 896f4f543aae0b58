using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of the settings: sound, language, player ID, support and legal information.</summary>
public class UISettingsView : GamePanel<GardenGame, GardenGameView>
{
    public Label? versionText, playerIdText;
    public GameObject? playerIdPanel;
    [Calls("OnPlayerIdButtonClick")] public UIButton? copyPlayerIdButton;
    public UIButton? communityButton, languageButton, supportButton, legalButton;
    public UIToggle? toggleMusic, toggleSfx;
    [Calls("OnToggleVibrationChanged", "onValueChanged")] public UIToggle? toggleVibrate;
    public TolAssetPrefab legalViewPrefab = new();

    public static void GUIUtilityCopyClipboard(string text) => Clipboard.Text = text;

    public void Initialize(GardenGame? game, GardenGameView? gameView)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }
}

/// <summary>The button that opens the settings.</summary>
public class SettingsHudButton : HeadsUpDisplayButton
{
    public TolAssetPrefab settingsViewPrefab = new();

    public void OnButtonClick()
    {
        if (OverlaySubView.instance is not { } overlays || overlays.Create<UISettingsView>(settingsViewPrefab) is not { } panel)
            return;
        try
        {
            panel.Initialize(GardenGame ?? GameModes.instance?.gardenGame, GardenGameView ?? GameModes.instance?.gardenGameView);
        }
        catch
        {
            // The panel couldn't be filled. Remove it, since it would otherwise stay incomplete on the screen.
            GameObject.Destroy(panel.GameObject);
            throw;
        }
        overlays.Open(panel);
    }
}
