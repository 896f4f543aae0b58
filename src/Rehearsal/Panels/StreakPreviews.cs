/*
 * Shows the daily streak when it starts over, when it is broken and when the player mends it. The
 * state is set in Before, and all three open the same panel.
 */
using Tolvane.Merrowdale.Streak;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

internal sealed class StreakPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("streak", DailyStreakGardenAISubControllerExt.Open) { Before = DailyStreak.StartOver },
        new("streak broken", DailyStreakGardenAISubControllerExt.Open) { Before = MissAWeek },
        new("streak mend", static (game, view) =>
        {
            // The panel has to be open first: the handler of the repair button is given the
            // overlay found among the opened ones.
            DailyStreakGardenAISubControllerExt.Open(game, view);
            UIDailyStreakViewExt.OnRepairButtonClick(game, view, OverlaySubView.instance!.GetOpenedOverlay<UIDailyStreakView>()!);
        })
        { Before = MissAWeek },
    ];

    /// <summary>Breaks the streak for so long that mending it costs many gems.</summary>
    private static void MissAWeek(GardenGame game)
    {
        // Clears the marked days, then sets a streak of 5 days that was last opened 7 days before
        // today.
        game.dailyStreakManager.markHistory.Clear();
        (game.dailyStreakManager.curStreakDay, game.dailyStreakManager.lastOpenDayStart) = (5, DailyStreak.Today - 7 * DailyStreak.DaySec);
    }
}
