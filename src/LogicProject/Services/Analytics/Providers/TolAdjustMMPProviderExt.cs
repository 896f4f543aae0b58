/*
 * Turns each analytics call into a named event with pairs of names and values and passes it to
 * Send, which hands it to the provider's Journal. MMPInit has to run first, because Send drops
 * events until isInitialized is set and doesn't keep them for later. Changes of resources take
 * another path: they go to ResourceReports, which logs the sums as a custom event. Purchases are
 * logged only if the provider's IsLogPurchase allows it.
 */
using System.Runtime.InteropServices;

namespace Tolvane.Analytics;

/// <summary>Writes analytics events to a log. Changes of resources are summed up by the minute, all others are written at once.</summary>
public static class TolAdjustMMPProviderExt
{
    /// <summary>
    /// Applies the current opt-out choice right away, because isCollecting would otherwise keep its
    /// earlier value until the choice changes.
    /// </summary>
    public static void MMPInit(TolAdjustMMPProvider provider)
    {
        TolAdjustMMPProvider.isInitialized = true;
        OnCCPAOptOutChanged(provider, TolAnalyticsSubManager.isCCPAOptOut);
    }

    /// <summary>
    /// Opting out turns isCollecting off. Send doesn't look at this flag, only at isInitialized and
    /// IsEnabled.
    /// </summary>
    public static void OnCCPAOptOutChanged(TolAdjustMMPProvider provider, bool isOptOut) => provider.Journal.isCollecting = !isOptOut;

    /// <summary>
    /// The price is in the currency of the purchase, so amounts can be compared only between events
    /// with the same currency.
    /// </summary>
    public static void LogPurchase(
        TolAdjustMMPProvider provider, string currencyCode, decimal price, string productId, string transactionId, string? receipt,
        double usdValue)
    {
        if (provider.IsLogPurchase())
            Send(provider, "Purchase",
                ("product", productId), ("price", price), ("currency", currencyCode), ("transaction", transactionId));
    }

    public static void LogFirstPurchase(
        TolAdjustMMPProvider provider, string currencyCode, decimal price, string productId, string transactionId, string? receipt)
    {
        if (provider.IsLogPurchase())
            Send(provider, "FirstPurchase", ("product", productId));
    }

    public static void LogImpression(TolAdjustMMPProvider provider, TolAnalyticsAdImpression impression) =>
        Send(provider, "AdImpression", ("context", impression.adViewContext), ("type", impression.adType), ("revenue", impression.revenue));

    public static void LogNetRevChanged(TolAdjustMMPProvider provider, TolAnalyticsRevChangedData data) =>
        Send(provider, "NetRev", ("ads", data.newRvValue), ("purchases", data.newIapValue));

    public static void LogAdStatThresholdReached(TolAdjustMMPProvider provider, int adCount, float aveECPM) =>
        Send(provider, "AdStats", ("count", adCount), ("average", (double)aveECPM));

    public static void LogQuestCompleted(TolAdjustMMPProvider provider, int mainChapter, int subChapter, int questIndex, double questSec) =>
        Send(provider, "QuestCompleted", ("mainChapter", mainChapter), ("subChapter", subChapter), ("quest", questIndex),
            ("sec", questSec));

    public static void LogHouseCompleted(TolAdjustMMPProvider provider, string houseTemplateId, double houseCompletionSec, bool isReplay,
        int housesAmountCompleted) =>
        Send(provider, "HouseCompleted", ("house", houseTemplateId), ("sec", houseCompletionSec), ("isReplay", isReplay),
            ("completed", housesAmountCompleted));

    public static void LogHouseDecorUnlocked(TolAdjustMMPProvider provider, string houseDecorTemplateId, SpecType costSpec,
        double dropCount) =>
        Send(provider, "HouseDecorUnlocked", ("decor", houseDecorTemplateId), ("cost", costSpec), ("amount", dropCount));

    /// <summary>
    /// Joins chapter and subchapter into one value: going from 2, 5 to 3, 1 gives "2-5" and "3-1".
    /// </summary>
    public static void LogGardenPrestige(TolAdjustMMPProvider provider, int oldChapter, int oldSubChapter, int newChapter,
        int newSubChapter) =>
        Send(provider, "GardenPrestige", ("from", $"{oldChapter}-{oldSubChapter}"), ("to", $"{newChapter}-{newSubChapter}"));

    public static void LogYardPurchasedDecor(TolAdjustMMPProvider provider) => Send(provider, "YardDecor");

    public static void LogTutorialComplete(TolAdjustMMPProvider provider, string tutorialId) =>
        Send(provider, "Tutorial", ("id", tutorialId));

    public static void LogTutorialCompleteStep(TolAdjustMMPProvider provider, string tutorialId, int step, string stepName) =>
        Send(provider, "TutorialStep", ("id", tutorialId), ("step", step), ("name", stepName));

    /// <summary>
    /// Bypasses Send, so its checks don't apply here. The sums are shared and not kept by provider,
    /// so a second call for the same change would count it twice.
    /// </summary>
    public static void LogResourceChanged(TolAdjustMMPProvider provider, SpecType specType, IdleNum oldValue, IdleNum newValue,
        string context) =>
        ResourceReports.Add(specType, oldValue, newValue, context);

    /// <summary>
    /// The span points into the list itself, without a copy, so nothing may add or remove items
    /// until Send returns.
    /// </summary>
    public static void LogCustomEvent(
        TolAdjustMMPProvider provider, string customEventName, List<(string Name, object? Value)> customParams) =>
        Send(provider, customEventName, CollectionsMarshal.AsSpan(customParams));

    public static void OnDeepLink(TolAdjustMMPProvider provider, string url) => Send(provider, "DeepLink", ("url", url));

    /// <summary>
    /// Without parameters, as for YardDecor, the span is empty. An event that arrives before
    /// MMPInit or while the provider is disabled is lost.
    /// </summary>
    private static void Send(TolAdjustMMPProvider provider, string eventName, params ReadOnlySpan<(string Name, object? Value)> parameters)
    {
        if (TolAdjustMMPProvider.isInitialized && provider.IsEnabled())
            provider.Journal.Log(eventName, parameters);
    }
}
