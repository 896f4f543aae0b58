/*
 * Shows an offer's discount, and hides the view if there is no offer, it is away or the discount
 * isn't above zero.
 */
namespace Tolvane.Merrowdale.View;

public static class StoreItemInfoValueExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoValue info)
    {
        int less = info.Offer is { } offer && !offer.IsAway() ? offer.GetDiscountValue() : 0;
        info.GameObject.SetActive(less > 0);
        info.valueText?.Text = new StringParamLoc("Shop/Value", less);
    }
}
