/*
 * Checks that a loot box draws its entries by weight, that zero and negative weights are never
 * drawn, and that a box with no positive weight throws an error. Box stores each entry's position
 * in dropLvl, so a drawn chest tells which entry it came from.
 */
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.StaticDataTests;

public class LootboxTests
{
    private static LootboxTemplate Box(params double[] weights) =>
        new() { templateId = "Box", lootDef = [.. weights.Select((w, i) => new LootChest(SpecType.Gems, w) { dropLvl = i })] };

    [Fact]
    public void A_loot_box_draws_its_entries_in_proportion_to_their_weights()
    {
        LootboxTemplate box = Box(0, 0.49, 0.30, -3, 0.16, 0.05);
        var rng = new RandomUtil.Generator(7);
        int[] drawn = new int[6];
        const int Rolls = 20000;
        for (int i = 0; i < Rolls; i++)
            drawn[box.RollLootDef(rng).dropLvl]++;
        // The positive weights add up to 1, so each is also the expected share. Over 20000 rolls
        // the largest standard deviation is about 0.0035, which makes 0.01 nearly three
        // deviations, and the fixed seed keeps the result repeatable.
        Assert.Equal((0, 0), (drawn[0], drawn[3]));
        foreach ((int entry, double share) in new[] { (1, 0.49), (2, 0.30), (4, 0.16), (5, 0.05) })
            Assert.InRange(drawn[entry] / (double)Rolls, share - 0.01, share + 0.01);
    }

    [Fact]
    public void The_error_for_a_loot_box_without_weights_names_the_box() =>
        Assert.Contains("for: Box", Assert.Throws<InvalidDataException>(() => Box(0, 0).RollLootDef(new RandomUtil.Generator(1))).Message);
}
