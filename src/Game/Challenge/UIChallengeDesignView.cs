using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Furnishing the room of the day: the task, the box with the player's things, and the way to hand it in.</summary>
public class UIChallengeDesignView : UIHouseView
{
    public UIAnchor? anchorDecorEditWidget, anchorDecorEditRect, anchorDecorBuyWidget;
    public UIChallengeInfo? challengeInfo;
    public UIButton? closeButton, submitButton;

    /// <summary>Shown once more before it is handed in.</summary>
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

    public bool IsDecorDirty { get; set; }

    public LootChest? CatalogDecorReward { get; set; }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        try { this.Hook().Call(Game, GameView, this); }
        finally { (onCloseRequested, IsDecorDirty, CatalogDecorReward) = (null, false, null); }
    }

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

    /// <summary>One refresh covers everything that changed while a piece was being moved or bought.</summary>
    protected override void EachFrame()
    {
        if (!IsDecorDirty || GameView is not { IsViewDisplayed: true, CurHouseCategory: HouseCategory.Event }
            || BuyWidget?.widget?.IsDisplayed == true || EditWidget?.widget?.IsDisplayed == true)
            return;
        RefreshDecors();
        IsDecorDirty = false;
    }

    private void OnCloseButtonClick() => onCloseRequested?.Invoke();
}
