using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Race;

/// <summary>The race that the player takes part in, and its leaderboard.</summary>
internal static class Races
{
    /// <summary>
    /// Number of quests or gardens that the player must finish before races are unlocked, so that new players first concentrate on the
    /// garden.
    /// </summary>
    private const int FromQuest = 34, FromGarden = 3;

    internal static bool IsKnown(BaseGame game) => GardenProgress.HasCome(game, FromQuest, FromGarden);

    /// <summary>The race that the player takes part in; null once it is over.</summary>
    internal static LiveEventDef? Running(BaseGame game) =>
        LiveEventDef.GetById(game.liveEventManager.eventId) is { } race && race.IsActive() ? race : null;

    /// <summary>
    /// The race's leaderboard, including the player's points that the backend hasn't counted yet. Null until the backend has sent one.
    /// </summary>
    internal static dbLeaderboardEntry<Avatar>[]? Standing(BaseGame game, string eventId)
    {
        if (game.auxRaceManager is not { leaderboardEntries: { } entries } aux || aux.liveEventId != eventId)
            return null;
        aux.ClientPredictLeaderboardScores(game.GetPlayerId(), game.liveEventManager.GetRacePtsDelta());
        return entries;
    }

    /// <summary>The player's place, counted from 0; -1 if there is no leaderboard yet.</summary>
    internal static int Place(BaseGame game, dbLeaderboardEntry<Avatar>[]? entries) =>
        entries == null ? -1 : Array.FindIndex(entries, e => e.pid == game.GetPlayerId());

    /// <summary>How many rivals have overtaken the player since the leaderboard was last open.</summary>
    internal static int Passed(BaseGame game, int place) =>
        game.liveEventManager.lastSeenRaceRank is >= 0 and var seen ? Math.Max(0, place - seen) : 0;

    internal static string? BoxOf(LiveEventDef? race) => race == null ? null : RaceRow.Of(race).Box;

    /// <summary>The box's own price in gems; 0 if it costs as much as the boxes of most races.</summary>
    internal static int BoxPrice(LiveEventDef? race) => race == null ? 0 : RaceRow.Of(race).BoxGems;

    internal static RaceRewardTier Prize(LiveEventDef? race, int place) =>
        RaceRewardDef.GetByType(race?.rewardType ?? RaceRewardType.Gems)!.GetRewardTierByRank(place + 1);

    /// <summary>The gardener whose name and look a rival has; null for the player.</summary>
    internal static UnitTemplate? Bear(dbLeaderboardEntry<Avatar> entry)
    {
        IReadOnlyList<string> bears = UnitTemplate.GetStaffUnitTemplateIds();
        return entry.pid?.Split('-') is ["bear", var number] && int.TryParse(number, out int index)
            ? UnitTemplate.GetUnitById(bears[index % bears.Count])
            : null;
    }
}
