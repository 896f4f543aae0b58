using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;

namespace Merrowdale.LocalBackend;

/// <summary>One call of a client: what it sent, and who it is.</summary>
internal sealed record Call(JsonObject Payload, Tokens Tokens)
{
    internal string Action => Text("action") ?? "";

    /// <summary>The signed-in account. Without a valid token the call ends here.</summary>
    internal Caller Caller
    {
        get
        {
            var auth = Payload["tolAuth"] as JsonObject;
            Caller? caller = Tokens.Read(auth?["jwt"]?.ToString());
            return caller != null && caller.Pid == auth!["pid"]?.ToString() ? caller : throw new BackendError(BackendError.TokenExpired);
        }
    }

    internal string? Text(string key) => Payload[key]?.ToString();

    internal string Needed(string key) => Text(key) is { Length: > 0 } text ? text : throw new BackendError($"{key} is missing");
}

/// <summary>Answers one of the functions that clients call.</summary>
internal delegate JsonObject BackendFunction(Call call);
