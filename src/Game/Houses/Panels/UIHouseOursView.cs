/*
 * Passes the events of the panel on to the rules, together with the game, its view and the panel
 * itself. UIHouseView subscribes handlers, decides whether the panel is shown and calls the
 * overrides here. Where an override calls its base first, the base does its own work or hook call,
 * and the hook call of this class follows. The state in the properties is kept here for the rules
 * to use.
 */
using System.Collections;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The panel of the player's own rooms: the choice of the room, the list of what can be placed in it, and the controls for the piece that
/// is being moved.
/// </summary>
public class UIHouseOursView : UIHouseView
{
    public UIHouseRoomSelectView? roomSelectView;
    public UIAnchor? anchorRoomTransition;
    public UIWidget? scrollerWidget;
    public UIHouseOursDecorScroller? scroller;
    public UIAnchor? anchorEditRect, anchorEditWidget;

    public UIHouseDecorEditWidget? EditWidget { get; set; }

    public UIHouseDecorEditRect? EditRect { get; set; }

    /// <summary>
    /// Nothing in this class sets or reads the flag; it is state for code that holds the panel.
    /// </summary>
    public bool IsScrollerDirty { get; set; }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    /// <summary>
    /// Unload calls this before it clears Game and GameView, so the rule can still use both for its
    /// cleanup.
    /// </summary>
    public override void OnUnload() => this.Hook().Call(Game, GameView, this);

    /// <summary>
    /// The cast gives the bare null a type for the answer. The base version returns an empty
    /// sequence, whereas a caller has to expect null from this one.
    /// </summary>
    public override IEnumerator? OnHouseIndexChanged(int oldHouseIndex, int newHouseIndex, Action onChangeCallback) =>
        this.Hook().Ask((IEnumerator?)null, Game, GameView, this, oldHouseIndex, newHouseIndex, onChangeCallback);

    public override void OnHouseDecorEditStart(long instanceId) => this.Hook().Call(Game, GameView, this, instanceId);

    public override void OnHouseDecorEditEnd() => this.Hook().Call(Game, GameView, this);

    public override void OnViewDisplayChanged(bool isDisplay)
    {
        // The base runs UpdateDisplay first, so the rule below sees the new IsDisplay, and a
        // hidden panel has already had its editing ended.
        base.OnViewDisplayChanged(isDisplay);
        this.Hook().Call(Game, GameView, this, isDisplay);
    }

    public override void OnViewEventHouseDisplayCategoryChanged(ViewEventHouseDisplayCategoryChangedData data)
    {
        base.OnViewEventHouseDisplayCategoryChanged(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    /// <summary>
    /// Initialize forces a display update before it calls OnInitialize, so this rule runs once
    /// before the initializing rule does.
    /// </summary>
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

    public override void OnModelEventHouseDecorInstanceMoved(ModelEventHouseDecorInstanceMovedData data)
    {
        base.OnModelEventHouseDecorInstanceMoved(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    /// <summary>
    /// Serves flipped decor and flipped units alike, since the base sends both events here after
    /// the hook call for the particular event.
    /// </summary>
    public override void OnModelEventHouseItemFlipped(HouseType houseType, long decorInstanceId) =>
        this.Hook().Call(Game, GameView, this, houseType, decorInstanceId);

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

    protected override void EachFrame()
    {
        // Frames can come before Initialize or after Unload, when there is no game to pass on. The
        // rule goes by the name OnUpdate, not by the name of this method.
        if (Game != null)
            this.Hook("OnUpdate").Call(Game, GameView, this, Clock.Delta);
    }
}
