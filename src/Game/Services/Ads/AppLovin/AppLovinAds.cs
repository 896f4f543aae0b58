namespace Tolvane.Ads;

/// <summary>The slot for rewarded videos, the long ad format. Closing such an ad early gives no reward.</summary>
public class TolAppLovinAdRV(IAdNetwork network) : TolAppLovinAd(network, AdFormat.Rewarded)
{
    public override double GetAdWeight() => Weigh(Player?.GetCurAdType() == 1);

    public override void OnAdDisplayed(AdInfo ad) => Player?.OnDisplayRV();

    /// <summary>
    /// Returns the weight of an ad format: high if the next ad should have this format, else almost 0. It is never 0, so that the ad is
    /// still shown if no other is ready.
    /// </summary>
    internal static double Weigh(bool isItsTurn) => isItsTurn ? 100000 : 1e-8;

    internal static AdsManager? Player =>
        MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer()?.playerData.metaSave.adsManager;
}

/// <summary>
/// The slot for rewarded interstitials, the short ad format. Such an ad can't be closed early, so its end always gives the reward.
/// </summary>
public class TolAppLovinAdRI(IAdNetwork network) : TolAppLovinAd(network, AdFormat.RewardedInterstitial)
{
    public override double GetAdWeight() =>
        TolAppLovinAdRV.Weigh(TolAppLovinAdRV.Player is { } player && (player.GetNumRICharges() > 0 || player.GetCurAdType() == 0));

    public override void OnAdDisplayed(AdInfo ad) => TolAppLovinAdRV.Player?.OnDisplayRI();

    public override void OnAdCancelled(AdInfo ad)
    {
        SetWatchAdResult(true);
        base.OnAdCancelled(ad);
    }
}
