using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Merrowdale.LocalBackend.Saves;

/// <summary>
/// A client's save. It is parsed and compressed before the call takes the database lock, so that a large save doesn't delay other calls.
/// </summary>
internal sealed class SentSave
{
    internal static readonly JsonSerializerOptions UnescapedJson = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private readonly bool hasPlayerData;
    private readonly string? pid;

    /// <summary>
    /// The compressed document without its opening brace, "tollock" and "updatedAt". <see cref="Document"/> puts these in front, with new
    /// values for each write.
    /// </summary>
    private readonly byte[] rest;

    internal SentSave(string text)
    {
        JsonElement sent = JsonElement.Parse(text, Call.Strict);
        JsonObject document = sent.ValueKind == JsonValueKind.Object ? JsonObject.Create(sent)! : throw new JsonException();
        (pid, hasPlayerData) = (Call.TextOf(document["pid"]), document["playerData"] is JsonObject);
        Lock = document["tollock"]?.GetValue<long>() ?? 0;
        Writes = Call.List(document["lineage"]?["writes"]);
        // Keep the text as it was sent: serializing it again would escape some characters, which makes them six times as long.
        rest = CompressedText.Compress(string.Join(',', sent.EnumerateObject()
            .Where(static p => p.Name is not ("tollock" or "updatedAt")).Select(static p => p.ToString())) + "}");
    }

    internal long Lock { get; }

    /// <summary>IDs of the writes that this save is based on; null from older clients.</summary>
    internal JsonArray? Writes { get; }

    internal string? LastWrite => Call.TextOf(Writes?.LastOrDefault());

    internal bool IsOf(string account) => pid == account && hasPlayerData;

    internal byte[] Document(long tollock, string updatedAt) =>
        [.. CompressedText.Compress(FormattableString.Invariant($$"""{"tollock":{{tollock}},"updatedAt":"{{updatedAt}}",""")), .. rest];
}
