namespace Tolvane.Merrowdale.Model;

/// <summary>The player's mail. While the mailbox is locked, for example during a story, no rewards are granted from it.</summary>
public class MailboxManager : AuxDataManager<MailboxManager>
{
    private readonly CountedLocks mailLocks = new();

    public long instanceId;
    public List<Mail> mails = [];

    /// <summary>
    /// Takes over another manager's data. Both then use the same list of mails, not a copy. Not used by the shipped logic module.
    /// </summary>
    public void CopyFrom(MailboxManager other) => (instanceId, mails) = (other.instanceId, other.mails);

    public Mail? GetMailByInstanceId(long id) => mails.Find(m => m.instanceId == id);

    /// <summary>Returns the first mail of exactly this class, not of a derived one.</summary>
    public T? GetMailByType<T>() where T : Mail => (T?)mails.Find(static m => m.GetType() == typeof(T));

    public void RemoveMail(long id) => mails.RemoveAll(m => m.instanceId == id);

    public void IncLock(string key) => mailLocks.Inc(key);

    public void DecLock(string key) => mailLocks.Dec(key);

    public bool IsMailLock() => mailLocks.IsHeld;
}

/// <summary>
/// A mail. Each type of mail is a derived class. Saved mail of a type that neither the client nor the loaded logic module defines is kept
/// as an instance of this class.
/// </summary>
public class Mail
{
    public long instanceId;

    /// <summary>Unix time in seconds at which the mail expires; 0 if it never does.</summary>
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
