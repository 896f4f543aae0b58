/*
 * Defines the payloads of three festival requests, of which only the view-opening one carries a
 * flag.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventFestivalEventViewOpenData : EventData
{
    public bool isLastChance;
}

public class ViewEventFestivalAFKRewardClaimRequestedData : EventData;

public class ViewEventFestivalBearDropRequestedData : EventData;
