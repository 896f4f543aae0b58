/*
 * Builds a perk's text from the floor's definitions, found by kind and index. An unknown floor or
 * an index out of range gives an empty text.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>What a floor's or the lounge's perk is called, with its effect in numbers.</summary>
internal static class PerkTexts
{
    internal static StringParamLoc Name(GardenGame game, AutoUpgradeOption option) => Name(game, option.floorId!, option.perkType, option.tgtLvl);

    internal static StringParamLoc Name(GardenGame game, string floorId, SpecType kind, int index)
    {
        if (game.Template.GetFloorDefById(floorId)?.GetPerkDefBySpecType(kind) is not { } defs || !ArrayUtil.IsValidIndex(index, defs.Length))
            return "";
        LootChest perk = defs[index].perk;
        object crop = CropTemplate.GetCropById(floorId)?.name ?? new StringParamLoc("");
        // Harvest speed is a factor, so 1 is taken off: 1.25 shows 25. Movement speed is the share
        // itself: 0.25 shows 25.
        return kind switch
        {
            SpecType.Perk_Crop_Value => new StringParamLoc("Perk/CropValue", crop, perk.dropCount),
            SpecType.Perk_Crop_HarvestSpd => new StringParamLoc("Perk/CropHarvestSpd", crop, Percent(perk.dropCount.Standard() - 1)),
            SpecType.Perk_Gardener => new StringParamLoc("Perk/Gardener", crop),
            SpecType.Perk_MvSpd => new StringParamLoc("Perk/MvSpd", Percent(perk.dropCount.Standard())),
            _ => new StringParamLoc("Perk/MaxCoins", perk.dropLvl),
        };
    }

    /// <summary>
    /// Rounding matters: 0.29 * 100 is a hair under 29 as a double, and the cast alone would give
    /// 28.
    /// </summary>
    private static int Percent(double share) => (int)Math.Round(share * 100);
}
