using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Core;

/// <summary>Changes go to the views, requests come back to the rules.</summary>
public sealed partial class GameModes
{
    private void WireView(GardenGameView view)
    {
        Action<EventData> play = view.OnModelEventGeneric;
        gardenGame.ModelEventUnitEntered.Subscribe(play);
        gardenGame.ModelEventUnitExited.Subscribe(play);
        gardenGame.ModelEventUnitStateChanged.Subscribe(play);
        gardenGame.ModelEventUnitMoveStateChanged.Subscribe(play);
        gardenGame.ModelEventUnitFaceDirection.Subscribe(play);
        gardenGame.ModelEventFloorLvlUp.Subscribe(play);
        gardenGame.ModelEventItemDropped.Subscribe(play);
        gardenGame.ModelEventItemRemoved.Subscribe(play);
        gardenGame.ModelEventItemsPickedUp.Subscribe(play);
        gardenGame.ModelEventQuestCompleted.Subscribe(play);
        gardenGame.ModelEventBlueprintCrafted.Subscribe(play);
        gardenGame.ModelEventLootBoxOpened.Subscribe(play);
        gardenGame.ModelEventTolStorePurchased.Subscribe(play);
        gardenGame.ModelEventUnitMoved.Subscribe(view.OnModelEventUnitMoved);

        Action<EventData> requests = gardenGameAI.OnViewEventAIHandler;
        view.ViewEventCCPAOptOutChanged += requests;
        view.ViewEventVibrationChanged += requests;
        view.ViewEventNameChangeRequested += requests;
        view.ViewEventAfkRewardsClaimRequested += requests;
        view.ViewEventWatchAdBoostRequested += requests;
        view.ViewEventBoostDialogOpen += requests;
        view.ViewEventHarvestSpdBoostRequested += requests;
        view.ViewEventMvSpdBoostRequested += requests;
        view.ViewEventManualPerkPurchaseRequested += requests;
        view.ViewEventUnitClicked += requests;
        view.ViewEventFloorUnlockRequested += requests;
        view.ViewEventFloorLevelUpRequested += requests;
        view.ViewEventAutoUpgradeRequested += requests;
        view.ViewEventFloorRerollGardener += requests;
        view.ViewEventItemDropCompleted += requests;
        view.ViewEventItemBoxClaim += requests;
        view.ViewEventItemPressed += requests;
        view.ViewEventInvestorRewardDialogOpen += requests;
        view.ViewEventInvestorRewardClaimRequested += requests;
        view.ViewEventWaitForStoryDialogOpen += requests;
        view.ViewEventGardenPrestigeRequested += requests;
        view.ViewEventQuestClaim += requests;
        view.ViewEventGearLvlUpRequested += requests;
        view.ViewEventBlueprintCraftRequested += requests;
        view.ViewEventOutfitLevelUpRequested += requests;
        view.ViewEventLootBoxOpenRequested += requests;
        view.ViewEventGuaranteedKeysClaimClicked += requests;
        view.ViewEventTolStoreUpdateRequested += requests;
        view.ViewEventTolStorePurchaseRequested += requests;
        view.ViewEventEndlessOfferPurchaseRequested += requests;
        view.ViewEventDecorSeriesPurchaseRequested += requests;
        view.ViewEventHouseDecorCatalogUnlockRequested += requests;
        view.ViewEventNeighborInviteRequested += requests;
        view.ViewEventNeighborRerollRequested += requests;
        view.ViewEventNeighborExtendInvite += requests;
        view.ViewEventNeighborSkipExtendInvite += requests;
        view.ViewEventBattlePassOpenRequested += requests;
        view.ViewEventBattlePassClaimTierRewards += requests;
        view.ViewEventBattlePassRequestTaskComplete += requests;
        view.ViewEventBattlePassUnlockTier += requests;
        view.ViewEventBattlePassPurchase += requests;
        view.ViewEventBattlePassGuestInvite += requests;
        view.ViewEventPetFeedRequested += requests;
        view.ViewEventPetAdoptRequested += requests;
        view.ViewEventPetEvolveRequested += requests;
        view.ViewEventPetIncubatorOpened += requests;
        view.ViewEventPetNameChangeRequested += requests;
        view.ViewEventPetLootChoiceReroll += requests;
        view.ViewEventPetLvlRewardClaimRequested += requests;
        view.ViewEventPetBearClicked += requests;
        view.ViewEventDailyStreakRepairRequested += requests;
        view.ViewEventDailyStreakStartOverRequested += requests;
        view.ViewEventDailyStreakRepairWithChargeRequested += requests;
    }

