/*
 * Runs a dropdown with two lists, one of houses and one of the rooms in the chosen house. The
 * view's SelectedHouse is the state both lists share: it holds a room, and the house that contains
 * this room is the one whose rooms are listed. A click on a house row only changes SelectedHouse
 * and refreshes the lists, while a click on a room row closes them and reports the room through
 * onRoomSelected. HouseSelectWidget doubles as the open flag, so whatever closes the lists must
 * also set it to null, as Close does.
 */
using Lantern;
using Tolvane.Merrowdale.Houses;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>First the house, then its room. A press beside the lists closes them.</summary>
public static class UIHouseRoomSelectViewExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseRoomSelectView view)
    {
        HouseType room = gameView.GetCurHouseTypeByCategory(HouseCategory.Ours);
        view.SelectedHouse = room;
        // The house is looked up by the room's index, not by an index of its own. A missing
        // definition gives an empty name.
        view.houseNameText!.Text = CommonUtil.LString(OurHouseDef.GetHouseDefByIndex(room.index)?.houseName ?? "");
        view.roomNameText!.Text = CommonUtil.LString(OurRoomDef.GetRoomDefByIndex(room.index)?.roomName ?? "");
        view.anchorUnlockedPanel?.AddOrRemoveChild(NewRooms.Unvisited(game).Any());
        // Starts from the closed state, even if the lists were open when the view was set up
        // again.
        Close(view);
    }

    public static void OnDropdownButtonClick(HouseGame game, HouseGameView gameView, UIHouseRoomSelectView view)
    {
        if (view.HouseSelectWidget != null)
        {
            Close(view);
            return;
        }
        // Starts again from the current room at each opening, so a house that was only browsed
        // last time is forgotten.
        view.SelectedHouse = gameView.GetCurHouseTypeByCategory(HouseCategory.Ours);
        view.HouseSelectWidget = view.anchorSelectScroller!.AddOrGetChild<UIWidget>();
        if (view.HouseSelectWidget?.GameObject.GetComponentInChildren<UIHouseOursHouseSelectScroller>() is not { } houses)
            return;
        // Set before Initialize because UpdateCell copies this delegate into the rows; a row
        // filled earlier would keep the previous one.
        houses.onHouseSelected = index =>
        {
            // The index is that of the clicked house's first room. It must be stored before the
            // refreshes, since both lists find their house through SelectedHouse.
            view.SelectedHouse = HouseType.Ours(index);
            houses.Refresh();
            view.RoomSelectWidget?.GameObject.GetComponentInChildren<UIHouseOursRoomSelectScroller>()?.Refresh();
        };
        houses.Initialize(game, gameView, isDelayLoad: false, isKeepPosition: false);
        ShowRooms(game, gameView, view);
        view.uiHover?.StartDetection();
    }

    public static void OnOutsidePressDown(HouseGame game, HouseGameView gameView, UIHouseRoomSelectView view) => Close(view);

    private static void ShowRooms(HouseGame game, HouseGameView gameView, UIHouseRoomSelectView view)
    {
        view.RoomSelectWidget = view.anchorRoomDropdown!.AddOrGetChild<UIWidget>();
        if (view.RoomSelectWidget?.GameObject.GetComponentInChildren<UIHouseOursRoomSelectScroller>() is not { } rooms)
            return;
        // Closes first, so a handler of onRoomSelected finds the lists already shut. Choosing the
        // current room only closes them: with room 4 current, a click on 4 raises no event and a
        // click on 5 raises onRoomSelected(5).
        rooms.onSelected = index =>
        {
            Close(view);
            if (index != gameView.GetCurHouseTypeByCategory(HouseCategory.Ours).index)
                view.onRoomSelected?.Invoke(index);
        };
        rooms.Initialize(game, gameView, isDelayLoad: false, isKeepPosition: false);
    }

    /// <summary>
    /// Can also run when nothing is open, as Initialize does. Both anchors must be set, while
    /// uiHover may be missing.
    /// </summary>
    private static void Close(UIHouseRoomSelectView view)
    {
        view.uiHover?.StopDetection();
        view.anchorSelectScroller!.Unload();
        view.anchorRoomDropdown!.Unload();
        (view.HouseSelectWidget, view.RoomSelectWidget) = (null, null);
    }
}

public static class UIHouseOursHouseSelectScrollerExt
{
    public static void InitializeData(HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list)
    {
        list.CellDatas.Clear();
        // Houses without rooms are left out because UpdateCell reads roomDefs[0].
        list.CellDatas.AddRange(OurHouseDef.GetAll().Where(static house => house.roomDefs.Length > 0));
    }

    /// <summary>
    /// Keeps CellDatas and the scroll position, as a click on a house changes the highlight and not
    /// the set of houses.
    /// </summary>
    public static void Refresh(HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list) => list.InitializeGrid(isKeepPosition: true);

