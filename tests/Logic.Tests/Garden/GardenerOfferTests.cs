/*
 * Checks how a garden floor gets its gardeners: which three faces an offer shows, how long it
 * waits, when the season's gardener and the gem finder may appear, and how bought gardeners join a
 * floor. Every test case starts from the game begun in the fields, puts floors into the state it
 * needs, and then acts through FloorAISubController or the static helpers. Ask draws an offer and
 * stores it on the floor, where ChooseGardener later looks it up by its position, so an offer must
 * be stored before one is chosen.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Floors;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests;

public sealed class GardenerOfferTests
{
    /// <summary>
    /// Completes a short name to a template id: "Maple" becomes "MapleStaffUnitTemplate".
    /// </summary>
    private const string Bear = "StaffUnitTemplate";

    private readonly GameModes modes = PlayedGame.Begin();
    private readonly GardenGame game;

    public GardenerOfferTests()
    {
        game = modes.gardenGame;
        // xUnit creates the class anew for each case, so each one begins with exactly one gardener
        // counted as picked.
        game.playerStatsManager.SetPlayerStat(PlayerStat.GardenersPicked, 1);
    }

    private FloorAISubController Floors => modes.gardenGameAI.GetAISubController<FloorAISubController>()!;

    /// <summary>So many gardeners of one rarity are at work that new offers must repeat some of them.</summary>
    [Theory]
    [InlineData("Dash", "Saffron")]
    [InlineData("Maple", "Clover", "Juniper", "Barley", "Nettle")]
    public void New_faces_are_neither_the_floors_own_gardener_nor_those_shown_before(params string[] atWork)
    {
        // Index pairs each name with its position, so the first name works on crop floor 0, the
        // floor for which the offers below are drawn.
        foreach ((int floor, string name) in atWork.Index())
            game.floorManager.GetOrAddFloor(game.Template.cropFloorDefs[floor].defId).staffId = name + Bear;
        string[] shown = [];
        // Each round hands the faces of the round before to Draw, so a hundred rounds also cover
        // the case that known faces have to come back after one round.
        for (int i = 0; i < 100; i++)
        {
            string[] faces = [.. GardenerOffers.Draw(game, game.Template.cropFloorDefs[0].defId, shown)
                .Select(static card => card.GetReward(0)!.dropType!)];
            // Except also drops duplicates, so a count of 3 needs three different faces, none from
            // the last offer and none equal to the floor's own gardener. Gardeners of the other
            // floors may appear.
            Assert.Equal(3, faces.Except(shown).Except([atWork[0] + Bear]).Count());
            shown = faces;
        }
    }

    [Fact]
    public void New_faces_wait_until_one_is_chosen_even_if_the_panel_is_closed_or_the_game_restarted()
    {
        GameContent.Open(GameContent.FindFolder());
        Floor floor = Hire(0, "Maple");
        LootChoice[] faces = Ask(floor);
        GardenerLootChoiceSelectView panel =
            GameObject.Instantiate(Templates.Load<GardenerLootChoiceSelectView>("garden/gardener")!);
        panel.Initialize(game, new GameObject("Garden").AddComponent<GardenGameView>(), floor.floorId, faces);
        // Neither closing the panel nor the first update of a new session may draw again.
        // Assert.Same compares references, so even a new offer with equal faces would fail.
        panel.OnClose();
        Scenes.Clear();
        Floors.OnFirstUpdate();
        Assert.Same(faces, floor.staffChoice);

        Floors.ChooseGardener(floor.floorId, 0, 0, null);
        Assert.Equal((GardenerOffers.Who(faces[0]), null), (floor.staffId, floor.staffChoice));
    }

    /// <summary>The season's gardener is free, so the player could otherwise hire it for every floor whose offers wait.</summary>
    [Fact]
    public void Offers_that_wait_share_only_the_seasons_gardener_who_then_works_on_one_floor()
    {
        Floor[] floors = [Hire(0, "Maple"), Hire(1, "Maple"), Hire(2, "Maple")];
        // Two offers of three cards make six names, and six distinct ones mean that the waiting
        // offers have nobody in common. Asking thirty times makes a chance success unlikely.
        for (int i = 0; i < 30; i++)
            Assert.Equal(6, floors[..2].SelectMany(Ask).Select(GardenerOffers.Who).Distinct().Count());

        BattlePassDef season = BattlePassDef.GetActive()!;
        (game.battlePassManager.battlePassId, game.battlePassManager.isEliteClaimed) = (season.id, true);
        string company = season.GetBattlePassEliteGuest()!;
        // The season's gardener is the third card and costs nothing. Ask runs before staffChoice
        // is read, because C# evaluates a tuple from left to right, so the cost belongs to the new
        // offer.
        Assert.All(floors, floor => Assert.Equal((company, 0), (GardenerOffers.Who(Ask(floor)[2]), floor.staffChoice![2].GetCostCount())));
        Floors.ChooseGardener(floors[1].floorId, 2, 0, null);
        Assert.Equal(company, floors[1].staffId);
        // The hire must also change the offers that already wait on the other two floors: their
        // third card becomes someone else, who has a price.
        Assert.All([floors[0], floors[2]], floor =>
        {
            Assert.DoesNotContain(company, floor.staffChoice!.Select(GardenerOffers.Who));
            Assert.NotEqual(0, floor.staffChoice![2].GetCostCount());
        });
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
            // The finder may be offered as long as the gems found so far are below dropCount times
            // dropLvl, the sum of all finds. It is compared after each day's update, so the day of
            // the last find already counts as finished.
            Assert.Equal(game.GetResourceCount(SpecType.Gems) - before < finds.dropCount * finds.dropLvl, HiddenGems.MayAsk(game, finder));
        }
        // Makes sure that the thirty days were enough to reach the last find. Otherwise the loop
        // could pass without ever seeing the offer end.
        Assert.False(HiddenGems.MayAsk(game, finder));
    }

    [Fact]
    public void One_more_gardener_that_was_bought_before_the_floors_first_works_there_too()
    {
        string floorId = game.Template.cropFloorDefs[0].defId;
        game.UnlockFloorOnly(floorId);
        Floor floor = game.floorManager.GetFloor(floorId)!;
        game.ModifyResourceCount(SpecType.Gold, new IdleNum(1, 9), AnalyticsSource.StartGrant);
        // Bought while nobody works on the floor, so the extra gardener has to be remembered.
        // Maple then brings 2, the first and the bought one, the change to Dash keeps 2, and after
        // the second purchase Clover brings 3.
        Floors.PurchasePerkManual(new AutoUpgradeOption { floorId = floorId, perkType = SpecType.Perk_Gardener });
        Choose("Maple", 2);
        Choose("Dash", 2);
        Floors.PurchasePerkManual(new AutoUpgradeOption { floorId = floorId, perkType = SpecType.Perk_Gardener, tgtLvl = 1 });
        Choose("Clover", 3);

        // A save from before 1.1.9, in which the floor has too few: they come when it is opened, once.
        floor.staffCount = 2;
        // The first pass raises the count from 2 to 3, and the second must leave it at 3.
        for (int i = 0; i < 2; i++)
        {
            floor.Init();
            Floors.OnFirstUpdate();
            Assert.Equal((3, 3), (floor.staffCount, floor.unitsManager.units.Count));
        }

        // Compares the saved number with the units present, since the two are kept separately and
        // could drift apart.
        void Choose(string name, int gardeners)
        {
            GardenersAtWork.Hire(modes.gardenGameAI.context, floorId, name + Bear);
            Assert.Equal((gardeners, gardeners), (floor.staffCount, floor.unitsManager.units.Count));
        }
    }

    /// <summary>
    /// Writes the floor's state directly, without paying and without passing through an offer.
    /// </summary>
    private Floor Hire(int cropFloor, string name)
    {
        Floor floor = game.floorManager.GetOrAddFloor(game.Template.cropFloorDefs[cropFloor].defId);
        (floor.lvl, floor.staffId, floor.staffCount) = (3, name + Bear, 1);
        return floor;
    }

    /// <summary>
    /// Replaces any offer that the floor already has. The empty list tells Draw that no faces were
    /// shown before, so earlier ones may return.
    /// </summary>
    private LootChoice[] Ask(Floor floor)
    {
        game.SetFloorStaffChoices(floor.floorId, GardenerOffers.Draw(game, floor.floorId, []));
        return floor.staffChoice!;
    }
}
