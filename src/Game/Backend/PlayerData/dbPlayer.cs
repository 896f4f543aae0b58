namespace Tolvane;

/// <summary>The save document of one account, as the backend keeps it. Its name and those of its members are its stored form.</summary>
public class dbPlayer
{
    /// <summary>The newest form of the document that this game understands.</summary>
    private const uint KnownVersion = 1;

    public string? pid;
    public uint hash;

    /// <summary>The form of the document, kept by the backend.</summary>
    public uint version;

    /// <summary>The backend's optimistic lock: it goes up with each write and travels with every sync.</summary>
    public uint tollock;

    /// <summary>What tells a state that follows on another one from a different garden.</summary>
    public SaveLineage lineage = new();

    public PlayerData playerData = new();
    public DateTimeOffset updatedAt;
    public DateTimeOffset createdAt;

    /// <summary>Written by a newer game: this one would drop what it does not know.</summary>
    [NotStored] public bool IsTooNew => version > KnownVersion;

    public void UpdateTolLock(uint newTolLock) => tollock = newTolLock;
}
