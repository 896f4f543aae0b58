using Tolvane.AssetBundle;

namespace Tolvane.Networking.Downloader;

/// <summary>The checksums of all files that the backend offers to clients, by file name without a folder.</summary>
public class TolFileManifest
{
    /// <summary>Name of the manifest that the content build writes beside the packs.</summary>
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

    /// <summary>
    /// Whether the files are made for this version of the game. Files for any other version, even a newer one, are not used.
    /// </summary>
    public bool IsForThisGame => buildVersion == BundleVersionSubManager.GetBundleVersion();

    /// <summary>Replaces the entries by the files shipped with the game, so that nothing is downloaded.</summary>
    internal void KeepToShipped(IEnumerable<TolFileState> shipped)
    {
        assetBundleChecksum.Clear();
        gamedataChecksum = shipped.Where(static f => !TolFileState.IsPack(f.relativeUrl))
            .ToDictionary(static f => Path.GetFileName(f.relativeUrl), static f => f.checksum);
    }

    /// <summary>Returns the checksum of a file by its URL relative to the backend; null for one that is not listed.</summary>
    public string? GetChecksum(string relativeUrl)
    {
        string name = TolFileState.IsPack(relativeUrl)
            ? relativeUrl[TolAssetBundle.BackendURLFixed.Length..]
            : relativeUrl[(relativeUrl.LastIndexOf('/') + 1)..];
        return gamedataChecksum.GetValueOrDefault(name) ?? assetBundleChecksum.GetValueOrDefault(name);
    }

    /// <summary>Returns the part of the manifest about asset packs. File names that point outside their folder are left out.</summary>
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
