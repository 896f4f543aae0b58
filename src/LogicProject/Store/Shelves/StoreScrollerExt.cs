/*
 * Connects the grid of a StoreScroller to the behaviour shared by the shop's lists. The row count,
 * the choice of prefab and the filling of a cell all go by the same index into CellDatas, so a
 * cell must be filled for the row whose prefab it was made from.
 */
using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class StoreScrollerExt
{
    public static void InitializeData(BaseGame game, BaseGameView gameView, StoreScroller list) => StoreScrollerBaseExt.Fill(game, list);

    public static void OnRefresh(BaseGame game, BaseGameView gameView, StoreScroller list) =>
        StoreScrollerBaseExt.Redraw(game, gameView, list);

    /// <summary>
    /// Headers count as rows: two sets of three offers each give 8 cells.
    /// </summary>
    public static int GetCellCount(BaseGame game, BaseGameView gameView, StoreScroller list, VirtualGrid grid) => list.CellDatas.Count;

    /// <summary>
    /// Chooses the card for an offer. Boxes of clothes and offers with several goods get a larger one, which lists their contents.
    /// </summary>
    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, StoreScroller list, int dataIndex) =>
        list.CellDatas[dataIndex] is not TolSpecialOffer
            ? list.headerPrefab
            : list.OfferType == TolSpecialOfferType.Outfits || list.CellDatas[dataIndex] is TolSpecialOffer { buy.Length: > 1 }
            ? list.lootboxCellPrefab
            : list.itemCellPrefab;

    public static void UpdateCell(BaseGame game, BaseGameView gameView, StoreScroller list, VirtualGrid grid, GridCell cell, int dataIndex,
        int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        StoreScrollerBaseExt.FillCell(game, gameView, list, cell, dataIndex);
}
