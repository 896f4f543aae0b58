/*
 * Keeps at most one view per unit in UnitViews, keyed by instanceId and drawn from unitViewPool.
 * Creating a view registers it there and then initializes it for its room. Removing it drops the
 * entry and hands the object back to the pool for reuse.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Creates and removes the views of units.</summary>
public static class UnitsSubViewExt
{
    public static UnitView? CreateUnitView(this UnitsSubView subView, BaseGame game, BaseGameView gameView, Unit unit,
        PlacementSettings placementSettings) =>
        gameView.GetSubView<RoomSubView>()?.GetRoomView(unit.roomTemplateId ?? "") is { } roomView
            ? subView.CreateUnitViewInRoomView(game, gameView, unit, roomView, placementSettings, null)
            : null;

    public static UnitView? CreateUnitViewInRoomView(this UnitsSubView subView, BaseGame game, BaseGameView gameView, Unit unit,
        BaseRoomView roomView, PlacementSettings placementSettings, HouseUnit? houseUnit)
    {
        // A repeated call returns the existing view without initializing it again, so the Add
        // below can't meet a duplicate key.
        if (subView.GetUnitView(unit.instanceId) is { } present)
            return present;
        if (subView.unitViewPool?.Get<UnitView>() is not { } view)
            return null;
        subView.UnitViews.Add(unit.instanceId, view);
        // The handler is looked up at each click, so one that is set later still gets called.
        view.ViewEventUnitClicked = data => subView.ViewEventUnitClicked?.Invoke(data);
        view.Initialize(game, gameView, roomView, unit, placementSettings, houseUnit);
        return view;
    }

    /// <summary>Updates the clothes of all units on the screen.</summary>
    internal static void DressAll(BaseGame game, UnitsSubView subView)
    {
        foreach (UnitView view in subView.UnitViews.Values)
            if (view.Unit != null)
                UnitViewExt.Dress(game, view);
    }

    public static void RemoveUnitView(this UnitsSubView subView, BaseGame game, BaseGameView gameView, Unit unit)
    {
        // A unit without a view is skipped.
        if (subView.UnitViews.Remove(unit.instanceId, out UnitView? view))
            subView.unitViewPool!.Release(view.GameObject);
    }
}
