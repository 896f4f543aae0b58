using System.Numerics;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Plans the way between two points of the house, over the ladder if they are on different floors. Bears who can fly go straight.
/// </summary>
internal static class Way
{
    internal static void Add(List<AIActionBase> steps, Unit unit, Vector2 from, Vector2 to)
    {
        (int fromFloor, int toFloor) = (GardenPlaces.FloorAt(from.Y), GardenPlaces.FloorAt(to.Y));
        if (fromFloor == toFloor)
        {
            Walk(steps, from, to);
            return;
        }
        if (unit.Template!.IsCanUnitFly())
        {
            steps.Add(new AIActionClimb(from, to, new MoveStateFly(fromFloor, toFloor)));
            return;
        }
        (Vector2 ladderFrom, Vector2 ladderTo) = (GardenPlaces.At(fromFloor, GardenPlaces.Ladder),
            GardenPlaces.At(toFloor, GardenPlaces.Ladder));
        Walk(steps, from, ladderFrom);
        steps.Add(new AIActionClimb(ladderFrom, ladderTo, new MoveStateClimbLadder(fromFloor, toFloor)));
        Walk(steps, ladderTo, to);
    }

    private static void Walk(List<AIActionBase> steps, Vector2 from, Vector2 to)
    {
        if (from != to)
            steps.Add(new AIActionMove(from, to, new WalkPath(from, to), steps.Count + 1));
    }
}

/// <summary>Moves a unit between floors, climbing or flying. In the garden, a climbing unit waits for a gap on the ladder.</summary>
internal sealed class AIActionClimb(Vector2 from, Vector2 to, MoveState moveState) : AIActionMove(from, to, new WalkPath(from, to), 0)
{
    /// <summary>At most two floors a second: faster climbing would look like a jump.</summary>
    private const float Fastest = 2 * GardenPlaces.FloorHeight;

    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        var garden = context as GardenLogicContext;
        Ladder? ladder = garden != null && moveState is MoveStateClimbLadder ? AIDispatchCoreGarden.Of(garden).Ladder : null;
        if (ladder?.MayGoOn(garden!, unit, (MoveStateClimbLadder)moveState) == false)
            return;
        if (unit.moveState != moveState)
            unit.SetMoveState(moveState);
        float moved = ladder == null ? deltaTime : deltaTime * Math.Min(1, Fastest / GetMvSpd(context, unit));
        if (moved < deltaTime)
            AIDispatchCoreGarden.Of(garden!).Carriers.AddDelay(unit, deltaTime - moved);
        base.OnUpdate(context, moved, unit);
        if (!isCompleted)
            return;
        ladder?.Leave(unit);
        unit.SetMoveState(null);
    }
}
