/*
 * Fills both lists of the shop and the cards in them. Fill flattens the sets of the list's offer
 * type into CellDatas, and the grid callbacks and searches then work with indexes into it.
 * StoreScrollerExt and StoreOfferScrollerExt share all of this and differ in the prefabs that they
 * choose. That choice must fit the row, because FillCell casts the cell of an offer to
 * StoreItemCell. After a change, Redraw either fills the visible cards again or rebuilds the list,
 * and taps on a card go on to OfferPurchase.
 */
using System.Numerics;
using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>What both lists of the shop have in common: a header for each set, then its offers.</summary>
public static class StoreScrollerBaseExt
{
    private static readonly Vector2 anyPlace = new(0, 0.5f);

    public static void OnPostInitialize(BaseGame game, BaseGameView gameView, StoreScrollerBase list)
    {
        // An offer that isn't in the list has index -1, and the list then doesn't jump.
        if (list.StartOfferId != null && GetDataIndexByOfferId(game, gameView, list, list.StartOfferId) is >= 0 and var index)
            list.enhancedGrid!.JumpTo(index, anyPlace);
        // Cleared even if the offer wasn't found, so that a start offer counts only once and a
        // later initialization doesn't jump to it again.
        list.StartOfferId = null;
    }

    /// <summary>
    /// Rows of sets never match, even if a set has the same id. The result is -1 if the offer isn't
    /// listed.
    /// </summary>
    public static int GetDataIndexByOfferId(BaseGame game, BaseGameView gameView, StoreScrollerBase list, string offerId) =>
        list.CellDatas.FindIndex(row => row is TolSpecialOffer offer && offer.id == offerId);

    /// <summary>
    /// Looks only at active cells, so an offer that is in the list but has no active card gives
    /// null.
    /// </summary>
    public static EnhancedGridCell? GetCellByOfferId(BaseGame game, BaseGameView gameView, StoreScrollerBase list, string offerId) =>
        list.GetActiveCells().OfType<StoreItemCell>().FirstOrDefault(cell => cell.Offer?.id == offerId);

    /// <summary>
    /// Falls back to the position of the list itself if the offer has no active card, and to the
    /// default vector if no canvas with a camera is found.
    /// </summary>
    public static Vector2 GetScreenPosByOfferId(BaseGame game, BaseGameView gameView, StoreScrollerBase list, string offerId) =>
        ((Component?)GetCellByOfferId(game, gameView, list, offerId) ?? list) is var place && list.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera is { } camera
            ? camera.WorldToScreen(place.Transform.Position)
            : default;

    internal static void Fill(BaseGame game, StoreScrollerBase list)
    {
        list.CellDatas.Clear();
        // Without store data or sets of this type, the loop has nothing to do and the list stays
        // empty.
        foreach (TolSpecialOfferSetBase set in game.storeManager.tolStoreData?.GetOffersByType(list.OfferType)?.SelectMany(static sets => sets) ?? [])
        {
            // The set itself is the header row. A set with 3 offers thus takes 4 rows, and a set
            // without offers still takes one.
            list.CellDatas.Add(set);
            list.CellDatas.AddRange(set.offers!);
        }
    }

    /// <summary>Most purchases change what stands on a card, and not which cards there are.</summary>
    internal static void Redraw(BaseGame game, BaseGameView gameView, StoreScrollerBase list)
    {
        // The ids must be copied before Fill, which clears and refills the same list.
        List<string> before = [.. list.CellDatas.Select(IdOf)];
        Fill(game, list);
        // Compares order as well as content, so two offers that change places also lead to a
        // rebuild, which keeps the scroll position.
        if (!before.SequenceEqual(list.CellDatas.Select(IdOf)))
        {
            list.OnInitialize(isDelayLoad: false, isKeepPosition: true);
            return;
        }
        // Each card gets its offer from the refilled list, not the one that it holds, which may be
        // out of date. The ids are unchanged here, so the offer of a card from this list is still
        // found. Headers are skipped.
        foreach (GridCell cell in list.GetActiveCells())
            if (cell is StoreItemCell { Offer: { } shown } card)
                card.Initialize(game, gameView, (TolSpecialOffer)list.CellDatas[list.GetDataIndexByOfferId(shown.id)]);

        // A row is either an offer or a set, so the cast is reached only for sets.
        static string IdOf(object row) => (row as TolSpecialOffer)?.id ?? ((TolSpecialOfferSetBase)row).id;
    }

    internal static void FillCell(BaseGame game, BaseGameView gameView, StoreScrollerBase list, GridCell cell, int dataIndex)
    {
        // Only a TolSpecialOfferSet has an end to show. The time left is worked out when the cell
        // is filled, and doesn't count down by itself.
        if (list.CellDatas[dataIndex] is TolSpecialOfferSetBase set)
            cell.GameObject.GetComponentInChildren<Label>()!.Text = set is TolSpecialOfferSet running
                ? new StringParamLoc("Shop/Until", set.name, TimeUtil.GetTimeSpanStringShort(running.end - ServerTime.Utc))
                : set.name;
        else
            ((StoreItemCell)cell).Initialize(game, gameView, (TolSpecialOffer)list.CellDatas[dataIndex]);
    }
}

