using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The best upgrade for the money. Held, it buys on.</summary>
public class AutoUpgradeHudButton : HeadsUpDisplayButton
{
    [Calls("OnButtonPress", "onPress"), Calls("OnButtonPressTick", "onPressTick"), Calls("OnButtonRelease", "onRelease")]
    public UIButtonLongPress? upgradeButton;

    /// <summary>One of the two is behind everything else: green is only for what can be bought now.</summary>
    public GameObject? canUpgradePanel, cannotUpgradePanel;

    public Image? levelBg;
    public Color levelBgCanUpgradeColor = Color.White, levelBgCannotUpgradeColor = Color.White;
    public Label? levelText;
    public Image? thumbnail, ring;
    public GameObject? pricePanel;
    public UIResourceInfo? uiCost;
    public UIAnchor? anchorAlert;

    /// <summary>Where the player looked before the garden showed them what they bought.</summary>
    public bool IsHaveCachedScrollPos { get; set; }

    public float CachedScrollPos { get; set; }

    /// <summary>On its way back there.</summary>
    public Routine? ScrollToCachedCoroutine { get; set; }

    /// <summary>For rules that draw crops to pictures of their own.</summary>
    public Dictionary<string, uint> CropRenderSrcIds { get; } = [];

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload()
    {
        this.Hook().Call(GardenGame, GardenGameView, this);
        uiCost?.Unload();
        anchorAlert?.Unload();
    }
}
