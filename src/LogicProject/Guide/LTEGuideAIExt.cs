using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Streak;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Shows the prizes won in the event's garden, and returns the player to the main garden when the event is over.</summary>
public static class LTEGuideAIExt
{
    private static Ticker tick = Ticker.FourFPS;

    public static void OnUpdate(LTEGuideAI guide, GardenLogicContext garden, YardLogicContext? yard, HouseLogicContext? house,
        float deltaTime)
    {
        if (garden.View == null || !tick.Advance(deltaTime, out _) || TolSceneManager.instance is { isLoading: true })
            return;
        var game = (LTEGardenGame)garden.Game;
        // Refresh the season's tasks: a new day may begin while the player stays in this garden.
        Season.SeasonTasks.Refresh(game);
        if (EventGarden.IsOver(game))
            EventGarden.Leave();
        else if (Panel.IsFreeToOpen && DailyStreak.Visit(game))
            DailyStreakGardenAISubControllerExt.Open(game, garden.View, isDayNew: true);
        else if (Panel.IsFreeToOpen && EventGoals.TakeNews(game.lteGardenSaveGame!) is { Length: > 0 } won)
            EventPrizePanel.Open(game, garden.View, LiveEventDef.GetActive(),
                new StringParamLoc("EventGarden/Levels", EventGoals.TotalLvl(game)), won);
    }
}
