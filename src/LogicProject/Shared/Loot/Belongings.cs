namespace Tolvane.Merrowdale.Model;

/// <summary>How much of a reward or price the player has, whichever feature keeps it.</summary>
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

    /// <summary>How much is missing for a price. Amounts below 1000 are rounded up.</summary>
    internal static IdleNum Missing(IdleNum price, IdleNum purse)
    {
        IdleNum missing = price - purse;
        return missing < IdleNum.one_thousand ? new IdleNum(Math.Ceiling(missing.Standard())) : missing;
    }

    /// <summary>The yard has no gold of its own: it uses the garden's.</summary>
    private static BaseGame PurseOf(BaseGame game, SpecType kind) =>
        game is YardGame && kind == SpecType.Gold ? Core.GameModes.instance?.gardenGame ?? game : game;

    /// <summary>
    /// The player's score in the running race; before the backend's first answer, only the points that it hasn't counted yet.
    /// </summary>
    private static int RacePoints(BaseGame game) => Race.Races.Running(game) is not { } race ? 0
        : Race.Races.Standing(game, race.id) is { } entries && Race.Races.Place(game, entries) is >= 0 and var place
        ? (int)entries[place].score
        : game.liveEventManager.GetRacePtsDelta();
}
