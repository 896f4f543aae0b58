using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel of a limited offer. It only opens when the player taps the offer's button, and can always be closed.</summary>
public static class StoreOfferPopupViewExt
{
    /// <summary>ID of the market's set of offers. The panel's text for the last day is about the market.</summary>
    private const string Market = "Market";

    private static readonly TimeSpan lastDay = TimeSpan.FromDays(1);

    internal static void Open(BaseGame game, BaseGameView gameView, TolSpecialOffer offer) =>
        Panel.Open<StoreOfferPopupView>("store/popup", panel =>
        {
            panel.Initialize(game, gameView, offer);
            if (offer.desc.term == null)
                panel.offerInfo!.Find<StoreItemInfoNameDesc>()!.descText!.Text = ScriptLocalization.Shop.PackedByPaw;
            var set = game.storeManager.tolStoreData?.GetOfferSetByOfferId(offer.id) as TolSpecialOfferSet;
            panel.SetIsLastChance(set != null && set.end - ServerTime.Utc < lastDay);
            panel.lastChancePanel?.SetActive(panel.IsLastChance && set!.id == Market);
            set?.SetIsNewState(TolSpecialOfferNewState.Seen);
            game.storeManager.nextPopupOfferId = null;
            Seller?.OnPopupOfferShown(offer.id, isAuto: false);
        });

    private static AI.TolStoreGardenAISubController? Seller =>
        Core.GameModes.instance?.gardenGameAI.GetAISubController<AI.TolStoreGardenAISubController>();

    public static void OnPurchaseButtonClick(BaseGame game, BaseGameView gameView, StoreOfferPopupView panel)
    {
        panel.PurchaseStatus = StoreOfferPopupView.PurchaseStatus_Accept;
        StoreOfferDetailsViewExt.OnPurchaseButtonClick(game, gameView, panel);
    }

    /// <summary>Opens the shop, which has all offers of the set.</summary>
    public static void OnDetailsButtonClick(BaseGame game, BaseGameView gameView, StoreOfferPopupView panel)
    {
        string offerId = panel.Offer!.id;
        panel.PurchaseStatus = StoreOfferPopupView.PurchaseStatus_Accept;
        panel.RequestClose();
        StoreViewExt.Open(game, gameView, offerId);
    }

    public static void SetIsLastChance(this StoreOfferPopupView panel, bool isLastChance)
    {
        panel.IsLastChance = isLastChance;
        panel.lastChancePanel?.SetActive(isLastChance);
    }

    /// <summary>
    /// Always returns true, so the player can close the panel. On the offer's last day, closing it without tapping another button declines
    /// the offer: the guide no longer points it out, but it can still be bought.
    /// </summary>
    public static bool IsCanClose(BaseGame? game, BaseGameView? gameView, StoreOfferPopupView panel)
    {
        if (panel is { IsLastChance: true, PurchaseStatus: StoreOfferPopupView.PurchaseStatus_Undecided, Offer: { } offer }
            && game?.storeManager.tolStoreData?.GetOfferById(offer.id) != null)
        {
            panel.PurchaseStatus = StoreOfferPopupView.PurchaseStatus_Reject;
            Seller?.RejectLastChanceOffer(offer.id);
        }
        return true;
    }
}
