/*
 * Gives each request its own public delegate field, typed with its own data class, so a handler
 * gets only the requests of the field it was attached to. The fields hold no logic: invoking one
 * runs the attached handlers synchronously, in the order they were attached, and an exception from
 * one of them reaches the caller and keeps the later ones from running. Since these are plain
 * fields and not C# events, code outside the class can invoke them, and a simple assignment
 * replaces the handlers already there. Attach with += and detach with -= to leave other handlers
 * in place.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>The player's requests in the garden, as events. All are sent to the garden's rules.</summary>
public partial class GardenGameView
{
    /// <summary>
    /// Null while no handler is attached, here as in the fields below, so raise it with ?.Invoke; a
    /// plain call would then throw.
    /// </summary>
    public Action<ViewEventCCPAOptOutChangedData>? ViewEventCCPAOptOutChanged;
    public Action<ViewEventVibrationChangedData>? ViewEventVibrationChanged;
    public Action<ViewEventFloorUnlockRequestedData>? ViewEventFloorUnlockRequested;
    public Action<ViewEventAutoUpgradeRequestedData>? ViewEventAutoUpgradeRequested;
    public Action<ViewEventFloorLevelUpRequestedData>? ViewEventFloorLevelUpRequested;
    public Action<ViewEventFloorRerollGardenerData>? ViewEventFloorRerollGardener;
    /// <summary>
    /// Opening the dialog and claiming its reward are separate fields, so a handler attached here
    /// isn't called for the claim.
    /// </summary>
    public Action<ViewEventInvestorRewardDialogOpenData>? ViewEventInvestorRewardDialogOpen;
    public Action<ViewEventInvestorRewardClaimRequestedData>? ViewEventInvestorRewardClaimRequested;
    public Action<ViewEventAfkRewardsClaimRequestedData>? ViewEventAfkRewardsClaimRequested;
    public Action<ViewEventGardenPrestigeRequestedData>? ViewEventGardenPrestigeRequested;
    public Action<ViewEventQuestClaimData>? ViewEventQuestClaim;
    public Action<ViewEventGearLvlUpRequestedData>? ViewEventGearLvlUpRequested;
    public Action<ViewEventBlueprintCraftRequestedData>? ViewEventBlueprintCraftRequested;
    public Action<ViewEventLootBoxOpenRequestedData>? ViewEventLootBoxOpenRequested;
    public Action<ViewEventNeighborInviteRequestedData>? ViewEventNeighborInviteRequested;
    public Action<ViewEventNeighborRerollRequestedData>? ViewEventNeighborRerollRequested;
    public Action<ViewEventNeighborExtendInviteData>? ViewEventNeighborExtendInvite;
    public Action<ViewEventOutfitLevelUpRequestedData>? ViewEventOutfitLevelUpRequested;
    public Action<ViewEventManualPerkPurchaseRequestedData>? ViewEventManualPerkPurchaseRequested;
    public Action<ViewEventPerkSelectedData>? ViewEventPerkSelected;
    /// <summary>
    /// The battle pass has a field with its own data type for each step, so code that follows the
    /// whole pass must attach to each of them separately.
    /// </summary>
    public Action<ViewEventBattlePassOpenRequestedData>? ViewEventBattlePassOpenRequested;
    public Action<ViewEventBattlePassClaimTierRewardsData>? ViewEventBattlePassClaimTierRewards;
    public Action<ViewEventBattlePassRequestTaskCompleteData>? ViewEventBattlePassRequestTaskComplete;
    public Action<ViewEventBattlePassUnlockTierData>? ViewEventBattlePassUnlockTier;
    public Action<ViewEventBattlePassPurchaseData>? ViewEventBattlePassPurchase;
    public Action<ViewEventBoostDialogOpenData>? ViewEventBoostDialogOpen;
    /// <summary>
    /// The two speed boosts don't share a field; a handler for both needs two attachments, with a
    /// different parameter type for each.
    /// </summary>
    public Action<ViewEventHarvestSpdBoostRequestedData>? ViewEventHarvestSpdBoostRequested;
    public Action<ViewEventMvSpdBoostRequestedData>? ViewEventMvSpdBoostRequested;
    public Action<ViewEventEndlessOfferPurchaseRequestedData>? ViewEventEndlessOfferPurchaseRequested;
    public Action<ViewEventDecorSeriesPurchaseRequestedData>? ViewEventDecorSeriesPurchaseRequested;
    public Action<ViewEventPetIncubatorOpenedData>? ViewEventPetIncubatorOpened;
    public Action<ViewEventPetFeedRequestedData>? ViewEventPetFeedRequested;
    public Action<ViewEventPetAdoptRequestedData>? ViewEventPetAdoptRequested;
    public Action<ViewEventPetEvolveRequestedData>? ViewEventPetEvolveRequested;
    public Action<ViewEventPetNameChangeRequestedData>? ViewEventPetNameChangeRequested;
    public Action<ViewEventPetLootChoiceRerollData>? ViewEventPetLootChoiceReroll;
    public Action<ViewEventPetBearClickedData>? ViewEventPetBearClicked;
    public Action<ViewEventWaitForStoryDialogOpenData>? ViewEventWaitForStoryDialogOpen;
    /// <summary>
    /// Repair has two fields, this one and the one with a charge. Raising one doesn't raise the
    /// other.
    /// </summary>
    public Action<ViewEventDailyStreakRepairRequestedData>? ViewEventDailyStreakRepairRequested;
    public Action<ViewEventDailyStreakStartOverRequestedData>? ViewEventDailyStreakStartOverRequested;
    public Action<ViewEventDailyStreakRepairWithChargeRequestedData>? ViewEventDailyStreakRepairWithChargeRequested;

    // Requests that the shipped logic module doesn't use.
    public Action<ViewEventItemDropCompleteData>? ViewEventItemDropCompleted;
    public Action<ViewEventNeighborSkipExtendInviteData>? ViewEventNeighborSkipExtendInvite;
    public Action<ViewEventBattlePassGuestInviteData>? ViewEventBattlePassGuestInvite;
    public Action<ViewEventPetLvlRewardClaimRequestedData>? ViewEventPetLvlRewardClaimRequested;
}
