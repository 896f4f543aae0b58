/*
 * Lists the pieces that the box of the day can contain, with the number the player owns.
 * InitializeData stores their template ids in CellDatas, and the grid methods read the count and
 * the ids from there, so it has to run before cells are drawn.
 */
using System.Globalization;
using Lantern;
using Tolvane.Merrowdale.Challenge;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIChallengeGachaDecorScrollerExt
{
    public static void InitializeData(HouseGame game, HouseGameView gameView, UIChallengeGachaDecorScroller list)
    {
        // Cleared first, so that loading again does not list the pieces twice.
        list.CellDatas.Clear();
        list.CellDatas.AddRange(DayBox.Possible().Select(static piece => piece.templateId));
    }

    public static int GetCellCount(HouseGame game, HouseGameView gameView, UIChallengeGachaDecorScroller list, VirtualGrid grid) =>
        list.CellDatas.Count;

    public static EnhancedGridCell? GetCellPrefab(HouseGame game, HouseGameView gameView, UIChallengeGachaDecorScroller list,
        int dataIndex) => list.cellPrefab;

    public static void UpdateCell(
        HouseGame game, HouseGameView gameView, UIChallengeGachaDecorScroller list, VirtualGrid grid, GridCell cell, int dataIndex,
        int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        // A cell of another type or an index outside the list is left untouched.
        if (cell is not UIHouseDecorCell decor || !ArrayUtil.IsValidIndex(dataIndex, list.CellDatas.Count))
            return;
        // The cast holds because InitializeData puts in template ids, which are strings.
        string id = (string)list.CellDatas[dataIndex];
        decor.Initialize(game, gameView, HouseCategory.Event, id);
        int owned = game.houseManager.GetHouseDecorOwnedCount(id);
        // With 0 owned the count is hidden; with 3 the panel shows "3".
        decor.ownedPanel?.SetActive(owned > 0);
        decor.ownedCountText?.Text = owned.ToString(CultureInfo.InvariantCulture);
    }
}
