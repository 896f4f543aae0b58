using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.Template;

public static class LiveEventTypeExtension
{
    /// <summary>ID of the template for the race's own garden; null if the race has none.</summary>
    public static string? ToLTEGardenTemplateId(LiveEventType type) => RaceRow.Find(type)?.Garden;
}
