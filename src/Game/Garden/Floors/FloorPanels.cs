/*
 * Drives the panels of a closed and of an open floor. FloorWidget binds to a game, its view and a
 * floor, and listens to level and resource events until OnUnload releases them. Its subclasses
 * forward these events and the button's input to logic hooks, while the overlays pass Initialize
 * and Unload on to their widget. Button listeners follow Activated and Deactivated, apart from
 * that binding.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A part of a panel that shows one floor, and listens to the garden as long as it does.</summary>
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
        // Needs Game to be set already. Call OnUnload before binding to another game, or the
        // handlers stay subscribed to the previous one.
        Listen(isListening: true);
        OnInitialize();
    }

    public override void OnUnload()
    {
        cropInfo?.Unload();
        uiCost?.Unload();
        // Game is null when the widget was never bound or is already unloaded, and Listen would
        // fail then. Unsubscribing has to come before the fields are cleared, as Listen reads
        // Game.
        if (Game != null)
            Listen(isListening: false);
        (Game, GameView, FloorId) = (null, null, null);
        base.OnUnload();
    }

    protected abstract void OnInitialize();

    protected abstract void OnModelEventFloorLvlUp(ModelEventFloorLvlUpData data);

    protected abstract void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data);

    /// <summary>
    /// Adds or removes the same handlers depending on the flag, so both directions stay in step
    /// when an event is added here.
    /// </summary>
    private void Listen(bool isListening)
    {
        Game!.ModelEventFloorLvlUp.Set(OnModelEventFloorLvlUp, isListening);
        Game.ModelEventResourceUpdated.Set(OnModelEventResourceUpdated, isListening);
    }
}

/// <summary>A floor that is still closed, and what it will cost.</summary>
public class FloorUnlockView : UIOverlay
{
    public UIFloorUnlockWidget? unlockWidget;

    /// <summary>
    /// Null while no floor is shown, because the widget drops its id when it unloads.
    /// </summary>
    public string? FloorId => unlockWidget?.FloorId;

    public void Initialize(GardenGame game, GardenGameView gameView, string floorId) => unlockWidget?.Initialize(game, gameView, floorId);

    public override void OnUnload() => unlockWidget?.Unload();
}

public class UIFloorUnlockWidget : FloorWidget
{
    public UIButton? unlockButton;
    public Label? nameText, timeText;
    public Image? progress;

    /// <summary>
    /// The hook's name is given because it differs from the name of this method.
    /// </summary>
    protected override void OnInitialize() => this.Hook("Initialize").Call(Game, GameView, this, FloorId);

    protected override void OnModelEventFloorLvlUp(ModelEventFloorLvlUpData data) => this.Hook().Call(Game, GameView, this, data);

    protected override void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    protected override void Activated()
    {
        base.Activated();
        // Deactivated removes the same handler, so hiding and showing the widget again doesn't
        // pile up listeners.
        unlockButton?.onClick.AddListener(OnUnlockButtonClick);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        unlockButton?.onClick.RemoveListener(OnUnlockButtonClick);
    }

    private void OnUnlockButtonClick() => this.Hook().Call(Game, GameView, this, FloorId);
}

/// <summary>Something that makes a floor better: what it is, and how much.</summary>
public class UIFloorBonus : Component
{
    public Image? icon;
    public Label? text;
}

/// <summary>An open floor: how far its crop is, what a basket is worth, and the next level to hold for.</summary>
public class UIFloorLevelUpWidget : FloorWidget
{
    public Label? nameText, levelText, timeText, rateText, starText;
    public Image? progress;
    public UIResourceInfo? uiPrice;
    public UIObjectPool? starPool, bonusPool;

    /// <summary>What the next star brings.</summary>
    public UIObjectPool? starRewardInfoPool;
    public GameObject? maxText;
    public UIButtonLongPress? levelUpButton;

    /// <summary>Levels bought since the button went down.</summary>
    public int LevelUpPrev { get; set; }

    public int LevelUpCurr { get; set; }

    public override void OnUnload()
    {
        // Releases what this class adds to the widget while the game is still bound; the base
        // method then clears Game, GameView and FloorId.
        starPool?.ReleaseAll();
        bonusPool?.ReleaseAll();
        starRewardInfoPool?.ReleaseAll();
        uiPrice?.Unload();
        base.OnUnload();
    }

    protected override void OnInitialize() => this.Hook("Initialize").Call(Game, GameView, this, FloorId);

    protected override void OnModelEventFloorLvlUp(ModelEventFloorLvlUpData data) => this.Hook().Call(Game, GameView, this, data);

    protected override void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    protected override void Activated()
    {
        base.Activated();
        // Each listener added here has its removal in Deactivated. Change both together.
        levelUpButton?.onPress.AddListener(OnLevelUpButtonPress);
        levelUpButton?.onPressTick.AddListener(OnLevelUpButtonPressTick);
        levelUpButton?.onRelease.AddListener(OnLevelUpButtonRelease);
        levelUpButton?.onLongPressStart.AddListener(OnLevelUpLongPressStart);
        levelUpButton?.onLongPressEnd.AddListener(OnLevelUpLongPressEnd);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        levelUpButton?.onPress.RemoveListener(OnLevelUpButtonPress);
        levelUpButton?.onPressTick.RemoveListener(OnLevelUpButtonPressTick);
        levelUpButton?.onRelease.RemoveListener(OnLevelUpButtonRelease);
        levelUpButton?.onLongPressStart.RemoveListener(OnLevelUpLongPressStart);
        levelUpButton?.onLongPressEnd.RemoveListener(OnLevelUpLongPressEnd);
    }

    /// <summary>
    /// This handler and the ones below only report the phases of a press. Buying levels and
    /// counting them in LevelUpPrev and LevelUpCurr is not done in this class.
    /// </summary>
    private void OnLevelUpButtonPress() => this.Hook().Call(Game, GameView, this);

    private void OnLevelUpButtonPressTick() => this.Hook().Call(Game, GameView, this);

    private void OnLevelUpButtonRelease() => this.Hook().Call(Game, GameView, this);

    private void OnLevelUpLongPressStart() => this.Hook().Call(Game, GameView, this);

    private void OnLevelUpLongPressEnd() => this.Hook().Call(Game, GameView, this);
}

/// <summary>A floor's own page: everything about its crop.</summary>
public class FloorLevelUpView : UIOverlay
{
    public UIFloorLevelUpWidget? levelUpWidget;

    /// <summary>
    /// Does nothing when no widget is assigned.
    /// </summary>
    public void Initialize(GardenGame game, GardenGameView gameView, string floorId) => levelUpWidget?.Initialize(game, gameView, floorId);

    /// <summary>
    /// Unloading the widget ends its game subscriptions; the overlay adds none of its own.
    /// </summary>
    public override void OnUnload() => levelUpWidget?.Unload();
}
