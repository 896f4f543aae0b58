/*
 * Shows the poster for another game and the request for a rating; neither needs any preparation.
 */
namespace Tolvane.Merrowdale.View;

internal sealed class PromoPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("poster", static (_, _) => Panel.Open<CrossPromoAdView>("promo/poster", panel => panel.Initialize("Yard", null, null))),
        new("rate", RateUsViewExt.Open),
    ];
}
