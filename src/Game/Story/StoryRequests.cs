/*
 * Defines a request that carries no data beyond its type.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventWaitForStoryDialogOpenData : EventData;
