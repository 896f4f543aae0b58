using System.Collections;

namespace Tolvane.Ads;

/// <summary>
/// Chooses what the player sees in a tea break: sometimes a poster, otherwise what the ad network with the highest revenue shows. If it
/// can't show anything, the next network is tried. By default, <see cref="TeaHouse"/> replaces the networks, so there are no real ads.
/// </summary>
public static class TolAdsSubManagerExt
{
    public static IEnumerator ShowAd(TolAdsSubManager service, string adViewContext, Action<AdViewState> doneCallback)
    {
        var state = AdViewState.Unavailable;
        var posters = service.GetSubWorkerByType<TolAdsCrossPromoSubWorker>()!;
        service.OnStartWatchAds();
        if (posters.IsShowCrossPromoTakeOver(adViewContext))
            yield return Watch(posters);
        for (int i = 0; i < service.GetSubWorkers().Length && state == AdViewState.Unavailable; i++)
        {
            if (Next(service.GetSubWorkers()) is not { } worker)
                break;
            yield return Watch(worker);
            if (state == AdViewState.Success)
                service.onNetworkAdShowed?.Invoke();
        }
        if (state == AdViewState.Unavailable && posters.IsAdReady())
            yield return Watch(posters);
        service.OnEndWatchAds();
        doneCallback(state);

        IEnumerator Watch(TolAdsSubWorker worker)
        {
            bool isDone = false;
            try
            {
                worker.ShowAd(adViewContext, result => (state, isDone) = (result, true));
            }
            catch (Exception e)
            {
                // After an error, stop waiting for this ad, so that ShowAd can try others and call back.
                CommonUtil.TraceLogError("[TolAdsSubManagerExt].ShowAd " + worker.GetNetworkId(), e);
                isDone = true;
            }
            while (!isDone)
                yield return null;
        }
    }

    private static TolAdsSubWorker? Next(IEnumerable<TolAdsSubWorker> workers) =>
        workers.Where(static w => w.IsAdReady()).MaxBy(static w => (w.GetLoadedRVRevenue(), w.GetWeight()));
}
