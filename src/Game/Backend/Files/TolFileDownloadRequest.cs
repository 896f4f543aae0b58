namespace Tolvane.Networking.Downloader;

/// <summary>One file to fetch, for everybody who waits for it.</summary>
public sealed class TolFileDownloadRequest(string relativeUrl, string checkSum, Action<string?> doneCallback)
{
    public string relativeUrl { get; } = relativeUrl;

    public string checkSum { get; } = checkSum;

    /// <summary>Attempts so far.</summary>
    public int tries { get; internal set; }

    /// <summary>Of the present attempt.</summary>
    public long bytesDownloaded { get; internal set; }

    public Action<string?> doneCallback { get; internal set; } = doneCallback;

    public string persistPath => TolFileState.PathOf(relativeUrl);

    /// <summary>The checksum in the address keeps caches on the way from answering with an older file.</summary>
    public string GetFullUrlWithChecksum(string backend)
    {
        string url = NetworkUtil.UrlCombine(backend, relativeUrl);
        return url.Contains('?') ? url : $"{url}?checksum={checkSum}";
    }
}
