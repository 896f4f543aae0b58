/*
 * Translates analytics calls into the provider's GA_ methods: progression events for quests,
 * houses, gardens and tutorials, design events for single facts, and separate calls for purchases
 * and ads. The methods here keep no state of their own. Chapters, gardens and quests get their
 * names from Name, so that the same number is spelled the same way in each event.
 */
using System.Globalization;

namespace Tolvane.Analytics;

/// <summary>Sends analytics events for the player's progress, purchases and ads.</summary>
public static class TolGameAnalyticsMMPProviderExt
{
    public static void LogPurchase(
        TolGameAnalyticsMMPProvider provider, string currencyCode, decimal price, string productId, string transactionId, string? receipt)
    {
        // The amount is a whole number of hundredths: 4.99 becomes 499. The cast cuts off anything
        // smaller than a hundredth.
        if (provider.IsLogPurchase())
            provider.GA_LogPurchaseGeneric(currencyCode, (int)(price * 100), productId, transactionId);
    }

    public static void LogFirstPurchase(
        TolGameAnalyticsMMPProvider provider, string currencyCode, decimal price, string productId, string transactionId, string? receipt)
    {
        if (provider.IsLogPurchase())
            provider.GA_LogDesignEvent("FirstPurchase:" + productId);
    }

    public static void LogImpression(TolGameAnalyticsMMPProvider provider, TolAnalyticsAdImpression impression) =>
        provider.GA_LogAdEvent(impression.platform, impression.adType, impression.adViewContext);

    public static void LogAdShowFailed(TolGameAnalyticsMMPProvider provider, TolAnalyticsAdImpression adInfo) =>
        provider.GA_LogWatchAdFailed(adInfo.platform, adInfo.adViewContext);

    public static void LogQuestCompleted(TolGameAnalyticsMMPProvider provider, int mainChapter, int subChapter, int questIndex,
        double questSec)
    {
        provider.GA_LogProgression(Name("Chapter", mainChapter), Name("Garden", subChapter), Name("Quest", questIndex));
        provider.GA_LogDesignEvent("QuestSec", questSec);
    }

    /// <summary>
    /// A replay gets a first level of its own, so that repeated houses don't mix with first
    /// completions.
    /// </summary>
    public static void LogHouseCompleted(TolGameAnalyticsMMPProvider provider, string houseTemplateId, double houseCompletionSec,
        bool isReplay, int housesAmountCompleted) =>
        provider.GA_LogProgression(isReplay ? "HouseAgain" : "House", houseTemplateId);

    /// <summary>
    /// Reports the garden that was left, hence the old numbers. It has two levels, where a quest
    /// has three.
    /// </summary>
    public static void LogGardenPrestige(TolGameAnalyticsMMPProvider provider, int oldChapter, int oldSubChapter, int newChapter,
        int newSubChapter) =>
        provider.GA_LogProgression(Name("Chapter", oldChapter), Name("Garden", oldSubChapter));

    public static void LogYardPurchasedDecor(TolGameAnalyticsMMPProvider provider) => provider.GA_LogDesignEvent("YardDecor");

    public static void LogTutorialComplete(TolGameAnalyticsMMPProvider provider, string tutorialId) =>
        provider.GA_LogProgression("Tutorial", tutorialId);

    public static void LogTutorialCompleteStep(TolGameAnalyticsMMPProvider provider, string tutorialId, int step, string stepName) =>
        provider.GA_LogProgression("Tutorial", tutorialId, stepName);

    /// <summary>
    /// Pads to two digits, so that names sort in numeric order up to 99: 3 gives Chapter03, 12
    /// gives Chapter12.
    /// </summary>
    private static string Name(string what, int number) => what + number.ToString("00", CultureInfo.InvariantCulture);
}
