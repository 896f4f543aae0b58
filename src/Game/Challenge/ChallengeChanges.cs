/*
 * Defines the data sent with model events about challenge houses, votes and gacha items; items is
 * null until the event's creator sets it.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventAuxChallengeHouseUpdatedData : SharedEventData;

public class ModelEventAuxChallengeVoteSubmittedData : EventData
{
    public string eventId = "";
    public string challengeDefId = "";
}

public class ModelEventChallengeGachaItemsUpdatedData : EventData
{
    public LootChest[] items = null!;
}
