/*
 * Hands game events to hooks and offers the GA_ methods, through which the logic module writes the
 * resulting records. Each record goes through Send to the journal and has to pass two checks:
 * IsEnabled, which includes the GDPR consent, and the journal's isCollecting flag, which reflects
 * the CCPA choice and the player's age. MMPInit has to run first, because it loads the remote
 * configuration and sets that flag.
 */
namespace Tolvane.Analytics;

/// <summary>
/// Records the player's progress. The logic module decides which events are sent. The service's remote configuration is in
/// <see cref="TolGameAnalyticsBridge"/>.
/// </summary>
public class TolGameAnalyticsMMPProvider : TolMMPProvider
{
    public const string MMP_ID = "GameAnalytics";

    public override string GetMMPId() => MMP_ID;

    public override bool IsEnabled() => base.IsEnabled() && TolConsentManager.IsGDPRAnalyticsGameAnalyticsConsent();

    /// <summary>
    /// Open comes first because TolGameAnalyticsBridge.Refresh does nothing until a configuration
    /// has been loaded once. The opt-out handler is then called directly to set the starting state,
    /// as the journal discards events while isCollecting is false. Without a current player the
    /// user ID is null, and the journal leaves out the "user" field.
    /// </summary>
    public override void MMPInit()
    {
        TolGameAnalyticsBridge.Open();
        OnCCPAOptOutChanged(TolAnalyticsSubManager.isCCPAOptOut);
        Journal.userId = TolAnalyticsSubManager.CurrentPlayer?.pid;
    }

    /// <summary>
    /// The age is read only when this runs, so a later change of age counts from the next call. A
    /// player who has not opted out but is a minor still gives false.
    /// </summary>
    public override void OnCCPAOptOutChanged(bool isOptOut) => Journal.isCollecting = !isOptOut && !TolConsentManager.IsPlayerAgeMinor();

    public override void LogPurchase(TolAnalyticsPurchase purchase, double usdValue)
    {
        // The dollar value is not passed on; the hook gets the same arguments as the one in
        // LogFirstPurchase.
        if (IsEnabled())
            this.Hook().Call(this, purchase.CurrencyCode, purchase.Price, purchase.ProductId, purchase.TransactionId, (string?)null);
    }

    public override void LogFirstPurchase(TolAnalyticsPurchase purchase)
    {
        if (IsEnabled())
            this.Hook().Call(this, purchase.CurrencyCode, purchase.Price, purchase.ProductId, purchase.TransactionId, (string?)null);
    }

    public override void LogAdImpression(TolAnalyticsAdImpression impression) => this.Hook("LogImpression").Call(this, impression);

    public override void LogAdShowFailed(TolAnalyticsAdImpression adInfo) => this.Hook().Call(this, adInfo);

    public override void LogQuestCompleted(int mainChapter, int subChapter, int questIndex, double questSec) =>
        this.Hook().Call(this, mainChapter, subChapter, questIndex, questSec);

    public override void LogHouseCompleted(string houseTemplateId, double houseCompletionSec, bool isReplay, int housesAmountCompleted) =>
        this.Hook().Call(this, houseTemplateId, houseCompletionSec, isReplay, housesAmountCompleted);

    public override void LogGardenPrestige(int oldChapter, int oldSubChapter, int newChapter, int newSubChapter) =>
        this.Hook().Call(this, oldChapter, oldSubChapter, newChapter, newSubChapter);

    public override void LogYardPurchasedDecor() => this.Hook().Call(this);

    public override void LogTutorialComplete(string tutorialId) => this.Hook().Call(this, tutorialId);

    public override void LogTutorialCompleteStep(string tutorialId, int step, string stepName) =>
        this.Hook().Call(this, tutorialId, step, stepName);

    // The GA_ methods are called by the logic module. Each writes one type of event, if the player allows analytics.

    public void GA_LogAdEvent(string adSdkName, string adPlacement, string adViewContext) =>
        Send("ad", ("action", "RewardReceived"), ("sdk", adSdkName), ("placement", adPlacement), ("adViewContext", adViewContext));

    public void GA_LogWatchAdFailed(string adSdkName, string adPlacement) =>
        Send("ad", ("action", "FailedShow"), ("sdk", adSdkName), ("placement", adPlacement));

    /// <summary>
    /// The value is written even when the caller omits it, as "value":0.
    /// </summary>
    public void GA_LogDesignEvent(string eventName, double value = 0) => Send("design", ("name", eventName), ("value", value));

    /// <summary>
    /// Omitted parts are written as JSON null, not left out, so each progression record has the
    /// same fields.
    /// </summary>
    public void GA_LogProgression(string category, string? subCategory = null, string? progression = null) =>
        Send("progression", ("status", "Complete"), ("category", category), ("subCategory", subCategory), ("progression", progression));

    /// <summary>
    /// The amount is a whole number of cents and is written unconverted: 499 becomes "cents":499.
    /// </summary>
    public void GA_LogPurchaseGeneric(string currencyCode, int valueInCents, string productId, string transactionId) =>
        Send("business", ("currency", currencyCode), ("cents", valueInCents), ("product", productId), ("transaction", transactionId));

    private void Send(string eventName, params ReadOnlySpan<(string Name, object? Value)> parameters)
    {
        // The journal serializes the parameters before it returns, so the span is not needed
        // afterwards. The record stays in a memory buffer until AnalyticsJournal.Flush.
        if (IsEnabled())
            Journal.Log(eventName, parameters);
    }
}
