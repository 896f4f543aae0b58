/*
 * Checks the yard: buying and choosing its decorations, a bear's way back to the garden, and the
 * survival of its save when the yard data is missing. The first two tests drive a whole game
 * through its AI controllers, while the last calls the preparation of the save directly.
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Houses;

public class YardTests
{
    [Fact]
    public void Every_yard_place_can_be_decorated_and_each_purchase_is_rewarded_once()
    {
        GameModes modes = PlayedGame.Begin();
        YardGame game = modes.yardGame;
        // Enough honey for all purchases, so none fails for its price.
        game.metaResourceManager.resources[SpecType.Honey] = new IdleNum(100000);
        DecorSlotAISubController places = modes.yardGameAI.GetAISubController<DecorSlotAISubController>()!;

        int steps = 0;
        while (places.GetOrGenNextDecorUnlocks() is { Length: > 0 } offered)
        {
            string place = offered[0].GetReward(0)!.dropType!;
            Assert.Null(places.PurchaseDecorUnlock(offered[0]));
            // PurchaseDecorUnlock returns null on success, so the same offer must give an error
            // the second time.
            Assert.NotNull(places.PurchaseDecorUnlock(offered[0]));

            LootChoice look = places.GetSecondaryChoices(place)![0];
            IdleNum hearts = game.GetResourceCount(SpecType.Heart);
            places.ChooseDecor(place, look, 0, static (error, _) => Assert.Null(error));
            Assert.True(game.GetResourceCount(SpecType.Heart) > hearts);
            places.ChooseDecor(place, look, 0, static (error, _) => Assert.NotNull(error));
            // Stops the test if the offers never run out.
            Assert.True(++steps < 100);
        }
        Assert.Equal(20, steps);
        Assert.True(game.IsYardFullyUpgarded());
    }

    [Fact]
    public void A_bear_that_leaves_the_yard_is_not_in_the_garden_twice()
    {
        GameModes modes = PlayedGame.Begin();
        const string You = "YouAvatarUnitTemplate";
        for (int frame = 0; frame < 100 && !modes.gardenGame.IsHaveUnitByTemplateId(You); frame++)
            modes.OnUpdate(0.1f);
        // The bear is now in the yard as well as in the garden, and the following frames must
        // resolve this.
        modes.yardGameAI.CreateNewAvatar(You, YardTemplate.PLACEMENT_ENTRANCE);
        Assert.True(modes.yardGame.GetUnitIdByTemplateId(You) >= 0);
        for (int frame = 0; frame < 5; frame++)
            modes.OnUpdate(0.1f);
        Assert.True(modes.yardGame.GetUnitIdByTemplateId(You) < 0);
        // Searches all floors, since a second copy could stand on another one.
        var inGarden = modes.gardenGame.floorManager.floors.Values.SelectMany(static floor => floor.unitsManager.units.Values);
        Assert.Single(inGarden, static unit => unit.templateId == You);
    }

    [Fact]
    public void The_yard_is_kept_while_the_file_with_all_yards_cannot_be_read()
    {
        PlayedGame.Begin();
        var player = new PlayerData();
        YardGameAI.PreInitialization(player);
        player.yardSave!.decorSlotsManager.GetOrAddDecorSlotById("Bench").curTier = 1;
        YardTemplateModel yards = LoadedData.Get<YardTemplateModel>();
        // An empty model takes the place of the yards, as if their file could not be read. The
        // second preparation must leave the bench in the save.
        LoadedData.Register(new YardTemplateModel());
        YardGameAI.PreInitialization(player);
        // Puts the real yards back, for the third preparation and for other tests, as LoadedData
        // is static.
        LoadedData.Register(yards);
        YardGameAI.PreInitialization(player);
        Assert.Equal(1, player.yardSave.decorSlotsManager.GetDecorSlotById("Bench")?.curTier);
    }
}
