/*
 * Turns the text given to Set into the marks that line breaking and drawing work on. Read walks
 * the text once and keeps the current format in a Manner; ReadTag changes that format, and Add
 * appends a mark with the font, size and advance that follow from it. Set must reset the mark
 * count before Read, since marks are only appended here. Line and X stay unset until BreakLines
 * places the marks.
 */
using System.Globalization;

namespace Lantern;

// Parses a text with tags into characters with their font, size and colour.
public sealed partial class TextLayout
{
    /// <summary>
    /// CanBreakAfter allows breaks at ' ' but not at this character, and AddPass draws nothing for
    /// it.
    /// </summary>
    private const char NoBreakSpace = '\u00A0';

    /// <summary>Superscript letters, as in "16ᵗʰ". Fonts lack them, so normal letters are drawn smaller and higher.</summary>
    private const string Raised = "ᵗʰˢⁿᵈʳᵉ", RaisedAs = "thsndre";

    private static readonly Color linkInk = new(0.2f, 0.42f, 0.66f, 1);

    /// <summary>
    /// Marks refer to these by index, so the list is cleared only when a new text is read.
    /// </summary>
    private readonly List<string> links = [];
    /// <summary>
    /// Add tries common before the mark's own font and writer after it.
    /// </summary>
    private FontAsset? writer, common;
    private bool isJapanese;

    /// <summary>The format of a character, as set by the tags before it.</summary>
    private struct Manner
    {
        internal FontAsset Font;
        /// <summary>
        /// DigitWidth is a share of the font size; 0 leaves digits at their natural width.
        /// </summary>
        internal float Size, DigitWidth;
        internal uint Color;
        internal int Link;
        internal bool IsBound;
    }

    private void Read(ReadOnlySpan<char> text, float fontSize, bool isRich)
    {
        FontAsset font = Assets.Load<FontAsset>(style.FontName)!;
        links.Clear();
        writer = Writer ?? font.CjkFallbackFor(text);
        // Cyrillic, Chinese, Japanese and Korean letters share their font with the text's digits, which would look too bold in the style's.
        common = font.CyrillicWriterOf(text) ?? (Writer == null ? writer : null);
        isJapanese = false;
        var manner = new Manner { Font = font, Size = fontSize, Color = style.Fill.Packed, Link = -1 };
        for (int i = 0; i < text.Length; i++)
        {
            char c = text[i];
            // The length counts from '<' to '>', so "<>" stays text. For "<b>" it is 2: the index
            // moves to '>' and the loop steps past it. If ReadTag refuses the tag, its characters
            // are printed as they are.
            if (isRich && c == '<' && text[i..].IndexOf('>') is > 1 and var length
                && ReadTag(text.Slice(i + 1, length - 1), font, fontSize, ref manner))
                i += length;
            else if (c == '\u202F')
                Add(NoBreakSpace, manner);
            else if (c != '\r')
                Add(char.IsHighSurrogate(c) && i + 1 < text.Length && char.IsLowSurrogate(text[i + 1])
                    ? char.ConvertToUtf32(c, text[++i])
                    : c, manner);
        }
    }

