namespace Tolvane.Ads;

/// <summary>The long kind. Leaving early brings nothing.</summary>
public class TolAppLovinAdRV(IAdNetwork network) : TolAppLovinAd(network, AdFormat.Rewarded)
{
    public override double GetAdWeight() => Weigh(Player?.GetCurAdType() == 1);

    public override void OnAdDisplayed(AdInfo ad) => Player?.OnDisplayRV();

    /// <summary>Nothing is ever quite out of the question.</summary>
    internal static double Weigh(bool isItsTurn) => isItsTurn ? 100000 : 1e-8;

    internal static AdsManager? Player =>
        MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer()?.playerData.metaSave.adsManager;
}

/// <summary>The short kind, which nobody can leave early: its end is its reward.</summary>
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
