/*
 * Keeps a player's mails in one list typed by the base class, so a reader must test the runtime
 * type of each mail to reach the payload its subclass adds.
 */
namespace Tolvane.Merrowdale.Model;

public class MailboxManager : AuxDataManager<MailboxManager>
{
    public long instanceId;
    public List<Mail> mails = [];
}

public class Mail
{
    public long instanceId;
    public long ttl;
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
    /// <summary>
    /// Null until filled, so check it before looking up a rank.
    /// </summary>
    public dbLeaderboardEntry<Avatar>[]? leaderboardEntries;
    public int rank;
}
