using System.Runtime.CompilerServices;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Unlocks new features one after the other, at least a minute of play apart. Each needs a number of completed quests or gardens.
/// Features for which these were already completed when the program started are unlocked at once.
/// </summary>
internal static class HudGate
{
    private const double BetweenSec = 60, BeginSec = 1;

    /// <summary>
    /// Number of quests in the first garden. Features that need at most this many quests also unlock once the player has finished a garden.
    /// </summary>
    private const int LastLesson = 16;

    private sealed class Gates
    {
        internal readonly HashSet<string> Open = [];
        internal double? Begin;
        internal double NextAt;
    }

    /// <summary>The unlocked features of each player, shared by all gardens and houses.</summary>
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
