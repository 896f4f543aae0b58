using System.Text.Json.Serialization;

namespace Tolvane;

/// <summary>The save document of one account, as the backend keeps it. Its name and those of its members are its stored form.</summary>
public class dbPlayer : IJsonOnSerializing
{
    /// <summary>
    /// The newest form of the document that this game understands: one more with each member that an older game must not drop.
    /// </summary>
    private const uint KnownVersion = 1;

    public string? pid;
    public uint hash;

    /// <summary>The form of the document.</summary>
    public uint version = KnownVersion;

    /// <summary>The backend's optimistic lock: it goes up with each write and travels with every sync.</summary>
    public uint tollock;

    /// <summary>What tells a state that follows on another one from a different garden.</summary>
    public SaveLineage lineage = new();

    public PlayerData playerData = new();
    public DateTimeOffset updatedAt;
    public DateTimeOffset createdAt;

    /// <summary>When somebody last did something in it. Of older gardens it is only known when the backend last got them.</summary>
    [NotStored] public DateTimeOffset TendedAt => lineage.tendedAt == default ? updatedAt : lineage.tendedAt;

    /// <summary>Written by a newer game: this one would drop what it does not know.</summary>
    [NotStored] public bool IsTooNew => version > KnownVersion;

    void IJsonOnSerializing.OnSerializing() => version = Math.Max(version, KnownVersion);

    public void UpdateTolLock(uint newTolLock) => tollock = newTolLock;
}
