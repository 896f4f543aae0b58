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
    public string[] pids = null!;
}

public class ViewEventChallengeGachaRollData : EventData;

public class ViewEventChallengeGachaRerollData : EventData;

public class ViewEventChallengeGachaPurchaseData : EventData;

public partial class EventDataPool
{
    public ViewEventHouseChallengeSubmitRequestedData GetViewEventHouseChallengeSubmitRequestedData(string challengeDefId, string texEncoded)
    {
        ViewEventHouseChallengeSubmitRequestedData data = GetFromPool<ViewEventHouseChallengeSubmitRequestedData>();
        (data.challengeDefId, data.texEncoded) = (challengeDefId, texEncoded);
        return data;
    }

    public ViewEventChallengeVoteStartRequestedData GetViewEventChallengeVoteStartRequestedData() => GetFromPool<ViewEventChallengeVoteStartRequestedData>();

    public ViewEventChallengeVoteToServerData GetViewEventChallengeVoteToServerData(string eventId, string challengeDefId, string[] pids)
    {
        ViewEventChallengeVoteToServerData data = GetFromPool<ViewEventChallengeVoteToServerData>();
        (data.eventId, data.challengeDefId, data.pids) = (eventId, challengeDefId, pids);
        return data;
    }

    public ViewEventChallengeGachaRollData GetViewEventChallengeGachaRollData() => GetFromPool<ViewEventChallengeGachaRollData>();

    public ViewEventChallengeGachaRerollData GetViewEventChallengeGachaRerollData() => GetFromPool<ViewEventChallengeGachaRerollData>();

    public ViewEventChallengeGachaPurchaseData GetViewEventChallengeGachaPurchaseData() => GetFromPool<ViewEventChallengeGachaPurchaseData>();
}
