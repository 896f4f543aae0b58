using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The merge event: the board, who waits for what, and what is known of the selected item.</summary>
public class UIMergeEventView : HousePanel
{
    public Camera? eventCamera;
    public CanvasGroup? eventCanvasGroup;
    public UIAnchor? anchorScreenTransition, anchorResourceList;
    public HeadsUpDisplayButton? storeButton;
    public UIMergeItemQueueButton? queueButton;
    public UIObjectPool? offerButtonPool;
    public UIAnchor? anchorStoreButton;
    public UIMergeOrderScroller? orderScroller;
    public UIMergeBoardView? boardView;
    public UIMergeItemDescriptionView? itemDescriptionView;
    public UIAnchor? anchorGardenAlert;

    public string? EventId { get; private set; }

    public UIMergeEventStoreButton? StoreButton { get; set; }

    public bool IsInitialized { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, string eventId)
    {
        EventId = eventId;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, eventId);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
    }

    protected override void Unloading()
    {
        try { this.Hook("OnUnload").Call(Game, GameView, this); }
        finally { EventId = null; }
    }

    protected override void Listen(bool isListening)
    {
        Game!.ModelEventMergeEventIdChanged.Set(OnModelEventMergeEventIdChanged, isListening);
        Game.ModelEventTolStoreUpdated.Set(OnModelEventTolStoreUpdated, isListening);
        Game.ModelEventTolStorePurchased.Set(OnModelEventTolStorePurchased, isListening);
        Game.ModelEventMergeOrdersUpdated.Set(OnModelEventMergeOrdersUpdated, isListening);
        Game.ModelEventMergeOrderComplete.Set(OnModelEventMergeOrderComplete, isListening);
        Game.ModelEventMergeCreateItem.Set(OnModelEventMergeCreateItem, isListening);
        Game.ModelEventMergeSpawnItem.Set(OnModelEventMergeSpawnItem, isListening);
        Game.ModelEventMergeDeleteItem.Set(OnModelEventMergeDeleteItem, isListening);
        Game.ModelEventMergeItemStatusChanged.Set(OnModelEventMergeItemStatusChanged, isListening);
        Game.ModelEventMergeOrderDetailChanged.Set(OnModelEventMergeOrderDetailChanged, isListening);
        Game.ModelEventMergeOrderSortingChanged.Set(OnModelEventMergeOrderSortingChanged, isListening);
        Game.ModelEventMergeBoardLootGain.Set(OnModelEventMergeBoardLootGain, isListening);
    }

    private void OnModelEventMergeEventIdChanged(ModelEventMergeEventIdChangedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventTolStoreUpdated(ModelEventTolStoreUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventTolStorePurchased(ModelEventTolStorePurchasedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventMergeOrdersUpdated(ModelEventMergeOrdersUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventMergeOrderComplete(ModelEventMergeOrderCompleteData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventMergeCreateItem(ModelEventMergeCreateItemData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventMergeSpawnItem(ModelEventMergeSpawnItemData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventMergeDeleteItem(ModelEventMergeDeleteItemData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventMergeItemStatusChanged(ModelEventMergeItemStatusChangedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventMergeOrderDetailChanged(ModelEventMergeOrderDetailChangedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventMergeOrderSortingChanged(ModelEventMergeOrderSortingChangedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventMergeBoardLootGain(ModelEventMergeBoardLootGainData data) => this.Hook().Call(Game, GameView, this, data);
}

/// <summary>The first of the items that wait for a free cell.</summary>
public class UIMergeItemQueueButton : Component, IUnloadable
{
    public UIButton? button;
    public UIMergeItemInfo? itemInfo;
    public UIAnchor? anchorAlert;

    public Action? onClick;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        game.ModelEventMergeQueueUpdated.Set(OnModelEventMergeQueueUpdated, true);
        this.Hook().Call(game, gameView, this);
    }

    public void Unload()
    {
        itemInfo?.Unload();
        anchorAlert?.Unload();
        Game?.ModelEventMergeQueueUpdated.Set(OnModelEventMergeQueueUpdated, false);
        (Game, GameView) = (null, null);
    }

    public void OnButtonClick() => this.Hook().Call(Game, GameView, this);

    protected override void Activated() => button?.onClick.AddListener(OnButtonClick);

    protected override void Deactivated() => button?.onClick.RemoveListener(OnButtonClick);

    private void OnModelEventMergeQueueUpdated(ModelEventMergeQueueUpdatedData data) => this.Hook().Call(Game, GameView, this, data);
}
