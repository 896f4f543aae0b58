using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Festival;
using Tolvane.Merrowdale.Merge;
using Tolvane.Merrowdale.Pets;
using Tolvane.Merrowdale.Race;
using Tolvane.Merrowdale.Season;
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.Endings;

/// <summary>
/// Collects the rewards that features still hold for the player when a garden or an event ends, since they would be lost with it. Taking a
/// reward removes it from its feature, so that it isn't paid twice.
/// </summary>
internal static class UnclaimedRewards
{
    /// <summary>Paid in the next garden, together with the other rewards.</summary>
    internal static IEnumerable<LootChest> ByGarden(GardenGame game) => QuestAISubControllerExt.TakeDone(game, game.questManager);

    internal static IEnumerable<LootChest> ByYard(YardGame game) => HoneyPots.TakeAll(game);

    internal static IEnumerable<LootChest> ByRace(GardenGame game) => [.. RaceResult.Take(game), .. EventGarden.TakeOwed(game)];

    internal static IEnumerable<LootChest> BySeason(GardenGame game) => SeasonPass.TakeAll(game);

    /// <summary>
    /// The tokens are paid as such if they can still buy something; otherwise they are exchanged for gems, with those that the player has
    /// left.
    /// </summary>
    internal static IEnumerable<LootChest> ByFestival(HouseGame game)
    {
        int tokens = CookieGame.TakeTray(game) + FestivalBear.TakeBasket(game);
        if (!Festivals.CanBuySomething(game, tokens))
            tokens += Festivals.TakePurse(game);
        return tokens > 0 ? [Festivals.Worth(game, tokens)] : [];
    }

    /// <summary>The tokens that the player didn't spend in the last chance either.</summary>
    internal static IEnumerable<LootChest> PurseOfFestival(HouseGame game) =>
        Festivals.TakePurse(game) is > 0 and var tokens ? [Festivals.Change(tokens)] : [];

    internal static IEnumerable<LootChest> BySchool(HouseGame game) => MergeItemActions.TakePresents(game);

    /// <summary>Hands in a room that was ready in time. Its reward comes later, with the backend's answer.</summary>
    internal static IEnumerable<LootChest> ByTask(HouseGame game)
    {
        ChallengeHouseAISubControllerExt.HandInLate(game);
        return [];
    }

    internal static IEnumerable<LootChest> ByPet(GardenGame game) => [.. PetTower.TakeLoad(game), .. PetGranny.TakePlates(game)];

    /// <summary>Adds up the rewards of each kind.</summary>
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
