/*
 * Keeps loot box progress, including how many boxes were opened per id.
 */
namespace Tolvane.Merrowdale.Model;

public class LootboxManager : AuxDataManager<LootboxManager>
{
    public string? lootRollTypes;
    public int lootRollIndex = -1;
    public int featuredBoxOpened;

    public Dictionary<string, uint> numBoxesOpened { get; protected set; } = [];

    /// <summary>
    /// An id that was never counted gives 0, so the first increment stores 1.
    /// </summary>
    public uint GetNumBoxesOpened(string lootBoxId) => numBoxesOpened.GetValueOrDefault(lootBoxId);

    public void IncNumBoxesOpened(string lootBoxId) => numBoxesOpened[lootBoxId] = GetNumBoxesOpened(lootBoxId) + 1;

    /// <summary>
    /// Sums by hand because LINQ's Sum has no uint overload; past uint.MaxValue the total wraps
    /// round instead of throwing.
    /// </summary>
    public uint GetTotalBoxesOpened() => numBoxesOpened.Values.Aggregate(0u, static (sum, count) => unchecked(sum + count));
}
