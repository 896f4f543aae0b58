using System.Text.Json;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Races;

namespace Merrowdale.LocalBackend.Challenges;

/// <summary>
/// Runs the daily room challenge: rates the player's room, reveals the rating when the day is over, and lets the player vote on other rooms
/// meanwhile.
/// </summary>
internal sealed class ChallengeFunctions(TimeProvider clock)
{
    private const int VotesADay = 5, KeptSeasons = 3, LongestHouse = 200_000;
    private const long DaySec = 86400, DayStartSec = 7 * 3600;

    private long Now => clock.GetUtcNow().ToUnixTimeSeconds();

    /// <summary>
    /// Submits the player's room for a challenge, which is possible only once. The rating is decided now and stays hidden until the day is
    /// over.
    /// </summary>
    internal JsonObject Submit(Call call, JsonObject data)
    {
        string id = call.Required("challengeHouseId");
        JsonObject houses = Season(call, data)["houses"]!.AsObject();
        if (houses.ContainsKey(id))
            throw new BackendError("ERR_ALREADY_SUBMITTED");
        JsonObject house = ReadHouse(call.LongText("house"));
        house["status"] = "Submitted";
        house["submittedAt"] = Now;
        house["normalizedRating"] = -1;
        house["readyAt"] = Math.Max(Now, call.Payload["readyAt"]?.GetValue<long>() ?? 0);
        house["verdict"] = Verdict.Of(call.Caller.Pid, id, call.Payload["quality"]?.GetValue<double>() ?? 0);
        houses[id] = house;
        return [];
    }

    /// <summary>Reveals the rating and marks the reward as claimed. A repeated call has the same result.</summary>
    internal JsonObject Claim(Call call, JsonObject data)
    {
        if (Season(call, data)["houses"]![call.Required("challengeHouseId")] is not JsonObject house
            || house["readyAt"]!.GetValue<long>() > Now)
            throw new BackendError("ERR_NOT_READY");
        house["status"] = "RewardsClaimed";
        house["normalizedRating"] = house["verdict"]!.GetValue<double>();
        return [];
    }

    /// <summary>Picks two bears whose rooms the player compares. They stay the same until the player has voted.</summary>
    internal JsonObject VoteStart(Call call, JsonObject data)
    {
        JsonObject season = Season(call, data);
        Refill(season);
        if (season["votesLeft"]!.GetValue<int>() <= 0)
            throw new BackendError("ERR_NO_VOTES");
        if (season["voteOptions"] is JsonArray { Count: > 0 })
            return [];
        string id = call.Required("challengeHouseId");
        // Each vote of the day takes a pair of its own from the same random order, so that no room is shown twice.
        string[] bears = [.. Rivals.Draw($"{id} {season["lastVotesResetAt"]}", call.Caller.Pid)
            .Skip(2 * season["votesLeft"]!.GetValue<int>()).Take(2)];
        season["voteOptions"] = new JsonArray([.. bears.Select(bear => (JsonNode)new JsonObject
        {
            ["pid"] = bear, ["eventId"] = call.Text("eventId"), ["challengeHouseId"] = id, ["normalizedRating"] = Verdict.Of(bear, id, 0.7),
        })]);
        return [];
    }

    internal JsonObject Vote(Call call, JsonObject data)
    {
        JsonObject season = Season(call, data);
        if (season["voteOptions"] is not JsonArray options || !options.Any(o => Call.TextOf(o!["pid"]) == call.Text("votedPid")))
            throw new BackendError("ERR_NO_VOTES");
        season["votesLeft"] = season["votesLeft"]!.GetValue<int>() - 1;
        season["voteOptions"] = new JsonArray();
        return [];
    }

    private void Refill(JsonObject season)
    {
        long today = (Now - DayStartSec) / DaySec * DaySec + DayStartSec;
        if (season["lastVotesResetAt"]!.GetValue<long>() >= today)
            return;
        season["lastVotesResetAt"] = today;
        season["votesLeft"] = VotesADay;
        season["voteOptions"] = new JsonArray();
    }

    private static JsonObject Season(Call call, JsonObject data)
    {
        string id = call.Required("eventId");
        if (data["challengeHouseManagers"] is not JsonArray seasons)
            data["challengeHouseManagers"] = seasons = [];
        if (seasons.FirstOrDefault(s => Call.TextOf(s!["challengeId"]) == id) is JsonObject known)
            return known;
        var season = new JsonObject
        {
            ["challengeId"] = id,
            ["houses"] = new JsonObject(),
            ["votesLeft"] = 0,
            ["lastVotesResetAt"] = 0L,
            ["voteOptions"] = new JsonArray()
        };
        seasons.Add(season);
        seasons.RemoveRange(0, Math.Max(0, seasons.Count - KeptSeasons));
        return season;
    }

    private static JsonObject ReadHouse(string? text)
    {
        try
        {
            return text?.Length <= LongestHouse && JsonNode.Parse(text) is JsonObject house
                ? house
                : throw new BackendError("ERR_BAD_HOUSE");
        }
        catch (JsonException)
        {
            throw new BackendError("ERR_BAD_HOUSE");
        }
    }
}
