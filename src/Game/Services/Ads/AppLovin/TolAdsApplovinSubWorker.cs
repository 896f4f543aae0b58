using Tolvane.UI;

namespace Tolvane.Ads;

/// <summary>The ad network for adults who have not opted out of data use: two formats of rewarded ads, and a banner.</summary>
public class TolAdsApplovinSubWorker : TolAdsSubWorker
{
    public const string NETWORK_ID = "AppLovin";

    private readonly IAdNetwork network;

    public TolAdsApplovinSubWorker(Func<string, IAdNetwork> networks)
    {
        network = networks(NETWORK_ID);
        // Reset the static state, because the game can restart inside the running program. OnInit then starts the network again, unless
        // the player gets no ads from it.
        appLovinInitState = 0;
        tolAppLovinAds = [new TolAppLovinAdRV(network), new TolAppLovinAdRI(network)];
        tolApplovinBanner = new TolAppLovinAdBanner(network);
    }

    public TolAppLovinAd[] tolAppLovinAds { get; set; }

    public TolAppLovinAdBanner tolApplovinBanner { get; }

    /// <summary>The state of the ad network: 0 not started, 1 starting, 2 started, 3 ready for a banner. The logic module sets 3.</summary>
    public static int appLovinInitState { get; set; }

    public override string GetNetworkId() => NETWORK_ID;

    public override void OnInit(dbPlayer player)
    {
        if (!IsNetworkEnabled())
        {
            tolAppLovinAds = [];
            return;
        }
        if (TolConsentManager.IsPlayerAgeMinor() || player.playerData.metaSave.settingsManager.isCCPAOptOut || appLovinInitState > 0)
            return;
        foreach (TolAppLovinAd ad in tolAppLovinAds)
            (ad.onAdViewReported, ad.onAdViewFailed) = (onAdViewReported, onAdViewFailed);
        tolApplovinBanner.onAdViewReported = onAdViewReported;
        appLovinInitState = 1;
        network.Initialize(new AdAudience(UserId: TolConsentManager.IsGDPRApplovin() ? player.pid : null), () => appLovinInitState = 2);
    }

    public override void OnDestroy() => DestroyBannerAd();

    public override bool IsAdReady()
    {
        foreach (TolAppLovinAd ad in tolAppLovinAds)
            if (ad.GetAdWeight() > 0 && ad.IsAdReady())
                return true;
        return false;
    }

    public override bool IsInterAdReady() => Array.Find(tolAppLovinAds, static ad => ad is TolAppLovinAdRI)?.IsAdReady() == true;

    /// <summary>
    /// Returns the revenue of the first slot's ad, which stands for the whole network when ad networks are compared. An ad of the short
    /// format (RI) counts 1.47 times, because players can't close it early.
    /// </summary>
    public override double GetLoadedRVRevenue() =>
        tolAppLovinAds is [var first, ..] ? first.loadedEcpm * (first is TolAppLovinAdRI ? 1.47 : 1) : base.GetLoadedRVRevenue();

    public override void ShowAd(string adViewContext, Action<AdViewState> doneCallback)
    {
        if (IsAdReady())
            this.Hook().Call(this, adViewContext, doneCallback);
        else
            doneCallback(AdViewState.Unavailable);
    }

    /// <summary>Calls the logic module, which updates the ad slots and loads new ads.</summary>
    public override void OnUpdate()
    {
        this.Hook().Call(this);
        base.OnUpdate();
    }

    public override TolAdsSubManager.BannerAdStatus GetBannerStatus() =>
        tolApplovinBanner.isBannerShowing ? TolAdsSubManager.BannerAdStatus.Showing
        : tolApplovinBanner.isBannerCreated ? TolAdsSubManager.BannerAdStatus.Initialized
        : appLovinInitState < 3 ? TolAdsSubManager.BannerAdStatus.Uninitialized
        : TolAdsSubManager.BannerAdStatus.ReadyToInitialize;

    public override void InitBannerAds() => tolApplovinBanner.LoadAd();

    public override void ShowBannerAd() => tolApplovinBanner.ShowAd();

    public override void HideBannerAd() => tolApplovinBanner.HideBannerAd();

    public override void DestroyBannerAd() => tolApplovinBanner.DestroyBannerAd();

    /// <summary>Returns the height of the banner at the bottom of the screen, in pixels.</summary>
    public float GetMaxAdaptiveBannerHeight() => NewsStrip.HeightOnScreen;

    /// <summary>Always 1: <see cref="GetMaxAdaptiveBannerHeight"/> is already in pixels.</summary>
    public float GetMaxAdaptiveBannerScreenDensity() => 1;

    public override UIEdgeInsets GetEdgeInsets() => this.Hook().Ask(default(UIEdgeInsets), this);

    /// <summary>
    /// Tells this ad network not to sell the player's data if the player has opted out or is a minor. From the next start of the game, such
    /// players get their ads from <see cref="TolAdsAdMobSubWorker"/> instead.
    /// </summary>
    public override void OnCCPAOptOutChanged(bool isOptOut) => network.SetDoNotSell(isOptOut || TolConsentManager.IsPlayerAgeMinor());
}
