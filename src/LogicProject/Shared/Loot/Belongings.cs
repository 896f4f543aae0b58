namespace Tolvane.Merrowdale.Model;

/// <summary>Counts how much the player has of a resource or item, no matter which feature stores it.</summary>
internal static class Belongings
{
    private static readonly Dictionary<SpecType, Func<BaseGame, LootChest, int>> kept = new()
    {
        [SpecType.HouseDecor] = static (game, chest) => chest.dropType == null
            ? 0
            : game.houseManager.GetHouseDecorOwnedCount(chest.dropType),
        [SpecType.OutfitShard] = static (game, chest) => chest.dropType == null
            ? game.outfitManager.outfits.Values.Sum(static o => o.shards)
            : game.outfitManager.GetShardCount(chest.dropType),
        [SpecType.GearInstance] = static (game, chest) => chest.dropType == null
            ? game.gearManager.gearsByType.Values.Sum(static l => l.Count)
            : game.gearManager.GetGearsByTemplateId(chest.dropType).Count,
        [SpecType.GearBlueprintInstance] = static (game, chest) =>
            game.gearManager.blueprintsByType.Values.Sum(l =>
                l.Values.Count(b => chest.dropType == null || b.templateId == chest.dropType)),
        [SpecType.PetFood] = static (game, _) => Pets.PetRaising.Biscuits(game),
        [SpecType.MergeEnergy] = static (game, _) => game.mergeEventManager.GetEnergy(),
        [SpecType.BattlePassPts] = static (game, _) => game.battlePassManager.GetBattlePassPoints(isCheckSeasonActive: true),
        [SpecType.RacePoints] = static (game, _) => RacePoints(game),
    };

    internal static IdleNum Count(BaseGame game, LootChest chest) =>
        Conditions.Has(chest.specType) ? new IdleNum(Conditions.Reached(game, chest))
        : kept.TryGetValue(chest.specType, out Func<BaseGame, LootChest, int>? count) ? new IdleNum(count(game, chest))
        : PurseOf(game, chest.specType).GetResourceCount(chest.specType);

    /// <summary>Returns how much the player still lacks for a price. Amounts below 1000 are rounded up to a whole number.</summary>
    internal static IdleNum Missing(IdleNum price, IdleNum purse)
    {
        IdleNum missing = price - purse;
        return missing < IdleNum.one_thousand ? new IdleNum(Math.Ceiling(missing.Standard())) : missing;
    }

    /// <summary>
    /// Returns the game mode that stores a resource. This is the given one, except for gold in the yard, which the garden stores.
    /// </summary>
    private static BaseGame PurseOf(BaseGame game, SpecType kind) =>
        game is YardGame && kind == SpecType.Gold ? Core.GameModes.instance?.gardenGame ?? game : game;

    /// <summary>
    /// The player's points in the running race, from the leaderboard. Until the backend has sent the player's entry, returns only the
    /// points that the backend hasn't counted yet.
    /// </summary>
    private static int RacePoints(BaseGame game) => Race.Races.Running(game) is not { } race ? 0
        : Race.Races.Standing(game, race.id) is { } entries && Race.Races.Place(game, entries) is >= 0 and var place
        ? (int)entries[place].score
        : game.liveEventManager.GetRacePtsDelta();
}
