using Tolvane.Merrowdale.Lootboxes;

namespace Tolvane.Merrowdale.View;

/// <summary>The possible contents of a box and their odds, from the same loot table that is used when the box is opened.</summary>
internal static class LootBoxChances
{
    /// <summary>One kind of content: gear or clothes of a rarity, or furniture of a style.</summary>
    internal readonly record struct Chance(GearRarity Rarity, HouseDecorTags Style, bool IsGear, double Part);

    internal readonly record struct Piece(LootChest Thing, double Part);

    internal static IEnumerable<Chance> Of(LootboxTemplate box)
    {
        double total = box.lootDef.Sum(static entry => (double)entry.dropCount);
        return box.lootDef.Select(entry => new Chance(RarityOf(entry),
            entry.specType == SpecType.HouseDecorByTag ? EnumUtil.ParseEnum<HouseDecorTags>(entry.dropType!) : HouseDecorTags.None,
            SpecTypeExt.IsGearRarity(entry.specType), (double)entry.dropCount / total));
    }

    internal static IEnumerable<GearTemplate> GearIn(LootboxTemplate box) =>
        Of(box).Where(static c => c.IsGear).OrderByDescending(static c => c.Rarity)
            .SelectMany(static c => GearTemplate.GetGearTemplatesByRarity(c.Rarity) ?? []);

    internal static IEnumerable<OutfitTemplate> OutfitsIn(BaseGame game, LootboxTemplate box) =>
        Of(box).Where(static c => c is { IsGear: false, Style: HouseDecorTags.None }).OrderByDescending(static c => c.Rarity)
            .SelectMany(c => LootboxRolls.ClothesOf(game, box, c.Rarity)).Distinct();

    internal static IEnumerable<Piece> PiecesOf(BaseGame game, LootboxTemplate box) =>
        Of(box).SelectMany(chance => PiecesOf(game, box, chance));

    /// <summary>The pieces of one kind, with the kind's odds divided equally among them, except for furniture.</summary>
    internal static IEnumerable<Piece> PiecesOf(BaseGame game, LootboxTemplate box, Chance chance)
    {
        if (chance.Style != HouseDecorTags.None)
            return FurnitureOf(game, box, chance);
        LootChest[] things = chance.IsGear
            ? [.. (GearTemplate.GetGearTemplatesByRarity(chance.Rarity)
                ?? []).Select(static g => new LootChest(SpecType.GearInstance, IdleNum.one, g.templateId))]
            : [.. LootboxRolls.ClothesOf(game, box, chance.Rarity).Select(static o => LootChest.ChestOutfitShard(o.templateId, 1))];
        return things.Select(thing => new Piece(thing, chance.Part / things.Length));
    }

    /// <summary>
    /// The furniture that a box of one style can bring. It first brings what the player lacks, each piece once. Only finds that are left
    /// after that can be any piece.
    /// </summary>
    private static IEnumerable<Piece> FurnitureOf(BaseGame game, LootboxTemplate box, Chance chance)
    {
        HouseDecorTemplate[] all = LootboxRolls.FurnitureOf(chance.Style), missing = LootboxRolls.Missing(game, all);
        double shareLeft = Math.Max(0, 1 - (double)missing.Length / box.numLootRolls), partOfAny = chance.Part * shareLeft / all.Length;
        return missing.Select(piece => Of(piece, partOfAny + chance.Part * (1 - shareLeft) / missing.Length))
            .Concat(shareLeft > 0 ? all.Except(missing).Select(piece => Of(piece, partOfAny)) : []);

        static Piece Of(HouseDecorTemplate piece, double part) => new(LootChest.ChestHouseDecor(piece.templateId, 1), part);
    }

    internal static string Percent(double part) =>
        new StringParamLoc("Word/Percent", (part * 100).ToString(part < 0.01 ? "0.##" : "0.#", DeviceLocale.Numbers));

    private static GearRarity RarityOf(LootChest entry) => entry.specType switch
    {
        SpecType.Gear_Common => GearRarity.Common,
        SpecType.Gear_Rare => GearRarity.Rare,
        SpecType.Gear_Epic => GearRarity.Epic,
        SpecType.Gear_Legendary_Blueprint => GearRarity.Legendary,
        SpecType.HouseDecorByTag => GearRarity.Common,
        _ => EnumUtil.ParseEnum<GearRarity>(entry.dropType!),
    };
}
