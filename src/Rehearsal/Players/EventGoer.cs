using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Festival;
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.Race;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

/// <summary>
/// Takes part in races, tasks of the day and festivals. There are no opponents or judges in the simulation, so ranks and ratings are fixed:
/// the middle of the field, and well-liked rooms.
/// </summary>
internal static class EventGoer
{
    /// <summary>The player's rank in every race, counted from 0.</summary>
    private const int PlaceInRaces = 9;

    /// <summary>
    /// Number of prizes granted from the race's garden, which isn't played here: as many as a player wins there in about twenty minutes.
    /// </summary>
    private const int GardenGoals = 3;

    private const float LikedWell = 0.75f;

    internal static void Race(GameModes modes, Action<string> news)
    {
        (GardenGame game, LiveEventManager state) = (modes.gardenGame, modes.gardenGame.liveEventManager);
        if (Races.Running(game) is { } race)
        {
            news("race: " + race.eventType.ToString()["Race".Length..]);
            return;
        }
        if (state.eventId == null || LiveEventDef.GetById(state.eventId) is not { } last)
            return;
        if (state.GetRacePtsDelta() > 0)
            foreach (LootChest prize in Races.Prize(last, PlaceInRaces).GetRewards()
                .Concat(EventGoals.In(last).Take(GardenGoals).Select(static goal => goal.Prize)))
                game.GrantLoot(new LootChest(prize), AnalyticsSource.RaceClaim_Reward, last.id);
        // Forget the finished race; the game then starts the next one.
        state.eventId = null;
    }

    internal static void FurnishForToday(GameModes modes, Action<string> news)
    {
        HouseGame game = modes.houseGame;
        if (!Challenges.IsNew(game) || Challenges.Today is not { } task)
            return;
        news("task of the day");
        Challenges.SetSeen(game);
        DayBox.Keep(game);
        if (task.rewardSubmit is { } thanks)
            game.GrantLoot(thanks, AnalyticsSource.Challenge_SubmitReward);
        foreach (LootChest prize in Ratings.Reward(task, LikedWell))
            game.GrantLoot(prize, AnalyticsSource.Challenge_PlacementReward);
        for (int vote = 0; vote < HouseGameExt.VotesADay; vote++)
            game.GrantLoot(ChallengeHouseAISubControllerExt.VoteReward, AnalyticsSource.Challenge_VoteReward);
    }

    internal static void Celebrate(GameModes modes, Action<string> news)
    {
        (HouseGame homes, GardenGame game) = (modes.houseGame, modes.gardenGame);
        if (Festivals.Running(homes) is not { } festival)
            return;
        news("festival: " + festival.eventType.ToString()["Seasonal".Length..]);
        FestivalBear.Empty(homes);
        while (FestivalGuest.Use(homes))
            BlowBubbles(game);
        if (homes.houseManager.GetHouse(HouseType.Festival) is not { } room)
            return;
        foreach (string piece in Wishes.Missing(room).ToArray())
            if (!homes.IsHaveEnough(HouseDecorTemplate.GetById(piece)!.cost!)
                || !Hand.Use<UIFestivalEventView>(modes, "festival/festival",
                    (panel, _, houses) => panel.Initialize(homes, houses, festival.id, isLastChance: false),
                    panel => Hand.Buy(panel, piece)))
                modes.houseGameAI.ConsumeCostToUnlockAndPlaceHouseDecor(HouseType.Festival, piece, static (_, _) => { });
        if (Festivals.GrantRoomReward(homes).Length > 0)
            news("festival's room finished");
    }

    private static void BlowBubbles(GardenGame game)
    {
        UnitStateFestBubbleGame bubbles = BubbleGame.Begin(game);
        do
        {
            bubbles.curPos = game.rng.Range(0f, 1f);
            BubbleGame.Stop(game, bubbles);
        }
        while (BubbleGame.Next(bubbles));
    }
}
