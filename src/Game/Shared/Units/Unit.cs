/*
 * Holds a unit's position, speed, AI, buffs and current states, and announces changes through
 * events. The methods that change a value store it first and then raise the event with the old and
 * the new one, so a listener that reads the unit already sees the change. SetOrientation stores
 * nothing and only raises its event.
 */
using System.Numerics;

namespace Tolvane.Merrowdale.Model;

/// <summary>A character in the game.</summary>
public class Unit : InstancedTemplateObject
{
    public IdleStat movespeed = new(IdleNum.one);
    public AIUnit ai = new();
    public BuffManagerBase buffManager = HotfixSubManager.New<BuffManagerBase>("Tolvane.Merrowdale.Buff.BuffManager");

    public GameEvent<ModelEventUnitMovedData> ModelEventUnitMoved;
    public GameEvent<ModelEventUnitStateChangedData> ModelEventUnitStateChanged;
    public GameEvent<ModelEventUnitFaceDirectionData> ModelEventUnitFaceDirection;
    public GameEvent<ModelEventUnitMoveStateChangedData> ModelEventUnitMoveStateChanged;

    public UnitState? unitState { get; protected set; }

    public MoveState? moveState { get; protected set; }

    public UnitTemplate? Template => UnitTemplate.GetUnitById(templateId);

    public void MoveTo(float x, float y)
    {
        Vector2 old = pos;
        pos = new Vector2(x, y);
        // Event data is fetched from the pool only if somebody listens. Equal positions aren't
        // filtered out: a second MoveTo(1, 2) reports a move from (1, 2) to (1, 2).
        if (!ModelEventUnitMoved.IsEmpty)
            ModelEventUnitMoved.Invoke(EventDataPool.instance.GetModelEventUnitMovedData(this, old, pos));
    }

    public void MoveTo(Vector2 to) => MoveTo(to.X, to.Y);

    public void SetOrientation(bool isLeft)
    {
        if (!ModelEventUnitFaceDirection.IsEmpty)
            ModelEventUnitFaceDirection.Invoke(EventDataPool.instance.GetModelEventUnitFaceDirectionData(this, isLeft));
    }

    public void SetUnitState(UnitState? state)
    {
        UnitState? old = unitState;
        unitState = state;
        // Either state can be null despite the "!": the old one at the first call, the new one
        // when UnitRoom.UnitExitRoom clears the state.
        if (!ModelEventUnitStateChanged.IsEmpty)
            ModelEventUnitStateChanged.Invoke(EventDataPool.instance.GetModelEventUnitStateChangedData(this, old!, state!));
    }

    public void SetMoveState(MoveState? state)
    {
        MoveState? old = moveState;
        moveState = state;
        if (!ModelEventUnitMoveStateChanged.IsEmpty)
            ModelEventUnitMoveStateChanged.Invoke(EventDataPool.instance.GetModelEventUnitMoveStateChangedData(this, old!, state!));
    }
}
