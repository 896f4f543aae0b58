using System.Runtime.CompilerServices;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// The crops of the greenhouse: the same as on a garden's floors, in the same order. The save holds their levels and perks.
/// </summary>
internal static class CropBeds
{
    private const int MostSlots = 5;

    private static readonly ConditionalWeakTable<CoreGame, CropManager> all = [];

    internal static CropManager Of(CoreGame game) => all.GetValue(game, Restore);

    internal static GardenTemplate Garden(CoreGame game) => GardenTemplate.GetGardenTemplateById(game.room.templateId)!;

    internal static CropFloorDef[] Defs(CoreGame game) => Garden(game).cropFloorDefs;

    internal static int IndexOf(CoreGame game, string cropTemplateId) => Array.FindIndex(Defs(game), d => d.defId == cropTemplateId);

    internal static CropFloorDef? Find(CoreGame game, string cropTemplateId) => Array.Find(Defs(game), d => d.defId == cropTemplateId);

    internal static string GardenerOf(CoreGame game, string cropTemplateId) =>
        Floors.GardenerOffers.First[IndexOf(game, cropTemplateId) % Floors.GardenerOffers.First.Length];

    internal static int HighestLvl(CoreGame game) => (int)Garden(game).gardenMaxLvlType - 1;

    internal static int TotalLvl(CoreGame game)
    {
        int sum = 0;
        foreach (CropSet crop in Of(game).crops)
            sum += crop.lvl + 1;
        return sum;
    }

    internal static bool IsGrown(CoreGame game) => TotalLvl(game) == Defs(game).Length * (HighestLvl(game) + 1);

    /// <summary>
    /// How many gardeners can harvest a crop at once: one, and one more for each of its stars, up to a limit.
    /// <paramref name="lvl"/> counts from 0, CropLvl from 1.
    /// </summary>
    internal static int SlotsAt(int lvl) => Math.Min(MostSlots, 1 + Star.All.Count(s => s.CropLvl <= lvl + 1));

    internal static CropSet Plant(CoreGame game, CropManager crops, string cropTemplateId, int lvl)
    {
        CropSet crop = crops.AddOrGetCropSet(cropTemplateId);
        crop.lvl = lvl;
        while (crop.slots.Count < SlotsAt(lvl))
            crop.slots.Add(new CropSlot { cropTemplateId = cropTemplateId, slotIndex = crop.slots.Count, status = DecorStatus.Unlocked });
        game.persistVarsManager.SetVar(LvlKey(cropTemplateId), lvl);
        return crop;
    }

    /// <summary>
    /// The gold that one gardener earns in the given time with the most valuable crop. Used for rewards that are set in seconds of income.
    /// </summary>
    internal static LootChest GoldOf(CoreGame game, double sec)
    {
        string dearest = Of(game).crops is { Count: > 0 } crops ? crops[^1].templateId : Defs(game)[0].defId;
        IdleNum basket = IdleNumUtil.Max(game.GetCropHarvestValue(dearest), game.GetCropBaseValueByLvl(dearest, 0));
        return LootChest.ChestGold(IdleNumUtil.RoundBelow1K(basket * (sec / game.GetCropHarvestTime(dearest).TotalSeconds)));
    }

    /// <summary>
    /// The perks that are sold for a crop: for its value and its harvest speed. None adds a gardener, because each new crop brings one.
    /// </summary>
    internal static IEnumerable<PerkDef> PerksOf(CropFloorDef def) => def.perkDefsValue.Concat(def.perkDefsHarvestSpd);

    internal static bool HasPerk(CoreGame game, PerkDef perk) => game.persistVarsManager.GetVar(PerkKey(perk), false);

    /// <summary>The cheapest perk for unlocked crops that isn't bought yet, with its text, ID and price; null if there is none.</summary>
    internal static (string Text, string PerkId, LootChest Price)? NextPerk(CoreGame game) =>
        Of(game).crops.SelectMany(crop => PerksOf(Find(game, crop.templateId)!).Where(perk => !HasPerk(game, perk))
            .Select(perk => (Crop: crop, Perk: perk, Price: Income.FloorPrices.Perk(game.gardenLvl, perk))))
            .OrderBy(static p => p.Price).Select(p => ((string, string, LootChest)?)(
                new StringParamLoc(p.Perk.perk.specType == SpecType.Perk_Crop_Value ? "Greenhouse/Worth" : "Greenhouse/Faster",
                    CropTemplate.GetCropById(p.Crop.templateId)!.name, p.Perk.perk.dropCount),
                p.Perk.perkId, LootChest.ChestGold(p.Price))).FirstOrDefault();

    internal static void AddPerk(CoreGame game, CropSet crop, PerkDef perk)
    {
        game.persistVarsManager.SetVar(PerkKey(perk), true);
        if (perk.perk.specType == SpecType.Perk_Crop_Value)
            crop.valueMul.mul *= perk.perk.dropCount;
        else
            crop.harvestSpdMul.mul *= perk.perk.dropCount;
    }

    private static CropManager Restore(CoreGame game)
    {
        var crops = new CropManager();
        foreach (CropFloorDef def in Defs(game))
        {
            if (game.persistVarsManager.GetVar(LvlKey(def.defId), -1) is not (>= 0 and var lvl))
                continue;
            CropSet crop = Plant(game, crops, def.defId, lvl);
            foreach (PerkDef perk in PerksOf(def))
                if (HasPerk(game, perk))
                    AddPerk(game, crop, perk);
        }
        return crops;
    }

    private static string LvlKey(string cropTemplateId) => "Crop-" + cropTemplateId;

    private static string PerkKey(PerkDef perk) => "Perk-" + perk.perkId;
}
