/*
 * Forwards analytics calls to hooks, with the provider itself as the first argument and the
 * event's data after it. Apart from its ID and the consent check, the class holds no logic of its
 * own and writes nothing to the journal. The two purchase methods test IsEnabled before they call
 * their hook; the other methods forward without that test.
 */
namespace Tolvane.Analytics;

/// <summary>Passes every event to the logic module, which decides what to do with it.</summary>
public class TolAdjustMMPProvider : TolMMPProvider
{
    public const string MMP_ID = "Adjust";

    /// <summary>Whether the provider is initialized; set by the logic module.</summary>
    public static bool isInitialized;

    public override string GetMMPId() => MMP_ID;

    /// <summary>
    /// Both conditions are evaluated on each call, so a change of consent takes effect at the next
    /// purchase without a new initialization.
    /// </summary>
    public override bool IsEnabled() => base.IsEnabled() && TolConsentManager.IsGDPRAnalyticsAdjustConsent();

    public override void MMPInit() => this.Hook().Call(this);

    /// <summary>
    /// The purchase is split into separate values, passed by position, so their order and types
    /// must match what the hook expects. The cast gives the null argument the type string, which a
    /// bare null lacks.
    /// </summary>
    public override void LogPurchase(TolAnalyticsPurchase purchase, double usdValue)
    {
        if (IsEnabled())
            this.Hook().Call(this, purchase.CurrencyCode, purchase.Price, purchase.ProductId, purchase.TransactionId, (string?)null,
                usdValue);
    }

    public override void LogFirstPurchase(TolAnalyticsPurchase purchase)
    {
        // Passes the same values as LogPurchase but without the dollar value, so the two hooks
        // take different argument lists.
        if (IsEnabled())
            this.Hook().Call(this, purchase.CurrencyCode, purchase.Price, purchase.ProductId, purchase.TransactionId, (string?)null);
    }

    /// <summary>
    /// The hook is named explicitly here, because its name differs from that of the method; the
    /// other methods call Hook without a name.
    /// </summary>
    public override void LogAdImpression(TolAnalyticsAdImpression impression) => this.Hook("LogImpression").Call(this, impression);

    public override void LogNetRevChanged(TolAnalyticsRevChangedData revChangedData) => this.Hook().Call(this, revChangedData);

    public override void LogAdStatThresholdReached(int adCount, float aveECPM) => this.Hook().Call(this, adCount, aveECPM);

    public override void LogQuestCompleted(int mainChapter, int subChapter, int questIndex, double questSec) =>
        this.Hook().Call(this, mainChapter, subChapter, questIndex, questSec);

    public override void LogHouseCompleted(string houseTemplateId, double houseCompletionSec, bool isReplay, int housesAmountCompleted) =>
        this.Hook().Call(this, houseTemplateId, houseCompletionSec, isReplay, housesAmountCompleted);

    public override void LogHouseDecorUnlocked(string houseDecorTemplateId, SpecType costSpec, double dropCount) =>
        this.Hook().Call(this, houseDecorTemplateId, costSpec, dropCount);

    public override void LogGardenPrestige(int oldChapter, int oldSubChapter, int newChapter, int newSubChapter) =>
        this.Hook().Call(this, oldChapter, oldSubChapter, newChapter, newSubChapter);

    public override void LogYardPurchasedDecor() => this.Hook().Call(this);

    public override void LogTutorialComplete(string tutorialId) => this.Hook().Call(this, tutorialId);

    public override void LogTutorialCompleteStep(string tutorialId, int step, string stepName) =>
        this.Hook().Call(this, tutorialId, step, stepName);

    public override void LogResourceChanged(SpecType specType, IdleNum oldValue, IdleNum newValue, string context) =>
        this.Hook().Call(this, specType, oldValue, newValue, context);

    public override void LogCustomEvent(string customEventName, List<(string Name, object? Value)> customParams) =>
        this.Hook().Call(this, customEventName, customParams);

    public override void OnDeepLink(string url) => this.Hook().Call(this, url);

    public override void OnCCPAOptOutChanged(bool isOptOut) => this.Hook().Call(this, isOptOut);
}
