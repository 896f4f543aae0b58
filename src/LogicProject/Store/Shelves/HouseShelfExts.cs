/*
 * Runs the shop page for houses: parcels in one pool of cells, and furniture in one tab for each
 * type. A tab's list is set up when the tab is first shown; its scroller sorts the pieces and puts
 * headers between them, and its cells show price and marks. Events about resources or single
 * pieces don't redraw anything themselves but add types to DirtyTypes, which OnUpdate works off
 * and clears. A click on a piece leads to Ask, which raises the request to buy only once the
 * player confirms.
 */
using System.Numerics;
using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Honey above, the catalogue below. A piece that is bought here waits in the stock of the houses.</summary>
public static class StoreTabSubWidgetHouseExt
{
    /// <summary>What is bought here fits every house.</summary>
    private const string AnyHouse = "";

    /// <summary>
    /// The position here is the tab index, which FillPlace, OnUpdate and ShowPlace rely on. A
    /// change of order must match the order of the tabs.
    /// </summary>
    private static readonly HouseDecorType[] places = [HouseDecorType.Wallpaper, HouseDecorType.Flooring, HouseDecorType.FloorItem, HouseDecorType.WallItem, HouseDecorType.Accessories];

    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, bool isDelayLoad)
    {
        page.resourceView!.Initialize(game, gameView);
        FillParcels(game, gameView, page);
        // Treats a negative index as the first tab, so that one list is filled at the start.
        FillPlace(game, gameView, page, Math.Max(0, page.decorTabWidget!.CurTabIndex));
    }

    public static void Refresh(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page)
    {
        // A store update can arrive before the page is set up; then there is nothing to refresh
        // yet. The furniture lists don't depend on the store's offers and are left alone.
        if (page.IsInitialized)
            FillParcels(game, gameView, page);
    }

    public static void OnUpdate(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, float deltaTime)
    {
        if (page.DirtyTypes.Count == 0)
            return;
        for (int i = 0; i < places.Length; i++)
            if (page.DirtyTypes.Contains(places[i]))
                page.decorTabWidget!.GetTabWidget<StoreHouseDecorSlotWidget>(i)!.Refresh();
        // Cleared only after all tabs are checked. Several changes between two updates thus cost
        // one refresh per type.
        page.DirtyTypes.Clear();
    }

    public static void OnTabChanged(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, int tabIndex, bool isDisplay)
    {
        // Lists of tabs that are being hidden aren't filled.
        if (isDisplay)
            FillPlace(game, gameView, page, tabIndex);
    }

    public static Vector2 GetScreenPosByOfferId(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, string offerId)
    {
        // Falls back to the page itself if no active cell shows the offer, so the caller still
        // gets a position; without a canvas or camera it is (0, 0).
        Component place = page.voucherCellPool!.GetActiveObjects<StoreItemCell>().FirstOrDefault(cell => cell.Offer?.id == offerId) ?? (Component)page;
        return page.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera is { } camera ? camera.WorldToScreen(place.Transform.Position) : default;
    }

    public static void OnModelEventTolStoreUpdated(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, ModelEventTolStoreUpdatedData data) => Refresh(game, gameView, page);

    /// <summary>Prices turn grey or green with the purse.</summary>
    public static void OnModelEventResourceUpdated(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, ModelEventResourceUpdatedData data)
    {
        // Marks all five types, since a change of honey or gems can affect prices in any tab.
        if (data.specType is SpecType.Honey or SpecType.Gems)
            page.DirtyTypes.UnionWith(places);
    }

    public static void OnModelEventHouseDecorOwnedCountChanged(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, ModelEventHouseDecorOwnedCountChangedData data) => MarkPlaceOf(page, data.houseDecorTemplateId);

    public static void OnModelEventHouseWatchAdUnlockCountChanged(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, ModelEventHouseWatchAdUnlockCountChangedData data) => MarkPlaceOf(page, data.houseDecorTemplateId);

    public static void OnModelEventHouseDecorCatalogUnlocked(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, ModelEventHouseDecorCatalogUnlockedData data)
    {
        Panel.Say("Shop/InStock");
        // The pattern fails for a missing reward as well as for a count of zero, so nothing flies
        // in either case.
        if (data.reward is { dropCount.isZero: false } hearts)
            LootGain.FlyFrom(page.decorTabWidget!, game, gameView, hearts);
    }

    private static void MarkPlaceOf(StoreTabSubWidgetHouse page, string decorId)
    {
        // An unknown ID is ignored.
        if (HouseDecorTemplate.GetById(decorId) is { } decor)
            page.DirtyTypes.Add(decor.decorType);
    }

    /// <summary>
    /// The type must be one of those in places; for others IndexOf gives -1.
    /// </summary>
    internal static void ShowPlace(StoreTabSubWidgetHouse page, HouseDecorType place) => page.decorTabWidget!.SetTabDisplay(Array.IndexOf(places, place), isDisplayed: true);

    /// <summary>A list is filled when it is first seen.</summary>
    private static void FillPlace(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, int index)
    {
        StoreHouseDecorSlotWidget slot = page.decorTabWidget!.GetTabWidget<StoreHouseDecorSlotWidget>(index)!;
        // A list that is already set up is kept; later changes reach it through DirtyTypes.
        if (slot.IsInitialized)
            return;
        slot.Initialize(game, gameView, AnyHouse, places[index]);
        slot.onDecorClick = id => Ask(game, gameView, page, id);
    }

    private static void FillParcels(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page)
    {
        page.voucherCellPool!.ReleaseAll();
        // The offers come as groups of sets, hence two steps of flattening before the offers
        // themselves. Without store data, the pool just stays empty.
        foreach (TolSpecialOffer offer in game.storeManager.tolStoreData?.GetOffersByType(TolSpecialOfferType.House)?.SelectMany(static sets => sets).SelectMany(static set => set.offers!) ?? [])
            page.voucherCellPool.Get<StoreItemCell>()!.Initialize(game, gameView, offer);
    }

    private static void Ask(BaseGame game, BaseGameView gameView, StoreTabSubWidgetHouse page, string decorId)
    {
        // The price is worked out at the click, and the piece must exist and have a cost. Nothing
        // is bought here: the callback only raises the view event with the piece's ID.
        LootChest price = HouseDecorTemplate.GetById(decorId)!.GetCost(game.houseManager)!;
        page.BuyConfirmDialog = OfferPurchase.Confirm(game, gameView, decorId, price, [LootChest.ChestHouseDecor(decorId, 1)],
            () => gameView.ViewEventHouseDecorCatalogUnlockRequested?.Invoke(EventDataPool.instance.GetViewEventHouseDecorCatalogUnlockRequestedData(decorId)));
    }
}

