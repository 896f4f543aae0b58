/*
 * Gives each kind of change in the houses a typed event of its own. The methods of HouseGame
 * change the model first, then check IsEmpty, and only if someone listens take a data object from
 * EventDataPool and call Invoke. Keep that order when raising an event: listeners may read the
 * model, and without the check a data object is taken for nobody.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>Events that only the houses raise.</summary>
public partial class HouseGame
{
    public GameEvent<HouseModelEventUnitEnteredData> HouseModelEventUnitEntered;
    /// <summary>
    /// Raised for bears and pets alike. For a pet, UnitMove raises ModelEventHousePetInstanceMoved
    /// right after it, so a listener to both hears of one step twice.
    /// </summary>
    public GameEvent<HouseModelEventUnitMovedData> HouseModelEventUnitMoved;
    public GameEvent<HouseModelEventUnitExitedData> HouseModelEventUnitExited;
    public GameEvent<ModelEventHouseDecorUsedCountChangedData> ModelEventHouseDecorUsedCountChanged;
    public GameEvent<ModelEventHouseDecorInstanceCreatedData> ModelEventHouseDecorInstanceCreated;
    public GameEvent<ModelEventHouseDecorInstanceRemovedData> ModelEventHouseDecorInstanceRemoved;
    public GameEvent<ModelEventHouseDecorInstanceMovedData> ModelEventHouseDecorInstanceMoved;
    public GameEvent<ModelEventHouseDecorFlippedData> ModelEventHouseDecorFlipped;
    public GameEvent<ModelEventHouseUnitFlippedData> ModelEventHouseUnitFlipped;
    public GameEvent<ModelEventHouseDecorSeenUpdatedData> ModelEventHouseDecorSeenUpdated;
    public GameEvent<ModelEventHouseDecorSortingChangedData> ModelEventHouseDecorSortingChanged;
    public GameEvent<ModelEventHouseDecorPreviewCreatedData> ModelEventHouseDecorPreviewCreated;
    public GameEvent<ModelEventHouseDecorPreviewRemovedData> ModelEventHouseDecorPreviewRemoved;
    public GameEvent<ModelEventHousePetInstanceCreatedData> ModelEventHousePetInstanceCreated;
    public GameEvent<ModelEventHousePetInstanceRemovedData> ModelEventHousePetInstanceRemoved;
    public GameEvent<ModelEventHousePetInstanceMovedData> ModelEventHousePetInstanceMoved;
    /// <summary>
    /// SetHouse doesn't compare the houses, so this is also raised when a slot gets the same house
    /// again.
    /// </summary>
    public GameEvent<ModelEventHouseChangedData> ModelEventHouseChanged;
    public GameEvent<ModelEventHouseOptionsChangedData> ModelEventHouseOptionsChanged;
    public GameEvent<ModelFestivalAFKResourceChangedData> ModelFestivalAFKResourceChanged;
    public GameEvent<ModelEventFestBearStateChangedData> ModelEventFestBearStateChanged;
    public GameEvent<ModelEventFestBearDropCurrencyData> ModelEventFestBearDropCurrency;
    public GameEvent<ModelEventAuxChallengeVoteSubmittedData> ModelEventAuxChallengeVoteSubmitted;
    public GameEvent<ModelEventMergeOrdersUpdatedData> ModelEventMergeOrdersUpdated;
    public GameEvent<ModelEventMergeOrderCompleteData> ModelEventMergeOrderComplete;

    /// <summary>
    /// Passes on a data object that already exists, so there is no IsEmpty check: nothing would be
    /// saved by it. The signature lets the method itself be added as a listener to another event of
    /// this type.
    /// </summary>
    public void OnModelEventMergeQueueUpdated(ModelEventMergeQueueUpdatedData data) => ModelEventMergeQueueUpdated.Invoke(data);
}
