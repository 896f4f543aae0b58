/*
 * Fills the page with cards for the house offers and with one list of furniture per tab. The cards
 * are laid out again after each store update, while a furniture list is set up once, when its tab
 * is first shown. Model events only note the affected types in DirtyTypes, and the next OnUpdate
 * refreshes those lists and clears the set. A click on furniture leads through Ask to a
 * confirmation, which raises an unlock request; the unlocked event then brings the message and the
 * reward.
 */
using System.Numerics;
using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The shop's page for houses, with offers of honey and furniture boxes above the furniture catalogue. Purchased furniture is added to the
/// player's stock.
/// </summary>
public static class StoreTabSubWidgetHouseExt
{
    /// <summary>An empty house ID for the cells, which expect one. The furniture in this catalogue fits into every house.</summary>
    private const string AnyHouse = "";

    /// <summary>
    /// The position in this array is also the tab index in decorTabWidget, so both must have the
    /// same order. FloorItem, for example, is at 2 and belongs to the third tab.
    /// </summary>
    private static readonly HouseDecorType[] places =
    [
        HouseDecorType.Wallpaper, HouseDecorType.Flooring, HouseDecorType.FloorItem, HouseDecorType.WallItem, HouseDecorType.Accessories
    ];

    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, bool isDelayLoad)
    {
        // Show the page's own counter for honey only if there is none above the panel. Houses and the yard have one there.
        if (Core.GameModes.instance?.ShownView?.GetSubView<ResourcesSubView>()?.ResourceViewList?.GetResourceView(SpecType.Honey) == null)
            page.resourceView!.Initialize(game, gameView);
        else
            page.resourceView!.GameObject.SetActive(false);
        FillParcels(game, gameView, page);
        // A negative current index becomes 0, which selects the wallpaper list, since a negative
        // one cannot be used to read places.
        FillPlace(game, gameView, page, Math.Max(0, page.decorTabWidget!.CurTabIndex));
    }

    /// <summary>
    /// Does nothing before OnInitialize, which lays out the offers itself. The furniture lists are
    /// left alone here, as they are refreshed through DirtyTypes.
    /// </summary>
    public static void Refresh(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page)
    {
        if (page.IsInitialized)
            FillParcels(game, gameView, page);
    }

    public static void OnUpdate(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, float deltaTime)
    {
        if (page.DirtyTypes.Count == 0)
            return;
        // Several events between two updates can mark the same type, but its list is refreshed
        // only once here.
        for (int i = 0; i < places.Length; i++)
            if (page.DirtyTypes.Contains(places[i]))
                page.decorTabWidget!.GetTabWidget<StoreHouseDecorSlotWidget>(i)!.Refresh();
        page.DirtyTypes.Clear();
    }

    public static void OnTabChanged(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, int tabIndex, bool isDisplay)
    {
        if (isDisplay)
            FillPlace(game, gameView, page, tabIndex);
    }

    public static Vector2 GetScreenPosByOfferId(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, string offerId)
    {
        // Without an active card for the offer, the position of the page itself is used.
        Component place = page.voucherCellPool!.GetActiveObjects<StoreItemCell>().FirstOrDefault(cell => cell.Offer?.id == offerId)
            ?? (Component)page;
        return ((RectTransform)place.Transform).GetScreenPos();
    }

    public static void OnModelEventTolStoreUpdated(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page,
        ModelEventTolStoreUpdatedData data) => Refresh(game, gameView, page);

    /// <summary>Updates the alerts, which depend on what the player can afford.</summary>
    public static void OnModelEventResourceUpdated(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page,
        ModelEventResourceUpdatedData data)
    {
        // Prices in every list may depend on the balance, so all five types are marked.
        if (data.specType is SpecType.Honey or SpecType.Gems)
            page.DirtyTypes.UnionWith(places);
    }

    public static void OnModelEventHouseDecorOwnedCountChanged(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page,
        ModelEventHouseDecorOwnedCountChangedData data) => MarkPlaceOf(page, data.houseDecorTemplateId);

    public static void OnModelEventHouseWatchAdUnlockCountChanged(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page,
        ModelEventHouseWatchAdUnlockCountChangedData data) => MarkPlaceOf(page, data.houseDecorTemplateId);

    public static void OnModelEventHouseDecorCatalogUnlocked(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page,
        ModelEventHouseDecorCatalogUnlockedData data)
    {
        Panel.Say("Shop/InStock");
        // A null reward or a drop count of zero shows the message only.
        if (data.reward is { dropCount.isZero: false } hearts)
            LootGain.FlyFrom(page.decorTabWidget!, game, gameView, hearts);
    }

    /// <summary>
    /// An ID without a template marks nothing.
    /// </summary>
    private static void MarkPlaceOf(StoreTabSubWidgetHouse page, string decorId)
    {
        if (HouseDecorTemplate.GetById(decorId) is { } decor)
            page.DirtyTypes.Add(decor.decorType);
    }

    /// <summary>
    /// The type must be one of those in places; for another one, IndexOf gives -1, which is no tab.
    /// </summary>
    internal static void ShowPlace(StoreTabSubWidgetHouse page, HouseDecorType place) =>
        page.decorTabWidget!.SetTabDisplay(Array.IndexOf(places, place), isDisplayed: true);

    /// <summary>Creates the list for one type of furniture when the player first opens it.</summary>
    private static void FillPlace(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, int index)
    {
        StoreHouseDecorSlotWidget slot = page.decorTabWidget!.GetTabWidget<StoreHouseDecorSlotWidget>(index)!;
        // This runs each time a tab is shown, so a list that is already set up is kept together
        // with its click handler.
        if (slot.IsInitialized)
            return;
        slot.Initialize(game, gameView, AnyHouse, places[index]);
        slot.onDecorClick = id => Ask(game, gameView, page, id);
    }

    private static void FillParcels(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page)
    {
        // Returns the former cards to the pool first; otherwise they would stay beside the new
        // ones. Sets are flattened into their offers, without headers, and missing store data
        // leaves no cards.
        page.voucherCellPool!.ReleaseAll();
        foreach (TolSpecialOffer offer in game.storeManager.tolStoreData?.GetOffersByType(TolSpecialOfferType.House)?.SelectMany(
            static sets => sets).SelectMany(static set => set.offers!) ?? [])
            page.voucherCellPool.Get<StoreItemCell>()!.Initialize(game, gameView, offer);
    }

    private static void Ask(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, string decorId)
    {
        // The price is worked out at the click, from the current state of the house manager. The
        // ID must have a template and a cost.
        LootChest price = HouseDecorTemplate.GetById(decorId)!.GetCost(game.houseManager)!;
        page.BuyConfirmDialog = OfferPurchase.Confirm(game, gameView, decorId, price, [LootChest.ChestHouseDecor(decorId, 1)],
            () => gameView.ViewEventHouseDecorCatalogUnlockRequested?.Invoke(
                EventDataPool.instance.GetViewEventHouseDecorCatalogUnlockRequestedData(decorId)));
    }
}
