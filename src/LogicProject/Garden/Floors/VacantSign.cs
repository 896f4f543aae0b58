using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Hangs on an open floor until somebody works there, and leads to the bears at the door.</summary>
public class VacantSign : Component
{
    public UIButton? button;

    private GardenGame? game;
    private CropFloorSubView? floor;

    internal void Initialize(GardenGame game, CropFloorSubView view)
    {
        (this.game, floor) = (game, view);
        game.ModelEventFloorChoosenGardener.Set(OnModelEventFloorChoosenGardener, isListening: true);
    }

    protected override void Activated() => button!.onClick.AddListener(Choose);

    protected override void Deactivated()
    {
        button!.onClick.RemoveListener(Choose);
        game?.ModelEventFloorChoosenGardener.Set(OnModelEventFloorChoosenGardener, isListening: false);
    }

    private void Choose() => GardenerLootChoiceSelectViewExt.Open(game!, floor!.GameView!, floor.FloorId!);

    private void OnModelEventFloorChoosenGardener(ModelEventFloorChoosenGardenerData data)
    {
        if (data.floorId == floor!.FloorId)
            floor.anchorVacant!.RemoveChild();
    }
}
