/*
 * Spreads the offers of a set over the fixed cells of one card, and passes a refresh on to them.
 */
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

public static class StoreItemSetCellExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, StoreItemSetCell cell, TolSpecialOfferSetBase offerSet)
    {
        for (int i = 0; i < cell.offerCells.Length; i++)
        {
            // With 4 cells and 3 offers, the fourth cell is hidden. Offers beyond the last cell
            // aren't shown.
            bool isThere = i < offerSet.offers!.Length;
            cell.offerCells[i]!.GameObject.SetActive(isThere);
            if (isThere)
                cell.offerCells[i]!.Initialize(game, gameView, offerSet.offers[i]);
        }
    }

    public static void Refresh(BaseGame game, BaseGameView gameView, StoreItemSetCell cell)
    {
        foreach (StoreItemCell? offer in cell.offerCells)
            offer?.Refresh();
    }
}
