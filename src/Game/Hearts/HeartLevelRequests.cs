/*
 * Signals a request to raise the heart level, without further details.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventHeartLvlUpRequestedData : EventData;
