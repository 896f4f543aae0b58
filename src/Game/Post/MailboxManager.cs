namespace Tolvane.Merrowdale.Model;

/// <summary>The player's post. While a lock is held, none is handed out.</summary>
public class MailboxManager : AuxDataManager<MailboxManager>
{
    private readonly CountedLocks mailLocks = new();

    public long instanceId;
    public List<Mail> mails = [];

    /// <summary>Takes over the other one's post itself, not a copy.</summary>
    public void CopyFrom(MailboxManager other) => (instanceId, mails) = (other.instanceId, other.mails);

    public Mail? GetMailByInstanceId(long id) => mails.Find(m => m.instanceId == id);

    /// <summary>The first letter of exactly that class.</summary>
    public T? GetMailByType<T>() where T : Mail => (T?)mails.Find(static m => m.GetType() == typeof(T));

    public void RemoveMail(long id) => mails.RemoveAll(m => m.instanceId == id);

    public void IncLock(string key) => mailLocks.Inc(key);

    public void DecLock(string key) => mailLocks.Dec(key);

    public bool IsMailLock() => mailLocks.IsHeld;
}

/// <summary>A letter. One that is no more than this was written by rules that are gone, and waits for them.</summary>
public class Mail
{
    public long instanceId;

    /// <summary>Until when it is kept.</summary>
    public long ttl;

    public bool IsKnown => GetType() != typeof(Mail);
}

public class MailChallengeHouseResult : Mail
{
    public ChallengeHouseResult? challengeHouseResult;
}

public class MailChallengeHouseSubmitted : Mail
{
    public string? eventId;
    public string? challengeHouseDefId;
}

public class MailChallengeHouseVoted : Mail
{
    public string? eventId;
    public string? challengeHouseDefId;
}

public class MailPromoCode : Mail
{
    public string? promoCode;
}

public class MailRaceResult : Mail
{
    public string? eventId;
    public dbLeaderboardEntry<Avatar>[]? leaderboardEntries;
    public int rank;
}
