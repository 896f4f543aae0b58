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
            Open(context.Game, context.View);
    }

    private static bool IsPageDue(DailyStreakGardenAISubController feature, GardenGame game) =>
        feature.isAdvancePopupPending || !feature.isBreakPopupShownThisSession && DailyStreak.IsBroken(game.dailyStreakManager);

    /// <summary>The first look at a new day brings its gift, whoever opens the page.</summary>
    internal static void Open(GardenGame game, GardenGameView view)
    {
        DailyStreakGardenAISubController feature =
            Core.GameModes.instance!.gardenGameAI.GetAISubController<DailyStreakGardenAISubController>()!;
        bool isDayNew = feature.isAdvancePopupPending;
        (feature.isAdvancePopupPending, feature.isBreakPopupShownThisSession) = (false, DailyStreak.IsBroken(game.dailyStreakManager));
        Open(game, view, isDayNew);
    }

    internal static void Open(GardenGame game, GardenGameView view, bool isDayNew) =>
        Panel.Open<UIDailyStreakView>("streak/streak", panel =>
        {
            panel.IsDayNew = isDayNew;
            panel.Initialize(game, view);
        });

    /// <summary>A day begins when somebody comes.</summary>
    private static void Look(DailyStreakGardenAISubController feature, GardenLogicContext context)
    {
        if (ServerTime.Unix < feature.nextDayBoundaryUtcSec || !Presence.IsAnybodyThere)
            return;
        (feature.isInit, feature.nextDayBoundaryUtcSec, feature.isBreakPopupShownThisSession) = (true, DailyStreak.Tomorrow, false);
        // The page is shown on return, never on the very first day. One that is open has turned by itself.
        if (DailyStreak.Visit(context.Game) && context.Game.dailyStreakManager.curStreakDay > 1
            && UI.OverlaySubView.instance?.GetOpenedOverlay<UIDailyStreakView>() == null)
            feature.isAdvancePopupPending = true;
    }
}
