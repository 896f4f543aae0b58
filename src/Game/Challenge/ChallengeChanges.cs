namespace Tolvane.Merrowdale.EventsData;

public class ModelEventAuxChallengeHouseUpdatedData : SharedEventData
{
}

public class ModelEventAuxChallengeVoteSubmittedData : EventData
{
    public string eventId = "";
    public string challengeDefId = "";
}

public class ModelEventChallengeGachaItemsUpdatedData : EventData
{
    public LootChest[] items = null!;
}

public partial class EventDataPool
{
    public ModelEventAuxChallengeHouseUpdatedData GetModelEventAuxChallengeHouseUpdatedData()
    {
        ModelEventAuxChallengeHouseUpdatedData data = GetFromPool<ModelEventAuxChallengeHouseUpdatedData>();
        data.src = CoreGameType.None;
        return data;
    }

    public ModelEventAuxChallengeVoteSubmittedData GetModelEventAuxChallengeVoteSubmittedData(string eventId, string challengeDefId)
    {
        ModelEventAuxChallengeVoteSubmittedData data = GetFromPool<ModelEventAuxChallengeVoteSubmittedData>();
        (data.eventId, data.challengeDefId) = (eventId, challengeDefId);
        return data;
    }

    public ModelEventChallengeGachaItemsUpdatedData GetModelEventChallengeGachaItemsUpdatedData(LootChest[] items)
    {
        ModelEventChallengeGachaItemsUpdatedData data = GetFromPool<ModelEventChallengeGachaItemsUpdatedData>();
        data.items = items;
        return data;
    }
}
