/*
 * Translates events of the greenhouse's game into changes of its unit and item views. GetAndPlay
 * picks one case by the type of the event data, and events without a matching case are ignored. It
 * returns null in every case, so there is no animation for the caller to wait for.
 */
using System.Collections;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the units and items of the greenhouse on the screen.</summary>
public static class ModelEventViewHandler
{
    public static IEnumerator? GetAndPlay(CoreGame game, CoreGameView view, EventData eventData)
    {
        UnitsSubView? units = view.GetSubView<UnitsSubView>();
        switch (eventData)
        {
            case ModelEventUnitEnteredData data:
                units?.CreateUnitView(game, view, data.unit, data.placementSettings);
                // Move states are announced by the unit itself, not by the game, so each new unit
                // needs its own subscription.
                data.unit.ModelEventUnitMoveStateChanged.Subscribe(view.OnModelEventGeneric);
                break;
            case ModelEventUnitMoveStateChangedData data:
                units?.GetUnitView(data.unit.instanceId)?.OnMoveStateChanged(game, view, data.moveStateOld, data.moveStateNew);
                break;
            case ModelEventUnitExitedData data: units?.RemoveUnitView(game, view, data.unit); break;
            // If the item has already gone from the game, the guard fails and no view is created.
            case ModelEventItemDroppedData data when game.itemsManager.Get(data.itemInstanceId) is { } item:
                view.GetSubView<ItemsSubView>()?.CreateItemView(game, view, item);
                break;
            case ModelEventItemRemovedData data: view.GetSubView<ItemsSubView>()?.RemoveItemView(game, view, data.item.instanceId); break;
            case ModelEventItemsPickedUpData data:
                // Only items that hold a chest send loot flying. Its start is the item's place in
                // the room, converted to world and then to screen coordinates.
                foreach (Item item in data.items)
                    if (item.chest is { } found)
                        LootGainSubView.instance?.FlyUpLoot(game, view, found, view.GetPositionInScreenSpace(
                            view.GetSubView<RoomSubView>()!.GetRoomView()!.RoomToWorldPosition(new(item.pos, 0))));
                break;
            case ModelEventUnitStateChangedData data when units?.GetUnitView(data.unit.instanceId) is { } unit:
                UnitStateShow.Show(game, view, unit, data.unitStateNew);
                break;
        }
        return null;
    }
}
