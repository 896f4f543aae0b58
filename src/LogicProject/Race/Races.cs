using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Race;

/// <summary>Which race the player is in, and the standing.</summary>
internal static class Races
{
    /// <summary>Races begin after the first gardens, so that new players can concentrate on those.</summary>
    private const int FromQuest = 34, FromGarden = 3;

    internal static bool IsKnown(BaseGame game) => GardenProgress.HasCome(game, FromQuest, FromGarden);

    /// <summary>The player's race while it runs, otherwise null.</summary>
    internal static LiveEventDef? Running(BaseGame game) =>
        LiveEventDef.GetById(game.liveEventManager.eventId) is { } race && race.IsActive() ? race : null;

    /// <summary>The standing, with points that the backend hasn't counted yet; null until the backend has sent one for this race.</summary>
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

    /// <summary>How many have passed the player since they last looked at the standing.</summary>
    internal static int Passed(BaseGame game, int place) =>
        game.liveEventManager.lastSeenRaceRank is >= 0 and var seen ? Math.Max(0, place - seen) : 0;

    internal static string? BoxOf(LiveEventDef? race) => race == null ? null : RaceRow.Of(race).Box;

    internal static RaceRewardTier Prize(LiveEventDef? race, int place) =>
        RaceRewardDef.GetByType(race?.rewardType ?? RaceRewardType.Gems)!.GetRewardTierByRank(place + 1);

    /// <summary>The gardener who stands for a rival; null for the player.</summary>
    internal static UnitTemplate? Bear(dbLeaderboardEntry<Avatar> entry)
    {
        IReadOnlyList<string> bears = UnitTemplate.GetStaffUnitTemplateIds();
        return entry.pid?.Split('-') is ["bear", var number] && int.TryParse(number, out int index)
            ? UnitTemplate.GetUnitById(bears[index % bears.Count])
            : null;
    }
}
