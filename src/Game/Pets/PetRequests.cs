/*
 * Defines the data of pet-related view events. The classes hold values and no logic: those with
 * fields say which pet, name, level or amount is meant, and the empty ones convey their message by
 * type alone.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventPetFeedRequestedData : EventData
{
    public IdleNum amt;
}

public class ViewEventPetIncubatorOpenedData : EventData;

public class ViewEventPetAdoptRequestedData : EventData;

public class ViewEventPetEvolveRequestedData : EventData;

public class ViewEventPetNameChangeRequestedData : EventData
{
    public string templateId = "";
    public string name = "";
    public bool isEventPet;
}

public class ViewEventPetLootChoiceRerollData : EventData
{
    public string petTemplateId = "";
}

public class ViewEventPetBearClickedData : EventData;

public class ViewEventPetLvlRewardClaimRequestedData : EventData
{
    public string templateId = "";
    public int lvl;
}
