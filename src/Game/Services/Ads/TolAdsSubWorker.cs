using Tolvane.UI;

namespace Tolvane.Ads;

/// <summary>One source of ads. What a worker can't do stays as it is here.</summary>
public abstract class TolAdsSubWorker
{
    /// <summary>Runs once, with the next update.</summary>
    public Action? onUpdate;

    public Action<TolAnalyticsAdImpression>? onAdViewReported, onAdViewFailed;

    public abstract string GetNetworkId();

    public virtual void OnInit(dbPlayer player) { }

    public virtual void OnDestroy() { }

    public virtual bool IsAdReady() => false;

    /// <summary>Whether it has one of the short kind.</summary>
    public virtual bool IsInterAdReady() => false;

    /// <summary>What the loaded ad would bring; below 0 without one.</summary>
    public virtual double GetLoadedRVRevenue() => -1;

    /// <summary>Shows an ad. The callback hears exactly once how it ended.</summary>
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

    /// <summary>The share of this network when several could serve.</summary>
    public int GetWeight() => (ushort)(GetClientConfigAds()?.weight ?? 0);

    protected ClientConfigAds? GetClientConfigAds() => ClientConfig.config?.GetAdsConfigByNetworkId(GetNetworkId());

    protected bool IsNetworkEnabled() => GetClientConfigAds()?.IsModeEnabled() == true;
}
