namespace Tolvane.Ads;

/// <summary>
/// An ad slot for rewarded ads. Converts the network's events into one result per request. The result is delivered in OnUpdate, because the
/// reward can arrive a few frames after the ad has closed.
/// </summary>
public abstract class TolAppLovinAd(IAdNetwork network, AdFormat format) : IAdListener
{
    private const short Idle = short.MaxValue, FramesUntilFailure = 5;
    private const int LongestWaitPower = 5;

    /// <summary>Called at the next update and then cleared, so that it runs only once.</summary>
    public Action? onUpdate;

    public Action<TolAnalyticsAdImpression>? onAdViewReported, onAdViewFailed;

    private string adViewContext = "";
    private short watchAdTriggerFrames = Idle, watchAdResult;
    private int numLoadFails;

    protected IAdNetwork Network { get; } = network;

    protected AdFormat Format { get; } = format;

    /// <summary>The callback for the ad that is being shown; null if none is.</summary>
    public Action<AdViewState>? doneCallback { get; private set; }

    /// <summary>Seconds until the next attempt to load an ad.</summary>
    public float nextLoadAttempt { get; private set; }

    public bool isLoadingAd { get; private set; }

    /// <summary>The loaded ad's revenue in dollars for a single view, not for a thousand views as the name says.</summary>
    public double loadedEcpm { get; private set; }

    /// <summary>Returns the weight of this ad. If several ads are ready, the one with the highest weight is shown.</summary>
    public virtual double GetAdWeight() => 1;

    public bool IsAdReady() => Network.IsReady(Format);

    /// <summary>Does nothing: the listener is passed with each call of Load.</summary>
    public void InitCallbacks() { }

    public void LoadAd()
    {
        if (isLoadingAd || IsAdReady())
            return;
        nextLoadAttempt = float.MaxValue;
        isLoadingAd = true;
        Network.Load(Format, this);
    }

    public void ShowAd(string adViewContext, Action<AdViewState> doneCallback)
    {
        if (!IsAdReady())
        {
            TolDebug.LogError("[TolAppLovinAd].ShowAd Failed AD_NOT_READY");
            doneCallback(AdViewState.Unavailable);
            return;
        }
        Answer(AdViewState.Failed);
        (this.doneCallback, this.adViewContext) = (doneCallback, adViewContext);
        Network.Show(Format);
    }

    public void OnUpdate(float deltaTime)
    {
        Action? once = onUpdate;
        onUpdate = null;
        once?.Invoke();
        if (doneCallback == null)
            nextLoadAttempt -= deltaTime;
        else if (watchAdResult != 0 && --watchAdTriggerFrames <= 0)
            Answer(watchAdResult > 0 ? AdViewState.Success : AdViewState.Failed);
    }

    public void OnAdLoaded(AdInfo ad)
    {
        (numLoadFails, isLoadingAd, loadedEcpm) = (0, false, ad.Revenue);
        TolDebug.Log($"[TolAppLovinAd].OnAdLoaded {GetType().Name}");
    }

    public void OnAdLoadFailed(AdError error)
    {
        TolDebug.LogWarning($"[TolAppLovinAd].OnAdLoadFailed {GetType().Name} code: {error.Code} Msg: {error.Message}");
        isLoadingAd = false;
        nextLoadAttempt = 1 << Math.Min(LongestWaitPower, ++numLoadFails);
    }

    public virtual void OnAdDisplayed(AdInfo ad) { }

    public void OnAdFailedToDisplay(AdError error)
    {
        TolDebug.LogWarning($"[TolAppLovinAd].OnAdFailedToDisplay {GetType().Name} code: {error.Code} Msg: {error.Message}");
        onAdViewFailed?.Invoke(Impression(new AdInfo("", Format, "", "", 0)));
        End();
    }

    public void OnRewardGranted(AdInfo ad) => SetWatchAdResult(true);

    public virtual void OnAdCancelled(AdInfo ad) => End();

    public void OnRevenuePaid(AdInfo ad)
    {
        TolAnalyticsAdImpression impression = Impression(ad);
        onUpdate += () => onAdViewReported?.Invoke(impression);
    }

    /// <summary>
    /// Sets the result of the ad that is being shown. A failure is delivered a few frames later, and is replaced if a success follows in
    /// that time.
    /// </summary>
    protected void SetWatchAdResult(bool isSuccess)
    {
        if (isSuccess)
            (watchAdTriggerFrames, watchAdResult) = (0, 1);
        else if (watchAdResult == 0)
            (watchAdTriggerFrames, watchAdResult) = (FramesUntilFailure, -1);
    }

    private void End()
    {
        SetWatchAdResult(false);
        nextLoadAttempt = 0;
    }

    /// <summary>Passes the result to the callback. The request is cleared first, because the callback may request the next ad.</summary>
    private void Answer(AdViewState state)
    {
        Action<AdViewState>? waiting = doneCallback;
        (doneCallback, watchAdTriggerFrames, watchAdResult) = (null, Idle, 0);
        waiting?.Invoke(state);
    }

    internal static TolAnalyticsAdImpression ImpressionOf(AdInfo ad, AdFormat format, string adViewContext) =>
        new(Guid.NewGuid().ToString(), "Applovin", ad.Network, format.ToString(), ad.AdUnit, "", ad.Revenue, adViewContext);

    private TolAnalyticsAdImpression Impression(AdInfo ad) => ImpressionOf(ad, Format, adViewContext);
}
