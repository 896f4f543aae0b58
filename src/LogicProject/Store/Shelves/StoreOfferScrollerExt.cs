/*
 * Connects the grid of the offer list to StoreScrollerBaseExt, which fills CellDatas, redraws
 * after a change and fills the cells. Only the choice of prefab is made here, and UpdateCell
 * depends on it: a row with a set needs the header, and a row with an offer needs a StoreItemCell.
 */
using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>List of offers. Those with a description or several goods get a longer card.</summary>
public static class StoreOfferScrollerExt
{
    public static void InitializeData(BaseGame game, BaseGameView gameView, StoreOfferScroller list) =>
        StoreScrollerBaseExt.Fill(game, list);

    public static void OnRefresh(BaseGame game, BaseGameView gameView, StoreOfferScroller list) =>
        StoreScrollerBaseExt.Redraw(game, gameView, list);

    public static int GetCellCount(BaseGame game, BaseGameView gameView, StoreOfferScroller list, VirtualGrid grid) => list.CellDatas.Count;

    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, StoreOfferScroller list, int dataIndex) =>
        list.CellDatas[dataIndex] is not TolSpecialOffer offer ? list.headerPrefab : IsLong(offer)
            ? list.cellWithItemsPrefab
            : list.cellPrefab;

    public static void UpdateCell(BaseGame game, BaseGameView gameView, StoreOfferScroller list, VirtualGrid grid, GridCell cell,
        int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        StoreScrollerBaseExt.FillCell(game, gameView, list, cell, dataIndex);

    /// <summary>
    /// One item without a description gives the short card; a second item or a description gives
    /// the long one. Without a description, buy must not be null.
    /// </summary>
    private static bool IsLong(TolSpecialOffer offer) => offer.desc.term != null || offer.buy!.Length > 1;
}
