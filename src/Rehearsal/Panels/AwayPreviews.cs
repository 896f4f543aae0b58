using Tolvane.Merrowdale.Away;

namespace Tolvane.Merrowdale.View;

internal sealed class AwayPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("away", static (game, view) =>
            Panel.Open<AfkRewardsClaimView>("away/afk", panel => panel.Initialize(game, view, 57600, TimeAway.GoldFor(game, 57600))))
        { Before = NeedGold },
    ];
}
