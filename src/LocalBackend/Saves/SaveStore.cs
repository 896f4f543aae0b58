using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;

namespace Merrowdale.LocalBackend.Saves;

/// <summary>
/// Stores one save per account, with the ID of its last accepted write (optimistic concurrency). A client whose save isn't based on that
/// write is out of date and may not overwrite the stored save.
/// </summary>
internal sealed class SaveStore(Database database, TimeProvider clock)
{
    private const int KeptVersions = 5;

    internal sealed record Stored(long Lock, string Device, string? LastWrite);

    internal Stored? Find(string pid) =>
        database.Row($"SELECT tollock, device, lastWrite FROM save WHERE pid = {pid}") is [long tollock, string device, var lastWrite]
            ? new Stored(tollock, device, lastWrite as string) : null;

    /// <summary>Returns the latest version of a save that can be read; null if there is none.</summary>
    internal string? Read(string pid, out bool isLatestLost)
    {
        string? latest = FirstReadable($"SELECT document FROM save WHERE pid = {pid}");
        isLatestLost = latest == null;
        return latest ?? FirstReadable($"SELECT document FROM oldSave WHERE pid = {pid} ORDER BY id DESC");
    }

    /// <summary>
    /// Replaces an unreadable save by an older version. Also restores the version number and write ID of that version, so that clients
    /// that load it can save again.
    /// </summary>
    internal void RestoreOlderVersion(string pid, string document)
    {
        var older = new SentSave(document);
        database.InTransaction(() =>
        {
            KeepOld(pid);
            database.Run($"UPDATE save SET tollock = {older.Lock}, document = {CompressedText.Compress(document)}, lastWrite = {older.LastWrite} WHERE pid = {pid}");
        });
    }

    /// <summary>Creates an empty save for a new account. The client fills in the defaults.</summary>
    internal string Create(Caller caller)
    {
        string now = Now();
        string document = new JsonObject
        {
            ["pid"] = caller.Pid,
            ["hash"] = 0,
            ["version"] = 1,
            ["tollock"] = 1,
            ["playerData"] = new JsonObject(),
            ["updatedAt"] = now,
            ["createdAt"] = now,
        }.ToJsonString();
        Write(caller, CompressedText.Compress(document), 1, null);
        return document;
    }

    /// <summary>Whether the client's save is based on the stored one, and may replace it.</summary>
    internal static bool IsNext(Stored stored, Caller caller, SentSave save, bool isBackup) =>
        stored.LastWrite != null && save.Writes is { Count: > 0 } known
            ? Knows(known, stored.LastWrite)
            : IsNext(stored, caller, save.Lock, isBackup);

    /// <summary>
    /// Whether the call comes from a client with the latest save: its "tollockData" lists the writes that its save is based on. Older
    /// clients don't send them and are accepted.
    /// </summary>
    internal bool IsLatest(string pid, JsonNode? lockData) =>
        Call.List(lockData?["writes"]) is not { } known || database.Row($"SELECT lastWrite FROM save WHERE pid = {pid}") is not [string last]
            || Knows(known, last);

    /// <summary>
    /// Whether a save based on the <paramref name="known"/> writes also includes the given one. IDs are "run/number". A run lasts from
    /// opening a save until closing it, so each of its writes includes the earlier ones.
    /// </summary>
    private static bool Knows(JsonArray known, string write)
    {
        (string run, int number) = Split(write);
        return known.Select(static k => Split(Call.TextOf(k)!)).Any(k => k.Run == run && k.Number >= number);

        static (string Run, int Number) Split(string name) =>
            name.Split('/') is [var run, var text] && int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int number)
                ? (run, number)
                : (name, 0);
    }

    /// <summary>
    /// Compares version numbers, for saves without write IDs. A save is accepted if its number isn't lower than the stored one; it is
    /// higher if the database was restored from a backup. If the number is 1 too low, the save is accepted only from the device that wrote
    /// last, which may have missed the reply, and not if that device has loaded a backup of its own.
    /// </summary>
    private static bool IsNext(Stored stored, Caller caller, long tollock, bool isBackup) =>
        tollock >= stored.Lock || !isBackup && tollock == stored.Lock - 1 && caller.Device != "" && caller.Device == stored.Device;

    /// <summary>Stores the next version and returns its number, which is higher than the stored and the sent one.</summary>
    internal long Replace(Caller caller, Stored? stored, SentSave save)
    {
        long next = Math.Max(stored?.Lock ?? 1, save.Lock) + 1;
        byte[] document = save.Document(next, Now());
        database.InTransaction(() =>
        {
            KeepOld(caller.Pid);
            Write(caller, document, next, save.LastWrite);
        });
        return next;
    }

    /// <summary>Whether the text is a JSON object with at most the given number of values.</summary>
    internal static bool IsReadable(string? document, int maxValues = int.MaxValue)
    {
        try
        {
            // Check the syntax without building a document: for a text of nothing but brackets, it would take twenty times the text's
            // length in memory.
            var reader = new Utf8JsonReader(Encoding.UTF8.GetBytes(document ?? ""));
            if (!reader.Read() || reader.TokenType != JsonTokenType.StartObject)
                return false;
            for (int numValues = 0; reader.Read();)
                if (reader.TokenType is not (JsonTokenType.PropertyName or JsonTokenType.EndObject or JsonTokenType.EndArray)
                    && ++numValues > maxValues)
                    return false;
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    private string? FirstReadable(FormattableString query) =>
        database.Rows(query).Select(static row => CompressedText.Decompress(row[0])).FirstOrDefault(static d => IsReadable(d));

    private void KeepOld(string pid)
    {
        database.Run($"INSERT INTO oldSave (pid, tollock, document, updatedAt) SELECT pid, tollock, document, {Now()} FROM save WHERE pid = {pid}");
        database.Run($"DELETE FROM oldSave WHERE pid = {pid} AND id NOT IN (SELECT id FROM oldSave WHERE pid = {pid} ORDER BY id DESC LIMIT {KeptVersions})");
    }

    private void Write(Caller caller, byte[] document, long tollock, string? lastWrite) =>
        database.Run($"INSERT OR REPLACE INTO save (pid, tollock, document, device, updatedAt, lastWrite) VALUES ({caller.Pid}, {tollock}, {document}, {caller.Device}, {Now()}, {lastWrite})");

    internal string Now() => clock.GetUtcNow().ToString("yyyy-MM-dd\\THH:mm:ss.fffzzz", CultureInfo.InvariantCulture);
}
