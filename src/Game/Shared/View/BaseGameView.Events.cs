/*
 * Declares the delegates through which requests leave a mode's view, each with one data object as
 * its argument. A delegate is null until something subscribes, so code that raises it needs a null
 * check, as in UnitsSubView. Subscribers run inside the raising call, in the order in which they
 * subscribed. These are plain fields, so subscribe with += and -=; a simple assignment would drop
 * the other subscribers.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>The player's requests in any mode, as events. The rules decide what happens.</summary>
public abstract partial class BaseGameView
{
    public Action<ViewEventGameViewStateChangeRequestedData>? ViewEventGameViewStateChangeRequested;
    /// <summary>
    /// The data hold the two values that SetViewDisplay takes. That method keeps hide requests by
    /// ID, so showing lifts only the request with the same ID.
    /// </summary>
    public Action<ViewEventViewDisplayChangeRequestedData>? ViewEventViewDisplayChangeRequested;
    public Action<ViewEventNameChangeRequestedData>? ViewEventNameChangeRequested;
    public Action<ViewEventWatchAdBoostRequestedData>? ViewEventWatchAdBoostRequested;
    /// <summary>
    /// UnitsSubView forwards its own event of this name here while it is bound to a view.
    /// </summary>
    public Action<ViewEventUnitClickedData>? ViewEventUnitClicked;
    public Action<ViewEventItemBoxClaimData>? ViewEventItemBoxClaim;
    public Action<ViewEventItemPressedData>? ViewEventItemPressed;
    public Action<ViewEventHeartLvlUpRequestedData>? ViewEventHeartLvlUpRequested;
    public Action<ViewEventTolStoreUpdateRequestedData>? ViewEventTolStoreUpdateRequested;
    public Action<ViewEventTolStorePurchaseRequestedData>? ViewEventTolStorePurchaseRequested;
    public Action<ViewEventGuaranteedKeysClaimClickedData>? ViewEventGuaranteedKeysClaimClicked;
    public Action<ViewEventHouseDecorCatalogUnlockRequestedData>? ViewEventHouseDecorCatalogUnlockRequested;
    public Action<ViewEventSetDisplayHouseTypeData>? ViewEventSetDisplayHouseType;
    public Action<ViewEventFestivalEventViewOpenData>? ViewEventFestivalEventViewOpen;
    public Action<ViewEventFestivalAFKRewardClaimRequestedData>? ViewEventFestivalAFKRewardClaimRequested;
    public Action<ViewEventFestivalBearDropRequestedData>? ViewEventFestivalBearDropRequested;
    public Action<ViewEventDecorShopOverlayOpenData>? ViewEventDecorShopOverlayOpen;
    public Action<ViewEventHouseChallengeSubmitRequestedData>? ViewEventHouseChallengeSubmitRequested;
    public Action<ViewEventChallengeGachaRollData>? ViewEventChallengeGachaRoll;
    public Action<ViewEventChallengeGachaRerollData>? ViewEventChallengeGachaReroll;
    public Action<ViewEventChallengeGachaPurchaseData>? ViewEventChallengeGachaPurchase;
    public Action<ViewEventMergeEventViewOpenData>? ViewEventMergeEventViewOpen;

    /// <summary>Function that returns the view of a house. Null in all modes but the garden and the houses.</summary>
    public Func<HouseType, HouseView?>? GetHouseView;
}
