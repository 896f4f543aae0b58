/*
 * Checks the JSON forms used for requests, saves and binary text. Payloads are plain JSON that is
 * read into dictionaries, from which single entries can be turned into typed objects. Saves also
 * keep the types of loosely typed values, and must do so even when placed inside a payload.
 */
using System.Text.Json.Serialization;
using Tolvane;

namespace Merrowdale.Tests.Kernel;

public class JsonUtilTests
{
    public class Note
    {
        public string text = "";
        public double when;
        public List<int> days = [];
        public Dictionary<string, object?> more = [];
        public Type? kind;
        /// <summary>
        /// The converter also accepts the list as JSON inside a string, as in "[3, 4]" below.
        /// </summary>
        [JsonConverter(typeof(JsonListConverter<int>))] public List<int> late = [];
    }

    [Fact]
    public void A_request_payload_is_plain_JSON_and_its_entries_can_be_read_as_typed_objects()
    {
        string sent = JsonUtil.Serialize(new Dictionary<string, object?>
        {
            ["action"] = "Check",
            ["tollock"] = 5u,
            ["at"] = new DateTimeOffset(2026, 1, 1, 0, 0, 0, TimeSpan.Zero),
            ["note"] = new Note { text = "hi", days = [1] },
            ["list"] = new[] { 1.5, 2 },
        });
        Assert.StartsWith("""{"action":"Check","tollock":5,"at":"2026-01-01T00:00:00.000+00:00","note":{"text":"hi",""", sent);

        Dictionary<string, object?> got = JsonUtil.DeserializePayload(sent);
        // A payload carries no number types, so the uint 5 comes back as a long and 1.5 as a
        // double.
        Assert.Equal((5L, 1.5), (got["tollock"], ((List<object?>)got["list"]!)[0]));
        Assert.Equal([1], JsonUtil.Deserialize<Note>(got, "note")!.days);
        got["asText"] = """{"text": "told", "late": "[3, 4]", "kind": "Tolvane.IdleNum"}""";
        // The names are tried in order, and an entry that is itself JSON text is parsed. A single
        // missing name gives null, but when several are given and none exists, the call throws.
        Note told = JsonUtil.Deserialize<Note>(got, "missing", "asText")!;
        Assert.Equal(("told", 4, typeof(IdleNum)), (told.text, told.late[1], told.kind));
        Assert.Null(JsonUtil.Deserialize<Note>(got, "missing"));
        Assert.Throws<KeyNotFoundException>(() => JsonUtil.Deserialize<Note>(got, "missing", "missing too"));
    }

    [Fact]
    public void A_save_inside_a_payload_keeps_the_types_of_its_values()
    {
        var note = new Note { more = { ["int"] = 5, ["amount"] = new IdleNum(3, 9) } };
        Dictionary<string, object?> reply = JsonUtil.DeserializePayload($$"""{"note": {{SerializerUtil.Serialize(note)}}}""");
        Note back = JsonUtil.Deserialize<Note>(reply, "note")!;
        // The value must come back as an int, not as the long that plain payload numbers become.
        Assert.Equal(5, back.more["int"]);
        Assert.Equal(new IdleNum(3, 9), back.more["amount"]);
    }

    [Fact]
    public void The_binary_form_brings_everything_back()
    {
        var note = new Note
        {
            text = "Überraschung 🐻",
            when = 1e300,
            days = [1, -2],
            more = { ["long"] = 1L << 40, ["none"] = null, ["on"] = true, ["deep"] = new Dictionary<string, object?> { ["x"] = 5 } }
        };
        string text = JsonUtil.ToBsonString(note);
        // Note has no equality of its own, so both sides are compared as saved text, which also
        // includes the value types in "more".
        Assert.Equal(SerializerUtil.Serialize(note), SerializerUtil.Serialize(JsonUtil.FromBsonString<Note>(text)));
    }
}
