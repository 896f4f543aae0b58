namespace Tolvane.AssetBundle;

/// <summary>A pack that is to be fetched.</summary>
public sealed class DownloadQueueEntry(string bundle, bool isRequired, int prestigeLvl)
{
    public string bundle { get; } = bundle;

    /// <summary>The game does not begin without it.</summary>
    public bool isRequired { get; } = isRequired;

    /// <summary>The garden from which on it is worth having.</summary>
    public int prestigeLvl { get; } = prestigeLvl;

    /// <summary>The highest goes first.</summary>
    public int priority { get; set; }

    /// <summary>What waits for it.</summary>
    public Action? doneCallback { get; set; }

    public long downloadedSize => TolFileDownloaderSubManager.instance?.GetDownloadedBytes(TolAssetBundle.BackendURLFixed + bundle) ?? 0;
}
