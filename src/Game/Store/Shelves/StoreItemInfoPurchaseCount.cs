/*
 * Leaves the count text and both panels to a hook that runs on each Initialize.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class StoreItemInfoPurchaseCount : StoreItemInfo
{
    public GameObject? panel, purchasedAllPanel;
    public Label? countText;
    public bool numberOnly;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}
