using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Festival;
using Tolvane.Merrowdale.Merge;
using Tolvane.Merrowdale.Pets;
using Tolvane.Merrowdale.Race;
using Tolvane.Merrowdale.Season;
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.Endings;

/// <summary>
/// What would be lost now? A feature that keeps something for the player, and loses it when something else ends, is named here. Whoever
/// is asked gives it out of their hands, so that nothing is paid twice.
/// </summary>
internal static class Owed
{
    /// <summary>Goes along to the next garden with the other rewards.</summary>
    internal static IEnumerable<LootChest> ByGarden(GardenGame game) => QuestAISubControllerExt.TakeDone(game, game.questManager);

    internal static IEnumerable<LootChest> ByYard(YardGame game) => HoneyPots.TakeAll(game);

    internal static IEnumerable<LootChest> ByRace(GardenGame game) => [.. RaceResult.Take(game), .. EventGarden.TakeOwed(game)];

    internal static IEnumerable<LootChest> BySeason(GardenGame game) => SeasonPass.TakeAll(game);

    /// <summary>What can still buy something goes into the purse; otherwise the purse goes with it.</summary>
    internal static IEnumerable<LootChest> ByFestival(HouseGame game)
    {
        int tokens = CookieGame.TakeTray(game) + FestivalBear.TakeBasket(game);
        if (!Festivals.CanBuySomething(game, tokens))
            tokens += Festivals.TakePurse(game);
        return tokens > 0 ? [Festivals.Worth(game, tokens)] : [];
    }

    /// <summary>What was not spent in the last chance either.</summary>
    internal static IEnumerable<LootChest> PurseOfFestival(HouseGame game) =>
        Festivals.TakePurse(game) is > 0 and var tokens ? [Festivals.Change(tokens)] : [];

    internal static IEnumerable<LootChest> BySchool(HouseGame game) => MergeDeeds.TakePresents(game);

    /// <summary>The thanks come when the room has arrived.</summary>
    internal static IEnumerable<LootChest> ByTask(HouseGame game)
    {
        ChallengeHouseAISubControllerExt.HandInLate(game);
        return [];
    }

    internal static IEnumerable<LootChest> ByPet(GardenGame game) => [.. PetTower.TakeLoad(game), .. PetGranny.TakePlates(game)];

    /// <summary>Each kind once, with all that there is of it.</summary>
    internal static LootChest[] Together(IEnumerable<LootChest> chests)
    {
        List<LootChest> all = [];
        foreach (LootChest chest in chests)
            if (all.Find(chest.IsSameType) is { } same)
                same.dropCount += chest.dropCount;
            else
                all.Add(new LootChest(chest));
        return [.. all];
    }
}
