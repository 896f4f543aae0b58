using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Lootboxes;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// Grants rewards. A table contains the function that stores each kind of reward. An unknown kind causes an exception, so that mistakes in
/// the game's data are noticed.
/// </summary>
internal static class LootRouter
{
    internal delegate void Keeper(GardenGame game, LootChest chest, AnalyticsSource source, string context);

    private static readonly LootboxTemplate plainBox = new();

    private static readonly Dictionary<SpecType, Keeper> keepers = new()
    {
        [SpecType.GoldTokenSmall] = GrantSeconds,
        [SpecType.GoldTokenMid] = GrantSeconds,
        [SpecType.GoldTokenLarge] = GrantSeconds,
        [SpecType.HouseDecor] = GrantFurniture,
        [SpecType.PaymentMul] = static (game, chest, _, _) => Store.LastingGold.Begin(game, chest.dropCount),
        [SpecType.OutfitShard] = static (game, chest, _, _) =>
            LootboxRolls.GiveShards(game, chest.dropType!, IdleNumUtil.RoundToInt(chest.dropCount)),
        [SpecType.GearInstance] = static (game, chest, _, _) => game.CreateNewGear(chest.dropType!),
        [SpecType.GearBlueprintInstance] = static (game, chest, _, _) => game.CreateNewBlueprint(chest.dropType!),
        [SpecType.Lootbox] = static (game, chest, _, _) =>
            LootboxRolls.OpenLootboxOnly(game, LootboxTemplate.GetLootboxTemplateById(chest.dropType)!,
                IdleNumUtil.RoundToInt(chest.dropCount)),
        [SpecType.BattlePassPts] = static (game, chest, _, context) =>
            game.BattlePassModifyPoints(IdleNumUtil.RoundToInt(chest.dropCount), context),
        [SpecType.BattlePass] = static (game, chest, _, _) =>
            Season.SeasonPass.Grant(game, (int)Math.Max(chest.dropLvl, IdleNumUtil.RoundToInt(chest.dropCount))),
        [SpecType.MergeEnergy] = static (game, chest, _, _) => game.mergeEventManager.ModifyEnergy(IdleNumUtil.RoundToInt(chest.dropCount)),
        [SpecType.MergeBoardItem] = static (game, chest, _, _) => game.mergeEventManager.QueueAddItem(chest.dropType!),
        [SpecType.PetFood] = static (game, chest, source, context) =>
            game.petEventManager.ModPetFood(IdleNumUtil.RoundToInt(chest.dropCount), source, context),
        [SpecType.Skin] = static (game, chest, _, _) => Festival.Skins.PutOn(game, chest.dropType!),
        [SpecType.Perk_Shared_Perma] = static (game, chest, _, _) =>
            game.UpdateMetaPerk(chest.dropType!, PerkStatus.Unlocked, (int)chest.dropLvl),
        [SpecType.RacePoints] = static (game, chest, _, _) => Race.RacePoints.Give(game, IdleNumUtil.RoundToInt(chest.dropCount)),
        [SpecType.Choose_Gardener] = static (_, chest, _, _) => GardenersAtWork.Hire(InGarden, chest.prop1!, chest.dropType!),
        [SpecType.Add_Gardener_Count] = static (game, chest, _, _) => AddGardeners(game, chest.dropType!, (int)chest.dropLvl),
        [SpecType.Unlock_Decor] = static (_, chest, _, _) => Yards.GivenPlaces.Put(chest.prop1!, chest.dropType!),
        [SpecType.Unlock_Decor_Slot] = static (_, chest, _, _) => Yards.GivenPlaces.Raise(chest.dropType!, 0),
        [SpecType.Upgrade_Decor_Slot] = static (_, chest, _, _) => Yards.GivenPlaces.Raise(chest.dropType!, (int)chest.dropLvl),
        [SpecType.Gear_Common] = Draw,
        [SpecType.Gear_Rare] = Draw,
        [SpecType.Gear_Epic] = Draw,
        [SpecType.Gear_Legendary_Blueprint] = Draw,
        [SpecType.OutfitShardByRarity] = Draw,
        [SpecType.OutfitShardRarityCount] = Draw,
        [SpecType.HouseDecorByTag] = Draw,
        // There is nothing to store: while the player has the pass, this gardener is always offered for new floors.
        [SpecType.BattlePassStaff] = static (_, _, _, _) => { },
    };

