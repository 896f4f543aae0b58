// Test versions of the rules that static data classes such as GearTemplate need. Tests can set what some of them return.
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Template;

namespace Tolvane.Util.Config
{
    public static class ConfigUtilExt
    {
        internal static bool BigLevels;
        /// <summary>
        /// A set of bit flags. The default puts the player in the first group only, and tests that
        /// change it must restore it.
        /// </summary>
        internal static int Groups = 1;

        public static bool IsRetention1_BigLvls() => BigLevels;

        public static int GetEventGrpFlag_Monetize2() => Groups;

        public static int GetEventGrpFlag_June2026_BattlePass() => Groups;

        public static int GetEventGrpFlag_Pets() => Groups;
    }
}

namespace Tolvane.Merrowdale.Template
{
    public static class HeartLvlTemplateExt
    {
        /// <summary>
        /// The index is the heart level. Level 0 has no perk, so its entry only keeps the others in
        /// place.
        /// </summary>
        private static readonly (SpecType Kind, double Count)[] perks =
        [
            (SpecType.None, 0), (SpecType.Perk_InvestorCoinMul, 2), (SpecType.Perk_TipMul, 3), (SpecType.Perk_InvestorCoinMul, 5)
        ];

        /// <summary>
        /// The cache is extended from its current length, so repeated calls add only missing
        /// levels: with two entries and a target of 3, levels 2 and 3 are added. A target above 3
        /// runs past the end of the perks.
        /// </summary>
        public static void InitPerkCache(HeartLvlTemplate template, int tgtHeartLvl)
        {
            for (int lvl = template.runtimePerksCache.Count; lvl <= tgtHeartLvl; lvl++)
                template.runtimePerksCache.Add(lvl == 0 ? null : new LootChest(perks[lvl].Kind, perks[lvl].Count));
        }
    }

    /// <summary>Gear has three levels, and each level takes ten points of practice.</summary>
    public static class GearTemplateExt
    {
        public static bool IsAtMaxLvl(GearTemplate template, int gearLvl) => gearLvl >= 3;

        public static IdleNum GetXpToNextLvl(GearTemplate template, int gearLvl) => 10;
    }
}

namespace Tolvane.Merrowdale.Model
{
    public static class CoreGameExt
    {
        /// <summary>
        /// Counts the calls of the method below, so a test can tell whether a cost was worked out
        /// again or reused. The count is static and keeps growing, so compare it with an earlier
        /// value.
        /// </summary>
        internal static int Asked;

        public static IdleNum GetCostDifficultyMulByGardenLvl(int gardenLvl)
        {
            Asked++;
            return gardenLvl + 1;
        }
    }
}
