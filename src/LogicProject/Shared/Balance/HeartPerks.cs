namespace Tolvane.Merrowdale.Balance;

/// <summary>
/// The perks that the player gets with heart levels. A sequence of sixteen perks repeats, each time a bit better than before; only the
/// newest perk of a kind counts. A kind that has reached its limit is replaced by more gold.
/// </summary>
internal static class HeartPerks
{
    private const int Kinds = 16;

    private static readonly Dictionary<SpecType, double> limits = new()
    {
        [SpecType.Perk_AfkSecMul] = 4,
        [SpecType.Perk_TipChance] = 0.2,
        [SpecType.Perk_AdBoostSecMul] = 4,
        [SpecType.Perk_AfkValueMul] = 2,
        [SpecType.Perk_InvestorCoinMul] = 6,
        [SpecType.Perk_TipMul] = 5,
        [SpecType.Perk_AdBoostMul] = 3,
        [SpecType.Perk_InvestorGemChance] = 0.5,
        [SpecType.Perk_PartnersMvSpdMul] = 1,
    };

    /// <summary>Perks without effect in an event's garden, where the player has no hearts.</summary>
    private static readonly HashSet<SpecType> withoutEffectInEvents =
        [
            SpecType.Perk_CoinHarvestMul, SpecType.Perk_TipChance, SpecType.Perk_TipMul, SpecType.Perk_InvestorCoinMul,
            SpecType.Perk_AfkValueMul, SpecType.Perk_AdBoostMul
        ];

    private static readonly (SpecType Kind, double Value)[] rows =
        [.. Table.Read("hearts")
            .Select(r => (Enum.TryParse(r["specType"], out SpecType kind) ? kind : SpecType.None, r.Number("dropCount")))];

    /// <summary>
    /// For each place in the sequence of perks (1 to 16), the first heart level at which the perk has already reached its limit and is
    /// replaced by more gold.
    /// </summary>
    private static readonly int[] fullFrom = [.. Enumerable.Range(0, Kinds + 1).Select(FullFrom)];

    /// <summary>The number of hearts needed from this level to the next.</summary>
    internal static int Price(int heartLvl) => HeartLvlTemplate.GetHeartLvlTemplate().GetHeartsToNextLvl(heartLvl);

    /// <summary>The perk that the player gets for reaching this heart level.</summary>
    internal static LootChest? At(int heartLvl)
    {
        if (heartLvl <= 0)
            return null;
        int place = (heartLvl - 1) % Kinds + 1;
        SpecType kind = heartLvl >= fullFrom[place] ? SpecType.Perk_CoinHarvestMul : rows[place].Kind;
        return new LootChest(kind, new IdleNum(ValueAt(kind, heartLvl)));
    }

    /// <summary>Value of a kind of perk at the player's heart level: a factor, or a chance from 0 to 1.</summary>
    internal static double Of(BaseGame game, SpecType kind) =>
        withoutEffectInEvents.Contains(kind) && Events.EventGarden.IsEventGarden(game)
            ? WithoutHearts(kind)
            : game.GetHeartLvlPerkValue(kind).Standard();

    /// <summary>How many times the player has got this kind of perk up to the given heart level.</summary>
    internal static int TimesUntil(SpecType kind, int heartLvl)
    {
        int times = 0;
        for (int place = 1; place <= Kinds; place++)
        {
            if (rows[place].Kind == kind)
                times += Turns(place, heartLvl);
            if (kind == SpecType.Perk_CoinHarvestMul)
                times += Turns(fullFrom[place], heartLvl);
        }
        return times;
    }

    private static double WithoutHearts(SpecType kind)
    {
        HeartLvlTemplate hearts = HeartLvlTemplate.GetHeartLvlTemplate();
        return (hearts.specTypeToDefaultVal[kind] + hearts.specTypeToBaseAddVal[kind]).Standard();
    }

    private static int Turns(int first, int heartLvl) => heartLvl < first ? 0 : 1 + (heartLvl - first) / Kinds;

    private static int FullFrom(int place)
    {
        if (!limits.TryGetValue(rows[place].Kind, out double limit))
            return int.MaxValue;
        int heartLvl = place + Kinds;
        while (ValueAt(rows[place].Kind, heartLvl - 1) <= limit - 1e-6)
            heartLvl += Kinds;
        return heartLvl;
    }

    private static double ValueAt(SpecType kind, int heartLvl)
    {
        int newest = Math.Min(heartLvl, rows.Length - 1);
        while (rows[newest].Kind != kind)
            newest--;
        return Math.Min(rows[newest].Value + (TimesUntil(kind, heartLvl) - TimesUntil(kind, newest)) * Step(kind),
            limits.GetValueOrDefault(kind, double.MaxValue));
    }

    private static double Step(SpecType kind)
    {
        (double first, double second) = (double.NaN, double.NaN);
        for (int lvl = 1; lvl < rows.Length && double.IsNaN(second); lvl++)
            if (rows[lvl].Kind == kind)
                (first, second) = double.IsNaN(first) ? (rows[lvl].Value, second) : (first, rows[lvl].Value);
        return second - first;
    }
}
