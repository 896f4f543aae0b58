/*
 * Turns the cause of a resource change into the text that analytics receives. The one-argument
 * ToWire reads that text from an array built once from the enum, in which an old name takes
 * precedence over the member's own name. The two-argument ToWire starts from the same text,
 * appends a context and keeps the joined string in a dictionary for the next call. Both tables are
 * static and shared by all callers.
 */
namespace Tolvane.Analytics;

/// <summary>Where a change of resources comes from. Analytics stores the numbers and names, so add new members at the end.</summary>
public enum AnalyticsSource
{
    /// <summary>
    /// Values follow from position: Unknown is 0 and therefore the default of an unset field,
    /// Quest_Claim is 1, Lootbox_Open is 7. Inserting or removing a member shifts the number of
    /// every member after it.
    /// </summary>
    Unknown, Quest_Claim, BattlePass_FreeTier, BattlePass_PremTier, BattlePass_TierUp, BattlePass_FinalReward, BattlePass_TierUnlock,
    Lootbox_Open,
    Lootbox_GuaranteedReward, RaceBox_Open, RaceClaim_Reward, PromoCode_Reward, Afk_Base, Afk_AdX2, Afk_GemX3, Pet_MinigameReward,
    Pet_Evolve,
    Pet_BearClaim, Pet_EvolveReroll, Pet_EvolveColor, Pet_EvolveStyle, Pet_FloorCrate, Pet_TowerDefuse, Challenge_SubmitReward,
    Challenge_VoteReward,
    Challenge_PlacementReward, Challenge_GachaPurchase, Festival_MinigameReward, Festival_DecorUnlock, Festival_BearClaim,
    Festival_CookieCrackerContinue, Festival_CookieCrackerMul, Merge_OrderReward, Merge_LootDrop, Merge_SellItem, Merge_ResetGenerator,
    Merge_Evolve,
    Merge_UnlockBubble, Prestige_Garden, Prestige_Yard, Store_IAP, Store_Endless, Store_DecorSeries, Store_Special, Bear_MamaHoneyGrant,
    Bear_HoneyHarvestObsolete, Investor_Payout, Investor_GemClaim, Investor_AdBoostMvSpd, Investor_AdBoostHarvestSpd, Partner_Payout,
    Floor_ChosenGardener, Floor_LvlUp, Floor_LvlUpBasic, Floor_ChooseGardener, Story_BeatReward, SkipItPass_Reward, Catalog_Reward,
    Catalog_Unlock,
    HouseRequest_Reward, HouseDecor_Unlock, Crop_Unlock, Crop_LvlUp, Table_Unlock, Heart_LvlUp, Avatar_InviteNeighbor, Tutorial_PetFreebie,
    Tutorial_HouseIntro, Item_FloatingDrop, Decor_SpillOver, Decor_Purchase, Cheat, Cheat_Panel, Generic_Spend, StartGrant,
    DailyStreak_Repair,
    DecorShop_Unlock, DecorShopGuest_Open, DecorShopGetMore_Open,
}

