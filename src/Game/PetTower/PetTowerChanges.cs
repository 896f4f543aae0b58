using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.EventsData;

public class ModelEventCurrentLineUpdatedData : EventData
{
    public int LineId;
}

public class ModelEventLineRevealedData : EventData
{
    public Vector2Int PickedCoord;
    public PetTowerGridLineData LineData = null!;
}

public partial class EventDataPool
{
    public ModelEventCurrentLineUpdatedData GetModelEventCurrentLineUpdatedData(int LineId)
    {
        ModelEventCurrentLineUpdatedData data = GetFromPool<ModelEventCurrentLineUpdatedData>();
        data.LineId = LineId;
        return data;
    }

    public ModelEventLineRevealedData GetModelEventLineRevealedData(Vector2Int PickedCoord, PetTowerGridLineData LineData)
    {
        ModelEventLineRevealedData data = GetFromPool<ModelEventLineRevealedData>();
        (data.PickedCoord, data.LineData) = (PickedCoord, LineData);
        return data;
    }
}
