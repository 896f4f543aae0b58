using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.Template;

public static class LiveEventTypeExtension
{
    /// <summary>A race may bring a garden of its own; else the greenhouse grows what every garden begins with.</summary>
    public static string? ToLTEGardenTemplateId(LiveEventType type) => RaceRow.Find(type)?.Garden;
}
