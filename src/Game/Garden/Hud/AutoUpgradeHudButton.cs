using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The best upgrade for the money. Held, it buys on.</summary>
public class AutoUpgradeHudButton : HeadsUpDisplayButton
{
    public UIButtonLongPress? upgradeButton;
    public Image? thumbnail, ring;
    public Label? levelText;
    public UIResourceInfo? uiCost;

    /// <summary>Where the player looked before the garden showed them what they bought.</summary>
    public bool IsHaveCachedScrollPos { get; set; }

    public float CachedScrollPos { get; set; }

    /// <summary>On its way back there.</summary>
    public Routine? ScrollToCachedCoroutine { get; set; }

    protected override void Listen(bool isListening)
    {
        Game!.ModelEventResourceUpdated.Set(OnModelEventResourceUpdated, isListening);
        GardenGame!.ModelEventCachedAutoUpgradeOptionChanged.Set(OnModelEventCachedAutoUpgradeOptionChanged, isListening);
    }

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    private void OnButtonPress() => this.Hook().Call(GardenGame, GardenGameView, this);

    private void OnButtonPressTick() => this.Hook().Call(GardenGame, GardenGameView, this);

    private void OnButtonRelease() => this.Hook().Call(GardenGame, GardenGameView, this);

    private void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventCachedAutoUpgradeOptionChanged(ModelEventCachedAutoUpgradeOptionChangedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    protected override void Activated()
    {
        upgradeButton?.onPress.AddListener(OnButtonPress);
        upgradeButton?.onPressTick.AddListener(OnButtonPressTick);
        upgradeButton?.onRelease.AddListener(OnButtonRelease);
    }

    protected override void Deactivated()
    {
        upgradeButton?.onPress.RemoveListener(OnButtonPress);
        upgradeButton?.onPressTick.RemoveListener(OnButtonPressTick);
        upgradeButton?.onRelease.RemoveListener(OnButtonRelease);
    }
}

/// <summary>Announces what an upgrade brought: a banner for stars and perks, a rolling number for single levels.</summary>
public class UIUpgradeResult : HeadsUpDisplayButton
{
    public GameObject? majorPanel, minorPanel;
    public Label? majorTitleText, majorText, minorDescText, minorOldValText, minorNewValText;

    /// <summary>What is being announced just now.</summary>
    public Tween MajorShow { get; set; }

    public Tween MinorShow { get; set; }

    protected override void Listen(bool isListening)
    {
        GardenGame!.ModelEventFloorLvlUp.Set(OnModelEventFloorLvlUp, isListening);
        GardenGame.ModelEventFloorPerkLvlUp.Set(OnModelEventFloorPerkLvlUp, isListening);
    }

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    private void OnModelEventFloorLvlUp(ModelEventFloorLvlUpData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventFloorPerkLvlUp(ModelEventFloorPerkLvlUpData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}
