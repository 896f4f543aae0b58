/*
 * Shows one piece of house decor in a grid and reports clicks on it by template ID. Initialize
 * stores its arguments before it runs the hook, so a later Refresh can run its own hook from the
 * stored values alone.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class StoreHouseDecorCell : EnhancedGridCell
{
    public UIButton? button;
    public UIHouseDecorInfo? decorInfo;
    public UICostButton? costButton;
    public UIAnchor? anchorAlert, anchorAnimated;
    public Action<string>? onClick;

    public string? HouseTemplateId { get; private set; }

    public string? TemplateId { get; private set; }

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string houseTemplateId, string templateId)
    {
        (Game, GameView, HouseTemplateId, TemplateId) = (game, gameView, houseTemplateId, templateId);
        this.Hook().Call(game, gameView, this, houseTemplateId, templateId);
    }

    public override void Refresh() => this.Hook().Call(Game, GameView, this);

    /// <summary>
    /// Also drops onClick, so a cell that is used again needs its callback set again.
    /// </summary>
    public override void OnUnload()
    {
        decorInfo?.Unload();
        costButton?.Unload();
        anchorAlert?.Unload();
        anchorAnimated?.Unload();
        (Game, GameView, TemplateId, onClick) = (null, null, null, null);
        base.OnUnload();
    }

    private void OnButtonClick()
    {
        // TemplateId is null before Initialize and after OnUnload; a click at such a time is
        // ignored.
        if (TemplateId != null)
            onClick?.Invoke(TemplateId);
    }
}
