namespace Tolvane.Analytics;

/// <summary>One ad shown, with its revenue.</summary>
public struct TolAnalyticsAdImpression(string guid, string platform, string network, string adType, string adunit, string placement,
    double revenue, string adViewContext)
{
    public string adType = adType, guid = guid, platform = platform, network = network, adunit = adunit, placement = placement;
    public double revenue = revenue;
    public string adViewContext = adViewContext;
}

/// <summary>
/// The revenue from one player in dollars, by source, before and after a change. rvValue24Hrs is the revenue from rewarded ads in the
/// player's first 24 hours.
/// </summary>
public struct TolAnalyticsRevChangedData(double oldRvValue, double newRvValue, double rvValue24Hrs, double oldBannerValue,
    double newBannerValue, double oldIapValue, double newIapValue)
{
    public double oldRvValue = oldRvValue, newRvValue = newRvValue, rvValue24Hrs = rvValue24Hrs;
    public double oldBannerValue = oldBannerValue, newBannerValue = newBannerValue;
    public double oldIapValue = oldIapValue, newIapValue = newIapValue;
}

/// <summary>A purchase, as reported to analytics.</summary>
public readonly record struct TolAnalyticsPurchase(string ProductId, decimal Price, string CurrencyCode, string TransactionId);
