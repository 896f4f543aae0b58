using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// A map of hexagonal cells to dig in. Each treasure lies under several cells. Odd rows are shifted half a cell to the right.
/// </summary>
[StoredType]
public class CookieCrackerMap
{
    private static readonly Vector2Int[] neighborsOfEvenRow = [new(-1, 0), new(-1, -1), new(0, -1), new(1, 0), new(0, 1), new(-1, 1)];
    private static readonly Vector2Int[] neighborsOfOddRow = [new(-1, 0), new(0, -1), new(1, -1), new(1, 0), new(1, 1), new(0, 1)];

    public int numDigsLeft;
    public int numAdsRemain;
    public List<CookieCrackerGrid[]> grids = [];
    public int totalStartingTreasures;
    public List<CookieCrackerTreasure> hiddenTreasures = [];
    public List<CookieCrackerTreasure> foundTreasures = [];
    public List<Vector2Int> bonusDigPos = [];
    public List<Vector2Int>? superBonusDigPos;
    public int superForkUseCount;
    public float finalTokenMul;
    public LootChest? finalTokenMulCost;

    public CookieCrackerMap() { }

    public CookieCrackerMap(int width, int height, int numDigsLeft, int numAdsRemain, IEnumerable<Vector2Int> bonusDigPos)
    {
        (Width, Height, this.numDigsLeft, this.numAdsRemain) = (width, height, numDigsLeft, numAdsRemain);
        this.bonusDigPos = [.. bonusDigPos];
        for (int y = 0; y < height; y++)
            grids.Add([.. Enumerable.Range(0, width).Select(x => new CookieCrackerGrid(x, y))]);
    }

    public int Width { get; private set; }

    public int Height { get; private set; }

    public CookieCrackerGrid? GetGrid(int x, int y) =>
        ArrayUtil.IsValidIndex(y, grids.Count) && ArrayUtil.IsValidIndex(x, grids[y].Length) ? grids[y][x] : null;

    /// <summary>Returns the six positions around a cell, including those outside the map.</summary>
    public IEnumerable<Vector2Int> GetAdjacentPosDumb(int x, int y) =>
        (y % 2 == 0 ? neighborsOfEvenRow : neighborsOfOddRow).Select(n => new Vector2Int(x, y) + n);

    public bool IsTreasureRevealed(CookieCrackerTreasure treasure) => !Array.Exists(treasure.pos, p => GetGrid(p.X, p.Y) is { hp: > 0 });

    public bool IsHasHiddenTreasureOnGrid(int x, int y) => hiddenTreasures.Exists(t => Array.IndexOf(t.pos, new Vector2Int(x, y)) >= 0);
}

public class CookieCrackerGrid
{
    public Vector2Int pos;

    /// <summary>The cookie's hit points at the start and now. At 0 the cookie is broken and shows what lies under it.</summary>
    public short maxHp, hp;

    /// <summary>The kind of cookie, which is the same for the whole tray, and the index of this cookie's crack pattern.</summary>
    public string? tileSetId;
    public int tileSetIndex;

    public CookieCrackerGrid() { }

    public CookieCrackerGrid(int x, int y) => pos = new Vector2Int(x, y);
}

public class CookieCrackerTreasure
{
    public int treasureUUID;
    public Vector2Int[] pos = [];
    public int rot;
    public int value;
    public string? tileSetId;

    public CookieCrackerTreasure() { }

    public CookieCrackerTreasure(int uuid, Vector2Int[] pos, int rot, int value, string? tileSetId) =>
        (treasureUUID, this.pos, this.rot, this.value, this.tileSetId) = (uuid, pos, rot, value, tileSetId);
}
