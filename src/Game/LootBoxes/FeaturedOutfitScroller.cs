namespace Tolvane.Merrowdale.View;

/// <summary>Clothes that a box favours.</summary>
public class FeaturedOutfitScroller : ShortRuledGridScroller
{
    public TolAssetPrefab outfitCellPrefab = new();

    public void Initialize(BaseGame game, BaseGameView gameView, IEnumerable<string> outfitIds, bool isDelayLoad)
    {
        CellDatas.Clear();
        CellDatas.AddRange(outfitIds);
        Fill(game, gameView, isDelayLoad, isKeepPosition: true);
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
