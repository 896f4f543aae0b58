/*
 * Holds the calendar of house challenges and looks up the one that is open for entries or has a
 * given id. The static methods go through the schedule model to a season, and the season then
 * searches its own challenges. A challenge is identified by its house template and tag index
 * together.
 */
namespace Tolvane.Merrowdale.Template;

/// <summary>A season of house challenges, one a day.</summary>
public class HouseChallengeEventDef : ScheduledDef
{
    public HouseChallengeDef[] challenges = [];
    public int leaderboardSize = 200;

    public static HouseChallengeEventDef? GetEventDef(string? id) => StaticData.Find<HouseChallengeEventDefModel>()?.GetById(id);

    public static HouseChallengeEventDef? GetCurActive() => StaticData.Find<HouseChallengeEventDefModel>()?.GetActive();

    /// <summary>
    /// Position in the model's whole list, without a filter by player; -1 if the id or the list is
    /// missing.
    /// </summary>
    public static int GetHouseChallengeEventDefIndex(string eventId) => StaticData.Get<HouseChallengeEventDefModel>().data?.FindIndex(d => d.id == eventId) ?? -1;

    public HouseChallengeDef? GetHouseChallengeDefReadyForEntry()
    {
        long now = ServerTime.Unix;
        // Both ends count, and the first match in array order wins if submission windows overlap.
        // Voting times play no part here.
        return Array.Find(challenges, c => c.submitStart <= now && now <= c.submitEnd);
    }

    public HouseChallengeDef? GetHouseChallengeDef(string challengeHouseId) => Array.Find(challenges, c => c.GetChallengeHouseId() == challengeHouseId);
}

/// <summary>One challenge: furnish a house to a theme, and let others judge.</summary>
public class HouseChallengeDef
{
    /// <summary>
    /// Built on the first request and then kept, so later changes to the template id or tag index
    /// don't reach it. Template "cottage" with tag index 2 gives "cottage_2".
    /// </summary>
    private string? challengeHouseId;

    public int tagIndex;
    public string houseTemplateId = "";
    public LootChest[]? hDecorReq;
    public LootChest? rewardSubmit;
    public LootChest[]? rewardFourStar;
    public LootChest[]? rewardFiveStar;
    public long submitStart, submitEnd, voteStart, voteEnd;

    public static string GetChallengeHouseId(string houseTemplateId, int tagIndex) => $"{houseTemplateId}_{tagIndex}";

    public string GetChallengeHouseId() => challengeHouseId ??= GetChallengeHouseId(houseTemplateId, tagIndex);

    public LootChest? GetRequiredTag() => this.Hook().Ask((LootChest?)null, this);

    public HouseDecorTags GetRequiredTagType() => this.Hook().Ask(HouseDecorTags.None, this);
}

public class HouseChallengeEventDefModel : ScheduleModel<HouseChallengeEventDef>;
