namespace Tolvane.Merrowdale.Template;

public static class LiveEventTypeExtension
{
    private const string Greenhouse = "HollowPatchGardenTemplate";

    /// <summary>A race may bring a garden of its own; else the greenhouse grows what every garden begins with.</summary>
    public static string? ToLTEGardenTemplateId(LiveEventType type) => (GardenTemplate.GetGardenTemplateById(type + "GardenTemplate") ?? GardenTemplate.GetGardenTemplateById(Greenhouse))?.templateId;
}
