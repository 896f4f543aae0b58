namespace Tolvane.Merrowdale.AI;

/// <summary>
/// The ladder of the house. Bears climb up in front of it and down behind it, one after the other on each side: a bear waits while another
/// one is too near. At the foot, a bear steps off only when there is room at the till.
/// </summary>
internal sealed class Ladder
{
    private const float BodyLength = GardenPlaces.FloorHeight, TooNearToStop = 0.7f, Foot = 0.12f;

    private readonly List<Unit> up = [], down = [];

    internal bool MayGoOn(GardenLogicContext context, Unit unit, MoveStateClimbLadder way)
    {
        bool isUp = way.toFloorIndex > way.fromFloorIndex;
        List<Unit> side = isUp ? up : down;
        int turn = side.IndexOf(unit);
        if (turn < 0)
        {
            turn = side.Count;
            side.Add(unit);
        }
        if (way.toFloorIndex == 0 && unit.pos.Y < GardenPlaces.WalkLine + Foot
            && !AIDispatchCoreGarden.Of(context).Till.HasRoomFor(context.Game, unit))
            return false;
        bool isOn = IsOn(unit);
        for (int i = side.Count - 1; i >= 0; i--)
        {
            if (i == turn)
                continue;
            float ahead = isUp ? side[i].pos.Y - unit.pos.Y : unit.pos.Y - side[i].pos.Y;
            bool isOtherOn = IsOn(side[i]);
            // A waiting bear has priority over one that is climbing towards it, unless the climber is too near to stop.
            bool isInTheWay = ahead == 0 && isOtherOn == isOn ? i < turn
                : isOtherOn ? ahead < BodyLength && ahead > (isOn ? 0 : -TooNearToStop)
                : isOn && ahead < BodyLength && ahead > TooNearToStop;
            if (isInTheWay)
                return false;
        }
        return true;
    }

    internal void Leave(Unit unit)
    {
        if (!up.Remove(unit))
            down.Remove(unit);
    }

    /// <summary>Removes units that no longer exist: they would block the ladder.</summary>
    internal void ForgetMissing(GardenGame game)
    {
        Forget(game, up);
        Forget(game, down);
    }

    private static void Forget(GardenGame game, List<Unit> side)
    {
        for (int i = side.Count - 1; i >= 0; i--)
            if (game.GetUnit(side[i].instanceId) == null)
                side.RemoveAt(i);
    }

    /// <summary>Whether the unit is climbing; false while it waits on its floor for a gap.</summary>
    private static bool IsOn(Unit unit) => unit.moveState is MoveStateClimbLadder;
}
