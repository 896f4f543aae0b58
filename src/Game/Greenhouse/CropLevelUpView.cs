using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A bed of the greenhouse: what its crop is worth, and how it grows on.</summary>
public class CropLevelUpView : UIOverlay
{
    public CropInfo? cropInfo;
    public Label? levelText, timeText, maxText;
    public UIObjectPool? starPool;
    public UIFillBarMulti? progressBar;
    public Image? progressBarFill;
    public UIResourceInfo? uiPrice, uiCost;
    public UIButtonLongPress? levelUpButton;
    public Color inactiveStarColor = Color.White, activeStarColor = Color.White, maxStarColor = Color.White;

    public CoreGame? Game { get; private set; }

    public CoreGameView? GameView { get; private set; }

    public string? CropTemplateId { get; private set; }

    public void Initialize(CoreGame game, CoreGameView gameView, string cropTemplateId)
    {
        (Game, GameView, CropTemplateId) = (game, gameView, cropTemplateId);
        Hearing.Set(this, game, gameView, isListening: true);
        this.Hook().Call(game, gameView, this, cropTemplateId);
    }

    public override void OnUnload()
    {
        cropInfo?.Unload();
        starPool?.ReleaseAll();
        uiPrice?.Unload();
        uiCost?.Unload();
        if (Game != null)
            Hearing.Set(this, Game, GameView, isListening: false);
        (Game, GameView, CropTemplateId) = (null, null, null);
    }

    protected override void ListenToButtons(bool isListening) => levelUpButton?.onPressTick.Set(OnLevelUpButtonClick, isListening);

    private void OnLevelUpButtonClick() => this.Hook().Call(Game, GameView, this, CropTemplateId);
}
