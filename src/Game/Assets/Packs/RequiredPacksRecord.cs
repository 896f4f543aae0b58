using System.Text;

namespace Tolvane.AssetBundle;

/// <summary>
/// Stores a checksum of the set of required packs after all have been downloaded, so that the next start can quickly tell whether the set
/// has changed.
/// </summary>
internal static class RequiredPacksRecord
{
    private const string FileName = "RequiredDownloadsLastSuccessMD5.txt";

    private static string FetchedPath => Path.Combine(DataPath.persistentDataPath, FileName);

    /// <summary>Returns the stored checksum of the required packs, else the one shipped with the game; null if there is neither.</summary>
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

    /// <summary>Returns a checksum of a set of files, which doesn't depend on their order; empty for no files.</summary>
    internal static string DigestOf(IReadOnlyCollection<(string Name, string? Checksum)> files) =>
        files.Count == 0 ? "" : MD5Util.CalculateMD5(Encoding.UTF8.GetBytes(string.Concat(
            files.OrderBy(static f => f.Name, StringComparer.CurrentCulture).Select(static f => $"{f.Name}:{f.Checksum};"))));
}
