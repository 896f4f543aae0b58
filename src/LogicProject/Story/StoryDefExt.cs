/*
 * Creates one scene per story row when first needed and serves lookups from that array, so callers
 * share the same instances.
 */
namespace Tolvane.Merrowdale.Template;

/// <summary>Finds stories by their ID or chapter.</summary>
public static class StoryDefExt
{
    private static readonly StoryScene[] all = [.. StoryRow.All.Select(static r => new StoryScene(r))];

    extension(StoryDef)
    {
        // Returns null if no story has this ID.
        public static StoryDef? GetStoryById(string templateId) => Array.Find(all, s => s.templateId == templateId);

        internal static StoryDef[] GetStoriesByChapter(int chapter) => Array.FindAll(all, s => s.mainChapter == chapter);
    }
}
