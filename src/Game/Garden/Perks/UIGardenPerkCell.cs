/*
 * Holds one perk option of the list and lets a hook fill the cell from it.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class UIGardenPerkCell : EnhancedGridCell
{
    public UIAnchor? anchorIcon, anchorAlert;
    public Image? cropIcon;
    public Label? nameText, descText;
    public UICostButton? buyButton;

    public Action? onBuyRequested { get; set; }

    public AutoUpgradeOption Perk { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, AutoUpgradeOption perk)
    {
        Perk = perk;
        this.Hook().Call(game, gameView, this, perk);
    }

    /// <summary>
    /// Unloads the anchors and the button before resetting the perk and the callback, so a reused
    /// cell needs both Initialize and a new callback.
    /// </summary>
    public override void OnUnload()
    {
        anchorIcon?.Unload();
        anchorAlert?.Unload();
        buyButton?.Unload();
        (onBuyRequested, Perk) = (null, default);
    }

    private void OnBuyButtonClick() => onBuyRequested?.Invoke();
}
