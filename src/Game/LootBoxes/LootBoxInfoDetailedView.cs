using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel with the probability of everything in a loot box.</summary>
public class LootBoxInfoDetailedView : UIOverlay
{
    public UIAnchor? anchorIcon;
    public Label? nameText, itemCountText, featuredShardDescText;
    public LootBoxChanceScroller? outfitScroller;
    public LootBoxShardCountScroller? shardCountScroller;

    public override void OnUnload()
    {
        anchorIcon?.Unload();
        outfitScroller?.Unload();
        shardCountScroller?.Unload();
        base.OnUnload();
    }
}

/// <summary>Panel that lists the rewards from several boxes that were opened at once.</summary>
public class LootBoxResultsView : UIOverlay
{
    public LootScroller? scroller;

    public void Initialize(GardenGame game, GardenGameView gameView, List<LootChest> rewards) =>
        scroller?.Initialize(game, gameView, rewards, isDelayLoad: true);

    public override void OnUnload()
    {
        scroller?.Unload();
        base.OnUnload();
    }
}
