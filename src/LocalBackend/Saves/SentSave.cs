using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Merrowdale.LocalBackend.Saves;

/// <summary>A client's save document, read and packed before its call has its turn: with a large one all others would wait.</summary>
internal sealed class SentSave
{
    internal static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private readonly bool hasGarden;
    private readonly string? pid;

    /// <summary>All but what each write sets anew, and the bracket before it.</summary>
    private readonly byte[] rest;

    internal SentSave(string text)
    {
        JsonElement sent = JsonElement.Parse(text, Call.Strict);
        JsonObject document = sent.ValueKind == JsonValueKind.Object ? JsonObject.Create(sent)! : throw new JsonException();
        (pid, hasGarden) = (Call.TextOf(document["pid"]), document["playerData"] is JsonObject);
        Lock = document["tollock"]?.GetValue<long>() ?? 0;
        Writes = Call.List(document["lineage"]?["writes"]);
        // As it was sent: written anew, some characters would be escaped and take six times their length.
        rest = PackedText.Pack(string.Join(',', sent.EnumerateObject()
            .Where(static p => p.Name is not ("tollock" or "updatedAt")).Select(static p => p.ToString())) + "}");
    }

    internal long Lock { get; }

    /// <summary>The names of the writes that it has grown out of. Older games don't say.</summary>
    internal JsonArray? Writes { get; }

    internal string? LastWrite => Call.TextOf(Writes?.LastOrDefault());

    internal bool IsOf(string account) => pid == account && hasGarden;

    internal byte[] Document(long tollock, string updatedAt) =>
        [.. PackedText.Pack(FormattableString.Invariant($$"""{"tollock":{{tollock}},"updatedAt":"{{updatedAt}}",""")), .. rest];
}
