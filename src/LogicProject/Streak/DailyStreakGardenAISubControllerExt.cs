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

    /// <summary>Opens the panel of the daily streak. If the panel still has to announce a new day, it also shows that day's gift.</summary>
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

    /// <summary>
    /// Counts a new day towards the streak, but only once the player is at the computer: the game may have stayed open overnight.
    /// </summary>
    private static void Look(DailyStreakGardenAISubController feature, GardenLogicContext context)
    {
        if (ServerTime.Unix < feature.nextDayBoundaryUtcSec || !Presence.IsAnybodyThere)
            return;
        (feature.isInit, feature.nextDayBoundaryUtcSec, feature.isBreakPopupShownThisSession) = (true, DailyStreak.Tomorrow, false);
        // Open the panel automatically on a new day, except on the first day of a streak. If it is already open, it updates itself.
        if (DailyStreak.Visit(context.Game) && context.Game.dailyStreakManager.curStreakDay > 1
            && UI.OverlaySubView.instance?.GetOpenedOverlay<UIDailyStreakView>() == null)
            feature.isAdvancePopupPending = true;
    }
}
