using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Sounds, language, the player's id and what has to be said by law.</summary>
public class UISettingsView : GamePanel<GardenGame, GardenGameView>
{
    public Label? versionText, playerIdText;
    public GameObject? playerIdPanel;
    public UIButton? copyPlayerIdButton, communityButton, languageButton, supportButton, legalButton;
    public UIButtonLongPress? titlePress;
    public UIToggle? toggleMusic, toggleSfx, toggleVibrate;
    public TolAssetPrefab legalViewPrefab = new();

    public static void GUIUtilityCopyClipboard(string text) => Clipboard.Text = text;

    public void Initialize(GardenGame? game, GardenGameView? gameView)
    {
        Bind(game!, gameView!);
        this.Hook().Call(game, gameView, this);
    }

    protected override void Listen(bool isListening)
    {
        titlePress?.onLongPressStart.Set(OnTitleLongPress, isListening);
        copyPlayerIdButton?.onClick.Set(OnPlayerIdButtonClick, isListening);
        toggleMusic?.onValueChanged.Set(OnToggleMusicValueChanged, isListening);
        toggleSfx?.onValueChanged.Set(OnToggleSfxValueChanged, isListening);
        toggleVibrate?.onValueChanged.Set(OnToggleVibrationChanged, isListening);
    }

    private void OnTitleLongPress() => this.Hook().Call(Game, GameView, this);

    private void OnPlayerIdButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnToggleMusicValueChanged(bool isOn) => this.Hook().Call(Game, GameView, this, isOn);

    private void OnToggleSfxValueChanged(bool isOn) => this.Hook().Call(Game, GameView, this, isOn);

    private void OnToggleVibrationChanged(bool isOn) => this.Hook().Call(Game, GameView, this, isOn);
}

/// <summary>The button that opens the settings.</summary>
public class SettingsHudButton : HeadsUpDisplayButton
{
    public TolAssetPrefab settingsViewPrefab = new();

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        if (OverlaySubView.instance is not { } overlays || overlays.Create<UISettingsView>(settingsViewPrefab) is not { } panel)
            return;
        panel.Initialize(GardenGame ?? CoreGameManager.instance?.gardenGame, GardenGameView ?? CoreGameManager.instance?.gardenGameView);
        overlays.Open(panel);
    }
}
