using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Offers, each on a card of its own. The rules choose how wide it is.</summary>
public class StoreOfferScroller : StoreScrollerBase
{
    public EnhancedGridCell? headerPrefab;
    public StoreItemCell? cellPrefab, cellWithItemsPrefab;

    protected override HookRef Rule(string method) => Hook.For<StoreOfferScroller>(method);
}
