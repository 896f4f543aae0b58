/*
 * Feeds the gardens of the current chapter to a virtual grid that shows them as a map. Initialize
 * picks the chapter, and the grid callbacks read it from the scroller for the number of cells, the
 * prefab and the content, so it has to run first. A grid index is also the garden's index within
 * the chapter. When a floor levels up, the active cells are refreshed in place.
 */
using Lantern;
using Tolvane.Merrowdale.Income;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lists the gardens of the current chapter, first to last.</summary>
public static class GardenPrestigeScrollerExt
{
    /// <summary>
    /// Selects the current chapter, and shows the player's renown now and after the renovation. Panels of downloaded modules may have no
    /// label for it.
    /// </summary>
    public static void Initialize(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller)
    {
        scroller.ChapterTemplate =
            ChapterTemplate.GetChapterByIndex(game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0));
        IdleNum now = game.idleStatsManager.GetOrAdd(IdleStatsType.PaymentMul).GetValue();
        // The factor comes from the same row that GetPrestigeRewards reads. With a renown of 3 and
        // a factor of 2, the label shows 3 and 6.
        scroller.Transform.Parent?.GameObject.Find("Renown")?.GetComponent<Label>()?.Text = new StringParamLoc("Prestige/Renown",
            new StringParamLoc("HeartPerk/Change", now, now * PrestigeRow.For(GardenProgress.GardensFinished(game)).PaymentMul));
    }

    /// <summary>Scrolls the map to the player's current garden.</summary>
    public static void OnPostInitialize(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller) =>
        scroller.enhancedGrid!.JumpToFullyVisible(game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0));

    public static EnhancedGridCell? GetCellPrefab(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller, int dataIndex)
    {
        bool isLast = dataIndex == scroller.ChapterTemplate!.GetNumSubChaps() - 1;
        return (isLast ? scroller.lastCellPrefab : scroller.cellPrefab).GetPrefab()?.GetComponent<EnhancedGridCell>();
    }

    /// <summary>
    /// Without a chapter there are 0 cells, so no index is valid for the callbacks that need the
    /// chapter.
    /// </summary>
    public static int GetCellCount(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller, VirtualGrid grid) =>
        scroller.ChapterTemplate?.GetNumSubChaps() ?? 0;

    public static void UpdateCell(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller, VirtualGrid grid,
        GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var garden = (GardenPrestigeCell)cell;
        // Assigned, not added, so that a cell used again keeps a single handler.
        garden.ViewEventGardenPrestigeRequested = scroller.OnViewEventGardenPrestigeRequested;
        garden.Initialize(game, gameView, scroller.ChapterTemplate!, dataIndex);
    }

    public static void OnModelEventFloorLvlUp(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller,
        ModelEventFloorLvlUpData data)
    {
        foreach (GridCell cell in scroller.GetActiveCells())
            (cell as EnhancedGridCell)?.Refresh();
    }
}
