/*
 * Draws one row for a house or a room and handles its press. Initialize sets the lock, name and
 * new mark, and OnButtonClick then reads the lock back from the active state of lockedBg. A house
 * row carries the index of a room, so lookups by index work for both kinds.
 */
using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

public static class UIHouseRoomSelectButtonExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseRoomSelectButton row, HouseType room, bool isSelected)
    {
        bool isOpen = HouseGate.IsOpen(game, room);
        row.selectedBg?.SetActive(isSelected);
        row.lockedBg?.SetActive(!isOpen);
        row.roomText!.Text = CommonUtil.LString(row.isHouse
            ? OurHouseDef.GetHouseDefByIndex(room.index)!.houseName
            : OurRoomDef.GetRoomDefByIndex(room.index)!.roomName);
        row.roomText.Color = isOpen ? row.unlockedTextColor : row.lockedTextColor;
        // A house row is also marked for its other rooms: if it stands for room 3 and only room 4
        // of that house is unvisited, it still gets the mark.
        row.anchorNew?.AddOrRemoveChild(NewRooms.Unvisited(game)
            .Any(now => now == room
                || row.isHouse && OurHouseDef.GetHouseDefByIndex(now.index) == OurHouseDef.GetHouseDefByIndex(room.index)));
    }

    public static void OnButtonClick(UIHouseRoomSelectButton row)
    {
        // The message adds one to the chapter, so mainChap 4 is shown as 5.
        if (row.lockedBg is { ActiveSelf: true })
            Panel.Say("House/OpensInChapter", OurRoomDef.GetRoomDefByIndex(row.HouseType.index)!.mainChap + 1);
        else
            row.onSelected?.Invoke(row.HouseType.index);
    }
}

internal static class RoomLists
{
    /// <summary>The selected house, whose rooms are listed.</summary>
    internal static OurHouseDef? Chosen(Component list) =>
        OurHouseDef.GetHouseDefByIndex(list.GetComponentInParent<UIHouseRoomSelectView>()!.SelectedHouse.index);
}
