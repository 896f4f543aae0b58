/*
 * Connects one floor of the house to the hooks and to an optional sub-view for behavior that
 * depends on the kind of floor. FloorView hands resource events, periodic updates, clicks and
 * unloading on to that sub-view. The sub-view keeps its own references to the game, which it gets
 * through its own Initialize and holds until Unload.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The view of one floor of the garden house.</summary>
public class FloorView : BaseRoomView
{
    [Calls("OnFloorClick")] public SelectableObject? selectableObj;
    public Transform? locTop, locBot;
    public FloorSubView? subView;

    /// <summary>Props that appear at certain levels of the floor (initial), and props that come with its perks (new).</summary>
    public PropView[] initialProps = [], newProps = [];

    public string? GardenTemplateId { get; private set; }

    public string? FloorId { get; private set; }

    /// <summary>
    /// Casts the base property, so this is null if the base holds no game or one of another type.
    /// </summary>
    public new GardenGame? Game => base.Game as GardenGame;

    public new GardenGameView? GameView => base.GameView as GardenGameView;

    public void Initialize(GardenGame game, GardenGameView gameView, string gardenTemplateId, string floorDefId)
    {
        (GardenTemplateId, FloorId) = (gardenTemplateId, floorDefId);
        // The ids are set before this call, so code that runs during initialization can already
        // read them.
        Initialize(game, gameView, floorDefId);
        this.Hook().Call(game, gameView, this, gardenTemplateId, floorDefId);
    }

    /// <summary>
    /// Takes the left and lower edges from locBot, the right and upper ones from locTop; both must
    /// be set. With locBot at (-3, 2) and locTop at (3, 5), the box is 6 wide and 3 high.
    /// </summary>
    public Rect GetBounds() => Rect.FromMinMax(new(locBot!.Position.X, locBot.Position.Y), new(locTop!.Position.X, locTop.Position.Y));

    public T? GetSubView<T>() where T : FloorSubView => subView as T;

    public override int GetSortingOrder() => this.Hook().Ask(0, Game, GameView, this);

    public void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data)
    {
        this.Hook().Call(Game, GameView, this, data);
        subView?.OnModelEventResourceUpdated(data);
    }

    public void OnModelEventFloorLvlUp(ModelEventFloorLvlUpData data) => this.Hook().Call(Game, GameView, this, data);

    public void OnModelEventFloorPerkLvlUp(ModelEventFloorPerkLvlUpData data) => this.Hook().Call(Game, GameView, this, data);

    public override void OnUpdateFourFPS()
    {
        if (Game is { } game && GameView is { } gameView)
            subView?.OnUpdateFourFPS(game, gameView);
    }

    public void OnFloorClick() => subView?.OnFloorClick();

    public override void OnUnload()
    {
        // The hook and the sub-view run before the ids are cleared, so both can still read which
        // floor is closing.
        this.Hook().Call(Game, GameView, this);
        subView?.Unload();
        (GardenTemplateId, FloorId) = (null, null);
    }
}

/// <summary>The part of a floor's view that differs between the lounge and crop floors.</summary>
public abstract class FloorSubView : Component, IUnloadable
{
    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public FloorView? FloorView { get; private set; }

    public string? FloorId => FloorView?.FloorId;

    public virtual void Initialize(GardenGame game, GardenGameView gameView, FloorView floorView) =>
        (Game, GameView, FloorView) = (game, gameView, floorView);

    public virtual void Unload()
    {
        // Runs before the references are cleared, so an override of OnUnload can still use Game,
        // GameView and FloorView.
        OnUnload();
        (Game, GameView, FloorView) = (null, null, null);
    }

    public virtual void OnUpdateFourFPS(GardenGame game, GardenGameView gameView) { }

    public virtual void OnFloorClick() { }

    public virtual void OnModelEventResourceUpdated(ModelEventResourceUpdatedData eventData) { }

    public virtual void OnModelEventFloorLvlUp(ModelEventFloorLvlUpData eventData) { }

    public virtual void OnUnload() { }
}

public class LoungeSubFloorView : FloorSubView;
