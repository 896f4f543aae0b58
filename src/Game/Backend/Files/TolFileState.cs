using Tolvane.AssetBundle;

namespace Tolvane.Networking.Downloader;

public enum TolFileDownloadStatus
{
    Downloading = 0,

    /// <summary>The copy that came with the game.</summary>
    DoneStream = 1,

    /// <summary>A downloaded copy whose checksum was right.</summary>
    DonePersist = 2,
}

/// <summary>State of one file on this device: where its copy lies, its checksum, and whether it is damaged.</summary>
public class TolFileState
{
    /// <summary>URL of the file, relative to the backend's base URL.</summary>
    public string relativeUrl = "";

    public TolFileDownloadStatus status;

    /// <summary>
    /// Path of the local copy. For downloads it is computed from the URL instead of being stored, so that a manipulated file list can't
    /// name files outside the data folder.
    /// </summary>
    [NotStored] public string path = "";

    public string checksum = "";

    /// <summary>Whether the file has turned out to be damaged although its checksum is right.</summary>
    public bool isErr;

    /// <summary>Returns where a downloaded copy is stored: packs by their names, other files under their relative URL.</summary>
    internal static string PathOf(string relativeUrl) =>
        IsPack(relativeUrl)
            ? FileUtil.PathInside(TolAssetBundle.BundleRootPath, relativeUrl[TolAssetBundle.BackendURLFixed.Length..])
            : FileUtil.PathInside(DataPath.persistentDataPath, relativeUrl);

    internal static bool IsPack(string relativeUrl) => relativeUrl.StartsWith(TolAssetBundle.BackendURLFixed, StringComparison.Ordinal);

    public bool IsReady(string? targetChecksum) =>
        status != TolFileDownloadStatus.Downloading && !isErr && checksum != "" && checksum == targetChecksum && File.Exists(path);
}
