namespace Tolvane.Merrowdale.EventsData;

public class ModelEventDailyStreakChangedData : EventData
{
    public int oldStreakDay;
    public int newStreakDay;
    public int oldGoldProfitPct;
    public int newGoldProfitPct;
    public int brokenFromStreakDay;
}

public partial class EventDataPool
{
    public ModelEventDailyStreakChangedData GetModelEventDailyStreakChangedData(int oldStreakDay, int newStreakDay, int oldGoldProfitPct, int newGoldProfitPct, int brokenFromStreakDay)
    {
        ModelEventDailyStreakChangedData data = GetFromPool<ModelEventDailyStreakChangedData>();
        (data.oldStreakDay, data.newStreakDay, data.oldGoldProfitPct, data.newGoldProfitPct, data.brokenFromStreakDay) = (oldStreakDay, newStreakDay, oldGoldProfitPct, newGoldProfitPct, brokenFromStreakDay);
        return data;
    }
}
