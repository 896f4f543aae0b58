using System.Numerics;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Plans paths on the ground, around obstacles.</summary>
internal static class Footpath
{
    /// <summary>Key under which a unit stores the destination of its walk.</summary>
    private const string Goal = "Goal";

    /// <summary>Minimum distance between two standing units, in world units.</summary>
    private const float Apart = 0.5f;

    internal static void Add(LogicContext context, Unit unit, Vector2 from, Vector2 to)
    {
        unit.ai.SetDataStoreValue(Goal, to);
        WalkPath way = ViewOf(context, unit) is { seeker: { } seeker, RoomView: { } room }
            ? seeker.StartPath(room, from, to)
            : new WalkPath(from, to);
        unit.ai.aiActions.Add(new AIActionMove(from, to, way, unit.ai.aiActions.Count + 1));
    }

    /// <summary>Whether a unit can go to a place: there is no obstacle, and no other unit stands there or is on its way to it.</summary>
    internal static bool IsFree(LogicContext context, BaseRoomView room, UnitsManager present, Unit unit, Vector2 place)
    {
        foreach (Unit other in present.units.Values)
            if (other != unit && (Vector2.Distance(other.pos, place) < Apart
                || Vector2.Distance(other.ai.GetDataStoreValue(Goal, other.pos), place) < Apart))
                return false;
        return IsClear(context, room, place);
    }

    internal static bool IsClear(LogicContext context, BaseRoomView room, Vector2 place)
    {
        Vector3 world = room.RoomToWorldPosition(new Vector3(place, 0));
        return PathfindingUtil.GetGraphByMask(context.view?.AstarGraphMask ?? 0)?.IsFree(new Vector2(world.X, world.Y)) ?? true;
    }

    internal static UnitView? ViewOf(LogicContext context, Unit unit) =>
        context.view?.GetSubView<UnitsSubView>()?.GetUnitView(unit.instanceId);
}

/// <summary>Lets a unit stand for some seconds. It turns towards <paramref name="atX"/>, if that is given.</summary>
internal sealed class AIActionLook(float sec, float? atX = null) : AIActionBase
{
    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        if (unit.unitState is not UnitStateIdle)
        {
            unit.SetUnitState(new UnitStateIdle());
            if (atX is { } x)
                unit.SetOrientation(isLeft: x < unit.pos.X);
        }
        sec -= deltaTime;
        if (sec > 0)
            return;
        isCompleted = true;
        unit.SetUnitState(null);
    }
}
