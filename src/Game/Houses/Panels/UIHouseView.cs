/*
 * Gives the panels a common life cycle, display state and set of event handlers. Initialize stores
 * the game, subscribes the events, settles the display state and only then calls OnInitialize;
 * Unload goes the other way, with OnUnload first and the game cleared last. Many handlers pass
 * their event to the rules, while the empty ones are there for subclasses to fill. UpdateDisplay
 * alone changes the display state after that, and reports changes through OnDisplayChanged.
 */
using System.Collections;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Base class of the panels for one category of houses. Shown while that category is on the screen; updated when decor changes.
/// </summary>
public abstract class UIHouseView : Component, IUnloadable
{
    /// <summary>
    /// UpdateDisplay compares this field with the category on the screen. The argument of
    /// Initialize goes to the HouseCategory property and does not change the field.
    /// </summary>
    public HouseCategory houseCategory;

    public Action<long>? onEditStartRequested;
    public Action? onEditEndRequested;
    public Action<int>? onHouseIndexChangeRequested;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public HouseCategory HouseCategory { get; private set; }

    public bool IsDisplay { get; private set; } = true;

    public void Initialize(HouseGame game, HouseGameView gameView, HouseCategory houseCategory)
    {
        (Game, GameView, HouseCategory) = (game, gameView, houseCategory);
        // Events are attached before OnInitialize runs, so a handler must cope with a panel that
        // its subclass has not set up yet.
        EventBinding.Start(this, game, gameView);
        Listen(isListening: true);
        IsDisplay = true;
        // Forced, because IsDisplay was just set to true: for a panel that is wanted, an unforced
        // call would find no change and skip OnDisplayChanged.
        UpdateDisplay(force: true);
        OnInitialize();
    }

    public virtual void Unload()
    {
        // Comes first so that subclasses still have the game, the view and the callbacks. It also
        // runs when there is no game, for example on a second Unload.
        OnUnload();
        (onEditStartRequested, onEditEndRequested, onHouseIndexChangeRequested) = (null, null, null);
        // Listen needs a game, so a panel that was never initialized or is already unloaded skips
        // the detaching.
        if (Game != null)
        {
            EventBinding.Stop(this);
            Listen(isListening: false);
        }
        (Game, GameView) = (null, null);
    }

    /// <summary>
    /// Shows or hides the panel, depending on whether its category is on the screen. Hiding also ends the editing of decor.
    /// </summary>
    public void UpdateDisplay(bool force)
    {
        // Without a view the pattern fails and the panel counts as not wanted. With one, the view
        // must be displayed and its current category must match.
        bool isWanted = GameView is { IsViewDisplayed: true } view && view.CurHouseCategory == houseCategory;
        if (isWanted == IsDisplay && !force)
            return;
        // Set before the handlers run, so they read the new state, and an unforced UpdateDisplay
        // from inside them returns early if nothing else has changed.
        IsDisplay = isWanted;
        OnDisplayChanged(isWanted);
        // With force this also happens for a panel that was hidden before, so OnHouseDecorEditEnd
        // must tolerate a call when no editing is going on.
        if (!isWanted)
            OnHouseDecorEditEnd();
    }

    public void RequestHouseIndexChange(int houseIndex) => onHouseIndexChangeRequested?.Invoke(houseIndex);

    public void RequestEditStart(long instanceId) => onEditStartRequested?.Invoke(instanceId);

    public void RequestEditEnd() => onEditEndRequested?.Invoke();

    public virtual void OnInitialize() { }

    public virtual void OnUnload() { }

    public virtual IEnumerator? OnHouseIndexChanged(int oldHouseIndex, int newHouseIndex, Action onChangeCallback)
    {
        // Makes the method an iterator that returns an empty sequence, not null. The callback is
        // not invoked by this version.
        yield break;
    }

    public virtual void OnHouseDecorEditStart(long instanceId) { }

    public virtual void OnHouseDecorEditEnd() { }

    /// <summary>
    /// The argument is not used: UpdateDisplay reads IsViewDisplayed from the view, which must
    /// already hold the new value when this is called.
    /// </summary>
    public virtual void OnViewDisplayChanged(bool isDisplay) => UpdateDisplay(force: false);

