using Lantern;
using Tolvane.Merrowdale.Streak;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

public static class DailyStreakGardenAISubControllerExt
{
    public static void OnFirstUpdate(DailyStreakGardenAISubController feature, GardenLogicContext context) => Look(feature, context);

    public static void OnUpdateFourFPS(DailyStreakGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        Look(feature, context);
        if (context.View != null && IsPageDue(feature, context.Game) && Panel.IsFreeToOpen)
            Open(feature, context);
    }

    private static bool IsPageDue(DailyStreakGardenAISubController feature, GardenGame game) =>
        feature.isAdvancePopupPending || !feature.isBreakPopupShownThisSession && DailyStreak.IsBroken(game.dailyStreakManager);

    private static void Open(DailyStreakGardenAISubController feature, GardenLogicContext context)
    {
        bool isDayNew = feature.isAdvancePopupPending;
        (feature.isAdvancePopupPending, feature.isBreakPopupShownThisSession) = (false, DailyStreak.IsBroken(context.Game.dailyStreakManager));
        Panel.Open<UIDailyStreakView>("streak/streak", panel =>
        {
            panel.IsDayNew = isDayNew;
            panel.Initialize(context.Game, context.View!);
        });
    }

    /// <summary>A day begins when somebody comes.</summary>
    private static void Look(DailyStreakGardenAISubController feature, GardenLogicContext context)
    {
        if (ServerTime.Unix < feature.nextDayBoundaryUtcSec || !Presence.IsAnybodyThere)
            return;
        (feature.isInit, feature.nextDayBoundaryUtcSec, feature.isBreakPopupShownThisSession) = (true, DailyStreak.Tomorrow, false);
        // The page is shown on return, never on the very first day.
        if (DailyStreak.Visit(context.Game) && context.Game.dailyStreakManager.curStreakDay > 1)
            feature.isAdvancePopupPending = true;
    }
}
