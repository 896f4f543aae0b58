namespace Tolvane.Analytics;

/// <summary>One shown ad, and what it brought.</summary>
public struct TolAnalyticsAdImpression(string guid, string platform, string network, string adType, string adunit, string placement,
    double revenue, string adViewContext)
{
    public string adType = adType, guid = guid, platform = platform, network = network, adunit = adunit, placement = placement;
    public double revenue = revenue;
    public string adViewContext = adViewContext;
}

/// <summary>What the player has brought in before and after a change, by where it came from.</summary>
public struct TolAnalyticsRevChangedData(double oldRvValue, double newRvValue, double rvValue24Hrs, double oldBannerValue,
    double newBannerValue, double oldIapValue, double newIapValue)
{
    public double oldRvValue = oldRvValue, newRvValue = newRvValue, rvValue24Hrs = rvValue24Hrs;
    public double oldBannerValue = oldBannerValue, newBannerValue = newBannerValue;
    public double oldIapValue = oldIapValue, newIapValue = newIapValue;
}

/// <summary>One purchase, as far as reports are concerned.</summary>
public readonly record struct TolAnalyticsPurchase(string ProductId, decimal Price, string CurrencyCode, string TransactionId);
