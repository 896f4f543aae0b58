/*
 * Holds the button that leads to the merge event's store, and the store's panel. The button keeps
 * only the event's id and passes its setup and clicks to hooks. The panel stores the event, binds
 * itself to the game through its base class, and then sends opening, closing, updates, clicks and
 * model events to hooks. Both forget the event's id on unloading.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The way to what can be had for the coins of the event.</summary>
public class UIMergeEventStoreButton : Component, IUnloadable
{
    public UIButton? button;
    public Label? timerText;
    public UIAnchor? anchorAlert;

    public Action? onClick;

    public string? EventId { get; private set; }

    /// <summary>
    /// Neither Initialize nor Unload touches this directly, so set it anew when the button is used
    /// for another event.
    /// </summary>
    public long EndAt { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, string eventId)
    {
        EventId = eventId;
        this.Hook().Call(game, gameView, this, eventId);
    }

    public void Unload()
    {
        anchorAlert?.Unload();
        (EventId, onClick) = (null, null);
    }

    /// <summary>
    /// The game and its view aren't stored, so the hook gets the button alone and must work from
    /// what it holds. EventId and onClick are null after Unload.
    /// </summary>
    public void OnButtonClick() => this.Hook().Call(this);

    /// <summary>
    /// Paired with Deactivated, so a button that is shown again still has one listener.
    /// </summary>
    protected override void Activated() => button?.onClick.AddListener(OnButtonClick);

    protected override void Deactivated() => button?.onClick.RemoveListener(OnButtonClick);
}

/// <summary>The event's furniture, to be had for its coins.</summary>
public class UIMergeEventStoreView : HousePanel
{
    public Camera? houseCamera;
    public UIAnchor? anchorResourceList;
    public Label? titleText;
    public UIAnchor? anchorHouseRender;
    public UITimer? uiTimer;
    public GameObject? lastChanceText;
    public Anchor? anchorHouseView;
    public UIHouseRequestDecorSelectView? decorSelectView;
    public UIObjectPool? offerSingleItemPool, offerMultiItemPool;

    public string? EventId { get; private set; }

    public bool IsLastChance { get; private set; }

    public HouseView? HouseView { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, string eventId, bool isLastChance)
    {
        (EventId, IsLastChance) = (eventId, isLastChance);
        // The event's fields are set first, so that whatever runs during Bind or in the hook
        // already sees the new event.
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnOpen()
    {
        base.OnOpen();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnClose()
    {
        base.OnClose();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        // Updates may arrive while no game is bound; the hook is skipped then.
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
    }

    /// <summary>The rules close it, when it may close.</summary>
    public override void OnCloseButtonClick() => this.Hook().Call(Game, GameView, this);

    protected override void Unloading()
    {
        // The hook is named outright because this method has another name. It runs while EventId
        // is still set, and the id is cleared even if the hook throws.
        try { this.Hook("OnUnload").Call(Game, GameView, this); }
        finally { EventId = null; }
    }

    /// <summary>
    /// Needs Game to be set. The same list adds and removes the handlers, so a new event belongs
    /// here and nowhere else.
    /// </summary>
    protected override void Listen(bool isListening)
    {
        Game!.ModelEventResourceUpdated.Set(OnModelEventResourceUpdated, isListening);
        Game.ModelEventMergeEventIdChanged.Set(OnModelEventMergeEventIdChanged, isListening);
        Game.ModelEventTolStoreUpdated.Set(OnModelEventTolStoreUpdated, isListening);
        Game.ModelEventTolStorePurchased.Set(OnModelEventTolStorePurchased, isListening);
    }

    /// <summary>
    /// This handler and those below only add the game and view to the data; the hook decides what
    /// changes.
    /// </summary>
    private void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventMergeEventIdChanged(ModelEventMergeEventIdChangedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventTolStoreUpdated(ModelEventTolStoreUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventTolStorePurchased(ModelEventTolStorePurchasedData data) => this.Hook().Call(Game, GameView, this, data);
}
