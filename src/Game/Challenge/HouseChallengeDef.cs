/*
 * Describes one challenge by its house template, tag index, rewards and times, and builds the ID
 * by which it is found.
 */
namespace Tolvane.Merrowdale.Template;

/// <summary>One challenge: the player furnishes a house to a theme, and other players rate it.</summary>
public class HouseChallengeDef
{
    private string? challengeHouseId;

    public int tagIndex;
    [Refers(typeof(HouseTemplateModel))] public string houseTemplateId = "";
    public LootChest[]? hDecorReq;
    public LootChest? rewardSubmit;
    public LootChest[]? rewardFourStar;
    public LootChest[]? rewardFiveStar;
    public long submitStart, submitEnd, voteStart, voteEnd;

    public static HouseChallengeDef Create(string houseTemplateType, int exporterIndex) =>
        new() { houseTemplateId = houseTemplateType, tagIndex = exporterIndex };

    public static string GetChallengeHouseId(string houseTemplateId, int tagIndex) => $"{houseTemplateId}_{tagIndex}";

    /// <summary>
    /// Cached at the first call, so houseTemplateId and tagIndex must be final by then. Template
    /// "X" with tag 2 gives "X_2".
    /// </summary>
    public string GetChallengeHouseId() => challengeHouseId ??= GetChallengeHouseId(houseTemplateId, tagIndex);

    internal HouseChallengeDef Later(long seconds)
    {
        // The copy is shallow and shares its reward and requirement arrays with this object, so
        // don't change them in place. A cached ID stays valid, as only times move.
        var copy = (HouseChallengeDef)MemberwiseClone();
        copy.submitStart += seconds;
        copy.submitEnd += seconds;
        copy.voteStart += seconds;
        copy.voteEnd += seconds;
        return copy;
    }
}
