/*
 * Draws one step of the endless offer and switches it between locked and ready to claim.
 * EndlessOfferViewExt creates the steps, decides which one is ready, and sets the onButtonClick
 * that a click is passed on to.
 */
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class EndlessOfferItemViewExt
{
    internal const string IsCalling = "IsCalling";

    public static void Initialize(GardenGame game, GardenGameView gameView, EndlessOfferItemView step, TolEndlessOffer offer)
    {
        step.itemInfo!.Initialize(game, gameView, offer.buy);
        OfferPurchase.ShowPrice(game, gameView, step.costButton!, offer.cost);
    }

    /// <summary>
    /// Sets all signs of the state together, so that lock, button, alert, animation and sprites
    /// agree. The alert also needs a step that is free.
    /// </summary>
    public static void SetIsCanClaim(this EndlessOfferItemView step, bool isCanClaim)
    {
        step.lockPanel!.SetActive(!isCanClaim);
        step.costButton!.button!.Interactable = isCanClaim;
        step.costButton.anchorAlert!.AddOrRemoveChild(isCanClaim && step.Offer is { cost: null });
        step.buttonAnim!.SetBool(IsCalling, isCanClaim);
        foreach (SpriteSelector selector in step.statusSpriteSelectors)
            selector.selectedIndex = isCanClaim ? 1 : 0;
    }

    public static void OnButtonClick(EndlessOfferItemView step) => step.onButtonClick?.Invoke(step.Offer!.index);
}
