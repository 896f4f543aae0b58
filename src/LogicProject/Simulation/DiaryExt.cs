/*
 * Splits the garden's income rate among its open floors, in proportion to value times staff per
 * second of a round.
 */
using Tolvane.Merrowdale.Income;

namespace Merrowdale.Simulation;

public static class DiaryExt
{
    /// <summary>What each floor brings a second.</summary>
    public static IdleNum[] FloorIncomes(GardenGame game)
    {
        GardenIncome income = GardenIncome.Of(game);
        IdleNum all = IdleNum.zero;
        var floors = new IdleNum[income.Works.Length];
        for (int i = 0; i < floors.Length; i++)
            all += floors[i] = income.Works[i].IsOpen ? income.Works[i].Value * (income.Works[i].Staff / income.Works[i].RoundSec) : IdleNum.zero;
        // Raw values 2 and 6 with a Rate of 4 become 1 and 3. A zero sum skips the division.
        for (int i = 0; i < floors.Length && !all.isZero; i++)
            floors[i] *= income.Rate / all;
        return floors;
    }
}
