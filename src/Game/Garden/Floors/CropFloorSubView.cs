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
        LevelButton?.Unload();
        anchorFloorLocked?.Unload();
        anchorVacant?.Unload();
    }
}

/// <summary>The green button on a floor's beam: its level, and what the next one costs. Held, it buys on. A crop that is grown has a rosette there.</summary>
public class UIFloorLevelButton : Component, IUnloadable
{
    public UIButtonLongPress? holdButton;
    public Label? levelText, costText;
    public Image? progress;
    public GameObject? grownPanel;

    public FloorView? FloorView { get; private set; }

    public UIButton? button => holdButton?.button;

    public void Initialize(GardenGame game, GardenGameView gameView, FloorView floorView)
    {
        FloorView = floorView;
        this.Hook().Call(game, gameView, floorView, this);
    }

    public void Unload() => FloorView = null;

    private void OnButtonPress() => this.Hook().Call(this);

    private void OnButtonClick() => this.Hook().Call(this);

    protected override void Activated()
    {
        holdButton?.onPress.AddListener(OnButtonPress);
        holdButton?.onPressTick.AddListener(OnButtonClick);
    }

    protected override void Deactivated()
    {
        holdButton?.onPress.RemoveListener(OnButtonPress);
        holdButton?.onPressTick.RemoveListener(OnButtonClick);
    }
}
