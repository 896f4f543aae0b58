using System.Numerics;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Assigns the places at the back of the lounge, so that no visitor covers another. Most visitors without a time limit take turns: each
/// waits outside until a place is free, or until another of them has been there for a minute.
/// </summary>
internal sealed class VisitorPlaces
{
    private const double TurnSec = 60, PatienceSec = 1;

    /// <summary>
    /// The visitor at each place, the value of <see cref="now"/> when the visitor came, and whether another one may take the place. Index 0
    /// is reserved for the guests of <see cref="GuestTable"/>.
    /// </summary>
    private readonly (long Unit, double Since, bool CanBeSentAway)[] places = new (long, double, bool)[GardenPlaces.Seats];

    private readonly List<(string Who, double AskedAt)> waiting = [];
    private double now;

    /// <summary>Number of places for the guests of <see cref="GuestTable"/>: two, or only one while a visitor has the second.</summary>
    internal int SeatsForGuests(GardenGame game) => IsFree(game, 1) ? 2 : 1;

    internal void OnUpdate(float deltaTime)
    {
        now += deltaTime;
        // Remove visitors from the queue that no longer ask for a place.
        for (int i = waiting.Count - 1; i >= 0; i--)
            if (waiting[i].AskedAt < now - PatienceSec)
                waiting.RemoveAt(i);
    }

    /// <summary>
    /// Whether a visitor can come without waiting for a turn: a place is free, or taken by a visitor who can be sent away.
    /// </summary>
    internal bool HasRoom(GardenGame game) => Next(game) is var place && (IsFree(game, place) || places[place].CanBeSentAway);

    /// <summary>
    /// Whether a visitor without a time limit may come now. If not, the visitor is put into the queue, and has to ask again in each update.
    /// </summary>
    internal bool IsTurnOf(GardenGame game, string who)
    {
        int turn = 0;
        while (turn < waiting.Count && waiting[turn].Who != who)
            turn++;
        if (turn == waiting.Count)
            waiting.Add((who, now));
        waiting[turn] = (who, now);
        int place = Next(game);
        if (turn > 0 || !IsFree(game, place) && !(places[place].CanBeSentAway && now - places[place].Since >= TurnSec))
            return false;
        waiting.RemoveAt(0);
        return true;
    }

    /// <summary>Gives the visitor a place and returns its position. If another visitor is still there, sends that one away.</summary>
    internal Vector2 Take(GardenLogicContext context, Unit visitor, bool canBeSentAway)
    {
        int place = Next(context.Game);
        if (context.Game.GetUnit(places[place].Unit) is { } other)
            Arrivals.SendAway(context, other);
        places[place] = (visitor.instanceId, now, canBeSentAway);
        return GardenPlaces.Behind(GardenPlaces.Seat(place));
    }

    /// <summary>
    /// Index of the free place nearest to the door. If none is free, the place whose visitor can be sent away and has been there longest.
    /// </summary>
    private int Next(GardenGame game)
    {
        int next = places.Length - 1;
        for (int i = next; i > 0; i--)
        {
            if (IsFree(game, i))
                return i;
            if (places[i].CanBeSentAway && (!places[next].CanBeSentAway || places[i].Since < places[next].Since))
                next = i;
        }
        return next;
    }

    private bool IsFree(GardenGame game, int place) => game.GetUnit(places[place].Unit) == null;
}
