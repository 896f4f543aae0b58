/*
 * Defines the data of view events that ask for an action in a challenge: submitting a house,
 * starting or sending a vote, and gacha actions.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventHouseChallengeSubmitRequestedData : EventData
{
    public string challengeDefId = "";
    public string texEncoded = "";
}

public class ViewEventChallengeVoteStartRequestedData : EventData;

public class ViewEventChallengeVoteToServerData : EventData
{
    public string eventId = "";
    public string challengeDefId = "";
    /// <summary>
    /// Null until the sender fills it, although the type doesn't allow null.
    /// </summary>
    public string[] pids = null!;
}

public class ViewEventChallengeGachaRollData : EventData;

public class ViewEventChallengeGachaRerollData : EventData;

public class ViewEventChallengeGachaPurchaseData : EventData;
