/*
 * Runs one rewarded ad slot, driven by OnUpdate. After OnInit has started the network, an update
 * loads an ad if none is loaded, loading or requested, with growing pauses after failures. ShowAd
 * stores a single request; the listener events only note a result and a frame countdown, and a
 * later update delivers the result through Answer. While a request waits, neither loading nor the
 * retry countdown goes on.
 */
using Lantern;

namespace Tolvane.Ads;

/// <summary>
/// The ad network for minors and for adults who have opted out of data use. Both groups get only ads that are suitable for children.
/// </summary>
public class TolAdsAdMobSubWorker(Func<string, IAdNetwork> networks) : TolAdsSubWorker, IAdListener
{
    public const string NETWORK_ID = "AdMob";

    private const short Idle = short.MaxValue, FramesUntilSuccess = 3, FramesUntilFailure = 2;
    private const int LongestWaitPower = 5;

    private readonly IAdNetwork network = networks(NETWORK_ID);

    private Action<AdViewState>? doneCallback;
    private string adViewContext = "";
    private short watchAdTriggerFrames = Idle, watchAdResult;
    private float nextLoadAttempt = -1;
    private int numLoadFails;
    private bool isLoading;

    /// <summary>The state of the ad network: 0 not started, 1 starting, 2 started, 3 loading and showing ads.</summary>
    public int admobInitState { get; private set; }

    public override string GetNetworkId() => NETWORK_ID;

    public override void OnInit(dbPlayer player)
    {
        bool isMinor = TolConsentManager.IsPlayerAgeMinor();
        if (!IsNetworkEnabled() || !isMinor && !player.playerData.metaSave.settingsManager.isCCPAOptOut || admobInitState > 0)
            return;
        // Set before Initialize, because the callback can run within that call, as it does in
        // TeaHouse. In the other order, 1 would overwrite 2 and no ad would ever load.
        admobInitState = 1;
        network.Initialize(GetConfig(isMinor), () => admobInitState = 2);
    }

    public override bool IsAdReady() => admobInitState > 0 && network.IsReady(AdFormat.Rewarded);

    public override void ShowAd(string adViewContext, Action<AdViewState> doneCallback)
    {
        if (!IsAdReady())
        {
            TolDebug.LogError("[TolAdsAdMobSubWorker].ShowAd Failed AD_NOT_READY");
            doneCallback(AdViewState.Unavailable);
            return;
        }
        // Fails a request that is still waiting and resets its result, so that it can't settle the
        // new request.
        Answer(AdViewState.Failed);
        (this.doneCallback, this.adViewContext) = (doneCallback, adViewContext);
        network.Show(AdFormat.Rewarded);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (admobInitState == 2)
            admobInitState = 3;
        if (admobInitState != 3)
            return;
        if (doneCallback != null && watchAdResult != 0 && --watchAdTriggerFrames <= 0)
        {
            // Released before the answer, so that the used ad doesn't count as ready if the
            // callback asks for another.
            network.Release(AdFormat.Rewarded);
            nextLoadAttempt = 0;
            Answer(watchAdResult > 0 ? AdViewState.Success : AdViewState.Failed);
        }
        if (doneCallback != null || isLoading || IsAdReady())
            return;
        nextLoadAttempt -= Clock.Delta;
        if (nextLoadAttempt > 0)
            return;
        // Set before Load, which may call OnAdLoaded at once; otherwise the flag would stay true
        // and block later loads.
        isLoading = true;
        network.Load(AdFormat.Rewarded, this);
    }

    public void OnAdLoaded(AdInfo ad) => (isLoading, numLoadFails, nextLoadAttempt) = (false, 0, 0);

    public void OnAdLoadFailed(AdError error)
    {
        TolDebug.LogWarning("[TolAdsAdMobSubWorker].OnAdLoaded Failed with this error: " + error.Message);
        isLoading = false;
        // The pause doubles with each failure in a row: 2, 4, 8, 16, then 32 at most.
        nextLoadAttempt = 1 << Math.Min(LongestWaitPower, ++numLoadFails);
    }

    public void OnAdDisplayed(AdInfo ad) { }

    public void OnAdFailedToDisplay(AdError error)
    {
        TolDebug.LogWarning("[TolAdsAdMobSubWorker].OnAdError " + error.Message);
        onAdViewFailed?.Invoke(Impression(revenue: 0));
        (watchAdTriggerFrames, watchAdResult) = (FramesUntilFailure, -1);
    }

    /// <summary>
    /// Replaces a failure that is still counting down, so a reward that arrives just after the ad
    /// has closed still counts. With 3 frames, the third update from here delivers the success.
    /// </summary>
    public void OnRewardGranted(AdInfo ad) => (watchAdTriggerFrames, watchAdResult) = (FramesUntilSuccess, 1);

    public void OnRevenuePaid(AdInfo ad) => onAdViewReported?.Invoke(Impression(ad.Revenue));

    /// <summary>Reports a failure if the ad has closed without granting the reward.</summary>
    public void OnAdCancelled(AdInfo ad)
    {
        if (watchAdResult == 0)
            (watchAdTriggerFrames, watchAdResult) = (FramesUntilFailure, -1);
    }

    /// <summary>
    /// Passes no user id for either group; only minors also get a content rating limit.
    /// </summary>
    private static AdAudience GetConfig(bool isMinor) =>
        new(IsForChildren: true, MaxContentRating: isMinor ? "G" : null, IsPersonalised: false);

    /// <summary>Passes the result to the callback. The request is cleared first, because the callback may request the next ad.</summary>
    private void Answer(AdViewState state)
    {
        Action<AdViewState>? waiting = doneCallback;
        (doneCallback, watchAdTriggerFrames, watchAdResult) = (null, Idle, 0);
        waiting?.Invoke(state);
    }

    private TolAnalyticsAdImpression Impression(double revenue) =>
        new(Guid.NewGuid().ToString(), NETWORK_ID, NETWORK_ID, "Rewarded", "", "Rewarded", revenue, adViewContext);
}
