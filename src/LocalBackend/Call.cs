using System.Text.Json;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;
using Merrowdale.LocalBackend.Functions;
using Merrowdale.LocalBackend.Saves;

namespace Merrowdale.LocalBackend;

/// <summary>One call of a client. Reads the fields of its payload, and identifies the account by the token in it.</summary>
internal sealed record Call(JsonElement Sent, Tokens Tokens, AccountFunctions Accounts)
{
    /// <summary>Rejects duplicate keys: only a faulty or malicious client sends them.</summary>
    internal static readonly JsonDocumentOptions Strict = new() { AllowDuplicateProperties = false };

    /// <summary>
    /// How long an expired token still proves that a device was signed in. With this proof, the device can sign in even if its password is
    /// missing from the database, such as after a restore from a backup. Without a limit, a token found years later would still open the
    /// account.
    /// </summary>
    private static readonly TimeSpan expiredTokenProof = TimeSpan.FromDays(180);

    /// <summary>
    /// Maximum length, in characters, of a single text such as a name or token, and of a whole list as JSON. Games stay far below both.
    /// </summary>
    private const int LongestText = 500, LongestList = 50_000;

    /// <summary>Maximum number of fields. Games send about ten.</summary>
    private const int MostFields = 100;

    internal JsonObject Payload { get; } = Sent.ValueKind == JsonValueKind.Object && Sent.GetPropertyCount() <= MostFields
        ? JsonObject.Create(Sent)!
        : throw new JsonException();

    internal string Action => Text("action") ?? "";

    /// <summary>
    /// The signed-in account. Ends the call if the token is invalid or the account was deleted: the client then signs in again, and learns
    /// of the deletion.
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

    /// <summary>Account of a valid token, or of one that expired at most 180 days ago.</summary>
    internal string? OnceSignedIn => Tokens.Read(TextOf((Payload["tolAuth"] as JsonObject)?["jwt"]), expiredTokenProof)?.Pid;

    /// <summary>The save sent with the call; null if there is none.</summary>
    internal SentSave? Save
    {
        get
        {
            try
            {
                return field ??= LongText("clientDbPlayer") is { Length: > 0 } text ? new SentSave(text) : null;
            }
            catch (JsonException)
            {
                throw new BackendError("clientDbPlayer can't be read");
            }
        }
    }

    /// <summary>The device's ID as sent by the client. It is stored in tokens and with saves.</summary>
    internal string Device =>
        Text("deviceId") is not { } id ? "" : id.Any(char.IsControl) ? throw new BackendError("deviceId can't be read") : id;

    /// <summary>
    /// Whether the text has the form of an account ID. Tokens are also issued for other subjects, such as a recovery key.
    /// </summary>
    internal static bool IsAccountId(string text) => text.Length == 32 && text.All(char.IsAsciiHexDigitLower);

    /// <summary>Returns the value if it is a list of acceptable length, else null.</summary>
    internal static JsonArray? List(JsonNode? sent) => sent is JsonArray list && list.ToJsonString().Length <= LongestList ? list : null;

    /// <summary>
    /// Returns a text or a number as text, and null for lists and objects: <c>ToString</c> would indent those, which can make the text 60
    /// times as long.
    /// </summary>
    internal static string? TextOf(JsonNode? sent) => (sent as JsonValue)?.ToString();

    /// <summary>Returns a text of any length, while <see cref="Text"/> rejects long ones.</summary>
    internal string? LongText(string key) => TextOf(Payload[key]);

    internal string? Text(string key)
    {
        string? text = LongText(key);
        return text?.Length > LongestText ? throw new JsonException($"{key} is too long") : text;
    }

    internal string Required(string key) => Text(key) is { Length: > 0 } text ? text : throw new BackendError($"{key} is missing");
}

/// <summary>A function that clients can call by name.</summary>
internal delegate JsonObject BackendFunction(Call call);
