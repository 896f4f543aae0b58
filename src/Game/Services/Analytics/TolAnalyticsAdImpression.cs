/*
 * Holds the details of one ad as a plain value: each assignment copies all fields, and a default
 * instance has null strings.
 */
namespace Tolvane;

/// <summary>One shown ad, and what it brought.</summary>
public struct TolAnalyticsAdImpression(string guid, string platform, string network, string adType, string adunit, string placement, double revenue, string adViewContext)
{
    public string adType = adType, guid = guid, platform = platform, network = network, adunit = adunit, placement = placement;
    public double revenue = revenue;
    public string adViewContext = adViewContext;
}
