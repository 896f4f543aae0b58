using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class for parts of the yard's view, with typed access to model and view.</summary>
public abstract class YardGameSubView : BaseGameSubView
{
    public new YardGame? Game => base.Game as YardGame;

    public new YardGameView? GameView => base.GameView as YardGameView;
}

/// <summary>Holds the yard's room, and the buttons above the places that can be upgraded next.</summary>
public class YardSubView : RoomSubView
{
    public UIObjectPool? decorUpgradeButtonPool;

    [RuntimeOnly] public YardView? YardView;

    public new YardGame? Game => base.Game as YardGame;

    public new YardGameView? GameView => base.GameView as YardGameView;

    public override BaseRoomView? GetRoomView() => YardView;

    public override void OnInitialize()
    {
        base.OnInitialize();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnPostInitialize()
    {
        base.OnPostInitialize();
        this.Hook().Call(Game, GameView, this);
    }

    /// <summary>Closes the panel for choosing decor when the player leaves the yard, because the decor is previewed there.</summary>
    public override void OnViewDisplayChanged(bool newDisplay)
    {
        base.OnViewDisplayChanged(newDisplay);
        if (!newDisplay)
            OverlaySubView.instance?.GetOpenedOverlay<DecorSlotSelectView>()?.RequestClose();
    }

    public override void OnUnload()
    {
        decorUpgradeButtonPool?.ReleaseAll();
        base.OnUnload();
    }
}
