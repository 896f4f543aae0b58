/*
 * Answers questions about a SpecType from the enum alone, without any state of a game, except for
 * GetPlayerOwnCount, which asks the game. Groups are tested by comparing a kind with marker
 * members of the enum, so its numeric order matters here. GetName tries a localisation key built
 * from the member's own name, then falls back to Effect, which also looks for parts of that name;
 * renaming a member can thus change the text that players see. Both sprite methods end in IconOf,
 * which reads the fixed table of icons.
 */
using Lantern;

namespace Tolvane.Merrowdale.Loot;

/// <summary>Classifies kinds of rewards and prices, and finds their names and icons.</summary>
public static class SpecTypeExt
{
    /// <summary>Sprites for kinds of rewards and prices. A kind without a sprite is shown by its name alone.</summary>
    private static readonly Dictionary<SpecType, string> icons = new()
    {
        [SpecType.Gold] = "hud/coin",
        [SpecType.Gems] = "hud/gem",
        [SpecType.Heart] = "hud/heart",
        [SpecType.Honey] = "hud/honey",
        [SpecType.RawHoney] = "hud/honey",
        [SpecType.WatchAd] = "items/tea",
        [SpecType.SkipAdTix] = "items/teabag",
        [SpecType.Voucher] = "items/voucher",
        [SpecType.LootboxKeySmall] = "items/key_small",
        [SpecType.LootboxKeyMid] = "items/key_mid",
        [SpecType.LootboxKeyLarge] = "items/key_large",
        [SpecType.OutfitLootKeySmall] = "items/button_small",
        [SpecType.OutfitLootKeyLarge] = "items/button_large",
        [SpecType.OutfitLootKeyGuaranteed] = "items/button_gold",
        [SpecType.GoldTokenSmall] = "items/gold_small",
        [SpecType.GoldTokenMid] = "items/gold_mid",
        [SpecType.GoldTokenLarge] = "items/gold_large",
        [SpecType.PaymentMul] = "hud/star",
        [SpecType.QuestCompleted] = "hud/quest",
        [SpecType.Choose_Gardener] = "hud/paw",
        [SpecType.Add_Gardener_Count] = "hud/paw",
        [SpecType.Perk_Gardener] = "hud/paw",
        [SpecType.Perk_Crop_Value] = "hud/star",
        [SpecType.Perk_Crop_HarvestSpd] = "items/shears",
        [SpecType.Perk_MvSpd] = "items/boot",
        [SpecType.Perk_MaxCoins] = "items/till",
        [SpecType.Lootbox] = "hud/gift",
        [SpecType.BattlePass] = "hud/season",
        [SpecType.BattlePassPts] = "hud/season",
        [SpecType.BattlePassStaff] = "hud/paw",
        [SpecType.PetFood] = "items/biscuit",
        [SpecType.FestValentine] = "festival/valentine",
        [SpecType.FestSpring] = "festival/spring",
        [SpecType.FestEaster] = "festival/easter",
        [SpecType.FestMothersDay] = "festival/mothersday",
        [SpecType.FestPride] = "festival/pride",
        [SpecType.FestSummer] = "festival/summer",
        [SpecType.FestSchool] = "festival/school",
        [SpecType.FestFall] = "festival/fall",
        [SpecType.FestSpooky] = "festival/spooky",
        [SpecType.FestLantern] = "festival/lantern",
        [SpecType.FestWinter] = "festival/winter",
        [SpecType.FestNewYear] = "festival/newyear",
        [SpecType.MergeEnergy] = "merge/spoon",
        [SpecType.MergeCoinMagicSchool] = "merge/coin",
    };

    /// <summary>
    /// The START and END members are markers and don't count as resources themselves, since both
    /// bounds are exclusive. A new kind of resource is recognised only if its value lies between
    /// the markers of one of these four ranges. Festival resources are one of them, so a kind that
    /// passes IsFestivalResource passes here too.
    /// </summary>
    public static bool IsResource(SpecType kind) => kind
        is > SpecType.SHARED_RESOURCE_START and < SpecType.SHARED_RESOURCE_END
        or > SpecType.FESTIVAL_RESOURCE_START and < SpecType.FESTIVAL_RESOURCE_END
        or > SpecType.INSTANCE_RESOURCE_START and < SpecType.INSTANCE_RESOURCE_END
        or > SpecType.MERGE_CURRENCY_START and < SpecType.MERGE_CURRENCY_END;

    /// <summary>
    /// Tests the second range of IsResource alone, again without its two markers.
    /// </summary>
    public static bool IsFestivalResource(SpecType kind) => kind is > SpecType.FESTIVAL_RESOURCE_START and < SpecType.FESTIVAL_RESOURCE_END;

    /// <summary>
    /// Compares with the three kinds one by one, so a new size of key must be added here. The
    /// OutfitLootKey kinds give false.
    /// </summary>
    public static bool IsLootBoxKey(SpecType kind) =>
        kind is SpecType.LootboxKeySmall or SpecType.LootboxKeyMid or SpecType.LootboxKeyLarge;

