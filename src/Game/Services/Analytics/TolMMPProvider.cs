namespace Tolvane.Analytics;

/// <summary>
/// A receiver of analytics events. Before each event, it checks whether the player allows analytics, since that can change. Events that a
/// provider doesn't use are ignored.
/// </summary>
public abstract class TolMMPProvider
{
    protected TolMMPProvider() => Journal = new AnalyticsJournal(this);

    /// <summary>The file to which the provider writes its events.</summary>
    public AnalyticsJournal Journal { get; }

    protected ClientConfigMMP? Config => ClientConfig.config?.GetMMPConfig(GetMMPId());

    public abstract string GetMMPId();

    public virtual bool IsEnabled() => !TolConsentManager.IsPlayerAgeMinor() && Config?.IsEnabled() == true;

    // The next three methods return flags from the provider's configuration. Without a configuration, test mode and verbose logging are on.

    public virtual bool IsTestMode() => Config?.HasMode(1) ?? true;

    public virtual bool IsVerbose() => Config?.HasMode(2) ?? true;

    public virtual bool IsLogPurchase() => Config?.HasMode(3) ?? false;

    public abstract void MMPInit();

    public virtual void OnUpdate() { }

    public virtual void OnApplicationPause(bool isPause) { }

    public virtual void OnFirstUpdate(int gardenMainChap, int gardenSubChap, string gardenTemplate, string yardTemplate) { }

    public virtual void LogSession(int sessionCount) { }

    public virtual void OnLogin(string id) { }

    /// <summary>Called after the system has asked the player whether apps may track them.</summary>
    public virtual void OnATTPrompted() { }

    public abstract void OnCCPAOptOutChanged(bool isOptOut);

    public virtual void LogNetRevChanged(TolAnalyticsRevChangedData revChangedData) { }

    public virtual void LogAdStatThresholdReached(int adCount, float aveECPM) { }

    public virtual void LogPurchase(TolAnalyticsPurchase purchase, double usdValue) { }

    public virtual void LogFirstPurchase(TolAnalyticsPurchase purchase) { }

    public abstract void LogTutorialComplete(string tutorialId);

    public abstract void LogTutorialCompleteStep(string tutorialId, int step, string stepName);

    public abstract void LogAdImpression(TolAnalyticsAdImpression impression);

    public virtual void LogAdShowFailed(TolAnalyticsAdImpression adInfo) { }

    public abstract void LogQuestCompleted(int mainChapter, int subChapter, int questIndex, double questSec);

    public abstract void LogHouseCompleted(string houseTemplateId, double houseCompletionSec, bool isReplay, int housesAmountCompleted);

    public virtual void LogHouseDecorUnlocked(string houseDecorTemplateId, SpecType costSpec, double dropCount) { }

    public abstract void LogGardenPrestige(int oldChapter, int oldSubChapter, int newChapter, int newSubChapter);

    public abstract void LogYardPurchasedDecor();

    public virtual void LogCustomEvent(string customEventName, List<(string Name, object? Value)> customParams) { }

    public virtual void LogResourceChanged(SpecType specType, IdleNum oldValue, IdleNum newValue, string context) { }

    public virtual void OnDeepLink(string url) { }
}
