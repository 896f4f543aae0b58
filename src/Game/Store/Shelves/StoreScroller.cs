using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Goods in sections: each has a header, and several stand side by side.</summary>
public class StoreScroller : StoreScrollerBase
{
    public EnhancedGridCell? headerPrefab;
    public StoreItemCell? lootboxCellPrefab, itemCellPrefab;

    protected override HookRef Rule(string method) => Hook.For<StoreScroller>(method);
}
