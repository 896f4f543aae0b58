using System.Collections;

namespace Tolvane.Merrowdale.Template;

/// <summary>Base class of story scenes, which are defined in the logic module.</summary>
public abstract class StoryDef : Template
{
    public int mainChapter;
    public int subChapter;
    public StringParamLoc title;
    public LootChest[] unlockReq = [];
    public LootChest[] rewards = [];
    public string? specialGuestId;

    /// <summary>Coroutine that plays the story's scene.</summary>
    public abstract IEnumerator TellStory(LogicContext context);
}