/// <summary>What somebody wishes for comes first; then what honey buys, the cheapest of it in front.</summary>
public static class StoreHouseDecorScrollerExt
{
    /// <summary>
    /// These terms stand in DecorIds among the template IDs. GetCellPrefab knows them as headers
    /// because no template is found for them, so no template may have such an ID.
    /// </summary>
    private const string WishedFor = "Shop/WishedFor", Others = "Shop/Others";

    public static void InitializeData(BaseGame game, BaseGameView gameView, StoreHouseDecorScroller list)
    {
        // False sorts before true, so honey prices lead. Prices of 300 honey, 5 gems and 100 honey
        // give the order 100 honey, 300 honey, 5 gems.
        string[] all = [.. StaticData.Get<HouseDecorTemplateModel>().All.Where(d => d.decorType == list.DecorType)
            .OrderBy(d => d.GetCost(game.houseManager)!.specType != SpecType.Honey).ThenBy(d => d.GetCost(game.houseManager)!.dropCount).Select(static d => d.templateId)];
        // Intersect keeps the order of the first list, so wished pieces stay sorted by price, and
        // wishes for other types drop out.
        string[] wished = [.. all.Intersect(Houses.Wishes.Open(game))];
        list.DecorIds.Clear();
        // Headers appear only if something is wished for: five pieces with two wished make seven
        // entries, and with none wished just five.
        if (wished.Length > 0)
            list.DecorIds.AddRange([WishedFor, .. wished, Others]);
        list.DecorIds.AddRange(all.Except(wished));
        list.noDecorPanel?.SetActive(list.DecorIds.Count == 0);
    }

    public static void Refresh(BaseGame game, BaseGameView gameView, StoreHouseDecorScroller list)
    {
        // Redraws only the cells now in use and skips headers. The order and the wished group stay
        // as InitializeData made them.
        foreach (GridCell cell in list.GetActiveCells())
            (cell as StoreHouseDecorCell)?.Refresh();
    }

    public static int GetCellCount(BaseGame game, BaseGameView gameView, StoreHouseDecorScroller list, VirtualGrid grid) => list.DecorIds.Count;

    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, StoreHouseDecorScroller list, int dataIndex) => HouseDecorTemplate.GetById(list.DecorIds[dataIndex]) == null ? list.headerPrefab : list.decorCellWithCostPrefab;

    public static void UpdateCell(BaseGame game, BaseGameView gameView, StoreHouseDecorScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        // For a header, the entry in DecorIds is the text's term, not a template ID.
        if (cell is not StoreHouseDecorCell piece)
        {
            cell.GameObject.GetComponentInChildren<Label>()!.Text = CommonUtil.LString(list.DecorIds[dataIndex]);
            return;
        }
        piece.Initialize(game, gameView, list.HouseTemplateId!, list.DecorIds[dataIndex]);
        // Assigned at each update, as the grid may use a cell for another entry.
        piece.onClick = list.onDecorClick;
    }
}

public static class StoreHouseDecorCellExt
{
    /// <summary>
    /// Both IDs are ignored here: Refresh reads cell.TemplateId, which must be set by then.
    /// </summary>
    public static void Initialize(BaseGame game, BaseGameView gameView, StoreHouseDecorCell cell, string houseTemplateId, string templateId) => Refresh(game, gameView, cell);

    public static void Refresh(BaseGame game, BaseGameView gameView, StoreHouseDecorCell cell)
    {
        cell.decorInfo!.Initialize(game, gameView, cell.TemplateId);
        // Asks for the cost at every refresh, because it depends on the state of the house
        // manager.
        cell.costButton!.Initialize(game, gameView, HouseDecorTemplate.GetById(cell.TemplateId)!.GetCost(game.houseManager));
        ShowMarks(game, cell);
    }

    /// <summary>A badge on what somebody wishes for and the player doesn't have yet; a star on what moves.</summary>
    private static void ShowMarks(BaseGame game, StoreHouseDecorCell cell)
    {
        // The badge follows Buyable, whereas the group at the top of the list follows Open, so a
        // piece can stand in that group without a badge.
        cell.anchorAlert?.AddOrRemoveChild(Houses.Wishes.Buyable(game).Contains(cell.TemplateId));
        cell.anchorAnimated?.AddOrRemoveChild(HouseDecorTemplate.GetById(cell.TemplateId)!.isAnimated);
    }
}
