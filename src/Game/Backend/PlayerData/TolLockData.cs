namespace Tolvane;

/// <summary>Identifies the client's save in backend calls and replies, by its account, version number and writes.</summary>
public class TolLockData
{
    public string? pid;
    public uint tollock;

    /// <summary>
    /// IDs of the writes that this save is based on. If the backend's last write is not among them, another device has saved since.
    /// </summary>
    public List<string>? writes;
}
