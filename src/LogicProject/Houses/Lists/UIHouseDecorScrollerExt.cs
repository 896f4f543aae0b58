/*
 * Fills one list in two modes. For a house, DecorIds holds the missing pieces followed by the rest
 * of the template's pieces, and a cell's index alone tells which part it is in. For the shop,
 * DecorShopWindow fills the list and its cells, and DecorShopRowIds with entries marks this mode.
 * Refresh rebuilds the grid only if the ids changed, and otherwise refills the visible cells.
 */
using Lantern;
using Tolvane.Merrowdale.Houses;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>List of the decor that a house needs, missing pieces first. In the furniture shop, it lists today's offers instead.</summary>
public static class UIHouseDecorScrollerExt
{
    /// <summary>
    /// A category without a house leaves DecorIds empty.
    /// </summary>
    public static void InitializeData(HouseGame game, HouseGameView gameView, UIHouseDecorScroller list)
    {
        list.DecorIds.Clear();
        if (list.HouseCategory == HouseCategory.DecorShop)
            DecorShopWindow.Fill(game, list);
        else if (game.houseManager.GetHouse(gameView.GetCurHouseTypeByCategory(list.HouseCategory)) is { } house)
        {
            string[] missing = [.. Wishes.Missing(house)];
            list.DecorIds.AddRange(missing);
            // Adds the pieces that are not missing. If the template asks for 3 of a piece and 1 is
            // missing, i runs over 1 and 2 and adds two more, which makes 3 in total.
            foreach (StringIntPair piece in HouseTemplate.GetById(house.houseTemplateId)?.decorCount ?? [])
                for (int i = missing.Count(id => id == piece.key); i < piece.value; i++)
                    list.DecorIds.Add(piece.key);
        }
    }

    public static void Refresh(HouseGame game, HouseGameView gameView, UIHouseDecorScroller list)
    {
        // Does nothing while the list has no game yet.
        if (game == null)
            return;
        // Copied before InitializeData, which changes these lists in place.
        string?[] before = [.. list.DecorIds, .. list.DecorShopRowIds];
        list.InitializeData();
        if (!before.AsSpan().SequenceEqual([.. list.DecorIds, .. list.DecorShopRowIds]))
        {
            list.InitializeGrid(isKeepPosition: true);
            return;
        }
        // Equal ids do not mean equal cells. If the only piece of a house was missing and is now
        // placed, the list is the same single id, but its cell must switch from price to owned.
        foreach (GridCell cell in list.GetActiveCells())
            Fill(game, gameView, list, cell, cell.DataIndex);
    }

    public static void RefreshAlerts(HouseGame game, HouseGameView gameView, UIHouseDecorScroller list) => RefreshCells(list);

    /// <summary>
    /// Refreshes the active cells as a whole, whichever id is given.
    /// </summary>
    public static void RefreshAlert(HouseGame game, HouseGameView gameView, UIHouseDecorScroller list, string decorId) =>
        list.RefreshAlerts();

    public static int GetCellCount(HouseGame game, HouseGameView gameView, UIHouseDecorScroller list, VirtualGrid grid) =>
        list.DecorShopRowIds.Count > 0 ? list.DecorShopRowIds.Count : list.DecorIds.Count;

    /// <summary>
    /// A null row id stands for a header. Outside the shop there are no row ids, so the index is
    /// invalid there and the decor cell is used.
    /// </summary>
    public static EnhancedGridCell? GetCellPrefab(HouseGame game, HouseGameView gameView, UIHouseDecorScroller list, int dataIndex) =>
        ArrayUtil.IsValidIndex(dataIndex, list.DecorShopRowIds.Count) && list.DecorShopRowIds[dataIndex] == null
            ? list.headerPrefab
            : list.decorCellWithCostPrefab;

    public static void UpdateChildCell(
        HouseGame game, HouseGameView gameView, UIHouseDecorScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex,
        GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        Fill(game, gameView, list, cell, dataIndex);

    /// <summary>
    /// Also used by the list of the player's stock. Cells of other types are skipped.
    /// </summary>
    internal static void RefreshCells(TolEnhancedGridScroller list)
    {
        foreach (GridCell cell in list.GetActiveCells())
            (cell as EnhancedGridCell)?.Refresh();
    }

    private static void Fill(HouseGame game, HouseGameView gameView, UIHouseDecorScroller list, GridCell cell, int dataIndex)
    {
        if (list.DecorShopRowIds.Count > 0)
        {
            DecorShopWindow.FillCell(game, gameView, list, cell, dataIndex);
            return;
        }
        // Skips a cell whose index no longer fits the list.
        if (cell is not UIHouseDecorCell decor || !ArrayUtil.IsValidIndex(dataIndex, list.DecorIds.Count))
            return;
        string id = list.DecorIds[dataIndex];
        decor.Initialize(game, gameView, list.HouseCategory, id);
        decor.onClick = list.onDecorClick;
        // Relies on InitializeData putting the missing pieces first. With 2 missing, cells 0 and 1
        // show the price and cells from 2 on show the owned panel.
        bool isMissing = game.houseManager.GetHouse(gameView.GetCurHouseTypeByCategory(list.HouseCategory)) is { } house
            && dataIndex < Wishes.Missing(house).Count();
        decor.ownedPanel?.SetActive(!isMissing);
        decor.costButton?.GameObject.SetActive(isMissing);
    }
}
