using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that buys the upgrade with the best return for its price, and keeps buying while it is held.</summary>
public class AutoUpgradeHudButton : HeadsUpDisplayButton
{
    [Calls("OnButtonPress", "onPress"), Calls("OnButtonPressTick", "onPressTick"), Calls("OnButtonRelease", "onRelease")]
    public UIButtonLongPress? upgradeButton;

    /// <summary>The button's background while the player can pay for the upgrade, and the one while they can't.</summary>
    public GameObject? canUpgradePanel, cannotUpgradePanel;

    public Image? levelBg;
    public Color levelBgCanUpgradeColor = Color.White, levelBgCannotUpgradeColor = Color.White;
    public Label? levelText;
    public Image? thumbnail, ring;
    public GameObject? pricePanel;
    public UIResourceInfo? uiCost;
    public UIAnchor? anchorAlert;

    /// <summary>
    /// Whether <see cref="CachedScrollPos"/> is set. It holds the scroll position from before the garden scrolled to a bought upgrade.
    /// </summary>
    public bool IsHaveCachedScrollPos { get; set; }

    public float CachedScrollPos { get; set; }

    /// <summary>Coroutine that scrolls back to <see cref="CachedScrollPos"/>.</summary>
    public Routine? ScrollToCachedCoroutine { get; set; }

    /// <summary>IDs of the textures to which crops are drawn. Not used by the shipped logic module.</summary>
    public Dictionary<string, uint> CropRenderSrcIds { get; } = [];

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload()
    {
        this.Hook().Call(GardenGame, GardenGameView, this);
        uiCost?.Unload();
        anchorAlert?.Unload();
    }
}
