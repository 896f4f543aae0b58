/*
 * Connects the furnishing panel with the rules that do most of its work. Each Hook call passes the
 * panel itself, so the rules can reach its public widgets, callbacks and flags as shared state.
 * Model events go to the base class first and then to a rule. EachFrame turns the IsDecorDirty
 * flag into a call of RefreshDecors when the panel is free to change.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel in which the player furnishes the room of the day: shows the task and the decor, and submits the room.</summary>
public class UIChallengeDesignView : UIHouseView
{
    public UIAnchor? anchorDecorEditWidget, anchorDecorEditRect, anchorDecorBuyWidget;
    public UIChallengeInfo? challengeInfo;
    public UIButton? closeButton, submitButton;

    /// <summary>Button of the preview that submits the room. <see cref="submitButton"/> only opens the preview.</summary>
    [Calls("OnSubmitButtonClick")] public UIButton? sendButton;
    [Calls("CloseSubmitPanel")] public UIButton? notYetButton;

    public Label? timerText;
    public GameObject? submitPanel;
    public UIWidget? scrollerWidget;
    public UIChallengeDecorScroller? scroller;
    public UIHouseRender? submitRender;

    public Action? onCloseRequested;

    public HouseView? HouseView { get; set; }

    public HouseChallengeDef? ChallengeDef { get; set; }

    public UIHouseDecorEditWidget? EditWidget { get; set; }

    public UIHouseDecorEditRect? EditRect { get; set; }

    public UIHouseDecorBuyWidget? BuyWidget { get; set; }

    /// <summary>
    /// Set this to ask for a refresh of the decor list; several changes before the next refresh
    /// then cost a single one.
    /// </summary>
    public bool IsDecorDirty { get; set; }

    public LootChest? CatalogDecorReward { get; set; }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        // The rule runs before the fields are cleared, so it can still use them. If it throws,
        // they are cleared all the same and the exception goes on to the caller.
        try { this.Hook().Call(Game, GameView, this); }
        finally { (onCloseRequested, IsDecorDirty, CatalogDecorReward) = (null, false, null); }
    }

    /// <summary>
    /// The Calls attribute of notYetButton refers to this method by a string, so a new name must be
    /// changed there too.
    /// </summary>
    public void CloseSubmitPanel()
    {
        submitRender?.Unload();
        submitPanel?.SetActive(false);
    }

    public void RefreshDecors() => this.Hook().Call(Game, GameView, this);

    public override void OnHouseDecorEditStart(long instanceId) => this.Hook().Call(Game, GameView, this, instanceId);

    public override void OnHouseDecorEditEnd() => this.Hook().Call(Game, GameView, this);

    public override void OnDisplayChanged(bool isDisplay) => this.Hook().Call(Game, GameView, this, isDisplay);

    public override void OnModelEventHouseDecorOwnedCountChanged(ModelEventHouseDecorOwnedCountChangedData data)
    {
        // The base class handles the event first, so the rule works with whatever state that
        // leaves. The event methods below, up to OnHouseModelEventUnitExited, keep the same order.
        base.OnModelEventHouseDecorOwnedCountChanged(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    public override void OnModelEventHouseDecorUsedCountChanged(ModelEventHouseDecorUsedCountChangedData data)
    {
        base.OnModelEventHouseDecorUsedCountChanged(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    public override void OnModelEventHouseDecorInstanceCreated(ModelEventHouseDecorInstanceCreatedData data)
    {
        base.OnModelEventHouseDecorInstanceCreated(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    public override void OnModelEventHouseDecorInstanceRemoved(ModelEventHouseDecorInstanceRemovedData data)
    {
        base.OnModelEventHouseDecorInstanceRemoved(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    public override void OnModelEventHouseChanged(ModelEventHouseChangedData data)
    {
        base.OnModelEventHouseChanged(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    public override void OnHouseModelEventUnitEntered(HouseModelEventUnitEnteredData data)
    {
        base.OnHouseModelEventUnitEntered(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    public override void OnHouseModelEventUnitExited(HouseModelEventUnitExitedData data)
    {
        base.OnHouseModelEventUnitExited(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    /// <summary>Refreshes the list of decor after changes, but not while the player moves or buys a piece.</summary>
    protected override void EachFrame()
    {
        // The flag stays set while the refresh is held back, so changes made during an edit appear
        // in the first frame after the widget closes. An unset BuyWidget or EditWidget counts as
        // closed, but an unset GameView blocks the refresh.
        if (!IsDecorDirty || GameView is not { IsViewDisplayed: true, CurHouseCategory: HouseCategory.Event }
            || BuyWidget?.widget?.IsDisplayed == true || EditWidget?.widget?.IsDisplayed == true)
            return;
        // The flag is cleared only after the refresh. If that throws, the next frame tries again,
        // and a flag set by the refresh itself doesn't start another one.
        RefreshDecors();
        IsDecorDirty = false;
    }

    /// <summary>
    /// OnUnload clears the callback, so a click after that does nothing.
    /// </summary>
    private void OnCloseButtonClick() => onCloseRequested?.Invoke();
}
