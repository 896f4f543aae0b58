/*
 * Holds the ids of the units in the yard with the events about them, and the tiers of the decor
 * slots, which are looked up by slot id.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>The yard as a room; made anew with every start.</summary>
public class Yard : TemplateObject
{
    public List<long> unitInstanceIds = [];
    public ModelEvent<ModelEventUnitEnteredData> ModelEventUnitEntered;
    public ModelEvent<ModelEventUnitExitedData> ModelEventUnitExited;
    public ModelEvent<ModelEventUnitMovedData> ModelEventUnitMoved;
    public ModelEvent<ModelEventUnitStateChangedData> ModelEventUnitStateChanged;
    public ModelEvent<ModelEventUnitFaceDirectionData> ModelEventUnitFaceDirection;
}

public class DecorSlot
{
    public string decorSlotId = "";
    public string? curDecorId;
    public int curTier = -1;
    public int choosenTier = -1;
}

public class DecorSlotsManager : AuxDataManager<DecorSlotsManager>
{
    /// <summary>
    /// Private, so other classes reach a slot only through GetDecorSlot.
    /// </summary>
    [Stored] private Dictionary<string, DecorSlot> decorSlots = [];

    /// <summary>
    /// An unknown id gives null and adds no slot, so callers must handle null.
    /// </summary>
    public DecorSlot? GetDecorSlot(string decorSlotId) => decorSlots.GetValueOrDefault(decorSlotId);
}
