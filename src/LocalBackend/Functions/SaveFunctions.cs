using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;
using Merrowdale.LocalBackend.Saves;

namespace Merrowdale.LocalBackend.Functions;

/// <summary>Synchronizes each player's save with the client.</summary>
internal sealed class SaveFunctions(SaveStore saves, AuxFunctions others, bool isShared)
{
    /// <summary>
    /// Length of a reply, in characters, after which no further saves are added. A save has 100,000 after a year of play. On a shared
    /// backend, other players wait while saves are read.
    /// </summary>
    private readonly int maxCharacters = isShared ? 500_000 : 2 << 20;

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
                    // The latest version can't be read. Restore an older one and handle the call again, because the client's save may be
                    // based on that older version.
                    saves.RestoreOlderVersion(caller.Pid, document);
                    return PlayerData(call);
                }
                others.Import(caller.Pid, call.LongText("clientDbPlayerAux"));
                return sent == null ? Whole(caller, saves.Create(caller)) : Accept(caller, stored, sent);
            // If there is no stored save, the database was lost while the client was playing: accept the client's save.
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
    /// Returns the saves of several accounts, as far as they fit into one reply. The client needs a token for each account; expired ones
    /// are accepted.
    /// </summary>
    internal JsonObject PlayerDataReadOnly(Call call)
    {
        _ = call.Caller;
        if (call.Action != "GetMulti" || Call.List(call.Payload["pids"]) is not { } pids)
            throw new BackendError("unknown action");
        HashSet<string?> owned =
            [.. (Call.List(call.Payload["tokens"]) ?? []).Select(t => call.Tokens.Read(Call.TextOf(t), TimeSpan.MaxValue)?.Pid)];
        var documents = new JsonArray();
        int numCharacters = 0;
        foreach (string pid in pids.Select(Call.TextOf).OfType<string>().Distinct().Where(owned.Contains))
        {
            if (numCharacters > maxCharacters)
                break;
            if (saves.Read(pid, out _) is not { } document)
                continue;
            documents.Add(document);
            numCharacters += document.Length;
        }
        return new JsonObject { ["dbPlayerStrings"] = documents };
    }

    private JsonObject Accept(Caller caller, SaveStore.Stored? stored, SentSave sent) =>
        new() { ["tollock"] = saves.Replace(caller, stored, sent), ["startTollock"] = sent.Lock };

    /// <summary>
    /// Returns the save, the server time and the player's public data. The client compares the time with the save's "updatedAt", and needs
    /// the public data if it moves the save to a new account.
    /// </summary>
    private JsonObject Whole(Caller caller, string document) =>
        new() { ["dbPlayer"] = document, ["serverTime"] = saves.Now(), ["dbPlayerAux"] = others.Whole(caller.Pid) };
}
