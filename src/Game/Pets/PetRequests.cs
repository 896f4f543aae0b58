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

public class ViewEventPetLvlRewardClaimRequestedData : EventData
{
    public string templateId = "";
    public int lvl;
}

public class ViewEventPetBearClickedData : EventData;

public partial class EventDataPool
{
    public ViewEventPetFeedRequestedData GetViewEventPetFeedRequestedData(IdleNum amt)
    {
        ViewEventPetFeedRequestedData data = GetFromPool<ViewEventPetFeedRequestedData>();
        data.amt = amt;
        return data;
    }

    public ViewEventPetIncubatorOpenedData GetViewEventPetIncubatorOpenedData() => GetFromPool<ViewEventPetIncubatorOpenedData>();

    public ViewEventPetAdoptRequestedData GetViewEventPetAdoptRequestedData() => GetFromPool<ViewEventPetAdoptRequestedData>();

    public ViewEventPetEvolveRequestedData GetViewEventPetEvolveRequestedData() => GetFromPool<ViewEventPetEvolveRequestedData>();

    public ViewEventPetNameChangeRequestedData GetViewEventPetNameChangeRequestedData(string templateId, string name, bool isEventPet)
    {
        ViewEventPetNameChangeRequestedData data = GetFromPool<ViewEventPetNameChangeRequestedData>();
        (data.templateId, data.name, data.isEventPet) = (templateId, name, isEventPet);
        return data;
    }

    public ViewEventPetLootChoiceRerollData GetViewEventPetLootChoiceRerollData(string petTemplateId)
    {
        ViewEventPetLootChoiceRerollData data = GetFromPool<ViewEventPetLootChoiceRerollData>();
        data.petTemplateId = petTemplateId;
        return data;
    }

    public ViewEventPetLvlRewardClaimRequestedData GetViewEventPetLvlRewardClaimRequestedData(string templateId, int lvl)
    {
        ViewEventPetLvlRewardClaimRequestedData data = GetFromPool<ViewEventPetLvlRewardClaimRequestedData>();
        (data.templateId, data.lvl) = (templateId, lvl);
        return data;
    }

    public ViewEventPetBearClickedData GetViewEventPetBearClickedData() => GetFromPool<ViewEventPetBearClickedData>();
}
