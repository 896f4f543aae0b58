using System.Text.Json;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;
using Merrowdale.LocalBackend.Functions;
using Merrowdale.LocalBackend.Saves;

namespace Merrowdale.LocalBackend;

/// <summary>One call of a client: what it sent, and who it is.</summary>
internal sealed record Call(JsonObject Payload, Tokens Tokens, AccountFunctions Accounts)
{
    /// <summary>A key that comes twice is a mistake or a trick.</summary>
    internal static readonly JsonDocumentOptions Strict = new() { AllowDuplicateProperties = false };

    /// <summary>
    /// After its day, a slip opens its garden for so long to a computer whose password a copy of the data doesn't know. Copies are younger,
    /// and a slip that somebody finds later opens nothing.
    /// </summary>
    private static readonly TimeSpan provesFor = TimeSpan.FromDays(180);

    /// <summary>Letters of a name, a password or a slip, and of a list of them. No game comes near.</summary>
    private const int LongestText = 500, LongestList = 50_000;

    internal string Action => Text("action") ?? "";

    /// <summary>
    /// The signed-in account. Without a valid token the call ends here, and so it does for whoever still plays a garden that was given back
    /// elsewhere: they hear of it by signing in again.
    /// </summary>
    internal Caller Caller
    {
        get
        {
            var auth = Payload["tolAuth"] as JsonObject;
            Caller? caller = Tokens.Read(TextOf(auth?["jwt"]));
            bool isValid = caller != null && IsAccountId(caller.Pid) && caller.Pid == TextOf(auth!["pid"])
                && !Accounts.IsDeleted(caller.Pid);
            return isValid ? caller! : throw new BackendError(BackendError.TokenExpired);
        }
    }

    /// <summary>Whose garden the client once signed in to here, some months ago at most.</summary>
    internal string? OnceSignedIn => Tokens.Read(TextOf((Payload["tolAuth"] as JsonObject)?["jwt"]), provesFor)?.Pid;

    /// <summary>The garden that comes along, if one does.</summary>
    internal SentSave? Save
    {
        get
        {
            try
            {
                return field ??= Document("clientDbPlayer") is { Length: > 0 } text ? new SentSave(text) : null;
            }
            catch (JsonException)
            {
                throw new BackendError("clientDbPlayer can't be read");
            }
        }
    }

    /// <summary>What the client calls its device; it goes into tokens and beside saves.</summary>
    internal string Device =>
        Text("deviceId") is not { } id ? "" : id.Any(char.IsControl) ? throw new BackendError("deviceId can't be read") : id;

    /// <summary>As they are made here. Tokens are given for other things too, and none of those is an account.</summary>
    internal static bool IsAccountId(string text) => text.Length == 32 && text.All(char.IsAsciiHexDigitLower);

    /// <summary>None where it is missing, or longer than anybody has made it by playing.</summary>
    internal static JsonArray? List(JsonNode? sent) => sent is JsonArray list && list.ToJsonString().Length <= LongestList ? list : null;

    /// <summary>
    /// Returns a text or a number as text, and null for lists and objects: <c>ToString</c> would indent those, which takes 60 times their
    /// length.
    /// </summary>
    internal static string? TextOf(JsonNode? sent) => (sent as JsonValue)?.ToString();

    /// <summary>A text of any length.</summary>
    internal string? Document(string key) => TextOf(Payload[key]);

    internal string? Text(string key)
    {
        string? text = Document(key);
        return text?.Length > LongestText ? throw new JsonException($"{key} is too long") : text;
    }

    internal string Needed(string key) => Text(key) is { Length: > 0 } text ? text : throw new BackendError($"{key} is missing");
}

/// <summary>Answers one of the functions that clients call.</summary>
internal delegate JsonObject BackendFunction(Call call);
