/*
 * Runs the dialog that offers merge spoons for a tea break, which is a watched ad, or for gems.
 * Open creates the panel, and Initialize fills the unit info and both buttons from one store
 * offer, which ShowOffers looks up again after each store update. The tea break path grants its
 * loot here and closes the dialog itself. The gem path only starts a purchase, and the dialog
 * closes when the purchase event arrives.
 */
using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.View;

public static class UIMergeEnergyBuyDialogExt
{
    /// <summary>
    /// Serves as the id of the store offer and also as the key for the ad call and for
    /// TeaBreak.Price, so a change affects all three.
    /// </summary>
    private const string Spoons = "MergeSpoons";

    internal static void Open(HouseGame game)
    {
        if (GameModes.instance?.houseGameView is { } view)
            Panel.Open<UIMergeEnergyBuyDialog>("merge/spoons", dialog => dialog.Initialize(game, view));
    }

    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog)
    {
        dialog.unitInfo?.Initialize(game, gameView, "BiscuitGuestUnitTemplate");
        ShowOffers(game, gameView, dialog);
    }

    /// <summary>
    /// Shows a tea break. If the player stays to the end, grants the spoons and closes the dialog; otherwise it stays open, so that the
    /// player can still buy spoons for gems.
    /// </summary>
    public static void OnClaimButtonClick(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog) =>
        GameModes.instance!.houseGameAI.WatchAd?.Invoke(Spoons, state =>
        {
            if (state != AdViewState.Success)
                return;
            // Reads the offer when the ad ends, so a store update during the ad decides what is
            // granted. Without an offer, the loop runs over an empty list.
            foreach (LootChest spoons in dialog.AdsOffer?.buyWithAds ?? [])
                game.GrantLoot(spoons, AnalyticsSource.Store_Special);
            Audio.AudioTrigger.PlaySound("level_up");
            dialog.RequestClose();
        });

    public static void OnPremiumClaimButtonClick(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog)
    {
        if (dialog.GemOffer is { } offer)
            GameModes.instance!.gardenGameAI.GetAISubController<AI.TolStoreGardenAISubController>()!.PurchaseWith(offer.id, SpecType.Gems);
    }

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog) => dialog.unitInfo?.Unload();

    public static void OnModelEventMergeEventIdChanged(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog,
        ModelEventMergeEventIdChangedData data) => dialog.RequestClose();

    public static void OnModelEventTolStoreUpdated(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog,
        ModelEventTolStoreUpdatedData data) => ShowOffers(game, gameView, dialog);

    /// <summary>
    /// Does not look at what was bought: each purchase event closes the dialog.
    /// </summary>
    public static void OnModelEventTolStorePurchased(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog,
        ModelEventTolStorePurchasedData data) => dialog.RequestClose();

    /// <summary>Shows the offer's two buttons: one for a tea break, one for gems.</summary>
    private static void ShowOffers(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog)
    {
        // Both properties hold the same offer: its buyWithAds list is for the tea break, its buy
        // list for gems. If the store has no such offer they become null, and the return below
        // leaves the buttons as they were.
        dialog.AdsOffer = dialog.GemOffer = game.storeManager.tolStoreData?.GetOfferById(Spoons);
        if (dialog.GemOffer is not { } offer)
            return;
        dialog.adClaimButton?.Initialize(game, gameView, TeaBreak.Price(Spoons));
        dialog.gemClaimButton?.Initialize(game, gameView, offer.cost);
        // Only the first chest is shown. A null list leaves a bare "+", but a list that exists
        // must not be empty, because index 0 is read.
        dialog.adClaimButton?.GetButtonText()?.Text = $"+{offer.buyWithAds?[0].dropCount}";
        dialog.gemClaimButton?.GetButtonText()?.Text = $"+{offer.buy?[0].dropCount}";
    }
}
