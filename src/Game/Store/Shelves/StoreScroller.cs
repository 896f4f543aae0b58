using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A list of items for sale. Each section has a header, and several items stand side by side.</summary>
public class StoreScroller : StoreScrollerBase
{
    public EnhancedGridCell? headerPrefab;
    public StoreItemCell? lootboxCellPrefab, itemCellPrefab;

    protected override HookRef Rule(string method) => Hook.For<StoreScroller>(method);
}
