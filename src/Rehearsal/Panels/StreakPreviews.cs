using Tolvane.Merrowdale.Streak;

namespace Tolvane.Merrowdale.View;

internal sealed class StreakPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("streak", static (game, view) => Open(game, view)),
        new("streak broken", static (game, view) => Open(game, view)) { Before = MissAWeek },
        new("streak mend", static (game, view) => UIDailyStreakViewExt.OnRepairButtonClick(game, view, Open(game, view)!))
        { Before = MissAWeek },
    ];

    /// <summary>Breaks the streak for so long that mending it costs many gems.</summary>
    private static void MissAWeek(GardenGame game) =>
        (game.dailyStreakManager.curStreakDay, game.dailyStreakManager.lastOpenDayStart) = (5, DailyStreak.Today - 7 * DailyStreak.DaySec);

    private static UIDailyStreakView? Open(GardenGame game, GardenGameView view) =>
        Panel.Open<UIDailyStreakView>("streak/streak", panel => panel.Initialize(game, view));
}
