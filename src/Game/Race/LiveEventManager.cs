namespace Tolvane.Merrowdale.Model;

/// <summary>The race: points are written down with the place in the garden where they were earned, until the backend has them.</summary>
public class LiveEventManager : AuxDataManager<LiveEventManager>
{
    /// <summary>
    /// The last one given out. It goes by the clock, so that an entry is never taken for another, not even for one of another computer.
    /// </summary>
    public ulong raceEntryUid = 1;

    public string? eventId;
    public Dictionary<string, int> eventPurchaseCount = [];
    public List<RacePointEntry> raceJournal = [];
    public int lastSeenRaceRank = -1;
    public int lastSeenRacePts = -1;
    public bool wasEventOpened;

    public void ResetToNewEvent(string eventId)
    {
        (this.eventId, wasEventOpened, lastSeenRaceRank, lastSeenRacePts) = (eventId, false, -1, -1);
        eventPurchaseCount.Clear();
        raceJournal.Clear();
    }

    public void AddNewRaceEntry(int pts, int mainChap, int subChap, int floorIndex, int floorLvl)
    {
        raceEntryUid = Math.Max(raceEntryUid + 1, (ulong)ServerTime.Utc.ToUnixTimeMilliseconds());
        raceJournal.Add(new RacePointEntry
        {
            uid = raceEntryUid,
            ts = ServerTime.Unix,
            pts = pts,
            mainChap = mainChap,
            subChap = subChap,
            fIndex = floorIndex,
            fLvl = floorLvl
        });
    }

    public int GetRacePtsDelta() => raceJournal.Sum(static e => e.pts);

    public void RemoveJournalEntries(ulong[]? uids)
    {
        if (uids != null)
            raceJournal.RemoveAll(e => uids.Contains(e.uid));
    }

    public int GetPurchaseCount(string offerId) => eventPurchaseCount.CountOf(offerId);

    public void IncPurchaseCount(string offerId) => eventPurchaseCount.AddTo(offerId, 1);
}

public struct RacePointEntry
{
    public ulong uid;
    public long ts;
    public int pts, mainChap, subChap, fIndex, fLvl;
}

/// <summary>The standing, as the backend last reported it.</summary>
public class RaceAuxManager : AuxManager
{
    /// <summary>Rivals are shown no further ahead than this many times the player's own score.</summary>
    private const int RivalLead = 11;

    public string? liveEventId;
    public string? status;
    public dbLeaderboardEntry<Avatar>[]? leaderboardEntries;

    public dbLeaderboardEntry<Avatar>? GetLeaderboardEntry(string pid) => Array.Find(leaderboardEntries ?? [], e => e.pid == pid);

    /// <summary>A plausible standing until the backend reports the next one: own points count at once, rivals stay within reach.</summary>
    public void ClientPredictLeaderboardScores(string pid, int racePointsDelta) =>
        ClientPredictLeaderboardScores(pid, racePointsDelta, liveEventId, leaderboardEntries);

    public static void ClientPredictLeaderboardScores(string pid, int racePointsDelta, string? liveEventId,
        dbLeaderboardEntry<Avatar>[]? leaderboardEntries)
    {
        if (leaderboardEntries is not { Length: > 0 })
            return;
        double own = 0;
        foreach (dbLeaderboardEntry<Avatar> entry in leaderboardEntries)
        {
            entry.aiScore = entry.score;
            if (entry.pid == pid)
                own = entry.aiScore += racePointsDelta;
        }
        // Each for itself, so that whoever is within reach shows the score that they have.
        double highest = (HeadStart(liveEventId) + own) * RivalLead;
        foreach (dbLeaderboardEntry<Avatar> entry in leaderboardEntries)
            if (entry.pid != pid)
                entry.aiScore = Math.Min(entry.aiScore, highest);
        Array.Sort(leaderboardEntries, static (a, b) => (b.aiScore, b.score).CompareTo((a.aiScore, a.score)));
    }

    /// <summary>97 to 113: another one for each race, the same all through it.</summary>
    private static int HeadStart(string? liveEventId) => 97 + (int)(StringUtil.StableHash(liveEventId) % 17);
}
