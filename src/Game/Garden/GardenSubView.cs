using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Holds the garden house and the panels that belong to its floors.</summary>
public class GardenSubView : RoomSubView
{
    public GardenView? GardenView { get; set; }

    // The panels of a floor while they are shown. Not used by the shipped logic module.
    public FloorUnlockView? FloorUnlockView { get; set; }

    public UIFloorUnlockWidget? FloorUnlockHoverWidget { get; set; }

    public UIFloorLevelUpWidget? FloorLevelUpWidget { get; set; }

    public override BaseRoomView? GetRoomView() => GardenView;

    public override void OnUpdateFourFPS() => GardenView?.OnUpdateFourFPS();

    public override void OnUnload()
    {
        Unloading.Discard(FloorUnlockView);
        Unloading.Discard(FloorUnlockHoverWidget);
        Unloading.Discard(FloorLevelUpWidget);
        (FloorUnlockView, FloorUnlockHoverWidget, FloorLevelUpWidget) = (null, null, null);
        base.OnUnload();
    }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnPostInitialize() => this.Hook().Call(Game, GameView, this);
}
