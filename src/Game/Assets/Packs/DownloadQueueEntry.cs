namespace Tolvane.AssetBundle;

/// <summary>A pack that is to be fetched.</summary>
public sealed class DownloadQueueEntry(string bundle, int priority, bool isRequired, int prestigeLvl)
{
    private ulong? fetchedSize;

    public string bundle { get; } = bundle;

    /// <summary>The game does not begin without it.</summary>
    public bool isRequired { get; } = isRequired;

    /// <summary>The garden from which on it is worth having.</summary>
    public int prestigeLvl { get; } = prestigeLvl;

    /// <summary>The highest goes first.</summary>
    public int priority { get; set; } = priority;

    /// <summary>In bytes. Rules that fetch it in their own way say how far they are.</summary>
    public ulong downloadedSize
    {
        get => fetchedSize ?? (ulong)(TolFileDownloaderSubManager.instance?.GetDownloadedBytes(GetFullUrlFixed()) ?? 0);
        set => fetchedSize = value;
    }

    public string GetFullUrlFixed() => TolAssetBundle.BackendURLFixed + bundle;
}
