/*
 * Asks a hook at each call whether the boost's button is shown.
 */
namespace Tolvane.Merrowdale.View;

public class BuffBoostHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    public BoostConfirmDialog.BoostType boostType;

    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);
}
