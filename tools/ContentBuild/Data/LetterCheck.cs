using System.Text;
using SkiaSharp;

namespace Merrowdale.ContentBuild.Data;

/// <summary>
/// Finds characters that a language's fonts lack. Fonts for languages with thousands of characters contain only the common ones.
/// </summary>
internal sealed class LetterCheck(string source, string font) : IDisposable
{
    private readonly SKFont[] fonts = [
        .. new[] { "Fredoka-Medium", font }.Select(name => new SKFont(SKTypeface.FromFile(Path.Combine(source, "fonts", name + ".ttf"))))];

    internal string? FindFault(string text)
    {
        string missing = string.Concat(text.EnumerateRunes()
            .Where(rune => rune.Value >= ' ' && !fonts.Any(f => f.ContainsGlyph(rune.Value))).Distinct());
        return missing == "" ? null : $"{font} can't write \"{missing}\"";
    }

    public void Dispose()
    {
        foreach (SKFont opened in fonts)
            opened.Dispose();
    }
}
