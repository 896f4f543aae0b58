/*
 * Builds LootChest objects, which describe rewards, prices, perks and requirements by a SpecType
 * and a few general slots. Each factory picks the SpecType and decides where its arguments go: the
 * count and an optional ID pass through the constructor, while dropLvl, prop1 and prop2 are set
 * afterwards. What a slot means depends on the SpecType, so moving a value to another slot also
 * requires a change in the code that reads that kind. ChestLootBoxKey and ChestFest reject a wrong
 * SpecType with an ArgumentException; the other factories don't check their arguments.
 */
namespace Tolvane.Merrowdale.Loot;

/// <summary>
/// Factory methods of <see cref="LootChest"/>, one for each kind, so that the meaning of the fields is defined in one place.
/// </summary>
public partial class LootChest
{
    // Kinds with only a count.

    public static LootChest ChestHeart(IdleNum count) => new(SpecType.Heart, count);
    /// <summary>
    /// An IdleNum argument selects this overload and an int the one further down. Both give the
    /// same SpecType, so a change of kind must be made in both.
    /// </summary>
    public static LootChest ChestHoney(IdleNum count) => new(SpecType.Honey, count);
    public static LootChest ChestGold(IdleNum count) => new(SpecType.Gold, count);
    public static LootChest ChestXp(IdleNum count) => new(SpecType.Xp, count);
    public static LootChest ChestPaymentMul(IdleNum count) => new(SpecType.PaymentMul, count);
    public static LootChest ChestPerkMvSpd(IdleNum count) => new(SpecType.Perk_MvSpd, count);
    public static LootChest ChestPerkHoneyHarvestMul(IdleNum count) => new(SpecType.Perk_HoneyHarvestMul, count);
    public static LootChest ChestStatsMaxGold(IdleNum count) => new(SpecType.Stat_Max_Gold, count);
    public static LootChest ChestStaffPerkProfitMul(IdleNum count) => new(SpecType.StaffPerkProfitMul, count);
    public static LootChest ChestStaffPerkMvSpd(IdleNum count) => new(SpecType.StaffPerkMvSpd, count);
    public static LootChest ChestStaffPerkHarvestSpd(IdleNum count) => new(SpecType.StaffPerkHarvestSpd, count);
    /// <summary>
    /// Method and SpecType names don't match exactly here or in several other factories, so search
    /// for the SpecType to find the code that reads a kind.
    /// </summary>
    public static LootChest ChestStaffTipChance(IdleNum count) => new(SpecType.StaffPerkTipChance, count);
    public static LootChest ChestStaffGoodTipChance(IdleNum count) => new(SpecType.StaffPerkGoodTipChance, count);
    public static LootChest ChestStaffPerfectTipChance(IdleNum count) => new(SpecType.StaffPerkPerfectTipChance, count);
    public static LootChest ChestStaffPerkGlobalProfitAdditive(IdleNum count) => new(SpecType.StaffPerkGlobalProfitAdditive, count);
    public static LootChest ChestGearCoinMulAdditive(IdleNum count) => new(SpecType.GearCoinMulAdditive, count);
    public static LootChest ChestAvatarPerfectTipChance(IdleNum count) => new(SpecType.AvatarPerfectTipChance, count);
    public static LootChest ChestAvatarGoodTipChance(IdleNum count) => new(SpecType.AvatarGoodTipChance, count);
    public static LootChest ChestAvatarInstantChance(IdleNum count) => new(SpecType.AvatarInstantChance, count);
    public static LootChest ChestAvatarPrimaryMvSpd(IdleNum count) => new(SpecType.AvatarPrimaryMvSpd, count);
    public static LootChest ChestAvatarSecondaryMvSpd(IdleNum count) => new(SpecType.AvatarSecondaryMvSpd, count);
    public static LootChest ChestOutfitAllCoinMulAdditive(IdleNum count) => new(SpecType.OutfitAllCoinMulAdditive, count);
    /// <summary>
    /// The factories from here on take plain numbers and wrap them in an IdleNum, which spares
    /// callers the conversion.
    /// </summary>
    public static LootChest ChestGems(int count) => new(SpecType.Gems, new IdleNum(count));
    public static LootChest ChestHoney(int count) => new(SpecType.Honey, new IdleNum(count));
    public static LootChest ChestVoucher(int count) => new(SpecType.Voucher, new IdleNum(count));
    public static LootChest ChestSkipAdTix(int count) => new(SpecType.SkipAdTix, new IdleNum(count));
    public static LootChest ChestLootBoxKeySmall(int count) => new(SpecType.LootboxKeySmall, new IdleNum(count));
    public static LootChest ChestLootBoxKeyMid(int count) => new(SpecType.LootboxKeyMid, new IdleNum(count));
    public static LootChest ChestLootBoxKeyLarge(int count) => new(SpecType.LootboxKeyLarge, new IdleNum(count));
    public static LootChest ChestGoldTokenSmall(int count) => new(SpecType.GoldTokenSmall, new IdleNum(count));
    public static LootChest ChestGoldTokenMid(int count) => new(SpecType.GoldTokenMid, new IdleNum(count));
    public static LootChest ChestGoldTokenLarge(int count) => new(SpecType.GoldTokenLarge, new IdleNum(count));
    public static LootChest ChestLootboxKeyOutfitSmall(int count) => new(SpecType.OutfitLootKeySmall, new IdleNum(count));
    public static LootChest ChestLootboxKeyOutfitLarge(int count) => new(SpecType.OutfitLootKeyLarge, new IdleNum(count));
    public static LootChest ChestOutfitLootKeyGuaranteed(int count) => new(SpecType.OutfitLootKeyGuaranteed, new IdleNum(count));
    public static LootChest ChestMergeEnergy(int count) => new(SpecType.MergeEnergy, new IdleNum(count));
    public static LootChest ChestMergeCoinsMagicSchool(int count) => new(SpecType.MergeCoinMagicSchool, new IdleNum(count));
    public static LootChest ChestWatchAd(int count) => new(SpecType.WatchAd, new IdleNum(count));
    public static LootChest ChestBattlePassPts(int count) => new(SpecType.BattlePassPts, new IdleNum(count));
    public static LootChest ChestRacePoints(int count) => new(SpecType.RacePoints, new IdleNum(count));
    public static LootChest ChestPetFood(int count) => new(SpecType.PetFood, new IdleNum(count));
    /// <summary>
    /// These counts are floats so that fractions survive: 0.25 arrives as 0.25, whereas an int
    /// parameter would force a cast to 0. A float holds whole numbers exactly only up to 16777216,
    /// so large amounts belong in an IdleNum or int parameter.
    /// </summary>
    public static LootChest ChestPerkInvestorGemChance(float count) => new(SpecType.Perk_InvestorGemChance, new IdleNum(count));
    public static LootChest ChestPerkInvestorCoinMul(float count) => new(SpecType.Perk_InvestorCoinMul, new IdleNum(count));
    public static LootChest ChestPerkAdBoostMul(float count) => new(SpecType.Perk_AdBoostMul, new IdleNum(count));
    public static LootChest ChestPerkAdBoostSecMul(float count) => new(SpecType.Perk_AdBoostSecMul, new IdleNum(count));
    public static LootChest ChestPerkTipChance(float count) => new(SpecType.Perk_TipChance, new IdleNum(count));
    public static LootChest ChestPerkTipMul(float count) => new(SpecType.Perk_TipMul, new IdleNum(count));
    public static LootChest ChestPerkAfkSecMul(float count) => new(SpecType.Perk_AfkSecMul, new IdleNum(count));
    public static LootChest ChestPerkAfkMul(float count) => new(SpecType.Perk_AfkValueMul, new IdleNum(count));
    public static LootChest ChestPerkCoinHarvestMul(float count) => new(SpecType.Perk_CoinHarvestMul, new IdleNum(count));
    public static LootChest ChestOutfitCommon(float count) => new(SpecType.Outfit_Common, new IdleNum(count));
    public static LootChest ChestOutfitRare(float count) => new(SpecType.Outfit_Rare, new IdleNum(count));
    public static LootChest ChestOutfitEpic(float count) => new(SpecType.Outfit_Epic, new IdleNum(count));
    public static LootChest ChestOutfitLegendary(float count) => new(SpecType.Outfit_Legendary, new IdleNum(count));
    public static LootChest ChestGearCommon(float count) => new(SpecType.Gear_Common, new IdleNum(count));
    public static LootChest ChestGearRare(float count) => new(SpecType.Gear_Rare, new IdleNum(count));
    public static LootChest ChestGearEpic(float count) => new(SpecType.Gear_Epic, new IdleNum(count));
    public static LootChest ChestGearLegendaryBlueprint(float count) => new(SpecType.Gear_Legendary_Blueprint, new IdleNum(count));

