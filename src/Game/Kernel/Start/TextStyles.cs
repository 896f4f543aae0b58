/*
 * Registers the styles by name with TextStyle.Define, through one helper for outlined text and one
 * for plain text. GameContent calls Define after opening the fonts, while the content loads.
 */
using Lantern;

namespace Tolvane;

/// <summary>
/// Defines the game's text styles: light text with an outline for pictures and coloured areas, plum-coloured text for pale backgrounds.
/// </summary>
internal static class TextStyles
{
    private const string Light = "#FFF6DC", Ink = "#5A2F45", SoftInk = "#7A5060";

    internal static void Define()
    {
        Outlined("title", 54, Light, Ink, 7, 5);
        // The four button styles differ only in outline colour, so a change of size or width
        // belongs in all four.
        Outlined("button", 42, Light, "#2F5A3A", 5.5f, 3);
        Outlined("button_orange", 42, Light, "#8A4A1E", 5.5f, 3);
        Outlined("button_coral", 42, Light, "#742F3F", 5.5f, 3);
        Outlined("button_gray", 42, Light, "#57505C", 5.5f, 3);
        Outlined("number", 36, Light, Ink, 5, 3);
        Outlined("label", 27, Light, Ink, 4.5f, 2);
        Outlined("gain", 46, "#FFE27A", Ink, 6, 4);
        Plain("heading", 38, Ink, "Fredoka-Bold");
        Plain("sign", 27, Ink, "Fredoka-Bold");
        Plain("strong", 31, Ink, "Fredoka-Bold");
        Plain("body", 31, SoftInk, "Fredoka-Medium");
        Plain("small", 25, SoftInk, "Fredoka-Medium");
    }

    /// <summary>
    /// Sets no font, so the default of TextStyle applies.
    /// </summary>
    private static void Outlined(string name, float size, string fill, string outline, float width, float drop) =>
        TextStyle.Define(name, new TextStyle
        {
            Size = size,
            Fill = Parse(fill),
            Outline = Parse(outline),
            OutlineWidth = width,
            Drop = drop,
            Spacing = 0.015f
        });

    /// <summary>
    /// Outline, drop and spacing stay at the defaults of TextStyle.
    /// </summary>
    private static void Plain(string name, float size, string fill, string font) =>
        TextStyle.Define(name, new TextStyle { FontName = font, Size = size, Fill = Parse(fill) });

    /// <summary>
    /// A malformed colour throws, so Define stops before the later styles exist.
    /// </summary>
    private static Color Parse(string text) => Color.TryParse(text, out Color color) ? color : throw new FormatException(text);
}
