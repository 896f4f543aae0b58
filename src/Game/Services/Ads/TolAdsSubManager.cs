using Tolvane.Merrowdale.AI;

namespace Tolvane;

/// <summary>
/// Answers every request for a break with a reward. One of two networks serves the player: the first for adults who let their
/// data be used, the second for everybody else.
/// </summary>
public class TolAdsSubManager : MetaSubManager
{
    private readonly TolAdsSubWorker[] subWorkers;

    public TolAdsSubManager() => subWorkers = [new("AppLovin", () => IsOpen), new("AdMob", () => !IsOpen)];

    public static TolAdsSubManager? instance => MetaManager.instance?.GetSubManager<TolAdsSubManager>();

    /// <summary>Set by the part of the screen that shows the break.</summary>
    public static BreakPresenter? Presenter { get; set; }

    public bool isCCPAOptOut { get; private set; }

    private bool IsOpen => !isCCPAOptOut && !TolConsentManager.IsPlayerAgeMinor();

    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        isCCPAOptOut = db?.playerData.metaSave.settingsManager.isCCPAOptOut ?? false;
        base.OnInit(root, db);
    }

    /// <summary>What a banner covers: there is none in a window.</summary>
    public UI.UIEdgeInsets GetEdgeInsets() => default;

    public void OnCCPAOptOutChanged(bool isOptOut) => isCCPAOptOut = isOptOut;

    public IReadOnlyList<TolAdsSubWorker> GetSubWorkers() => subWorkers;

    public bool IsReady() => IsInit() && Array.Exists(subWorkers, static w => w.IsAdReady());

    /// <summary>Shows a break; without one to show the answer comes at once.</summary>
    public void ShowAd(string adViewContext, Action<AdViewState> doneCallback)
    {
        if (!IsInit() || Array.Find(subWorkers, static w => w.IsAdReady()) is not { } worker)
        {
            doneCallback(AdViewState.Unavailable);
            return;
        }
        string guid = Guid.NewGuid().ToString("N");
        worker.ShowAd(adViewContext, state =>
        {
            var impression = new TolAnalyticsAdImpression(guid, BundlePlatform.GetPlatformName(), worker.GetNetworkId(), "Rewarded", "", "", revenue: 0, adViewContext);
            if (state == AdViewState.Success)
                TolAnalyticsSubManager.LogAdImpression(impression);
            else
                TolAnalyticsSubManager.LogAdShowFailed(impression);
            doneCallback(state);
        });
    }
}
