using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;

namespace Merrowdale.LocalBackend.Saves;

/// <summary>
/// One save document for each account, with the name of the last write that was accepted. Who doesn't know that one has not seen it and
/// may not replace it.
/// </summary>
internal sealed class SaveStore(Database database, TimeProvider clock)
{
    private const int KeptVersions = 5;

    internal sealed record Stored(long Lock, string Device, string? LastWrite);

    internal Stored? Find(string pid) =>
        database.Row($"SELECT tollock, device, lastWrite FROM save WHERE pid = {pid}") is [long tollock, string device, var lastWrite]
            ? new Stored(tollock, device, lastWrite as string) : null;

    /// <summary>Where the latest document can't be read any more, the one before it holds.</summary>
    internal string? Read(string pid, out bool isLatestLost)
    {
        string? latest = FirstReadable($"SELECT document FROM save WHERE pid = {pid}");
        isLatestLost = latest == null;
        return latest ?? FirstReadable($"SELECT document FROM oldSave WHERE pid = {pid} ORDER BY id DESC");
    }

    /// <summary>
    /// Lets that one take the place of the lost one, under its own lock and with the name of its own last write: nobody who opens it could
    /// know those of the lost one.
    /// </summary>
    internal void GoBack(string pid, string document)
    {
        var older = new SentSave(document);
        database.Together(() =>
        {
            KeepOld(pid);
            database.Run($"UPDATE save SET tollock = {older.Lock}, document = {PackedText.Pack(document)}, lastWrite = {older.LastWrite} WHERE pid = {pid}");
        });
    }

    /// <summary>A new account starts with an empty game; the client fills in what a new game has.</summary>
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
        Write(caller, PackedText.Pack(document), 1, null);
        return document;
    }

    /// <summary>Whether a document follows on the stored one.</summary>
    internal static bool IsNext(Stored stored, Caller caller, SentSave save, bool isBackup) =>
        stored.LastWrite != null && save.Writes is { Count: > 0 } known
            ? Knows(known, stored.LastWrite)
            : IsNext(stored, caller, save.Lock, isBackup);

    /// <summary>
    /// Whether a call comes from a garden that nobody has overtaken: its "tollockData" names the writes that it has grown out of. The
    /// calls of older games don't say.
    /// </summary>
    internal bool IsLatest(string pid, JsonNode? lockData) =>
        Call.List(lockData?["writes"]) is not { } known || database.Row($"SELECT lastWrite FROM save WHERE pid = {pid}") is not [string last]
            || Knows(known, last);

    /// <summary>
    /// A write is called "run/number". Those of one run of a game build on one another, so whoever knows a later one knows the earlier ones
    /// too. With each comes its name, so that a client whose answer got lost knows it all the same.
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
    /// Older games know their writes by the lock alone. One with a higher lock follows: then this backend's data was put back from an older
    /// copy. A device whose last write arrived but whose answer got lost is one behind itself; its garden has grown on since, so it goes on
    /// from there. A backup of that device has not.
    /// </summary>
    private static bool IsNext(Stored stored, Caller caller, long tollock, bool isBackup) =>
        tollock >= stored.Lock || !isBackup && tollock == stored.Lock - 1 && caller.Device != "" && caller.Device == stored.Device;

    /// <summary>Stores the next version and answers its lock, which is higher than any that was seen before.</summary>
    internal long Replace(Caller caller, Stored? stored, SentSave save)
    {
        long next = Math.Max(stored?.Lock ?? 1, save.Lock) + 1;
        byte[] document = save.Document(next, Now());
        database.Together(() =>
        {
            KeepOld(caller.Pid);
            Write(caller, document, next, save.LastWrite);
        });
        return next;
    }

    internal static bool IsReadable(string? document)
    {
        try
        {
            // Nothing of it is kept: a document of brackets alone would take twenty times its length.
            var reader = new Utf8JsonReader(Encoding.UTF8.GetBytes(document ?? ""));
            return reader.Read() && reader.TokenType == JsonTokenType.StartObject && reader.TrySkip() && !reader.Read();
        }
        catch (JsonException)
        {
            return false;
        }
    }

    private string? FirstReadable(FormattableString query) =>
        database.Rows(query).Select(static row => PackedText.Unpack(row[0])).FirstOrDefault(IsReadable);

    private void KeepOld(string pid)
    {
        database.Run($"INSERT INTO oldSave (pid, tollock, document, updatedAt) SELECT pid, tollock, document, {Now()} FROM save WHERE pid = {pid}");
        database.Run($"DELETE FROM oldSave WHERE pid = {pid} AND id NOT IN (SELECT id FROM oldSave WHERE pid = {pid} ORDER BY id DESC LIMIT {KeptVersions})");
    }

    private void Write(Caller caller, byte[] document, long tollock, string? lastWrite) =>
        database.Run($"INSERT OR REPLACE INTO save (pid, tollock, document, device, updatedAt, lastWrite) VALUES ({caller.Pid}, {tollock}, {document}, {caller.Device}, {Now()}, {lastWrite})");

    internal string Now() => clock.GetUtcNow().ToString("yyyy-MM-dd\\THH:mm:ss.fffzzz", CultureInfo.InvariantCulture);
}
