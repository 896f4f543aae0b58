using Tolvane.UI;

namespace Tolvane.Ads;

/// <summary>
/// Base class of all sources of ads: ad networks and the game's own posters. A source only overrides the methods for features that it
/// supports.
/// </summary>
public abstract class TolAdsSubWorker
{
    /// <summary>Called at the next update and then cleared, so that it runs only once.</summary>
    public Action? onUpdate;

    public Action<TolAnalyticsAdImpression>? onAdViewReported, onAdViewFailed;

    public abstract string GetNetworkId();

    public virtual void OnInit(dbPlayer player) { }

    public virtual void OnDestroy() { }

    public virtual bool IsAdReady() => false;

    /// <summary>Whether an ad of the short format is ready.</summary>
    public virtual bool IsInterAdReady() => false;

    /// <summary>Returns the revenue of the loaded ad; negative without one.</summary>
    public virtual double GetLoadedRVRevenue() => -1;

    /// <summary>Shows an ad and calls back exactly once with the result.</summary>
    public abstract void ShowAd(string adViewContext, Action<AdViewState> doneCallback);

    public virtual TolAdsSubManager.BannerAdStatus GetBannerStatus() => TolAdsSubManager.BannerAdStatus.Unsupported;

    public virtual void InitBannerAds() { }

    public virtual void ShowBannerAd() { }

    public virtual void HideBannerAd() { }

    public virtual void DestroyBannerAd() { }

    public virtual UIEdgeInsets GetEdgeInsets() => default;

    public virtual void OnCCPAOptOutChanged(bool isOptOut) { }

    public virtual void OnUpdate()
    {
        Action? once = onUpdate;
        onUpdate = null;
        try { once?.Invoke(); }
        catch (Exception e) { TolDebug.LogError("[TolAdsSubWorker].OnUpdate", e.Message); }
    }

    /// <summary>
    /// Returns the network's configured weight, of which only the lower 16 bits count. If the ads of two networks earn the same, the
    /// network with the higher weight shows its ad.
    /// </summary>
    public int GetWeight() => (ushort)(GetClientConfigAds()?.weight ?? 0);

    protected ClientConfigAds? GetClientConfigAds() => ClientConfig.config?.GetAdsConfigByNetworkId(GetNetworkId());

    protected bool IsNetworkEnabled() => GetClientConfigAds()?.IsModeEnabled() == true;
}