    internal static bool CanKeep(SpecType kind) => keepers.ContainsKey(kind) || SpecTypeExt.IsResource(kind);

    internal static void Grant(GardenGame game, LootChest chest, AnalyticsSource source, string context)
    {
        if (keepers.TryGetValue(chest.specType, out Keeper? keeper))
            keeper(game, chest, source, context);
        else if (SpecTypeExt.IsResource(chest.specType))
            game.ModifyResourceCount(chest.specType, chest.dropCount, source, context);
        else
            throw new ArgumentException($"[LootRouter] Nobody keeps {chest}");
    }

    private static GardenLogicContext InGarden => Core.GameModes.instance!.gardenGameAI.context;

    private static void AddGardeners(GardenGame game, string floorId, int count)
    {
        for (int i = 0; i < count; i++)
            GardenersAtWork.AddOne(InGarden, game.floorManager.GetOrAddFloor(floorId));
    }

    /// <summary>Adds pieces to the player's stock. The first piece of a kind also brings its hearts.</summary>
    private static void GrantFurniture(GardenGame game, LootChest chest, AnalyticsSource source, string context)
    {
        int hearts = game.GetHouseDecorUnlockHearts(chest.dropType!);
        game.ModifyHouseDecorOwnedCount?.Invoke(chest.dropType!, PiecesOf(chest));
        if (hearts > 0)
            game.ModifyResourceCount(SpecType.Heart, new IdleNum(hearts), source, context);
    }

    /// <summary>
    /// The hearts that a reward has brought besides itself, to show them. Call this right after granting it: furniture brings hearts if the
    /// player has no more pieces of its kind than it contained.
    /// </summary>
    internal static int HeartsWith(BaseGame game, LootChest granted) =>
        granted.specType == SpecType.HouseDecor && game.houseManager.GetHouseDecorOwnedCount(granted.dropType!) == PiecesOf(granted)
            ? HouseDecorTemplate.GetById(granted.dropType)!.unlockHeart
            : 0;

    private static int PiecesOf(LootChest furniture) => Math.Max(1, IdleNumUtil.RoundToInt(furniture.dropCount));

    /// <summary>Grants a reward that names only a kind or rarity: picks the item at random, as in a loot box.</summary>
    private static void Draw(GardenGame game, LootChest chest, AnalyticsSource source, string context)
    {
        int times = chest.specType == SpecType.OutfitShardRarityCount ? 1 : Math.Max(1, IdleNumUtil.RoundToInt(chest.dropCount));
        for (int i = 0; i < times; i++)
            LootboxRolls.Grant(game, plainBox, chest);
    }

    /// <summary>How many seconds of income a gold token is worth; 0 for any other kind of reward.</summary>
    internal static double SecondsIn(SpecType token) => token switch
    {
        SpecType.GoldTokenSmall => 5 * 60,
        SpecType.GoldTokenMid => 20 * 60,
        SpecType.GoldTokenLarge => 60 * 60,
        _ => 0,
    };

    /// <summary>The gold that the garden earns in the given time. If it earns nothing yet, the price of the next floor instead.</summary>
    internal static IdleNum GoldFor(GardenGame game, double sec)
    {
        IdleNum gold = GardenIncome.Of(game).Rate * sec;
        return gold.isZero && Array.Find(game.Template.cropFloorDefs, def => !game.IsFloorUnlocked(def.defId)) is { } next
            ? game.GetFloorUnlockCost(next.defId)
            : gold;
    }

    private static void GrantSeconds(GardenGame game, LootChest chest, AnalyticsSource source, string context) =>
        game.ModifyResourceCount(SpecType.Gold, GoldFor(game, SecondsIn(chest.specType) * chest.dropCount.Standard()), source, context);
}
