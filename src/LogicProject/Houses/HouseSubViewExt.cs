/*
 * Keeps the room view that matches the selection in HouseGameView, and passes edits and events on
 * to the UI panel of each category. HouseViews holds one list per category, indexed by room, and
 * an empty slot is null. Nearly all changes end in Show, which drops the other rooms and creates
 * the selected one, so the selection must be stored before Show runs. The created and removed
 * events let units move in and out with the room view. HouseModelEventViewHandler then applies the
 * unit events to the room and to UnitsSubView.
 */
using System.Collections;
using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>Creates the view of the house on the screen, and one panel for each category of houses.</summary>
public static class HouseSubViewExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, HouseSubView subView)
    {
        // The lists must exist before Show runs, because GetHouseView indexes HouseViews by
        // category number without a check.
        for (int i = 0; i < (int)HouseCategory.End; i++)
            subView.HouseViews.Add([]);
        foreach (HouseSubView.HouseData data in subView.houseDataList)
            if (data.anchorUi?.AddOrGetChild<UIHouseView>() is { } panel)
                Join(subView, data.houseCategory, panel);
        Show(game, gameView, subView);
    }

    public static void OnUnload(HouseGame game, HouseGameView gameView, HouseSubView subView)
    {
        // A room change that is still running would otherwise call Show after the panels are
        // unloaded.
        StopChange(subView);
        foreach (HouseSubView.HouseData data in subView.houseDataList)
            data.anchorUi?.Unload();
    }

    /// <summary>
    /// Show creates nothing while the screen is hidden, so a selection that changed in the meantime
    /// is caught up here when the screen appears. Hiding ends the edit in the current category but
    /// leaves the room view in place.
    /// </summary>
    public static void OnViewDisplayChanged(HouseGame game, HouseGameView gameView, HouseSubView subView, bool isDisplay)
    {
        if (isDisplay)
        {
            NewRooms.Tell(game, gameView);
            Show(game, gameView, subView);
        }
        else
            subView.OnHouseDecorEditEnd(gameView.CurHouseCategory);
        foreach (HouseSubView.HouseData data in subView.houseDataList)
            subView.GetUIHouseView(data.houseCategory)?.OnViewDisplayChanged(isDisplay);
    }

    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, HouseSubView subView)
    {
        if (gameView.IsViewDisplayed)
            subView.GetUIHouseView(gameView.CurHouseCategory)?.OnUpdateFourFPS();
    }

    /// <summary>
    /// The shown room is tried first, so it wins if several views share the template id. Otherwise
    /// the first match in category order is returned, or null.
    /// </summary>
    public static HouseView? GetRoomView(HouseGame game, HouseGameView gameView, HouseSubView subView, string roomId) =>
        subView.GetHouseView(gameView.GetHouseType()) is { } shown && shown.TemplateId == roomId ? shown
        : subView.HouseViews.SelectMany(static views => views).FirstOrDefault(v => v?.TemplateId == roomId);

    /// <summary>
    /// A list grows only as far as the highest index shown so far, so an index beyond it means that
    /// the room has no view. A slot within the range can be null too, after Remove.
    /// </summary>
    public static HouseView? GetHouseView(this HouseSubView subView, HouseType houseType)
    {
        List<HouseView?> views = subView.HouseViews[(int)houseType.category];
        return ArrayUtil.IsValidIndex(houseType.index, views.Count) ? views[houseType.index] : null;
    }

    public static UIHouseView? GetUIHouseView(this HouseSubView subView, HouseCategory category) =>
        subView.GetInternalHouseData(category).anchorUi?.GetChild<UIHouseView>();

    public static HouseSubView.HouseData GetInternalHouseData(this HouseSubView subView, HouseCategory category) =>
        Array.Find(subView.houseDataList, d => d.houseCategory == category);

    /// <summary>
    /// Without a panel no edit starts, since the room view needs the panel as an argument. The room
    /// is the one selected in this category, which need not be the category on the screen.
    /// </summary>
    public static void OnHouseDecorEditStart(this HouseSubView subView, HouseCategory category, long instanceId)
    {
        if (subView.GetUIHouseView(category) is not { } panel)
            return;
        subView.GetHouseView(subView.GameView!.GetCurHouseTypeByCategory(category))?.OnHouseDecorEditStart(panel, instanceId);
        panel.OnHouseDecorEditStart(instanceId);
    }

    public static void OnHouseDecorEditEnd(this HouseSubView subView, HouseCategory category)
    {
        subView.GetHouseView(subView.GameView!.GetCurHouseTypeByCategory(category))?.OnHouseDecorEditEnd();
        subView.GetUIHouseView(category)?.OnHouseDecorEditEnd();
    }

    /// <summary>Shows another room. The panel can cover the change with an animation.</summary>
    public static void OnHouseIndexChanged(this HouseSubView subView, HouseCategory category, int oldIndex, int newIndex)
    {
        HouseGame game = subView.Game!;
        HouseGameView gameView = subView.GameView!;
        subView.OnHouseDecorEditEnd(category);
        // Only one room change may run at a time: an older routine could otherwise still call back
        // and clear RoomChangeCoroutine while the new one is running.
        StopChange(subView);
        if (gameView.IsViewDisplayed)
            subView.RoomChangeCoroutine = subView.StartRoutine(Change(game, gameView, subView, category, oldIndex, newIndex));
        else
            Show(game, gameView, subView);
    }

    /// <summary>
    /// Plays the panel's animation, which swaps the rooms when it covers them. If the panel has none, swaps them at once.
    /// </summary>
    private static IEnumerator Change(HouseGame game, HouseGameView gameView, HouseSubView subView, HouseCategory category, int oldIndex,
        int newIndex)
    {
        // Tells whether the animation called back. If it ends without doing so, the rooms are
        // swapped after it, so the selected room still appears.
        bool isSwapped = false;
        yield return subView.GetUIHouseView(category)?.OnHouseIndexChanged(oldIndex, newIndex, () =>
        {
            isSwapped = true;
            Show(game, gameView, subView);
        });
        if (!isSwapped)
            Show(game, gameView, subView);
        subView.RoomChangeCoroutine = null;
    }

    private static void StopChange(HouseSubView subView)
    {
        subView.StopRoutine(subView.RoomChangeCoroutine);
        subView.RoomChangeCoroutine = null;
    }

    public static void OnModelEventHouseChanged(this HouseSubView subView, ModelEventHouseChangedData data)
    {
        HouseGameView gameView = subView.GameView!;
        // Show keeps a view that already exists, so the old one must go first for the changed
        // house to be built anew. If the changed house is not the selected one, Show leaves the
        // screen as it is. The panel is told last, when the new view is in place.
        Remove(gameView, subView, data.houseType);
        Show(subView.Game!, gameView, subView);
        subView.GetUIHouseView(data.houseType.category)?.OnModelEventHouseChanged(data);
    }

    public static void OnModelEventHouseDecorInstanceCreated(HouseGame game, HouseGameView gameView, HouseSubView subView,
        ModelEventHouseDecorInstanceCreatedData data)
    {
        // Furniture is added only if the room has a view and the decor is still found in the
        // house. The panel hears of the new decor in either case.
        if (subView.GetHouseView(data.houseType) is { } view && game.houseManager.GetHouse(data.houseType) is { } house
            && house.GetHouseDecor(data.instanceId) is { } decor)
            Furniture.Add(game, gameView, view, house, decor, isNew: data.isPlayVfx);
        subView.GetUIHouseView(data.houseType.category)?.OnModelEventHouseDecorInstanceCreated(data);
    }

    public static void OnHouseModelEventUnitEntered(HouseGame game, HouseGameView gameView, HouseSubView subView,
        HouseModelEventUnitEnteredData data) =>
        subView.GetUIHouseView(data.houseType.category)?.OnHouseModelEventUnitEntered(data);

    public static void OnHouseModelEventUnitExited(HouseGame game, HouseGameView gameView, HouseSubView subView,
        HouseModelEventUnitExitedData data) =>
        subView.GetUIHouseView(data.houseType.category)?.OnHouseModelEventUnitExited(data);

    public static void OnViewEventHouseDisplayCategoryChanged(HouseGame game, HouseGameView gameView, HouseSubView subView,
        ViewEventHouseDisplayCategoryChangedData data)
    {
        // The selection already names the new category, so the old one comes from the event. Its
        // edit must end before Show removes its room view.
        subView.OnHouseDecorEditEnd(data.oldCategory);
        Show(game, gameView, subView);
        foreach (HouseSubView.HouseData entry in subView.houseDataList)
            subView.GetUIHouseView(entry.houseCategory)?.OnViewEventHouseDisplayCategoryChanged(data);
    }

    /// <summary>
    /// The callbacks capture this call's category, so a panel starts and ends edits in its own
    /// category even when another is shown. A room change asked for by the panel respects both the
    /// unlock chapter and the guide lock.
    /// </summary>
    private static void Join(HouseSubView subView, HouseCategory category, UIHouseView panel)
    {
        panel.houseCategory = category;
        panel.Initialize(subView.Game!, subView.GameView!, category);
        panel.onEditStartRequested = id => subView.OnHouseDecorEditStart(category, id);
        panel.onEditEndRequested = () => subView.OnHouseDecorEditEnd(category);
        panel.onHouseIndexChangeRequested = index =>
            subView.GameView!.SetDisplayHouseType(new HouseType(category, index), ignoreLock: false);
    }

    /// <summary>Creates the view of the house on the screen, if there is none yet, and removes all others.</summary>
    private static void Show(HouseGame game, HouseGameView gameView, HouseSubView subView)
    {
        HouseType shown = gameView.GetHouseType();
        if (!gameView.IsViewDisplayed)
            return;
        // Remove writes null into these lists, and a list may not change while it is enumerated,
        // hence the copy. OfType skips the empty slots.
        foreach (HouseView other in subView.HouseViews.SelectMany(static views => views).OfType<HouseView>().ToArray())
            if (other.HouseType != shown)
                Remove(gameView, subView, other.HouseType);
        // The selected room is kept if it has a view, so Show can be called repeatedly without
        // creating a second one.
        if (subView.GetHouseView(shown) != null)
            return;
        // One of our own rooms may be opened before it has a house. It is built and stored here,
        // so that the lookup below finds it. For other categories a missing house means that no
        // view is created.
        if (shown.category == HouseCategory.Ours && game.houseManager.GetHouse(shown) == null)
            game.houseManager.SetHouse(shown, Wishes.Build(game, shown, NewRooms.Own));
        if (game.houseManager.GetHouse(shown) is not { } house
            || HouseTemplate.GetById(house.houseTemplateId)?.viewPrefab?.GetPrefab<HouseView>() is not { } template)
            return;
        // Set only after the house and its prefab are found, so a house that could not be shown
        // does not count as seen.
        house.isSeen = true;
        HouseView view = GameObject.Instantiate(template, subView.GetInternalHouseData(shown.category).houseViewParent);
        List<HouseView?> views = subView.HouseViews[(int)shown.category];
        // Fills the list with null up to the index. For index 2 and an empty list, three nulls are
        // added and the view then takes slot 2, while 0 and 1 stay empty.
        while (views.Count <= shown.index)
            views.Add(null);
        views[shown.index] = view;
        view.Initialize(game, gameView, house.houseTemplateId, shown);
        // Assigned and not added, so unit clicks go only to the room created last.
        gameView.ViewEventUnitClicked = view.OnViewEventUnitClicked;
        view.onObjectClicked = id => subView.GetUIHouseView(shown.category)?.RequestEditStart(id);
        // Raised last, when the view is stored and initialized: the handler moves the inhabitants
        // in, and their entered events look up this room view.
        gameView.ViewEventHouseViewCreated?.Invoke(EventDataPool.instance.GetViewEventHouseViewCreatedData(shown));
    }

    private static void Remove(HouseGameView gameView, HouseSubView subView, HouseType houseType)
    {
        if (subView.GetHouseView(houseType) is not { } view)
            return;
        // Raised before the slot is emptied and the object destroyed, so that handlers can still
        // find the room view while the inhabitants move out.
        gameView.ViewEventHouseViewRemoved?.Invoke(EventDataPool.instance.GetViewEventHouseViewRemovedData(houseType));
        subView.HouseViews[(int)houseType.category][houseType.index] = null;
        GameObject.Destroy(view.GameObject);
    }
}

