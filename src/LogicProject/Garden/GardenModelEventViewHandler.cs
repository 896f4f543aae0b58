/*
 * Turns a model event into its visible result. GetAndPlay first offers the event to the sounds,
 * then picks one case by event type and updates unit views, item views or panels. Missing sub
 * views make a case do nothing.
 */
using System.Collections;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows changes of the garden on the screen.</summary>
public static class GardenModelEventViewHandler
{
    /// <summary>
    /// The result is null on every path, so the caller gets no coroutine to wait for.
    /// </summary>
    public static IEnumerator? GetAndPlay(GardenGame game, GardenGameView view, EventData eventData)
    {
        Audio.GardenSounds.Play(game, view, eventData);
        UnitsSubView? units = view.GetSubView<UnitsSubView>();
        ItemsSubView? items = view.GetSubView<ItemsSubView>();
        switch (eventData)
        {
            // The condition itself creates the unit's view; the door animation follows only if
            // that gave one.
            case ModelEventUnitEnteredData data when units?.CreateUnitView(game, view, data.unit, data.placementSettings) is { } unit:
                LoungeDoor.ComeIn(view, unit, data.updateFrame);
                break;
            case ModelEventUnitExitedData data when units != null: LoungeDoor.GoOut(view, units, data.unit); break;
            case ModelEventUnitStateChangedData data when units?.GetUnitView(data.unit.instanceId) is { } unit:
                UnitStateShow.Show(game, view, unit, data.unitStateNew);
                // The old state matters here: the plant reacts when the unit leaves harvesting,
                // whatever it does next.
                if (data.unitStateOld is UnitStateHarvesting)
                    Harvested(game, view, data.unit);
                break;
            case ModelEventUnitMoveStateChangedData data:
                units?.GetUnitView(data.unit.instanceId)?.OnMoveStateChanged(game, view, data.moveStateOld, data.moveStateNew);
                break;
            case ModelEventUnitFaceDirectionData data: units?.GetUnitView(data.unit.instanceId)?.SetOrientation(!data.isLeft); break;
            // The event carries only an ID, so an item that has already gone gets no view.
            case ModelEventItemDroppedData data when game.GetItem(data.itemInstanceId) is { } item:
                items?.CreateItemView(game, view, item);
                break;
            case ModelEventQuestCompletedData: RateUsViewExt.AskOnce(game, view); break;
            case ModelEventLootBoxOpenedData data: UIChestOpeningViewExt.Open(game, view, data); break;
            case ModelEventItemsPickedUpData data:
                foreach (Item item in data.items)
                    if (item.chest is { } found)
                    {
                        view.gainPool?.Get<FlyingLootLabelView>()?.Initialize(game, view, new(item.pos, 0), found);
                        LootGain.FlyFromWorld(new(item.pos, 0), game, view, found);
                    }
                break;
            case ModelEventItemRemovedData data: items?.RemoveItemView(game, view, data.item.instanceId); break;
        }
        return null;
    }

    private static void Harvested(GardenGame game, GardenGameView view, Unit unit)
    {
        // The unit's room must be a crop floor with a view; elsewhere there is no plant to
        // animate.
        if (view.GetSubView<GardenSubView>()?.GardenView?.GetFloorView(unit.roomTemplateId!)?.subView is not CropFloorSubView floor)
            return;
        // The unit's x position gives the index of the plant.
        CropSetViewExt.Harvest(floor.CropSetView!.CropViews[GardenPlaces.NearestPlanter(unit.pos.X)].plant!.Transform, 2.5f);
    }
}
