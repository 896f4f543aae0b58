/*
 * Stores the player's selection on the house screen: one current category, and one index for each
 * category, so a category returns to the room it last showed. A request for a house type passes
 * the gate, stores the index, reports a changed index to HouseSubView and then switches the
 * category, which raises the event that redraws the screen. Both setters store the new value
 * before they tell others, because the code that redraws reads the selection back through
 * GetHouseType.
 */
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>Selects which house and which room are shown.</summary>
public static class HouseGameViewExt
{
    public static void OnInitialize(HouseGame game, HouseGameView view)
    {
        // HouseCategory.End serves as the number of categories, so each category number has its
        // own slot, starting at index 0.
        view.CurHouseIndex = [.. Enumerable.Repeat(0, (int)HouseCategory.End)];
        view.CurHouseCategory = HouseCategory.Request;
    }

    public static HouseType GetHouseType(this HouseGameView view) => view.GetCurHouseTypeByCategory(view.CurHouseCategory);

    public static HouseType GetCurHouseTypeByCategory(this HouseGameView view, HouseCategory category) =>
        new(category, view.CurHouseIndex[(int)category]);

    public static HouseView? HandleGetHouseView(HouseGame game, HouseGameView view, HouseType houseType) =>
        view.GetSubView<HouseSubView>()?.GetHouseView(houseType);

    /// <param name="ignoreLock">Whether to change the category even while the tutorial blocks other input.</param>
    public static void SetDisplayHouseCategory(this HouseGameView view, HouseCategory category, bool ignoreLock)
    {
        HouseGame game = view.Game!;
        HouseCategory old = view.CurHouseCategory;
        // The same category returns even with ignoreLock, so no event is raised without a change.
        // The guide lock is asked only when ignoreLock is false, and a missing delegate counts as
        // unlocked.
        if (old == category || !ignoreLock && game.IsHaveGuideLock?.Invoke() == true)
            return;
        view.CurHouseCategory = category;
        view.ViewEventHouseDisplayCategoryChanged?.Invoke(
            EventDataPool.instance.GetViewEventHouseDisplayCategoryChangedData(old, category));
    }

    public static void SetDisplayHouseType(this HouseGameView view, HouseType houseType, bool ignoreLock)
    {
        HouseGame game = view.Game!;
        if (!ignoreLock && !HouseGate.IsOpen(game, houseType))
            return;
        int old = view.CurHouseIndex[(int)houseType.category];
        view.CurHouseIndex[(int)houseType.category] = houseType.index;
        if (old != houseType.index)
            view.OnHouseIndexChanged(houseType.category, old, houseType.index);
        view.SetDisplayHouseCategory(houseType.category, ignoreLock);
    }

    public static void OnHouseIndexChanged(this HouseGameView view, HouseCategory category, int oldIndex, int newIndex) =>
        view.GetSubView<HouseSubView>()?.OnHouseIndexChanged(category, oldIndex, newIndex);

    public static void OnViewEventSetDisplayHouseType(HouseGame game, HouseGameView view, ViewEventSetDisplayHouseTypeData data) =>
        view.SetDisplayHouseType(data.houseType, data.ignoreLock);
}