    private void WireView(YardGameView view)
    {
        Action<EventData> play = view.OnModelEventViewEventHandlerGeneric;
        yardGame.ModelEventUnitEntered.Subscribe(play);
        yardGame.ModelEventUnitMoved.Subscribe(play);
        yardGame.ModelEventUnitExited.Subscribe(play);

        Action<EventData> requests = yardGameAI.OnViewEventAIHandler;
        view.ViewEventDecorSlotUpgradeRequested += requests;
        view.ViewEventDecorSlotChoiceSelected += requests;
        view.ViewEventItemBoxClaim += requests;
        view.ViewEventHeartLvlUpRequested += requests;
        view.ViewEventYardPrestigeRequested += requests;
    }

    private void WireView(HouseGameView view)
    {
        Action<EventData> play = view.OnModelEventViewEventHandlerGeneric;
        houseGame.HouseModelEventUnitEntered.Subscribe(play);
        houseGame.HouseModelEventUnitExited.Subscribe(play);
        houseGame.ModelEventUnitFaceDirection.Subscribe(play);
        houseGame.ModelEventGuideCompleted.Subscribe(play);
        view.ViewEventSetDisplayHouseType += view.OnViewEventSetDisplayHouseType;

        Action<EventData> requests = houseGameAI.OnViewEventAIHandler;
        view.ViewEventHouseChosen += requests;
        view.ViewEventHouseViewCreated += requests;
        view.ViewEventHouseViewRemoved += requests;
        view.ViewEventHouseRequestCompleted += requests;
        view.ViewEventHouseDecorUnlockRequested += requests;
        view.ViewEventHouseDecorInstanceCreateRequested += requests;
        view.ViewEventHouseDecorInstanceMoveRequested += requests;
        view.ViewEventHouseDecorInstanceRemoveRequested += requests;
        view.ViewEventHouseDecorInstanceRemoveAllRequested += requests;
        view.ViewEventHouseDecorPreviewCreateRequested += requests;
        view.ViewEventHouseDecorPreviewRemoveRequested += requests;
        view.ViewEventHouseDecorSortingChangeRequested += requests;
        view.ViewEventHouseDecorFlipRequested += requests;
        view.ViewEventHouseDecorCatalogUnlockRequested += requests;
        view.ViewEventHouseUnitInstanceCreateRequested += requests;
        view.ViewEventHouseUnitMoveRequested += requests;
        view.ViewEventHouseUnitInstanceRemoveRequested += requests;
        view.ViewEventHouseUnitFlipRequested += requests;
        view.ViewEventDecorShopPreviewRequested += requests;
        view.ViewEventDecorShopPurchaseConfirmed += requests;
        view.ViewEventDecorShopOverlayOpen += requests;
        view.ViewEventChallengeVoteStartRequested += requests;
        view.ViewEventChallengeVoteToServer += requests;
        view.ViewEventChallengeGachaRoll += requests;
        view.ViewEventChallengeGachaReroll += requests;
        view.ViewEventChallengeGachaPurchase += requests;
        view.ViewEventHouseChallengeSubmitRequested += requests;
        view.ViewEventTolStoreUpdateRequested += requests;
        view.ViewEventTolStorePurchaseRequested += requests;
        view.ViewEventFestivalEventViewOpen += requests;
        view.ViewEventFestivalAFKRewardClaimRequested += requests;
        view.ViewEventMergeEventViewOpen += requests;
        view.ViewEventMergeOrderCompleteRequested += requests;
        view.ViewEventMergeSellItemDataRequested += requests;
        view.ViewEventMergeClaimConsumableDataRequested += requests;
        view.ViewEventMergeDeleteItemDataRequested += requests;
        view.ViewEventMergeEvolveItemDataRequested += requests;
        view.ViewEventMergeUnlockBubbleDataRequested += requests;
        view.ViewEventMergeResetGenCdDataRequested += requests;
    }

    /// <summary>Buttons of one mode that mean another.</summary>
    private void BindViews(GardenGameView garden, YardGameView yard, HouseGameView house)
    {
        garden.GetHouseView = house.HandleGetHouseView;
        garden.ViewEventSetDisplayHouseType += house.OnViewEventSetDisplayHouseType;
        garden.ViewEventHeartLvlUpRequested += yardGameAI.OnViewEventAIHandler;
        garden.ViewEventFestivalEventViewOpen += houseGameAI.OnViewEventAIHandler;
        garden.ViewEventFestivalAFKRewardClaimRequested += houseGameAI.OnViewEventAIHandler;
        garden.ViewEventMergeEventViewOpen += houseGameAI.OnViewEventAIHandler;
        garden.ViewEventDecorShopOverlayOpen += houseGameAI.OnViewEventAIHandler;
        house.ViewEventGuaranteedKeysClaimClicked += gardenGameAI.OnViewEventAIHandler;
    }
}