    private void Add(int character, in Manner manner)
    {
        float size = manner.Size, rise = 0;
        // The range check comes first so that the cast can't truncate a larger code point into a
        // false match. At size 30, a raised "t" becomes a normal one of size 18.6, lifted by 9.
        if (character >= 0x2B0 && character < 0x2100 && Raised.IndexOf((char)character) is >= 0 and var index)
            (character, size, rise) = (RaisedAs[index], size * 0.62f, size * 0.3f);
        // One hiragana letter switches the whole text to the Japanese phrase rules in
        // IsBetweenPhrases.
        isJapanese |= character is >= 'ぁ' and <= 'ん';
        // No font has a glyph for a line break: searching for one would load all fallback fonts.
        FontAsset font = character == '\n' ? manner.Font
            : common?.GlyphOf(character) > 0 ? common
            : manner.Font.GlyphOf(character) != 0 ? manner.Font
            : writer?.GlyphOf(character) > 0 ? writer
            : manner.Font.FontFor(character);
        ref Mark mark = ref NewMark();
        mark = new Mark
        {
            Character = character,
            Font = font,
            Size = size,
            Rise = rise,
            Color = manner.Color,
            Link = manner.Link,
            IsBound = manner.IsBound
        };
        if (character == '\n')
            return;
        float width = font.AdvanceOf(character);
        if (manner.DigitWidth > 0 && character is >= '0' and <= '9')
        {
            // Centres the digit in a fixed cell, without spacing: at size 30, a cell of 0.6 and a
            // digit of 0.4 give an advance of 18 and a shift of 3.
            mark.Advance = manner.DigitWidth * mark.Size;
            mark.Shift = (manner.DigitWidth - width) / 2 * mark.Size;
            return;
        }
        mark.Advance = (width + style.Spacing) * mark.Size;
        // The new mark is already counted, so the previous one is at markCount - 2. Kerning
        // changes that one's advance, and only applies between glyphs of the same font and size.
        if (markCount > 1 && marks[markCount - 2] is { Sprite: null } before && before.Font == font && before.Size == mark.Size
            && before.Shift == 0)
            marks[markCount - 2].Advance += font.Kerning(before.Character, character) * mark.Size;
    }

    /// <summary>
    /// Returns false for an unknown tag. Tags don't nest: a closing tag restores the text's base
    /// format, not the one before the opening tag.
    /// </summary>
    private bool ReadTag(ReadOnlySpan<char> tag, FontAsset font, float fontSize, ref Manner manner)
    {
        int equals = tag.IndexOf('=');
        ReadOnlySpan<char> name = equals < 0 ? tag : tag[..equals], value = equals < 0 ? default : tag[(equals + 1)..].Trim('"');
        switch (name)
        {
            // An unreadable colour keeps the current one, but the tag is still swallowed.
            case "color": manner.Color = Color.TryParse(value, out Color parsed) ? parsed.Packed : manner.Color; return true;
            case "/color": manner.Color = style.Fill.Packed; return true;
            // Relative sizes start from the base size, so they don't add up: at 30, "+4" twice
            // gives 34.
            case "size": manner.Size = ReadSize(value, fontSize); return true;
            case "/size": manner.Size = fontSize; return true;
            case "b": manner.Font = font.Bold; return true;
            case "/b": manner.Font = font; return true;
            case "mspace": manner.DigitWidth = ReadNumber(value.TrimEnd("em")); return true;
            case "/mspace": manner.DigitWidth = 0; return true;
            case "nobr": manner.IsBound = true; return true;
            case "/nobr": manner.IsBound = false; return true;
            case "link":
                links.Add(value.ToString());
                (manner.Link, manner.Color) = (links.Count - 1, linkInk.Packed);
                return true;
            case "/link": (manner.Link, manner.Color) = (-1, style.Fill.Packed); return true;
            case "br": Add('\n', manner); return true;
            case "sprite":
                // A sprite counts as one character. White keeps its own colours, and the advance
                // leaves a little room, as AddSprite scales its longer side to 1.05 times the
                // size.
                NewMark() = new Mark
                {
                    Character = 0xFFFC,
                    Font = font,
                    Sprite = Assets.Load<Sprite>(value.ToString()),
                    Size = manner.Size,
                    Color = uint.MaxValue,
                    Link = manner.Link,
                    Advance = manner.Size * 1.1f,
                    IsBound = manner.IsBound,
                };
                return true;
            default: return false;
        }
    }

    /// <summary>Reads a font size: "31", "+4", "-4" or "120%".</summary>
    private static float ReadSize(ReadOnlySpan<char> value, float fontSize) => Math.Max(1, value switch
    {
        [.. var part, '%'] => fontSize * ReadNumber(part) / 100,
        ['+' or '-', ..] => fontSize + ReadNumber(value),
        _ => ReadNumber(value),
    });

    /// <summary>
    /// Unreadable input gives 0, which ReadSize raises to 1 and which turns fixed digit widths off.
    /// The decimal separator is a point in every system language.
    /// </summary>
    private static float ReadNumber(ReadOnlySpan<char> value) =>
        float.TryParse(value, CultureInfo.InvariantCulture, out float number) ? number : 0;
}
