using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;

namespace Merrowdale.LocalBackend.Saves;

/// <summary>
/// One save document for each account, guarded by its lock: a number that goes up with every write. Who sends an old number has
/// not seen the latest write and may not replace it.
/// </summary>
internal sealed class SaveStore(Database database, TimeProvider clock)
{
    private const int KeptVersions = 5;

    internal sealed record Stored(string Document, long Lock, string Device);

    /// <summary>Where the latest document can't be read any more, the one before it holds.</summary>
    internal Stored? Find(string pid)
    {
        if (database.Row($"SELECT document, tollock, device FROM save WHERE pid = {pid}") is not [string document, long tollock, string device])
            return null;
        if (IsReadable(document))
            return new Stored(document, tollock, device);
        return database.Rows($"SELECT document FROM oldSave WHERE pid = {pid} ORDER BY id DESC").Select(static row => row[0] as string).FirstOrDefault(IsReadable) is { } old
            ? new Stored(old, tollock, device) : null;
    }

    /// <summary>A new account starts with an empty game; the client fills in what a new game has.</summary>
    internal Stored Create(Caller caller)
    {
        string now = Now();
        var document = new JsonObject
        {
            ["pid"] = caller.Pid, ["hash"] = 0, ["version"] = 1, ["tollock"] = 1, ["playerData"] = new JsonObject(), ["updatedAt"] = now, ["createdAt"] = now,
        };
        Write(caller, document.ToJsonString(), 1);
        return new Stored(document.ToJsonString(), 1, caller.Device);
    }

    /// <summary>
    /// Whether a document follows on the stored one. One with a higher lock does: then this backend's data was put back from an older copy. A device whose last write arrived but whose answer got lost is one behind
    /// itself; its garden has grown on since, so it goes on from there. A backup of that device has not.
    /// </summary>
    internal static bool IsNext(Stored stored, Caller caller, long tollock, bool isBackup) =>
        tollock >= stored.Lock || !isBackup && tollock == stored.Lock - 1 && caller.Device != "" && caller.Device == stored.Device;

    /// <summary>Stores the next version and answers its lock.</summary>
    internal long Replace(Caller caller, Stored stored, JsonObject document)
    {
        long next = stored.Lock + 1;
        document["tollock"] = next;
        document["updatedAt"] = Now();
        database.Together(() =>
        {
            database.Run($"INSERT INTO oldSave (pid, tollock, document, updatedAt) VALUES ({caller.Pid}, {stored.Lock}, {stored.Document}, {Now()})");
            database.Run($"DELETE FROM oldSave WHERE pid = {caller.Pid} AND id NOT IN (SELECT id FROM oldSave WHERE pid = {caller.Pid} ORDER BY id DESC LIMIT {KeptVersions})");
            Write(caller, document.ToJsonString(new JsonSerializerOptions { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping }), next);
        });
        return next;
    }

    internal static bool IsReadable(string? document)
    {
        try
        {
            using JsonDocument parsed = JsonDocument.Parse(document ?? "");
            return parsed.RootElement.ValueKind == JsonValueKind.Object;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    private void Write(Caller caller, string document, long tollock) =>
        database.Run($"INSERT OR REPLACE INTO save (pid, tollock, document, device, updatedAt) VALUES ({caller.Pid}, {tollock}, {document}, {caller.Device}, {Now()})");

    private string Now() => clock.GetUtcNow().ToString("yyyy-MM-dd\\THH:mm:ss.fffzzz", CultureInfo.InvariantCulture);
}
