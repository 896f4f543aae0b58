using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Lootboxes;

namespace Tolvane.Merrowdale.Model;

/// <summary>The one table of who keeps which reward. A kind without a row is a fault of the content, not a lost present.</summary>
internal static class LootRouter
{
    internal delegate void Keeper(GardenGame game, LootChest chest, AnalyticsSource source, string context);

    private static readonly Dictionary<SpecType, Keeper> keepers = new()
    {
        [SpecType.GoldTokenSmall] = static (game, chest, source, context) => GrantSeconds(game, chest, 5 * 60, source, context),
        [SpecType.GoldTokenMid] = static (game, chest, source, context) => GrantSeconds(game, chest, 20 * 60, source, context),
        [SpecType.GoldTokenLarge] = static (game, chest, source, context) => GrantSeconds(game, chest, 60 * 60, source, context),
        [SpecType.HouseDecor] = static (game, chest, _, _) => game.ModifyHouseDecorOwnedCount?.Invoke(chest.dropType!, IdleNumUtil.RoundToInt(chest.dropCount)),
        [SpecType.PaymentMul] = static (game, chest, _, _) => Store.LastingGold.Begin(game, chest.dropCount),
        [SpecType.OutfitShard] = static (game, chest, _, _) => LootboxRolls.GiveShards(game, chest.dropType!, IdleNumUtil.RoundToInt(chest.dropCount)),
        [SpecType.GearInstance] = static (game, chest, _, _) => game.CreateNewGear(chest.dropType!),
        [SpecType.GearBlueprintInstance] = static (game, chest, _, _) => game.CreateNewBlueprint(chest.dropType!),
        [SpecType.Lootbox] = static (game, chest, _, _) => LootboxRolls.OpenPresent(game, LootboxTemplate.GetLootboxTemplateById(chest.dropType)!, IdleNumUtil.RoundToInt(chest.dropCount)),
        [SpecType.BattlePassPts] = static (game, chest, _, context) => game.BattlePassModifyPoints(IdleNumUtil.RoundToInt(chest.dropCount), context),
        [SpecType.BattlePass] = static (game, chest, _, _) => Season.SeasonPass.Grant(game, (int)Math.Max(chest.dropLvl, IdleNumUtil.RoundToInt(chest.dropCount))),
        [SpecType.MergeEnergy] = static (game, chest, _, _) => game.mergeEventManager.ModifyEnergy(IdleNumUtil.RoundToInt(chest.dropCount)),
        [SpecType.MergeBoardItem] = static (game, chest, _, _) => game.mergeEventManager.QueueAddItem(chest.dropType!),
        [SpecType.PetFood] = static (game, chest, _, _) => game.petEventManager.ModPetFood(IdleNumUtil.RoundToInt(chest.dropCount)),
        [SpecType.Skin] = static (game, chest, _, _) => Festival.Skins.PutOn(game, chest.dropType!),
        [SpecType.Perk_Shared_Perma] = static (game, chest, _, _) => game.UpdateMetaPerk(chest.dropType!, PerkStatus.Unlocked, (int)chest.dropLvl),
        // Comes with the pass, and is asked for at the door of the next floor.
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

    private static void GrantSeconds(GardenGame game, LootChest chest, double sec, AnalyticsSource source, string context) =>
        game.ModifyResourceCount(SpecType.Gold, GardenIncome.Of(game).Rate * sec * chest.dropCount, source, context);
}
