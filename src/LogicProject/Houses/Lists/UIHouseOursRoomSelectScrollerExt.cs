/*
 * Fills the grid with the rooms of the house that is selected in the surrounding view.
 * InitializeData takes the rooms through RoomLists.Chosen, and the other methods work from the
 * CellDatas it leaves behind. After SelectedHouse changes, Refresh has to run, or the rooms of the
 * previous house stay listed.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIHouseOursRoomSelectScrollerExt
{
    public static void InitializeData(HouseGame game, HouseGameView gameView, UIHouseOursRoomSelectScroller list)
    {
        list.CellDatas.Clear();
        // An index that belongs to no house gives an empty list.
        list.CellDatas.AddRange(RoomLists.Chosen(list)?.roomDefs ?? []);
    }

    /// <summary>Lists the rooms again after the player has selected another house.</summary>
    public static void Refresh(HouseGame game, HouseGameView gameView, UIHouseOursRoomSelectScroller list)
    {
        list.InitializeData();
        list.InitializeGrid(isKeepPosition: false);
    }

    public static int GetCellCount(HouseGame game, HouseGameView gameView, UIHouseOursRoomSelectScroller list, VirtualGrid grid) =>
        list.CellDatas.Count;

    public static EnhancedGridCell? GetCellPrefab(HouseGame game, HouseGameView gameView, UIHouseOursRoomSelectScroller list,
        int dataIndex) => list.cellPrefab;

    public static void UpdateCell(
        HouseGame game, HouseGameView gameView, UIHouseOursRoomSelectScroller list, VirtualGrid grid, GridCell cell, int dataIndex,
        int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var row = (UIHouseRoomSelectButton)cell;
        int index = ((OurRoomDef)list.CellDatas[dataIndex]).index;
        row.isHouse = false;
        // The highlight follows the room on display, not SelectedHouse, so no row is lit while the
        // player browses another house.
        row.Initialize(game, gameView, HouseType.Ours(index), index == gameView.GetCurHouseTypeByCategory(HouseCategory.Ours).index);
        row.onSelected = list.onSelected;
    }
}
