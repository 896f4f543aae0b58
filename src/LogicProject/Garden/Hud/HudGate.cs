using System.Runtime.CompilerServices;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// New things appear one after the other: each waits behind its gate until the player has come far enough, and no two open within
/// a minute of play, whichever garden that is in. What was open when the program began stays so.
/// </summary>
internal static class HudGate
{
    private const double BetweenSec = 60, BeginSec = 1;

    /// <summary>Up to here the quests teach the first garden; whoever has finished one needs no more teaching.</summary>
    private const int LastLesson = 16;

    private sealed class Gates
    {
        internal readonly HashSet<string> Open = [];
        internal double? Begin;
        internal double NextAt;
    }

    /// <summary>They are the player's: all gardens and houses know the same ones.</summary>
    private static readonly ConditionalWeakTable<PlayerStatsManager, Gates> gatesOf = [];

    internal static bool IsOpen(BaseGame game, string name, int quests = 0, int gardens = 0)
    {
        Gates gates = gatesOf.GetOrCreateValue(game.playerStatsManager);
        if (gates.Open.Contains(name))
            return true;
        if (!IsReached(game, quests, gardens))
            return false;
        double now = PlayClock.Now(game);
        bool isBeginning = now - (gates.Begin ??= now) < BeginSec;
        if (!isBeginning && now < gates.NextAt)
            return false;
        gates.Open.Add(name);
        if (!isBeginning)
            gates.NextAt = now + BetweenSec;
        return true;
    }

    internal static bool IsReached(BaseGame game, int quests, int gardens = 0) =>
        GardenProgress.GardensFinished(game) >= gardens
            && (GardenProgress.QuestsDone(game) >= quests || quests <= LastLesson && GardenProgress.GardensFinished(game) > 0);
}
