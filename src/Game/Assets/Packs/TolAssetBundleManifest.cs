using System.Text.RegularExpressions;

namespace Tolvane;

/// <summary>Which packs of art the backend has, and which of them the game wants before it begins.</summary>
public class TolAssetBundleManifest
{
    /// <summary>What the packs' addresses begin with, below the backend's own.</summary>
    public const string Folder = "assetbundles/";

    private const int LongestMatchMs = 100;

    public Dictionary<string, string> checksums = [];
    public Dictionary<string, int> filesizesKB = [];

    /// <summary>Wanted in any case.</summary>
    public string[] initialRequiredPatterns = [];

    /// <summary>Never fetched ahead.</summary>
    public string[] ignoreBlackListPatterns = [];

    /// <summary>Fetched beside the game, once the player has come that far.</summary>
    public Dictionary<int, List<string>> initialBlackListPatternsByPrestigeLvl = [];

    /// <summary>Each pack in exactly one list; what no pattern speaks of is wanted before the start.</summary>
    public void GetDownloadList(out List<string> initialDownloadList, out Dictionary<int, List<string>> backgroundDownloadByPrestigeLvl, out List<string> ignoreDownloadList)
    {
        (initialDownloadList, backgroundDownloadByPrestigeLvl, ignoreDownloadList) = ([], [], []);
        foreach (string file in checksums.Keys)
        {
            if (Matches(file, initialRequiredPatterns))
                initialDownloadList.Add(file);
            else if (Matches(file, ignoreBlackListPatterns))
                ignoreDownloadList.Add(file);
            else if (initialBlackListPatternsByPrestigeLvl.FirstOrDefault(l => Matches(file, l.Value)) is { Value: not null } later)
                (backgroundDownloadByPrestigeLvl.TryGetValue(later.Key, out List<string>? files) ? files : backgroundDownloadByPrestigeLvl[later.Key] = []).Add(file);
            else
                initialDownloadList.Add(file);
        }
    }

    public long GetFileSize(string file) => filesizesKB.GetValueOrDefault(file);

    private static bool Matches(string file, IEnumerable<string> patterns) => patterns.Any(p => Regex.IsMatch(file, p, RegexOptions.None, TimeSpan.FromMilliseconds(LongestMatchMs)));
}
