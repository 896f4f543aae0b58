using System.Text.Json.Serialization;

namespace Tolvane;

/// <summary>
/// The save document of one account, on the device and at the backend. The names of the class and its members are part of the stored
/// format.
/// </summary>
public class dbPlayer : IJsonOnSerializing
{
    /// <summary>
    /// The newest format of the document that this version of the game supports. Increase it with each change that older versions can't
    /// handle, also with new kinds of rewards, yards, gardeners and races: older versions can't read them, or replace them by others.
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

    /// <summary>Whether the save has a newer format than this version of the game supports.</summary>
    [NotStored] public bool IsTooNew => version > KnownVersion;

    void IJsonOnSerializing.OnSerializing() => version = Math.Max(version, KnownVersion);

    public void UpdateTolLock(uint newTolLock) => tollock = newTolLock;
}
