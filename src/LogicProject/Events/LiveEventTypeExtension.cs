namespace Tolvane.Merrowdale.Template;

public static class LiveEventTypeExtension
{
    /// <summary>Each race is run in a garden named after it.</summary>
    public static string? ToLTEGardenTemplateId(LiveEventType type) => GardenTemplate.GetGardenTemplateById(type + "GardenTemplate")?.templateId;
}
