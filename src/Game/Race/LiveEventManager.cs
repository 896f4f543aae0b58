namespace Tolvane.Merrowdale.Model;

/// <summary>
/// The saved state of the race. Points are kept in a journal, with the floor where they were earned, until the backend has received them.
/// </summary>
public class LiveEventManager : AuxDataManager<LiveEventManager>
{
    /// <summary>
    /// ID of the latest journal entry: the Unix time in milliseconds, or the previous ID plus 1 if that is higher. The backend ignores
    /// entries with an ID that it already knows, and a plain counter could repeat IDs from the player's other devices.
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

/// <summary>The leaderboard from the backend's last report. The scores are estimated until the next report.</summary>
public class RaceAuxManager : AuxManager
{
    /// <summary>A rival's shown score is at most this many times the sum of the player's score and <see cref="HeadStart"/>.</summary>
    private const int RivalLead = 11;

    public string? liveEventId;
    public string? status;
    public dbLeaderboardEntry<Avatar>[]? leaderboardEntries;

    public dbLeaderboardEntry<Avatar>? GetLeaderboardEntry(string pid) => Array.Find(leaderboardEntries ?? [], e => e.pid == pid);

    /// <summary>
    /// Estimates the leaderboard until the backend reports it again: adds the player's new points and limits the lead of rivals.
    /// </summary>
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
        // Reduce only the scores above the limit; the other rivals keep their real score.
        double highest = (HeadStart(liveEventId) + own) * RivalLead;
        foreach (dbLeaderboardEntry<Avatar> entry in leaderboardEntries)
            if (entry.pid != pid)
                entry.aiScore = Math.Min(entry.aiScore, highest);
        Array.Sort(leaderboardEntries, static (a, b) => (b.aiScore, b.score).CompareTo((a.aiScore, a.score)));
    }

    /// <summary>
    /// Returns the points that are added to the player's score before it is multiplied by <see cref="RivalLead"/>. Without them, a player
    /// with 0 points would see all rivals at 0, too. The number is from 97 to 113, depending on the race.
    /// </summary>
    private static int HeadStart(string? liveEventId) => 97 + (int)(StringUtil.StableHash(liveEventId) % 17);
}
