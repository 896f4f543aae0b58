/*
 * Adds the events of the house mode to those of BaseGame: units and pets in a room, decor placed,
 * moved, flipped, previewed or counted, house changes, challenge votes and merge orders. The
 * fields are public, so views subscribe to them directly. The one handler relays the merge queue,
 * whose event is inherited, so that listeners on the house can hear of queue changes made
 * elsewhere.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>What only the houses can tell.</summary>
public partial class HouseGame
{
    /// <summary>
    /// The prefix and payload type set this and the next two apart from the unit events in
    /// BaseGame; subscribing to ModelEventUnitEntered does not bring these reports.
    /// </summary>
    public ModelEvent<HouseModelEventUnitEnteredData> HouseModelEventUnitEntered;
    public ModelEvent<HouseModelEventUnitMovedData> HouseModelEventUnitMoved;
    public ModelEvent<HouseModelEventUnitExitedData> HouseModelEventUnitExited;
    public ModelEvent<ModelEventHouseDecorUsedCountChangedData> ModelEventHouseDecorUsedCountChanged;
    public ModelEvent<ModelEventHouseDecorInstanceCreatedData> ModelEventHouseDecorInstanceCreated;
    public ModelEvent<ModelEventHouseDecorInstanceRemovedData> ModelEventHouseDecorInstanceRemoved;
    public ModelEvent<ModelEventHouseDecorInstanceMovedData> ModelEventHouseDecorInstanceMoved;
    public ModelEvent<ModelEventHouseDecorFlippedData> ModelEventHouseDecorFlipped;
    public ModelEvent<ModelEventHouseUnitFlippedData> ModelEventHouseUnitFlipped;
    public ModelEvent<ModelEventHouseDecorSeenUpdatedData> ModelEventHouseDecorSeenUpdated;
    public ModelEvent<ModelEventHouseDecorSortingChangedData> ModelEventHouseDecorSortingChanged;
    /// <summary>
    /// House keeps its single decorPreview outside decorsInUse, so previews have events apart from
    /// those of placed instances.
    /// </summary>
    public ModelEvent<ModelEventHouseDecorPreviewCreatedData> ModelEventHouseDecorPreviewCreated;
    public ModelEvent<ModelEventHouseDecorPreviewRemovedData> ModelEventHouseDecorPreviewRemoved;
    public ModelEvent<ModelEventHousePetInstanceCreatedData> ModelEventHousePetInstanceCreated;
    public ModelEvent<ModelEventHousePetInstanceRemovedData> ModelEventHousePetInstanceRemoved;
    public ModelEvent<ModelEventHousePetInstanceMovedData> ModelEventHousePetInstanceMoved;
    public ModelEvent<ModelEventHouseChangedData> ModelEventHouseChanged;
    public ModelEvent<ModelEventHouseOptionsChangedData> ModelEventHouseOptionsChanged;
    public ModelEvent<ModelFestivalAFKResourceChangedData> ModelFestivalAFKResourceChanged;
    public ModelEvent<ModelEventFestBearStateChangedData> ModelEventFestBearStateChanged;
    public ModelEvent<ModelEventFestBearDropCurrencyData> ModelEventFestBearDropCurrency;
    public ModelEvent<ModelEventAuxChallengeVoteSubmittedData> ModelEventAuxChallengeVoteSubmitted;
    public ModelEvent<ModelEventMergeOrdersUpdatedData> ModelEventMergeOrdersUpdated;
    public ModelEvent<ModelEventMergeOrderCompleteData> ModelEventMergeOrderComplete;

    public void OnModelEventMergeQueueUpdated(ModelEventMergeQueueUpdatedData data) => ModelEventMergeQueueUpdated.Invoke(data);
}
