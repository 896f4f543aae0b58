/*
 * Defines the streak requests, which are told apart by type alone.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventDailyStreakRepairRequestedData : EventData;

public class ViewEventDailyStreakStartOverRequestedData : EventData;

public class ViewEventDailyStreakRepairWithChargeRequestedData : EventData;
