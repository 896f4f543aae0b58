/*
 * Carries the streak day and gold profit percentage before and after a change.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventDailyStreakChangedData : EventData
{
    public int oldStreakDay;
    public int newStreakDay;
    public int oldGoldProfitPct;
    public int newGoldProfitPct;
    public int brokenFromStreakDay;
}
