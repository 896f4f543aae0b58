using System.Collections.Concurrent;
using System.Numerics;

namespace Lantern;

/// <summary>
/// A character drawn at one size: its place in the atlas, and the area that it covers, relative to its origin on the baseline.
/// </summary>
internal sealed record Glyph(Texture Page, Vector2 UvMin, Vector2 UvMax, Rect Area)
{
    internal bool IsEmpty => Area.Width <= 0;
}

/// <summary>The glyphs of a font at one size, in pixels, and one outline width, in quarters of a pixel.</summary>
internal sealed class GlyphSet(FontAsset font, int pixels, int outline)
{
    /// <summary>
    /// The characters that occur in numbers. As soon as one digit is needed, all of these are drawn in advance: numbers such as prices
    /// change, so the others will be needed soon.
    /// </summary>
    private const string Counting = "0123456789.,%KMBTabc";

    private readonly Glyph?[] latin = new Glyph?[256];
    private readonly Dictionary<int, Glyph> others = [];

    /// <summary>Glyphs that a background thread has drawn and that are not yet in the atlas.</summary>
    private readonly ConcurrentDictionary<int, GlyphPicture> ahead = [];
    private bool isCounting;

    internal Glyph Find(int character)
    {
        if (character < latin.Length)
            return latin[character] ??= Draw(character);
        if (!others.TryGetValue(character, out Glyph? glyph))
            others[character] = glyph = Draw(character);
        return glyph;
    }

    internal bool Is(FontAsset otherFont, int otherPixels, int otherOutline) =>
        font == otherFont && pixels == otherPixels && outline == otherOutline;

    private Glyph Draw(int character)
    {
        if (!isCounting && character is >= '0' and <= '9')
            DrawNumbersAhead();
        return GlyphAtlas.Place(ahead.TryRemove(character, out GlyphPicture? picture)
            ? picture
            : GlyphPicture.Draw(font.Typeface, font.GlyphOf(character), pixels, outline));
    }

    /// <summary>
    /// Draws the characters of numbers on a background thread. Any that is needed before it is ready is drawn immediately.
    /// </summary>
    private void DrawNumbersAhead()
    {
        isCounting = true;
        // The font's glyph lookup is not thread-safe, so look up the glyphs before the task starts.
        (char Character, ushort Number)[] missing = [.. Counting.Where(c => latin[c] == null).Select(c => (c, font.GlyphOf(c)))];
        Task.Run(() =>
        {
            foreach ((char character, ushort number) in missing)
                ahead[character] = GlyphPicture.Draw(font.Typeface, number, pixels, outline);
        });
    }
}

/// <summary>Characters drawn once for each font, size and outline, side by side on shared textures.</summary>
internal static class GlyphAtlas
{
    private const int PageSize = 1024, Gap = 2;

    private static readonly Dictionary<(FontAsset, int, int), GlyphSet> sets = [];
    private static readonly List<Texture> pages = [];
    private static int x = Gap, y = Gap, rowHeight;

    internal static GlyphSet SetOf(FontAsset font, int pixels, int outline)
    {
        if (!sets.TryGetValue((font, pixels, outline), out GlyphSet? set))
            sets[(font, pixels, outline)] = set = new GlyphSet(font, pixels, outline);
        return set;
    }

    /// <summary>Adds a drawn character to the atlas.</summary>
    internal static Glyph Place(GlyphPicture picture)
    {
        (int width, int height) = (picture.Width, picture.Height);
        if (width == 0)
            return new Glyph(PageWithRoom(1, 1), default, default, default);
        Texture page = PageWithRoom(width, height);
        page.Upload(x, y, width, height, picture.ToPixels());
        var uvMin = new Vector2(x, y) / PageSize;
        var glyph = new Glyph(page, uvMin, uvMin + new Vector2(width, height) / PageSize,
            new Rect(picture.Left, -picture.Top - height, width, height));
        x += width + Gap;
        rowHeight = Math.Max(rowHeight, height);
        return glyph;
    }

    private static Texture PageWithRoom(int width, int height)
    {
        if (x + width + Gap > PageSize)
            (x, y, rowHeight) = (Gap, y + rowHeight + Gap, 0);
        if (pages.Count == 0 || y + height + Gap > PageSize)
        {
            pages.Add(new Texture($"glyphs{pages.Count}", PageSize, PageSize, new byte[PageSize * PageSize * 4], hasMipmaps: false));
            (x, y, rowHeight) = (Gap, Gap, 0);
        }
        return pages[^1];
    }
}
