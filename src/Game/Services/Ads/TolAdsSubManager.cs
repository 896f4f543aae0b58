using System.Collections;
using Tolvane.UI;

namespace Tolvane.Ads;

/// <summary>
/// Shows rewarded ads on request. Each player has one of two ad networks, chosen at the start: one for adults who allow data use, the other
/// for everyone else. Sometimes one of the game's own posters is shown instead.
/// </summary>
public class TolAdsSubManager : MetaSubManager
{
    public enum BannerAdStatus { Unsupported = 0, Uninitialized = 1, ReadyToInitialize = 2, Initialized = 3, Showing = 4 }

    private const string ShowingAds = "ShowingAds";

    private readonly TolAdsSubWorker[] subWorkers;
    private readonly TolAdsCrossPromoSubWorker crossPromoSubWorker = new();

    public Action<TolAnalyticsAdImpression>? onWatchAdFail, onAdRev;

    /// <summary>Called after an ad of a network was watched to the end.</summary>
    public Action? onNetworkAdShowed;

    public TolAdsSubManager() => subWorkers = [new TolAdsApplovinSubWorker(Networks), new TolAdsAdMobSubWorker(Networks)];

    public static TolAdsSubManager? instance => MetaManager.instance?.GetSubManager<TolAdsSubManager>();

    /// <summary>Creates the ad network for a network ID. To replace the default, set this before the game starts.</summary>
    public static Func<string, IAdNetwork> Networks { get; set; } = static networkId => new TeaHouse(networkId);

    /// <summary>Whether the service can start: only after the player has accepted the terms.</summary>
    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) =>
        base.IsReadyToInit(root, db) && db?.playerData.tosAcceptAt != null;

    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        foreach (TolAdsSubWorker worker in subWorkers)
        {
            (worker.onAdViewReported, worker.onAdViewFailed) = (OnAdViewReported, OnAdViewFailed);
            worker.OnInit(db!);
        }
        crossPromoSubWorker.OnInit(db!);
        onNetworkAdShowed = crossPromoSubWorker.OnShowedOtherAd;
        base.OnInit(root, db);
    }

    public override void OnUpdate(MetaManager root, dbPlayer? db)
    {
        if (MetaManager.isRestarting)
            return;
        base.OnUpdate(root, db);
        if (!IsInit())
            return;
        foreach (TolAdsSubWorker worker in subWorkers)
            worker.OnUpdate();
        crossPromoSubWorker.OnUpdate();
    }

    public override void OnDestroy()
    {
        foreach (TolAdsSubWorker worker in subWorkers)
            worker.OnDestroy();
        crossPromoSubWorker.OnDestroy();
    }

    public bool IsReady(bool isAllowCrossPromo)
    {
        foreach (TolAdsSubWorker worker in subWorkers)
            if (worker.IsAdReady())
                return true;
        return isAllowCrossPromo && crossPromoSubWorker.IsAdReady();
    }

    public bool IsAnyNonCrossPromoReady() => IsReady(false);

    public bool IsInterAdReady(bool isAllowCrossPromo) =>
        Array.Exists(subWorkers, static worker => worker.IsInterAdReady()) || isAllowCrossPromo && crossPromoSubWorker.IsAdReady();

    /// <summary>Always false and not used: the logic module decides whether the player can skip an ad.</summary>
    public bool IsCanSkipAds() => false;

    /// <summary>Returns the highest revenue among the loaded ads; 0 without any.</summary>
    public double GetLoadedRewardedVideoRevenue() =>
        subWorkers.Where(static w => w.IsAdReady()).Select(static w => w.GetLoadedRVRevenue()).Append(0).Max();

    /// <summary>
    /// Shows an ad chosen by the logic module. If none can be shown, the result is <see cref="AdViewState.Unavailable"/>.
    /// </summary>
    public void ShowAd(string adViewContext, Action<AdViewState> doneCallback)
    {
        if (IsInit() && MetaManager.instance is { } root
            && this.Hook().Ask((IEnumerator?)null, this, adViewContext, doneCallback) is { } showing)
            root.StartRoutine(showing);
        else
            doneCallback(AdViewState.Unavailable);
    }

    public void OnStartWatchAds() => NumApiCallsInc(ShowingAds);

    public void OnEndWatchAds() => NumApiCallsDec(ShowingAds);

    public TolAdsSubWorker[] GetSubWorkers() => subWorkers;

    /// <summary>Returns the ad source of exactly this class: one of the ad networks, or the game's own posters.</summary>
    public TolAdsSubWorker? GetSubWorkerByType(Type type) => Array.Find([.. subWorkers, crossPromoSubWorker], w => w.GetType() == type);

    public T? GetSubWorkerByType<T>() where T : TolAdsSubWorker => (T?)GetSubWorkerByType(typeof(T));

    public BannerAdStatus GetBannerAdStatus() =>
        FindBanner(static status => status != BannerAdStatus.Unsupported)?.GetBannerStatus() ?? BannerAdStatus.Unsupported;

    public void InitBannerAd()
    {
        foreach (TolAdsSubWorker worker in subWorkers)
            if (worker.GetBannerStatus() == BannerAdStatus.ReadyToInitialize)
                worker.InitBannerAds();
    }

    public void ShowBannerAd()
    {
        if (FindBanner(static status => status >= BannerAdStatus.Initialized) is { } worker
            && worker.GetBannerStatus() == BannerAdStatus.Initialized)
            worker.ShowBannerAd();
    }

    public void HideBannerAd() => FindBanner(static status => status == BannerAdStatus.Showing)?.HideBannerAd();

    public void DestroyBannerAd() => FindBanner(static status => status != BannerAdStatus.Unsupported)?.DestroyBannerAd();

    /// <summary>Returns the margins that a banner covers, in pixels.</summary>
    public UIEdgeInsets GetEdgeInsets() => FindBanner(static status => status == BannerAdStatus.Showing)?.GetEdgeInsets() ?? default;

    public void OnCCPAOptOutChanged(bool isOptOut)
    {
        foreach (TolAdsSubWorker worker in subWorkers)
            worker.OnCCPAOptOutChanged(isOptOut);
    }

    private TolAdsSubWorker? FindBanner(Func<BannerAdStatus, bool> isWanted)
    {
        foreach (TolAdsSubWorker worker in subWorkers)
            if (isWanted(worker.GetBannerStatus()))
                return worker;
        return null;
    }

    private void OnAdViewReported(TolAnalyticsAdImpression impression) => onAdRev?.Invoke(impression);

    private void OnAdViewFailed(TolAnalyticsAdImpression impression)
    {
        TolDebug.Log("[TolAdsSubManager].OnAdViewFailed");
        try { onWatchAdFail?.Invoke(impression); }
        catch (Exception e) { TolDebug.LogError("[TolAdsSubManager].OnAdViewFailed", e.Message); }
    }
}
