using System.Numerics;

namespace Tolvane.Merrowdale.Model;

/// <summary>The only room of a garden without floors: who is in it.</summary>
public class Room : TemplateObject
{
    public List<long> unitInstanceIds = [], itemInstanceIds = [];

    public GameEvent<ModelEventUnitEnteredData> ModelEventUnitEntered;
    public GameEvent<ModelEventUnitExitedData> ModelEventUnitExited;
    public GameEvent<ModelEventUnitMovedData> ModelEventUnitMoved;
    public GameEvent<ModelEventUnitStateChangedData> ModelEventUnitStateChanged;
    public GameEvent<ModelEventItemDroppedData> ModelEventItemDropped;

    /// <summary>Lets a unit in, once. It is added to the game's units by whoever made it.</summary>
    public void UnitEnterRoom(int updateFrame, Unit unit, PlacementSettings placementSettings)
    {
        if (unit.Template == null || unitInstanceIds.Contains(unit.instanceId))
            return;
        unitInstanceIds.Add(unit.instanceId);
        PutDown(unit, placementSettings);
        unit.ModelEventUnitMoved.Subscribe(OnModelEventUnitMoved);
        unit.ModelEventUnitStateChanged.Subscribe(OnModelEventUnitStateChanged);
        if (!ModelEventUnitEntered.IsEmpty)
            ModelEventUnitEntered.Invoke(EventDataPool.instance.GetModelEventUnitEnteredData(updateFrame, unit, templateId, placementSettings));
    }

    /// <summary>Lets a unit out. Its state ends while the room still listens, so that everybody hears of it.</summary>
    public void UnitExitRoom(Unit? unit)
    {
        if (unit == null || !unitInstanceIds.Remove(unit.instanceId))
            return;
        unit.SetUnitState(null);
        unit.ModelEventUnitMoved.Unsubscribe(OnModelEventUnitMoved);
        unit.ModelEventUnitStateChanged.Unsubscribe(OnModelEventUnitStateChanged);
        if (!ModelEventUnitExited.IsEmpty)
            ModelEventUnitExited.Invoke(EventDataPool.instance.GetModelEventUnitExitedData(unit));
    }

    /// <summary>Puts an item down that is among the game's items.</summary>
    public void ItemDrop(Item item, PlacementSettings placementSettings)
    {
        PutDown(item, placementSettings);
        if (!ModelEventItemDropped.IsEmpty)
            ModelEventItemDropped.Invoke(EventDataPool.instance.GetModelEventItemDroppedData(templateId, placementSettings, item.instanceId));
    }

    public void OnModelEventUnitMoved(ModelEventUnitMovedData data) => ModelEventUnitMoved.Invoke(data);

    public void OnModelEventUnitStateChanged(ModelEventUnitStateChangedData data) => ModelEventUnitStateChanged.Invoke(data);

    private void PutDown(InstancedTemplateObject thing, PlacementSettings place) =>
        (thing.roomTemplateId, thing.pos) = (templateId, new Vector2(place.roomPos.X, place.roomPos.Y));
}

public static class RoomFactory
{
    /// <summary>Makes the room of a garden; the game tells on what happens in it.</summary>
    public static Room CreateRoom(CoreGame game, string? gardenTemplateId)
    {
        if (GardenTemplate.GetGardenTemplateById(gardenTemplateId) == null)
            throw new ArgumentException("[RoomFactory].CreateRoom failed to find: " + gardenTemplateId);
        var room = new Room { templateId = gardenTemplateId! };
        room.ModelEventUnitEntered.Subscribe(game.OnModelEventUnitEntered);
        room.ModelEventUnitMoved.Subscribe(game.OnModelEventUnitMoved);
        room.ModelEventUnitExited.Subscribe(game.OnModelEventUnitExited);
        room.ModelEventUnitStateChanged.Subscribe(game.OnModelEventUnitStateChanged);
        room.ModelEventItemDropped.Subscribe(game.OnModelEventItemDropped);
        return room;
    }
}
