namespace Tolvane.Merrowdale.EventsData;

public class ModelEventHeartLvlUpData : EventData
{
    public int oldLvl;
    public int newLvl;
}

public partial class EventDataPool
{
    public ModelEventHeartLvlUpData GetModelEventHeartLvlUpData(int oldLvl, int newLvl)
    {
        ModelEventHeartLvlUpData data = GetFromPool<ModelEventHeartLvlUpData>();
        (data.oldLvl, data.newLvl) = (oldLvl, newLvl);
        return data;
    }
}
