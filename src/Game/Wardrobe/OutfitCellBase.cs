/*
 * Holds what one list cell needs to draw itself: the game, its view and a template id. Initialize
 * stores them before OnInitialize, so overrides can rely on them.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class for an outfit or pet in a list.</summary>
public abstract class OutfitCellBase : EnhancedGridCell
{
    public UIButton? button;
    public GameObject? equippedPanel;
    public UIAvatarIcon? equippedAvatarIcon;
    public Action<string>? onClick;

    public string? TemplateId { get; private set; }

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, string templateId)
    {
        (Game, GameView, TemplateId) = (game, gameView, templateId);
        OnInitialize();
    }

    public virtual void OnInitialize() { }

    public override void OnUnload()
    {
        // The click callback is dropped along with the data, so an owner must set onClick again
        // when it reuses the cell.
        equippedAvatarIcon?.Unload();
        (onClick, TemplateId, Game, GameView) = (null, null, null, null);
        base.OnUnload();
    }

    private void OnButtonClick()
    {
        // The id is null before Initialize and after unloading; nothing is reported then.
        if (TemplateId != null)
            onClick?.Invoke(TemplateId);
    }
}