    public static int GetCellCount(HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list, VirtualGrid grid) => list.CellDatas.Count;

    public static EnhancedGridCell? GetCellPrefab(HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list, int dataIndex) => list.cellPrefab;

    public static void UpdateCell(
        HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var row = (UIHouseRoomSelectButton)cell;
        var house = (OurHouseDef)list.CellDatas[dataIndex];
        // Must be set before Initialize, which uses it to choose between the house name and the
        // room name.
        row.isHouse = true;
        // A house is represented by its first room. One with rooms 3, 4 and 5 is passed as room 3,
        // so it looks locked until room 3 opens, and a click on it reports 3.
        row.Initialize(game, gameView, HouseType.Ours(house.roomDefs[0].index), house == RoomLists.Chosen(list));
        row.onSelected = list.onHouseSelected;
    }
}

public static class UIHouseOursRoomSelectScrollerExt
{
    public static void InitializeData(HouseGame game, HouseGameView gameView, UIHouseOursRoomSelectScroller list)
    {
        list.CellDatas.Clear();
        // If no house is found, the list stays empty.
        list.CellDatas.AddRange(RoomLists.Chosen(list)?.roomDefs ?? []);
    }

    /// <summary>Another house was chosen.</summary>
    public static void Refresh(HouseGame game, HouseGameView gameView, UIHouseOursRoomSelectScroller list)
    {
        // The data comes first because GetCellCount and UpdateCell read CellDatas. The old scroll
        // position belongs to another house's rooms, so it is dropped.
        list.InitializeData();
        list.InitializeGrid(isKeepPosition: false);
    }

    public static int GetCellCount(HouseGame game, HouseGameView gameView, UIHouseOursRoomSelectScroller list, VirtualGrid grid) => list.CellDatas.Count;

    public static EnhancedGridCell? GetCellPrefab(HouseGame game, HouseGameView gameView, UIHouseOursRoomSelectScroller list, int dataIndex) => list.cellPrefab;

    public static void UpdateCell(
        HouseGame game, HouseGameView gameView, UIHouseOursRoomSelectScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var row = (UIHouseRoomSelectButton)cell;
        int index = ((OurRoomDef)list.CellDatas[dataIndex]).index;
        row.isHouse = false;
        // The highlight marks the current room, not SelectedHouse, so no row is lit while another
        // house is browsed.
        row.Initialize(game, gameView, HouseType.Ours(index), index == gameView.GetCurHouseTypeByCategory(HouseCategory.Ours).index);
        row.onSelected = list.onSelected;
    }
}

public static class UIHouseRoomSelectButtonExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseRoomSelectButton row, HouseType room, bool isSelected)
    {
        bool isOpen = HouseGate.IsOpen(game, room);
        row.selectedBg?.SetActive(isSelected);
        row.lockedBg?.SetActive(!isOpen);
        row.roomText!.Text = CommonUtil.LString(row.isHouse ? OurHouseDef.GetHouseDefByIndex(room.index)!.houseName : OurRoomDef.GetRoomDefByIndex(room.index)!.roomName);
        row.roomText.Color = isOpen ? row.unlockedTextColor : row.lockedTextColor;
        // A room row is marked only for itself, a house row for any unvisited room in the same
        // house. If rooms 3, 4 and 5 share a house and only 5 is unvisited, the house row and room
        // row 5 are marked, but room row 3 is not.
        row.anchorNew?.AddOrRemoveChild(NewRooms.Unvisited(game).Any(now => now == room || row.isHouse && OurHouseDef.GetHouseDefByIndex(now.index) == OurHouseDef.GetHouseDefByIndex(room.index)));
    }

    public static void OnButtonClick(UIHouseRoomSelectButton row)
    {
        // The lock state is read back from the background that Initialize switched. A locked row
        // shows a message instead of selecting, with mainChap raised by one: a value of 2 is shown
        // as 3.
        if (row.lockedBg is { ActiveSelf: true })
            Panel.Say("House/OpensInChapter", OurRoomDef.GetRoomDefByIndex(row.HouseType.index)!.mainChap + 1);
        else
            row.onSelected?.Invoke(row.HouseType.index);
    }
}

/// <summary>
/// Looks the house up afresh at each call, so a refresh sees a changed SelectedHouse. The list must
/// sit below a UIHouseRoomSelectView.
/// </summary>
internal static class RoomLists
{
    /// <summary>The house whose rooms are shown.</summary>
    internal static OurHouseDef? Chosen(Component list) => OurHouseDef.GetHouseDefByIndex(list.GetComponentInParent<UIHouseRoomSelectView>()!.SelectedHouse.index);
}
