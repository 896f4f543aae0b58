using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.AI;

/// <summary>An action that is part of the client.</summary>
public abstract class AIActionNative : AIActionBase
{
    protected AIActionNative(long instanceId)
    {
        actionType = GetType().Name;
        this.instanceId = instanceId;
    }
}

/// <summary>
/// Walks a path. A unit that stands beside its start glides to it at walking speed, and from its end to the target. The garden
/// is one room, so that its points are the same for model and view.
/// </summary>
public class AIActionMove : AIActionNative
{
    private const float Near = 0.01f, SlowestSpeed = 0.05f, FarSec = 1;

    private readonly Vector2 roomFrom, roomTo;
    private readonly WalkPath? path;
    private Vector2 initialStart, finalSmoothStart;
    private float initialSmoothSec = -1, initialSmoothSecTaken, finalSmoothSec = -1, finalSmoothSecTaken;
    private float cachedMvSpd = -1, mvSpdResetSec = -1;

    public AIActionMove(Vector2 roomFrom, Vector2 roomTo, WalkPath? path, long instanceId) : base(instanceId) => (this.roomFrom, this.roomTo, this.path) = (roomFrom, roomTo, path);

    /// <summary>Read anew a few times a second: a boost shows while the bear walks.</summary>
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
        GlideToTarget(unit, remaining, speed);
    }

    private bool TakePath(Unit unit, float speed)
    {
        if (path!.vectorPath.Length < 2 || path.error != null)
        {
            Log.Warning(path.vectorPath.Length < 2 ? "[AIActionMove].OnUpdate path vectorPath has less than 2" : "[AIActionMove].OnUpdate path has error: " + path.error);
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

    private void GlideToTarget(Unit unit, float remaining, float speed)
    {
        if (finalSmoothSec < 0)
        {
            finalSmoothSec = Vector2.Distance(unit.pos, roomTo) / speed;
            finalSmoothStart = unit.pos;
            if (finalSmoothSec >= FarSec)
            {
                // Nobody glides through the room for that long.
                Arrive(unit);
                return;
            }
        }
        finalSmoothSecTaken += remaining;
        if (finalSmoothSec <= 0 || Vector2.Distance(unit.pos, roomTo) <= Near || finalSmoothSecTaken >= finalSmoothSec)
        {
            Arrive(unit);
            return;
        }
        unit.MoveTo(Vector2.Lerp(finalSmoothStart, roomTo, finalSmoothSecTaken / finalSmoothSec));
    }

    private void Arrive(Unit unit)
    {
        unit.MoveTo(roomTo);
        unit.ai.pathfindingCursor = default;
        isCompleted = true;
    }
}
