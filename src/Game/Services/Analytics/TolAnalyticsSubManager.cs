using Tolvane.Merrowdale.Model;
using Tolvane.TolStore;

namespace Tolvane;

/// <summary>Hands what is worth counting to the providers that want it and may have it. A failing one disturbs nobody.</summary>
public class TolAnalyticsSubManager : MetaSubManager
{
    private static readonly TolMMPProvider[] mmps =
    [
        new("GameAnalytics", "Purchase", "FirstPurchase", "TutorialComplete", "TutorialStep", "AdImpression", "QuestCompleted", "HouseCompleted", "GardenPrestige", "YardDecor", "AdShowFailed"),
        new("Adjust", "NetRevChanged", "AdStatThreshold", "Purchase", "FirstPurchase", "TutorialComplete", "TutorialStep", "AdImpression", "QuestCompleted", "HouseCompleted", "HouseDecorUnlocked",
            "GardenPrestige", "YardDecor", "Custom", "ResourceChanged", "DeepLink"),
        new("Firebase", "NetRevChanged", "TutorialComplete", "TutorialStep", "AdImpression", "QuestCompleted", "HouseCompleted", "GardenPrestige", "YardDecor", "Login"),
    ];

    public static bool isCCPAOptOut { get; private set; }

    public static void OnCCPAOptOutChanged(bool isOptOut) => isCCPAOptOut = isOptOut;

    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        base.OnInit(root, db);
        isCCPAOptOut = db?.playerData.metaSave.settingsManager.isCCPAOptOut ?? false;
        // The save is there before this service is, so the sign-in is told here.
        if (db?.pid is { } pid)
            Tell("Login", ("id", pid));
    }

    public static void LogPurchase(StoreOrder order, TolStoreProduct? product)
    {
        Tell("Purchase", ("productId", order.ProductId), ("price", product?.price), ("currency", product?.currencyCode), ("transactionId", order.TransactionId));
        if (Save?.metaSave.storeManager.grantedTransactionIds.Count == 1)
            Tell("FirstPurchase", ("productId", order.ProductId));
    }

    public static void LogTutorialCompleted(string tutorialId) => Tell("TutorialComplete", ("id", tutorialId));

    public static void LogTutorialStep(string tutorialId, int step, string stepName) => Tell("TutorialStep", ("id", tutorialId), ("step", step), ("name", stepName));

    public static void LogQuestCompleted(int mainChapter, int subChapter, int questIndex, double questSec) =>
        Tell("QuestCompleted", ("mainChapter", mainChapter), ("subChapter", subChapter), ("quest", questIndex), ("sec", questSec));

    public static void LogHouseCompleted(string houseTemplateId, double houseCompletionSec, bool isReplay, int housesAmountCompleted) =>
        Tell("HouseCompleted", ("house", houseTemplateId), ("sec", houseCompletionSec), ("isReplay", isReplay), ("completed", housesAmountCompleted));

    public static void LogHouseDecorUnlocked(string hDecorTemplateId, SpecType costSpec, double costAmt) =>
        Tell("HouseDecorUnlocked", ("decor", hDecorTemplateId), ("cost", costSpec), ("amount", costAmt));

    public static void LogGardenPrestige(int oldMainChapter, int oldSubChapter, int newMainChapter, int newSubChapter) =>
        Tell("GardenPrestige", ("from", $"{oldMainChapter}-{oldSubChapter}"), ("to", $"{newMainChapter}-{newSubChapter}"));

    public static void LogYardPurchasedDecor() => Tell("YardDecor");

    /// <summary>Comes with every coin: without a listener it costs nothing.</summary>
    public static void LogResourceChanged(SpecType specType, IdleNum oldValue, IdleNum newValue, AnalyticsSource src, string? secondaryContext = null)
    {
        if (IsWanted("ResourceChanged"))
            Tell("ResourceChanged", ("resource", specType), ("old", oldValue), ("new", newValue), ("source", src.ToWire(secondaryContext)));
    }

    public static void LogAdImpression(TolAnalyticsAdImpression impression) => Tell("AdImpression", ("context", impression.adViewContext), ("type", impression.adType), ("revenue", impression.revenue));

    public static void LogAdShowFailed(TolAnalyticsAdImpression adInfo) => Tell("AdShowFailed", ("context", adInfo.adViewContext), ("type", adInfo.adType));

    public static void LogCustomEvent(string eventName, params ReadOnlySpan<(string Name, string Value)> args)
    {
        if (!IsWanted("Custom"))
            return;
        var values = new (string, object?)[args.Length + 1];
        values[0] = ("name", eventName);
        for (int i = 0; i < args.Length; i++)
            values[i + 1] = args[i];
        Tell("Custom", values);
    }

    public static void OnDeepLinkReceived(string url) => Tell("DeepLink", ("url", url));

    public static void OnFirstUpdate(int gardenMainChap, int gardenSubChap, string gardenTemplate, string yardTemplate) =>
        LogCustomEvent("FirstUpdate", ("garden", $"{gardenMainChap}-{gardenSubChap} {gardenTemplate}"), ("yard", yardTemplate));

    private static PlayerData? Save => MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer()?.playerData;

    private static bool IsWanted(string eventName)
    {
        foreach (TolMMPProvider provider in mmps)
            if (provider.Wants(eventName))
                return true;
        return false;
    }

    private static void Tell(string eventName, params ReadOnlySpan<(string Name, object? Value)> values)
    {
        foreach (TolMMPProvider provider in mmps)
        {
            if (!provider.Wants(eventName))
                continue;
            try { AnalyticsJournal.Write(provider.GetMMPId(), eventName, values); }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException) { TolDebug.LogWarning($"[TolAnalyticsSubManager] {eventName}: {e.Message}"); }
        }
    }
}
