namespace Tolvane.Merrowdale.View;

/// <summary>The view of the greenhouse. Its events tell the rules what the player requests, such as a new crop.</summary>
public class CoreGameView : BaseGameView
{
    public Action<ViewEventCropUnlockRequestedData>? ViewEventCropUnlockRequested;
    public Action<ViewEventCropLevelUpRequestedData>? ViewEventCropLevelUpRequested;
    public Action<ViewEventPerkUnlockRequestedData>? ViewEventPerkUnlockRequested;
    public Action<ViewEventMamaBearRewardSelectedData>? ViewEventMamaBearRewardSelected;
    public Action<ViewEventMvSpdBoostRequestedData>? ViewEventPartnerRewardClaimRequested;

    // Requests that the shipped logic module doesn't use.
    public Action<ViewEventPerkSelectedData>? ViewEventPerkSelected;
    public Action<ViewEventInvestorRewardDialogOpenData>? ViewEventPartnerRewardDialogOpen;

    public new CoreGame? Game => base.Game as CoreGame;

    /// <summary>Shows a change of the greenhouse's model. The animation may continue after this method has returned.</summary>
    public void OnModelEventGeneric(EventData eventData) =>
        GameViewPlayback.Play("Tolvane.Merrowdale.View.ModelEventViewHandler", Game, this, eventData);

    public void OnModelEventViewHandlerGeneric(EventData eventData) => OnModelEventGeneric(eventData);

    public void OnModelEventCropSlotStateChanged(ModelEventFloorStateChangedData data) => OnModelEventGeneric(data);

    public void OnModelEventUnitEntered(ModelEventUnitEnteredData data) => OnModelEventGeneric(data);

    public void OnModelEventUnitExited(ModelEventUnitExitedData data) => OnModelEventGeneric(data);

    public void OnModelEventUnitStateChanged(ModelEventUnitStateChangedData data) => OnModelEventGeneric(data);

    public void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data) => OnModelEventGeneric(data);

    public void OnModelEventItemDropped(ModelEventItemDroppedData data) => OnModelEventGeneric(data);

    public void OnModelEventItemRemoved(ModelEventItemRemovedData data) => OnModelEventGeneric(data);
}

public abstract class CoreGameSubView : BaseGameSubView
{
    public new CoreGame? Game => base.Game as CoreGame;

    public new CoreGameView? GameView => base.GameView as CoreGameView;
}
