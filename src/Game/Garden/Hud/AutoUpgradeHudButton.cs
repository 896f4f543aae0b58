using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Buys the upgrade that is most worth its price. Held, it keeps buying.</summary>
public class AutoUpgradeHudButton : HeadsUpDisplayButton
{
    [Calls("OnButtonPress", "onPress"), Calls("OnButtonPressTick", "onPressTick"), Calls("OnButtonRelease", "onRelease")]
    public UIButtonLongPress? upgradeButton;

    /// <summary>The button's two backgrounds, only one of which is visible. Green means that the player can pay now.</summary>
    public GameObject? canUpgradePanel, cannotUpgradePanel;

    public Image? levelBg;
    public Color levelBgCanUpgradeColor = Color.White, levelBgCannotUpgradeColor = Color.White;
    public Label? levelText;
    public Image? thumbnail, ring;
    public GameObject? pricePanel;
    public UIResourceInfo? uiCost;
    public UIAnchor? anchorAlert;

    /// <summary>The scroll position before the garden moved to show the player what they bought.</summary>
    public bool IsHaveCachedScrollPos { get; set; }

    public float CachedScrollPos { get; set; }

    /// <summary>Scrolls back to that position.</summary>
    public Routine? ScrollToCachedCoroutine { get; set; }

    /// <summary>For other logic modules that draw crops to textures.</summary>
    public Dictionary<string, uint> CropRenderSrcIds { get; } = [];

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload()
    {
        this.Hook().Call(GardenGame, GardenGameView, this);
        uiCost?.Unload();
        anchorAlert?.Unload();
    }
}
