using System.Text.RegularExpressions;

namespace Tolvane.Merrowdale.Template;

/// <summary>Creates and parses decor IDs: a name, the short form of the decor's type, and "HDecorTemplate".</summary>
public static partial class HouseUtil
{
    public const string ShortName_Flooring = "Floor", ShortName_Wallpaper = "Wall", ShortName_FloorItem = "FItem",
        ShortName_WallItem = "WItem", ShortName_Accessories = "Acc";

    private const string DecorIdPattern =
        "(.+)(None|" + ShortName_Flooring + "|" + ShortName_Wallpaper + "|" + ShortName_FloorItem + "|" + ShortName_WallItem + "|"
        + ShortName_Accessories + ")HDecorTemplate";

    public static string ToShortString(HouseDecorType decorType) => decorType switch
    {
        HouseDecorType.Flooring => ShortName_Flooring,
        HouseDecorType.Wallpaper => ShortName_Wallpaper,
        HouseDecorType.FloorItem => ShortName_FloorItem,
        HouseDecorType.WallItem => ShortName_WallItem,
        HouseDecorType.Accessories => ShortName_Accessories,
        _ => decorType.ToString(),
    };

    public static string GetDecorTemplateRegexPattern() => DecorIdPattern;

    /// <summary>Returns the name in a decor ID; null for an ID of another form.</summary>
    public static string? GetDecorName(string decorTemplateId) =>
        DecorId().Match(decorTemplateId) is { Success: true } match ? match.Groups[1].Value : null;

    [GeneratedRegex(DecorIdPattern)]
    private static partial Regex DecorId();
}
