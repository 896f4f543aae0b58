/*
 * Shows the policy dialog and a banner ad. The banner is set up before it is shown, and counts as
 * no panel.
 */
namespace Tolvane.Merrowdale.View;

internal sealed class ServicePreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("age", static (_, _) => Panel.Open<UI.UIPolicyAcceptDialog>("accounts/policy_accept", static _ => { })),
        new("news", static (_, _) =>
        {
            TolAdsSubManager.instance!.InitBannerAd();
            TolAdsSubManager.instance.ShowBannerAd();
        }) { HasNoPanel = true },
    ];
}
