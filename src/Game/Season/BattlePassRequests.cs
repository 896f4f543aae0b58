namespace Tolvane.Merrowdale.EventsData;

public class ViewEventBattlePassOpenRequestedData : EventData;

public class ViewEventBattlePassClaimTierRewardsData : EventData
{
    public int tierIndex;
    public bool isPremium;
}

public class ViewEventBattlePassRequestTaskCompleteData : EventData
{
    public BPTaskType taskType;
}

public class ViewEventBattlePassUnlockTierData : EventData
{
    public int tierIndex;
}

public class ViewEventBattlePassPurchaseData : EventData
{
    public bool isElite;
}

public class ViewEventBattlePassGuestInviteData : EventData;

public partial class EventDataPool
{
    public ViewEventBattlePassOpenRequestedData GetViewEventBattlePassOpenRequestedData() => GetFromPool<ViewEventBattlePassOpenRequestedData>();

    public ViewEventBattlePassClaimTierRewardsData GetViewEventBattlePassClaimTierRewardsData(int tierIndex, bool isPremium)
    {
        ViewEventBattlePassClaimTierRewardsData data = GetFromPool<ViewEventBattlePassClaimTierRewardsData>();
        (data.tierIndex, data.isPremium) = (tierIndex, isPremium);
        return data;
    }

    public ViewEventBattlePassRequestTaskCompleteData GetViewEventBattlePassRequestTaskCompleteData(BPTaskType taskType)
    {
        ViewEventBattlePassRequestTaskCompleteData data = GetFromPool<ViewEventBattlePassRequestTaskCompleteData>();
        data.taskType = taskType;
        return data;
    }

    public ViewEventBattlePassUnlockTierData GetViewEventBattlePassUnlockTierData(int tierIndex)
    {
        ViewEventBattlePassUnlockTierData data = GetFromPool<ViewEventBattlePassUnlockTierData>();
        data.tierIndex = tierIndex;
        return data;
    }

    public ViewEventBattlePassPurchaseData GetViewEventBattlePassPurchaseData(bool isElite)
    {
        ViewEventBattlePassPurchaseData data = GetFromPool<ViewEventBattlePassPurchaseData>();
        data.isElite = isElite;
        return data;
    }

    public ViewEventBattlePassGuestInviteData GetViewEventBattlePassGuestInviteData() => GetFromPool<ViewEventBattlePassGuestInviteData>();
}
