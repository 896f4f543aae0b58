using Lantern;
using Tolvane.UI;

namespace Tolvane.Ads;

/// <summary>Keeps an ad of each format loaded, a long and a short one, and shows the one whose turn it is.</summary>
public static class TolAdsApplovinSubWorkerExt
{
    private const int Started = 2, ReadyForBanner = 3;

    public static void OnUpdate(TolAdsApplovinSubWorker worker)
    {
        if (TolAdsApplovinSubWorker.appLovinInitState < Started)
            return;
        if (TolAdsApplovinSubWorker.appLovinInitState == Started)
        {
            TolAdsApplovinSubWorker.appLovinInitState = ReadyForBanner;
            NewsStrip.Follow();
        }
        foreach (TolAppLovinAd ad in worker.tolAppLovinAds)
        {
            ad.OnUpdate(Clock.Delta);
            if (ad.nextLoadAttempt <= 0)
                ad.LoadAd();
        }
    }

    /// <summary>
    /// Shows the ad whose turn it is or, if that one isn't loaded, the other. While the player has additional short ads left, it is always
    /// the turn of a short one.
    /// </summary>
    public static void ShowAd(TolAdsApplovinSubWorker worker, string adViewContext, Action<AdViewState> doneCallback) =>
        worker.tolAppLovinAds.Where(static ad => ad.IsAdReady())
            .MaxBy(static ad => (ad.GetAdWeight(), ad is TolAppLovinAdRI))!.ShowAd(adViewContext, doneCallback);

    public static UIEdgeInsets GetEdgeInsets(TolAdsApplovinSubWorker worker) => new() { bottom = worker.GetMaxAdaptiveBannerHeight() };
}
