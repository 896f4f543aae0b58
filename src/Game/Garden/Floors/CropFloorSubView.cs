using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A floor where something grows: locked behind its price, or with its crop, name and level button.</summary>
public class CropFloorSubView : FloorSubView
{
    public Anchor? anchorFloorLocked;
    public CropSetView? CropSetView;
    public UIFloorLevelButton? LevelButton;
    public SpriteRenderer? wall, light, valance;
    public Label? nameText;
    public GameObject? openParts;

    [RuntimeOnly] public float LastLevelUpVfxTime = -1;

    public override void Initialize(GardenGame game, GardenGameView gameView, FloorView floorView)
    {
        base.Initialize(game, gameView, floorView);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnFloorClick() => this.Hook().Call(Game, GameView, this);

    public override void OnModelEventResourceUpdated(ModelEventResourceUpdatedData eventData) => this.Hook().Call(Game, GameView, this, eventData);

    public override void OnModelEventFloorLvlUp(ModelEventFloorLvlUpData eventData) => this.Hook().Call(Game, GameView, this, eventData);

    public override void OnUnload()
    {
        CropSetView?.Unload();
        anchorFloorLocked?.Unload();
    }
}

/// <summary>The green button on a floor's beam: its level, and what the next one costs. Held, it buys on.</summary>
public class UIFloorLevelButton : Component, IUnloadable
{
    public UIButton? button;
    public Label? levelText, costText;
    public Image? progress;

    public FloorView? FloorView { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, FloorView floorView)
    {
        FloorView = floorView;
        this.Hook().Call(game, gameView, floorView, this);
    }

    public void Unload() => FloorView = null;

    private void OnButtonClick() => this.Hook().Call(this);

    protected override void Activated() => button?.onClick.AddListener(OnButtonClick);

    protected override void Deactivated() => button?.onClick.RemoveListener(OnButtonClick);
}
