/*
 * Passes events from the game to the analytics providers and keeps the revenue totals in the
 * player's statistics. LogAdImpression and LogPurchase both lead to AddRevenue, which updates a
 * total and then reports the old and new values. OnUpdate drives the providers and
 * ResourceReports. Without a loaded player there are no statistics, so revenue isn't counted then.
 */
using Lantern;

namespace Tolvane.Analytics;

/// <summary>Adds up the player's revenue from ads and purchases, and reports each change to the analytics providers.</summary>
public static class TolAnalyticsSubManagerExt
{
    private const int AdsUntilAverage = 10;

    private static double lastPauseAt;

    public static void OnUpdate(TolAnalyticsSubManager service, MetaManager root, dbPlayer player)
    {
        foreach (TolMMPProvider provider in service.mmps)
            provider.OnUpdate();
        ResourceReports.OnUpdate(Clock.Delta);
    }

    public static void OnApplicationPause(TolAnalyticsSubManager service)
    {
        lastPauseAt = Clock.RealTime;
        // Sends the sums before their minute is over, because they would be lost if the game ended
        // during the pause.
        ResourceReports.Send();
        // Skips the report if no frames were counted with a banner, as there is no rate to
        // calculate. 1800 frames in 30 seconds give 60.
        if (TolFPSSubManager.GetInstance() is { } rate && rate.GetBannerFramesCount() > 0)
            TolAnalyticsSubManager.LogCustomEvent("BannerFps", ("fps", Math.Round(rate.GetBannerFramesCount() / rate.GetBannerTotalSec())));
    }

    public static void OnApplicationResume(TolAnalyticsSubManager service) =>
        TolAnalyticsSubManager.LogCustomEvent("Resumed", ("awaySec", Math.Round(Clock.RealTime - lastPauseAt)));

    public static void LogAdImpression(TolAnalyticsSubManager service, TolAnalyticsAdImpression impression)
    {
        foreach (TolMMPProvider provider in service.mmps)
            provider.LogAdImpression(impression);
        if (Stats is not { } stats)
            return;
        if (impression.adType == nameof(AdFormat.Banner))
        {
            AddRevenue(stats, PlayerStat.NetRevBanner, impression.revenue);
            return;
        }
        // Revenue for a thousand ads: 0.012 for one gives 12. The key is checked, not the value,
        // so a first ad without revenue counts too.
        if (!stats.playerStats.ContainsKey(PlayerStat.FirstRVeCPM))
            stats.SetPlayerStat(PlayerStat.FirstRVeCPM, impression.revenue * 1000);
        stats.adStats.UpdateWithAd(AdsUntilAverage, (float)(impression.revenue * 1000));
        // The flag keeps the average from being reported again if the count stays at ten.
        if (!stats.adStats.isAnalyticsLogged && stats.adStats.adCount == AdsUntilAverage)
        {
            stats.adStats.isAnalyticsLogged = true;
            TolAnalyticsSubManager.LogAdStatThresholdReached(stats.adStats.adCount, stats.adStats.GetAveECPM());
        }
        AddRevenue(stats, PlayerStat.NetRevRV, impression.revenue);
    }

    public static void LogPurchase(
        TolAnalyticsSubManager service, string productId, decimal price, string currencyCode, string transactionId, string receipt,
        double usdValue)
    {
        // Adds the value in dollars, because prices in different currencies can't be summed.
        if (Stats is { } stats)
            AddRevenue(stats, PlayerStat.NetRevIAP, usdValue);
    }

    private static dbPlayer? Player => MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer();

    private static PlayerStatsManager? Stats => Player?.playerData.metaSave.playerStatsManager;

    /// <summary>
    /// Whether the player started less than a day ago. Ad revenue of the first day is also counted separately, so that new and old players
    /// can be compared.
    /// </summary>
    private static bool IsFirstDay => Player is { } player && ServerTime.Utc - player.createdAt < TimeSpan.FromDays(1);

    private static void AddRevenue(PlayerStatsManager stats, PlayerStat kind, double amount)
    {
        // Ignores zero and negative amounts, so a total never falls here and no report is sent
        // without a change.
        if (amount <= 0)
            return;
        // These have to be read before SetPlayerStat, so that the report can hold both values: a
        // total of 0.50 and an ad of 0.02 give 0.50 and 0.52.
        double oldVideos = Of(PlayerStat.NetRevRV), oldPurchases = Of(PlayerStat.NetRevIAP), oldBanners = Of(PlayerStat.NetRevBanner);
        stats.SetPlayerStat(kind, Of(kind) + amount);
        if (kind == PlayerStat.NetRevRV && IsFirstDay)
            stats.SetPlayerStat(PlayerStat.NetRevRV24Hrs, Of(PlayerStat.NetRevRV24Hrs) + amount);
        TolAnalyticsSubManager.LogNetRevChanged(
            new TolAnalyticsRevChangedData(oldVideos, Of(PlayerStat.NetRevRV), Of(PlayerStat.NetRevRV24Hrs), oldBanners,
                Of(PlayerStat.NetRevBanner), oldPurchases, Of(PlayerStat.NetRevIAP)));

        double Of(PlayerStat stat) => stats.GetPlayerStat(stat, 0.0);
    }
}
