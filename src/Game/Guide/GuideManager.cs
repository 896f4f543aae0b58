/*
 * Records the current step and the completed ones, and raises an event when a step is first
 * completed.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>The steps of the tutorial that the player has completed.</summary>
public class GuideManager : AuxDataManager<GuideManager>
{
    public string? curGuideId;
    public HashSet<string> completedGuideIds = [];
    public GameEvent<ModelEventGuideCompletedData> ModelEventGuideCompleted;

    public void SetGuideCompleted(string guideId)
    {
        // Add returns false for a known id, so repeats raise nothing; without subscribers, no
        // event data is fetched.
        if (completedGuideIds.Add(guideId) && !ModelEventGuideCompleted.IsEmpty)
            ModelEventGuideCompleted.Invoke(EventDataPool.instance.GetModelEventGuideCompletedData(guideId));
    }

    public void SetCurGuideId(string? guideId) => curGuideId = guideId;
}
