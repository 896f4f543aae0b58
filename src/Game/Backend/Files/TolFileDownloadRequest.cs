namespace Tolvane.Networking.Downloader;

/// <summary>A file to download, with the callbacks of all callers that wait for it.</summary>
public sealed class TolFileDownloadRequest(string relativeUrl, string checkSum, Action<string?> doneCallback)
{
    public string relativeUrl { get; } = relativeUrl;

    public string checkSum { get; } = checkSum;

    /// <summary>Download attempts so far.</summary>
    public int tries { get; internal set; }

    /// <summary>Bytes received in the current attempt.</summary>
    public long bytesDownloaded { get; internal set; }

    public Action<string?> doneCallback { get; internal set; } = doneCallback;

    public string persistPath => TolFileState.PathOf(relativeUrl);

    /// <summary>Returns the file's full URL. The checksum in it keeps HTTP caches from answering with an older file.</summary>
    public string GetFullUrlWithChecksum(string backend)
    {
        string url = NetworkUtil.UrlCombine(backend, relativeUrl);
        return url.Contains('?') ? url : $"{url}?checksum={checkSum}";
    }
}
