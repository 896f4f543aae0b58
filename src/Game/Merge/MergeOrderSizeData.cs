namespace Tolvane.Merrowdale.Model;

/// <summary>
/// Chooses the size of the next order. Orders come in sets. The first three sets are the same for every player. Later sets are random, but
/// each contains one order of the size "boss" and one "custom" order, which asks for one of the player's best items.
/// </summary>
public class MergeOrderSizeData
{
    public const char ORDER_SYM_TUTORIAL = 'T', ORDER_SYM_SMALL = 'S', ORDER_SYM_MEDIUM = 'M', ORDER_SYM_LARGE = 'L', ORDER_SYM_BOSS = 'B',
        ORDER_SYM_CUSTOM = 'C',
        ORDER_SYM_XLARGE = 'X', ORDER_SYM_SPECIAL = '!';

    private const string FirstSet = "TMSB", EarlySet = "SMSMB";

    public string orderSizeSymbols = "";
    public int orderSizeIndex = -1;

    /// <summary>Index of the current set; -1 before the first.</summary>
    public int numOrderSets = -1;

    public void Reset() => (orderSizeSymbols, orderSizeIndex, numOrderSets) = ("", -1, -1);

    public char GetNextOrderSymbol(BaseGame game)
    {
        if (++orderSizeIndex < orderSizeSymbols.Length)
            return orderSizeSymbols[orderSizeIndex];
        orderSizeSymbols = numOrderSets switch
        {
            < 0 => FirstSet,
            < 2 => EarlySet,
            _ => DrawSet(game.rng, isWithXLarge: numOrderSets % 2 == 0),
        };
        (orderSizeIndex, numOrderSets) = (0, numOrderSets + 1);
        return orderSizeSymbols[0];
    }

    private static string DrawSet(RandomUtil.Generator rng, bool isWithXLarge)
    {
        float size = rng.Range(0f, 1f);
        char largest = isWithXLarge ? ORDER_SYM_XLARGE : ORDER_SYM_LARGE;
        List<char> pool = size <= 0.33f ? [largest, ORDER_SYM_LARGE, ORDER_SYM_MEDIUM]
            : size <= 0.66f ? [largest, ORDER_SYM_MEDIUM, ORDER_SYM_MEDIUM]
            : [isWithXLarge ? ORDER_SYM_XLARGE : ORDER_SYM_MEDIUM, ORDER_SYM_MEDIUM, ORDER_SYM_MEDIUM, ORDER_SYM_MEDIUM];
        ArrayUtil.ShuffleList(pool, rng);
        List<char> first = [ORDER_SYM_SMALL, ORDER_SYM_SMALL, pool[0]],
            second = [ORDER_SYM_BOSS, ORDER_SYM_SMALL, ORDER_SYM_SMALL, pool[1]];
        bool isThirdInFirst = rng.Range(0f, 1f) <= 0.5f;
        (isThirdInFirst ? first : second).Add(pool[2]);
        if (pool.Count > 3)
            (isThirdInFirst ? second : first).Add(pool[3]);
        float extra = rng.Range(0f, 1f);
        if (extra is <= 0.25f or > 0.5f)
            first.Add(ORDER_SYM_SMALL);
        if (extra > 0.25f)
            second.Add(ORDER_SYM_SMALL);
        ArrayUtil.ShuffleList(first, rng);
        ArrayUtil.ShuffleList(second, rng);
        return string.Concat(first) + ORDER_SYM_CUSTOM + string.Concat(second);
    }
}
