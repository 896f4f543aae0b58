using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A list of offers, each on its own card. The rules choose the width of the cards.</summary>
public class StoreOfferScroller : StoreScrollerBase
{
    public EnhancedGridCell? headerPrefab;
    public StoreItemCell? cellPrefab, cellWithItemsPrefab;

    /// <summary>Minimum width of the list for using long cells. Not used by the shipped logic module.</summary>
    public float longCellWidthThreshold;

    /// <summary>Data of the cells. Not used by the shipped logic module.</summary>
    public List<object> OfferDatas { get; } = [];

    public override GridCellProperties GetCellProperties(VirtualGrid grid, int dataIndex) =>
        Rule("GetCellProperties").Ask(base.GetCellProperties(grid, dataIndex), Game, GameView, this, grid, dataIndex);

    protected override HookRef Rule(string method) => Hook.For<StoreOfferScroller>(method);
}
