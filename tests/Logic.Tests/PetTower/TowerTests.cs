/*
 * Compares towers from TowerLine.Build with the table TowerLine.All shelf by shelf, and checks the
 * list of best rewards that BestFrom draws from the same rows.
 */
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests.Events;

public class TowerTests
{
    [Fact]
    public void Each_tower_shelf_matches_the_reward_table_and_has_a_box_without_bees()
    {
        // The runs add 5 each, 250 in all, to rewards on the first shelf. If Build handed out the
        // table's own chests, these sums would pile up there and show in the check after the loop.
        for (int run = 0; run < 50; run++)
        {
            PetTowerData tower = TowerLine.Build();
            Assert.Equal(TowerLine.All.Length, tower.LinesCount);
            for (int i = 0; i < tower.LinesCount; i++)
            {
                PetTowerGridLineData line = tower.GetLineData(i)!;
                Assert.Equal((TowerLine.Boxes, i, TowerLine.All[i].IsFancy), (line.Boxes.Count, line.LineId, line.IsFancy));
                Assert.Equal(TowerLine.All[i].Bees, line.Boxes.Count(b => b.IsBomb));
                Assert.Contains(line.Boxes, b => !b.IsBomb);
            }
            // Change a reward of this tower: the table from which all towers are built must stay as it is.
            tower.GetLineData(0)!.Boxes[0].Loot!.dropCount += 5;
        }
        Assert.All(TowerLine.All[0].Loot, l => Assert.True(l.dropCount < 100));
    }

    [Fact]
    public void The_tower_announces_the_best_reward_of_each_kind()
    {
        List<LootChest> ahead = TowerLine.BestFrom(0);
        // A kind that is missing from the list passes here without any comparison, so the count
        // below is needed as well.
        foreach (LootChest loot in TowerLine.All.SelectMany(static line => line.Loot))
            Assert.All(ahead.Where(best => best.specType == loot.specType), best => Assert.True(best.dropCount >= loot.dropCount));
        Assert.Equal(5, ahead.Count);
    }
}
