namespace Tolvane.Ads;

/// <summary>The long ad format. Closing it early gives no reward.</summary>
public class TolAppLovinAdRV(IAdNetwork network) : TolAppLovinAd(network, AdFormat.Rewarded)
{
    public override double GetAdWeight() => Weigh(Player?.GetCurAdType() == 1);

    public override void OnAdDisplayed(AdInfo ad) => Player?.OnDisplayRV();

    /// <summary>The weight of a format. Never 0, so that it is shown out of turn if no other ad is ready.</summary>
    internal static double Weigh(bool isItsTurn) => isItsTurn ? 100000 : 1e-8;

    internal static AdsManager? Player =>
        MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer()?.playerData.metaSave.adsManager;
}

/// <summary>The short ad format. It can't be closed early, so its end always gives the reward.</summary>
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
