/*
 * Marks a prestige request; with no fields added, its arrival is the message.
 */
namespace Tolvane.Merrowdale.EventsData;

[LentBy("GetViewEventPrestigeRequestedData")]
public class ViewEventGardenPrestigeRequestedData : EventData;
