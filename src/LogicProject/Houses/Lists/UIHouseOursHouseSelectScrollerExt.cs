/*
 * Fills the grid of the player's own houses, one cell for each house that has rooms.
 * InitializeData writes CellDatas, which the cell count and UpdateCell read, so it has to run
 * before the grid is laid out. Each cell passes its press on to the list's onHouseSelected.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIHouseOursHouseSelectScrollerExt
{
    public static void InitializeData(HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list)
    {
        list.CellDatas.Clear();
        // UpdateCell reads roomDefs[0], so a house without rooms would throw there.
        list.CellDatas.AddRange(OurHouseDef.GetAll().Where(static house => house.roomDefs.Length > 0));
    }

    public static void Refresh(HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list) =>
        list.InitializeGrid(isKeepPosition: true);

    public static int GetCellCount(HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list, VirtualGrid grid) =>
        list.CellDatas.Count;

    public static EnhancedGridCell? GetCellPrefab(HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list,
        int dataIndex) => list.cellPrefab;

    public static void UpdateCell(
        HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list, VirtualGrid grid, GridCell cell, int dataIndex,
        int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var row = (UIHouseRoomSelectButton)cell;
        var house = (OurHouseDef)list.CellDatas[dataIndex];
        // Initialize picks the house or room name by this flag, so it is set first.
        row.isHouse = true;
        // The index of its first room stands for the house.
        row.Initialize(game, gameView, HouseType.Ours(house.roomDefs[0].index), house == RoomLists.Chosen(list));
        row.onSelected = list.onHouseSelected;
    }
}
