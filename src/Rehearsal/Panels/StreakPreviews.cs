using Tolvane.Merrowdale.Streak;

namespace Tolvane.Merrowdale.View;

internal sealed class StreakPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("streak", Open),
        new("streak broken", static (game, view) =>
        {
            (game.dailyStreakManager.curStreakDay, game.dailyStreakManager.lastOpenDayStart) = (5,
                DailyStreak.Today - 3 * DailyStreak.DaySec);
            Open(game, view);
        }),
    ];

    private static void Open(GardenGame game, GardenGameView view) =>
        Panel.Open<UIDailyStreakView>("streak/streak", panel => panel.Initialize(game, view));
}
