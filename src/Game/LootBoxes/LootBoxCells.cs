/*
 * Holds the widgets of two kinds of grid cell for loot box odds, and unloads those that hold
 * content.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A thing, or a rarity, and how often it comes.</summary>
public class LootBoxChanceCell : EnhancedGridCell
{
    public UIGearInfoRarity? gearRarityInfo;
    public UIOutfitInfoRarity? outfitRarityInfo;
    public UIOutfitInfo? outfitInfo;
    public Label? boxText, percentText;

    public override void OnUnload()
    {
        // A cell may have only some of these widgets, so unset ones are skipped.
        gearRarityInfo?.Unload();
        outfitRarityInfo?.Unload();
        outfitInfo?.Unload();
        base.OnUnload();
    }
}

/// <summary>
/// Has no unloading of its own and relies on the base cell's.
/// </summary>
public class LootBoxShardCountCell : EnhancedGridCell
{
    public GameObject? background;
    public Label? shardCountText, chanceText;
}
