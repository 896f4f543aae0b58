/*
 * Builds the texts that describe a chest, from its individual item or its kind, and compares
 * chests by what they contain.
 */
namespace Tolvane.Merrowdale.Loot;

/// <summary>
/// Name and description of a reward or a price. Individual items, such as a straw hat, have their own names; anything else has the name
/// of its kind, such as gems.
/// </summary>
public static class LootChestExt
{
    public static string GetLootName(LootChest chest) =>
        NamedThing(chest) is { term: not null } name ? name.ToString() : SpecTypeExt.GetName(chest.specType).ToString();

    /// <summary>
    /// For a gold token, the text tells the waiting time that it is worth: two GoldTokenSmall of
    /// 300 seconds each give 600 seconds.
    /// </summary>
    public static string? GetLootDescription(LootChest chest) =>
        chest.specType == SpecType.Perk_Shared_Perma ? PerkTemplate.GetTemplateById(chest.dropType)?.perkDes.ToString()
        : LootRouter.SecondsIn(chest.specType) is > 0 and var sec
        ? new StringParamLoc("Loot/GoldTokenDes", View.WaitTime.Of(sec * chest.dropCount.Standard()))
        : TermTable.Find($"Loot/{chest.specType}Des");

    /// <summary>
    /// Ignores the amounts: 15 gems and 80 gems are the same type if their dropType is equal, which
    /// includes both being null.
    /// </summary>
    public static bool IsSameType(this LootChest chest, LootChest other) =>
        chest.specType == other.specType && chest.dropType == other.dropType;

    /// <summary>
    /// Returns null if the kind has no individual names, the template isn't found or a decor has no
    /// subtype; GetLootName then uses the kind's name.
    /// </summary>
    private static StringParamLoc? NamedThing(LootChest chest) => chest.specType switch
    {
        SpecType.Lootbox => LootboxTemplate.GetLootboxTemplateById(chest.dropType)?.name,
        SpecType.OutfitShard => OutfitTemplate.GetById(chest.dropType)?.name,
        SpecType.GearInstance or SpecType.GearBlueprintInstance => GearTemplate.GetById(chest.dropType)?.name,
        SpecType.HouseDecor when HouseDecorTemplate.GetById(chest.dropType) is { decorSubType: not HouseDecorSubType.None } decor =>
            new StringParamLoc("HouseDecorSubType/" + decor.decorSubType),
        SpecType.Skin => SkinTemplate.GetById(chest.dropType)?.name,
        SpecType.Perk_Shared_Perma => PerkTemplate.GetTemplateById(chest.dropType)?.perkTitle,
        SpecType.MergeBoardItem => MBItemTemplate.GetById(chest.dropType)?.name,
        SpecType.BattlePassStaff or SpecType.Choose_Gardener => UnitTemplate.GetUnitById(chest.dropType)?.name,
        _ => null,
    };
}
