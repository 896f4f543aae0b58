namespace Tolvane;

/// <summary>Fonts to look in for letters that the font of a style lacks.</summary>
public struct FallbackFontsData
{
    public string styleName;
    public TolAssetFontTMPro[] fallbackFonts;
}
