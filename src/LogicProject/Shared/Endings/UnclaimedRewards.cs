using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Festival;
using Tolvane.Merrowdale.Merge;
using Tolvane.Merrowdale.Pets;
using Tolvane.Merrowdale.Race;
using Tolvane.Merrowdale.Season;
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.Endings;

/// <summary>
/// Collects the rewards that the player hasn't taken yet when a garden or an event ends, because they would be lost with it. A collected
/// reward is removed from its feature, so that it isn't paid twice.
/// </summary>
internal static class UnclaimedRewards
{
    /// <summary>The rewards left in a finished garden. They are granted in the next one, together with those for finishing it.</summary>
    internal static IEnumerable<LootChest> ByGarden(GardenGame game) => QuestAISubControllerExt.TakeDone(game, game.questManager);

    internal static IEnumerable<LootChest> ByYard(YardGame game) => HoneyPots.TakeAll(game);

    internal static IEnumerable<LootChest> ByRace(GardenGame game) => [.. RaceResult.Take(game), .. EventGarden.TakeOwed(game)];

    internal static IEnumerable<LootChest> ByEndlessOffer(GardenGame game) => EndlessOfferGardenAISubControllerExt.TakePresent(game);

    internal static IEnumerable<LootChest> BySeason(GardenGame game) => SeasonPass.TakeAll(game);

    /// <summary>
    /// Returns the festival's tokens that the player hasn't collected yet. If the player can't buy anything even with those, exchanges them
    /// for gems, together with the tokens that the player already has.
    /// </summary>
    internal static IEnumerable<LootChest> ByFestival(HouseGame game)
    {
        int tokens = CookieGame.TakeTray(game) + FestivalBear.TakeBasket(game) + FestivalTokens.TakeLying(game);
        if (!Festivals.CanBuySomething(game, tokens))
            tokens += Festivals.TakePurse(game);
        return tokens > 0 ? [Festivals.Worth(game, tokens)] : [];
    }

    /// <summary>Exchanges the remaining festival tokens for gems. Called after the player's last chance to spend the tokens.</summary>
    internal static IEnumerable<LootChest> PurseOfFestival(HouseGame game) =>
        Festivals.TakePurse(game) is > 0 and var tokens ? [Festivals.Change(tokens)] : [];

    internal static IEnumerable<LootChest> BySchool(HouseGame game) => MergeItemActions.TakePresents(game);

    /// <summary>
    /// Submits the room for the task of the day, if it was ready in time. Returns no rewards: the player gets them when the backend has
    /// answered.
    /// </summary>
    internal static IEnumerable<LootChest> ByTask(HouseGame game)
    {
        ChallengeHouseAISubControllerExt.HandInLate(game);
        return [];
    }

    internal static IEnumerable<LootChest> ByPet(GardenGame game) => [.. PetTower.TakeLoad(game), .. PetGranny.TakePlates(game)];

    /// <summary>Combines rewards of the same kind into one.</summary>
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
