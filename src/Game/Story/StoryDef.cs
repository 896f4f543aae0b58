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

    /// <summary>Plays the scene as a routine.</summary>
    public abstract IEnumerator TellStory(LogicContext context);
}
