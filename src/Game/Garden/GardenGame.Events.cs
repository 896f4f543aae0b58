/*
 * Declares the events through which the garden reports changes, and the handlers that pass on
 * events from its parts. Some events are raised directly by the garden's own methods after they
 * store a value. Others start in a floor, the items manager, the idle statistics or the pet event
 * manager: Initialize subscribes the handlers below to them, and a handler raises the garden's
 * event of the same kind. Listeners can therefore subscribe to the garden alone and needn't follow
 * floors as they are set up.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>Events that only the garden raises.</summary>
public partial class GardenGame
{
    public GameEvent<ModelEventAfkRewardsClaimedData> ModelEventAfkRewardsClaimed;
    public GameEvent<ModelEventUnitMoveStateChangedData> ModelEventUnitMoveStateChanged;
    public GameEvent<ModelEventItemDroppedData> ModelEventItemDropped;
    /// <summary>
    /// Has two sources, the floors and the garden's own items manager, which share one handler.
    /// </summary>
    public GameEvent<ModelEventItemRemovedData> ModelEventItemRemoved;
    public GameEvent<ModelEventItemsPickedUpData> ModelEventItemsPickedUp;
    public GameEvent<ModelEventItemBoxOverflowData> ModelEventItemBoxOverflow;
    public GameEvent<ModelEventItemBoxMultiDropData> ModelEventItemBoxMultiDrop;
    public GameEvent<ModelEventFloorLvlUpData> ModelEventFloorLvlUp;
    public GameEvent<ModelEventFloorPerkLvlUpData> ModelEventFloorPerkLvlUp;
    public GameEvent<ModelEventFloorStateChangedData> ModelEventFloorStateChanged;
    public GameEvent<ModelEventFloorChoosenGardenerData> ModelEventFloorChoosenGardener;
    public GameEvent<ModelEventFloorStaffChoicesChangedData> ModelEventFloorStaffChoicesChanged;
    /// <summary>
    /// UpdateAutoUpgradeOption raises this if someone listens; ResetAutoUpgradeOption clears the
    /// option without raising it.
    /// </summary>
    public GameEvent<ModelEventCachedAutoUpgradeOptionChangedData> ModelEventCachedAutoUpgradeOptionChanged;
    public GameEvent<ModelEventQuestNewData> ModelEventQuestNew;
    public GameEvent<ModelEventQuestProgressUpdatedData> ModelEventQuestProgressUpdated;
    /// <summary>
    /// Raised only if the number differs from the old one, and after ModelEventQuestCompleted.
    /// </summary>
    public GameEvent<ModelEventNumQuestCompletedUpdatedData> ModelEventNumQuestCompletedUpdated;
    /// <summary>
    /// Raised on each call of UpdateQuestCompleted, even if the number stays the same. The reward
    /// in it can be null.
    /// </summary>
    public GameEvent<ModelEventQuestCompletedData> ModelEventQuestCompleted;
    /// <summary>
    /// Carries just the gid, for gear and blueprints alike, so a listener looks the equipment up
    /// itself.
    /// </summary>
    public GameEvent<ModelEventGearAddedData> ModelEventGearAdded;
    /// <summary>
    /// Carries the removed objects, unlike the added event, because their gids are gone from the
    /// manager by then.
    /// </summary>
    public GameEvent<ModelEventEquipementRemovedData> ModelEventEquipementRemoved;
    public GameEvent<ModelEventGearLvlUpData> ModelEventGearLvlUp;
    public GameEvent<ModelEventBlueprintCraftedData> ModelEventBlueprintCrafted;
    /// <summary>
    /// Sent with isNew true when equipment of a new template is added, and with false once it has
    /// been seen.
    /// </summary>
    public GameEvent<ModelEventGearSeenUpdatedData> ModelEventGearSeenUpdated;
    public GameEvent<ModelEventOutfitShardCountChangedData> ModelEventOutfitShardCountChanged;
    /// <summary>
    /// Holds the old level, the new level and the requested delta. After clamping, new minus old
    /// can be smaller than that delta.
    /// </summary>
    public GameEvent<ModelEventOutfitLvlData> ModelEventOutfitLvl;
    public GameEvent<ModelEventLootBoxOpenedData> ModelEventLootBoxOpened;
    public GameEvent<ModelEventLootBoxOpenedOnlyData> ModelEventLootBoxOpenedOnly;
    public GameEvent<ModelEventNeighborsChoiceUpdatedData> ModelEventNeighborsChoiceUpdated;
    /// <summary>
    /// Either neighbor in the data can be null; the listener has to handle both cases.
    /// </summary>
    public GameEvent<ModelEventNeighborUpdatedData> ModelEventNeighborUpdated;
    public GameEvent<ModelFestivalAFKResourceChangedData> ModelFestivalAFKResourceChanged;
    public GameEvent<ModelEventFestBearStateChangedData> ModelEventFestBearStateChanged;
    public GameEvent<ModelEventFestBearDropCurrencyData> ModelEventFestBearDropCurrency;
    public GameEvent<ModelEventBattlePassPointsUpdatedData> ModelEventBattlePassPointsUpdated;
    public GameEvent<ModelEventBattlePassTierRewardsClaimedData> ModelEventBattlePassTierRewardsClaimed;
    public GameEvent<ModelEventBattlePassTaskAddedData> ModelEventBattlePassTaskAdded;
    /// <summary>
    /// Holds the task with its old and new count. The new count stops at the task's target, so use
    /// the two counts and not the requested amount to measure progress.
    /// </summary>
    public GameEvent<ModelEventBattlePassTaskProgressedData> ModelEventBattlePassTaskProgressed;
    /// <summary>
    /// The task has already left the battle pass list and is marked as claimed when listeners
    /// receive it.
    /// </summary>
    public GameEvent<ModelEventBattlePassTaskCompletedData> ModelEventBattlePassTaskCompleted;
    public GameEvent<ModelEventEndlessOfferChangedData> ModelEventEndlessOfferChanged;
    public GameEvent<ModelEventEndlessOfferPurchasedData> ModelEventEndlessOfferPurchased;
    public GameEvent<ModelEventDecorSeriesChangedData> ModelEventDecorSeriesChanged;
    public GameEvent<ModelEventDecorSeriesPurchasedData> ModelEventDecorSeriesPurchased;
    public GameEvent<ModelEventPetEventIdChangedData> ModelEventPetEventIdChanged;
    /// <summary>
    /// The pet event manager raises its own event of this name; the garden repeats it through a
    /// handler.
    /// </summary>
    public GameEvent<ModelEventPetLvlUpdatedData> ModelEventPetLvlUpdated;
    public GameEvent<ModelEventPetXpUpdatedData> ModelEventPetXpUpdated;
    public GameEvent<ModelEventPetEvolvedData> ModelEventPetEvolved;
    public GameEvent<ModelEventPetChoiceChangedData> ModelEventPetChoiceChanged;
    public GameEvent<ModelEventPetAdoptedData> ModelEventPetAdopted;
    public GameEvent<ModelEventPetNameChangedData> ModelEventPetNameChanged;
    public GameEvent<ModelEventPetEventBearDropCurrencyData> ModelEventPetEventBearDropCurrency;
    public GameEvent<ModelEventPetEventBearStateChangedData> ModelEventPetEventBearStateChanged;
    public GameEvent<ModelEventPetLootChoiceRerolledData> ModelEventPetLootChoiceRerolled;
    public GameEvent<ModelEventPetLvlRewardClaimedData> ModelEventPetLvlRewardClaimed;

    // Handlers that forward the events of floors, units and items as the garden's own.

    private void OnModelEventFloorStateChanged(ModelEventFloorStateChangedData data) => ModelEventFloorStateChanged.Invoke(data);

    /// <summary>
    /// Like its neighbors, passes the data on unchanged. Its subscription is made for each floor in
    /// SetUp.
    /// </summary>
    private void OnModelEventUnitMoveStateChanged(ModelEventUnitMoveStateChangedData data) => ModelEventUnitMoveStateChanged.Invoke(data);

    private void OnModelEventStaffCountChanged(ModelEventStaffCountChangedData data) => ModelEventStaffCountChanged.Invoke(data);

    private void OnModelEventItemDropped(ModelEventItemDroppedData data) => ModelEventItemDropped.Invoke(data);

    /// <summary>
    /// Subscribed to the items manager in Initialize and to each floor in SetUp, so the garden's
    /// event doesn't tell by itself which of the two removed the item.
    /// </summary>
    private void OnModelEventItemRemoved(ModelEventItemRemovedData data) => ModelEventItemRemoved.Invoke(data);

    /// <summary>
    /// The source event in IdleStatsManager has a slightly different name,
    /// ModelEventIdleStatsChanged. It is subscribed before that manager's Init, so changes raised
    /// during Init are forwarded too.
    /// </summary>
    private void OnModelEventIdleStatChanged(ModelEventIdleStatChangedData data) => ModelEventIdleStatChanged.Invoke(data);

    private void OnModelEventPetLvlUpdated(ModelEventPetLvlUpdatedData data) => ModelEventPetLvlUpdated.Invoke(data);

    /// <summary>
    /// Initialize clears the pet manager's event before it subscribes this, since otherwise a
    /// handler of an earlier game would still run.
    /// </summary>
    private void OnModelEventPetXpUpdated(ModelEventPetXpUpdatedData data) => ModelEventPetXpUpdated.Invoke(data);
}
