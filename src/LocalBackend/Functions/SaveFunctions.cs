using System.Text.Json;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;
using Merrowdale.LocalBackend.Saves;

namespace Merrowdale.LocalBackend.Functions;

/// <summary>Keeps each player's save document in step with the client's.</summary>
internal sealed class SaveFunctions(SaveStore saves, AuxFunctions others)
{
    internal JsonObject PlayerData(Call call)
    {
        Caller caller = call.Caller;
        SaveStore.Stored? stored = saves.Find(caller.Pid);
        JsonObject? document = ReadDocument(call, caller);
        bool isNext = document != null && stored != null
            && SaveStore.IsNext(stored, caller, document, isBackup: call.Payload["isBackup"]?.GetValue<bool>() ?? false);
        if (call.Action == "InitSync" && (isNext || stored == null))
            others.TakeIn(caller.Pid, call.Text("clientDbPlayerAux"));
        switch (call.Action)
        {
            case "InitSync" when document == null || stored == null:
                // Without a stored one, the client's is the first that this backend sees.
                stored ??= saves.Create(caller);
                return document == null ? Whole(caller, stored) : Accept(caller, stored, document);
            case "InitSync" when !isNext:
                return Whole(caller, stored);
            case "InitSync" or "AutoSync" when isNext:
                return Accept(caller, stored!, document!);
            case "AutoSync" when document != null && stored == null:
                // The database was lost while somebody plays.
                return Accept(caller, saves.Create(caller), document);
            case "Check" when isNext:
                return new JsonObject { ["isLatest"] = true };
            case "AutoSync" or "Check":
                throw new BackendError(BackendError.NotTheLatest);
            default:
                throw new BackendError("unknown action");
        }
    }

    /// <summary>The documents of several accounts, each for the token that was once given to its owner.</summary>
    internal JsonObject PlayerDataReadOnly(Call call)
    {
        _ = call.Caller;
        if (call.Action != "GetMulti" || call.Payload["pids"] is not JsonArray pids)
            throw new BackendError("unknown action");
        var held = call.Payload["tokens"] as JsonArray;
        var documents = new JsonArray();
        foreach (string pid in pids.Select(p => p!.ToString()))
            if (held?.Any(t => call.Tokens.Read(t?.ToString(), isDateChecked: false)?.Pid == pid) == true && saves.Find(pid) is { } stored)
                documents.Add(stored.Document);
        return new JsonObject { ["dbPlayerStrings"] = documents };
    }

    private JsonObject Accept(Caller caller, SaveStore.Stored stored, JsonObject document)
    {
        long sent = SaveStore.Lock(document);
        return new JsonObject { ["tollock"] = saves.Replace(caller, stored, document), ["startTollock"] = sent };
    }

    /// <summary>
    /// With the time by which it says when it was written, and with what else the garden needs where it gets another account.
    /// </summary>
    private JsonObject Whole(Caller caller, SaveStore.Stored stored) =>
        new() { ["dbPlayer"] = stored.Document, ["serverTime"] = saves.Now(), ["dbPlayerAux"] = others.Whole(caller.Pid) };

    private static JsonObject? ReadDocument(Call call, Caller caller)
    {
        if (call.Text("clientDbPlayer") is not { Length: > 0 } text)
            return null;
        JsonObject document;
        try
        {
            document = JsonNode.Parse(text, documentOptions: Call.Strict) as JsonObject ?? throw new JsonException();
        }
        catch (JsonException)
        {
            throw new BackendError("clientDbPlayer can't be read");
        }
        return document["pid"]?.ToString() == caller.Pid && document["playerData"] is JsonObject
            ? document
            : throw new BackendError("clientDbPlayer is not this account's");
    }
}
