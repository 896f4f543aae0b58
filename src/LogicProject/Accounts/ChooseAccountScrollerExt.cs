/*
 * Supplies the account list's grid with its data. InitializeData must run first: it stores a
 * sorted copy of the players and the selected ID, from which GetCellCount and UpdateCell then
 * work.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class ChooseAccountScrollerExt
{
    /// <summary>Sorts the accounts by their last change, the latest first.</summary>
    public static void InitializeData(ChooseAccountScroller list, List<dbPlayer> players, string? curPid) =>
        (list.Players, list.CurPid) = ([.. players.OrderByDescending(static p => p.PlayedAt)], curPid);

    public static int GetCellCount(ChooseAccountScroller list, VirtualGrid grid) => list.Players.Count;

    public static EnhancedGridCell? GetCellPrefab(ChooseAccountScroller list, int dataIndex) => list.cellPrefab;

    public static void UpdateCell(ChooseAccountScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex,
        GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var account = (ChooseAccountCell)cell;
        account.Initialize(list.Players[dataIndex], list.CurPid);
        // Reads list.onSelected at the click, not now, so a handler that is set or replaced later
        // still gets the ID.
        account.onSelected = pid => list.onSelected?.Invoke(pid);
    }
}
