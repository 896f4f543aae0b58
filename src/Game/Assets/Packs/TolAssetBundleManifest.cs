using System.Text.RegularExpressions;
using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>Which packs the backend has, and which of them the game wants before it begins.</summary>
public class TolAssetBundleManifest
{
    private static readonly TimeSpan longestMatch = TimeSpan.FromMilliseconds(100);

    public Dictionary<string, uint> crcs = [];
    public Dictionary<string, string> checksums = [];
    public Dictionary<string, int> filesizesKB = [];

    /// <summary>Wanted in any case.</summary>
    public string[] initialRequiredPatterns = [];

    /// <summary>Fetched first, in this order; the others follow as they are listed.</summary>
    public string[] initialPriorityPatterns = [];

    /// <summary>Never fetched ahead.</summary>
    public string[] ignoreBlackListPatterns = [];

    /// <summary>Fetched beside the game, once the player has come that far.</summary>
    public Dictionary<int, List<string>> initialBlackListPatternsByPrestigeLvl = [];

    /// <summary>Each pack in exactly one list; what no pattern speaks of is wanted before the start.</summary>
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

    /// <summary>In KB, what of these files has not come yet. One that came damaged counts as here.</summary>
    public long GetTotalDownloadSize(IEnumerable<string> files) =>
        files.Where(file => TolAssetBundleDownloadSubManager.instance?.StateOf(file) is not { } state
            || state.status == TolFileDownloadStatus.Downloading || state.checksum != checksums.GetValueOrDefault(file)).Sum(GetFileSize);

    /// <summary>The checksum of a file as it is fetched; null where none is known.</summary>
    public string? GetAssetBundleCheckSumsCompressed(string file) =>
        checksums.GetValueOrDefault(file) is { Length: > 0 } checksum ? checksum : null;

    public long GetFileSize(string file) => filesizesKB.GetValueOrDefault(file);

    /// <summary>A pattern that can't be read is left out: a start must not end at it.</summary>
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
