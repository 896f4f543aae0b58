/*
 * Switches between the store's tabs and, by default, fills a tab only while it is displayed.
 * StoreTabWidget forwards updates to the current page and runs a hook on tab changes.
 * StoreTabSubWidget.Initialize stores its arguments, then either fills the tab at once through
 * OnInitialize or marks it dirty, so that OnDisplay fills it later. StoreTabSubWidgetScroller
 * hands the filling to its list.
 */
using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The tabs of the store. Only the visible tab is kept up to date.</summary>
public class StoreTabWidget : Component, IUnloadable
{
    public UITabWidget? tabWidget;
    public GameObject? houseTabLock, houseTabText;
    public TermLabel?[] houseTabLocalizes = [];

    /// <summary>ID of the offer for which the store was opened.</summary>
    public string? StartOfferId { get; set; }

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string? offerId)
    {
        (Game, GameView, StartOfferId) = (game, gameView, offerId);
        this.Hook().Call(game, gameView, this, offerId);
    }

    public void SetHouseTabTerm(string term)
    {
        // Checked before any label is touched, so the labels either all get the new term or all
        // keep their text.
        if (string.IsNullOrEmpty(TermTable.Find(term)))
        {
            Log.Warning($"[StoreTabWidget].SetHouseTabTerm no translation for term: {term}. The template's stays.");
            return;
        }
        foreach (TermLabel? text in houseTabLocalizes)
            text?.SetTerm(term);
    }

    public void OnUpdate(float deltaTime) => CurrentPage?.OnUpdate(deltaTime);

    public void OnUpdateFourFPS() => CurrentPage?.OnUpdateFourFPS();

    public virtual void Unload()
    {
        tabWidget?.Unload();
        (StartOfferId, Game, GameView) = (null, null, null);
    }

    protected override void Activated() => tabWidget?.onTabChanged += OnTabChanged;

    protected override void Deactivated() => tabWidget?.onTabChanged -= OnTabChanged;

    /// <summary>
    /// Null without a tab widget or with a negative index such as -1; the update calls then do
    /// nothing.
    /// </summary>
    private StoreTabSubWidget? CurrentPage =>
        tabWidget is { CurTabIndex: >= 0 and var index } tabs ? tabs.GetTabWidget<StoreTabSubWidget>(index) : null;

    private void OnTabChanged(int tabIndex, bool isDisplay)
    {
        // The listener is added on activation, which can precede Initialize, so changes without a
        // game are ignored.
        if (Game != null)
            this.Hook().Call(Game, GameView, this, tabIndex, isDisplay);
    }
}

/// <summary>One tab of the store. If its content changes while it is hidden, it is only updated when it is shown again.</summary>
public class StoreTabSubWidget : UIWidget
{
    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public TolSpecialOfferType OfferType { get; private set; }

    /// <summary>ID of the offer to scroll to when the tab is next filled.</summary>
    public string? StartOfferId { get; private set; }

    public bool IsInitialized { get; private set; }

    public bool IsDirty { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, TolSpecialOfferType offerType, string? startOfferId)
    {
        (Game, GameView, OfferType, StartOfferId) = (game, gameView, offerType, startOfferId);
        // The first fill passes isDelayLoad true, a repeated one false. A hidden tab keeps the new
        // values and waits for OnDisplay.
        if (IsDisplayed)
            HandleInitialize(!IsInitialized);
        else
            IsDirty = true;
    }

    /// <summary>
    /// StartOfferId is null once the tab was filled, so a refresh does not ask for that offer
    /// again; on a tab still waiting, the pending ID is kept.
    /// </summary>
    public virtual void Refresh(BaseGame game, BaseGameView gameView) => Initialize(game, gameView, OfferType, StartOfferId);

    public virtual void OnUpdate(float deltaTime) { }

    public virtual void OnUpdateFourFPS() { }

    public virtual void OnModelEventTolStoreUpdated(ModelEventTolStoreUpdatedData data) => Refresh(Game!, GameView!);

    public virtual void OnModelEventTolStorePurchased(ModelEventTolStorePurchasedData data) { }

    /// <summary>
    /// Falls back to the middle of the screen: for 1080 by 1920 this is (540, 960).
    /// </summary>
    public virtual System.Numerics.Vector2 GetScreenPosByOfferId(string offerId) => new(Camera.ScreenSize.X / 2f, Camera.ScreenSize.Y / 2f);

    public virtual void OnInitialize(bool isDelayLoad) { }

    public override void OnDisplay()
    {
        base.OnDisplay();
        if (IsDirty)
            HandleInitialize(isDelayLoad: true);
    }

    /// <summary>
    /// Clearing IsDirty matters too: otherwise the next OnDisplay would fill the tab without a
    /// game.
    /// </summary>
    public override void OnUnload()
    {
        (Game, GameView, StartOfferId, OfferType) = (null, null, null, TolSpecialOfferType.None);
        (IsInitialized, IsDirty) = (false, false);
        base.OnUnload();
    }

    private void HandleInitialize(bool isDelayLoad)
    {
        // Must run before StartOfferId is cleared, because the overrides read it.
        OnInitialize(isDelayLoad);
        (StartOfferId, IsInitialized, IsDirty) = (null, true, false);
    }
}

/// <summary>A tab that consists of a single list.</summary>
public class StoreTabSubWidgetScroller : StoreTabSubWidget
{
    public StoreScrollerBase? storeScroller;

    public override void OnInitialize(bool isDelayLoad) =>
        storeScroller?.Initialize(Game!, GameView!, OfferType, StartOfferId, isDelayLoad, isKeepPosition: true);

    /// <summary>
    /// Without a list, the base class's screen centre is the answer.
    /// </summary>
    public override System.Numerics.Vector2 GetScreenPosByOfferId(string offerId) =>
        storeScroller?.GetScreenPosByOfferId(offerId) ?? base.GetScreenPosByOfferId(offerId);

    public override void OnUnload()
    {
        storeScroller?.Unload();
        base.OnUnload();
    }
}
