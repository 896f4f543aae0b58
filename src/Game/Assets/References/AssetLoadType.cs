namespace Tolvane;

/// <summary>How an asset is referenced.</summary>
public enum AssetLoadType
{
    /// <summary>The default: the reference has neither a path nor a pack.</summary>
    Standard = 0,

    /// <summary>The asset is referenced by its path in the game's files.</summary>
    Resources = 1,

    /// <summary>The asset is referenced by pack and name. The pack may have to be downloaded first, and can be unloaded.</summary>
    AssetBundle = 2,
}
