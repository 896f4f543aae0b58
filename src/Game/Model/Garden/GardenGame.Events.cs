/*
 * Adds the garden's own events to those it inherits from BaseGame, with private handlers that feed
 * some of them. A floor, unit, item or pet event reaches a handler with its payload, and the
 * handler invokes the garden's event of that name, so views can listen to the garden alone. Being
 * private, the handlers can be hooked up only from within the garden, in contrast to the public
 * relays of BaseGame. For staff count and idle stats the event itself is declared in BaseGame.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>What only the garden can tell.</summary>
public partial class GardenGame
{
    public ModelEvent<ModelEventAfkRewardsClaimedData> ModelEventAfkRewardsClaimed;
    public ModelEvent<ModelEventStaffUnlockedData> ModelEventStaffUnlocked;
    /// <summary>
    /// Separate from the unit moved and unit state events in BaseGame. Watch does not connect it,
    /// so a unit's move state needs a subscription of its own.
    /// </summary>
    public ModelEvent<ModelEventUnitMoveStateChangedData> ModelEventUnitMoveStateChanged;
    public ModelEvent<ModelEventItemDroppedData> ModelEventItemDropped;
    public ModelEvent<ModelEventItemRemovedData> ModelEventItemRemoved;
    public ModelEvent<ModelEventItemsPickedUpData> ModelEventItemsPickedUp;
    /// <summary>
    /// The plain update of the box is ModelEventItemBoxUpdated in BaseGame; overflow and multiple
    /// drops come through their own events here.
    /// </summary>
    public ModelEvent<ModelEventItemBoxOverflowData> ModelEventItemBoxOverflow;
    public ModelEvent<ModelEventItemBoxMultiDropData> ModelEventItemBoxMultiDrop;
    public ModelEvent<ModelEventTableUnlockedData> ModelEventTableUnlocked;
    public ModelEvent<ModelEventFloorLvlUpData> ModelEventFloorLvlUp;
    public ModelEvent<ModelEventFloorPerkLvlUpData> ModelEventFloorPerkLvlUp;
    public ModelEvent<ModelEventFloorStateChangedData> ModelEventFloorStateChanged;
    /// <summary>
    /// The payload type shares this spelling, so a rename has to cover both.
    /// </summary>
    public ModelEvent<ModelEventFloorChoosenGardenerData> ModelEventFloorChoosenGardener;
    public ModelEvent<ModelEventFloorStaffChoicesChangedData> ModelEventFloorStaffChoicesChanged;
    public ModelEvent<ModelEventCachedAutoUpgradeOptionChangedData> ModelEventCachedAutoUpgradeOptionChanged;
    public ModelEvent<ModelEventQuestNewData> ModelEventQuestNew;
    public ModelEvent<ModelEventQuestProgressUpdatedData> ModelEventQuestProgressUpdated;
    public ModelEvent<ModelEventNumQuestCompletedUpdatedData> ModelEventNumQuestCompletedUpdated;
    public ModelEvent<ModelEventQuestCompletedData> ModelEventQuestCompleted;
    /// <summary>
    /// Equipping is told by ModelEventGearEquipped in BaseGame, which has a public relay for other
    /// modes; adding, removing and levelling are told here.
    /// </summary>
    public ModelEvent<ModelEventGearAddedData> ModelEventGearAdded;
    public ModelEvent<ModelEventEquipementRemovedData> ModelEventEquipementRemoved;
    public ModelEvent<ModelEventGearLvlUpData> ModelEventGearLvlUp;
    public ModelEvent<ModelEventBlueprintCraftedData> ModelEventBlueprintCrafted;
    public ModelEvent<ModelEventGearSeenUpdatedData> ModelEventGearSeenUpdated;
    public ModelEvent<ModelEventOutfitShardCountChangedData> ModelEventOutfitShardCountChanged;
    public ModelEvent<ModelEventOutfitLvlData> ModelEventOutfitLvl;
    public ModelEvent<ModelEventLootBoxOpenedData> ModelEventLootBoxOpened;
    public ModelEvent<ModelEventLootBoxOpenedOnlyData> ModelEventLootBoxOpenedOnly;
    public ModelEvent<ModelEventNeighborsChoiceUpdatedData> ModelEventNeighborsChoiceUpdated;
    public ModelEvent<ModelEventNeighborUpdatedData> ModelEventNeighborUpdated;
    /// <summary>
    /// HouseGame declares this event and the two bear events below under the same names. They are
    /// separate fields, so a listener on one game hears nothing from the other unless it subscribes
    /// there too.
    /// </summary>
    public ModelEvent<ModelFestivalAFKResourceChangedData> ModelFestivalAFKResourceChanged;
    public ModelEvent<ModelEventFestBearStateChangedData> ModelEventFestBearStateChanged;
    public ModelEvent<ModelEventFestBearDropCurrencyData> ModelEventFestBearDropCurrency;
    public ModelEvent<ModelEventBattlePassPointsUpdatedData> ModelEventBattlePassPointsUpdated;
    public ModelEvent<ModelEventBattlePassTierRewardsClaimedData> ModelEventBattlePassTierRewardsClaimed;
    public ModelEvent<ModelEventBattlePassTaskAddedData> ModelEventBattlePassTaskAdded;
    public ModelEvent<ModelEventBattlePassTaskProgressedData> ModelEventBattlePassTaskProgressed;
    public ModelEvent<ModelEventBattlePassTaskCompletedData> ModelEventBattlePassTaskCompleted;
    public ModelEvent<ModelEventEndlessOfferChangedData> ModelEventEndlessOfferChanged;
    public ModelEvent<ModelEventEndlessOfferPurchasedData> ModelEventEndlessOfferPurchased;
    public ModelEvent<ModelEventDecorSeriesChangedData> ModelEventDecorSeriesChanged;
    public ModelEvent<ModelEventDecorSeriesPurchasedData> ModelEventDecorSeriesPurchased;
    public ModelEvent<ModelEventPetEventIdChangedData> ModelEventPetEventIdChanged;
    /// <summary>
    /// PetEventManager declares an event of the same name and payload, and a handler below has the
    /// signature to relay it. The xp event is paired in the same way.
    /// </summary>
    public ModelEvent<ModelEventPetLvlUpdatedData> ModelEventPetLvlUpdated;
    public ModelEvent<ModelEventPetXpUpdatedData> ModelEventPetXpUpdated;
    public ModelEvent<ModelEventPetEvolvedData> ModelEventPetEvolved;
    public ModelEvent<ModelEventPetChoiceChangedData> ModelEventPetChoiceChanged;
    public ModelEvent<ModelEventPetAdoptedData> ModelEventPetAdopted;
    public ModelEvent<ModelEventPetNameChangedData> ModelEventPetNameChanged;
    public ModelEvent<ModelEventPetEventBearDropCurrencyData> ModelEventPetEventBearDropCurrency;
    public ModelEvent<ModelEventPetEventBearStateChangedData> ModelEventPetEventBearStateChanged;
    public ModelEvent<ModelEventPetLootChoiceRerolledData> ModelEventPetLootChoiceRerolled;
    public ModelEvent<ModelEventPetLvlRewardClaimedData> ModelEventPetLvlRewardClaimed;

    // Floors, units and items report here; the garden tells it on.

    private void OnModelEventFloorStateChanged(ModelEventFloorStateChangedData data) => ModelEventFloorStateChanged.Invoke(data);

    private void OnModelEventUnitMoveStateChanged(ModelEventUnitMoveStateChangedData data) => ModelEventUnitMoveStateChanged.Invoke(data);

    /// <summary>
    /// The event is inherited, so listeners that know only BaseGame can hear staff changes as well.
    /// </summary>
    private void OnModelEventStaffCountChanged(ModelEventStaffCountChangedData data) => ModelEventStaffCountChanged.Invoke(data);

    private void OnModelEventItemDropped(ModelEventItemDroppedData data) => ModelEventItemDropped.Invoke(data);

    private void OnModelEventItemRemoved(ModelEventItemRemovedData data) => ModelEventItemRemoved.Invoke(data);

    private void OnModelEventIdleStatChanged(ModelEventIdleStatChangedData data) => ModelEventIdleStatChanged.Invoke(data);

    /// <summary>
    /// PetEventManager does not save its events, so a subscription with this handler has to be made
    /// again for a manager that has just been loaded.
    /// </summary>
    private void OnModelEventPetLvlUpdated(ModelEventPetLvlUpdatedData data) => ModelEventPetLvlUpdated.Invoke(data);

    private void OnModelEventPetXpUpdated(ModelEventPetXpUpdatedData data) => ModelEventPetXpUpdated.Invoke(data);
}
