using System.Numerics;

namespace Tolvane.Merrowdale.Model;

/// <summary>Base class of rooms that units enter and leave. A room isn't saved, and forwards the events of its units to the game.</summary>
public abstract class UnitRoom : TemplateObject
{
    public List<long> unitInstanceIds = [];

    public GameEvent<ModelEventUnitEnteredData> ModelEventUnitEntered;
    public GameEvent<ModelEventUnitExitedData> ModelEventUnitExited;
    public GameEvent<ModelEventUnitMovedData> ModelEventUnitMoved;
    public GameEvent<ModelEventUnitStateChangedData> ModelEventUnitStateChanged;
    public GameEvent<ModelEventUnitFaceDirectionData> ModelEventUnitFaceDirection;

    /// <summary>Adds a unit to the room, unless it is already there. The caller adds it to the game's units.</summary>
    public void UnitEnterRoom(int updateFrame, Unit unit, PlacementSettings placementSettings)
    {
        if (unit.Template == null || unitInstanceIds.Contains(unit.instanceId))
            return;
        unitInstanceIds.Add(unit.instanceId);
        PutDown(unit, placementSettings);
        unit.ModelEventUnitMoved.Subscribe(OnModelEventUnitMoved);
        unit.ModelEventUnitStateChanged.Subscribe(OnModelEventUnitStateChanged);
        unit.ModelEventUnitFaceDirection.Subscribe(OnModelEventUnitFaceDirection);
        if (!ModelEventUnitEntered.IsEmpty)
            ModelEventUnitEntered.Invoke(
                EventDataPool.instance.GetModelEventUnitEnteredData(updateFrame, unit, templateId, placementSettings));
    }

    /// <summary>
    /// Removes a unit from the room. Clears the unit's state first, while the room still forwards the unit's events, so that the game
    /// learns of this change.
    /// </summary>
    public void UnitExitRoom(Unit? unit)
    {
        if (unit == null || !unitInstanceIds.Remove(unit.instanceId))
            return;
        unit.SetUnitState(null);
        unit.ModelEventUnitMoved.Unsubscribe(OnModelEventUnitMoved);
        unit.ModelEventUnitStateChanged.Unsubscribe(OnModelEventUnitStateChanged);
        unit.ModelEventUnitFaceDirection.Unsubscribe(OnModelEventUnitFaceDirection);
        if (!ModelEventUnitExited.IsEmpty)
            ModelEventUnitExited.Invoke(EventDataPool.instance.GetModelEventUnitExitedData(unit));
    }

    public void OnModelEventUnitMoved(ModelEventUnitMovedData data) => ModelEventUnitMoved.Invoke(data);

    public void OnModelEventUnitStateChanged(ModelEventUnitStateChangedData data) => ModelEventUnitStateChanged.Invoke(data);

    public void OnModelEventUnitFaceDirection(ModelEventUnitFaceDirectionData data) => ModelEventUnitFaceDirection.Invoke(data);

    internal void ForwardEventsTo(BaseGame game)
    {
        ModelEventUnitEntered.Subscribe(game.OnModelEventUnitEntered);
        ModelEventUnitMoved.Subscribe(game.OnModelEventUnitMoved);
        ModelEventUnitExited.Subscribe(game.OnModelEventUnitExited);
        ModelEventUnitStateChanged.Subscribe(game.OnModelEventUnitStateChanged);
        ModelEventUnitFaceDirection.Subscribe(game.OnModelEventUnitFaceDirection);
    }

    protected void PutDown(InstancedTemplateObject thing, PlacementSettings place) =>
        (thing.roomTemplateId, thing.pos) = (templateId, new Vector2(place.roomPos.X, place.roomPos.Y));
}
