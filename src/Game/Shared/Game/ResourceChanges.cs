namespace Tolvane.Merrowdale.EventsData;

public class ModelEventResourceUpdatedData : SharedEventData
{
    public SpecType specType;
    public IdleNum oldValue;
    public IdleNum newValue;
    public IdleNum originalDelta;
    public TemplateObject[] fromObjs = null!;
    public AnalyticsSource analyticsSrc;
    public string secondaryContext = "";
}

public class ModelEventIdleStatChangedData : EventData
{
    public IdleStatsType type;
    public IdleNum oldValue;
    public IdleNum newValue;
}

public class ModelEventPlayerStatUpdatedData : SharedEventData
{
    public PlayerStat playerStat;
    public object oldValue = null!;
    public object newValue = null!;
}

public class ModelEventAdViewSuccess : SharedEventData
{
    public string adViewContext = "";
}

public partial class EventDataPool
{
    public ModelEventResourceUpdatedData GetModelEventResourceUpdatedData(SpecType specType, IdleNum oldValue, IdleNum newValue, IdleNum originalDelta, TemplateObject[] fromObjs, AnalyticsSource analyticsSrc, string secondaryContext)
    {
        ModelEventResourceUpdatedData data = GetFromPool<ModelEventResourceUpdatedData>();
        (data.specType, data.oldValue, data.newValue, data.originalDelta, data.fromObjs, data.analyticsSrc, data.secondaryContext) = (specType, oldValue, newValue, originalDelta, fromObjs, analyticsSrc, secondaryContext);
        data.src = CoreGameType.None;
        return data;
    }

    public ModelEventIdleStatChangedData GetModelEventIdleStatChanged(IdleStatsType type, IdleNum oldValue, IdleNum newValue)
    {
        ModelEventIdleStatChangedData data = GetFromPool<ModelEventIdleStatChangedData>();
        (data.type, data.oldValue, data.newValue) = (type, oldValue, newValue);
        return data;
    }

    public ModelEventPlayerStatUpdatedData GetModelEventPlayerStatUpdatedData(PlayerStat playerStat, object oldValue, object newValue)
    {
        ModelEventPlayerStatUpdatedData data = GetFromPool<ModelEventPlayerStatUpdatedData>();
        (data.playerStat, data.oldValue, data.newValue) = (playerStat, oldValue, newValue);
        data.src = CoreGameType.None;
        return data;
    }

    public ModelEventAdViewSuccess GetModelEventAdViewSuccess(string adViewContext)
    {
        ModelEventAdViewSuccess data = GetFromPool<ModelEventAdViewSuccess>();
        data.adViewContext = adViewContext;
        data.src = CoreGameType.None;
        return data;
    }
}