    /// <summary>Whether the kind is gear, clothes, or sewing patterns for them.</summary>
    public static bool IsEquipment(this SpecType kind) => kind
        is > SpecType.GEAR_RARITY_START and < SpecType.GEAR_RARITY_END
        or > SpecType.OUTFIT_RARITY_START and < SpecType.OUTFIT_RARITY_END
        or SpecType.GearInstance or SpecType.GearBlueprintInstance or SpecType.OutfitShard or SpecType.OutfitShardByRarity
        or SpecType.OutfitShardRarityCount;

    /// <summary>
    /// Narrower than IsEquipment, which starts with this same range: a kind that passes here passes
    /// there too, but outfits can pass only there.
    /// </summary>
    internal static bool IsGearRarity(SpecType kind) => kind is > SpecType.GEAR_RARITY_START and < SpecType.GEAR_RARITY_END;

    /// <summary>Returns the kind's name or, if it has none of its own, a more general name, such as that of its rarity.</summary>
    public static StringParamLoc GetName(this SpecType kind) =>
        new(TermTable.Find("Loot/" + kind) != null ? "Loot/" + kind : Effect(kind, kind.ToString()));

    /// <summary>
    /// Chooses a general key for a kind without a name of its own. The first matching arm wins, so
    /// exact kinds and ranges come before the searches in the name, and the order of those searches
    /// matters too. Perk_MvSpd contains both "Spd" and "Mv" and gives "Loot/QuickerFeet";
    /// Perk_Crop_HarvestSpd lacks "Mv", falls through to the next arm and gives
    /// "Loot/QuickerHarvest". The searches are case-sensitive. The last arm catches everything
    /// else, so the result is never null, but a new kind may be described as more gold.
    /// </summary>
    private static string Effect(SpecType kind, string name) => kind switch
    {
        SpecType.Gear_Common or SpecType.Outfit_Common => "Rarity/Common",
        SpecType.Gear_Rare or SpecType.Outfit_Rare => "Rarity/Rare",
        SpecType.Gear_Epic or SpecType.Outfit_Epic => "Rarity/Epic",
        SpecType.Gear_Legendary_Blueprint or SpecType.Outfit_Legendary => "Rarity/Legendary",
        SpecType.Outfit_Legendary_Featured => "Rarity/FeaturedLegendary",
        SpecType.OutfitShardByRarity or SpecType.OutfitShardRarityCount => "Loot/OutfitShard",
        SpecType.HouseDecorByTag or SpecType.HouseDecorTagRequired => "Loot/HouseDecor",
        SpecType.BattlePass => "BattlePass/Title",
        SpecType.Perk_Gardener => "Loot/Add_Gardener_Count",
        SpecType.Perk_MaxCoins => "Loot/BiggerTill",
        SpecType.AllFloorLvl or SpecType.TotalCropLevel or SpecType.ChapCompletionRate => "Loot/Progress",
        SpecType.MergeBoardItem => "Loot/ForTheSchool",
        SpecType.BattlePassStaff or SpecType.Perk_Staff_Unlock or SpecType.Perk_Staff_Unlock_Abstract or SpecType.Perk_Guest_Unlock
            or SpecType.Perk_Guest_Unlock_Abstract => "Loot/Company",
        > SpecType.RUNTIME_RESOURCE_START and < SpecType.RUNTIME_RESOURCE_END => "Loot/SomethingNew",
        >= SpecType.PetEvoNameChange and <= SpecType.PetEvoVfx => "Loot/PetLook",
        _ when name.Contains("Spd", StringComparison.Ordinal) && name.Contains("Mv", StringComparison.Ordinal)
            || kind == SpecType.StaffPerkFly => "Loot/QuickerFeet",
        _ when name.Contains("HarvestSpd", StringComparison.Ordinal) || name.Contains("Instant", StringComparison.Ordinal) =>
            "Loot/QuickerHarvest",
        _ when name.Contains("Tip", StringComparison.Ordinal) => "Loot/MoreTips",
        _ when name.Contains("Gem", StringComparison.Ordinal) => "Loot/ChanceOfGems",
        _ => "Loot/MoreGold",
    };

    /// <summary>
    /// Returns null for a kind that isn't in the table. Several kinds share a path, such as Honey
    /// and RawHoney, so a path doesn't identify its kind.
    /// </summary>
    internal static string? IconOf(SpecType kind) => icons.GetValueOrDefault(kind);

    /// <summary>
    /// Wraps the path in a new asset on each call, or passes on the null of IconOf.
    /// </summary>
    public static TolAssetSprite? GetSpriteAsset(this SpecType kind) => IconOf(kind) is { } path ? new TolAssetSprite(path) : null;

    /// <summary>Returns the kind's icon, the same for all icon types. For large amounts, <see cref="Icons"/> has other sprites.</summary>
    internal static TolAssetSprite? GetSpriteAssetByIconType(this SpecType kind, ChestIconType iconType) => kind.GetSpriteAsset();

    /// <summary>
    /// The game counts by chest, so the kind is wrapped in one. That chest carries only the kind
    /// and an amount of one, so a dropType can't be taken into account here.
    /// </summary>
    public static IdleNum GetPlayerOwnCount(this SpecType kind, BaseGame game) => game.GetPlayerOwnCount(new LootChest(kind, IdleNum.one));
}
