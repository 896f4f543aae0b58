/*
 * Defines the events for a changed story ID and a completed guide.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventStoryIdUpdatedData : EventData
{
    public string oldId = "";
    public string newId = "";
}

public class ModelEventGuideCompletedData : EventData
{
    public string guideId = "";
}
