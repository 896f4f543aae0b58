/*
 * Connects the festival panel to the game and leaves what it shows and does to hooks. Initialize
 * stores the context, subscribes to model events and runs the first hook; opening, updates, clicks
 * and events follow with the same context. OnUnload runs its hook first and then takes everything
 * down. The guest button's listener follows activation instead, apart from the game's events.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The festival: its room, what can be bought for it, and who comes by.</summary>
public class UIFestivalEventView : UIOverlay
{
    public Camera? houseCamera;
    public UIAnchor? anchorResourceList;
    public Label? titleText, guestReadyText;
    public UITimer? uiTimer, guestTimer;
    public GameObject? lastChanceText, guestTimerPanel, guestReadyPanel;
    public Anchor? anchorHouseView;
    public UIHouseRequestDecorSelectView? decorSelectView;
    public UIHouseRender? houseRender;
    public UIObjectPool? offerPool, decorPool;
    public ResourceViewFestival? resourceView;
    public UIFestivalMamaBearAFKRewardButton? bearButton;
    public UIUnitInfo? guestUnitInfo;
    public UIButton? guestButton;
    public List<Graphic> guestTimerBgs = [];
    public Color bgColorNotReady = new(1, 0, 0, 1), bgColorReady = new(0, 1, 0, 1);

    /// <summary>Says whether the guest is here already; none where nobody knows.</summary>
    [RuntimeOnly] public Func<bool>? IsSpecialGuestHere;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public string? FestivalId { get; private set; }

    /// <summary>
    /// Unloading doesn't reset this; the next Initialize overwrites it.
    /// </summary>
    public bool IsLastChance { get; private set; }

    public int CurHouseIndex { get; set; }

    /// <summary>
    /// Empty at first, and entries may be null, so check each one before use.
    /// </summary>
    public HouseView?[] HouseViews { get; set; } = [];

    public void Initialize(HouseGame game, HouseGameView gameView, string festivalId, bool isLastChance)
    {
        (Game, GameView, FestivalId, IsLastChance) = (game, gameView, festivalId, isLastChance);
        // Subscribing comes after Game is set, because Listen reads it, and before the hook, so
        // that changes the hook causes are heard.
        Listen(isListening: true);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnOpen()
    {
        base.OnOpen();
        // The hook runs after the base has opened the overlay; OnClose and OnUpdateFourFPS keep
        // the same order.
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
        this.Hook().Call(Game, GameView, this);
    }

    /// <summary>Whether it closes is the rules' decision.</summary>
    public override void OnCloseButtonClick() => this.Hook().Call(Game, GameView, this);

    public void OnGuestButtonClick() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        // The hook still needs Game, GameView and FestivalId, so it runs before they are cleared.
        // The finally block unsubscribes and unloads the base even if the hook throws.
        try
        {
            this.Hook().Call(Game, GameView, this);
        }
        finally
        {
            // Game is null if the view was never initialised or is already unloaded, and Listen
            // would fail on it.
            if (Game != null)
                Listen(isListening: false);
            (Game, GameView, FestivalId) = (null, null, null);
            base.OnUnload();
        }
    }

    protected override void Activated()
    {
        base.Activated();
        // Added here and removed in Deactivated, so that showing the panel repeatedly doesn't make
        // one click count several times.
        guestButton?.onClick.AddListener(OnGuestButtonClick);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        guestButton?.onClick.RemoveListener(OnGuestButtonClick);
    }

    /// <summary>
    /// One list serves both subscribing and unsubscribing, so an event added here is also released.
    /// Game must be set.
    /// </summary>
    private void Listen(bool isListening)
    {
        Game!.ModelEventResourceUpdated.Set(OnModelEventResourceUpdated, isListening);
        Game.ModelEventFestivalChanged.Set(OnModelEventFestivalChanged, isListening);
        Game.ModelEventTolStoreUpdated.Set(OnModelEventTolStoreUpdated, isListening);
        Game.ModelEventTolStorePurchased.Set(OnModelEventTolStorePurchased, isListening);
    }

    /// <summary>
    /// Like the handlers below, adds the stored context to the event's data and leaves the reaction
    /// to the hook.
    /// </summary>
    private void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventFestivalChanged(ModelEventFestivalChangedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventTolStoreUpdated(ModelEventTolStoreUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventTolStorePurchased(ModelEventTolStorePurchasedData data) => this.Hook().Call(Game, GameView, this, data);
}
