using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A floor where something grows: locked behind its price, or with its crop, name and level button.</summary>
public class CropFloorSubView : FloorSubView
{
    /// <summary>What stands there while the floor is closed, and while nobody works on it.</summary>
    public Anchor? anchorFloorLocked, anchorVacant;

    public CropSetView? CropSetView;
    public UIFloorLevelButton? LevelButton;
    public SpriteRenderer? wall, valance;
    public Label? nameText;
    public GameObject? openParts;

    /// <summary>What hangs on the beam.</summary>
    public CanvasGroup? signs;

    [RuntimeOnly] public float LastLevelUpVfxTime = -1;

    [RuntimeOnly] public double LastHopTime = double.MinValue;

    /// <summary>What the floor costs while it is closed, for rules that show it by a counter.</summary>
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
