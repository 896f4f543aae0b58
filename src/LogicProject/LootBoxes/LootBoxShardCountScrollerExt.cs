/*
 * Lists the numbers of shards that a roll can bring, with the odds for each. InitializeData fills
 * CellDatas, from which the other methods take the row count and the texts.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class LootBoxShardCountScrollerExt
{
    /// <summary>
    /// Must agree with the + 3 in LootboxRolls.Grant, which sets the range of the draw.
    /// </summary>
    private const int Counts = 3;

    public static void InitializeData(BaseGame game, BaseGameView gameView, LootBoxShardCountScroller scroller)
    {
        scroller.CellDatas.Clear();
        // A minShardPerRoll of 5 gives rows for 5, 6 and 7.
        for (int more = 0; more < Counts; more++)
            scroller.CellDatas.Add(LootboxTemplate.GetLootboxTemplateById(scroller.LootboxTemplateId)!.minShardPerRoll + more);
    }

    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, LootBoxShardCountScroller scroller,
        int dataIndex) => scroller.cellPrefab.GetPrefab<EnhancedGridCell>();

    public static int GetCellCount(BaseGame game, BaseGameView gameView, LootBoxShardCountScroller scroller, VirtualGrid grid) =>
        scroller.CellDatas.Count;

    public static void UpdateCell(BaseGame game, BaseGameView gameView, LootBoxShardCountScroller scroller, VirtualGrid grid, GridCell cell,
        int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var row = (LootBoxShardCountCell)cell;
        row.shardCountText!.Text = new StringParamLoc("LootBox/Pieces", scroller.CellDatas[dataIndex]);
        // Treats the counts as equally likely: 1 / 3 is shown as 33.3%.
        row.chanceText!.Text = LootBoxChances.Percent(1.0 / scroller.CellDatas.Count);
        row.background?.SetActive(dataIndex % 2 == 0);
    }
}
