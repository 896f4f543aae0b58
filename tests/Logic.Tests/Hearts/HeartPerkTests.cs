/*
 * Raises the heart level from 0 to 400 and checks that each listed perk starts at its base value,
 * never falls and ends exactly at its highest value.
 */
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;

namespace Merrowdale.Tests;

public class HeartPerkTests
{
    /// <summary>Without hearts a perk has its base value, and a higher heart level never lowers it.</summary>
    [Theory]
    [InlineData(SpecType.Perk_AdBoostMul, 2, 12, 2.25, 4)]
    [InlineData(SpecType.Perk_CoinHarvestMul, 1, 1, 1.25, 69.5)]
    [InlineData(SpecType.Perk_PartnersMvSpdMul, 1, 16, 1.1, 2)]
    [InlineData(SpecType.Perk_InvestorGemChance, 0, 15, 0.1, 0.5)]
    public void Hearts_only_ever_improve_a_perk(SpecType perk, double without, int firstLvl, double first, double atLast)
    {
        GameModes modes = PlayedGame.Begin();
        double last = without;
        for (int lvl = 0; lvl <= 400; lvl++)
        {
            modes.gardenGame.SetHeartLvl(lvl);
            double value = modes.gardenGame.GetHeartLvlPerkValue(perk).Standard();
            Assert.InRange(value, last - 1e-9, atLast + 1e-9);
            // Perk_AdBoostMul must give 2 up to level 11 and 2.25 at level 12. Later levels only
            // have to stay within the range above.
            if (lvl <= firstLvl)
                Assert.Equal(lvl < firstLvl ? without : first, value, 6);
            last = value;
        }
        Assert.Equal(atLast, last, 6);
    }
}
