/*
 * Opens the race's stall, fills its offer cells and counters, and shows progress towards a
 * guaranteed key. The set cell's Initialize sets up the progress bar and then the counter of each
 * offer. After that, model events keep the numbers current: a purchase makes loot fly from its
 * shelf, an opened box redraws the progress bar, and a changed resource rewrites its counter. The
 * stamp count is read from ButtonCard at each redraw, so nothing here stores it.
 */
using Lantern;
using Tolvane.Merrowdale.Race;
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

/// <summary>The stall beside the race: boxes of clothes, and a card with stamps.</summary>
public static class StoreItemRaceSetCellExt
{
    /// <summary>
    /// Must equal the id of an offer set in the store's data; otherwise Open finds nothing and no
    /// panel appears.
    /// </summary>
    private const string Clothes = "Outfits";

    internal static void Open(BaseGame game, BaseGameView gameView)
    {
        // While the store data is missing, the search runs over an empty array, so the call does
        // nothing.
        if (Array.Find(game.storeManager.tolStoreData?.lootboxOfferSets ?? [], static set => set.id == Clothes) is { } clothes)
            Panel.Open<UIRaceStallView>("race/stall", panel => panel.Initialize(game, gameView, clothes));
    }

    public static void Initialize(BaseGame game, BaseGameView gameView, StoreItemRaceSetCell cell, TolSpecialOfferSetBase offerSet)
    {
        cell.HeaderLabel?.Text = CommonUtil.LString("Race/Stall");
        cell.ProgressbarView!.Initialize(game, gameView);
        // Cells and offers can differ in number, so the loop ends with the shorter: with 4 cells
        // and 3 offers, the last cell's counter is not set up.
        for (int i = 0; i < Math.Min(cell.offerCells.Length, offerSet.offers!.Length); i++)
            cell.offerCells[i]!.GameObject.GetComponentInChildren<StoreItemPriceFlyUpReciever>()?.Initialize(game, gameView, offerSet.offers[i].buy?[0]);
    }
}

/// <summary>What was bought goes from its shelf to the number beside it. Boxes are opened at once.</summary>
public static class UIRaceStallViewExt
{
    public static void OnModelEventTolStorePurchased(BaseGame game, BaseGameView gameView, UIRaceStallView panel, ModelEventTolStorePurchasedData data)
    {
        // The shelf is found by the id of the offer bought; if no cell shows it, nothing flies.
        // Boxes are left out because they have no visible counter to fly to.
        if (Array.Find(panel.setCell!.offerCells, cell => cell?.Offer?.id == data.offerId) is { purchaseButton: { } shelf, Offer.buy: { } bought })
            LootGain.FlyFrom(shelf, game, gameView, bought.Where(static chest => chest.specType != SpecType.Lootbox));
    }
}

public static class StoreItemRaceGuaranteedBoxProgressbarExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, StoreItemRaceGuaranteedBoxProgressbar card)
    {
        card.ClaimKeysButton!.onClick.Set(card.OnClaimButtonClick, true);
        // The maximum comes before Show, which sets the bar's value against it.
        card.KeysBar!.UpdateMaxValue(ButtonCard.Stamps);
        card.KeyRewardsPanel?.Initialize(game, gameView, LootChest.ChestOutfitLootKeyGuaranteed(1));
        Show(game, card);
    }

    public static void OnClaimButtonClick(BaseGame game, BaseGameView gameView, StoreItemRaceGuaranteedBoxProgressbar card)
    {
        // The count is checked before the event below is raised, so the animation goes by the
        // stamps at the moment of the click. With fewer than a full card nothing flies, but the
        // event is still raised.
        if (ButtonCard.Count(game) >= ButtonCard.Stamps)
            LootGain.FlyFrom(card.KeyRewardsPanel!, game, gameView, LootChest.ChestOutfitLootKeyGuaranteed(1));
        gameView.ViewEventGuaranteedKeysClaimClicked?.Invoke(EventDataPool.instance.GetViewEventGuaranteedKeysClaimClickedData());
    }

    /// <summary>
    /// The event's data is ignored: Show reads the current count again.
    /// </summary>
    public static void OnModelEventFeaturedLootBoxOpenedGuaranteedProgress(
        BaseGame game, BaseGameView gameView, StoreItemRaceGuaranteedBoxProgressbar card, ModelEventFeaturedLootBoxOpenedGuaranteedProgressData data) => Show(game, card);

    public static void OnDestroy(BaseGame game, BaseGameView gameView, StoreItemRaceGuaranteedBoxProgressbar card) => card.KeyRewardsPanel?.Unload();

    private static void Show(BaseGame game, StoreItemRaceGuaranteedBoxProgressbar card)
    {
        int stamps = ButtonCard.Count(game);
        // The bar stops at full, while the text gives the whole count: with 12 stamps and a card
        // of 10, the bar is full and the text reads 12 / 10.
        card.KeysBar!.UpdateValue(Math.Min(stamps, ButtonCard.Stamps));
        card.KeysCountText?.Text = new StringParamLoc("{0} / {1}", stamps, ButtonCard.Stamps);
        card.ClaimKeysButton!.GetComponent<Lantern.Image>()!.Effect = stamps >= ButtonCard.Stamps ? Lantern.Effect.None : Lantern.Effect.Grayscale;
    }
}

/// <summary>How many of it the player has.</summary>
public static class StoreItemPriceFlyUpRecieverExt
{
    /// <summary>Before the counters at the top.</summary>
    private const int Nearest = 10;

    public static void Initialize(BaseGame game, BaseGameView gameView, StoreItemPriceFlyUpReciever counter, LootChest loot)
    {
        (counter.specType, counter.priority) = (loot.specType, Nearest);
        // A box is opened at once: there is nothing to count.
        counter.Transform.Parent!.GameObject.SetActive(loot.specType != SpecType.Lootbox);
        // Calls the event handler directly to write the first number, since no resource event need
        // have come yet.
        OnModelEventResourceUpdated(game, gameView, counter, loot);
    }

    public static void OnModelEventResourceUpdated(BaseGame game, BaseGameView gameView, StoreItemPriceFlyUpReciever counter, LootChest loot) =>
        counter.Label?.Text = game.GetResourceCount(loot.specType).ToString();
}
