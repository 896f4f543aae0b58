namespace Tolvane;

/// <summary>Whose save a call is about, and which version of it the client knows.</summary>
public class TolLockData
{
    public string? pid;
    public uint tollock;
}