    public virtual void OnViewEventHouseDisplayCategoryChanged(ViewEventHouseDisplayCategoryChangedData data) =>
        UpdateDisplay(force: false);

    public virtual void OnModelEventHouseChanged(ModelEventHouseChangedData data) => this.Hook().Call(Game, GameView, this, data);

    public virtual void OnDisplayChanged(bool isDisplay) { }

    public virtual void OnUpdateFourFPS() { }

    public virtual void OnModelEventHouseDecorOwnedCountChanged(ModelEventHouseDecorOwnedCountChangedData data) =>
        this.Hook().Call(Game, GameView, this, data);

    public virtual void OnModelEventHouseDecorUsedCountChanged(ModelEventHouseDecorUsedCountChangedData data) =>
        this.Hook().Call(Game, GameView, this, data);

    public virtual void OnModelEventHouseDecorInstanceCreated(ModelEventHouseDecorInstanceCreatedData data) =>
        this.Hook().Call(Game, GameView, this, data);

    public virtual void OnModelEventHouseDecorInstanceRemoved(ModelEventHouseDecorInstanceRemovedData data) =>
        this.Hook().Call(Game, GameView, this, data);

    public virtual void OnModelEventHouseDecorInstanceMoved(ModelEventHouseDecorInstanceMovedData data) =>
        this.Hook().Call(Game, GameView, this, data);

    public virtual void OnModelEventHouseDecorPreviewCreated(ModelEventHouseDecorPreviewCreatedData data) =>
        this.Hook().Call(Game, GameView, this, data);

    public virtual void OnModelEventHouseDecorPreviewRemoved(ModelEventHouseDecorPreviewRemovedData data) =>
        this.Hook().Call(Game, GameView, this, data);

    public virtual void OnModelEventHouseItemFlipped(HouseType houseType, long decorInstanceId) { }

    public virtual void OnHouseModelEventUnitEntered(HouseModelEventUnitEnteredData data) => this.Hook().Call(Game, GameView, this, data);

    public virtual void OnHouseModelEventUnitExited(HouseModelEventUnitExitedData data) => this.Hook().Call(Game, GameView, this, data);

    /// <summary>Subscribes the handlers of the game's events, or unsubscribes them.</summary>
    protected virtual void Listen(bool isListening)
    {
        // Requires a game, so Listen runs after Game is set and before it is cleared. Delegates
        // made from the same method of the same object are equal, which lets the call with false
        // match what the call with true added.
        Game!.ModelEventHouseDecorOwnedCountChanged.Set(OnModelEventHouseDecorOwnedCountChanged, isListening);
        Game.ModelEventHouseDecorUsedCountChanged.Set(OnModelEventHouseDecorUsedCountChanged, isListening);
        Game.ModelEventHouseDecorInstanceRemoved.Set(OnModelEventHouseDecorInstanceRemoved, isListening);
        Game.ModelEventHouseDecorInstanceMoved.Set(OnModelEventHouseDecorInstanceMoved, isListening);
        Game.ModelEventHouseDecorPreviewCreated.Set(OnModelEventHouseDecorPreviewCreated, isListening);
        Game.ModelEventHouseDecorPreviewRemoved.Set(OnModelEventHouseDecorPreviewRemoved, isListening);
        Game.ModelEventHouseDecorFlipped.Set(OnModelEventHouseDecorFlipped, isListening);
        Game.ModelEventHouseUnitFlipped.Set(OnModelEventHouseUnitFlipped, isListening);
    }

    private void OnModelEventHouseDecorFlipped(ModelEventHouseDecorFlippedData data)
    {
        this.Hook().Call(Game, GameView, this, data);
        // Decor and units have separate flip events, and both end in this one overridable method
        // after their own hook call.
        OnModelEventHouseItemFlipped(data.houseType, data.instanceId);
    }

    private void OnModelEventHouseUnitFlipped(ModelEventHouseUnitFlippedData data)
    {
        this.Hook().Call(Game, GameView, this, data);
        // For a unit, the ID passed as decorInstanceId is the instance ID of the unit.
        OnModelEventHouseItemFlipped(data.houseType, data.instanceId);
    }
}
