/*
 * Drives the level-up panel of one crop through rule hooks. Initialize stores the crop's ID and
 * binds the panel before its hook runs; after that, the periodic update and the button each run a
 * hook, but only while a CoreGame is bound. OnUnload releases the widgets and forgets the crop.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of a greenhouse bed: the value of its crop, and the price of the next level.</summary>
public class CropLevelUpView : GamePanel<CoreGame, CoreGameView>
{
    public CropInfo? cropInfo;
    public Label? levelText, timeText, maxText;
    public UIObjectPool? starPool;
    public UIFillBarMulti? progressBar;
    public Image? progressBarFill;
    public UIResourceInfo? uiPrice, uiCost;
    /// <summary>
    /// The attribute refers to the private handler by its name as a string, so renaming the method
    /// means changing the string too.
    /// </summary>
    [Calls("OnLevelUpButtonClick", "onPressTick")] public UIButtonLongPress? levelUpButton;
    public Color inactiveStarColor = Color.White, activeStarColor = Color.White, maxStarColor = Color.White;

    public string? CropTemplateId { get; private set; }

    public void Initialize(CoreGame game, CoreGameView gameView, string cropTemplateId)
    {
        CropTemplateId = cropTemplateId;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, cropTemplateId);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
    }

    private void OnLevelUpButtonClick()
    {
        if (Game != null)
            this.Hook().Call(Game, GameView, this, CropTemplateId);
    }

    public override void OnUnload()
    {
        cropInfo?.Unload();
        starPool?.ReleaseAll();
        uiPrice?.Unload();
        uiCost?.Unload();
        CropTemplateId = null;
        base.OnUnload();
    }
}
