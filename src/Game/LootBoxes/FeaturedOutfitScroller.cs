/*
 * Takes the ids of the outfits to list and refills the grid, leaving the grid's rules to the hook
 * that Rule returns.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Lists the featured outfits of a loot box.</summary>
public class FeaturedOutfitScroller : ShortRuledGridScroller
{
    public TolAssetPrefab outfitCellPrefab = new();

    public List<string> OutfitIds { get; set; } = [];

    public void Initialize(BaseGame game, BaseGameView gameView, IEnumerable<string> outfitIds, bool isDelayLoad)
    {
        // A copy, made before Fill, so later changes to the caller's sequence don't reach it.
        OutfitIds = [.. outfitIds];
        Fill(game, gameView, isDelayLoad, isKeepPosition: true);
    }

    public override void OnUnload()
    {
        base.OnUnload();
        OutfitIds = [];
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
