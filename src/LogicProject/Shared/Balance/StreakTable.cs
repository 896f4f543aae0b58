namespace Tolvane.Merrowdale.Balance;

/// <summary>The rewards for each day of the daily streak.</summary>
internal static class StreakTable
{
    private const int HighestPct = 40, Week = 7;

    private static readonly (int Pct, int Gems)[] rows = [.. Table.Read("streak").Select(r => (r.Int("goldProfitPct"), r.Int("Gems")))];

    internal static int GoldProfitPct(int day) => day <= 0 ? 0 : day <= rows.Length ? rows[day - 1].Pct : HighestPct;

    /// <summary>Gems for a day of the streak. After the last row of the table, the gems of the first week repeat.</summary>
    internal static int Gems(int day) => day <= 0 ? 0 : day <= rows.Length ? rows[day - 1].Gems : rows[(day - 1) % Week].Gems;
}
