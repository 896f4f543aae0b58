using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Offers, each on a card of its own. The rules choose how wide it is.</summary>
public class StoreOfferScroller : StoreScrollerBase
{
    public EnhancedGridCell? headerPrefab;
    public StoreItemCell? cellPrefab, cellWithItemsPrefab;

    /// <summary>For rules that choose between the two by the room there is.</summary>
    public float longCellWidthThreshold;

    /// <summary>Kept by the rules.</summary>
    public List<object> OfferDatas { get; } = [];

    public override GridCellProperties GetCellProperties(VirtualGrid grid, int dataIndex) =>
        Rule("GetCellProperties").Ask(base.GetCellProperties(grid, dataIndex), Game, GameView, this, grid, dataIndex);

    protected override HookRef Rule(string method) => Hook.For<StoreOfferScroller>(method);
}
