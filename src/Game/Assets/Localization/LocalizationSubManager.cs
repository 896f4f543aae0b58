using Lantern;

namespace Tolvane;

/// <summary>
/// Sets the fallback fonts of each loaded font. Some characters look different in Japanese and Chinese, so the font of the current language
/// comes first. The fonts of other languages are needed for players' names and the list of languages.
/// </summary>
public class LocalizationSubManager : MetaSubManager
{
    /// <summary>The fallback fonts of a font style, which is the last part of a font's name: "Bold" for "Fredoka-Bold".</summary>
    public struct FallbackFontsData
    {
        public string styleName;
        public TolAssetFontTMPro[] fallbackFonts;
    }

    private static readonly List<FontAsset> loadedFontAssets_ = [];

    /// <summary>
    /// Subscribes to the events after which fallback fonts must be set: a font was loaded, or the language has changed. Called before the
    /// services exist, because fonts are needed earlier, and tools run without services.
    /// </summary>
    internal static void Open()
    {
        FontAsset.Loaded -= OnFontLoaded;
        FontAsset.Loaded += OnFontLoaded;
        TermTable.Changed -= GiveFallbacks;
        TermTable.Changed += GiveFallbacks;
    }

    /// <summary>Sets the fallback fonts again, because the static data that lists them has been loaded by now.</summary>
    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        GiveFallbacks();
        base.OnInit(root, db);
    }

    private static void OnFontLoaded(FontAsset loadedFontAsset)
    {
        loadedFontAssets_.Add(loadedFontAsset);
        GiveFallbacks(loadedFontAsset);
    }

    private static void GiveFallbacks() => loadedFontAssets_.ForEach(GiveFallbacks);

    private static void GiveFallbacks(FontAsset font)
    {
        string style = font.Name[(font.Name.IndexOf('-') + 1)..], first = LanguageManager.GetFontName(TermTable.CurrentLanguage);
        if (Array.Find((LoadedData.Find<MetaSettingsModel>()?.data ?? new MetaSettings()).fallbackFontsData,
            f => f.styleName == style).fallbackFonts is { } fonts)
            font.Fallbacks = [.. fonts.Select(static f => f.path).OrderByDescending(name => name == first)];
    }
}
