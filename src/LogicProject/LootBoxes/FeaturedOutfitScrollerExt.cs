/*
 * Supplies a grid with one cell for each entry of the scroller's OutfitIds. The grid gets the
 * count and the prefab here, and UpdateCell then fills a cell with the outfit at its data index.
 * When an outfit is equipped or its level changes, the active cells are refreshed in place.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class FeaturedOutfitScrollerExt
{
    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, FeaturedOutfitScroller scroller, int dataIndex) =>
        scroller.outfitCellPrefab.GetPrefab<EnhancedGridCell>();

    public static int GetCellCount(BaseGame game, BaseGameView gameView, FeaturedOutfitScroller scroller, VirtualGrid grid) =>
        scroller.OutfitIds.Count;

    public static void UpdateCell(BaseGame game, BaseGameView gameView, FeaturedOutfitScroller scroller, VirtualGrid grid, GridCell cell,
        int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        (cell as OutfitCellBase)?.Initialize(game, gameView, scroller.OutfitIds[dataIndex]);

    /// <summary>
    /// Leaves the list and the assignment of cells to outfits as they are, so it is enough for a
    /// changed outfit but not for a changed OutfitIds. Cells of another type are skipped.
    /// </summary>
    public static void Refresh(BaseGame game, BaseGameView gameView, FeaturedOutfitScroller scroller)
    {
        foreach (GridCell cell in scroller.GetActiveCells())
            (cell as EnhancedGridCell)?.Refresh();
    }

    public static void OnModelEventOutfitEquipped(BaseGame game, BaseGameView gameView, FeaturedOutfitScroller scroller,
        ModelEventOutfitEquippedData data) => Refresh(game, gameView, scroller);

    public static void OnModelEventOutfitLvl(GardenGame game, BaseGameView gameView, FeaturedOutfitScroller scroller,
        ModelEventOutfitLvlData data) => Refresh(game, gameView, scroller);
}
