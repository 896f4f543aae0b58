namespace Tolvane.AssetBundle;

/// <summary>A pack in the download queue.</summary>
public sealed class DownloadQueueEntry(string bundle, int priority, bool isRequired, int prestigeLvl)
{
    private ulong? fetchedSize;

    public string bundle { get; } = bundle;

    /// <summary>Whether the pack must be downloaded before the game starts.</summary>
    public bool isRequired { get; } = isRequired;

    /// <summary>The first garden (prestige level) that needs the pack.</summary>
    public int prestigeLvl { get; } = prestigeLvl;

    /// <summary>Higher priorities are downloaded first.</summary>
    public int priority { get; set; } = priority;

    /// <summary>Number of bytes downloaded so far. Set by logic modules that download a pack themselves.</summary>
    public ulong downloadedSize
    {
        get => fetchedSize ?? (ulong)(TolFileDownloaderSubManager.instance?.GetDownloadedBytes(GetFullUrlFixed()) ?? 0);
        set => fetchedSize = value;
    }

    public string GetFullUrlFixed() => TolAssetBundle.BackendURLFixed + bundle;
}
