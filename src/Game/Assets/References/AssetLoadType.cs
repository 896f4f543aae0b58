namespace Tolvane;

/// <summary>Where a named asset comes from.</summary>
public enum AssetLoadType
{
    /// <summary>From nowhere: nothing is named.</summary>
    Standard = 0,

    /// <summary>From the files of the game, by its path.</summary>
    Resources = 1,

    /// <summary>From a pack, which may leave memory and may be fetched.</summary>
    AssetBundle = 2,
}
