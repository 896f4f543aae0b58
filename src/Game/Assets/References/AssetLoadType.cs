namespace Tolvane;

/// <summary>How an asset is referenced.</summary>
public enum AssetLoadType
{
    /// <summary>The default: no asset is referenced.</summary>
    Standard = 0,

    /// <summary>By its path in the game's files.</summary>
    Resources = 1,

    /// <summary>By pack and name. A pack can be unloaded, and may have to be downloaded first.</summary>
    AssetBundle = 2,
}
