/*
 * Keeps the player's story progress and choices, with -1 marking chapters and a target unit not
 * yet set.
 */
namespace Tolvane.Merrowdale.Model;

public class StoryManager : AuxDataManager<StoryManager>
{
    public int lastStoryMainChap = -1;
    public int lastStorySubChap = -1;
    public string? nextStoryId;
    public long targetUnitId = -1;

    public Dictionary<string, int>? storyChoices { get; protected set; } = [];

    /// <summary>
    /// A repeated key overwrites the earlier choice.
    /// </summary>
    public void AddChoice(string key, int value) => (storyChoices ??= [])[key] = value;

    /// <summary>
    /// Returns -1 for an unknown key.
    /// </summary>
    public int GetChoice(string key) => (storyChoices ??= []).GetValueOrDefault(key, -1);
}
