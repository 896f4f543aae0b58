/*
 * Plays the greenhouse's model and AI in simulated time and checks the balances, units and prices
 * that result. Open builds a game and its AI on the save inside the one shared PlayerData, Play
 * advances that AI in fixed steps, and the tests read the outcome from the game. Calling Open a
 * second time in a test stands for the player leaving and coming back, as nothing but the
 * PlayerData passes from one game to the next. The constructor loads the content and the rules
 * first, since the tests look up templates and prices from them.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests;

/// <summary>Plays the greenhouse without a display.</summary>
public sealed class GreenhouseTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test, so progress is shared between the Open calls of
    /// one test but not between tests.
    /// </summary>
    private readonly PlayerData player = new();

    public GreenhouseTests()
    {
        GameContent.Open(GameContent.FindFolder());
        PlayedGame.OpenRules();
        // Has to run before Open, which relies on player.gardenSave being present.
        CoreGameAI.PreInitialization(player);
    }

    /// <summary>
    /// Touch ends the player's absence, as the test about being away shows, so a test that stops
    /// halfway doesn't leave the next one with sleeping gardeners.
    /// </summary>
    public void Dispose() => PlayedGame.Touch();

    [Fact]
    public void Greenhouse_guests_pay_for_crops_and_the_room_is_restored_from_the_save()
    {
        (CoreGame game, CoreGameAI ai) = Open();
        string[] crops = [.. GardenTemplate.GetGardenTemplateById(game.room.templateId)!.cropFloorDefs.Select(d => d.defId)];
        CropAISubController growing = ai.GetAISubController<CropAISubController>()!;

        // Nothing grows before the first crop is unlocked, and the second can't be unlocked before it.
        Play(ai, 5);
        growing.ConsumeCostAndUnlockCrop(crops[1]);
        Assert.Equal(IdleNum.zero, game.GetResourceCount(SpecType.Gold));
        // The balance was just shown to be zero, so this also checks that the first crop can be
        // had without any gold.
        growing.ConsumeCostAndUnlockCrop(crops[0]);
        Assert.True(game.IsCropUnlocked(crops[0]) && !game.IsCropUnlocked(crops[1]));

        Play(ai, 60);
        IdleNum earned = game.GetResourceCount(SpecType.Gold), basket = game.GetCropHarvestValue(crops[0]);
        // Three baskets are a lower bound, not an exact sum, because the number of guests served
        // depends on walking and growing times.
        Assert.True(earned >= 3 * basket, $"{earned} after a minute, at {basket} a guest");

        // By now Mama Bear has eaten her lunch and offers a reward.
        Assert.IsType<UnitStateMamaBearReward>(game.GetUnit(game.GetUnitIdByTemplateId("MamaBearGuestUnitTemplate"))!.unitState);

        LootChest price = game.GetCropLvlUpCost(crops[0]);
        // Exactly the price is granted and no time is played until the check, so a level-up that
        // is charged once brings the balance back to what was earned.
        game.GrantLoot(price, AnalyticsSource.Cheat);
        growing.ConsumeCostToLvlUpCrop(crops[0]);
        Assert.Equal(earned, game.GetResourceCount(SpecType.Gold));
        Assert.True(game.GetCropHarvestValue(crops[0]) > basket);

        // The lock belongs to this AI and isn't released. The AI from the next Open has to run
        // without it, or the gold could not rise again below.
        ai.pauseLocks.Inc("test");
        Play(ai, 30);
        Assert.Equal(earned, game.GetResourceCount(SpecType.Gold));

        // Read again after the level-up, so that the reopened game is compared with the raised
        // value and not with the first one.
        basket = game.GetCropHarvestValue(crops[0]);
        (game, ai) = Open();
        Assert.Equal(basket, game.GetCropHarvestValue(crops[0]));
        Play(ai, 60);
        Assert.True(game.GetResourceCount(SpecType.Gold) > earned);
    }

    [Fact]
    public void Greenhouse_purchases_cost_their_price_once_even_if_requested_twice()
    {
        (CoreGame game, CoreGameAI ai) = Open();
        string[] crops = [.. GardenTemplate.GetGardenTemplateById(game.room.templateId)!.cropFloorDefs.Select(d => d.defId)];
        CropAISubController growing = ai.GetAISubController<CropAISubController>()!;
        // The second crop, which is bought below, can't be unlocked before this one.
        growing.ConsumeCostAndUnlockCrop(crops[0]);
        PerkDef perk = CropBeds.PerksOf(CropBeds.Find(game, crops[0])!).First();
        // FindIndex gives -1 if nothing matches, so the test needs at least one table that is
        // still locked at the start.
        int table = game.tableManager.tables.FindIndex(static t => t.status == DecorStatus.Locked);

        Buy(game.GetCropUnlockCost(crops[1]), () => growing.ConsumeCostAndUnlockCrop(crops[1]));
        Buy(LootChest.ChestGold(FloorPrices.Perk(game.gardenLvl, perk)),
            () => ai.GetAISubController<PerksAISubController>()!.ConsumeCostToUnlockGardenPerk(perk.perkId));
        Buy(game.GetTableUnlockCost(table), () => ai.GetAISubController<TableAISubController>()!.ConsumeCostAndUnlockTable(table));

        // Grants three times the price and asks twice, so the second request can't fail for lack
        // of money. At a price of 100 the balance must drop by 100, not by 200.
        void Buy(LootChest price, Action ask)
        {
            // The tripled amount goes into a new chest, so that price keeps its own count for the
            // comparison below.
            game.GrantLoot(new LootChest(price) { dropCount = price.dropCount * 3 }, AnalyticsSource.Cheat);
            IdleNum before = game.GetResourceCount(price.specType);
            ask();
            ask();
            Assert.Equal((before - price.dropCount).Standard(), game.GetResourceCount(price.specType).Standard(), 3);
        }
    }

    [Fact]
    public void Each_greenhouse_visitor_gives_a_reward_only_once()
    {
        (CoreGame game, CoreGameAI ai) = Open();
        ai.GetAISubController<CropAISubController>()!.ConsumeCostAndUnlockCrop(
            GardenTemplate.GetGardenTemplateById(game.room.templateId)!.cropFloorDefs[0].defId);
        MamaBearAISubController mama = ai.GetAISubController<MamaBearAISubController>()!;
        // The offer is read before it is claimed. Its index, 1, has to be the one that is passed
        // to the claim, or the expected amount would belong to another reward.
        LootChest gems = mama.GetOrGenMamaBearReward()[1].rewards![0];
        IdleNum before = game.GetResourceCount(gems.specType);
        // The second claim must add nothing, so one reward is expected after two rounds.
        for (int i = 0; i < 2; i++)
            mama.ClaimMamaBearReward(1, static (_, _) => { });
        Assert.Equal(before + gems.dropCount, game.GetResourceCount(gems.specType));

        PartnerAISubController partner = ai.GetAISubController<PartnerAISubController>()!;
        // Shortens the wait to one second, so that three seconds of play are enough for the
        // visitor to arrive.
        partner.secTillPartner = 1;
        Play(ai, 3);
        long visitor = partner.partnerInstanceId;
        Assert.Contains(visitor, game.room.unitInstanceIds);
        LootChest purse = partner.GetOrGenPartnerReward()!;
        LootChest? claimed = null;
        partner.ClaimPartnerReward((_, reward) => claimed = reward);
        Assert.Equal(purse, claimed);
        Assert.Null(partner.GetOrGenPartnerReward());
        // No time is played after the claim, so the visitor has to leave the room within the claim
        // itself.
        Assert.DoesNotContain(visitor, game.room.unitInstanceIds);
    }

    [Fact]
    public void While_the_player_is_away_gardeners_finish_their_round_and_sleep_and_guests_wait()
    {
        (CoreGame game, CoreGameAI ai) = Open();
        foreach (CropFloorDef crop in CropBeds.Defs(game).Take(3))
            game.UnlockCrop(crop.defId, default);
        game.UnlockTableSet(1, DecorStatus.Unlocked);
        Unit[] gardeners = [.. game.unitsManager.units.Values.Where(static unit => unit.Template is StaffUnitTemplate)];
        Play(ai, 30);
        // Advances by single steps to stop at the moment a gardener has a crop in hand. That gives
        // the absence an unfinished round to begin with.
        while (!Array.Exists(gardeners, static unit => unit.unitState is UnitStateCarryCrop))
            ai.OnUpdate(0.05f);
        IdleNum before = Gold(game);

        Presence.Follow(isAway: true);
        Play(ai, 60);
        IdleNum asleep = Gold(game), dearest = game.GetCropHarvestValue(CropBeds.Defs(game)[2].defId);
        // Each gardener may finish one round, worth at most the dearest crop. With 2 gardeners and
        // a dearest crop of 50, the income must be above 0 and at most 100.
        Assert.True(asleep > before && asleep <= before + gardeners.Length * dearest, $"{before}, then {asleep}");
        Play(ai, 600);
        Assert.Equal(asleep, Gold(game));
        Assert.All(gardeners, static unit => Assert.IsType<UnitStateHibernate>(unit.unitState));
        // Fewer distinct positions than gardeners would mean that two of them sleep on the same
        // spot.
        Assert.Equal(gardeners.Length, gardeners.DistinctBy(static unit => unit.pos).Count());
        Assert.All(game.tableManager.tables.Take(2),
            table => Assert.IsType<UnitStateWaitForCrop>(game.GetUnit(table.unitInSeat[0])!.unitState));

        PlayedGame.Touch();
        Play(ai, 20);
        Assert.True(Gold(game) > asleep);
        Assert.DoesNotContain(gardeners, static unit => unit.unitState is UnitStateHibernate);
    }

    [Fact]
    public void Coins_on_the_floor_crops_on_their_way_and_Mama_Bears_first_present_are_kept_when_the_player_leaves()
    {
        (CoreGame game, CoreGameAI ai) = Open();
        Play(ai, 1);
        game.UnlockCrop(CropBeds.Defs(game)[0].defId, default);
        while (game.itemsManager.items.Count < 3)
            Play(ai, 1);
        // One coin is picked up and the others stay, so the sum below covers both collected and
        // lying coins.
        RoomTips.PickUp(game, game.itemsManager.items.Keys.First());
        Unit gardener = game.unitsManager.units.Values.First(static unit => unit.Template is StaffUnitTemplate);
        while (gardener.unitState is not UnitStateCarryCrop)
            ai.OnUpdate(0.05f);
        // Counts the crop in hand as if it were already paid for. With 100 gold, a crop worth 5
        // and two coins of 10, the player must find 125 on return.
        IdleNum kept = Gold(game) + ((UnitStateCarryCrop)gardener.unitState).value.dropCount;
        foreach (Item coin in game.itemsManager.items.Values)
            kept += coin.chest!.dropCount;

        // The second visit would reveal coins or a crop that are paid out again each time the save
        // is opened.
        for (int visit = 0; visit < 2; visit++)
        {
            (game, ai) = Open();
            Play(ai, 1);
            Assert.Equal(kept, Gold(game));
            Assert.IsType<UnitStateMamaBearReward>(game.GetUnit(game.GetUnitIdByTemplateId("MamaBearGuestUnitTemplate"))!.unitState);
        }
    }

    [Fact]
    public void A_tapped_crop_bed_reports_its_crop_and_its_number()
    {
        (CoreGame game, _) = Open();
        CoreGameView view = new GameObject("View").AddComponent<CoreGameView>();
        CropSlotView bed = new GameObject("Bed").AddComponent<CropSlotView>();
        CropSlotViewCtrlHarvesting harvesting = bed.CreateOrGetCropSlotViewCtrl<CropSlotViewCtrlHarvesting>(game, view);
        // A second request must return the existing controller, or the one checked below would not
        // be the one that the bed uses.
        Assert.Same(harvesting, bed.CreateOrGetCropSlotViewCtrl<CropSlotViewCtrlHarvesting>(game, view));

        var tapped = new List<(string, int)>();
        bed.Initialize(game, view, new GameObject("Room").AddComponent<RoomView>(), "Carrot", 3,
            new PlacementSettings(true, default, System.Numerics.Vector3.One));
        bed.ViewEventCropClicked += data => tapped.Add((data.templateId, data.slotIndex));
        bed.OnClicked();
        Assert.Equal([("Carrot", 3)], tapped);
        Assert.Equal(3, harvesting.CropSlotIndex);

        bed.Unload();
        // After Unload a tap must not reach the handler, so the list keeps its single entry and
        // the controller's index goes back to -1.
        bed.OnClicked();
        Assert.Single(tapped);
        Assert.Equal(-1, harvesting.CropSlotIndex);
    }

    /// <summary>The garden at home runs at the same time, but must not make the boost run out twice as fast.</summary>
    [Fact]
    public void A_boost_lasts_as_long_in_the_greenhouse_as_in_the_garden()
    {
        // Both games use the same PlayerData, and so the same boost.
        var home = new GameModes();
        home.Load(player);
        home.PostInitialize();
        (CoreGame game, CoreGameAI ai) = Open();
        Boosts.Extend(game, Boosts.GoldenHour, 600, 600);
        // 1200 steps of 0.05 seconds make 60 seconds, which leaves 540 of the 600. If both games
        // counted the time, only 480 would be left.
        for (int i = 0; i < 60 * 20; i++)
        {
            home.OnUpdate(0.05f);
            ai.OnUpdate(0.05f);
        }
        Assert.Equal(540, Boosts.SecLeft(game, Boosts.GoldenHour), 1.0);
    }

    /// <summary>
    /// Starts a game on the current state of the player's save. The game is initialized before the
    /// AI that is built on it.
    /// </summary>
    private (CoreGame Game, CoreGameAI Ai) Open()
    {
        var game = new CoreGame();
        game.Initialize(player.gardenSave!, player.metaSave);
        var ai = new CoreGameAI(game, null);
        ai.Initialize();
        return (game, ai);
    }

    private static IdleNum Gold(CoreGame game) => game.GetResourceCount(SpecType.Gold);

    /// <summary>
    /// Runs 20 updates of 0.05 seconds for each second, so 60 seconds are 1200 updates and no
    /// single step skips over a short state.
    /// </summary>
    private static void Play(CoreGameAI ai, int seconds)
    {
        for (int i = 0; i < seconds * 20; i++)
            ai.OnUpdate(0.05f);
    }
}
