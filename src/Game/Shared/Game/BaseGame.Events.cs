/*
 * Lets a subscriber listen to one game object instead of to each unit, room or other mode. The
 * fields hold the subscriber lists, and the OnModelEvent methods relay an event from another
 * source into the field of the same name. A relay runs synchronously and hands on the same data
 * object, so the source's Invoke goes on to its next subscriber only after those of this game have
 * run. Watch and Unwatch connect and disconnect three events of a unit; the other relays work only
 * once code elsewhere subscribes them to a source.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>The events that every mode raises for its views and for the other modes.</summary>
public abstract partial class BaseGame
{
    /// <summary>
    /// GameEvent is a struct that replaces its own array in Subscribe, so these must stay plain,
    /// writable fields. With a readonly field or a property, Subscribe would change a temporary
    /// copy and the subscriber would be lost. The default value is an empty list, so no field needs
    /// an initializer and Invoke without subscribers does nothing.
    /// </summary>
    public GameEvent<ModelEventNameChangedData> ModelEventNameChanged;
    public GameEvent<ModelEventGuideCompletedData> ModelEventGuideCompleted;
    public GameEvent<ModelEventUnitEnteredData> ModelEventUnitEntered;
    public GameEvent<ModelEventUnitExitedData> ModelEventUnitExited;
    public GameEvent<ModelEventUnitMovedData> ModelEventUnitMoved;
    public GameEvent<ModelEventUnitFaceDirectionData> ModelEventUnitFaceDirection;
    public GameEvent<ModelEventUnitStateChangedData> ModelEventUnitStateChanged;
    public GameEvent<ModelEventStaffCountChangedData> ModelEventStaffCountChanged;
    /// <summary>
    /// ChangeResource raises this after it has stored the amount, for each delta other than zero.
    /// The amount may still be unchanged, for example if 5 is taken from a count that is already 0.
    /// </summary>
    public GameEvent<ModelEventResourceUpdatedData> ModelEventResourceUpdated;
    public GameEvent<ModelEventIdleStatChangedData> ModelEventIdleStatChanged;
    public GameEvent<ModelEventItemBoxUpdatedData> ModelEventItemBoxUpdated;
    /// <summary>
    /// SetHeartLvl raises this after ModelEventPlayerStatUpdated for the same change. It doesn't
    /// compare the levels, so a subscriber must not assume that the new one is higher.
    /// </summary>
    public GameEvent<ModelEventHeartLvlUpData> ModelEventHeartLvlUp;
    public GameEvent<ModelEventGearEquippedData> ModelEventGearEquipped;
    public GameEvent<ModelEventOutfitEquippedData> ModelEventOutfitEquipped;
    public GameEvent<ModelEventTolStoreUpdatedData> ModelEventTolStoreUpdated;
    public GameEvent<ModelEventTolStorePurchasedData> ModelEventTolStorePurchased;
    public GameEvent<ModelEventOfferShownData> ModelEventOfferShown;
    public GameEvent<ModelEventPerkStatusChangedData> ModelEventPerkStatusChanged;
    public GameEvent<ModelEventHouseDecorOwnedCountChangedData> ModelEventHouseDecorOwnedCountChanged;
    public GameEvent<ModelEventHouseDecorCatalogUnlockedData> ModelEventHouseDecorCatalogUnlocked;
    public GameEvent<ModelEventHouseWatchAdUnlockCountChangedData> ModelEventHouseWatchAdUnlockCountChanged;
    public GameEvent<ModelEventHousePetUsedCountChangedData> ModelEventHousePetUsedCountChanged;
    public GameEvent<ModelEventAuxChallengeHouseUpdatedData> ModelEventAuxChallengeHouseUpdated;
    public GameEvent<ModelEventChallengeGachaItemsUpdatedData> ModelEventChallengeGachaItemsUpdated;
    public GameEvent<ModelEventAuxRaceUpdatedData> ModelEventAuxRaceUpdated;
    public GameEvent<ModelEventRaceJournalUpdatedData> ModelEventRaceJournalUpdated;
    public GameEvent<ModelEventLiveEventIdChangedData> ModelEventLiveEventIdChanged;
    public GameEvent<ModelEventFestivalChangedData> ModelEventFestivalChanged;
    public GameEvent<ModelEventSkinChangedData> ModelEventSkinChanged;
    /// <summary>
    /// SetPlayerStat raises this even if the new value equals the old one.
    /// </summary>
    public GameEvent<ModelEventPlayerStatUpdatedData> ModelEventPlayerStatUpdated;
    public GameEvent<ModelEventAdViewSuccess> ModelEventAdViewSuccess;
    public GameEvent<ModelEventMergeEventIdChangedData> ModelEventMergeEventIdChanged;
    public GameEvent<ModelEventMergeMoveItemData> ModelEventMergeMoveItem;
    public GameEvent<ModelEventMergeGenCdRefreshedData> ModelEventMergeGenCdRefreshed;
    public GameEvent<ModelEventMergeSpawnItemData> ModelEventMergeSpawnItem;
    public GameEvent<ModelEventMergeCreateItemData> ModelEventMergeCreateItem;
    public GameEvent<ModelEventMergeDeleteItemData> ModelEventMergeDeleteItem;
    public GameEvent<ModelEventMergeEnergyChangedData> ModelEventMergeEnergyChanged;
    public GameEvent<ModelEventMergeItemStatusChangedData> ModelEventMergeItemStatusChanged;
    public GameEvent<ModelEventMergeOrderDetailChangedData> ModelEventMergeOrderDetailChanged;
    public GameEvent<ModelEventMergeOrderSortingChangedData> ModelEventMergeOrderSortingChanged;
    public GameEvent<ModelEventMergeBoardLootGainData> ModelEventMergeBoardLootGain;
    public GameEvent<ModelEventMergeQueueUpdatedData> ModelEventMergeQueueUpdated;
    public GameEvent<ModelEventOwnedPetUpdatedData> ModelEventOwnedPetUpdated;
    public GameEvent<ModelEventEquippedPetChangedData> ModelEventEquippedPetChanged;
    public GameEvent<ModelEventFeaturedLootBoxOpenedGuaranteedProgressData> ModelEventFeaturedLootBoxOpenedGuaranteedProgress;
    public GameEvent<ModelEventStoryIdUpdatedData> ModelEventStoryIdUpdated;
    public GameEvent<ModelEventDailyStreakChangedData> ModelEventDailyStreakChanged;

    // Handlers for the events of units, rooms and the guide, which the game raises again as its own.

    public void OnModelEventUnitEntered(ModelEventUnitEnteredData data) => ModelEventUnitEntered.Invoke(data);

    /// <summary>
    /// Watch subscribes neither this nor the handler for entering, so the source of these two
    /// events needs its own calls of Subscribe.
    /// </summary>
    public void OnModelEventUnitExited(ModelEventUnitExitedData data) => ModelEventUnitExited.Invoke(data);

    public void OnModelEventUnitMoved(ModelEventUnitMovedData data) => ModelEventUnitMoved.Invoke(data);

    public void OnModelEventUnitStateChanged(ModelEventUnitStateChangedData data) => ModelEventUnitStateChanged.Invoke(data);

    public void OnModelEventUnitFaceDirection(ModelEventUnitFaceDirectionData data) => ModelEventUnitFaceDirection.Invoke(data);

    public void OnModelEventGuideCompleted(ModelEventGuideCompletedData data) => ModelEventGuideCompleted.Invoke(data);

    /// <summary>
    /// Makes this game relay the unit's movement, state and direction. Watching a unit twice is
    /// harmless, since Subscribe ignores a delegate with the same target and method.
    /// </summary>
    protected void Watch(Unit unit)
    {
        unit.ModelEventUnitMoved.Subscribe(OnModelEventUnitMoved);
        unit.ModelEventUnitStateChanged.Subscribe(OnModelEventUnitStateChanged);
        unit.ModelEventUnitFaceDirection.Subscribe(OnModelEventUnitFaceDirection);
    }

    /// <summary>
    /// Must mirror Watch: an event left out here would still be relayed, and the unit would keep a
    /// reference to this game. Each method name creates a new delegate, but delegates with equal
    /// target and method compare equal, so Unsubscribe finds the old one. A unit that isn't watched
    /// is left as it is.
    /// </summary>
    protected void Unwatch(Unit unit)
    {
        unit.ModelEventUnitMoved.Unsubscribe(OnModelEventUnitMoved);
        unit.ModelEventUnitStateChanged.Unsubscribe(OnModelEventUnitStateChanged);
        unit.ModelEventUnitFaceDirection.Unsubscribe(OnModelEventUnitFaceDirection);
    }

    // Handlers for events of other modes. Each raises the event again in this mode, so that the subscribers here get it, too.

    public void OnModelEventHeartLvlUp(ModelEventHeartLvlUpData data) => ModelEventHeartLvlUp.Invoke(data);

    /// <summary>
    /// An override sees only relayed changes, because ChangeResource invokes the event directly. It
    /// must call the base method or invoke the event itself, or the subscribers here miss the
    /// change.
    /// </summary>
    public virtual void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data) => ModelEventResourceUpdated.Invoke(data);

    public void OnModelEventAuxChallengeHouseUpdated(ModelEventAuxChallengeHouseUpdatedData data) =>
        ModelEventAuxChallengeHouseUpdated.Invoke(data);

    public void OnModelEventPlayerStatUpdated(ModelEventPlayerStatUpdatedData data) => ModelEventPlayerStatUpdated.Invoke(data);

    /// <summary>
    /// Relay in one direction only. If two modes subscribed this handler to each other's event, a
    /// single change would go back and forth until the stack overflowed.
    /// </summary>
    public void OnModelEventMergeEnergyChanged(ModelEventMergeEnergyChangedData data) => ModelEventMergeEnergyChanged.Invoke(data);

    public void OnModelEventGearEquipped(ModelEventGearEquippedData data) => ModelEventGearEquipped.Invoke(data);

    public void OnModelEventOutfitEquipped(ModelEventOutfitEquippedData data) => ModelEventOutfitEquipped.Invoke(data);

    public void OnModelEventTolStoreUpdated(ModelEventTolStoreUpdatedData data) => ModelEventTolStoreUpdated.Invoke(data);
}
