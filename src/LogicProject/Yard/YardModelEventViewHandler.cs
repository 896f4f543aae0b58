/*
 * Turns the yard's unit events into changes on the screen: a unit that enters gets a view, which
 * is found again by instanceId to show states and to turn. GetAndPlay works at once and returns
 * null, so there is no coroutine to wait for.
 */
using System.Collections;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the yard's visitors on the screen.</summary>
public static class YardModelEventViewHandler
{
    public static IEnumerator? GetAndPlay(YardGame game, YardGameView view, EventData eventData)
    {
        UnitsSubView? units = view.GetSubView<UnitsSubView>();
        switch (eventData)
        {
            // Without a yard on the screen no view is created, and the unit's later state and
            // direction changes are skipped.
            case ModelEventUnitEnteredData data
                when view.GetSubView<YardSubView>()?.YardView != null
                && units?.CreateUnitView(game, view, data.unit, data.placementSettings) is { } unit:
                unit.SetSortingOrder(YardView.OrderAt(data.placementSettings.roomPos.Y));
                break;
            case ModelEventUnitStateChangedData data when units?.GetUnitView(data.unit.instanceId) is { } unit:
                UnitStateShow.Show(game, view, unit, data.unitStateNew);
                break;
            case ModelEventUnitFaceDirectionData data: units?.GetUnitView(data.unit.instanceId)?.SetOrientation(!data.isLeft); break;
            case ModelEventUnitExitedData data: units?.RemoveUnitView(game, view, data.unit); break;
        }
        return null;
    }
}
