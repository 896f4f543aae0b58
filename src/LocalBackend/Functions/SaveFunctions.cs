using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;
using Merrowdale.LocalBackend.Saves;

namespace Merrowdale.LocalBackend.Functions;

/// <summary>Keeps each player's save document in step with the client's.</summary>
internal sealed class SaveFunctions(SaveStore saves, AuxFunctions others)
{
    /// <summary>In one answer, before the last garden. One of a year has 100,000.</summary>
    private const int MostLetters = 2 << 20;

    internal JsonObject PlayerData(Call call)
    {
        Caller caller = call.Caller;
        SentSave? sent = call.Save;
        if (sent?.IsOf(caller.Pid) == false)
            throw new BackendError("clientDbPlayer is not this account's");
        SaveStore.Stored? stored = saves.Find(caller.Pid);
        bool isNext = sent != null && stored != null
            && SaveStore.IsNext(stored, caller, sent, isBackup: call.Payload["isBackup"]?.GetValue<bool>() ?? false);
        switch (call.Action)
        {
            case "InitSync":
                if (!isNext && saves.Read(caller.Pid, out bool isLatestLost) is { } document)
                {
                    if (!isLatestLost || stored == null)
                        return Whole(caller, document);
                    // Whoever comes may well follow on this one.
                    saves.GoBack(caller.Pid, document);
                    return PlayerData(call);
                }
                others.TakeIn(caller.Pid, call.Document("clientDbPlayerAux"));
                return sent == null ? Whole(caller, saves.Create(caller)) : Accept(caller, stored, sent);
            // The second is for a database that was lost while somebody plays.
            case "AutoSync" when isNext || sent != null && stored == null:
                return Accept(caller, stored, sent!);
            case "Check" when isNext:
                return new JsonObject { ["isLatest"] = true };
            case "AutoSync" or "Check":
                throw new BackendError(BackendError.NotTheLatest);
            default:
                throw new BackendError("unknown action");
        }
    }

    /// <summary>
    /// The documents of several accounts, for whoever has a token that was once given to their owner. What is too much for one answer is
    /// left out.
    /// </summary>
    internal JsonObject PlayerDataReadOnly(Call call)
    {
        _ = call.Caller;
        if (call.Action != "GetMulti" || Call.List(call.Payload["pids"]) is not { } pids)
            throw new BackendError("unknown action");
        HashSet<string?> owned =
            [.. (Call.List(call.Payload["tokens"]) ?? []).Select(t => call.Tokens.Read(Call.TextOf(t), TimeSpan.MaxValue)?.Pid)];
        var documents = new JsonArray();
        int numLetters = 0;
        foreach (string pid in pids.Select(Call.TextOf).OfType<string>().Distinct().Where(owned.Contains))
        {
            if (numLetters > MostLetters)
                break;
            if (saves.Read(pid, out _) is not { } document)
                continue;
            documents.Add(document);
            numLetters += document.Length;
        }
        return new JsonObject { ["dbPlayerStrings"] = documents };
    }

    private JsonObject Accept(Caller caller, SaveStore.Stored? stored, SentSave sent) =>
        new() { ["tollock"] = saves.Replace(caller, stored, sent), ["startTollock"] = sent.Lock };

    /// <summary>
    /// With the time by which it says when it was written, and with what else the garden needs where it gets another account.
    /// </summary>
    private JsonObject Whole(Caller caller, string document) =>
        new() { ["dbPlayer"] = document, ["serverTime"] = saves.Now(), ["dbPlayerAux"] = others.Whole(caller.Pid) };
}
