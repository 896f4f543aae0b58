/*
 * Holds what the backend supplies about the player's name, house challenges and ranked lists.
 * ChallengeHouseManager keeps entries as ChallengeHouse, a furnished house with a submission
 * status, and the candidates for voting as vote options. dbLeaderboardEntry wraps ranked content
 * of type T.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>A manager of the data that only the backend writes.</summary>
public abstract class AuxManager
{
    /// <summary>
    /// Not saved, so it is false after loading until something sets it.
    /// </summary>
    [NotStored] public bool isReady;
}

public class NameManager : AuxManager
{
    public int nameChangeCredits;
    public string? name;
    public string? safeName;
}

public class ChallengeHouseManager : AuxManager
{
    public string? challengeId;
    public Dictionary<string, ChallengeHouse> houses = [];
    public int votesLeft;
    public long lastVotesResetAt;
    public ChallengeHouseVoteOption[]? voteOptions;
}

public enum ChallengeHouseStatus { Ready = 0, Submitted = 1, RewardsClaimed = 2 }

public class ChallengeHouse : House
{
    public int tagIndex = -1;
    public ChallengeHouseStatus status;
    public long submittedAt;
    /// <summary>
    /// Starts at -1, which keeps an unset rating apart from 0; the rating in ChallengeHouseResult
    /// starts at 0.
    /// </summary>
    public float normalizedRating = -1;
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

/// <summary>One entry of a list that the backend ranks.</summary>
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
    /// <summary>
    /// An Avatar in race lists, a House in vote pairs; null if absent.
    /// </summary>
    public T? json;
}
