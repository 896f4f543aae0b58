using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>List cell for an item or a rarity, with its probability.</summary>
public class LootBoxChanceCell : EnhancedGridCell
{
    public UIGearInfoRarity? rarityInfo;

    /// <summary>Shows the cell's item: gear, clothes or furniture.</summary>
    public UIChestInfo? thingInfo;
    public Label? boxText, percentText;

    public override void OnUnload()
    {
        rarityInfo?.Unload();
        thingInfo?.Unload();
        base.OnUnload();
    }
}

public class LootBoxShardCountCell : EnhancedGridCell
{
    public GameObject? background;
    public Label? shardCountText, chanceText;
}
