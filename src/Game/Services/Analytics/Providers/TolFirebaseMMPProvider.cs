namespace Tolvane.Analytics;

/// <summary>
/// Sends a fixed set of events; custom events are ignored. Until the service is ready, events are queued. They are dropped if the player
/// forbids analytics meanwhile.
/// </summary>
public class TolFirebaseMMPProvider : TolMMPProvider
{
    public const string MMP_ID = "Firebase";

    private const int MostWaiting = 100, SentAtOnce = 5, LastBand = 15;
    private const double BandSize = 0.33;

    private readonly Queue<(string Name, (string Name, object? Value)[] Parameters)> eventQueue = new();
    private bool isDirty = true;

    public override string GetMMPId() => MMP_ID;

    public override void MMPInit() { }

    // This provider has no test mode. In its configuration, bit 2 allows analytics, bit 3 verbose logging and bit 4 crash reports.

    public override bool IsTestMode() => false;

    public override bool IsVerbose() => Config?.HasMode(3) ?? false;

    /// <summary>Whether events may be collected.</summary>
    public static bool IsGoogleAnalyticsEnabled() =>
        ClientConfig.config?.GetMMPConfig(MMP_ID)?.HasMode(2) == true && !TolConsentManager.IsPlayerAgeMinor()
            && !TolAnalyticsSubManager.isCCPAOptOut && TolConsentManager.IsGDPRAnalyticsFirebaseAnalyticsConsent();

    public static bool IsCrashlyticsModeEnabled() => ClientConfig.config?.GetMMPConfig(MMP_ID)?.HasMode(4) == true;

    /// <summary>Sends queued events, oldest first, or discards them if the player has forbidden analytics.</summary>
    public override void OnUpdate()
    {
        if (!TolFirebaseBridgeSubManager.IsReadyToUse())
            return;
        if (isDirty)
        {
            isDirty = false;
            Journal.isCollecting = IsGoogleAnalyticsEnabled();
            if (!Journal.isCollecting)
                eventQueue.Clear();
        }
        for (int i = 0; i < SentAtOnce && eventQueue.TryDequeue(out var waiting); i++)
            Journal.Log(waiting.Name, waiting.Parameters);
    }

    public override void OnCCPAOptOutChanged(bool isOptOut) => isDirty = true;

    public override void OnLogin(string id) => Journal.userId = IsGoogleAnalyticsEnabled() ? id : null;

    public override void LogAdImpression(TolAnalyticsAdImpression impression)
    {
        TolLogFBEvent("ad_impression",
            ("ad_platform", impression.platform == TolAdsAdMobSubWorker.NETWORK_ID
                ? impression.platform
                : TolAdsApplovinSubWorker.NETWORK_ID), ("ad_source", impression.network), ("ad_unit_name", impression.adunit),
                ("ad_format", impression.adType), ("value", impression.revenue), ("currency", "USD"));
        TolLogFBEvent("AD_NO_REV");
    }

    public override void LogQuestCompleted(int mainChapter, int subChapter, int questIndex, double questSec) =>
        TolLogFBEvent("QuestCompleted", ("mainChapter", mainChapter), ("subChapter", subChapter), ("questIndex", questIndex),
            ("completionSec", questSec));

    public override void LogHouseCompleted(string houseTemplateId, double houseCompletionSec, bool isReplay, int housesAmountCompleted) =>
        TolLogFBEvent("HouseCompleted", ("templateId", houseTemplateId), ("duration", houseCompletionSec),
            ("isReplay", isReplay ? "True" : "False"), ("housesCompleted", housesAmountCompleted));

    public override void LogGardenPrestige(int oldChapter, int oldSubChapter, int newChapter, int newSubChapter)
    {
        TolLogFBEvent(oldChapter == newChapter ? "PrestigeSmall" : "PrestigeBig", ("mainChapter", newChapter),
            ("subChapter", newSubChapter));
        TolLogFBEvent("PrestigeAny", ("mainChapter", newChapter), ("subChapter", newSubChapter));
    }

    public override void LogYardPurchasedDecor() => TolLogFBEvent("YardPurchasedDecor");

    public override void LogTutorialComplete(string tutorialId) => TolLogFBEvent("LogTutorialComplete", ("level_name", tutorialId));

    public override void LogTutorialCompleteStep(string tutorialId, int step, string stepName) =>
        TolLogFBEvent("LogTutorialCompleteStep", ("tutorialId", tutorialId), ("Step", step));

    /// <summary>
    /// Sends an event each time the revenue from this player passes another multiple of 0.33 dollars, up to 5.28. Revenue from rewarded ads
    /// and the total of rewarded ads and purchases are observed separately, each with its own event.
    /// </summary>
    public override void LogNetRevChanged(TolAnalyticsRevChangedData data)
    {
        Pass("RevThresholdRv", data.oldRvValue, data.newRvValue);
        Pass("RevThresholdHybrid", data.oldRvValue + data.oldIapValue, data.newRvValue + data.newIapValue);
    }

    private void Pass(string eventName, double oldValue, double newValue)
    {
        long end = MathUtil.FloorToLong(newValue / BandSize);
        for (long band = MathUtil.FloorToLong(oldValue / BandSize); band < end && band <= LastBand; band++)
            TolLogFBEvent(eventName, ("SDK_Revenue", band * BandSize));
    }

    private void TolLogFBEvent(string eventName, params (string Name, object? Value)[] parameters)
    {
        if (!IsEnabled() || !IsGoogleAnalyticsEnabled())
            return;
        if (TolFirebaseBridgeSubManager.IsReadyToUse() && !isDirty)
            Journal.Log(eventName, parameters);
        else if (eventQueue.Count < MostWaiting)
            eventQueue.Enqueue((eventName, parameters));
    }
}
