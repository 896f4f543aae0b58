/*
 * Looks up the house and the room by the same index and joins both names in one localized pattern.
 */
namespace Tolvane.Merrowdale.View;

internal static class RoomNames
{
    internal static string Of(HouseType room) =>
        new StringParamLoc("Word/Named", (StringParamLoc)(OurHouseDef.GetHouseDefByIndex(room.index)?.houseName ?? ""),
            (StringParamLoc)(OurRoomDef.GetRoomDefByIndex(room.index)?.roomName ?? ""));
}
