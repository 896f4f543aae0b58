/*
 * Shows the odds of a loot box as one flat list with two kinds of rows. InitializeData fills
 * CellDatas with each Chance, followed directly by its Pieces, and must run before the grid asks
 * for cells. The grid methods then read the list by index, and the type of an entry decides both
 * its prefab and how UpdateCell fills the row. A new kind of entry needs a case in both.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The list of a box's odds: a header for each rarity or style, and below it every piece with its own odds.</summary>
public static class LootBoxChanceScrollerExt
{
    public static void InitializeData(BaseGame game, BaseGameView gameView, LootBoxChanceScroller scroller)
    {
        // The list is filled again from the start, so a repeated call doesn't double the rows.
        scroller.CellDatas.Clear();
        LootboxTemplate box = LootboxTemplate.GetLootboxTemplateById(scroller.LootboxTemplateId)!;
        foreach (LootBoxChances.Chance chance in LootBoxChances.Of(box))
        {
            scroller.CellDatas.Add(chance);
            // A piece's odds are its part of the whole box, not of its header: 5 pieces of gear
            // under a header of 0.3 have 0.06 each.
            foreach (LootBoxChances.Piece piece in LootBoxChances.PiecesOf(game, box, chance))
                scroller.CellDatas.Add(piece);
        }
    }

    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, LootBoxChanceScroller scroller, int dataIndex) =>
        (scroller.CellDatas[dataIndex] is LootBoxChances.Chance
            ? scroller.headerPrefab
            : scroller.cellPrefab).GetPrefab<EnhancedGridCell>();

    public static int GetCellCount(BaseGame game, BaseGameView gameView, LootBoxChanceScroller scroller, VirtualGrid grid) =>
        scroller.CellDatas.Count;

    public static void UpdateCell(BaseGame game, BaseGameView gameView, LootBoxChanceScroller scroller, VirtualGrid grid, GridCell cell,
        int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var row = (LootBoxChanceCell)cell;
        if (scroller.CellDatas[dataIndex] is LootBoxChances.Piece piece)
        {
            row.thingInfo!.Initialize(game, gameView, piece.Thing);
            row.percentText!.Text = LootBoxChances.Percent(piece.Part);
            return;
        }
        // What isn't a Piece has to be a Chance; the cast throws for anything else.
        var (rarity, style, isGear, part) = (LootBoxChances.Chance)scroller.CellDatas[dataIndex];
        // Furniture always has the rarity Common in a Chance, which says nothing about it, so a
        // style header hides the rarity.
        row.rarityInfo!.GameObject.SetActive(style == HouseDecorTags.None);
        row.rarityInfo.Initialize(game, gameView, rarity);
        row.boxText!.Text = style != HouseDecorTags.None ? CommonUtil.LString("HouseDecorTag/" + style)
            : CommonUtil.LString(!isGear ? "Loot/OutfitShard" : rarity == GearRarity.Legendary
                ? "Loot/GearBlueprintInstance"
                : "Loot/GearInstance");
        row.percentText!.Text = LootBoxChances.Percent(part);
    }
}
