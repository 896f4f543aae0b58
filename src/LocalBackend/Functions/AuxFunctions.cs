using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;

namespace Merrowdale.LocalBackend.Functions;

/// <summary>What other players may see of a player: the backend alone writes it.</summary>
internal sealed class AuxFunctions(Database database)
{
    private const int LongestName = 32;

    internal JsonObject PlayerAux(Call call)
    {
        Caller caller = call.Caller;
        JsonObject data = Find(caller.Pid);
        switch (call.Action)
        {
            case "list": break;
            case "setName": SetName(data, call.Needed("name")); break;
            default: throw new BackendError("unknown action");
        }
        var document = new JsonObject { ["pid"] = caller.Pid, ["playerAuxData"] = data };
        database.Run($"INSERT OR REPLACE INTO aux (pid, document) VALUES ({caller.Pid}, {data.ToJsonString()})");
        return new JsonObject { ["dbPlayerAux"] = document };
    }

    private JsonObject Find(string pid) =>
        database.Row($"SELECT document FROM aux WHERE pid = {pid}") is [string stored] ? JsonNode.Parse(stored)!.AsObject()
        : new JsonObject { ["nameManager"] = new JsonObject(), ["challengeHouseManagers"] = new JsonArray(), ["raceAuxManager"] = new JsonObject() };

    private static void SetName(JsonObject data, string name)
    {
        string clean = new([.. name.Trim().Where(static c => char.IsLetterOrDigit(c) || c is ' ' or '-' or '\'' or '.')]);
        if (clean.Length is 0 or > LongestName)
            throw new BackendError("ERR_NAME");
        data["nameManager"]!["name"] = clean;
        data["nameManager"]!["safeName"] = clean;
    }
}
