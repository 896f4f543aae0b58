using System.Text;
using HarfBuzzSharp;
using SkiaSharp;

namespace Lantern;

/// <summary>
/// A font file, with fallback fonts for characters that it lacks. The list of fallback fonts can change while the game runs.
/// </summary>
public sealed class FontAsset : EngineObject
{
    /// <summary>
    /// The font size at which widths are measured. Widths at other sizes are scaled from it, so that a word is equally wide on every
    /// screen.
    /// </summary>
    private const float MeasuredSize = 256;

    private readonly Dictionary<long, float> kerning = [];
    private readonly Dictionary<int, (ushort Number, float Advance)> glyphs = [];
    private readonly HarfBuzzSharp.Font shaper;
    private readonly HarfBuzzSharp.Buffer buffer = new();
    private readonly float shaperUnits;
    private readonly SKFont plainFont;
    private FontAsset? bold;

    private FontAsset(string name, string file)
    {
        Name = name;
        Typeface = SKTypeface.FromFile(file) ?? throw new InvalidOperationException($"{file} is not a font");
        plainFont = new SKFont(Typeface, MeasuredSize) { Hinting = SKFontHinting.None, Subpixel = true };
        using Blob blob = Blob.FromFile(file);
        using var face = new Face(blob, 0);
        shaper = new HarfBuzzSharp.Font(face);
        shaperUnits = face.UnitsPerEm;
        shaper.SetScale((int)shaperUnits, (int)shaperUnits);
    }

    public SKTypeface Typeface { get; }

    /// <summary>Raised for each font when it is loaded, so that its fallbacks can be set before it is used.</summary>
    public static event Action<FontAsset>? Loaded;

    /// <summary>
    /// The names of the fallback fonts, in the order in which they are tried. Each is loaded only when it is tried: some are large.
    /// </summary>
    public string[] Fallbacks { get; set; } = [];

    /// <summary>The bold face of the same family, such as "Fredoka-Bold" for "Fredoka-Medium"; this font itself if there is none.</summary>
    public FontAsset Bold
    {
        get
        {
            if (bold != null)
                return bold;
            string name = Name.Split('-')[0] + "-Bold";
            return bold = Assets.Exists(typeof(FontAsset), name) ? Assets.Load<FontAsset>(name)! : this;
        }
    }

    /// <summary>Makes the fonts of a folder loadable by name.</summary>
    public static void Open(string folder) => Assets.Register(
        name =>
        {
            if (!File.Exists(Path.Combine(folder, name + ".ttf")))
                return null;
            var font = new FontAsset(name, Path.Combine(folder, name + ".ttf"));
            Loaded?.Invoke(font);
            return font;
        },
        exists: name => File.Exists(Path.Combine(folder, name + ".ttf")));

    /// <summary>
    /// Returns the font for a character: this one, or the first fallback that has it. If none has it, this one, which shows an empty box.
    /// </summary>
    public FontAsset FontFor(int character)
    {
        if (GlyphOf(character) != 0)
            return this;
        foreach (string name in Fallbacks)
            if (Assets.Load<FontAsset>(name) is { } fallback && fallback.GlyphOf(character) != 0)
                return fallback;
        return this;
    }

    /// <summary>Whether this font or a fallback has the character. Right-to-left scripts are not supported.</summary>
    public bool CanWrite(Rune character) => !IsRightToLeft(character.Value) && FontFor(character.Value).GlyphOf(character.Value) != 0;

    private static bool IsRightToLeft(int character) =>
        character is >= 0x590 and < 0x900 or >= 0xFB1D and < 0xFE00 or >= 0xFE70 and < 0xFEFF or >= 0x10800 and < 0x11000 or >= 0x1E800
            and < 0x1F000;

    /// <summary>
    /// Returns the first fallback that has all Chinese, Japanese and Korean characters of a text, so that it isn't mixed from several
    /// fonts; null if the text has none of them, or no font has them all.
    /// </summary>
    internal FontAsset? CjkFallbackFor(ReadOnlySpan<char> text)
    {
        const char FirstIdeograph = '\u2E80';
        bool hasIdeographs = false;
        foreach (char c in text)
            hasIdeographs |= c >= FirstIdeograph;
        if (!hasIdeographs)
            return null;
        foreach (string name in Fallbacks)
        {
            FontAsset? fallback = Assets.Load<FontAsset>(name);
            bool canWrite = fallback != null;
            foreach (char c in text)
                canWrite = canWrite && (c < FirstIdeograph || fallback!.GlyphOf(c) != 0);
            if (canWrite)
                return fallback;
        }
        return null;
    }

    /// <summary>
    /// Returns the font for a text's Cyrillic letters; null if the text has none. The caller also uses it for every other character that
    /// it has: in the text's own font, digits and punctuation would look bolder or thinner than the letters.
    /// </summary>
    internal FontAsset? CyrillicWriterOf(ReadOnlySpan<char> text)
    {
        foreach (char c in text)
            if (c is >= '\u0400' and <= '\u052F')
                return FontFor(c);
        return null;
    }

    internal ushort GlyphOf(int character) => Measure(character).Number;

    /// <summary>Returns the advance width of a character (the distance to the next one), for a font of size 1.</summary>
    internal float AdvanceOf(int character) => Measure(character).Advance;

    private (ushort Number, float Advance) Measure(int character)
    {
        if (!glyphs.TryGetValue(character, out (ushort Number, float Advance) glyph))
        {
            ushort number = plainFont.GetGlyph(character);
            glyphs[character] = glyph = (number, plainFont.GetGlyphWidths([number])[0] / MeasuredSize);
        }
        return glyph;
    }

    /// <summary>
    /// Returns the kerning of two characters, for a font of size 1: negative if they stand closer than their widths say. Spaces have no
    /// kerning, or words would run together.
    /// </summary>
    internal float Kerning(int left, int right)
    {
        if (left <= char.MaxValue && char.IsWhiteSpace((char)left) || right <= char.MaxValue && char.IsWhiteSpace((char)right))
            return 0;
        long pair = (long)left << 32 | (uint)right;
        if (kerning.TryGetValue(pair, out float value))
            return value;
        float together = Shape(left, right), apart = Shape(left, -1) + Shape(right, -1);
        return kerning[pair] = (together - apart) / shaperUnits;
    }

    private float Shape(int first, int second)
    {
        buffer.ClearContents();
        buffer.AddUtf16(second < 0 ? char.ConvertFromUtf32(first) : char.ConvertFromUtf32(first) + char.ConvertFromUtf32(second));
        buffer.GuessSegmentProperties();
        shaper.Shape(buffer);
        float width = 0;
        foreach (GlyphPosition position in buffer.GlyphPositions)
            width += position.XAdvance;
        return width;
    }
}
