using System.Text.Json;
using System.Text.Json.Nodes;

namespace Merrowdale.LocalBackend.Races;

/// <summary>Adds up a player's race points and ranks the player among the rivals.</summary>
internal sealed class RaceFunctions(Database database, TimeProvider clock)
{
    /// <summary>Points that a new player is expected to reach in a whole race.</summary>
    private const double FirstPace = 22_000;

    private const double LeastPace = 3000;
    private const int MostPointsAtOnce = 5000;
    private const long LongestRace = 31 * 86400, ShortestRun = 24 * 3600;

    /// <summary>
    /// How many of the player's last races set the rivals' pace. Scores vary too much from race to race to go by a single one.
    /// </summary>
    private const int RacesRemembered = 3;

    /// <summary>Limits for each player, to keep calls fast and the database small. Each entry adds points to the player's score.</summary>
    private const int MaxEntriesPerCall = 500, MaxStoredEntries = 30_000, MaxStoredRaces = 30;

    /// <param name="LastUid">Score entries up to this ID were counted by an older version of the backend. 0 if there are none.</param>
    private sealed record RaceState(long StartAt, long EndAt, double Score, long LastUid, double Pace);

    /// <summary>Adds the score entries that the player has earned since the last call, and updates the standings.</summary>
    internal JsonObject Sync(Call call, JsonObject data)
    {
        string pid = call.Caller.Pid, race = call.Required("eventId");
        RaceState state = Find(pid, race) ?? Join(call, pid, race, data);
        // Take them from the parsed text: a JsonArray would create a node for each entry sent, while all other calls wait.
        JsonElement[] entries = call.Sent.TryGetProperty("entries", out JsonElement sent) && sent.ValueKind == JsonValueKind.Array
            ? [.. sent.EnumerateArray().Take(MaxEntriesPerCall).Where(static e => e.ValueKind == JsonValueKind.Object)] : [];
        long numKept = (long)database.Row($"SELECT COUNT(*) FROM raceNote WHERE pid = {pid}")![0]!;
        // The score in the player's data takes precedence: it belongs to the latest save, which may come from another backend.
        double score = ScoreOf(pid, race, data) ?? state.Score;
        foreach (JsonElement entry in entries)
        {
            // Count each entry once: skip those in raceNote, and those up to LastUid, which an older version counted without storing them.
            if (Uid(entry) <= state.LastUid || numKept >= MaxStoredEntries
                || database.Run($"INSERT OR IGNORE INTO raceNote (pid, eventId, uid) VALUES ({pid}, {race}, {Uid(entry)})") == 0)
                continue;
            numKept++;
            if (entry.GetProperty("ts").GetInt64() is var earnedAt && earnedAt >= state.StartAt && earnedAt <= state.EndAt)
                score += Math.Clamp(entry.GetProperty("pts").GetInt32(), 0, MostPointsAtOnce);
        }
        database.Run($"UPDATE race SET score = {score} WHERE pid = {pid} AND eventId = {race}");
        data["raceAuxManager"] = Standing(call, pid, race, state with { Score = score });
        return new JsonObject { ["countedUids"] = new JsonArray([.. entries.Select(n => (JsonNode)Uid(n))]) };
    }

    private JsonObject Standing(Call call, string pid, string race, RaceState state)
    {
        long now = clock.GetUtcNow().ToUnixTimeSeconds();
        IEnumerable<JsonObject> field = Rivals.At(race, pid, state.Pace, state.StartAt, state.EndAt, Math.Min(now, state.EndAt))
            .Select(r => Row($"bear-{r.Bear}", r.Score, null));
        JsonObject own = Row(pid, state.Score, call.Payload["avatar"]?.DeepClone());
        return new JsonObject
        {
            ["liveEventId"] = race,
            ["status"] = now > state.EndAt ? "finished" : "running",
            ["pace"] = state.Pace,
            // The player is first in the list and the sort is stable, so with equal points the player ranks before a rival.
            ["leaderboardEntries"] = new JsonArray([.. field.Prepend(own).OrderByDescending(static r => (double)r["score"]!)]),
        };

        JsonObject Row(string who, double score, JsonNode? avatar) =>
            new() { ["pid"] = who, ["eventId"] = race, ["score"] = score, ["aiScore"] = score, ["json"] = avatar };
    }

