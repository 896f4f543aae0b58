namespace Tolvane.Merrowdale.Template;

/// <summary>A season of house challenges, one a day.</summary>
public class HouseChallengeEventDef : ScheduledDef
{
    private const string Name = "HChallenge_";

    public HouseChallengeDef[] challenges = [];
    public int leaderboardSize = 200;

    public HouseChallengeEventDef() { }

    public HouseChallengeEventDef(DateTimeOffset start, DateTimeOffset end, HouseChallengeDef[] challenges) : base(start, end)
    {
        this.challenges = challenges;
        id = CreateId();
    }

    public static HouseChallengeEventDef? GetEventDef(string? id) => LoadedData.Find<HouseChallengeEventDefModel>()?.GetById(id);

    /// <summary>
    /// Returns the season with this ID. If a changed calendar has moved the challenge to another season, returns a copy of that season with
    /// the start time that the ID contains.
    /// </summary>
    public static HouseChallengeEventDef? GetEventDef(string? id, string? challengeHouseId) =>
        LoadedData.Find<HouseChallengeEventDefModel>()?.GetById(id, challengeHouseId);

    public static HouseChallengeEventDef? GetCurActive() => LoadedData.Find<HouseChallengeEventDefModel>()?.GetActive();

    /// <summary>Returns the index of a season: the number of seasons that started before it. -1 for an unknown ID.</summary>
    public static int GetHouseChallengeEventDefIndex(string eventId) => LoadedData.Get<HouseChallengeEventDefModel>().NumBefore(eventId);

    public HouseChallengeDef? GetHouseChallengeDefReadyForEntry()
    {
        long now = ServerTime.Unix;
        return Array.Find(challenges, c => c.submitStart <= now && now <= c.submitEnd);
    }

    public HouseChallengeDef? GetHouseChallengeDef(string? challengeHouseId) =>
        Array.Find(challenges, c => c.GetChallengeHouseId() == challengeHouseId);

    internal override ScheduledDef Later(long seconds)
    {
        var copy = (HouseChallengeEventDef)base.Later(seconds);
        copy.challenges = [.. challenges.Select(c => c.Later(seconds))];
        return copy;
    }

    protected override string CreateId() => Name + startAt;

    protected override long? ReadStart(string id) =>
        id.StartsWith(Name, StringComparison.Ordinal) && long.TryParse(id[Name.Length..], out long start) ? start : null;
}
