/*
 * Holds the saved state of the daily streak, which starts with two repair charges.
 */
namespace Tolvane.Merrowdale.Model;

public enum DailyStreakDayMark { None = 0, Visited = 1, Skipped = 2, Repaired = 3 }

/// <summary>
/// As a struct, an entry read from markHistory is a copy, so a changed mark must be written back to
/// the list.
/// </summary>
public struct DailyStreakHistoryEntry(long dayStart, DailyStreakDayMark mark)
{
    public long dayStart = dayStart;
    public DailyStreakDayMark mark = mark;
}

public class DailyStreakManager : AuxDataManager<DailyStreakManager>
{
    public int curStreakDay;
    public long lastOpenDayStart;
    public List<DailyStreakHistoryEntry> markHistory = [];
    public int repairCharges = 2;
    public int daysWithoutBreak;
}
