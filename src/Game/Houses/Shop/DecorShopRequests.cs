/*
 * Carries the data of three decor shop events: a requested preview with its position and scale, a
 * confirmed purchase, and an opened overlay with its source.
 */
using System.Numerics;

namespace Tolvane.Merrowdale.EventsData;

public class ViewEventDecorShopPreviewRequestedData : EventData
{
    public string decorTemplateId = "";
    public Vector2 pos;
    public Vector2 scale;
}

public class ViewEventDecorShopPurchaseConfirmedData : EventData
{
    public string decorTemplateId = "";
}

public class ViewEventDecorShopOverlayOpenData : EventData
{
    public AnalyticsSource source;
}
