using Tolvane.AssetBundle;

namespace Tolvane.Networking.Downloader;

/// <summary>The checksums of every file that the backend has for clients, by bare file name.</summary>
public class TolFileManifest
{
    /// <summary>The content build's own manifest of the packs that it has made, beside them.</summary>
    public const string ShippedPacks = "manifest.json";

    /// <summary>The version of the game that the files are made for.</summary>
    public string buildVersion = "";

    public Dictionary<string, string> assetBundleChecksum = [];
    public Dictionary<string, uint> assetBundleCrcs = [];

    /// <summary>Sizes of the asset packs in kB.</summary>
    public Dictionary<string, int> fileLength = [];

    public Dictionary<string, string> gamedataChecksum = [];
    public string[] initialRequiredPatterns = [];
    public string[] ignoreBlackListPatterns = [];
    public string[] initialPriorityPatterns = [];
    public Dictionary<int, List<string>> initialBlackListPatternsByPrestigeLvl = [];

    /// <summary>Newer is not different: what belongs to another version of the game is none of ours.</summary>
    public bool IsForThisGame => buildVersion == BundleVersionSubManager.GetBundleVersion();

    /// <summary>Asks for nothing but what the game came with.</summary>
    internal void KeepToShipped(IEnumerable<TolFileState> shipped)
    {
        assetBundleChecksum.Clear();
        gamedataChecksum = shipped.Where(static f => !TolFileState.IsPack(f.relativeUrl))
            .ToDictionary(static f => Path.GetFileName(f.relativeUrl), static f => f.checksum);
    }

    /// <summary>The checksum of a file by its address below the backend's; null for one that is not listed.</summary>
    public string? GetChecksum(string relativeUrl)
    {
        string name = TolFileState.IsPack(relativeUrl)
            ? relativeUrl[TolAssetBundle.BackendURLFixed.Length..]
            : relativeUrl[(relativeUrl.LastIndexOf('/') + 1)..];
        return gamedataChecksum.GetValueOrDefault(name) ?? assetBundleChecksum.GetValueOrDefault(name);
    }

    /// <summary>The part that speaks of packs. A name that leads out of their folder is no pack.</summary>
    public TolAssetBundleManifest GetTolAssetBundleManifest() => new()
    {
        crcs = assetBundleCrcs,
        checksums = assetBundleChecksum.Where(static f => IsInside(f.Key)).ToDictionary(),
        filesizesKB = fileLength,
        initialRequiredPatterns = initialRequiredPatterns,
        ignoreBlackListPatterns = ignoreBlackListPatterns,
        initialPriorityPatterns = initialPriorityPatterns,
        initialBlackListPatternsByPrestigeLvl = initialBlackListPatternsByPrestigeLvl,
    };

    private static bool IsInside(string name)
    {
        bool isInside = !Path.IsPathRooted(name) && !name.Split('/', '\\').Contains("..");
        if (!isInside)
            TolDebug.LogError($"[TolFileManifest] There can't be a pack \"{name}\".");
        return isInside;
    }
}