    // Kinds without a count.

    public static LootChest ChestPerkMajorAbstract() => new(SpecType.Perk_Major_Abstract, IdleNum.zero);
    /// <summary>
    /// The kind alone carries the meaning. Its count is zero, so a reader has to look for the
    /// SpecType and not for a positive count.
    /// </summary>
    public static LootChest ChestStaffPerkFly() => new(SpecType.StaffPerkFly, IdleNum.zero);

    // Mostly loot that needs more than a count, for example an ID or a level.

    public static LootChest ChestLootBoxKey(SpecType key, int count) =>
        key.IsLootBoxKey()
            ? new(key, new IdleNum(count))
            : throw new ArgumentException("[LootChest].ChestLootBoxKey Not a loot box type: " + key);
    /// <summary>
    /// The check runs before the chest is built, so a SpecType that isn't a festival resource never
    /// becomes a chest of this sort. The message names the rejected value.
    /// </summary>
    public static LootChest ChestFest(SpecType currency, int count) =>
        currency.IsFestivalResource()
            ? new(currency, new IdleNum(count))
            : throw new ArgumentException($"[LootChest].ChestFest Not a festival currency: {currency}");
    /// <summary>
    /// Goes through ChestFest and therefore through the same check, so FestValentine must remain a
    /// festival resource or this call throws.
    /// </summary>
    public static LootChest ChestFestValentine(int count) => ChestFest(SpecType.FestValentine, count);
    public static LootChest ChestLootbox(string lootboxId, int count) => new(SpecType.Lootbox, new IdleNum(count), lootboxId);
    /// <summary>
    /// The level tells the two passes apart: true gives 2 and false gives 1, so neither of them
    /// uses 0.
    /// </summary>
    public static LootChest ChestBattlePass(bool isElite) => new(SpecType.BattlePass, default) { dropLvl = isElite ? 2 : 1 };
    public static LootChest ChestBattlePassStaff(string unitTemplateId) => new(SpecType.BattlePassStaff, default, unitTemplateId);
    /// <summary>
    /// The two store IDs have the same type, so swapping them compiles without complaint. The iOS
    /// ID must come first, as it goes to prop1, and the Android ID goes to prop2.
    /// </summary>
    public static LootChest ChestIAPProduct(string iosProductId, string androidProductId) =>
        new(SpecType.IAP_PRODUCT, default) { prop1 = iosProductId, prop2 = androidProductId };
    public static LootChest ChestUnlockCrop(string cropTemplateId) => new(SpecType.Unlock_Crop, default, cropTemplateId);
    /// <summary>
    /// The crop is the ID and dropLvl holds the slot index as passed, so index 0 gives a dropLvl of
    /// 0.
    /// </summary>
    public static LootChest ChestUnlockCropSlot(string cropTemplateId, int slotIndex) =>
        new(SpecType.Unlock_Crop_Slot, default, cropTemplateId) { dropLvl = slotIndex };
    /// <summary>
    /// The index isn't shifted, so for table 0 a dropLvl of 0 is a real value and mustn't be read
    /// as missing.
    /// </summary>
    public static LootChest ChestUnlockTable(int tableIndex) => new(SpecType.Unlock_Table, default) { dropLvl = tableIndex };
    /// <summary>
    /// The order changes on the way: the second argument, the decor, becomes the ID, and the first,
    /// its slot, goes to prop1. In the two factories for decor slots below, the slot itself is the
    /// ID.
    /// </summary>
    public static LootChest ChestUnlockDecor(string decorSlotId, string decorId) =>
        new(SpecType.Unlock_Decor, default, decorId) { prop1 = decorSlotId };
    public static LootChest ChestUnlockDecorSlot(string decorSlotId) => new(SpecType.Unlock_Decor_Slot, default, decorSlotId);
    public static LootChest ChestUpgradeDecorSlot(string decorSlotId, int newTier) =>
        new(SpecType.Upgrade_Decor_Slot, default, decorSlotId) { dropLvl = newTier };
    /// <summary>
    /// Here the staff template is the ID and the floor goes to prop1. The factories for automatic
    /// upgrades and for the gardener count have the floor as ID instead.
    /// </summary>
    public static LootChest ChestChooseGardener(string floorId, string staffTemplateId) =>
        new(SpecType.Choose_Gardener, default, staffTemplateId) { prop1 = floorId };
    public static LootChest ChestAutoUpgradeFloor(string floorId, int tgtLvl) =>
        new(SpecType.AutoUpgradeFloor, default, floorId) { dropLvl = tgtLvl };
    /// <summary>
    /// The perk is stored by its enum name, so for Perk_TipMul and level 5 prop1 is "Perk_TipMul"
    /// and dropLvl is 5. Renaming the enum member changes this text, and text saved earlier would
    /// no longer match.
    /// </summary>
    public static LootChest ChestAutoUpgradePerk(string floorId, SpecType perkType, int tgtLvl) =>
        new(SpecType.AutoUpgradePerk, default, floorId) { prop1 = perkType.ToString(), dropLvl = tgtLvl };
    public static LootChest ChestAllFloorLvl(int lvl) => new(SpecType.AllFloorLvl, default) { dropLvl = lvl };
    /// <summary>
    /// The number goes to dropLvl and the count stays at its default, so code that reads the count
    /// won't find it. ChestTotalCropLevel and ChestPerkMaxCoins do the same.
    /// </summary>
    public static LootChest ChestQuestCompleted(int count) => new(SpecType.QuestCompleted, default) { dropLvl = count };
    public static LootChest ChestAddGardenerCount(string floorId, int delta) =>
        new(SpecType.Add_Gardener_Count, default, floorId) { dropLvl = delta };
    /// <summary>
    /// The number is the real count here, and the tag's enum name serves as the ID.
    /// </summary>
    public static LootChest ChestHouseDecorTagRequired(HouseDecorTags tag, int count) =>
        new(SpecType.HouseDecorTagRequired, new IdleNum(count), tag.ToString());
    /// <summary>
    /// Both numbers become text, since they go into the string slots: chapters 3 and 12 give prop1
    /// "3" and prop2 "12".
    /// </summary>
    public static LootChest ChestChapCompletionRate(int mainChap, int subChap) =>
        new(SpecType.ChapCompletionRate, default) { prop1 = Text(mainChap), prop2 = Text(subChap) };
    public static LootChest ChestTotalCropLevel(int total) => new(SpecType.TotalCropLevel, default) { dropLvl = total };
    /// <summary>
    /// Fills every slot that the factories use: count, ID, dropLvl, prop1 and prop2. Either text
    /// may be null.
    /// </summary>
    public static LootChest ChestAddBuff(string buffId, IdleNum amount, long lvl, string? prop1, string? prop2) =>
        new(SpecType.AddBuff, amount, buffId) { dropLvl = lvl, prop1 = prop1, prop2 = prop2 };
    public static LootChest ChestPerkUnlockStaffAbstract() => new(SpecType.Perk_Staff_Unlock_Abstract, default) { dropLvl = 1 };
    /// <summary>
    /// Sets no dropLvl, unlike ChestPerkUnlockGuest, which has the same kind of ID but stores its
    /// count there.
    /// </summary>
    public static LootChest ChestPerkUnlockGuestAbtract(string tablePlacementId) =>
        new(SpecType.Perk_Guest_Unlock_Abstract, default, tablePlacementId);
    public static LootChest ChestPerkMajor(string perkId) => new(SpecType.Perk_Major, default, perkId);
    public static LootChest ChestPerkUnlockStaff(string staffTemplateId) => new(SpecType.Perk_Staff_Unlock, default, staffTemplateId);
    /// <summary>
    /// prop1 holds the title key here and may be null; the crop it applies to is the ID.
    /// </summary>
    public static LootChest ChestPerkCropSpeed(string cropTemplateId, IdleNum amount, string? titleKey) =>
        new(SpecType.Perk_Crop_HarvestSpd, amount, cropTemplateId) { prop1 = titleKey };
    public static LootChest ChestPerkCropValue(string cropTemplateId, IdleNum amount, string? titleKey) =>
        new(SpecType.Perk_Crop_Value, amount, cropTemplateId) { prop1 = titleKey };
    /// <summary>
    /// Stores its number as the count, whereas ChestAddGardenerCount puts its delta in dropLvl. The
    /// two kinds can't be read in the same way.
    /// </summary>
    public static LootChest ChestPerkGardener(string cropTemplateId, int count) =>
        new(SpecType.Perk_Gardener, new IdleNum(count), cropTemplateId);
    public static LootChest ChestPerkMaxCoins(int count) => new(SpecType.Perk_MaxCoins, default) { dropLvl = count };
    public static LootChest ChestPerkUnlockGuest(string tablePlacementId, int count) =>
        new(SpecType.Perk_Guest_Unlock, default, tablePlacementId) { dropLvl = count };
    /// <summary>
    /// The level goes to dropLvl and the count stays at its default. UIChestInfoCount handles this
    /// kind first and shows the loot name in place of a number.
    /// </summary>
    public static LootChest ChestPerkSharedPerma(string perkId, int lvl) =>
        new(SpecType.Perk_Shared_Perma, default, perkId) { dropLvl = lvl };
    /// <summary>
    /// Counts as one, although it takes no argument, so code that tests for a positive count finds
    /// it, unlike ChestStaffPerkFly with its zero.
    /// </summary>
    public static LootChest ChestPerkAdsNoHibernate() => new(SpecType.Perk_AdNoHibernate, IdleNum.one);
    /// <summary>
    /// The first argument goes to dropLvl and the second is the count: 3 times with an amount of 5
    /// gives dropLvl 3 and count 5.
    /// </summary>
    public static LootChest ChestStaffHiddenGem(int times, IdleNum amount) => new(SpecType.StaffPerkGem, amount) { dropLvl = times };
    public static LootChest ChestStaffLTEFLoorProfitMul(int floorIndex, IdleNum mul) =>
        new(SpecType.StaffLTEFloorProfitMul, mul) { dropLvl = floorIndex };
    /// <summary>
    /// The five factories for worker types store the category by name in prop1 and set no ID. A
    /// reader has to compare that text with the enum name, so renaming a category affects all five
    /// kinds.
    /// </summary>
    public static LootChest ChestWorkerTypePerfectTipChance(IdleNum amount, StaffCategory category) =>
        new(SpecType.WorkerTypePerfectTipChance, amount) { prop1 = category.ToString() };
    public static LootChest ChestWorkerTypeGoodTipChance(IdleNum amount, StaffCategory category) =>
        new(SpecType.WorkerTypeGoodTipChance, amount) { prop1 = category.ToString() };
    public static LootChest ChestWorkerTypeInstantChance(IdleNum amount, StaffCategory category) =>
        new(SpecType.WorkerTypeInstantChance, amount) { prop1 = category.ToString() };
    public static LootChest ChestWorkerTypePrimaryMvSpd(IdleNum amount, StaffCategory category) =>
        new(SpecType.WorkerTypePrimaryMvSpd, amount) { prop1 = category.ToString() };
    public static LootChest ChestWorkerTypeSecondaryMvSpd(IdleNum amount, StaffCategory category) =>
        new(SpecType.WorkerTypeSecondaryMvSpd, amount) { prop1 = category.ToString() };
    public static LootChest ChestOutfitPlantProfitMul(string cropTemplateId, IdleNum amount) =>
        new(SpecType.PlantProfitMul, amount, cropTemplateId);
    /// <summary>
    /// The three gardener factories name one gardener through the ID, in contrast to those for
    /// worker types, which name a whole category through prop1.
    /// </summary>
    public static LootChest ChestOutfitGardenerGoodTipChance(string gardenerTemplateId, IdleNum amount) =>
        new(SpecType.GardenerGoodTipChance, amount, gardenerTemplateId);
    public static LootChest ChestOutfitGardenerPrimaryMvSpd(string gardenerTemplateId, IdleNum amount) =>
        new(SpecType.GardenerPrimaryMvSpd, amount, gardenerTemplateId);
    public static LootChest ChestOutfitGardenerSecondaryMvSpd(string gardenerTemplateId, IdleNum amount) =>
        new(SpecType.GardenerSecondaryMvSpd, amount, gardenerTemplateId);
    /// <summary>
    /// In the three factories by chapter, dropLvl says which chapter the bonus belongs to and the
    /// count says how large it is. Adding up dropLvl across such chests would be meaningless.
    /// </summary>
    public static LootChest ChestOutfitAvatarPrimaryMvSpdByChap(int chapter, IdleNum amount) =>
        new(SpecType.AvatarPrimaryMvSpdByChap, amount) { dropLvl = chapter };
    public static LootChest ChestOutfitAvatarSecondaryMvSpdByChap(int chapter, IdleNum amount) =>
        new(SpecType.AvatarSecondaryMvSpdByChap, amount) { dropLvl = chapter };
    public static LootChest ChestOutfitAvatarGoodTipChanceByChap(int chapter, IdleNum amount) =>
        new(SpecType.AvatarGoodTipChanceByChap, amount) { dropLvl = chapter };
    /// <summary>
    /// dropLvl carries the instance ID and no level, so it must stay wide enough for a long. The
    /// template ID alone can't tell two pieces of the same gear apart.
    /// </summary>
    public static LootChest ChestGearInstance(long gid, string gearTemplateId) =>
        new(SpecType.GearInstance, default, gearTemplateId) { dropLvl = gid };
    public static LootChest ChestGearBlueprintInstance(long gid, string gearTemplateId) =>
        new(SpecType.GearBlueprintInstance, default, gearTemplateId) { dropLvl = gid };
    public static LootChest ChestHouseDecor(string houseDecorTemplateId, int count) =>
        new(SpecType.HouseDecor, new IdleNum(count), houseDecorTemplateId);
    public static LootChest ChestOutfitShard(string outfitTemplateId, int count) =>
        new(SpecType.OutfitShard, new IdleNum(count), outfitTemplateId);
    /// <summary>
    /// Turns the rarity into its enum name and hands over to the string overload, so both build the
    /// same chest for the same rarity.
    /// </summary>
    public static LootChest ChestOutfitShardByRarity(GearRarity rarity, float weight) =>
        ChestOutfitShardByRarity(rarity.ToString(), weight);
    /// <summary>
    /// The text is stored as it is, so it has to be spelled like the enum name to equal what the
    /// other overload produces. The count slot holds a weight, which may be a fraction.
    /// </summary>
    public static LootChest ChestOutfitShardByRarity(string rarity, float weight) =>
        new(SpecType.OutfitShardByRarity, new IdleNum(weight), rarity);
    public static LootChest ChestHouseDecorByTag(HouseDecorTags tag, float weight) =>
        new(SpecType.HouseDecorByTag, new IdleNum(weight), tag.ToString());
    /// <summary>
    /// Also has the rarity name as its ID, but the count is a whole number and not a weight, hence
    /// the separate SpecType.
    /// </summary>
    public static LootChest ChestOutfitShardRarityCount(GearRarity rarity, int count) =>
        new(SpecType.OutfitShardRarityCount, new IdleNum(count), rarity.ToString());
    public static LootChest ChestSkin(string skinTemplateId, string eventType) =>
        new(SpecType.Skin, default, skinTemplateId) { prop1 = eventType };
    /// <summary>
    /// The count is fixed at one, so a reward of three equal items takes three chests.
    /// </summary>
    public static LootChest ChestMergeItem(string mergeItemTemplateId) => new(SpecType.MergeBoardItem, IdleNum.one, mergeItemTemplateId);

    /// <summary>
    /// The invariant culture keeps the text independent of the device's language settings, so that
    /// -1 becomes "-1" everywhere and can be parsed or compared reliably.
    /// </summary>
    private static string Text(int number) => number.ToString(System.Globalization.CultureInfo.InvariantCulture);
}
