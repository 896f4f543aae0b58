using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Challenges;
using Merrowdale.LocalBackend.Races;
using Merrowdale.LocalBackend.Saves;

namespace Merrowdale.LocalBackend.Functions;

/// <summary>
/// Changes a player's public data: the name, the race standings, and the rooms submitted to challenges. The client writes the save, but
/// only the backend changes this data.
/// </summary>
internal sealed class AuxFunctions
{
    private const int ShortestName = 3, LongestName = 32, MostNameChanges = 3;
    private const long NameChangeBackSec = 7 * 24 * 3600;

    private readonly Database database;
    private readonly SaveStore saves;
    private readonly TimeProvider clock;

    /// <summary>
    /// Maximum length of a player's public data in characters, on a shared backend. A room with thirty pieces takes 6,000, and twelve rooms
    /// are kept.
    /// </summary>
    private readonly int maxCharacters;

    /// <summary>
    /// Maximum number of JSON values in public data that a client brings to a shared backend. Others wait while each of them is read.
    /// </summary>
    private readonly int maxValues;

    /// <summary>Actions by name. Each changes the player's data and may return extra fields for the reply.</summary>
    private readonly Dictionary<string, Func<Call, JsonObject, JsonObject>> actions;

    internal AuxFunctions(Database database, SaveStore saves, TimeProvider clock, bool isShared)
    {
        (this.database, this.saves, this.clock) = (database, saves, clock);
        (maxCharacters, maxValues) = isShared ? (400_000, 30_000) : (int.MaxValue, int.MaxValue);
        var challenges = new ChallengeFunctions(clock);
        actions = new()
        {
            ["setName"] = SetName,
            ["raceSync"] = new RaceFunctions(database, clock).Sync,
            ["challengeSubmit"] = challenges.Submit,
            ["challengeClaim"] = challenges.Claim,
            ["challengeVoteStart"] = challenges.VoteStart,
            ["challengeVote"] = challenges.Vote,
        };
    }

    private long Now => clock.GetUtcNow().ToUnixTimeSeconds();

    internal JsonObject PlayerAux(Call call)
    {
        string pid = call.Caller.Pid;
        JsonObject data = Find(pid);
        CountNameChanges(data["nameManager"]!);
        JsonObject reply = call.Action == "list" ? [] : Change(call, pid, data);
        reply["dbPlayerAux"] = Whole(pid, data);
        return reply;
    }

    private JsonObject Change(Call call, string pid, JsonObject data)
    {
        if (!actions.TryGetValue(call.Action, out Func<Call, JsonObject, JsonObject>? action))
            throw new BackendError("unknown action");
        // Only a client with the latest save may change the player's public data.
        if (!saves.IsLatest(pid, call.Payload["tollockData"]))
            throw new BackendError(BackendError.NotTheLatest);
        // The client has newer data than this database, which was restored from a backup. It restarts and sends them: a change made before
        // would be overwritten.
        if (call.Payload["revision"]?.GetValue<long>() > Revision(data))
            return [];
        JsonObject reply = [];
        database.InTransaction(() =>
        {
            reply = action(call, data);
            // A game left open asks for the race's standings every two minutes. That must not make its data newer than those of a computer
            // on which the player has changed something.
            if (reply["countedUids"] is not JsonArray { Count: 0 })
                data["revision"] = Revision(data) + 1;
            string document = data.ToJsonString();
            if (document.Length > maxCharacters)
                throw new BackendError("ERR_TOO_MUCH");
            Write(pid, document);
        });
        return reply;
    }

    internal JsonObject Whole(string pid) => Whole(pid, Find(pid));

    /// <summary>
    /// Imports a player's public data from a client that last played on another backend, or on this one before it was restored from a
    /// backup. The higher revision wins.
    /// </summary>
    internal void Import(string pid, string? document)
    {
        if (document == null || document.Length > maxCharacters || !SaveStore.IsReadable(document, maxValues)
            || JsonNode.Parse(document)!["playerAuxData"] is not JsonObject brought || Revision(brought) <= Revision(Find(pid)))
            return;
        JsonObject data = CreateEmpty();
        foreach ((string part, JsonNode? nothing) in data.ToArray())
            if (brought[part] is { } known && known.GetValueKind() == nothing!.GetValueKind())
                data[part] = known.DeepClone();
        if (!IsName(Call.TextOf(data["nameManager"]!["name"]) ?? ""))
            data["nameManager"] = new JsonObject();
        // Check the length again: escaped characters can make the text longer than it was when sent.
        string kept = data.ToJsonString();
        if (kept.Length <= maxCharacters)
            Write(pid, kept);
    }

    private static JsonObject Whole(string pid, JsonObject data) => new() { ["pid"] = pid, ["playerAuxData"] = data };

    private static long Revision(JsonObject data) => data["revision"]?.GetValue<long>() ?? 0;

    private void Write(string pid, string document) =>
        database.Run($"INSERT OR REPLACE INTO aux (pid, document) VALUES ({pid}, {document})");

    private static JsonObject CreateEmpty() =>
        new()
        {
            ["nameManager"] = new JsonObject(),
            ["challengeHouseManagers"] = new JsonArray(),
            ["raceAuxManager"] = new JsonObject(),
            ["revision"] = 0L
        };

    /// <summary>
    /// Whether a player may have this name; the client checks it in the same way. Names with a Chinese, Japanese or Korean character have
    /// no minimum length.
    /// </summary>
    internal static bool IsName(string text) =>
        (text.Length >= ShortestName || text.Any(IsCjk)) && text.Length <= LongestName
            && text.All(static c => char.IsLetterOrDigit(c) || c is ' ' or '-' or '\'' or '’' or '.' or '·' or '・');

    private static bool IsCjk(char c) => c is >= '\u3040' and <= '\u9FFF' or >= '\uAC00' and <= '\uD7A3' or >= '\uF900' and <= '\uFAFF';

    private JsonObject Find(string pid) =>
        database.Row($"SELECT document FROM aux WHERE pid = {pid}") is [string stored] && SaveStore.IsReadable(stored)
            ? JsonNode.Parse(stored)!.AsObject()
            : CreateEmpty();

    /// <summary>
    /// Sets the player's name. The first name is free, a change costs a credit, and one credit returns each week. Sending the current name
    /// again costs nothing.
    /// </summary>
    private JsonObject SetName(Call call, JsonObject data)
    {
        JsonNode names = data["nameManager"]!;
        string name = call.Required("name").Trim();
        if (!IsName(name))
            throw new BackendError("ERR_NAME");
        if ((string?)names["name"] == name)
            return [];
        if (names["name"] != null)
        {
            if ((int)names["nameChangeCredits"]! == 0)
                throw new BackendError("ERR_NAME_CREDITS");
            names["nameChangesFullAt"] = Math.Max((long?)names["nameChangesFullAt"] ?? 0, Now) + NameChangeBackSec;
            CountNameChanges(names);
        }
        (names["name"], names["safeName"]) = (name, name);
        return [];
    }

    private void CountNameChanges(JsonNode names)
    {
        long wait = Math.Max(0, ((long?)names["nameChangesFullAt"] ?? 0) - Now);
        names["nameChangeCredits"] = Math.Max(0, MostNameChanges - (int)((wait + NameChangeBackSec - 1) / NameChangeBackSec));
    }
}
