/*
 * Adds sprite notation to the generic reference: "path@colouring" outside a pack,
 * "pack|asset|variant" inside one. The properties store nothing themselves; they parse the
 * inherited path, and setting one part rebuilds the whole string.
 */
using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>A reference to a sprite.</summary>
public class TolAssetSprite : TolAssetObject<Sprite>
{
    public TolAssetSprite() { }

    public TolAssetSprite(string path) : base(path) { }

    /// <summary>
    /// Without a variant the asset's name is repeated: ("b", "a", null) gives the path "b|a|a",
    /// which equals "b|a" in comparisons.
    /// </summary>
    public TolAssetSprite(string bundleName, string assetName, string? subAssetName) =>
        Set(AssetLoadType.AssetBundle, bundleName, assetName, string.IsNullOrEmpty(subAssetName) ? assetName : subAssetName);

    public TolAssetSprite(AssetData data) : this(data.bundleName ?? "", data.assetName ?? "", data.subAssetName) { }

    public TolAssetSprite(AssetLoadType loadType, params string[] paths) : base(loadType, paths) { }

    public TolAssetSprite(Sprite sprite) => asset = sprite;

    public TolAssetSprite(TolAssetSprite other) => CopyFrom(other);

    public string? spriteResourcePath
    {
        get => resourcePath?.Split('@')[0];
        // Carries an existing colouring over: with "x@red", setting "y" gives "y@red".
        set => resourcePath = spriteResourceSubPath is { } colouring ? $"{value}@{colouring}" : value;
    }

    /// <summary>The name of the sprite's colour variant, which follows "@" in the path; null if there is none.</summary>
    public string? spriteResourceSubPath
    {
        // Needs exactly one "@"; a path with two, or one in a pack, yields null.
        get => resourcePath?.Split('@') is [_, var colouring] ? colouring : null;
        set => resourcePath = string.IsNullOrEmpty(value) ? spriteResourcePath : $"{spriteResourcePath}@{value}";
    }

    public string? spriteBundleName { get => assetBundleName; set => assetBundleName = value; }

    public string? spriteAssetName { get => assetName; set => assetName = value; }

    public string? spriteSubassetName { get => Part; set => Part = value; }

    /// <summary>
    /// Copies emptyType too, because assetType depends on it while the path is empty.
    /// </summary>
    public void CopyFrom(TolAssetSprite other) => (path, asset, emptyType) = (other.path, other.asset, other.emptyType);

    public Sprite? GetSprite() => GetAsset();

    /// <summary>Does nothing: the reference doesn't keep the sprite loaded.</summary>
    public void UnloadSprite(Sprite? toUnload) { }
}
