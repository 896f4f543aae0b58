using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Base class of actions that are implemented in the client, not in the rules.</summary>
public abstract class AIActionNative : AIActionBase
{
    protected AIActionNative(long instanceId)
    {
        actionType = GetType().Name;
        this.instanceId = instanceId;
    }
}

/// <summary>
/// Moves a unit along a path, which is given in room coordinates. If the path doesn't start exactly at the unit or end exactly at the
/// target, the unit walks the missing distance in a straight line.
/// </summary>
public class AIActionMove : AIActionNative
{
    private const float Near = 0.01f, SlowestSpeed = 0.05f, FarSec = 1;

    private readonly Vector2 roomFrom, roomTo;
    private readonly WalkPath? path;
    private Vector2 initialStart, finalSmoothStart;
    private float initialSmoothSec = -1, initialSmoothSecTaken, finalSmoothSec = -1, finalSmoothSecTaken;
    private float cachedMvSpd = -1, mvSpdResetSec = -1;

    public AIActionMove(Vector2 roomFrom, Vector2 roomTo, WalkPath? path, long instanceId) : base(instanceId) =>
        (this.roomFrom, this.roomTo, this.path) = (roomFrom, roomTo, path);

    /// <summary>Returns the unit's speed. It is updated a few times a second, so that a boost takes effect during a walk.</summary>
    public float GetMvSpd(LogicContext context, Unit unit)
    {
        if (mvSpdResetSec < 0)
        {
            cachedMvSpd = Math.Max(SlowestSpeed, context.game.GetMoveSpeed(unit));
            mvSpdResetSec = GlobalRandom.Range(0.2f, 0.4f);
        }
        return cachedMvSpd;
    }

    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        mvSpdResetSec -= deltaTime;
        bool isNoWay = Vector2.DistanceSquared(unit.pos, roomFrom) <= Near && Vector2.DistanceSquared(unit.pos, roomTo) <= Near;
        if (path == null || isNoWay)
        {
            Arrive(unit);
            return;
        }
        float speed = GetMvSpd(context, unit);
        if (!unit.ai.pathfindingCursor.valid && !TakePath(unit, speed))
            return;
        float remaining = GlideToStart(unit, deltaTime);
        if (remaining <= 0)
            return;
        if (unit.ai.pathfindingCursor.remainingDistance >= 0.0001f)
        {
            unit.ai.pathfindingCursor.Advance(speed * remaining);
            unit.MoveTo(unit.ai.pathfindingCursor.position);
            return;
        }
        GlideToTarget(context, unit, remaining, speed);
    }

    private bool TakePath(Unit unit, float speed)
    {
        if (path!.vectorPath.Length < 2 || path.error != null)
        {
            Log.Warning(path.vectorPath.Length < 2
                ? "[AIActionMove].OnUpdate path vectorPath has less than 2"
                : "[AIActionMove].OnUpdate path has error: " + path.error);
            isCompleted = true;
            return false;
        }
        unit.ai.pathfindingCursor = new PathCursor(path);
        initialStart = unit.pos;
        initialSmoothSec = Vector2.Distance(unit.pos, unit.ai.pathfindingCursor.position) / speed;
        initialSmoothSecTaken = 0;
        return true;
    }

    private float GlideToStart(Unit unit, float deltaTime)
    {
        if (initialSmoothSec < 0 || initialSmoothSecTaken >= initialSmoothSec)
            return deltaTime;
        float left = initialSmoothSec - initialSmoothSecTaken;
        initialSmoothSecTaken = Math.Min(initialSmoothSec, initialSmoothSecTaken + deltaTime);
        unit.MoveTo(Vector2.Lerp(initialStart, unit.ai.pathfindingCursor.position, initialSmoothSecTaken / initialSmoothSec));
        return Math.Max(0, deltaTime - left);
    }

    private void GlideToTarget(LogicContext context, Unit unit, float remaining, float speed)
    {
        if (finalSmoothSec < 0)
        {
            (finalSmoothStart, finalSmoothSec) = (unit.pos, Vector2.Distance(unit.pos, roomTo) / speed);
            // If the path ends a second's walk or more from the target, the unit jumps to the target, unless an obstacle is there: then the
            // unit stays at the end of the path.
            if (finalSmoothSec >= FarSec)
            {
                if (IsSomethingThere(context, unit))
                    Complete(unit);
                else
                    Arrive(unit);
                return;
            }
        }
        if (finalSmoothSec == 0 || Vector2.Distance(unit.pos, roomTo) <= Near)
        {
            Arrive(unit);
            return;
        }
        finalSmoothSecTaken += remaining;
        unit.MoveTo(Vector2.Lerp(finalSmoothStart, roomTo, Math.Min(1, finalSmoothSecTaken / finalSmoothSec)));
    }

    private bool IsSomethingThere(LogicContext context, Unit unit) =>
        context.view?.GetSubView<RoomSubView>()?.GetRoomView(unit.roomTemplateId
            ?? "")?.RoomToWorldPosition(new Vector3(roomTo, 0)) is { } there && Obstacle.IsAt(new Vector2(there.X, there.Y));

    private void Arrive(Unit unit)
    {
        unit.MoveTo(roomTo);
        Complete(unit);
    }

    /// <summary>Ends the action, and clears the path, so that it doesn't affect the next walk.</summary>
    private void Complete(Unit unit)
    {
        unit.ai.pathfindingCursor = default;
        isCompleted = true;
    }
}
