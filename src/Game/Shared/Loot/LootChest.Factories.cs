namespace Tolvane.Merrowdale.Loot;

/// <summary>One way to make each kind, so that everybody agrees which field means what.</summary>
public partial class LootChest
{
    // A count and nothing else.

    public static LootChest ChestHeart(IdleNum count) => new(SpecType.Heart, count);
    public static LootChest ChestHoney(IdleNum count) => new(SpecType.Honey, count);
    public static LootChest ChestGold(IdleNum count) => new(SpecType.Gold, count);
    public static LootChest ChestPaymentMul(IdleNum count) => new(SpecType.PaymentMul, count);
    public static LootChest ChestGems(int count) => new(SpecType.Gems, new IdleNum(count));
    public static LootChest ChestHoney(int count) => new(SpecType.Honey, new IdleNum(count));
    public static LootChest ChestSkipAdTix(int count) => new(SpecType.SkipAdTix, new IdleNum(count));
    public static LootChest ChestLootBoxKeySmall(int count) => new(SpecType.LootboxKeySmall, new IdleNum(count));
    public static LootChest ChestLootBoxKeyMid(int count) => new(SpecType.LootboxKeyMid, new IdleNum(count));
    public static LootChest ChestGoldTokenMid(int count) => new(SpecType.GoldTokenMid, new IdleNum(count));
    public static LootChest ChestLootboxKeyOutfitSmall(int count) => new(SpecType.OutfitLootKeySmall, new IdleNum(count));
    public static LootChest ChestLootboxKeyOutfitLarge(int count) => new(SpecType.OutfitLootKeyLarge, new IdleNum(count));
    public static LootChest ChestOutfitLootKeyGuaranteed(int count) => new(SpecType.OutfitLootKeyGuaranteed, new IdleNum(count));
    public static LootChest ChestMergeEnergy(int count) => new(SpecType.MergeEnergy, new IdleNum(count));
    public static LootChest ChestMergeCoinsMagicSchool(int count) => new(SpecType.MergeCoinMagicSchool, new IdleNum(count));
    public static LootChest ChestBattlePassPts(int count) => new(SpecType.BattlePassPts, new IdleNum(count));
    public static LootChest ChestPetFood(int count) => new(SpecType.PetFood, new IdleNum(count));
    public static LootChest ChestLootbox(string lootboxId, int count) => new(SpecType.Lootbox, new IdleNum(count), lootboxId);
    public static LootChest ChestIAPProduct(string iosProductId, string androidProductId) => new(SpecType.IAP_PRODUCT, default) { prop1 = iosProductId, prop2 = androidProductId };
    public static LootChest ChestUpgradeDecorSlot(string decorSlotId, int newTier) => new(SpecType.Upgrade_Decor_Slot, default, decorSlotId) { dropLvl = newTier };
    public static LootChest ChestChooseGardener(string floorId, string staffTemplateId) => new(SpecType.Choose_Gardener, default, staffTemplateId) { prop1 = floorId };
    public static LootChest ChestAllFloorLvl(int lvl) => new(SpecType.AllFloorLvl, default) { dropLvl = lvl };
    public static LootChest ChestAddGardenerCount(string floorId, int delta) => new(SpecType.Add_Gardener_Count, default, floorId) { dropLvl = delta };
    public static LootChest ChestChapCompletionRate(int mainChap, int subChap) => new(SpecType.ChapCompletionRate, default) { prop1 = Text(mainChap), prop2 = Text(subChap) };
    public static LootChest ChestTotalCropLevel(int total) => new(SpecType.TotalCropLevel, default) { dropLvl = total };
    public static LootChest ChestPerkUnlockStaffAbstract() => new(SpecType.Perk_Staff_Unlock_Abstract, default) { dropLvl = 1 };
    public static LootChest ChestPerkUnlockGuest(string tablePlacementId, int count) => new(SpecType.Perk_Guest_Unlock, default, tablePlacementId) { dropLvl = count };
    public static LootChest ChestPerkSharedPerma(string perkId, int lvl) => new(SpecType.Perk_Shared_Perma, default, perkId) { dropLvl = lvl };
    public static LootChest ChestStaffLTEFLoorProfitMul(int floorIndex, IdleNum mul) => new(SpecType.StaffLTEFloorProfitMul, mul) { dropLvl = floorIndex };
    public static LootChest ChestGearInstance(long gid, string gearTemplateId) => new(SpecType.GearInstance, default, gearTemplateId) { dropLvl = gid };
    public static LootChest ChestGearBlueprintInstance(long gid, string gearTemplateId) => new(SpecType.GearBlueprintInstance, default, gearTemplateId) { dropLvl = gid };
    public static LootChest ChestHouseDecor(string houseDecorTemplateId, int count) => new(SpecType.HouseDecor, new IdleNum(count), houseDecorTemplateId);
    public static LootChest ChestOutfitShard(string outfitTemplateId, int count) => new(SpecType.OutfitShard, new IdleNum(count), outfitTemplateId);
    public static LootChest ChestSkin(string skinTemplateId, string eventType) => new(SpecType.Skin, default, skinTemplateId) { prop1 = eventType };
    public static LootChest ChestMergeItem(string mergeItemTemplateId) => new(SpecType.MergeBoardItem, IdleNum.one, mergeItemTemplateId);

    private static string Text(int number) => number.ToString(System.Globalization.CultureInfo.InvariantCulture);
}