/// <summary>Updates the views of bears and pets in houses, for example when one enters, moves or leaves.</summary>
public static class HouseModelEventViewHandler
{
    /// <summary>
    /// Applies each event at once and returns null, so there is no routine to wait for. Events of
    /// other types are ignored.
    /// </summary>
    public static IEnumerator? GetAndPlay(HouseGame game, HouseGameView view, EventData eventData)
    {
        UnitsSubView? units = view.GetSubView<UnitsSubView>();
        switch (eventData)
        {
            // The guard itself creates the unit's view, and the case matches only if that
            // succeeds. Without a room view nothing is created and the event has no effect here.
            case HouseModelEventUnitEnteredData data when view.GetHouseView?.Invoke(data.houseType) is { } room
                && units?.CreateUnitViewInRoomView(game, view, data.unit, room, data.placementSettings,
                    game.houseManager.GetHouse(data.houseType)?.GetHouseUnitByTemplateId(data.unit.templateId)) is { } unit:
                room.AddUnitView(unit);
                break;
            case HouseModelEventUnitMovedData data when view.GetHouseView?.Invoke(data.houseType) is { } room:
                HouseViewExt.Follow(game, room);
                break;
            // The unit leaves the room view first and then UnitsSubView. The two steps are
            // independent, so the unit's view is removed even if the room has no view any more.
            case HouseModelEventUnitExitedData data:
                view.GetHouseView?.Invoke(data.houseType)?.RemoveUnitView(data.unit.instanceId);
                units?.RemoveUnitView(game, view, data.unit);
                break;
            case ModelEventUnitStateChangedData data when units?.GetUnitView(data.unit.instanceId) is { } unit:
                UnitStateShow.Show(game, view, unit, data.unitStateNew);
                break;
            case ModelEventGuideCompletedData when view.IsViewDisplayed: NewRooms.Tell(game, view); break;
            case ModelEventUnitFaceDirectionData data: units?.GetUnitView(data.unit.instanceId)?.SetOrientation(!data.isLeft); break;
        }
        return null;
    }
}
