/*
 * Keeps a player's state in the merge event: the board, orders, energy, queued items and counters.
 * Items on the board are MergeItem or a subclass that adds charges or a timer, held in rows with
 * null for an empty cell. The spawn context classes say where a new item came from and in which
 * cell it lands, so a receiver can tell an item sent from another cell from one that arrives from
 * the screen.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.Model;

public class MergeEventManager : AuxDataManager<MergeEventManager>
{
    public const int MAX_ENERGY = 100, ENERGY_CD_SEC = 120;

    public string? eventId;
    public bool wasEventOpened;
    public uint itemUUID;
    public uint orderId;
    public ResourceManager resourceManager = new();
    public Dictionary<string, int> mergePurchaseCount = [];
    public MergeBoard board = new();
    public MergeOrders orders = new();
    public HashSet<string> discoveredItemIds = [];
    public Dictionary<string, int> seriesEvoTimes = [];
    public List<string> queuedItems = [];
    public long energyCdStartAt;
    public MergeBubbleData bubbles = new();
    public MergeContextAdViewData contextAdViewData = new();
    public TolAnalyticsStatsTracker statsTracker = new();
    public long updatedAt;
    [Stored] private Dictionary<string, object> dataStore = [];

    /// <summary>
    /// A value of another type than T counts as absent; no conversion is tried.
    /// </summary>
    public T GetDataStoreValue<T>(string key, T defaultValue) => dataStore.GetValueOrDefault(key) is T value ? value : defaultValue;

    public void SetDataStoreValue(string key, object value) => dataStore[key] = value;
}

/// <summary>Named counters that travel with a save until they are reported.</summary>
public class TolAnalyticsStatsTracker
{
    public Dictionary<string, int> stats = [];
}

/// <summary>Rows of cells; an empty cell holds nothing.</summary>
public class MergeBoard
{
    /// <summary>
    /// Null until a board is set up. Rows are separate arrays, so take the length from the row in
    /// hand.
    /// </summary>
    public List<MergeItem?[]>? board;
}

public enum MergeItemStatus { None = 0, LockedVisible = 1, Locked = 2, Bubble = 3 }

public class MergeItem
{
    public uint uuid;
    public string templateId = "";
    public MergeItemStatus status;
}

public class MergeGenItem : MergeItem
{
    public int charges;
    public long cdUntil;
    public string? loots;
    /// <summary>
    /// Starts at -1, before the first index.
    /// </summary>
    public int lootIndex = -1;
}

public class MergeBubbleItem : MergeItem
{
    public IdleTimer? idleTimer;
}

public class MergeBubbleData
{
    public long lastResetAt;
    public int bubblesSinceReset;
    public int mergesSinceLastBubble;
}

public class MergeContextAdViewData
{
    public long lastChargeUsedAt;
    public int charges;
}

/// <summary>Where a new item on the board comes from.</summary>
public abstract class MergeSpawnContext;

/// <summary>
/// The other contexts derive from this one, so a type test must try the derived ones first.
/// </summary>
public class MergeSpawnContextBoard(Vector2Int toBoardPos) : MergeSpawnContext
{
    public Vector2Int toBoardPos = toBoardPos;
}

public class MergeSpawnContextBoardToBoard(Vector2Int fromBoardPos, Vector2Int toBoardPos) : MergeSpawnContextBoard(toBoardPos)
{
    public Vector2Int fromBoardPos = fromBoardPos;
}

/// <summary>
/// Adds only a type: x and y become toBoardPos.
/// </summary>
public class MergeSpawnContextInitialization(int x, int y) : MergeSpawnContextBoard(new Vector2Int(x, y));

public class MergeSpawnContextScreenToBoard(Vector2 fromScreenPos, Vector2Int toBoardPos) : MergeSpawnContextBoard(toBoardPos)
{
    public Vector2 fromScreenPos = fromScreenPos;
}
