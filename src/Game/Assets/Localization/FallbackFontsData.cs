namespace Tolvane;

/// <summary>Fonts to look in for letters that the fonts of a style lack: the style of "Fredoka-Bold" is "Bold".</summary>
public struct FallbackFontsData
{
    public string styleName;
    public TolAssetFontTMPro[] fallbackFonts;
}
