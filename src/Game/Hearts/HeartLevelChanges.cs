/*
 * Reports a gain in heart level, with both levels.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventHeartLvlUpData : EventData
{
    public int oldLvl;
    public int newLvl;
}
