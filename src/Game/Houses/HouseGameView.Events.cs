/*
 * Carries what the player does in the view to the code that decides about it. A request changes
 * nothing by itself: HouseGameAI hands view events to the rules, and a change of the model comes
 * back to the view through OnModelEventViewEventHandlerGeneric. The fields are plain delegates,
 * unlike the model's GameEvent fields: one without listeners is null, so raise it with a null
 * check, and add listeners with +=, since = drops the others.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>The player's requests in the houses, as events.</summary>
public partial class HouseGameView
{
    public Action<ViewEventHouseDisplayCategoryChangedData>? ViewEventHouseDisplayCategoryChanged;
    public Action<ViewEventHouseChosenData>? ViewEventHouseChosen;
    /// <summary>
    /// This and the next event report something that the view has done, while the events named
    /// Requested ask for something that may still be refused.
    /// </summary>
    public Action<ViewEventHouseViewCreatedData>? ViewEventHouseViewCreated;
    public Action<ViewEventHouseViewRemovedData>? ViewEventHouseViewRemoved;
    public Action<ViewEventHouseDecorUnlockRequestedData>? ViewEventHouseDecorUnlockRequested;
    public Action<ViewEventHouseRequestCompletedData>? ViewEventHouseRequestCompleted;
    /// <summary>
    /// Raised before the piece is in the house. HouseGame has a separate event,
    /// ModelEventHouseDecorInstanceCreated, for a piece that has been created.
    /// </summary>
    public Action<ViewEventHouseDecorInstanceCreateRequestedData>? ViewEventHouseDecorInstanceCreateRequested;
    public Action<ViewEventHouseDecorInstanceMoveRequestedData>? ViewEventHouseDecorInstanceMoveRequested;
    public Action<ViewEventHouseDecorInstanceRemoveRequestedData>? ViewEventHouseDecorInstanceRemoveRequested;
    public Action<ViewEventHouseDecorInstanceRemoveAllRequestedData>? ViewEventHouseDecorInstanceRemoveAllRequested;
    public Action<ViewEventHouseDecorPreviewCreateRequestedData>? ViewEventHouseDecorPreviewCreateRequested;
    public Action<ViewEventHouseDecorPreviewRemoveRequestedData>? ViewEventHouseDecorPreviewRemoveRequested;
    public Action<ViewEventHouseDecorSortingChangeRequestedData>? ViewEventHouseDecorSortingChangeRequested;
    public Action<ViewEventHouseUnitInstanceCreateRequestedData>? ViewEventHouseUnitInstanceCreateRequested;
    public Action<ViewEventHouseUnitMoveRequestedData>? ViewEventHouseUnitMoveRequested;
    public Action<ViewEventHouseUnitInstanceRemoveRequestedData>? ViewEventHouseUnitInstanceRemoveRequested;
    public Action<ViewEventHouseDecorFlipRequestedData>? ViewEventHouseDecorFlipRequested;
    public Action<ViewEventHouseUnitFlipRequestedData>? ViewEventHouseUnitFlipRequested;
    public Action<ViewEventChallengeVoteStartRequestedData>? ViewEventChallengeVoteStartRequested;
    public Action<ViewEventChallengeVoteToServerData>? ViewEventChallengeVoteToServer;
    public Action<ViewEventMergeOrderCompleteRequestedData>? ViewEventMergeOrderCompleteRequested;
    /// <summary>
    /// From here to ViewEventMergeResetGenCdDataRequested, the field's name is the full name of the
    /// data class plus Requested. The other fields have the name of their class without Data.
    /// </summary>
    public Action<ViewEventMergeSellItemData>? ViewEventMergeSellItemDataRequested;
    public Action<ViewEventMergeClaimConsumableData>? ViewEventMergeClaimConsumableDataRequested;
    public Action<ViewEventMergeDeleteItemData>? ViewEventMergeDeleteItemDataRequested;
    public Action<ViewEventMergeEvolveItemData>? ViewEventMergeEvolveItemDataRequested;
    public Action<ViewEventMergeUnlockBubbleData>? ViewEventMergeUnlockBubbleDataRequested;
    public Action<ViewEventMergeResetGenCdData>? ViewEventMergeResetGenCdDataRequested;
    public Action<ViewEventDecorShopPreviewRequestedData>? ViewEventDecorShopPreviewRequested;
    public Action<ViewEventDecorShopPurchaseConfirmedData>? ViewEventDecorShopPurchaseConfirmed;
}
