using Tolvane.Merrowdale.Streak;

namespace Tolvane.Merrowdale.View;

public static class DailyStreakCellViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, DailyStreakCellView cell, long dayStart)
    {
        DailyStreakDayMark mark = DailyStreak.MarkOf(game.dailyStreakManager, dayStart);
        bool isToday = dayStart == DailyStreak.Today;
        cell.dayLabelText!.Text = CommonUtil.LString("Weekday/" + WeekdayOf(dayStart));
        cell.stampPanel!.SetActive(mark == DailyStreakDayMark.Visited);
        cell.patchPanel!.SetActive(mark == DailyStreakDayMark.Repaired);
        cell.missedPanel!.SetActive(mark == DailyStreakDayMark.Skipped
            || mark == DailyStreakDayMark.None && dayStart < DailyStreak.Today && dayStart > game.dailyStreakManager.lastOpenDayStart
            && !DailyStreak.IsUndecided(game.dailyStreakManager, dayStart));
        cell.currentDayPanel!.SetActive(isToday);
        cell.emptyPanel!.SetActive(mark == DailyStreakDayMark.None);
    }

    /// <summary>
    /// Returns the weekday of a streak day. It is counted from the current local weekday, because the game's day can start on the previous
    /// local date.
    /// </summary>
    private static DayOfWeek WeekdayOf(long dayStart) =>
        ServerTimeSubManager.ServerToLocalTime(ServerTime.Utc).AddDays((dayStart - DailyStreak.Today) / DailyStreak.DaySec).DayOfWeek;
}
