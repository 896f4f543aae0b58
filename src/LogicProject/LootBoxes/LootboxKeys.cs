namespace Tolvane.Merrowdale.Lootboxes;

/// <summary>The table of keys and the boxes that they open.</summary>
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

    /// <summary>
    /// The rank of a key: its index in the table, which goes from the worst to the best box; -1 if the resource isn't a key.
    /// </summary>
    internal static int Rank(SpecType key) => Array.FindIndex(boxes, b => b.Key == key);

    internal static LootboxTemplate? BoxOf(SpecType key) =>
        LootboxTemplate.GetLootboxTemplateById(Array.Find(boxes, b => b.Key == key).BoxId);

    /// <summary>Returns the box that a reward opens: the reward is either a key, or a box itself.</summary>
    internal static LootboxTemplate? BoxOf(LootChest chest) =>
        chest.specType == SpecType.Lootbox ? LootboxTemplate.GetLootboxTemplateById(chest.dropType) : BoxOf(chest.specType);

    internal static int CountOf(BaseGame game, SpecType key) => IdleNumUtil.RoundToInt(game.GetResourceCount(key));

    internal static int CountAll(BaseGame game) => All.Sum(key => CountOf(game, key));
}
