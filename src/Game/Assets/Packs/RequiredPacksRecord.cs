using System.Text;

namespace Tolvane.AssetBundle;

/// <summary>Remembers which set of required packs was last complete, so that a start can tell at a glance whether it has changed.</summary>
internal static class RequiredPacksRecord
{
    private const string FileName = "RequiredDownloadsLastSuccessMD5.txt";

    private static string FetchedPath => Path.Combine(DataPath.persistentDataPath, FileName);

    /// <summary>The noted one, else the one that the game came with; null without either.</summary>
    internal static string? Read()
    {
        foreach (string path in new[] { FetchedPath, TolAssetBundle.BundleRootPathStream + FileName })
        {
            try
            {
                if (File.Exists(path))
                    return File.ReadAllText(path);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                TolDebug.LogWarning($"[RequiredPacksRecord] {e.Message}");
            }
        }
        return null;
    }

    internal static void Write(string digest) => SafeFile.TryWrite(FetchedPath, digest);

    /// <summary>The same for the same files in any order; empty for none.</summary>
    internal static string DigestOf(IReadOnlyCollection<(string Name, string? Checksum)> files) =>
        files.Count == 0 ? "" : MD5Util.CalculateMD5(Encoding.UTF8.GetBytes(string.Concat(
            files.OrderBy(static f => f.Name, StringComparer.CurrentCulture).Select(static f => $"{f.Name}:{f.Checksum};"))));
}
