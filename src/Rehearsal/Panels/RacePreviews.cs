/*
 * Shows the panels of the current race and gives points in it. The race, its prize and its result
 * read the id of the active race, so they throw if none is running. Standing makes up the field
 * for the race and the result, and for the letter in PostPreviews.
 */
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.View;

internal sealed class RacePreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("race", static (game, view) => Panel.Open<UIRaceEventView>("race/race",
            panel => panel.Initialize(game, view, LiveEventDef.GetActive()!.id, Standing(game)))) { NamesRace = true },
        new("race points", static (game, _) => RacePoints.Give(game, 500)) { HasNoPanel = true },
        new("race prize", static (game, view) => Panel.Open<UIRaceRewardClaimDialog>("race/prize",
            panel => panel.Initialize(game, view, LiveEventDef.GetActive()!.id, 1, Races.Prize(LiveEventDef.GetActive(), 1).GetRewards()))),
        new("race result", static (game, view) => Panel.Open<UIRaceLeaderboardView>("race/result",
            panel => panel.Initialize(game, view, LiveEventDef.GetActive()!.id, Standing(game)))),
        new("race stall", StoreItemRaceSetCellExt.Open),
    ];

    /// <summary>A leaderboard as the backend sends it, after three rivals have overtaken the player.</summary>
    internal static dbLeaderboardEntry<Avatar>[] Standing(BaseGame game)
    {
        // The player is at index 5, so a last seen rank of 2 means that three went past. Every
        // call sets this, even if only the entries are wanted.
        game.liveEventManager.lastSeenRaceRank = 2;
        // Scores fall by 210 per place: 4200 for the first, 3150 for the player, 210 for the last.
        // They stay above zero only up to 20 entries.
        return [.. Enumerable.Range(0, 20)
            .Select(i => new dbLeaderboardEntry<Avatar>
            {
                pid = i == 5 ? game.GetPlayerId() : $"bear-{i * 4}", score = 4200 - i * 210, aiScore = 4200 - i * 210
            })];
    }
}
