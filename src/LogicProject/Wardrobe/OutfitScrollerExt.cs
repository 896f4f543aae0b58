/*
 * Supplies the scrolling list of one wardrobe slot with ids and cells. InitializeData must run
 * first, because the cell count and each cell's content come from TemplateIds. Pets take their own
 * path: another source, another prefab and a click handler.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class OutfitScrollerExt
{
    /// <summary>
    /// Fills the list. Clothes are sorted by three criteria: unlocked ones first, then those with unspent shards, then the highest rarity.
    /// </summary>
    public static void InitializeData(BaseGame game, BaseGameView gameView, OutfitScroller list)
    {
        list.TemplateIds.Clear();
        if (list.GearSlot == GearSlot.Pet)
        {
            // Pets keep the order in which the manager returns them.
            list.TemplateIds.AddRange(game.petManager.GetAllPets().Select(static p => p.templateId));
            return;
        }
        // True sorts before false when descending, and ties keep the order of the template list.
        list.TemplateIds.AddRange(LoadedData.Get<OutfitTemplateModel>().All.Where(t => t.slot == list.GearSlot)
            .OrderByDescending(t => game.outfitManager.IsOutfitUnlocked(t.templateId))
            .ThenByDescending(t => game.outfitManager.GetShardCount(t.templateId) > 0)
            .ThenByDescending(static t => t.rarity).Select(static t => t.templateId));
    }

    /// <summary>
    /// Redraws the active cells without sorting again, so nothing jumps while the player looks.
    /// </summary>
    public static void Refresh(BaseGame game, BaseGameView gameView, OutfitScroller list)
    {
        foreach (GridCell cell in list.GetActiveCells())
            (cell as EnhancedGridCell)?.Refresh();
    }

    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, OutfitScroller list, int dataIndex) =>
        list.GearSlot == GearSlot.Pet ? Templates.Load<OutfitPetCell>("wardrobe/pet_cell") : list.outfitCellPrefab;

    public static int GetCellCount(BaseGame game, BaseGameView gameView, OutfitScroller list, VirtualGrid grid) => list.TemplateIds.Count;

    public static void UpdateChildCell(
        BaseGame game, BaseGameView gameView, OutfitScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex,
        GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        // Cells of other kinds are left as they are.
        if (cell is not OutfitCellBase outfit)
            return;
        outfit.Initialize(game, gameView, list.TemplateIds[dataIndex]);
        // Set at each filling; the pet is looked up at the click, by the id the cell passes.
        if (cell is OutfitPetCell && game is GardenGame garden && gameView is GardenGameView view)
            outfit.onClick = id => UIPetInfoViewExt.Open(garden, view, garden.petManager.GetPet(id)!);
    }
}
