/*
 * Offers the requests through a set of widgets and leaves filling them to the rules. UIHouseView
 * settles the display state first, and the rules are then told of the change.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Panel in which the player chooses one of several bears' requests for a house.</summary>
public class UIHouseSelectView : UIHouseView
{
    public UIHouseSelectWidget[] selectWidgets = [];
    public Action<string>? onHouseSelected;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => this.Hook().Call(Game, GameView, this);

    public override void OnViewDisplayChanged(bool isDisplay)
    {
        base.OnViewDisplayChanged(isDisplay);
        this.Hook().Call(Game, GameView, this, isDisplay);
    }

    public override void OnViewEventHouseDisplayCategoryChanged(ViewEventHouseDisplayCategoryChangedData data)
    {
        base.OnViewEventHouseDisplayCategoryChanged(data);
        // The rule has an explicit name without the method's On prefix, so renaming the method
        // does not rename the rule.
        this.Hook("ViewEventHouseDisplayCategoryChanged").Call(Game, GameView, this, data);
    }
}
