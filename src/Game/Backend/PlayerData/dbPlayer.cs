using System.Text.Json.Serialization;

namespace Tolvane;

/// <summary>
/// The save document of one account, here and at the backend. The names of the class and its members are part of the stored format.
/// </summary>
public class dbPlayer : IJsonOnSerializing
{
    /// <summary>
    /// The newest format of the document that this game can read. Increase it with each new member that older games must not drop.
    /// </summary>
    private const uint KnownVersion = 1;

    public string? pid;
    public uint hash;

    /// <summary>Format of the document.</summary>
    public uint version = KnownVersion;

    /// <summary>Version number for optimistic concurrency: the backend increases it with each write.</summary>
    public uint tollock;

    /// <summary>The writes that this save is based on.</summary>
    public SaveLineage lineage = new();

    public PlayerData playerData = new();
    public DateTimeOffset updatedAt;
    public DateTimeOffset createdAt;

    /// <summary>Time of the player's last change; for older saves, the time when the backend last received the save.</summary>
    [NotStored] public DateTimeOffset PlayedAt => lineage.tendedAt == default ? updatedAt : lineage.tendedAt;

    /// <summary>Whether a newer game wrote this save. This game would drop members that it doesn't know.</summary>
    [NotStored] public bool IsTooNew => version > KnownVersion;

    void IJsonOnSerializing.OnSerializing() => version = Math.Max(version, KnownVersion);

    public void UpdateTolLock(uint newTolLock) => tollock = newTolLock;
}
