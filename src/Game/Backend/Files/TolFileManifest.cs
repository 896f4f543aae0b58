namespace Tolvane;

/// <summary>The checksums of every file that the backend has for clients, by bare file name.</summary>
public class TolFileManifest
{
    public Dictionary<string, string> assetBundleChecksum = [];
    public Dictionary<string, uint> assetBundleCrcs = [];

    /// <summary>Sizes of the asset packs in kB.</summary>
    public Dictionary<string, int> fileLength = [];

    public Dictionary<string, string> gamedataChecksum = [];
    public string[] initialRequiredPatterns = [];
    public string[] ignoreBlackListPatterns = [];
    public string[] initialPriorityPatterns = [];
    public Dictionary<int, List<string>> initialBlackListPatternsByPrestigeLvl = [];

    /// <summary>The checksum of a file by its address below the backend's; null for one that is not listed.</summary>
    public string? GetChecksum(string relativeUrl)
    {
        string name = relativeUrl[(relativeUrl.LastIndexOf('/') + 1)..];
        return gamedataChecksum.GetValueOrDefault(name) ?? assetBundleChecksum.GetValueOrDefault(name);
    }

    /// <summary>The part that speaks of packs of art.</summary>
    public TolAssetBundleManifest GetTolAssetBundleManifest() => new()
    {
        checksums = assetBundleChecksum, filesizesKB = fileLength, initialRequiredPatterns = initialRequiredPatterns, ignoreBlackListPatterns = ignoreBlackListPatterns,
        initialBlackListPatternsByPrestigeLvl = initialBlackListPatternsByPrestigeLvl,
    };
}
