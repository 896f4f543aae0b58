/*
 * Opens the panel of rewards for time away, once for 48000 seconds (13 hours 20 minutes) and once
 * for the longest paid absence, rounded up to whole seconds.
 */
using Tolvane.Merrowdale.Away;

namespace Tolvane.Merrowdale.View;

internal sealed class AwayPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("away", static (game, view) => Open(game, view, 48000)) { Before = NeedGold },
        new("away full", static (game, view) => Open(game, view, (long)Math.Ceiling(TimeAway.LongestPaidSec(game)))) { Before = NeedGold },
    ];

    private static void Open(GardenGame game, GardenGameView view, long sec) => Panel.Open<AfkRewardsClaimView>("away/afk",
        panel => panel.Initialize(game, view, sec, TimeAway.GoldFor(game, sec)));
}
