namespace Tolvane.Merrowdale.Balance;

/// <summary>Single values of the game's balance. The table that they are read from (rules.csv) explains each of them.</summary>
internal static class Rules
{
    private static readonly Dictionary<string, double> values = Table.Read("rules").ToDictionary(r => r["name"], r => r.Number("value"));

    internal static readonly double WalkFlat = values["walkFlat"], WalkFloor = values["walkFloor"], UnloadSec = values["unloadSec"],
        TillCountSec = values["tillCountSec"];

    internal static readonly double TipChance = values["tipChance"], GreenhouseTipChance = values["greenhouseTipChance"],
        TipValue = values["tipValue"], GoodTip = values["goodTip"], PerfectTip = values["perfectTip"];
    internal static readonly int TipCapacity = (int)values["tipCapacity"];
    internal static readonly double GuestPay = values["guestPay"], GuestSeatsBase = values["guestSeatsBase"];

    internal static readonly double AfkCapSec = values["afkCapSec"], AfkMinSec = values["afkMinSec"],
        AfkGemWorthSec = values["afkGemWorthSec"], ZealAfterSec = values["zealAfterSec"], ZealMost = values["zealMost"];
    internal static readonly int AfkTeaMul = (int)values["afkTeaMul"], AfkGemMul = (int)values["afkGemMul"];

    internal static readonly double QuestSec = values["questSec"];
    internal static readonly int QuestTeaMul = (int)values["questTeaMul"];

    internal static readonly double RareChance = values["rareChance"], CrateEverySec = values["crateEverySec"];
    internal static readonly int MaxExtraGardeners = (int)values["maxExtraGardeners"];

    internal static readonly double DifficultyGrowth = values["difficultyGrowth"], DifficultyLateGrowth = values["difficultyLateGrowth"],
        InvestorFreeSec = values["investorFreeSec"], SaveForFloorSec = values["saveForFloorSec"];
    internal static readonly int DifficultyLateFrom = (int)values["difficultyLateFrom"];
    internal static readonly int InvestorGems = (int)values["investorGems"];
    internal static readonly double HoneyPerMin = values["honeyPerMin"], HoneyPerAwayHour = values["honeyPerAwayHour"];
}

/// <summary>A star of a crop: the level at which it is reached, and the factor for the crop's value from then on.</summary>
internal readonly record struct Star(int CropLvl, double TotalValueMul, int Gems)
{
    internal static readonly Star[] All = [.. Table.Read("stars")
        .Select(r => new Star(r.Int("cropLvl"), r.Number("totalValueMul"), r.Int("Gems")))];

    internal static double Factor(int lvl)
    {
        double factor = 1;
        foreach (Star star in All)
            if (lvl + 1 >= star.CropLvl)
                factor = star.TotalValueMul;
        return factor;
    }

    /// <summary>The rewards for all stars that are reached between two levels. The parameters count from 0, CropLvl from 1.</summary>
    internal static LootChest[] Presents(int oldLvl, int newLvl) =>
        [.. All.Where(s => s.CropLvl > oldLvl + 1 && s.CropLvl <= newLvl + 1).Select(static s => LootChest.ChestGems(s.Gems))];

    /// <summary>The next star after a level; null if it is above the garden's highest level.</summary>
    internal static Star? NextAfter(int lvl, int cap)
    {
        foreach (Star star in All)
            if (star.CropLvl > lvl + 1)
                return star.CropLvl <= cap ? star : null;
        return null;
    }
}

/// <summary>
/// A stage of the player's absence: its normal length, and the share of the usual income that the bears earn in it. The last stage has no
/// end. The others get longer while the player plays, and shorter with each absence; see <see cref="Away.Zeal"/>.
/// </summary>
internal readonly record struct AwayStage(double Sec, double Share)
{
    internal static readonly AwayStage[] All = [.. Table.Read("away")
        .Select(r => new AwayStage(r["lengthMin"] == "" ? double.MaxValue : r.Number("lengthMin") * 60, r.Number("share")))];
}

/// <summary>
/// Factor for prices in each chapter. It doesn't affect the value of crops. In late chapters it grows as fast as renown, times a square:
/// if it went on growing exponentially faster, each garden would take longer than the one before.
/// </summary>
internal static class Difficulty
{
    private static readonly double[] chapters = [.. Table.Read("difficulty").Select(r => r.Number("difficultyMul"))];

    internal static IdleNum Of(int gardenLvl)
    {
        if (gardenLvl < chapters.Length)
            return chapters[Math.Max(0, gardenLvl)];
        int late = Math.Max(0, gardenLvl - Rules.DifficultyLateFrom);
        double stretch = 1 + (double)late / Rules.DifficultyLateFrom;
        return chapters[^1] * IdleNumUtil.Pow(Rules.DifficultyGrowth, gardenLvl - late - chapters.Length + 1)
            * IdleNumUtil.Pow(Rules.DifficultyLateGrowth, late) * (stretch * stretch);
    }
}

/// <summary>
/// The rewards for finishing a garden. The table has a row for each of the first gardens; the last row applies to all further ones.
/// </summary>
internal readonly record struct PrestigeRow(double PaymentMul, int Hearts, int Gems, int Keys, int Buttons)
{
    private static readonly PrestigeRow[] all =
        [.. Table.Read("prestige")
            .Select(r => new PrestigeRow(r.Number("PaymentMul"), r.Int("Heart"), r.Int("Gems"), r.Int("LootboxKeySmall"),
                r.Int("OutfitLootKeySmall")))];

    internal static PrestigeRow For(int gardensFinishedBefore) => all[Math.Min(gardensFinishedBefore, all.Length - 1)];

    internal static IdleNum Renown(int gardensFinished)
    {
        IdleNum factor = IdleNum.one;
        for (int i = 0; i < gardensFinished; i++)
            factor *= For(i).PaymentMul;
        return factor;
    }
}

/// <summary>
/// An offer for which the player can take a tea break: its effect, how often it is available, and the price in gems as an alternative.
/// Offers with several charges have a name, for the message that tells how many are left.
/// </summary>
internal sealed record BoostRow(string Context, string Name, double Value, double DurationSec, int MaxCharges, double RefillSec,
    int GemCost, double EverySec)
{
    internal static readonly Dictionary<string, BoostRow> All = Table.Read("boosts").ToDictionary(r => r["adViewContext"], r =>
        new BoostRow(r["adViewContext"], r["name"], r.Number("value"), r.Number("durationSec"), r.Int("maxCharges"),
            r.Number("refillMin") * 60, r.Int("gemCost"), r.Number("everySec")));
}
