using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Race;

/// <summary>Whether somebody runs, in which race, and how they stand.</summary>
internal static class Races
{
    /// <summary>Whoever is still busy with the first gardens is left in peace.</summary>
    private const int FromQuest = 34, FromGarden = 3;

    internal static bool IsKnown(BaseGame game) => GardenProgress.HasCome(game, FromQuest, FromGarden);

    /// <summary>The race that the player is in, as long as it runs.</summary>
    internal static LiveEventDef? Running(BaseGame game) =>
        LiveEventDef.GetById(game.liveEventManager.eventId) is { } race && race.IsActive() ? race : null;

    /// <summary>The standing with the points that the backend hasn't counted yet; none while it has sent none for this race.</summary>
    internal static dbLeaderboardEntry<Avatar>[]? Standing(BaseGame game, string eventId)
    {
        if (game.auxRaceManager is not { leaderboardEntries: { } entries } aux || aux.liveEventId != eventId)
            return null;
        aux.ClientPredictLeaderboardScores(game.GetPlayerId(), game.liveEventManager.GetRacePtsDelta());
        return entries;
    }

    /// <summary>The player's place, the first being 0; -1 without a standing.</summary>
    internal static int Place(BaseGame game, dbLeaderboardEntry<Avatar>[]? entries) =>
        entries == null ? -1 : Array.FindIndex(entries, e => e.pid == game.GetPlayerId());

    /// <summary>How many went past since the player last looked at the standing.</summary>
    internal static int Passed(BaseGame game, int place) =>
        game.liveEventManager.lastSeenRaceRank is >= 0 and var seen ? Math.Max(0, place - seen) : 0;

    internal static string? BoxOf(LiveEventDef? race) => race == null ? null : RaceRow.Of(race).Box;

    internal static RaceRewardTier Prize(LiveEventDef? race, int place) =>
        RaceRewardDef.GetByType(race?.rewardType ?? RaceRewardType.Gems)!.GetRewardTierByRank(place + 1);

    /// <summary>Rivals are bears of the valley: gardeners whom the player may meet.</summary>
    internal static UnitTemplate? Bear(dbLeaderboardEntry<Avatar> entry)
    {
        IReadOnlyList<string> bears = UnitTemplate.GetStaffUnitTemplateIds();
        return entry.pid?.Split('-') is ["bear", var number] && int.TryParse(number, out int index)
            ? UnitTemplate.GetUnitById(bears[index % bears.Count])
            : null;
    }
}
