using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A part of a panel that shows one floor and receives the garden's events until it is unloaded.</summary>
public abstract class FloorWidget : UIWidget
{
    public CropInfo? cropInfo;
    public UIResourceInfo? uiCost;

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public string? FloorId { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, string floorId)
    {
        (Game, GameView, FloorId) = (game, gameView, floorId);
        EventBinding.Start(this, game, gameView);
        OnInitialize();
    }

    public override void OnUnload()
    {
        cropInfo?.Unload();
        uiCost?.Unload();
        EventBinding.Stop(this);
        (Game, GameView, FloorId) = (null, null, null);
        base.OnUnload();
    }

    protected abstract void OnInitialize();
}

/// <summary>Panel of a locked floor with its price.</summary>
public class FloorUnlockView : UIOverlay
{
    public UIFloorUnlockWidget? unlockWidget;

    public string? FloorId => unlockWidget?.FloorId;

    public void Initialize(GardenGame game, GardenGameView gameView, string floorId) => unlockWidget?.Initialize(game, gameView, floorId);

    public override void OnUnload() => unlockWidget?.Unload();
}
