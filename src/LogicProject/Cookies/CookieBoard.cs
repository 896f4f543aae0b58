using Lantern;
using Table = Tolvane.Merrowdale.Balance.Table;

namespace Tolvane.Merrowdale.Events;

/// <summary>A kind of sweet that is hidden under the cookies.</summary>
public sealed record Sweet(string Name, int Cells, int Count, int Value, string Picture)
{
    public static readonly Sweet[] All = [.. Table.Read("cookies")
        .Select(r => new Sweet(r["name"], r.Int("cells"), r.Int("count"), r.Int("value"), r["picture"]))];

    public static Sweet Of(CookieCrackerTreasure treasure) => Array.Find(All, s => s.Name == treasure.tileSetId) ?? All[^1];
}

/// <summary>What one strike with a fork has changed on the tray.</summary>
public sealed record Dig(Vector2Int Pos, bool IsGolden, List<CookieCrackerGrid> Cracked, List<CookieCrackerGrid> Broken,
    List<CookieCrackerTreasure> Found, int ForksFound, bool HasFoundGolden);

/// <summary>
/// The rules of the cookie game. A fork damages the cookie that it hits, and the six around it half as much; iced cookies have more hit
/// points. A sweet is found when no cookie covers it any more. Some cookies hide extra forks.
/// </summary>
public static class CookieBoard
{
    public const int Width = 6, Height = 7;
    private const int Forks = 9, TeaBreaks = 1, HiddenForks = 3, FirstSweet = 1;
    private const int Plain = 2, Iced = 3, Struck = 2, Shaken = 1;
    private const int RicherGems = 8;
    private const double IcedShare = 0.38;

    /// <summary>Number of crack patterns: one for each of a cookie's six corners, where the cracks can start.</summary>
    internal const int WaysToBreak = 6;

    /// <summary>Kinds of dough, as suffixes of sprite names; the plain kind has none.</summary>
    private static readonly string[] doughs = ["", "cocoa", "cream"];

    /// <summary>Ways in which a sweet of two cells may lie (right, lower right, lower left), as indices of a cell's neighbours.</summary>
    private static readonly int[] directions = [3, 4, 5];

    public static CookieCrackerMap Bake()
    {
        var free = new List<Vector2Int>();
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
                free.Add(new Vector2Int(x, y));
        var map = new CookieCrackerMap(Width, Height, Forks, TeaBreaks, []);
        string dough = doughs[GlobalRandom.Range(0, doughs.Length)];
        foreach (CookieCrackerGrid cell in map.grids.SelectMany(static row => row))
        {
            cell.hp = cell.maxHp = (short)(GlobalRandom.Value < IcedShare ? Iced : Plain);
            (cell.tileSetId, cell.tileSetIndex) = (dough, GlobalRandom.Range(0, WaysToBreak));
        }
        foreach (Sweet sweet in Sweet.All)
            for (int i = 0; i < sweet.Count; i++)
                map.hiddenTreasures.Add(Place(map, sweet, FirstSweet + map.hiddenTreasures.Count, free));
        map.totalStartingTreasures = map.hiddenTreasures.Count;
        for (int i = 0; i < HiddenForks; i++)
            map.bonusDigPos.Add(Take(free, GlobalRandom.Range(0, free.Count)));
        map.superBonusDigPos = [Take(free, GlobalRandom.Range(0, free.Count))];
        map.finalTokenMul = 1;
        map.finalTokenMulCost = LootChest.ChestGems(RicherGems);
        return map;
    }

    /// <summary>Strikes a cookie and returns what has changed; null if there is no fork left or no cookie at that place.</summary>
    public static Dig? Strike(CookieCrackerMap map, Vector2Int pos)
    {
        if (map.numDigsLeft <= 0 || map.GetGrid(pos.X, pos.Y) is not { hp: > 0 })
            return null;
        map.numDigsLeft--;
        bool isGolden = map.superForkUseCount > 0;
        if (isGolden)
            map.superForkUseCount--;
        var dig = new Dig(pos, isGolden, [], [], [], 0, false);
        Hit(map, pos, isGolden ? Iced : Struck, dig);
        foreach (Vector2Int near in map.GetAdjacentPosDumb(pos.X, pos.Y))
            Hit(map, near, isGolden ? Iced : Shaken, dig);

        int forks = map.bonusDigPos.RemoveAll(p => dig.Broken.Exists(c => c.pos == p));
        bool hasGolden = map.superBonusDigPos?.RemoveAll(p => dig.Broken.Exists(c => c.pos == p)) > 0;
        map.numDigsLeft += forks + (hasGolden ? 1 : 0);
        map.superForkUseCount += hasGolden ? 1 : 0;
        dig.Found.AddRange(map.hiddenTreasures.Where(map.IsTreasureRevealed));
        map.foundTreasures.AddRange(dig.Found);
        map.hiddenTreasures.RemoveAll(dig.Found.Contains);
        return dig with { ForksFound = forks, HasFoundGolden = hasGolden };
    }

    private static void Hit(CookieCrackerMap map, Vector2Int pos, int strength, Dig dig)
    {
        if (map.GetGrid(pos.X, pos.Y) is not { hp: > 0 } cell)
            return;
        cell.hp = (short)Math.Max(0, cell.hp - strength);
        (cell.hp == 0 ? dig.Broken : dig.Cracked).Add(cell);
    }

    private static CookieCrackerTreasure Place(CookieCrackerMap map, Sweet sweet, int id, List<Vector2Int> free)
    {
        while (true)
        {
            Vector2Int start = free[GlobalRandom.Range(0, free.Count)];
            Vector2Int[] around = [.. map.GetAdjacentPosDumb(start.X, start.Y)];
            int rot = sweet.Cells == 2 ? GlobalRandom.Range(0, directions.Length) : 0;
            // A sweet of three cells has the shape of a heart: two cells above, one below.
            Vector2Int[] cells = sweet.Cells switch
            {
                1 => [start],
                2 => [start, around[directions[rot]]],
                _ =>
                [start, around[directions[0]], around[directions[1]]]
            };
            if (!cells.All(free.Contains))
                continue;
            free.RemoveAll(cells.Contains);
            return new CookieCrackerTreasure(id, cells, rot, sweet.Value, sweet.Name);
        }
    }

    private static Vector2Int Take(List<Vector2Int> free, int index)
    {
        Vector2Int taken = free[index];
        free.RemoveAt(index);
        return taken;
    }
}
