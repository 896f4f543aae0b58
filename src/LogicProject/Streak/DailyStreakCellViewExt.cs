using Tolvane.Merrowdale.Streak;

namespace Tolvane.Merrowdale.View;

public static class DailyStreakCellViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, DailyStreakCellView cell, long dayStart)
    {
        DailyStreakDayMark mark = DailyStreak.MarkOf(game.dailyStreakManager, dayStart);
        bool isToday = dayStart == DailyStreak.Today;
        cell.dayLabelText!.Text = CommonUtil.LString("Weekday/" + DateTimeOffset.FromUnixTimeSeconds(dayStart).DayOfWeek);
        cell.stampPanel!.SetActive(mark == DailyStreakDayMark.Visited);
        cell.patchPanel!.SetActive(mark == DailyStreakDayMark.Repaired);
        cell.missedPanel!.SetActive(mark == DailyStreakDayMark.Skipped || mark == DailyStreakDayMark.None && dayStart < DailyStreak.Today && dayStart > game.dailyStreakManager.lastOpenDayStart);
        cell.currentDayPanel!.SetActive(isToday);
        cell.emptyPanel!.SetActive(mark == DailyStreakDayMark.None);
    }
}
