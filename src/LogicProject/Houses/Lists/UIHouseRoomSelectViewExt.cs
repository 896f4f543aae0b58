/*
 * Drives the dropdown with which the player changes rooms. Opening it creates a list of houses and
 * a list of rooms, which share view.SelectedHouse: a press on a house writes it, and both lists
 * read it through RoomLists.Chosen when they are drawn again. A press on a room closes the lists
 * and reports the index through onRoomSelected, and the owner of the view makes the actual change.
 */
using Tolvane.Merrowdale.Houses;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lets the player select a house, then a room in it. A press outside the lists closes them.</summary>
public static class UIHouseRoomSelectViewExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseRoomSelectView view)
    {
        HouseType room = gameView.GetCurHouseTypeByCategory(HouseCategory.Ours);
        view.SelectedHouse = room;
        view.houseNameText!.Text = CommonUtil.LString(OurHouseDef.GetHouseDefByIndex(room.index)?.houseName ?? "");
        view.roomNameText!.Text = CommonUtil.LString(OurRoomDef.GetRoomDefByIndex(room.index)?.roomName ?? "");
        view.anchorUnlockedPanel?.AddOrRemoveChild(NewRooms.Unvisited(game).Any());
        Close(view);
    }

    public static void OnDropdownButtonClick(HouseGame game, HouseGameView gameView, UIHouseRoomSelectView view)
    {
        // A widget that is still set means the lists are open, so a second press closes them.
        if (view.HouseSelectWidget != null)
        {
            Close(view);
            return;
        }
        // Each opening starts from the house on display and forgets one that was only browsed
        // before.
        view.SelectedHouse = gameView.GetCurHouseTypeByCategory(HouseCategory.Ours);
        view.HouseSelectWidget = view.anchorSelectScroller!.AddOrGetChild<UIWidget>();
        if (view.HouseSelectWidget?.GameObject.GetComponentInChildren<UIHouseOursHouseSelectScroller>() is not { } houses)
            return;
        view.HouseSelectWidget.GetComponent<AndroidBackButtonHandler>()!.onBackButtonClick.AddListener(() => Close(view));
        houses.onHouseSelected = index =>
        {
            // This has to be set before the two refreshes, which read it for the highlight and the
            // rooms.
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
        rooms.onSelected = index =>
        {
            Close(view);
            // Choosing the room that is already on display only closes the lists.
            if (index != gameView.GetCurHouseTypeByCategory(HouseCategory.Ours).index)
                view.onRoomSelected?.Invoke(index);
        };
        rooms.Initialize(game, gameView, isDelayLoad: false, isKeepPosition: false);
    }

    /// <summary>
    /// Initialize calls this too, when nothing may be open. Clearing both widgets lets the next
    /// press on the dropdown open the lists again.
    /// </summary>
    private static void Close(UIHouseRoomSelectView view)
    {
        view.uiHover?.StopDetection();
        view.anchorSelectScroller!.Unload();
        view.anchorRoomDropdown!.Unload();
        (view.HouseSelectWidget, view.RoomSelectWidget) = (null, null);
    }
}
