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

public partial class EventDataPool
{
    public ViewEventDecorShopPreviewRequestedData GetViewEventDecorShopPreviewRequestedData(string decorTemplateId, Vector2 pos, Vector2 scale)
    {
        ViewEventDecorShopPreviewRequestedData data = GetFromPool<ViewEventDecorShopPreviewRequestedData>();
        (data.decorTemplateId, data.pos, data.scale) = (decorTemplateId, pos, scale);
        return data;
    }

    public ViewEventDecorShopPurchaseConfirmedData GetViewEventDecorShopPurchaseConfirmedData(string decorTemplateId)
    {
        ViewEventDecorShopPurchaseConfirmedData data = GetFromPool<ViewEventDecorShopPurchaseConfirmedData>();
        data.decorTemplateId = decorTemplateId;
        return data;
    }

    public ViewEventDecorShopOverlayOpenData GetViewEventDecorShopOverlayOpenData(AnalyticsSource source)
    {
        ViewEventDecorShopOverlayOpenData data = GetFromPool<ViewEventDecorShopOverlayOpenData>();
        data.source = source;
        return data;
    }
}
