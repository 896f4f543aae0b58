using System.Numerics;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Where visitors stand in the back of the lounge. Each has a place of its own, so that nobody covers another. Whoever has time
/// waits outside until one is free, or until somebody else with time has had a turn.
/// </summary>
internal sealed class VisitorPlaces
{
    private const double TurnSec = 60, PatienceSec = 1;

    /// <summary>The first place is for guests with wishes alone.</summary>
    private readonly (long Unit, double Since, bool HasTime)[] places = new (long, double, bool)[GardenPlaces.Seats];

    private readonly List<(string Who, double AskedAt)> waiting = [];
    private double now;

    /// <summary>How many guests find a seat that no visitor has taken.</summary>
    internal int SeatsForGuests(GardenGame game) => IsFree(game, 1) ? 2 : 1;

    internal void OnUpdate(float deltaTime)
    {
        now += deltaTime;
        // Whoever no longer asks has gone on.
        for (int i = waiting.Count - 1; i >= 0; i--)
            if (waiting[i].AskedAt < now - PatienceSec)
                waiting.RemoveAt(i);
    }

    /// <summary>Whether a place is free, or taken by a visitor who can wait outside. Short visits don't end each other.</summary>
    internal bool HasRoom(GardenGame game) => Next(game) is var place && (IsFree(game, place) || places[place].HasTime);

    /// <summary>Whoever has time asks again until the answer is yes.</summary>
    internal bool IsTurnOf(GardenGame game, string who)
    {
        int turn = 0;
        while (turn < waiting.Count && waiting[turn].Who != who)
            turn++;
        if (turn == waiting.Count)
            waiting.Add((who, now));
        waiting[turn] = (who, now);
        int place = Next(game);
        if (turn > 0 || !IsFree(game, place) && !(places[place].HasTime && now - places[place].Since >= TurnSec))
            return false;
        waiting.RemoveAt(0);
        return true;
    }

    /// <summary>Answers where the visitor stands. If all places are taken, whoever has been there longest goes out for a while.</summary>
    internal Vector2 Take(GardenLogicContext context, Unit visitor, bool hasTime)
    {
        int place = Next(context.Game);
        if (context.Game.GetUnit(places[place].Unit) is { } other)
            Arrivals.SendAway(context, other);
        places[place] = (visitor.instanceId, now, hasTime);
        return GardenPlaces.Behind(GardenPlaces.Seat(place));
    }

    /// <summary>The free place that is nearest to the door, or that of whoever has been there longest and has time.</summary>
    private int Next(GardenGame game)
    {
        int next = places.Length - 1;
        for (int i = next; i > 0; i--)
        {
            if (IsFree(game, i))
                return i;
            if (places[i].HasTime && (!places[next].HasTime || places[i].Since < places[next].Since))
                next = i;
        }
        return next;
    }

    private bool IsFree(GardenGame game, int place) => game.GetUnit(places[place].Unit) == null;
}
