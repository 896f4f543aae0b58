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

/// <summary>Which copy of a file can be used, and what it was checked against.</summary>
public class TolFileState
{
    /// <summary>The address below the backend's.</summary>
    public string relativeUrl = "";

    public TolFileDownloadStatus status;

    /// <summary>Follows from the address and the folder of the game; a stored one could lead anywhere.</summary>
    [NotStored] public string path = "";

    public string checksum = "";

    /// <summary>Set by whoever found the file bad although its checksum was right.</summary>
    public bool isErr;

    /// <summary>Where a fetched copy lies: packs by their names, everything else as the backend has it.</summary>
    internal static string PathOf(string relativeUrl) =>
        IsPack(relativeUrl)
            ? FileUtil.PathInside(TolAssetBundle.BundleRootPath, relativeUrl[TolAssetBundle.BackendURLFixed.Length..])
            : FileUtil.PathInside(DataPath.persistentDataPath, relativeUrl);

    internal static bool IsPack(string relativeUrl) => relativeUrl.StartsWith(TolAssetBundle.BackendURLFixed, StringComparison.Ordinal);

    public bool IsReady(string? targetChecksum) =>
        status != TolFileDownloadStatus.Downloading && !isErr && checksum != "" && checksum == targetChecksum && File.Exists(path);
}