/// <summary>
/// A member without an entry in oldNames is sent under its C# name, so renaming such a member also
/// needs an entry with its previous name. Merge_SellItem, for example, is sent as Merge_BoardDrop.
/// </summary>
public static class AnalyticsSourceExtension
{
    /// <summary>Names under which members were first sent. Members that were renamed later are still sent under these names.</summary>
    private static readonly Dictionary<AnalyticsSource, string> oldNames = new()
    {
        [AnalyticsSource.Unknown] = "",
        [AnalyticsSource.BattlePass_TierUnlock] = "BattlePassUnlockTier",
        [AnalyticsSource.Lootbox_Open] = "OpenLootBox",
        [AnalyticsSource.Afk_GemX3] = "AFK_Reward",
        [AnalyticsSource.Pet_EvolveReroll] = "PetEvolveReroll",
        [AnalyticsSource.Pet_EvolveColor] = "PetEvo_Color",
        [AnalyticsSource.Pet_EvolveStyle] = "PetEvo_Style",
        [AnalyticsSource.Pet_FloorCrate] = "PetFloorCrate",
        [AnalyticsSource.Pet_TowerDefuse] = "PetTowerDefuse",
        [AnalyticsSource.Challenge_GachaPurchase] = "ChallengeHouseGacha",
        [AnalyticsSource.Festival_CookieCrackerContinue] = "CookieCrackerContinue",
        [AnalyticsSource.Festival_CookieCrackerMul] = "CookieCrackerReward",
        [AnalyticsSource.Merge_SellItem] = "Merge_BoardDrop",
        [AnalyticsSource.Merge_Evolve] = "MergeEventEvolve",
        [AnalyticsSource.Store_Endless] = "EndlessOffer",
        [AnalyticsSource.Store_DecorSeries] = "DecorSeries",
        [AnalyticsSource.Store_Special] = "TolStore",
        [AnalyticsSource.Bear_MamaHoneyGrant] = "GrantMamaBearHoney",
        [AnalyticsSource.Bear_HoneyHarvestObsolete] = "harvestRawHoneyObselete",
        [AnalyticsSource.Investor_GemClaim] = "Investor",
        [AnalyticsSource.Investor_AdBoostMvSpd] = "AdBoostMvSpd",
        [AnalyticsSource.Investor_AdBoostHarvestSpd] = "GemHarvestSpd",
        [AnalyticsSource.Floor_LvlUp] = "FloorLvlUp",
        [AnalyticsSource.Floor_LvlUpBasic] = "FloorLvl",
        [AnalyticsSource.Floor_ChooseGardener] = "ChooseGardener",
        [AnalyticsSource.Catalog_Unlock] = "HouseCatalog",
        [AnalyticsSource.HouseDecor_Unlock] = "HouseDecorUnlock",
        [AnalyticsSource.Heart_LvlUp] = "HeartLvl",
        [AnalyticsSource.Avatar_InviteNeighbor] = "InvNeighbor",
        [AnalyticsSource.Tutorial_HouseIntro] = "HouseIntro",
        [AnalyticsSource.Cheat_Panel] = "cheats",
        [AnalyticsSource.DecorShop_Unlock] = "DecorShopUnlock",
    };

    /// <summary>
    /// Static fields are initialized in textual order, so this must stay below oldNames. GetValues
    /// sorts by value and the members run from 0 without gaps, so index equals value: wireNames[7]
    /// is "OpenLootBox" for Lootbox_Open. A gap or a duplicate value would break that match. The
    /// empty name of Unknown survives, because ?? replaces only null.
    /// </summary>
    private static readonly string[] wireNames = [.. Enum.GetValues<AnalyticsSource>()
        .Select(static source => oldNames.GetValueOrDefault(source) ?? source.ToString())];
    /// <summary>
    /// Filled on demand without a lock, so calls must not overlap on several threads. Entries stay
    /// until the process ends, one for each distinct pair.
    /// </summary>
    private static readonly Dictionary<(AnalyticsSource, string), string> joinedNames = [];

    /// <summary>
    /// The cast to uint turns a negative value into a huge one, so one comparison rejects both
    /// ends. A value without a member gives its digits, such as "500", instead of an exception.
    /// </summary>
    public static string ToWire(this AnalyticsSource source) =>
        (uint)source < (uint)wireNames.Length ? wireNames[(int)source] : source.ToString();

    /// <summary>
    /// Returns the name of a source with a context appended. The names are cached, because this is called for every coin.
    /// </summary>
    public static string ToWire(this AnalyticsSource source, string? secondaryContext)
    {
        if (string.IsNullOrEmpty(secondaryContext))
            return source.ToWire();
        // Unknown has an empty name, so joining would give "_abc" for the context "abc"; the
        // context is returned alone.
        if (source == AnalyticsSource.Unknown)
            return secondaryContext;
        // The string is built only the first time a pair occurs. Store_Endless with "3" gives
        // "EndlessOffer-3"; Quest_Claim with "3" gives "Quest_Claim_3".
        if (!joinedNames.TryGetValue((source, secondaryContext), out string? joined))
            joinedNames[(source, secondaryContext)] = joined =
                $"{source.ToWire()}{(source == AnalyticsSource.Store_Endless ? '-' : '_')}{secondaryContext}";
        return joined;
    }
}
