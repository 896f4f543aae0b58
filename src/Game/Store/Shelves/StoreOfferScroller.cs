using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A list of offers, each on its own card. The rules choose the width of the cards.</summary>
public class StoreOfferScroller : StoreScrollerBase
{
    public EnhancedGridCell? headerPrefab;
    public StoreItemCell? cellPrefab, cellWithItemsPrefab;

    /// <summary>The list's width from which other logic modules use the long cell.</summary>
    public float longCellWidthThreshold;

    /// <summary>Set by the rules.</summary>
    public List<object> OfferDatas { get; } = [];

    public override GridCellProperties GetCellProperties(VirtualGrid grid, int dataIndex) =>
        Rule("GetCellProperties").Ask(base.GetCellProperties(grid, dataIndex), Game, GameView, this, grid, dataIndex);

    protected override HookRef Rule(string method) => Hook.For<StoreOfferScroller>(method);
}