    private RaceState? Find(string pid, string race) =>
        database.Row($"SELECT startAt, endAt, score, lastUid, pace FROM race WHERE pid = {pid} AND eventId = {race}") is [long start,
            long end, double score, long uid, double pace]
            ? new RaceState(start, end, score, uid, pace) : null;

    private static bool IsOf(string race, JsonObject data) => Call.TextOf(data["raceAuxManager"]!["liveEventId"]) == race;

    private static double? ScoreOf(string pid, string race, JsonObject data) =>
        IsOf(race, data) ? (data["raceAuxManager"]!["leaderboardEntries"] as JsonArray)?.FirstOrDefault(row => Call.TextOf(row?["pid"])
            == pid)?["score"]?.GetValue<double>() : null;

    /// <summary>
    /// Enters the race. The rivals' pace is the player's average score in the last races, unless the client brings a pace from another
    /// backend.
    /// </summary>
    private RaceState Join(Call call, string pid, string race, JsonObject data)
    {
        long start = call.Payload["startAt"]?.GetValue<long>() ?? 0, end = call.Payload["endAt"]?.GetValue<long>() ?? 0;
        // Reject races that start weeks from now, and races too long to be simulated hour by hour.
        if (start < 0 || start > clock.GetUtcNow().ToUnixTimeSeconds() + LongestRace || end <= start || end - start > LongestRace)
            throw new BackendError("ERR_NO_RACE");
        List<object?[]> last = database.Rows(
            $"SELECT score, eventId, startAt, endAt FROM race WHERE pid = {pid} AND score > 0 ORDER BY endAt DESC LIMIT {RacesRemembered + 1}");
        List<double> scores = [.. last.Take(RacesRemembered).Select(static row => (double)row[0]!)];
        // A new player's first race was usually already running when the player entered: scale its score up to a whole race, or ignore it
        // if less than a day was left.
        if (last.Count is > 0 and <= RacesRemembered && last[^1] is [_, string first, long from, long to])
        {
            long entered = FirstPointsAt(pid, first) ?? from;
            if (to - entered < ShortestRun)
                scores.RemoveAt(scores.Count - 1);
            else
                scores[^1] /= PartLeft(entered, from, to);
        }
        double pace = scores.Count > 0 ? Math.Max(LeastPace, scores.Average())
            : FirstPace * PartLeft(clock.GetUtcNow().ToUnixTimeSeconds(), start, end);
        if (IsOf(race, data))
            pace = data["raceAuxManager"]!["pace"]?.GetValue<double>() ?? pace;
        database.Run($"INSERT INTO race (pid, eventId, startAt, endAt, score, lastUid, pace) VALUES ({pid}, {race}, {start}, {end}, {0.0}, {0L}, {pace})");
        database.Run($"DELETE FROM race WHERE pid = {pid} AND eventId NOT IN (SELECT eventId FROM race WHERE pid = {pid} ORDER BY endAt DESC LIMIT {MaxStoredRaces})");
        database.Run($"DELETE FROM raceNote WHERE pid = {pid} AND eventId NOT IN (SELECT eventId FROM race WHERE pid = {pid} ORDER BY endAt DESC LIMIT {RacesRemembered})");
        return new RaceState(start, end, 0, 0, pace);
    }

    /// <summary>When the player earned the first points in the race. Entry IDs are timestamps in milliseconds.</summary>
    private long? FirstPointsAt(string pid, string race) =>
        database.Row($"SELECT MIN(uid) FROM raceNote WHERE pid = {pid} AND eventId = {race}") is [long uid] ? uid / 1000 : null;

    /// <summary>
    /// Share of the race that is left. If less than a day is left, it counts as a day, because players can earn a day's points in one
    /// evening.
    /// </summary>
    private static double PartLeft(long from, long start, long end) =>
        Math.Clamp((double)Math.Max(ShortestRun, end - from) / (end - start), 0, 1);

    private static long Uid(JsonElement entry) => entry.GetProperty("uid").GetInt64();
}
