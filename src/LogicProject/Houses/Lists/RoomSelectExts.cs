using Lantern;
using Tolvane.Merrowdale.Houses;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Names the room that is shown, and lists the others below a tap.</summary>
public static class UIHouseRoomSelectViewExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseRoomSelectView view)
    {
        HouseType room = gameView.GetCurHouseTypeByCategory(HouseCategory.Ours);
        view.SelectedHouse = room;
        view.houseNameText!.Text = CommonUtil.LString(OurHouseDef.GetHouseDefByIndex(room.index)?.houseName ?? "");
        view.roomNameText!.Text = CommonUtil.LString(OurRoomDef.GetRoomDefByIndex(room.index)?.roomName ?? "");
        Close(view);
    }

    public static void OnDropdownButtonClick(HouseGame game, HouseGameView gameView, UIHouseRoomSelectView view)
    {
        if (view.HouseSelectWidget != null)
        {
            Close(view);
            return;
        }
        view.HouseSelectWidget = view.anchorSelectScroller!.AddOrGetChild<UIWidget>();
        if (view.HouseSelectWidget?.GameObject.GetComponentInChildren<UIHouseOursHouseSelectScroller>() is not { } list)
            return;
        list.onRoomSelected = index =>
        {
            Close(view);
            if (index != view.SelectedHouse.index)
                view.onRoomSelected?.Invoke(index);
        };
        list.Initialize(game, gameView, isDelayLoad: false, isKeepPosition: false);
    }

    public static void OnOutsidePressDown(HouseGame game, HouseGameView gameView, UIHouseRoomSelectView view) => Close(view);

    private static void Close(UIHouseRoomSelectView view)
    {
        view.anchorSelectScroller!.Unload();
        view.HouseSelectWidget = null;
    }
}

/// <summary>Each house with its rooms below it.</summary>
public static class UIHouseOursHouseSelectScrollerExt
{
    public static void InitializeData(HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list)
    {
        list.CellDatas.Clear();
        foreach (OurHouseDef house in OurHouseDef.GetAll())
            list.CellDatas.AddRange([house, .. house.roomDefs]);
    }

    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list, bool isDelayLoad) { }

    public static void OnPostInitialize(HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list) { }

    public static int GetCellCount(HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list, VirtualGrid grid) => list.CellDatas.Count;

    public static EnhancedGridCell? GetCellPrefab(HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list, int dataIndex) => list.cellPrefab;

    public static void UpdateCell(
        HouseGame game, HouseGameView gameView, UIHouseOursHouseSelectScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var row = (UIHouseRoomSelectButton)cell;
        row.isHouse = list.CellDatas[dataIndex] is OurHouseDef;
        int index = list.CellDatas[dataIndex] is OurRoomDef room ? room.index : ((OurHouseDef)list.CellDatas[dataIndex]).roomDefs[0].index;
        row.Initialize(game, gameView, HouseType.Ours(index), !row.isHouse && index == gameView.GetCurHouseTypeByCategory(HouseCategory.Ours).index);
        row.onSelected = list.onRoomSelected;
    }
}

public static class UIHouseRoomSelectButtonExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseRoomSelectButton row, HouseType room, bool isSelected)
    {
        bool isOpen = HouseGate.IsOpen(game, room);
        row.GetComponent<Image>()!.Enabled = !row.isHouse;
        row.selectedBg?.SetActive(isSelected);
        row.lockedBg?.SetActive(!isOpen && !row.isHouse);
        row.roomText!.Text = CommonUtil.LString(row.isHouse ? OurHouseDef.GetHouseDefByIndex(room.index)!.houseName : OurRoomDef.GetRoomDefByIndex(room.index)!.roomName);
        row.roomText.Color = isOpen ? row.unlockedTextColor : row.lockedTextColor;
    }

    public static void OnButtonClick(UIHouseRoomSelectButton row)
    {
        if (row.isHouse)
            return;
        if (row.lockedBg is { ActiveSelf: true })
            Panel.Say("House/OpensInChapter", OurRoomDef.GetRoomDefByIndex(row.HouseType.index)!.mainChap + 1);
        else
            row.onSelected?.Invoke(row.HouseType.index);
    }
}
