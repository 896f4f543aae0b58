/*
 * Defines the payloads for changes to festivals, live events and the festival bear. Those for a
 * changed ID or resource carry both old and new values, so a listener needn't remember the earlier
 * one.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventFestBearStateChangedData : EventData
{
    public bool isReadyToClaim;
}

public class ModelEventLiveEventIdChangedData : EventData
{
    public string oldId = "";
    public string newId = "";
}

public class ModelEventFestivalChangedData : EventData
{
    public string oldId = "";
    public string newId = "";
}

public class ModelFestivalAFKResourceChangedData : EventData
{
    public SpecType specType;
    public IdleNum oldValue;
    public IdleNum newValue;
}

public class ModelEventFestBearDropCurrencyData : EventData;
