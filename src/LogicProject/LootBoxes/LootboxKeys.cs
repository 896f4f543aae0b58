namespace Tolvane.Merrowdale.Lootboxes;

/// <summary>Which key opens which box.</summary>
internal static class LootboxKeys
{
    private static readonly (SpecType Key, string BoxId)[] boxes =
    [
        (SpecType.LootboxKeySmall, "SmallGearLootboxTemplate"), (SpecType.LootboxKeyMid, "MediumGearLootboxTemplate"),
        (SpecType.LootboxKeyLarge, "BigGearLootboxTemplate"),
        (SpecType.OutfitLootKeySmall, "SmallOutfitLootboxTemplate"), (SpecType.OutfitLootKeyLarge, "BigOutfitLootboxTemplate"),
        (SpecType.OutfitLootKeyGuaranteed, "EpicOutfitLootboxTemplate"),
    ];

    internal static IEnumerable<SpecType> All => boxes.Select(static b => b.Key);

    /// <summary>Position in the table, which goes from the worst to the best box; -1 if the resource is no key.</summary>
    internal static int Rank(SpecType key) => Array.FindIndex(boxes, b => b.Key == key);

    internal static LootboxTemplate? BoxOf(SpecType key) =>
        LootboxTemplate.GetLootboxTemplateById(Array.Find(boxes, b => b.Key == key).BoxId);

    /// <summary>The box that a key opens, or the box itself.</summary>
    internal static LootboxTemplate? BoxOf(LootChest chest) =>
        chest.specType == SpecType.Lootbox ? LootboxTemplate.GetLootboxTemplateById(chest.dropType) : BoxOf(chest.specType);

    internal static int CountOf(BaseGame game, SpecType key) => IdleNumUtil.RoundToInt(game.GetResourceCount(key));

    internal static int CountAll(BaseGame game) => All.Sum(key => CountOf(game, key));
}
