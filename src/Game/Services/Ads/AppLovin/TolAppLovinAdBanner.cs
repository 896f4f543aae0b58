/*
 * Keeps two flags, loaded and showing, and sends each change of visibility through SetShowing,
 * which skips repeated requests. LoadAd has to succeed before ShowAd has an effect, and
 * DestroyBannerAd hides the banner before releasing it.
 */
using Tolvane.UI;

namespace Tolvane.Ads;

/// <summary>A banner at the bottom of the screen. The rest of the interface moves up for it.</summary>
public class TolAppLovinAdBanner(IAdNetwork network) : IAdListener
{
    public Action<TolAnalyticsAdImpression>? onAdViewReported;

    public bool isBannerCreated { get; private set; }

    public bool isBannerShowing { get; private set; }

    public void LoadAd()
    {
        if (!isBannerCreated)
            network.Load(AdFormat.Banner, this);
    }

    public void ShowAd() => SetShowing(isBannerCreated);

    public void HideBannerAd() => SetShowing(false);

    public void DestroyBannerAd()
    {
        HideBannerAd();
        isBannerCreated = false;
        network.Release(AdFormat.Banner);
    }

    public void OnAdLoaded(AdInfo ad) => isBannerCreated = true;

    public void OnAdLoadFailed(AdError error) => TolDebug.LogWarning("[TolAppLovinAdBanner].OnAdLoadFailed " + error.Message);

    public void OnAdDisplayed(AdInfo ad) { }

    /// <summary>
    /// The banner still counts as loaded, so a later ShowAd tries again without a new load.
    /// </summary>
    public void OnAdFailedToDisplay(AdError error) => SetShowing(false);

    public void OnRewardGranted(AdInfo ad) { }

    public void OnRevenuePaid(AdInfo ad) => onAdViewReported?.Invoke(TolAppLovinAd.ImpressionOf(ad, AdFormat.Banner, ""));

    public void OnAdCancelled(AdInfo ad) { }

    private void SetShowing(bool isShowing)
    {
        if (isBannerShowing == isShowing)
            return;
        // Set before the network is called, so that a failure reported from within Show finds the
        // flag true and can reset it.
        isBannerShowing = isShowing;
        if (isShowing)
            network.Show(AdFormat.Banner);
        else
            network.Hide(AdFormat.Banner);
        UISafeArea.ForceUpdateSafeAreas();
    }
}
