/*
 * Leaves it to a hook whether the garden button is displayed.
 */
namespace Tolvane.Merrowdale.View;

public class DecorShopGuestHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);
}
