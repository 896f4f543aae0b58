/*
 * Binds one house template to the widgets that present it. Initialize stores the game, the view
 * and the template ID and lets the rule fill the parts; Unload empties the parts and then forgets
 * all of these.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One request: the house as it could look, the bear who asks for it, the bear's words, and the reward.</summary>
public class UIHouseSelectWidget : Component, IUnloadable
{
    public UIHouseRender? houseRndr;
    public UIUnitInfoIcon? unitIcon;
    public Label? descText;
    public UIObjectPool? rewardPool;
    public UIButton? selectButton;
    public Action<string>? onHouseSelected;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public string? HouseTemplateId { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, string houseTemplateId)
    {
        (Game, GameView, HouseTemplateId) = (game, gameView, houseTemplateId);
        // The properties are set beforehand, so the rule can also read them from the widget.
        this.Hook().Call(game, gameView, this, houseTemplateId);
    }

    public virtual void Unload()
    {
        houseRndr?.Unload();
        unitIcon?.Unload();
        // Hands the reward entries back to the pool, which stays in place for the next Initialize.
        rewardPool?.ReleaseAll();
        (Game, GameView, HouseTemplateId, onHouseSelected) = (null, null, null, null);
    }
}
