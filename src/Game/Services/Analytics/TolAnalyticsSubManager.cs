using System.Globalization;
using Tolvane.TolStore;

namespace Tolvane.Analytics;

/// <summary>
/// Passes analytics events to all enabled providers. An exception in one provider affects neither the others nor the game.
/// Never starts for minors or for players who have opted out.
/// </summary>
public class TolAnalyticsSubManager : MetaSubManager
{
    /// <summary>The receivers of the events. Those that are disabled at the start are removed for the whole run.</summary>
    public List<TolMMPProvider> mmps { get; set; } =
    [
        new TolGameAnalyticsMMPProvider(), new TolAdjustMMPProvider(), new TolFirebaseMMPProvider()
    ];

    /// <summary>Kept for downloaded logic modules, which can store here when the app was last paused. Not used otherwise.</summary>
    public float lastPauseAt;

    public static bool isCCPAOptOut => CurrentPlayer?.playerData.metaSave.settingsManager.isCCPAOptOut ?? false;

    internal static dbPlayer? CurrentPlayer => MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer();

    private static TolAnalyticsSubManager? Running =>
        MetaManager.instance?.GetSubManager<TolAnalyticsSubManager>() is { } service && service.IsInit() ? service : null;

    public override void OnStart()
    {
        if (TolAdsSubManager.instance is not { } ads)
            return;
        ads.onWatchAdFail += OnWatchAdFail;
        ads.onAdRev += OnAdRev;
    }

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) =>
        base.IsReadyToInit(root, db) && root.GetSubManager<HotfixSubManager>()!.IsInit() && !TolConsentManager.IsPlayerAgeMinor()
            && !isCCPAOptOut;

    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        mmps.RemoveAll(static provider => !provider.IsEnabled());
        base.OnInit(root, db);
        ForEachProvider("MMPInit", static provider => provider.MMPInit());
        // The player signed in before this service started, so report the sign-in here.
        if (db?.pid is { Length: > 0 } pid)
            ForEachProvider("OnLogin", provider => provider.OnLogin(pid));
    }

    public override void OnUpdate(MetaManager root, dbPlayer? db)
    {
        base.OnUpdate(root, db);
        if (IsInit() && !MetaManager.isRestarting)
            this.Hook().Call(this, root, db!);
    }

    public override void OnUpdateFourFPS(MetaManager root, float deltaTime) => AnalyticsJournal.Flush();

    public override void OnApplicationPause()
    {
        if (IsInit())
            this.Hook().Call(this);
        AnalyticsJournal.FlushAndWait();
    }

    public override void OnApplicationResume()
    {
        TolGameAnalyticsBridge.Refresh();
        if (IsInit())
            this.Hook().Call(this);
    }

    public override void OnDestroy() => AnalyticsJournal.FlushAndWait();

    /// <summary>Deletes all events, also those that are still being added up, and records no more until the game restarts.</summary>
    internal void DeleteEvents()
    {
        OnApplicationPause();
        mmps.Clear();
        AnalyticsJournal.Delete();
    }

    /// <summary>
    /// Reports a purchase whose goods have been delivered. Prices are in play money, of which one unit is reported as one dollar.
    /// </summary>
    public static void LogPurchase(StoreOrder order, TolStoreProduct? product, bool isFirst)
    {
        if (Running is not { } service)
            return;
        decimal price = decimal.TryParse(product?.price, CultureInfo.InvariantCulture, out decimal known) ? known : 0;
        var purchase = new TolAnalyticsPurchase(order.ProductId, price, product?.currencyCode ?? "", order.TransactionId);
        Tell("LogPurchase", provider => provider.LogPurchase(purchase, (double)price));
        if (isFirst)
            Tell("LogFirstPurchase", provider => provider.LogFirstPurchase(purchase));
        service.Hook().Call(service, purchase.ProductId, price, purchase.CurrencyCode, purchase.TransactionId, "", (double)price);
    }

    public static void LogNetRevChanged(TolAnalyticsRevChangedData revChangeData) =>
        Tell("LogNetRevChanged", provider => provider.LogNetRevChanged(revChangeData));

    public static void LogAdStatThresholdReached(int adCount, float aveECPM) =>
        Tell("LogAdStatThresholdReached", provider => provider.LogAdStatThresholdReached(adCount, aveECPM));

    public static void LogTutorialCompleted(string tutorialId) =>
        Tell("LogTutorialComplete", provider => provider.LogTutorialComplete(tutorialId));

    public static void LogTutorialStep(string tutorialId, int step, string stepName) =>
        Tell("LogTutorialCompleteStep", provider => provider.LogTutorialCompleteStep(tutorialId, step, stepName));

    public static void LogQuestCompleted(int mainChapter, int subChapter, int questIndex, double questSec) =>
        Tell("LogQuestCompleted", provider => provider.LogQuestCompleted(mainChapter, subChapter, questIndex, questSec));

    public static void LogHouseCompleted(string houseTemplateId, double houseCompletionSec, bool isReplay, int housesAmountCompleted) =>
        Tell("LogHouseCompleted",
            provider => provider.LogHouseCompleted(houseTemplateId, houseCompletionSec, isReplay, housesAmountCompleted));

    public static void LogHouseDecorUnlocked(string hDecorTemplateId, SpecType costSpec, double costAmt) =>
        Tell("LogHouseDecorUnlocked", provider => provider.LogHouseDecorUnlocked(hDecorTemplateId, costSpec, costAmt));

    public static void LogGardenPrestige(int oldMainChapter, int oldSubChapter, int newMainChapter, int newSubChapter) =>
        Tell("LogGardenPrestige", provider => provider.LogGardenPrestige(oldMainChapter, oldSubChapter, newMainChapter, newSubChapter));

    public static void LogYardPurchasedDecor() => Tell("LogYardPurchasedDecor", static provider => provider.LogYardPurchasedDecor());

    /// <summary>Reports a change of a resource. Called for every coin, so it must not allocate.</summary>
    public static void LogResourceChanged(SpecType specType, IdleNum oldValue, IdleNum newValue, AnalyticsSource src,
        string? secondaryContext = null)
    {
        if (Running is not { } service)
            return;
        string context = src.ToWire(secondaryContext);
        foreach (TolMMPProvider provider in service.mmps)
        {
            try { provider.LogResourceChanged(specType, oldValue, newValue, context); }
            catch (Exception e) { CommonUtil.TraceLogError("[TolAnalyticsSubManager].LogResourceChanged", e); }
        }
    }

    public static void LogCustomEvent(string eventName, params List<(string Name, object? Value)> args) =>
        Tell("LogCustomEvent", provider => provider.LogCustomEvent(eventName, args));

    /// <summary>Sends a custom event whose name is that of the source, with the context appended.</summary>
    public static void LogSpecialEvent(AnalyticsSource src, string? secondaryContext, params List<(string Name, object? Value)> args) =>
        LogCustomEvent(src.ToWire(secondaryContext), args);

    public static void OnDeepLinkReceived(string url) => Tell("OnDeepLink", provider => provider.OnDeepLink(url));

    public static void OnCCPAOptOutChanged(bool isOptOut) =>
        Tell("OnCCPAOptOutChanged", provider => provider.OnCCPAOptOutChanged(isOptOut));

    public static void OnFirstUpdate(int gardenMainChap, int gardenSubChap, string gardenTemplate, string yardTemplate)
    {
        Tell("OnFirstUpdate", provider => provider.OnFirstUpdate(gardenMainChap, gardenSubChap, gardenTemplate, yardTemplate));
        LogCustomEvent("FirstUpdate", ("garden", $"{gardenMainChap}-{gardenSubChap} {gardenTemplate}"), ("yard", yardTemplate));
    }

    public static void LogSession(int sessionCount) => Tell("LogSession", provider => provider.LogSession(sessionCount));

    public static void OnATTPrompted() => Tell("OnATTPrompted", static provider => provider.OnATTPrompted());

    private static void Tell(string report, Action<TolMMPProvider> tell) => Running?.ForEachProvider(report, tell);

    private void ForEachProvider(string report, Action<TolMMPProvider> tell)
    {
        foreach (TolMMPProvider provider in mmps)
        {
            try { tell(provider); }
            catch (Exception e) { CommonUtil.TraceLogError($"[TolAnalyticsSubManager].{report} {provider.GetMMPId()}", e); }
        }
    }

    private void OnWatchAdFail(TolAnalyticsAdImpression adInfo)
    {
        if (IsInit())
            ForEachProvider("LogAdShowFailed", provider => provider.LogAdShowFailed(adInfo));
    }

    /// <summary>Called when an ad was shown. The logic module counts the impression and passes it to the providers.</summary>
    private void OnAdRev(TolAnalyticsAdImpression impression)
    {
        if (IsInit())
            Hook.Named("Tolvane.Analytics.TolAnalyticsSubManagerExt", "LogAdImpression").Call(this, impression);
    }
}
