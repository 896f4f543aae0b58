/*
 * Keeps a sign on its floor in step with the game. Initialize must run first: it stores the game
 * and floor and subscribes to floor state changes, which Deactivated ends.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Sign on an open floor that has no gardener yet. A tap on it opens the choice of gardeners.</summary>
public class VacantSign : Component
{
    public UIButton? button;

    private GardenGame? game;
    private CropFloorSubView? floor;

    internal void Initialize(GardenGame game, CropFloorSubView view)
    {
        (this.game, floor) = (game, view);
        game.ModelEventFloorStateChanged.Set(OnModelEventFloorStateChanged, isListening: true);
    }

    protected override void Deactivated()
    {
        // The game is still null if Initialize never ran.
        game?.ModelEventFloorStateChanged.Set(OnModelEventFloorStateChanged, isListening: false);
    }

    private void OnButtonClick() => GardenerLootChoiceSelectViewExt.Open(game!, floor!.GameView!, floor.FloorId!);

    private void OnModelEventFloorStateChanged(ModelEventFloorStateChangedData data)
    {
        // The event's floor isn't compared; the sign asks about its own floor instead.
        if (data.newState is CropSlotStateHarvesting && !NextPurchase.IsVacant(game!, floor!.FloorId!))
            floor.anchorVacant!.RemoveChild();
    }
}
