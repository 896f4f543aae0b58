using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The view of a crop floor. Shows the price while the floor is locked, later the crop, the floor's name and its level button.
/// </summary>
public class CropFloorSubView : FloorSubView
{
    /// <summary>Anchors for the price plate of a locked floor, and for the sign of a floor without a gardener.</summary>
    public Anchor? anchorFloorLocked, anchorVacant;

    public CropSetView? CropSetView;
    public UIFloorLevelButton? LevelButton;
    public SpriteRenderer? wall, valance;
    public Label? nameText;
    public GameObject? openParts;

    /// <summary>The signs on the floor's beam: its name and price.</summary>
    public CanvasGroup? signs;

    [RuntimeOnly] public float LastLevelUpVfxTime = -1;

    [RuntimeOnly] public double LastHopTime = double.MinValue;

    /// <summary>The counter with the price of the locked floor. Not used by the shipped logic module.</summary>
    public UIResourceInfo? UnlockCostView { get; set; }

    public override void Initialize(GardenGame game, GardenGameView gameView, FloorView floorView)
    {
        base.Initialize(game, gameView, floorView);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnFloorClick() => this.Hook().Call(Game, GameView, this);

    public override void OnModelEventResourceUpdated(ModelEventResourceUpdatedData eventData) =>
        this.Hook().Call(Game, GameView, this, eventData);

    public override void OnModelEventFloorLvlUp(ModelEventFloorLvlUpData eventData) => this.Hook().Call(Game, GameView, this, eventData);

    public override void OnUnload()
    {
        CropSetView = Unloading.End(CropSetView, this);
        Unloading.Discard(UnlockCostView);
        UnlockCostView = null;
        LevelButton = Unloading.End(LevelButton, this);
        anchorFloorLocked?.Unload();
        anchorVacant?.Unload();
    }
}
