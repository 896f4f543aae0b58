using System.Collections;

namespace Tolvane.Ads;

/// <summary>
/// Chooses what the player sees in a tea break: sometimes a poster, otherwise an ad from the network with the highest revenue. If that
/// network can't show one, the next is tried.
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
                // Continue after an error, too: the caller still waits for a result.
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
