/*
 * Computes what crops cost, yield and take to harvest, and carries out unlocking and levelling.
 * CropBeds holds the state: its Plant method sets the level, adds slots and writes the save, and
 * the methods here raise the events afterwards, so that listeners see the finished change. Neither
 * UnlockCrop nor CropLevelUp checks or takes a price; CropAISubControllerExt does both first.
 */
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Model;

public static partial class CoreGameExt
{
    /// <summary>
    /// A crop has a set from level 0 on, so its mere presence means unlocked.
    /// </summary>
    public static bool IsCropUnlocked(this CoreGame game, string cropTemplateId) =>
        CropBeds.Of(game).GetCropSetById(cropTemplateId) != null;

    /// <summary>
    /// Whether the crop is the next one that can be unlocked, regardless of its price. Crops are unlocked one after the other.
    /// </summary>
    public static bool IsCanUnlockCropNoCostCheck(this CoreGame game, string cropTemplateId) =>
        CropBeds.IndexOf(game, cropTemplateId) == CropBeds.Of(game).crops.Count;

    /// <summary>The price for unlocking a crop. The first one is free, since the player has no gold before it.</summary>
    public static LootChest GetCropUnlockCost(this CoreGame game, string cropTemplateId) => CropBeds.IndexOf(game, cropTemplateId) == 0
        ? LootChest.ChestGold(IdleNum.zero)
        : LootChest.ChestGold(CropBeds.Find(game, cropTemplateId)?.GetUnlockCost(Difficulty.Of(game.gardenLvl)) ?? IdleNum.max_value);

    /// <summary>
    /// Asks for the price of the level after the current one; a locked crop and one at the highest
    /// level cost IdleNum.max_value.
    /// </summary>
    public static LootChest GetCropLvlUpCost(this CoreGame game, string cropTemplateId) =>
        CropBeds.Of(game).GetCropSetById(cropTemplateId) is { } crop && crop.lvl < CropBeds.HighestLvl(game)
            ? LootChest.ChestGold(FloorPrices.Level(game.gardenLvl, CropBeds.Find(game, cropTemplateId)!, crop.lvl + 1))
            : LootChest.ChestGold(IdleNum.max_value);

    /// <summary>
    /// Growth is raised to the level, which counts from 0: with a coefficient of 2 and growth of
    /// 1.1, level 2 gives 2 * 1.21 = 2.42, times the star factor.
    /// </summary>
    public static IdleNum GetCropBaseValueByLvl(this CoreGame game, string cropTemplateId, int lvl) =>
        CropBeds.Find(game, cropTemplateId) is { } def
            ? def.valueCoeff * IdleNumUtil.Pow(GardenIncome.GrowthOf(game.gardenLvl, def), lvl) * Star.Factor(lvl)
            : IdleNum.zero;

    /// <summary>
    /// The lower limit is applied after rounding, so an unlocked crop yields at least 1; a locked
    /// one yields zero.
    /// </summary>
    public static IdleNum GetCropHarvestValue(this CoreGame game, string cropTemplateId) => CropBeds.Of(game)
        .GetCropSetById(cropTemplateId) is { } crop
        ? IdleNumUtil.Max(IdleNum.one,
            IdleNumUtil.RoundBelow1K(game.GetCropBaseValueByLvl(cropTemplateId, crop.lvl) * crop.valueMul.GetValue()
                * NeighborPerks.Factor(game, SpecType.Perk_Crop_Value)
            * GlobalFactors.Of(game, game.idleStatsManager) * GardenIncome.GoldenHourFactor(game)))
        : IdleNum.zero;

    public static TimeSpan GetCropHarvestTime(this CoreGame game, string cropTemplateId)
    {
        // A locked crop counts with factor 1, because CropBeds.GoldOf asks for the first crop's
        // time even before it is planted. The factors are multiplied and then divide the base
        // time: 12 s with 2 and 1.5 become 4 s.
        double faster = CropBeds.Of(game).GetCropSetById(cropTemplateId)?.harvestSpdMul.GetValue().Standard() ?? 1;
        faster *= NeighborPerks.Factor(game, SpecType.Perk_Crop_HarvestSpd).Standard();
        return TimeSpan.FromSeconds((CropBeds.Find(game, cropTemplateId)?.baseHarvestSec ?? 0) / faster);
    }

    public static void UnlockCrop(this CoreGame game, string cropTemplateId, PlacementSettings placementSettings)
    {
        CropBeds.Plant(game, CropBeds.Of(game), cropTemplateId, 0);
        game.ModelEventCropUnlocked.Invoke(
            EventDataPool.instance.GetModelEventCropUnlockedData(game.room, cropTemplateId, placementSettings));
    }

    /// <summary>
    /// Only announces the slot: Plant has already added it.
    /// </summary>
    public static void UnlockCropSlot(this CoreGame game, string cropTemplateId, int slotIndex) =>
        game.ModelEventCropSlotUnlocked.Invoke(
            EventDataPool.instance.GetModelEventCropSlotUnlockedData(game.room, cropTemplateId, slotIndex));

    public static void CropLevelUp(this CoreGame game, string cropTemplateId)
    {
        if (CropBeds.Of(game).GetCropSetById(cropTemplateId) is not { } crop)
            return;
        // Plant changes this same set, so the old level and slot count must be read before it. If
        // reaching the first star raises the slots from 1 to 2, the loop below announces index 1.
        int old = crop.lvl, slots = crop.slots.Count;
        CropBeds.Plant(game, CropBeds.Of(game), cropTemplateId, old + 1);
        foreach (LootChest present in game.GetCropLevelUpLootDisplay(cropTemplateId, old, crop.lvl) ?? [])
        {
            game.GrantLoot(present, AnalyticsSource.Crop_LvlUp, cropTemplateId);
            game.ModifyPlayerStatInt(PlayerStat.CropStarsGained, 1);
        }
        Race.RacePoints.OnCropLvlUp(game, CropBeds.IndexOf(game, cropTemplateId) + 1, CropBeds.GardenerOf(game, cropTemplateId), old,
            crop.lvl);
        for (int slot = slots; slot < crop.slots.Count; slot++)
            game.UnlockCropSlot(cropTemplateId, slot);
        game.ModelEventCropLevelUp.Invoke(EventDataPool.instance.GetModelEventCropLevelUpData(cropTemplateId, old, crop.lvl));
    }

    /// <summary>Returns the rewards for all stars that a crop reaches between the two levels.</summary>
    public static LootChest[] GetCropLevelUpLootDisplay(this CoreGame game, string cropTemplateId, int prevLvl, int newLvl) =>
        Star.Presents(prevLvl, newLvl);
}