/// <summary>
/// Chooses lootboxCellPrefab for each offer in a list of type Outfits, and in other lists for
/// offers with at least two goods. A single item elsewhere gets itemCellPrefab, as does an offer
/// whose buy is null, since the pattern then fails.
/// </summary>
public static class StoreScrollerExt
{
    public static void InitializeData(BaseGame game, BaseGameView gameView, StoreScroller list) => StoreScrollerBaseExt.Fill(game, list);

    public static void OnRefresh(BaseGame game, BaseGameView gameView, StoreScroller list) => StoreScrollerBaseExt.Redraw(game, gameView, list);

    public static int GetCellCount(BaseGame game, BaseGameView gameView, StoreScroller list, VirtualGrid grid) => list.CellDatas.Count;

    /// <summary>Boxes have room to say what is in them where nothing else is on the shelf.</summary>
    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, StoreScroller list, int dataIndex) =>
        list.CellDatas[dataIndex] is not TolSpecialOffer ? list.headerPrefab : list.OfferType == TolSpecialOfferType.Outfits || list.CellDatas[dataIndex] is TolSpecialOffer { buy.Length: > 1 } ? list.lootboxCellPrefab : list.itemCellPrefab;

    public static void UpdateCell(BaseGame game, BaseGameView gameView, StoreScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        StoreScrollerBaseExt.FillCell(game, gameView, list, cell, dataIndex);
}

/// <summary>What is there once in a life gets a long card with room for words.</summary>
public static class StoreOfferScrollerExt
{
    public static void InitializeData(BaseGame game, BaseGameView gameView, StoreOfferScroller list) => StoreScrollerBaseExt.Fill(game, list);

    public static void OnRefresh(BaseGame game, BaseGameView gameView, StoreOfferScroller list) => StoreScrollerBaseExt.Redraw(game, gameView, list);

    public static int GetCellCount(BaseGame game, BaseGameView gameView, StoreOfferScroller list, VirtualGrid grid) => list.CellDatas.Count;

    /// <summary>
    /// The type test comes first, because IsLong can judge only offers; a set gets the header.
    /// </summary>
    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, StoreOfferScroller list, int dataIndex) =>
        list.CellDatas[dataIndex] is not TolSpecialOffer offer ? list.headerPrefab : IsLong(offer) ? list.cellWithItemsPrefab : list.cellPrefab;

    public static void UpdateCell(BaseGame game, BaseGameView gameView, StoreOfferScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        StoreScrollerBaseExt.FillCell(game, gameView, list, cell, dataIndex);

    /// <summary>
    /// Buy is read only if there is no description, and must not be null then.
    /// </summary>
    private static bool IsLong(TolSpecialOffer offer) => offer.desc.term != null || offer.buy!.Length > 1;
}

public static class StoreItemCellExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, StoreItemCell cell, TolSpecialOffer offer)
    {
        cell.itemInfo!.Initialize(game, gameView, offer);
        // Exactly one of the two is visible: the panel if the offer is away, or else the price
        // button.
        bool isOver = offer.IsAway();
        cell.purchasedPanel!.SetActive(isOver);
        cell.costButton!.GameObject.SetActive(!isOver);
        OfferPurchase.ShowPrice(game, gameView, cell.costButton, offer.cost);
        // Assigned and not added, so that a card which is filled again for another offer drops the
        // old handler and buys the offer that it now shows.
        cell.costButton.onClick = () => OfferPurchase.Ask(game, gameView, offer);
    }

    /// <summary>
    /// Updates just the price button. Whether the offer is away is checked only in Initialize.
    /// </summary>
    public static void Refresh(BaseGame game, BaseGameView gameView, StoreItemCell cell) => cell.costButton!.Refresh(game, gameView);

    /// <summary>The card itself tells more.</summary>
    public static void OnPurchaseButtonClick(BaseGame game, BaseGameView gameView, StoreItemCell cell) => OfferPurchase.ShowDetails(game, gameView, cell.Offer!);

    public static void OnModelEventResourceUpdated(BaseGame game, BaseGameView gameView, StoreItemCell cell, ModelEventResourceUpdatedData data)
    {
        // Only a change of the resource that the price is in matters to the button. A present has
        // no cost, so nothing matches.
        if (data.specType == cell.Offer?.cost?.specType)
            cell.costButton!.Refresh(game, gameView);
    }
}

public static class StoreItemSetCellExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, StoreItemSetCell cell, TolSpecialOfferSetBase offerSet)
    {
        for (int i = 0; i < cell.offerCells.Length; i++)
        {
            // The number of cells is fixed: a set of 2 offers on a card with 3 cells hides the
            // third, and offers beyond the last cell are left out.
            bool isThere = i < offerSet.offers!.Length;
            cell.offerCells[i]!.GameObject.SetActive(isThere);
            if (isThere)
                cell.offerCells[i]!.Initialize(game, gameView, offerSet.offers[i]);
        }
    }

    public static void Refresh(BaseGame game, BaseGameView gameView, StoreItemSetCell cell)
    {
        foreach (StoreItemCell? offer in cell.offerCells)
            offer?.Refresh();
    }
}
