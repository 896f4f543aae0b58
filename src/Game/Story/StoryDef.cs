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

    /// <summary>Plays the scene as a routine.</summary>
    public abstract IEnumerator TellStory(LogicContext context);
}
