using Lantern;

namespace Tolvane;

/// <summary>
/// Gives each font that is loaded those that write what it can't. The same character looks different in Japan and in China, so the
/// font of the present language is asked first; the others still write names and the list of languages.
/// </summary>
public class LocalizationSubManager : MetaSubManager
{
    /// <summary>Fonts to look in for letters that the fonts of a style lack: the style of "Fredoka-Bold" is "Bold".</summary>
    public struct FallbackFontsData
    {
        public string styleName;
        public TolAssetFontTMPro[] fallbackFonts;
    }

    private static readonly List<FontAsset> loadedFontAssets_ = [];

    /// <summary>Fonts are needed before there are services, and without any in the gallery.</summary>
    internal static void Open()
    {
        FontAsset.Loaded -= OnFontLoaded;
        FontAsset.Loaded += OnFontLoaded;
        TermTable.Changed -= GiveFallbacks;
        TermTable.Changed += GiveFallbacks;
    }

    /// <summary>Static data may name other fonts than the game came with.</summary>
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
