using Tolvane.Merrowdale.Model;

namespace Tolvane;

/// <summary>The save document of one account, as the backend keeps it. Its name and those of its members are its stored form.</summary>
public class dbPlayer
{
    public string? pid;
    public uint hash;
    public uint version;

    /// <summary>The backend's optimistic lock: it goes up with each write and travels with every sync.</summary>
    public uint tollock;

    public PlayerData playerData = new();
    public DateTimeOffset updatedAt;
    public DateTimeOffset createdAt;

    public void UpdateTolLock(uint newTolLock) => tollock = newTolLock;
}
