/*
 * Leaves the decision whether the button is displayed to a hook.
 */
namespace Tolvane.Merrowdale.View;

public class NextStoryHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);
}
