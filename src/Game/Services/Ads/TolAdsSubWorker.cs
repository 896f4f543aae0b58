using Lantern;
using Tolvane.Merrowdale.AI;

namespace Tolvane;

/// <summary>Shows a break on the screen and says whether it was enjoyed to the end.</summary>
public delegate void BreakPresenter(string adViewContext, Action<AdViewState> doneCallback);

/// <summary>
/// One network that has something to show for a reward. What it shows is a tea break: a card of the game's own. Every request is
/// answered exactly once, whatever else happens.
/// </summary>
public sealed class TolAdsSubWorker(string networkId, Func<bool> isServing)
{
    private const double SecondsToLoad = 1;

    private Action<AdViewState>? waiting;
    private double readyAt = Clock.RealTime + SecondsToLoad;

    public string GetNetworkId() => networkId;

    public bool IsAdReady() => waiting == null && isServing() && Clock.RealTime >= readyAt && TolAdsSubManager.Presenter != null;

    public void ShowAd(string adViewContext, Action<AdViewState> doneCallback)
    {
        if (TolAdsSubManager.Presenter is not { } presenter || !isServing())
        {
            doneCallback(AdViewState.Unavailable);
            return;
        }
        Answer(AdViewState.Failed);
        waiting = doneCallback;
        presenter(adViewContext, state =>
        {
            // A card that answers late or twice speaks for a request that is over.
            if (waiting == doneCallback)
                Answer(state);
        });
    }

    /// <summary>Forgets the request first: whoever hears the answer may ask for the next break.</summary>
    private void Answer(AdViewState state)
    {
        if (waiting is not { } callback)
            return;
        waiting = null;
        readyAt = Clock.RealTime + SecondsToLoad;
        callback(state);
    }
}
