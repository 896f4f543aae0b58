/*
 * Checks the rules that templates compute from their own data: the order of chapters and gardens,
 * floor numbers, props by level, costs and card bonuses. The constructor defines three chapters,
 * with three, one and one gardens, for the tests that look chapters up. The other tests build the
 * template objects they need by hand and call them directly, without opening a garden.
 */
using Merrowdale.Tests.Model;
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.StaticDataTests;

public class GardenTemplateTests : GameFixture
{
    public GardenTemplateTests()
    {
        LogicModule.Use(typeof(GardenTemplateTests).Assembly);
        Define<ChapterTemplateModel>(
            """[{"templateId":"A","gardenTemplateIds":["A1","A2","A3"]},{"templateId":"B","gardenTemplateIds":["B1"]},{"templateId":"C","gardenTemplateIds":["C1"]}]""");
    }

    [Fact]
    public void After_the_last_chapter_the_chapters_start_over()
    {
        // With three chapters, index 4 wraps around to 4 - 3 = 1, which is B. A negative index
        // doesn't wrap but gives null.
        Assert.Equal(["A", "B", null], new[] { 0, 4, -1 }.Select(i => ChapterTemplate.GetChapterByIndex(i)?.templateId));
        // The garden before the first one of chapter 1 is the last one of chapter 0, A3, at index
        // 2.
        ChapterTemplate.GetLastChapter(1, 0, out int main, out int sub);
        Assert.Equal((0, 2), (main, sub));
        GardenTemplate.GetChapterByGardenTemplate("A2", out main, out sub);
        Assert.Equal((0, 1), (main, sub));
        GardenTemplate.GetChapterByGardenTemplate("nowhere", out main, out sub);
        Assert.Equal((-1, -1), (main, sub));
    }

    [Fact]
    public void With_big_levels_only_the_last_garden_of_a_chapter_is_played()
    {
        Tolvane.Util.Config.ConfigUtilExt.BigLevels = true;
        try
        {
            ChapterTemplate chapter = ChapterTemplate.GetChapterByIndex(0)!;
            Assert.Equal((1, "A3", null), (chapter.GetNumSubChaps(), chapter.GetSubChapterByIndex(0), chapter.GetSubChapterByIndex(1)));
        }
        finally
        {
            // The switch is static, so it would change the results of later tests if a failed
            // assertion left it on.
            Tolvane.Util.Config.ConfigUtilExt.BigLevels = false;
        }
    }

    [Fact]
    public void The_lounge_is_floor_0_and_crops_stand_above_it()
    {
        // The lounge and a crop share the id "Both" on purpose: the search must find the lounge at
        // 0 first. The crop with that id still counts as floor 1, so Carrot is floor 2.
        var garden = new GardenTemplate
        {
            loungeFloorDef = new LoungeFloorDef { defId = "Both", itemBoxDef = new ItemBoxDef { itemBoxId = "Till" } },
            cropFloorDefs =
            [
                new CropFloorDef { defId = "Both" },
                new CropFloorDef { defId = "Carrot", itemBoxDef = new ItemBoxDef { itemBoxId = "Tips" } }
            ],
        };
        Assert.Equal((3, 0, 2, -1),
            (garden.GetNumFloors(), garden.GetFloorIndex("Both"), garden.GetFloorIndex("Carrot"), garden.GetFloorIndex("Pea")));
        Assert.Equal("Carrot", garden.GetFloorDefByItemBoxId("Tips")!.defId);
        Assert.Null(garden.GetFloorByIndex(3));
        Assert.Null(garden.GetFloorByIndex(-1));
    }

    /// <summary>
    /// Levels count from zero, so the third level is 2: (2 + 1) is a multiple of 3, and (3 + 1) is
    /// not. A rule with lvlNum 0 applies nowhere.
    /// </summary>
    [Theory]
    [InlineData(3, 2, true)]
    [InlineData(3, 3, false)]
    [InlineData(1, 7, true)]
    [InlineData(0, 0, false)]
    public void A_floor_gets_a_new_prop_every_given_number_of_levels(int every, int floorLvl, bool comes) =>
        Assert.Equal(comes, new LvlPropIdRule { lvlNum = every }.IsApplyRule(floorLvl));

    /// <summary>
    /// A rule matches from level lvlNum - 1 on, so level 9 already gets tier 10, and level 8 gets 0
    /// because nothing matches. The list order decides: at level 30 the rule for 10 wins if it
    /// comes first, so rules must be listed from the highest level down.
    /// </summary>
    [Fact]
    public void The_look_of_a_crop_follows_the_first_matching_level_rule()
    {
        CropFloorDef floor = With(50, 25, 10);
        Assert.Equal([0, 10, 25, 50], new[] { 8, 9, 30, 99 }.Select(floor.GetCropTierByFloorLvl));
        Assert.Equal(10, With(10, 25, 50).GetCropTierByFloorLvl(30));
        Assert.Equal((PropType.CropEvo, 25), (floor.GetLvlPropIdRule(24)!.GetPropType(), floor.GetLvlPropIdRule(24)!.index));

        static CropFloorDef With(params int[] levels) =>
            new() { lvlPropIdRules = [.. levels.Select(l => new CropEvoLvlPropId { lvlNum = l, index = l })] };
    }

    [Fact]
    public void Unlocking_a_floor_costs_two_thirds_more_than_its_first_level()
    {
        var floor = new CropFloorDef { costCoeff = 100, costPowBase = 1.5 };
        // 100 * 5 / 3 is 166.67, which becomes 167. The base cost at level 2 is 100 * 1.5 * 1.5 =
        // 225.
        Assert.Equal((167, 225), ((double)floor.GetUnlockCost(1), (double)floor.GetBaseCostAtLvl(2)));
    }

    [Fact]
    public void A_floor_card_doubles_with_each_level()
    {
        LootChest[] bonuses = LTECardDef.CreateFloorCardDef("Maple", floorIndex: 3).bonusByLvl;
        Assert.Equal([2, 4, 8, 16, 32, 64, 128, 256, 512, 1024], bonuses.Select(b => (double)b.dropCount));
        // In these bonuses dropLvl carries the index of the floor that profits, not a level, so it
        // is the same for all ten.
        Assert.All(bonuses, b => Assert.Equal((SpecType.StaffLTEFloorProfitMul, 3L), (b.specType, b.dropLvl)));
    }
}
