namespace Tolvane;

/// <summary>Whose save a call is about, and which version of it the client knows.</summary>
public class TolLockData
{
    public string? pid;
    public uint tollock;

    /// <summary>The writes that it has grown out of: who doesn't know the backend's last one has been overtaken.</summary>
    public List<string>? writes;
}
