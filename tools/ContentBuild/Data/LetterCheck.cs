using System.Text;
using SkiaSharp;
using Tolvane;

namespace Merrowdale.ContentBuild.Data;

/// <summary>Finds letters that the fonts of a language can't write: the large ones are cut down to what is in common use.</summary>
internal sealed class LetterCheck(string source, string language) : IDisposable
{
    private readonly SKFont[] fonts = [.. new[] { "Fredoka-Medium", LanguageManager.GetFontName(language) }.Select(name => new SKFont(SKTypeface.FromFile(Path.Combine(source, "fonts", name + ".ttf"))))];

    internal string? FindFault(string text)
    {
        string missing = string.Concat(text.EnumerateRunes().Where(rune => rune.Value >= ' ' && !fonts.Any(font => font.ContainsGlyph(rune.Value))).Distinct());
        return missing == "" ? null : $"{LanguageManager.GetFontName(language)} can't write \"{missing}\"";
    }

    public void Dispose()
    {
        foreach (SKFont font in fonts)
            font.Dispose();
    }
}
