using System.Numerics;

namespace Tolvane.Merrowdale.Model;

/// <summary>A place that units enter and leave. It is made anew with every start, and tells the game what happens in it.</summary>
public abstract class UnitRoom : TemplateObject
{
    public List<long> unitInstanceIds = [];

    public GameEvent<ModelEventUnitEnteredData> ModelEventUnitEntered;
    public GameEvent<ModelEventUnitExitedData> ModelEventUnitExited;
    public GameEvent<ModelEventUnitMovedData> ModelEventUnitMoved;
    public GameEvent<ModelEventUnitStateChangedData> ModelEventUnitStateChanged;
    public GameEvent<ModelEventUnitFaceDirectionData> ModelEventUnitFaceDirection;

    /// <summary>Lets a unit in, once. It is added to the game's units by whoever made it.</summary>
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

    /// <summary>Lets a unit out. Its state ends while the room still listens, so that everybody hears of it.</summary>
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

    internal void TellOnTo(BaseGame game)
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
