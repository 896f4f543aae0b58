using System.Text.RegularExpressions;
using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>The packs offered by the backend, and patterns that decide when each is downloaded.</summary>
public class TolAssetBundleManifest
{
    private static readonly TimeSpan longestMatch = TimeSpan.FromMilliseconds(100);

    public Dictionary<string, uint> crcs = [];
    public Dictionary<string, string> checksums = [];
    public Dictionary<string, int> filesizesKB = [];

    /// <summary>Patterns of the packs that are always downloaded before the game starts.</summary>
    public string[] initialRequiredPatterns = [];

    /// <summary>
    /// Patterns that set the order of the downloads: packs that match the first pattern are downloaded first, packs that match none come
    /// last.
    /// </summary>
    public string[] initialPriorityPatterns = [];

    /// <summary>Patterns of the packs that are downloaded only when one of their sprites is needed.</summary>
    public string[] ignoreBlackListPatterns = [];

    /// <summary>Patterns of the packs that are downloaded in the background once the player reaches a garden (prestige level).</summary>
    public Dictionary<int, List<string>> initialBlackListPatternsByPrestigeLvl = [];

    /// <summary>Sorts each pack into exactly one list. Packs that match no pattern are downloaded before the game starts.</summary>
    public void GetDownloadList(out List<string> initialDownloadList, out Dictionary<int, List<string>> backgroundDownloadByPrestigeLvl,
        out List<string> ignoreDownloadList)
    {
        (initialDownloadList, backgroundDownloadByPrestigeLvl, ignoreDownloadList) = ([], [], []);
        Regex[] required = Read(initialRequiredPatterns), ignored = Read(ignoreBlackListPatterns);
        (int Garden, Regex[] Patterns)[] later = [.. initialBlackListPatternsByPrestigeLvl.Select(static l => (l.Key, Read(l.Value)))];
        Regex[][] first = [.. Read(initialPriorityPatterns).Select(static p => new[] { p })];
        foreach (string file in checksums.Keys.OrderBy(f => Array.FindIndex(first, p => Matches(f, p)) is >= 0 and var place
            ? place
            : first.Length))
        {
            if (Matches(file, required))
                initialDownloadList.Add(file);
            else if (Matches(file, ignored))
                ignoreDownloadList.Add(file);
            else if (Array.Find(later, l => Matches(file, l.Patterns)) is { Patterns: not null } found)
                (backgroundDownloadByPrestigeLvl.TryGetValue(found.Garden, out List<string>? files)
                    ? files
                    : backgroundDownloadByPrestigeLvl[found.Garden] = []).Add(file);
            else
                initialDownloadList.Add(file);
        }
    }

    /// <summary>Returns the total size in KB of the files that are missing or outdated on this machine.</summary>
    public long GetTotalDownloadSize(IEnumerable<string> files) =>
        files.Where(file => TolAssetBundleDownloadSubManager.instance?.StateOf(file) is not { } state
            || state.status == TolFileDownloadStatus.Downloading || state.checksum != checksums.GetValueOrDefault(file)).Sum(GetFileSize);

    /// <summary>Returns the checksum of a file at the backend, which is a pack or an archive of packs; null if unknown.</summary>
    public string? GetAssetBundleCheckSumsCompressed(string file) =>
        checksums.GetValueOrDefault(file) is { Length: > 0 } checksum ? checksum : null;

    public long GetFileSize(string file) => filesizesKB.GetValueOrDefault(file);

    /// <summary>Compiles the patterns. An invalid one is logged and ignored, so that the game still starts.</summary>
    private static Regex[] Read(IEnumerable<string> patterns)
    {
        var read = new List<Regex>();
        foreach (string pattern in patterns)
        {
            try { read.Add(new Regex(pattern, RegexOptions.None, longestMatch)); }
            catch (ArgumentException e) { Log.Error($"[TolAssetBundleManifest] The pattern \"{pattern}\" can't be used: {e.Message}"); }
        }
        return [.. read];
    }

    private static bool Matches(string file, Regex[] patterns)
    {
        try
        {
            return Array.Exists(patterns, p => p.IsMatch(file));
        }
        catch (RegexMatchTimeoutException e)
        {
            Log.Error($"[TolAssetBundleManifest] The pattern \"{e.Pattern}\" takes too long.");
            return false;
        }
    }
}
