namespace Tolvane.Merrowdale.Model;

/// <summary>The player's houses and votes in one season of challenges, in the form that the backend stores.</summary>
public class ChallengeHouseManager : AuxManager
{
    public string? challengeId;
    public Dictionary<string, ChallengeHouse> houses = [];
    public int votesLeft;
    public long lastVotesResetAt;
    public ChallengeHouseVoteOption[]? voteOptions;

    public void Reset()
    {
        challengeId = null;
        houses.Clear();
    }

    public ChallengeHouse? GetChallengeHouse(string houseTemplateId, int tagIndex) =>
        GetChallengeHouse(HouseChallengeDef.GetChallengeHouseId(houseTemplateId, tagIndex));

    public ChallengeHouse? GetChallengeHouse(string? challengeHouseDefId) =>
        string.IsNullOrEmpty(challengeHouseDefId) ? null : houses.GetValueOrDefault(challengeHouseDefId);
}

public enum ChallengeHouseStatus { Ready = 0, Submitted = 1, RewardsClaimed = 2 }

public class ChallengeHouse : House
{
    public int tagIndex = -1;
    public ChallengeHouseStatus status;
    public long submittedAt;

    /// <summary>The rating by other players, from 0 (worst) to 1 (best); -1 until the votes are counted.</summary>
    public float normalizedRating = -1;

    public ChallengeHouse() { }

    public ChallengeHouse(string houseTemplateId, int tagIndex) : base(HouseType.Event, houseTemplateId) => this.tagIndex = tagIndex;
}

public class ChallengeHouseResult
{
    public string? eventId;
    public string? challengeHouseId;
    public House? house;
    public float normalizedRating;
}

public class ChallengeHouseVoteOption : ChallengeHouseResult
{
    public string? pid;
}

public class ChallengeHouseVoteOptions
{
    public string? eventId;
    public string? challengeHouseId;
}

public class HouseVoteInfo
{
    public string? uuid;
    public string? eventId;
    public string? challengeHouseId;
    public List<dbLeaderboardEntry<House>[]> pairs = [];
}

/// <summary>
/// A player's entry in a leaderboard. <c>json</c> holds the player's avatar in a race, and the player's house in a challenge.
/// </summary>
public class dbLeaderboardEntry<T>
{
    public string? pid;
    public string? eventId;
    public string? name;
    public string? leaderboardId;
    public double score;
    public int votes;
    public double aiScore;
    public long ttl;
    public T? json;
}
