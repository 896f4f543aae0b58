/*
 * Gathers the events that views and other modes subscribe to on a game, with handlers that raise
 * many of them. A unit, room or other mode raises its own event, the On method subscribed to it
 * receives the payload, and that method invokes this game's event of the same name with the
 * payload untouched. Listeners can therefore subscribe once to the game and need not follow units
 * as they come and go. Watch and Unwatch do the wiring for a single unit. The handlers are public,
 * so code outside the class can subscribe or call them.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>What every mode can tell its views and the other modes.</summary>
public abstract partial class BaseGame
{
    public ModelEvent<ModelEventNameChangedData> ModelEventNameChanged;
    public ModelEvent<ModelEventGuideCompletedData> ModelEventGuideCompleted;
    public ModelEvent<ModelEventUnitEnteredData> ModelEventUnitEntered;
    public ModelEvent<ModelEventUnitExitedData> ModelEventUnitExited;
    public ModelEvent<ModelEventUnitMovedData> ModelEventUnitMoved;
    public ModelEvent<ModelEventUnitFaceDirectionData> ModelEventUnitFaceDirection;
    public ModelEvent<ModelEventUnitStateChangedData> ModelEventUnitStateChanged;
    /// <summary>
    /// Declared here but passed on by a handler in GardenGame, as is the idle stat event.
    /// </summary>
    public ModelEvent<ModelEventStaffCountChangedData> ModelEventStaffCountChanged;
    /// <summary>
    /// Raised through a virtual handler, so a mode may act on a resource change before passing it
    /// on.
    /// </summary>
    public ModelEvent<ModelEventResourceUpdatedData> ModelEventResourceUpdated;
    public ModelEvent<ModelEventIdleStatChangedData> ModelEventIdleStatChanged;
    public ModelEvent<ModelEventItemBoxUpdatedData> ModelEventItemBoxUpdated;
    public ModelEvent<ModelEventHeartLvlUpData> ModelEventHeartLvlUp;
    public ModelEvent<ModelEventGearEquippedData> ModelEventGearEquipped;
    public ModelEvent<ModelEventOutfitEquippedData> ModelEventOutfitEquipped;
    public ModelEvent<ModelEventTolStoreUpdatedData> ModelEventTolStoreUpdated;
    public ModelEvent<ModelEventTolStorePurchasedData> ModelEventTolStorePurchased;
    public ModelEvent<ModelEventOfferShownData> ModelEventOfferShown;
    public ModelEvent<ModelEventPerkStatusChangedData> ModelEventPerkStatusChanged;
    public ModelEvent<ModelEventHouseDecorOwnedCountChangedData> ModelEventHouseDecorOwnedCountChanged;
    public ModelEvent<ModelEventHouseDecorCatalogUnlockedData> ModelEventHouseDecorCatalogUnlocked;
    public ModelEvent<ModelEventHouseWatchAdUnlockCountChangedData> ModelEventHouseWatchAdUnlockCountChanged;
    public ModelEvent<ModelEventHousePetUsedCountChangedData> ModelEventHousePetUsedCountChanged;
    public ModelEvent<ModelEventAuxChallengeHouseUpdatedData> ModelEventAuxChallengeHouseUpdated;
    public ModelEvent<ModelEventChallengeGachaItemsUpdatedData> ModelEventChallengeGachaItemsUpdated;
    public ModelEvent<ModelEventAuxRaceUpdatedData> ModelEventAuxRaceUpdated;
    public ModelEvent<ModelEventRaceJournalUpdatedData> ModelEventRaceJournalUpdated;
    public ModelEvent<ModelEventLiveEventIdChangedData> ModelEventLiveEventIdChanged;
    public ModelEvent<ModelEventFestivalChangedData> ModelEventFestivalChanged;
    public ModelEvent<ModelEventSkinChangedData> ModelEventSkinChanged;
    public ModelEvent<ModelEventPlayerStatUpdatedData> ModelEventPlayerStatUpdated;
    public ModelEvent<ModelEventAdViewSuccess> ModelEventAdViewSuccess;
    public ModelEvent<ModelEventMergeEventIdChangedData> ModelEventMergeEventIdChanged;
    public ModelEvent<ModelEventMergeMoveItemData> ModelEventMergeMoveItem;
    public ModelEvent<ModelEventMergeGenCdRefreshedData> ModelEventMergeGenCdRefreshed;
    public ModelEvent<ModelEventMergeSpawnItemData> ModelEventMergeSpawnItem;
    public ModelEvent<ModelEventMergeCreateItemData> ModelEventMergeCreateItem;
    public ModelEvent<ModelEventMergeDeleteItemData> ModelEventMergeDeleteItem;
    public ModelEvent<ModelEventMergeEnergyChangedData> ModelEventMergeEnergyChanged;
    public ModelEvent<ModelEventMergeItemStatusChangedData> ModelEventMergeItemStatusChanged;
    public ModelEvent<ModelEventMergeOrderDetailChangedData> ModelEventMergeOrderDetailChanged;
    public ModelEvent<ModelEventMergeOrderSortingChangedData> ModelEventMergeOrderSortingChanged;
    public ModelEvent<ModelEventMergeBoardLootGainData> ModelEventMergeBoardLootGain;
    /// <summary>
    /// HouseGame holds the handler that passes this on, while the one for merge energy is in this
    /// class.
    /// </summary>
    public ModelEvent<ModelEventMergeQueueUpdatedData> ModelEventMergeQueueUpdated;
    public ModelEvent<ModelEventOwnedPetUpdatedData> ModelEventOwnedPetUpdated;
    public ModelEvent<ModelEventEquippedPetChangedData> ModelEventEquippedPetChanged;
    public ModelEvent<ModelEventFeaturedLootBoxOpenedGuaranteedProgressData> ModelEventFeaturedLootBoxOpenedGuaranteedProgress;
    public ModelEvent<ModelEventStoryIdUpdatedData> ModelEventStoryIdUpdated;
    public ModelEvent<ModelEventDailyStreakChangedData> ModelEventDailyStreakChanged;

    // Units, rooms and the guide report here; the game tells it on.

    public void OnModelEventUnitEntered(ModelEventUnitEnteredData data) => ModelEventUnitEntered.Invoke(data);

    public void OnModelEventUnitExited(ModelEventUnitExitedData data) => ModelEventUnitExited.Invoke(data);

    /// <summary>
    /// The payload goes on as it came, so it must itself identify the unit; a listener is
    /// subscribed to the game and not to the unit.
    /// </summary>
    public void OnModelEventUnitMoved(ModelEventUnitMovedData data) => ModelEventUnitMoved.Invoke(data);

    public void OnModelEventUnitStateChanged(ModelEventUnitStateChangedData data) => ModelEventUnitStateChanged.Invoke(data);

    public void OnModelEventUnitFaceDirection(ModelEventUnitFaceDirectionData data) => ModelEventUnitFaceDirection.Invoke(data);

    public void OnModelEventGuideCompleted(ModelEventGuideCompletedData data) => ModelEventGuideCompleted.Invoke(data);

    /// <summary>
    /// Connects three unit events to this game. Entering and leaving are not among them, so the
    /// code that adds or removes a unit has to report those separately. An event added here needs
    /// its counterpart in Unwatch.
    /// </summary>
    protected void Watch(Unit unit)
    {
        unit.ModelEventUnitMoved.Subscribe(OnModelEventUnitMoved);
        unit.ModelEventUnitStateChanged.Subscribe(OnModelEventUnitStateChanged);
        unit.ModelEventUnitFaceDirection.Subscribe(OnModelEventUnitFaceDirection);
    }

    /// <summary>
    /// Undoes Watch. The method names make new delegates here, but delegates with the same target
    /// and method compare equal, so the ones from Watch can be found again. It must therefore run
    /// on the same game that watched the unit. A unit left subscribed would go on reporting through
    /// this game after it has gone.
    /// </summary>
    protected void Unwatch(Unit unit)
    {
        unit.ModelEventUnitMoved.Unsubscribe(OnModelEventUnitMoved);
        unit.ModelEventUnitStateChanged.Unsubscribe(OnModelEventUnitStateChanged);
        unit.ModelEventUnitFaceDirection.Unsubscribe(OnModelEventUnitFaceDirection);
    }

    // Raised again for what another mode has told.

    public void OnModelEventHeartLvlUp(ModelEventHeartLvlUpData data) => ModelEventHeartLvlUp.Invoke(data);

    /// <summary>
    /// Virtual, so a subscription made with this method reaches the running mode's override. An
    /// override that neither calls the base nor invokes the event itself hides the change from this
    /// game's listeners.
    /// </summary>
    public virtual void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data) => ModelEventResourceUpdated.Invoke(data);

    /// <summary>
    /// Wire relays between modes in one direction only: if two games subscribed to each other's
    /// event, the same payload would go back and forth without end.
    /// </summary>
    public void OnModelEventAuxChallengeHouseUpdated(ModelEventAuxChallengeHouseUpdatedData data) => ModelEventAuxChallengeHouseUpdated.Invoke(data);

    public void OnModelEventPlayerStatUpdated(ModelEventPlayerStatUpdatedData data) => ModelEventPlayerStatUpdated.Invoke(data);

    public void OnModelEventMergeEnergyChanged(ModelEventMergeEnergyChangedData data) => ModelEventMergeEnergyChanged.Invoke(data);

    public void OnModelEventGearEquipped(ModelEventGearEquippedData data) => ModelEventGearEquipped.Invoke(data);

    public void OnModelEventOutfitEquipped(ModelEventOutfitEquippedData data) => ModelEventOutfitEquipped.Invoke(data);

    public void OnModelEventTolStoreUpdated(ModelEventTolStoreUpdatedData data) => ModelEventTolStoreUpdated.Invoke(data);
}
