/*
 * Narrows the generic asset reference to fonts; parsing the path and finding the asset stay in the
 * base class.
 */
using Lantern;

namespace Tolvane;

/// <summary>A reference to a font.</summary>
public class TolAssetFontTMPro : TolAssetObject<FontAsset>
{
    public TolAssetFontTMPro() { }

    public TolAssetFontTMPro(string path) : base(path) { }

    public TolAssetFontTMPro(AssetLoadType loadType, params string[] paths) : base(loadType, paths) { }

    public FontAsset? GetFont() => GetAsset();
}
