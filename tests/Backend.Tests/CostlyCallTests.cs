/*
 * Measures what single requests cost the backend, and checks that a save keeps its exact text.
 * Backend.Answer is called directly on the test's thread, without HTTP, so CPU time and
 * allocations can be read around it. The constructor signs up one player, and Call then adds that
 * player's credentials to each later request.
 */
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend;

namespace Merrowdale.Tests;

/// <summary>Calls that a stranger makes as expensive as possible. Even a single one matters, because all other calls wait for it.</summary>
public sealed class CostlyCallTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("merrowdale").FullName;
    private readonly Backend backend;
    /// <summary>
    /// Still null while the constructor signs the player up, which Call relies on to leave out
    /// "tolAuth".
    /// </summary>
    private readonly JsonObject player;

    public CostlyCallTests()
    {
        backend = new Backend(new BackendOptions { DataFolder = folder, ContentFolder = folder });
        player = SignUp();
    }

    public void Dispose()
    {
        backend.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Expensive_requests_stay_within_the_limits_for_CPU_time_and_memory()
    {
        const int MostMilliseconds = 700, MostMegabytes = 40;
        // The 50 levels stay below the JSON parser's default limit of 64, even with the object
        // around them. So the text gets past the parser, and its 300,000 numbers have to be
        // handled.
        string lists = new string('[', 50) + string.Join(',', Enumerable.Repeat(1, 300_000)) + new string(']', 50);
        string seasons = string.Join(',', Enumerable.Repeat("{}", 130_000));
        // Stores the 130,000 seasons beforehand, outside the measurement, so that
        // "challengeVoteStart" meets them later.
        Ask("PlayerData", "InitSync", new()
        {
            ["clientDbPlayerAux"] = $$$"""{"playerAuxData":{"revision":9,"challengeHouseManagers":[{{{seasons}}}]}}"""
        });
        (string What, int Times, string Function, string Action, JsonObject Payload)[] calls =
        [
            ("lists in place of a text", 1, "PlayerAux", "setName", new() { ["name"] = JsonNode.Parse(lists) }),
            ("lists in a save", 1, "PlayerData", "AutoSync", new() { ["clientDbPlayer"] = $$$"""{"pid":{{{lists}}},"playerData":{}}""" }),
            ("too many seasons", 1, "PlayerAux", "challengeVoteStart", new() { ["eventId"] = "S", ["challengeHouseId"] = "1" }),
            ("too many race entries", 3, "PlayerAux", "raceSync",
                new() { ["eventId"] = "R", ["startAt"] = 0, ["endAt"] = 1, ["entries"] = JsonNode.Parse($"[{string.Join(',', new int[500_000])}]") }),
            ("wrong passwords", 100, "TolAuth", "Login", new() { ["pid"] = SignUp()["pid"]!.ToString(), ["password"] = "wrong" }),
        ];
        foreach ((string what, int times, string function, string action, JsonObject payload) in calls)
        {
            // Serialized before the measurement starts, so that only the backend's work counts.
            string call = Call(function, action, payload);
            // Counts all bytes this thread allocates, including those already collected, so it is
            // a total and not a peak.
            long allocated = GC.GetAllocatedBytesForCurrentThread();
            TimeSpan start = Environment.CpuUsage.TotalTime;
            // The limits apply to all repetitions together: 100 wrong passwords in under 700 ms
            // means less than 7 ms each on average.
            for (int i = 0; i < times; i++)
                backend.Answer(call);
            double milliseconds = (Environment.CpuUsage.TotalTime - start).TotalMilliseconds;
            // Shifting by 20 divides by 1,048,576 and rounds down, so 39.9 MB passes as 39, while
            // 40 MB fails.
            long megabytes = (GC.GetAllocatedBytesForCurrentThread() - allocated) >> 20;
            Assert.True(milliseconds < MostMilliseconds && megabytes < MostMegabytes, $"{what}: {milliseconds} ms, {megabytes} MB");
        }
    }

    [Fact]
    public void A_save_is_stored_as_it_was_sent()
    {
        // The backend must store the text as it was sent. If it serialized the save again, each U+E000 would become six characters.
        string rare = new('\ue000', 1000), pid = player["pid"]!.ToString();
        Ask("PlayerData", "InitSync", new() { ["clientDbPlayer"] = $$$"""{"pid":"{{{pid}}}","playerData":{"note":"{{{rare}}}"}}""" });
        Assert.Contains(rare, Ask("PlayerData", "InitSync", [])["dbPlayer"]!.ToString());
    }

    private JsonObject SignUp() =>
        Ask("TolAuth", "Create", new() { ["token"] = Ask("TolAuth", "CreateAccountToken", [])["token"]!.ToString() });

    private JsonObject Ask(string function, string action, JsonObject payload) =>
        JsonNode.Parse(backend.Answer(Call(function, action, payload)))!.AsObject();

    /// <summary>
    /// Changes the given payload and returns it as text. Once player is set, even the second
    /// sign-up in the cost test carries the first player's credentials.
    /// </summary>
    private string Call(string function, string action, JsonObject payload)
    {
        (payload["functionName"], payload["action"]) = (function, action);
        if (player != null)
            payload["tolAuth"] = new JsonObject { ["pid"] = player["pid"]!.ToString(), ["jwt"] = player["jwt"]!.ToString() };
        return payload.ToJsonString();
    }
}
