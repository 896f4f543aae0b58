/*
 * Passes updates and the unload on to the beds, and leaves the setup to a hook.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Holds the greenhouse's room, and the beds in which its crops grow.</summary>
public class OneRoomSubView : RoomSubView
{
    public RoomView? room;
    public TolAssetPrefab bedPrefab = new();

    public List<CropSlotView> Beds { get; } = [];

    public override BaseRoomView? GetRoomView() => room;

    public override void OnInitialize() => this.Hook().Call(Game as CoreGame, GameView as CoreGameView, this);

    public override void OnUpdate(float deltaTime)
    {
        // The list must not change during this loop: adding or removing a bed makes the foreach
        // throw.
        foreach (CropSlotView bed in Beds)
            bed.OnUpdate(Game!, GameView!, deltaTime);
    }

    public override void OnUnload()
    {
        Beds.ForEach(static bed => bed.Unload());
        // Emptied so that later updates don't reach unloaded beds.
        Beds.Clear();
    }
}
