using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Floors;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests;

public sealed class GardenerOfferTests
{
    private const string Bear = "StaffUnitTemplate";

    private readonly GameModes modes = PlayedGame.Begin();
    private readonly GardenGame game;

    public GardenerOfferTests()
    {
        game = modes.gardenGame;
        game.playerStatsManager.SetPlayerStat(PlayerStat.GardenersPicked, 1);
    }

    /// <summary>So many gardeners of one rarity are at work that new offers must repeat some of them.</summary>
    [Theory]
    [InlineData("Dash", "Saffron")]
    [InlineData("Maple", "Clover", "Juniper", "Barley", "Nettle")]
    public void New_faces_are_neither_the_floors_own_gardener_nor_those_shown_before(params string[] atWork)
    {
        foreach ((int floor, string name) in atWork.Index())
            game.floorManager.GetOrAddFloor(game.Template.cropFloorDefs[floor].defId).staffId = name + Bear;
        string[] shown = [];
        for (int i = 0; i < 100; i++)
        {
            string[] faces = [.. GardenerOffers.Draw(game, game.Template.cropFloorDefs[0].defId, shown)
                .Select(static card => card.GetReward(0)!.dropType!)];
            Assert.Equal(3, faces.Except(shown).Except([atWork[0] + Bear]).Count());
            shown = faces;
        }
    }

    [Fact]
    public void The_bear_who_finds_gems_is_offered_until_the_last_find()
    {
        using var clock = new GameClock { Now = new DateTimeOffset(2027, 3, 1, 9, 0, 0, TimeSpan.Zero) };
        var finder = (StaffUnitTemplate)UnitTemplate.GetUnitById("Umber" + Bear)!;
        LootChest finds = finder.GetBonus(SpecType.StaffPerkGem)!;
        CropFloorDef floor = game.Template.cropFloorDefs[0];
        game.UnlockFloorOnly(floor.defId);
        game.floorManager.GetFloor(floor.defId)!.staffId = finder.templateId;
        IdleNum before = game.GetResourceCount(SpecType.Gems);
        for (int day = 0; day < 30; day++, clock.Now = clock.Now.AddDays(1))
        {
            HiddenGems.OnUpdate(modes.gardenGameAI.context);
            Assert.Equal(game.GetResourceCount(SpecType.Gems) - before < finds.dropCount * finds.dropLvl, HiddenGems.MayAsk(game, finder));
        }
        Assert.False(HiddenGems.MayAsk(game, finder));
    }
}
