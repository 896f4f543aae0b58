using System.Numerics;

namespace Tolvane.Merrowdale.Model;

/// <summary>The yard as a room; made anew with every start.</summary>
public class Yard : TemplateObject
{
    public List<long> unitInstanceIds = [];
    public GameEvent<ModelEventUnitEnteredData> ModelEventUnitEntered;
    public GameEvent<ModelEventUnitExitedData> ModelEventUnitExited;
    public GameEvent<ModelEventUnitMovedData> ModelEventUnitMoved;
    public GameEvent<ModelEventUnitStateChangedData> ModelEventUnitStateChanged;
    public GameEvent<ModelEventUnitFaceDirectionData> ModelEventUnitFaceDirection;

    public void UnitEnterRoom(int updateFrame, Unit unit, PlacementSettings placementSettings)
    {
        if (unit.Template == null || unitInstanceIds.Contains(unit.instanceId))
            return;
        unitInstanceIds.Add(unit.instanceId);
        unit.roomTemplateId = templateId;
        unit.pos = new Vector2(placementSettings.roomPos.X, placementSettings.roomPos.Y);
        unit.ModelEventUnitMoved.Subscribe(OnModelEventUnitMoved);
        unit.ModelEventUnitStateChanged.Subscribe(OnModelEventUnitStateChanged);
        unit.ModelEventUnitFaceDirection.Subscribe(OnModelEventUnitFaceDirection);
        if (!ModelEventUnitEntered.IsEmpty)
            ModelEventUnitEntered.Invoke(EventDataPool.instance.GetModelEventUnitEnteredData(updateFrame, unit, templateId, placementSettings));
    }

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
}

public static class YardFactory
{
    public static Yard CreateYard(YardGame game, string? yardTemplateId)
    {
        if (YardTemplate.GetById(yardTemplateId) == null)
            throw new ArgumentException("[YardFactory].CreateYard failed to find: " + yardTemplateId);
        var yard = new Yard { templateId = yardTemplateId! };
        yard.ModelEventUnitEntered.Subscribe(game.OnModelEventUnitEntered);
        yard.ModelEventUnitMoved.Subscribe(game.OnModelEventUnitMoved);
        yard.ModelEventUnitExited.Subscribe(game.OnModelEventUnitExited);
        yard.ModelEventUnitStateChanged.Subscribe(game.OnModelEventUnitStateChanged);
        yard.ModelEventUnitFaceDirection.Subscribe(game.OnModelEventUnitFaceDirection);
        return yard;
    }
}
