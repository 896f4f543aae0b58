/*
 * Carries the details of resource, statistic and ad events to their subscribers; BaseGame gets the
 * objects for resources and player statistics from EventDataPool.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventResourceUpdatedData : SharedEventData
{
    public SpecType specType;
    public IdleNum oldValue;
    public IdleNum newValue;
    /// <summary>
    /// The change as requested, before limits and rounding: taking 5 from 3 gives old 3, new 0 and
    /// delta -5.
    /// </summary>
    public IdleNum originalDelta;
    /// <summary>
    /// Can be null despite its type, since ChangeResource passes on its optional argument
    /// unchecked.
    /// </summary>
    public TemplateObject[] fromObjs = null!;
    public AnalyticsSource analyticsSrc;
    public string secondaryContext = "";
}

[LentBy("GetModelEventIdleStatChanged")]
public class ModelEventIdleStatChangedData : EventData
{
    public IdleStatsType type;
    public IdleNum oldValue;
    public IdleNum newValue;
}

public class ModelEventPlayerStatUpdatedData : SharedEventData
{
    public PlayerStat playerStat;
    /// <summary>
    /// A boxed struct, to be unboxed as the exact type given to SetPlayerStat: an int can't be cast
    /// straight to long.
    /// </summary>
    public object oldValue = null!;
    public object newValue = null!;
}

public class ModelEventAdViewSuccess : SharedEventData
{
    public string adViewContext = "";
}
