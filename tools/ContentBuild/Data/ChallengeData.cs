using System.Text.Json.Nodes;

namespace Merrowdale.ContentBuild.Data;

/// <summary>Creates the daily decorating challenges from their table, in seasons of four days that repeat in the same order.</summary>
internal static class ChallengeData
{
    private const int DaysInSeason = 4;
    private const long DaySec = 86400;

    /// <summary>5 January 2026, 07:00 UTC, when a game day begins.</summary>
    private const long Start = 1767596400;

    private static readonly string[] room = ["PlanksPineFloorHDecorTemplate", "HeartsMintWallHDecorTemplate"];

    internal static IEnumerable<JsonNode> Houses(Tables tables) => tables.Read("challenges").Select(static row => (JsonNode)new JsonObject
    {
        ["$type"] = "Tolvane.Merrowdale.Template.ChallengeHTemplate",
        ["templateId"] = HouseId(row),
        ["approxGardenLvl"] = -1,
        ["promptTerm"] = "Challenge/" + row["name"],
        ["possibleTags"] = new JsonArray(row["tag"]),
        ["unitIds"] = new JsonArray(row["unit"]),
        ["tagUnitIds"] = new JsonArray(row["unit"]),
        ["viewPrefab"] = "houses/room",
        ["defaultDecorCount"] = One([.. room, .. Lent(row)]),
        ["defaultChallengeDecors"] = One(Lent(row)),
    });

    internal static JsonArray Seasons(Tables tables)
    {
        Row[][] seasons = [.. tables.Read("challenges").Chunk(DaysInSeason)];
        long round = seasons.Length * DaysInSeason * DaySec;
        return new JsonArray([.. seasons.Select((season, i) => (JsonNode)Season(season, Start + i * DaysInSeason * DaySec, round))]);
    }

    private static JsonObject Season(Row[] days, long start, long round) => new()
    {
        ["id"] = "HChallenge_" + start,
        ["startAt"] = start,
        ["endAt"] = start + DaysInSeason * DaySec - 1,
        ["repeatSec"] = round,
        ["challenges"] = new JsonArray([.. days.Select((row, i) => (JsonNode)Challenge(row, start + i * DaySec))]),
    };

    /// <summary>Creates a challenge. Players submit their room on its day, and the result comes the next morning.</summary>
    private static JsonObject Challenge(Row row, long start) => new()
    {
        ["houseTemplateId"] = HouseId(row),
        ["submitStart"] = start,
        ["submitEnd"] = start + DaySec - 1,
        ["voteStart"] = start,
        ["voteEnd"] = start + DaySec - 1,
        // The submitted room must contain the furniture that the challenge's host, a bear, lends the player.
        ["hDecorReq"] = new JsonArray(
            [.. Lent(row).Select(static id => new JsonObject { ["specType"] = "HouseDecor", ["dropCount"] = 1, ["dropType"] = id })]),
        ["rewardSubmit"] = GardenData.Chest("Honey", 60),
        ["rewardFourStar"] = new JsonArray(GardenData.Chest("Gems", 10)),
        ["rewardFiveStar"] = new JsonArray(GardenData.Chest("Gems", 15), GardenData.Chest("Heart", 2)),
    };

    private static string[] Lent(Row row) => [.. row["lent"].Split(' ').Select(static id => id + "HDecorTemplate")];

    private static JsonArray One(string[] decorIds) =>
        new([.. decorIds.Select(static id => new JsonObject { ["key"] = id, ["value"] = 1 })]);

    private static string HouseId(Row row) => row["name"] + "ChallengeHTemplate";
}
