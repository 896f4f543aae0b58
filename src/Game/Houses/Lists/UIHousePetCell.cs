/*
 * Ties a grid cell to one pet template. Initialize stores the context before it calls the rule,
 * Refresh runs its rule on the stored values, and a click hands the template ID to the callback.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>List cell for a pet that can move into a house.</summary>
public class UIHousePetCell : EnhancedGridButtonCell
{
    public UIPetInfo? petInfo;
    public GameObject? usedPanel;
    /// <summary>
    /// Hides the base member of the same name, so code holding the cell as its base type reaches
    /// the other one.
    /// </summary>
    public new Action<string>? onClick;

    public HouseCategory HouseCategory { get; private set; }

    public string? TemplateId { get; private set; }

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseCategory houseCategory, string templateId)
    {
        (Game, GameView, HouseCategory, TemplateId) = (game, gameView, houseCategory, templateId);
        this.Hook().Call(game, gameView, this, houseCategory, templateId);
    }

    public override void Refresh() => this.Hook().Call(Game, GameView, this);

    public override void OnButtonClick()
    {
        // Before Initialize and after OnUnload there is no template ID, and a click does nothing.
        if (TemplateId != null)
            onClick?.Invoke(TemplateId);
    }

    public override void OnUnload()
    {
        petInfo?.Unload();
        (Game, GameView, TemplateId, onClick) = (null, null, null, null);
        base.OnUnload();
    }
}
