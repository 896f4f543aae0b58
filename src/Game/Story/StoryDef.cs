using System.Collections;

namespace Tolvane.Merrowdale.Template;

/// <summary>A story scene. The stories themselves are classes of the logic module.</summary>
public abstract class StoryDef : Template
{
    public int mainChapter;
    public int subChapter;
    public StringParamLoc title;
    public LootChest[] unlockReq = [];
    public LootChest[] rewards = [];
    public string? specialGuestId;

    public static StoryDef? GetStoryById(string templateId) => Hook.For<StoryDef>().Ask((StoryDef?)null, templateId);

    public static StoryDef[]? GetStoriesByChapter(int chapter) => Hook.For<StoryDef>().Ask((StoryDef[]?)null, chapter);

    /// <summary>Plays the scene, a step a frame.</summary>
    public abstract IEnumerator TellStory(LogicContext context);
}
