using HarfBuzzSharp;
using SkiaSharp;

namespace Lantern;

/// <summary>A font file, with others to ask for characters that it lacks. The list can change while the game runs.</summary>
public sealed class FontAsset : EngineObject
{
    private readonly Dictionary<(int, int), float> kerning = [];
    private readonly Dictionary<int, ushort> glyphs = [];
    private readonly HarfBuzzSharp.Font shaper;
    private readonly HarfBuzzSharp.Buffer buffer = new();
    private readonly float shaperUnits;
    private readonly SKFont plainFont;

    private FontAsset(string name, string file)
    {
        Name = name;
        Typeface = SKTypeface.FromFile(file) ?? throw new InvalidOperationException($"{file} is not a font");
        plainFont = new SKFont(Typeface);
        using Blob blob = Blob.FromFile(file);
        using var face = new Face(blob, 0);
        shaper = new HarfBuzzSharp.Font(face);
        shaperUnits = face.UnitsPerEm;
        shaper.SetScale((int)shaperUnits, (int)shaperUnits);
    }

    public SKTypeface Typeface { get; }

    /// <summary>Asked in order for what this font can't write.</summary>
    public List<FontAsset> Fallbacks { get; } = [];

    /// <summary>Makes the files of a folder loadable by name.</summary>
    public static void Open(string folder) => Assets.Register(
        name => File.Exists(Path.Combine(folder, name + ".ttf")) ? new FontAsset(name, Path.Combine(folder, name + ".ttf")) : null,
        exists: name => File.Exists(Path.Combine(folder, name + ".ttf")));

    /// <summary>The font that can write the character: this one, a fall-back, or this one with its empty box.</summary>
    public FontAsset FontFor(int character)
    {
        if (GlyphOf(character) != 0)
            return this;
        foreach (FontAsset fallback in Fallbacks)
            if (fallback.GlyphOf(character) != 0)
                return fallback;
        return this;
    }

    internal ushort GlyphOf(int character)
    {
        if (!glyphs.TryGetValue(character, out ushort glyph))
            glyphs[character] = glyph = plainFont.GetGlyph(character);
        return glyph;
    }

    /// <summary>How much closer two characters stand than their widths say, for a font of size 1.</summary>
    internal float Kerning(int left, int right)
    {
        if (kerning.TryGetValue((left, right), out float value))
            return value;
        float together = Measure(left, right), apart = Measure(left, -1) + Measure(right, -1);
        return kerning[(left, right)] = (together - apart) / shaperUnits;
    }

    private float Measure(int first, int second)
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
