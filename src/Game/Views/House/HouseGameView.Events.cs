/*
 * Declares the events that the house view offers for choosing houses, decorating them, placing
 * units, voting, merging and shopping. Each event is a public field typed with the data class that
 * travels with it, so a listener gets the details from its argument. Nothing is carried out here:
 * the fields are only the points where senders and listeners meet.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>What the player can ask for in the houses.</summary>
public partial class HouseGameView
{
    public GameEvent<ViewEventHouseDisplayCategoryChangedData> ViewEventHouseDisplayCategoryChanged;
    public GameEvent<ViewEventHouseChosenData> ViewEventHouseChosen;
    public GameEvent<ViewEventHouseViewCreatedData> ViewEventHouseViewCreated;
    public GameEvent<ViewEventHouseViewRemovedData> ViewEventHouseViewRemoved;
    public GameEvent<ViewEventHouseDecorUnlockRequestedData> ViewEventHouseDecorUnlockRequested;
    public GameEvent<ViewEventHouseRequestCompletedData> ViewEventHouseRequestCompleted;
    /// <summary>
    /// Placed decor has its own create, move and remove events, apart from the two preview events
    /// below, so a listener can tell a trial from a real change.
    /// </summary>
    public GameEvent<ViewEventHouseDecorInstanceCreateRequestedData> ViewEventHouseDecorInstanceCreateRequested;
    public GameEvent<ViewEventHouseDecorInstanceMoveRequestedData> ViewEventHouseDecorInstanceMoveRequested;
    public GameEvent<ViewEventHouseDecorInstanceRemoveRequestedData> ViewEventHouseDecorInstanceRemoveRequested;
    public GameEvent<ViewEventHouseDecorInstanceRemoveAllRequestedData> ViewEventHouseDecorInstanceRemoveAllRequested;
    /// <summary>
    /// A preview can be created and removed, but has no move event of its own.
    /// </summary>
    public GameEvent<ViewEventHouseDecorPreviewCreateRequestedData> ViewEventHouseDecorPreviewCreateRequested;
    public GameEvent<ViewEventHouseDecorPreviewRemoveRequestedData> ViewEventHouseDecorPreviewRemoveRequested;
    public GameEvent<ViewEventHouseDecorSortingChangeRequestedData> ViewEventHouseDecorSortingChangeRequested;
    /// <summary>
    /// Units have create, move, remove and flip requests like decor, but no request to remove all
    /// and none for sorting.
    /// </summary>
    public GameEvent<ViewEventHouseUnitInstanceCreateRequestedData> ViewEventHouseUnitInstanceCreateRequested;
    public GameEvent<ViewEventHouseUnitMoveRequestedData> ViewEventHouseUnitMoveRequested;
    public GameEvent<ViewEventHouseUnitInstanceRemoveRequestedData> ViewEventHouseUnitInstanceRemoveRequested;
    public GameEvent<ViewEventHouseDecorFlipRequestedData> ViewEventHouseDecorFlipRequested;
    public GameEvent<ViewEventHouseUnitFlipRequestedData> ViewEventHouseUnitFlipRequested;
    public GameEvent<ViewEventChallengeVoteStartRequestedData> ViewEventChallengeVoteStartRequested;
    public GameEvent<ViewEventChallengeVoteToServerData> ViewEventChallengeVoteToServer;
    public GameEvent<ViewEventMergeOrderCompleteRequestedData> ViewEventMergeOrderCompleteRequested;
    /// <summary>
    /// This field and the five after it keep the whole type name, Data included, and add Requested.
    /// ViewEventMergeOrderCompleteRequested above drops Data instead, so a field's name cannot be
    /// worked out from its type by one rule.
    /// </summary>
    public GameEvent<ViewEventMergeSellItemData> ViewEventMergeSellItemDataRequested;
    public GameEvent<ViewEventMergeClaimConsumableData> ViewEventMergeClaimConsumableDataRequested;
    public GameEvent<ViewEventMergeDeleteItemData> ViewEventMergeDeleteItemDataRequested;
    public GameEvent<ViewEventMergeEvolveItemData> ViewEventMergeEvolveItemDataRequested;
    public GameEvent<ViewEventMergeUnlockBubbleData> ViewEventMergeUnlockBubbleDataRequested;
    public GameEvent<ViewEventMergeResetGenCdData> ViewEventMergeResetGenCdDataRequested;
    public GameEvent<ViewEventDecorShopPreviewRequestedData> ViewEventDecorShopPreviewRequested;
    public GameEvent<ViewEventDecorShopPurchaseConfirmedData> ViewEventDecorShopPurchaseConfirmed;
}
