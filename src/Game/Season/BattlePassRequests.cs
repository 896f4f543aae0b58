/*
 * Defines the data of the season pass's view events; those without fields say everything by their
 * type.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventBattlePassOpenRequestedData : EventData;

public class ViewEventBattlePassClaimTierRewardsData : EventData
{
    public int tierIndex;
    /// <summary>
    /// Needed besides the index, because one tier has a free and a premium reward.
    /// </summary>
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
