/*
 * Keeps the yard's decor slots in a stored dictionary, keyed by slot id. One lookup only reads,
 * while the other creates a missing entry.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>The saved state of one place in the yard: its decor and tier.</summary>
public class DecorSlot
{
    public string decorSlotId = "";
    public string? curDecorId;
    /// <summary>
    /// A new slot starts with both tiers at -1, not 0.
    /// </summary>
    public int curTier = -1;
    public int choosenTier = -1;

    public DecorSlot() { }

    public DecorSlot(string decorSlotId, string? curDecorId) => (this.decorSlotId, this.curDecorId) = (decorSlotId, curDecorId);
}

public class DecorSlotsManager : AuxDataManager<DecorSlotsManager>
{
    [Stored] private Dictionary<string, DecorSlot> decorSlots = [];

    /// <summary>
    /// Returns null for an unknown id and adds nothing.
    /// </summary>
    public DecorSlot? GetDecorSlotById(string decorSlotId) => decorSlots.GetValueOrDefault(decorSlotId);

    public DecorSlot GetOrAddDecorSlotById(string decorSlotId)
    {
        // The new slot is stored and returned as the same object, so the caller's changes reach
        // the dictionary.
        if (!decorSlots.TryGetValue(decorSlotId, out DecorSlot? slot))
            decorSlots[decorSlotId] = slot = new DecorSlot(decorSlotId, null);
        return slot;
    }
}
