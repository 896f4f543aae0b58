/*
 * Supplies the list of bonuses that the race gives for wearing its clothes. InitializeData copies
 * the race's bonuses into CellDatas, and the grid's calls for count, prefab and content then work
 * from that copy.
 */
using Lantern;
using Tolvane.Merrowdale.Race;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIRaceSetBonusScrollerExt
{
    public static void InitializeData(BaseGame game, BaseGameView gameView, UIRaceSetBonusScroller list)
    {
        // Cleared first, so that filling the list again doesn't double the bonuses. An unknown
        // race leaves it empty.
        list.CellDatas.Clear();
        list.CellDatas.AddRange(LiveEventDef.GetById(list.EventId)?.racePerkDefs ?? []);
    }

    /// <summary>
    /// The race panel refreshes this list after a change of clothes, so that rows are filled again
    /// with the new number of worn pieces.
    /// </summary>
    public static void Refresh(BaseGame game, BaseGameView gameView, UIRaceSetBonusScroller list) =>
        list.OnInitialize(isDelayLoad: false, isKeepPosition: true);

    public static int GetCellCount(BaseGame game, BaseGameView gameView, UIRaceSetBonusScroller list, VirtualGrid grid) =>
        list.CellDatas.Count;

    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, UIRaceSetBonusScroller list, int dataIndex) =>
        list.cellPrefab;

    /// <summary>
    /// With 2 pieces worn, the rows with index 0 and 1 are active and the rest are not. The order
    /// of the race's bonuses thus decides how many pieces each needs.
    /// </summary>
    public static void UpdateCell(BaseGame game, BaseGameView gameView, UIRaceSetBonusScroller list, VirtualGrid grid, GridCell cell,
        int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        ((UIRaceSetBonusCell)cell).Initialize(game, gameView, list.EventId!, (RacePerkDef)list.CellDatas[dataIndex],
            dataIndex < RacePerks.PiecesWorn(game, LiveEventDef.GetById(list.EventId)!));
}
