using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// The cells of the merge board. Code that puts an item into a cell or removes it must also register the change here, so that items can be
/// looked up by UUID.
/// </summary>
public class MergeBoard
{
    private static readonly Vector2Int nowhere = new(-1, -1);

    private readonly List<Vector2Int> candidates = [];
    private Dictionary<uint, MergeItem>? uuidToMergeItems;

    /// <summary>Rows by y, cells by x; null until the board is set up.</summary>
    public List<MergeItem?[]>? board;

    public bool IsInit() => board != null;

    public void Reset() => (board, uuidToMergeItems) = (null, null);

    public void SetBoard(List<MergeItem?[]> rows) => (board, uuidToMergeItems) = (rows, null);

    public Vector2Int GetDimensions() => board is { Count: > 0 } ? new Vector2Int(board[0].Length, board.Count) : default;

    public bool IsOutOfBound(int x, int y)
    {
        Vector2Int size = GetDimensions();
        return x < 0 || y < 0 || x >= size.X || y >= size.Y;
    }

    public MergeItem? GetBoardItem(int x, int y) => IsOutOfBound(x, y) ? null : board![y][x];

    public MergeItem? GetBoardItemByUuid(uint uuid) => Index?.GetValueOrDefault(uuid);

    public Vector2Int GetItemCoordinate(uint uuid)
    {
        for (int y = 0; y < board?.Count; y++)
            if (Array.FindIndex(board[y], i => i?.uuid == uuid) is >= 0 and var x)
                return new Vector2Int(x, y);
        return nowhere;
    }

    /// <summary>Returns the number of cells that are free, or whose item the player can use.</summary>
    public int CountUnlockedTiles() =>
        board?.Sum(static row =>
            row.Count(static i => i is null or { status: not (MergeItemStatus.LockedVisible or MergeItemStatus.Locked) })) ?? 0;

    public void SetBoardItem(int x, int y, MergeItem? item)
    {
        if (board == null)
            throw new InvalidOperationException("[MergeEventManager].SetBoardItem board not initialized!");
        if (!ArrayUtil.IsValidIndex(y, board.Count))
            throw new ArgumentOutOfRangeException(nameof(y), $"[MergeEventManager].SetBoardItem y is out of range: {y}");
        if (!ArrayUtil.IsValidIndex(x, board[y].Length))
            throw new ArgumentOutOfRangeException(nameof(x), $"[MergeEventManager].SetBoardItem x is out of range: {x}");
        board[y][x] = item;
    }

    public bool IsFull() => board != null && board.TrueForAll(static row => Array.IndexOf(row, null) < 0);

    public IEnumerable<MergeItem> GetAll() => Index?.Values.AsEnumerable() ?? [];

    public void RegisterMergeItem(MergeItem? item)
    {
        if (item != null)
            uuidToMergeItems?.TryAdd(item.uuid, item);
    }

    public void UnregisterMergeItem(MergeItem item) => uuidToMergeItems?.Remove(item.uuid);

    /// <summary>Returns a random one of the free cells that are closest to <paramref name="start"/>.</summary>
    public Vector2Int FindClosestVacantLoc(BaseGame game, Vector2Int start)
    {
        if (board is not { Count: > 0 })
            throw new InvalidOperationException("[MergeEventManager].FindClosestVacantLoc Board is not defined");
        Vector2Int size = GetDimensions();
        candidates.Clear();
        bool isOnBoard = true;
        for (int d = 1; d < Math.Max(size.X, size.Y) && candidates.Count == 0 && isOnBoard; d++)
        {
            isOnBoard = false;
            // Visit the four sides of the ring at this distance. A corner is on two sides, so it is twice as likely to be chosen.
            for (int i = -d; i <= d; i++)
                isOnBoard |= Visit(start.X - d, start.Y + i);
            for (int i = -d; i <= d; i++)
                isOnBoard |= Visit(start.X + i, start.Y + d);
            for (int i = -d; i <= d; i++)
                isOnBoard |= Visit(start.X + d, start.Y + i);
            for (int i = -d; i <= d; i++)
                isOnBoard |= Visit(start.X + i, start.Y - d);
        }
        return candidates.Count == 0 ? nowhere : candidates[game.rng.Range(0, candidates.Count)];
    }

    private Dictionary<uint, MergeItem>? Index
    {
        get
        {
            if (uuidToMergeItems != null || board == null)
                return uuidToMergeItems;
            uuidToMergeItems = [];
            foreach (MergeItem? item in board.SelectMany(static row => row))
                if (item != null)
                    uuidToMergeItems[item.uuid] = item;
            return uuidToMergeItems;
        }
    }

    private bool Visit(int x, int y)
    {
        if (IsOutOfBound(x, y))
            return false;
        if (board![y][x] == null)
            candidates.Add(new Vector2Int(x, y));
        return true;
    }
}
