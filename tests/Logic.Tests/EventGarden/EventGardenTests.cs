/*
 * Tests how the event's garden and the garden at home affect each other through one shared
 * PlayerData. Go builds a new GameModes on that player, so progress passes from one visit to the
 * next through the player's saves alone. Grow, Play and Stay then buy levels, run frames, or run
 * frames while the clock moves along. Which event is active follows from the clock, so tests move
 * clock.Now to end an event or reach the next one. Some tests skip GameModes for the event and
 * load its greenhouse, a CoreGame, straight from player.eventSave.
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Away;
using Tolvane.Merrowdale.Balance;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Renovation;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.Events;

/// <summary>An event's garden, and how playing in it affects the garden at home.</summary>
public sealed class EventGardenTests : IDisposable
{
    /// <summary>
    /// Both are in seconds. 691200 is 8 days, and the tests move the clock by halves of it: after 4
    /// days another event is active that brings no garden, after 8 days one that brings a garden
    /// again.
    /// </summary>
    private const int Regatta = 1767596400, UntilNext = 691200;

    private readonly PlayerData player = new();
    /// <summary>
    /// Starts one hour into the event. The clock is handed to no one, yet setting Now changes which
    /// event the game sees, so it must be disposed after the test.
    /// </summary>
    private readonly GameClock clock = new(DateTimeOffset.FromUnixTimeSeconds(Regatta + 3600));

    public EventGardenTests()
    {
        LogicModule.Use(typeof(GardenIncome).Assembly);
        LoadedData.LoadFolder(Path.Combine(GameContent.FindFolder(), "gamedata"));
    }

    /// <summary>
    /// Worked out anew at each read for the event active at that moment. A test that moves the
    /// clock must first copy the old goals if it still needs them.
    /// </summary>
    private static (int TotalLvl, LootChest Prize)[] Goals => EventGoals.In(LiveEventDef.GetActive());

    public void Dispose() => clock.Dispose();

    [Fact]
    public void Event_garden_rewards_are_paid_once_and_the_home_garden_stays_unchanged()
    {
        // The home garden is played before its snapshot is taken, so the comparison covers a save
        // with some progress in it.
        GameModes home = Go(isEventGarden: false);
        Play(home);
        string before = SerializerUtil.Serialize(player.gardenSave);

        GameModes away = Go(isEventGarden: true);
        // Stops one level short of the first goal. The gems are read there, so the one level that
        // follows can add nothing but the prize to the count.
        Grow(away, Goals[0].TotalLvl - 1);
        IdleNum gems = away.gardenGame.GetResourceCount(SpecType.Gems);
        Grow(away, 1);
        Assert.Equal(gems + Goals[0].Prize.dropCount, away.gardenGame.GetResourceCount(SpecType.Gems));
        // TakeNews hands out a reached goal and forgets it, which is why the same call comes back
        // empty the second time.
        Assert.Equal([Goals[0]], EventGoals.TakeNews(player.eventSave!));
        Assert.Empty(EventGoals.TakeNews(player.eventSave!));
        Play(away);
        Assert.Equal(before, SerializerUtil.Serialize(player.gardenSave));

        // A second visit continues the first one and pays no reward again.
        IdleNum all = player.metaSave.resourceManager.Get(SpecType.Gems);
        away = Go(isEventGarden: true);
        Assert.True(GardenProgress.TotalCropLvl(away.gardenGame) >= Goals[0].TotalLvl);
        // The total was read from metaSave after the event visit. Finding the same number at home
        // shows that both gardens draw on one stock of gems and that going back and forth adds
        // none.
        Assert.Equal(all, Go(isEventGarden: false).gardenGame.GetResourceCount(SpecType.Gems));
    }

    /// <summary>
    /// Playing in the event's garden raises the gold for the player's next absence as much as playing in the garden at home does.
    /// </summary>
    [Fact]
    public void Play_time_in_the_event_garden_raises_away_income_like_play_time_at_home()
    {
        GameModes home = Go(isEventGarden: false);
        Grow(home, 1);
        string floor = home.gardenGame.Template.cropFloorDefs[0].defId;
        home.gardenGameAI.GetAISubController<FloorAISubController>()!.ChooseGardener(floor, 0, 0, null);
        Stay(home, 10);
        // Three measurements enclose two stretches of 600 seconds, the first in the event's garden
        // and the second at home. The gain over the first divided by the gain over the second is 1
        // when both count alike.
        double first = Night();
        Stay(Go(isEventGarden: true), 600);
        home = Go(isEventGarden: false);
        Stay(home, 1);
        home.gardenGameAI.GetAISubController<AFKGardenAISubController>()!.ClaimAFKGold(0, null);
        double afterGalley = Night();
        Stay(home, 600);
        Assert.InRange((afterGalley - first) / (Night() - afterGalley), 0.95, 1.05);

        // Dividing the gold for eight hours away by the current income rate gives seconds of
        // income, so a change of the rate itself cancels out. The function captures the variable
        // home, so after home is reassigned it measures the newly loaded garden.
        double Night() => (TimeAway.GoldFor(home.gardenGame, 8 * 3600) / GardenIncome.Of(home.gardenGame).Rate).Standard();
    }

    [Fact]
    public void Actions_in_the_event_garden_count_once_for_the_race_and_daily_tasks()
    {
        player.metaSave.perksManager.GetOrAddPerk("Renown").lvl = 9;
        Play(Go(isEventGarden: false));
        // The target of 9 lies well above the two counts expected here, so the task stays
        // unfinished throughout. The list is cleared first to leave this task alone in it.
        var task = new BPTask { taskType = BPTaskType.WatchAds, target = 9 };
        player.metaSave.battlePassManager.tasks.Clear();
        player.metaSave.battlePassManager.tasks.Add(task);
        for (int visit = 1; visit <= 2; visit++)
        {
            GameModes away = Go(isEventGarden: true);
            // Load the save a second time, as when a newer one arrives: nothing may count twice after that.
            away.Load(player);
            TeaBreak.Spend(away.gardenGame, "Investor");
            // The progress already equals the goal of 1, so the quest can be claimed at once
            // without playing for it.
            away.gardenGame.questManager.quest =
                new QuestCollectCoins(1, new LootChoice([LootChest.ChestGems(1)], [])) { curProgress = IdleNum.one };
            away.gardenGameAI.GetAISubController<QuestAISubController>()!.ClaimQuest(0, null);
            // The totals run on over both visits: (25, 1) after the first and (50, 2) after the
            // second. If the second Load made actions count twice, the first visit would already
            // show more.
            Assert.Equal((25 * visit, visit), (player.metaSave.liveEventManager.GetRacePtsDelta(), task.count));
        }
    }

    [Fact]
    public void The_greenhouse_pays_its_own_rewards_and_an_offered_present_survives_a_restart()
    {
        (int, LootChest)[] galley = Goals;
        clock.Now = clock.Now.AddSeconds(UntilNext / 2);
        Assert.NotEqual(galley, Goals);
        GameModes home = Go(isEventGarden: false);
        // Has to come before player.eventSave is read below, because this test builds no GameModes
        // for the event.
        LTEGardenGameAI.PreInitialization(player);
        var room = new CoreGame();
        room.Initialize(player.eventSave!, player.metaSave);
        string[] crops = [.. CropBeds.Defs(room).Select(static def => def.defId)];
        IdleNum gems = home.gardenGame.GetResourceCount(SpecType.Gems);
        // Pay runs after both plantings, but the first goal's prize may arrive once. It goes to
        // the home garden, which is the game passed to Pay.
        for (int i = 0; i < 2; i++)
        {
            CropBeds.Plant(room, CropBeds.Of(room), crops[0], Goals[0].TotalLvl - 1);
            EventGoals.Pay(player.eventSave!, EventGoals.TotalLvl(room), home.gardenGame);
        }
        Assert.Equal(gems + Goals[0].Prize.dropCount, home.gardenGame.GetResourceCount(SpecType.Gems));
        foreach (string crop in crops)
            CropBeds.Plant(room, CropBeds.Of(room), crop, CropBeds.HighestLvl(room));
        // With every crop at its highest level the total is exactly that of the last goal, so the
        // last goal can be reached and no levels are left beyond it.
        Assert.Equal(Goals[^1].TotalLvl, EventGoals.TotalLvl(room));

        var ai = new CoreGameAI(room, null);
        ai.Initialize();
        // Runs at most 2400 steps of 0.05, or 120 simulated seconds, and stops early once Mama
        // Bear is ready to give her present.
        for (int i = 0; i < 2400
            && room.GetUnit(room.GetUnitIdByTemplateId("MamaBearGuestUnitTemplate"))!.unitState is not UnitStateMamaBearReward; i++)
            ai.OnUpdate(0.05f);
        // In a new event garden, Mama Bear owes the player no present.
        Assert.Empty(MamaBearAISubControllerExt.TakeOwed(new LTEGardenSaveGame()));
        // In the played garden Mama Bear has eaten her lunch: after a restart she must offer her present, not ask for lunch again.
        var again = new CoreGame();
        // Loading the same event save into a new CoreGame plays the part of a restart. Just 20
        // steps, one simulated second, follow, too few to sit through her whole visit again.
        again.Initialize(player.eventSave!, player.metaSave);
        ai = new CoreGameAI(again, null);
        ai.Initialize();
        for (int i = 0; i < 20; i++)
            ai.OnUpdate(0.05f);
        Assert.IsType<UnitStateMamaBearReward>(again.GetUnit(again.GetUnitIdByTemplateId("MamaBearGuestUnitTemplate"))!.unitState);
        // Taking the owed present also removes it from the save, so a second call finds nothing.
        Assert.Single(MamaBearAISubControllerExt.TakeOwed(player.eventSave!));
        Assert.Empty(MamaBearAISubControllerExt.TakeOwed(player.eventSave!));
    }

    [Fact]
    public void Settings_changed_in_the_event_garden_apply_to_the_whole_game()
    {
        GameModes away = Go(isEventGarden: true);
        var view = new GardenGameView();
        away.Answer(view, null, null);
        // Raises the view's event by hand, as a tap in the settings would. Answer must have
        // subscribed to it, or this call would throw. The choice has to land in metaSave, which
        // both gardens share.
        view.ViewEventCCPAOptOutChanged!(EventDataPool.instance.GetViewEventCCPAOptOutChangedData(true));
        Assert.True(player.metaSave.settingsManager.isCCPAOptOut);
    }

    [Fact]
    public void A_present_left_in_the_endless_offer_is_paid_once_and_at_home()
    {
        const int gold = 8;
        player.metaSave.perksManager.GetOrAddPerk("Renown").lvl = 9;
        GardenGame away = Go(isEventGarden: true).gardenGame;
        EndlessOfferGardenAISubControllerExt.Follow(away);
        // Marks the offers up to index 7 as bought, so the present at index 8 is the next one and
        // still unclaimed when the event ends four days later.
        away.storeManager.endlessOfferData.boughtIndex = gold - 1;
        clock.Now = clock.Now.AddDays(4);
        // Follow runs once more in the event's garden after the event is over. The present must
        // still be there for the garden at home afterwards.
        EndlessOfferGardenAISubControllerExt.Follow(away);

        GardenGame home = Go(isEventGarden: false).gardenGame;
        LootChest present = EndlessOfferGardenAISubControllerExt.GetEndlessOffer(home, gold)!.buy!;
        // The present is worth a number of seconds of income, so its gold is worked out for the
        // home garden. The expected sum is fixed before Follow pays; the second Follow must add
        // nothing, and the offer's eventId is then null.
        IdleNum all = home.GetResourceCount(SpecType.Gold) + LootRouter.GoldFor(home, LootRouter.SecondsIn(present.specType));
        for (int i = 0; i < 2; i++)
            EndlessOfferGardenAISubControllerExt.Follow(home);
        Assert.Equal((all, null), (home.GetResourceCount(SpecType.Gold), home.storeManager.endlessOfferData.eventId));
    }

    [Fact]
    public void The_next_event_brings_a_fresh_garden()
    {
        GameModes away = Go(isEventGarden: true);
        Grow(away, 5);
        // The id is kept as a string because the next event replaces the contents of
        // player.eventSave.
        string first = player.eventSave!.eventId!;
        Assert.False(EventGarden.IsOver((LTEGardenGame)away.gardenGame));

        clock.Now = clock.Now.AddSeconds(UntilNext / 2);
        Assert.True(EventGarden.IsOver((LTEGardenGame)away.gardenGame));
        Assert.False(EventGarden.IsBroughtBy(LiveEventDef.GetActive()));

        clock.Now = clock.Now.AddSeconds(UntilNext / 2);
        away = Go(isEventGarden: true);
        Assert.NotEqual(first, player.eventSave!.eventId);
        Assert.Equal(0, GardenProgress.TotalCropLvl(away.gardenGame));
        string floor = away.gardenGame.Template.cropFloorDefs[0].defId;
        // A fresh garden holds the price of its first floor plus one gold. Grow relies on this
        // when it unlocks that floor before adding gold of its own.
        Assert.Equal(away.gardenGame.GetFloorUnlockCost(floor) + IdleNum.one, away.gardenGame.GetResourceCount(SpecType.Gold));
    }

    [Fact]
    public void A_full_grown_event_garden_is_not_offered_for_renovation()
    {
        GardenGame game = Go(isEventGarden: true).gardenGame;
        // Raising each floor by one less than the maximum must bring it to the maximum, as the sum
        // over the floors confirms. Even then the garden can't meet the renovation requirement,
        // and that is what keeps the offer away.
        foreach (CropFloorDef crop in game.Template.cropFloorDefs)
            GardenGameExt.RaiseLvl(game, crop.defId, (int)game.Template.gardenMaxLvlType - 1, []);
        Assert.Equal(game.Template.cropFloorDefs.Length * (int)game.Template.gardenMaxLvlType, GardenProgress.TotalCropLvl(game));
        Assert.False(game.IsHaveEnough(game.GetPretigeRequirement()));
    }

    [Fact]
    public void Every_star_brings_a_card_that_doubles_the_harvest_of_its_floor()
    {
        GameModes away = Go(isEventGarden: true);
        var game = (LTEGardenGame)away.gardenGame;
        string card = ((LTEGardenTemplate)game.Template).cardDefs[0].staffTemplateId, floor = game.Template.cropFloorDefs[0].defId;
        Grow(away, Star.All[0].CropLvl - 1);
        // A card the player doesn't have yet is at level -1. The first copy brings it to level 0
        // with a count of 1, and that level already doubles the floor.
        Assert.Equal(-1, game.lteCardsManager.GetCardLvl(card));
        Grow(away, 1);
        Assert.Equal((0, 1), (game.lteCardsManager.GetCardLvl(card), game.lteCardsManager.GetCardCount(card)));
        Assert.Equal(new IdleNum(2), EventCards.FactorOf(game, game.Template, floor));
        Assert.Equal(IdleNum.one, EventCards.FactorOf(game, game.Template, game.Template.cropFloorDefs[1].defId));

        // Measured with one card in place. A second copy doubles the delivery again, so two cards
        // give four times the harvest of none.
        IdleNum one = GardenIncome.Of(game).Delivery(floor);
        game.ModifyLTECardCount(card, 1);
        Assert.Equal(2, (GardenIncome.Of(game).Delivery(floor) / one).Standard(), 0.01);
    }

    /// <summary>Bonuses from the garden at home don't count in the event's garden: long-time players would finish it in minutes.</summary>
    [Fact]
    public void Only_the_purchased_gold_bonus_applies_in_the_event_garden_as_well()
    {
        // Both gardens are described before any bonus is added. The home text must change later,
        // which proves that the bonuses work at all; without that, an unchanged event text would
        // mean little.
        string first = Helps(isAway: true), atHome = Helps(isAway: false);
        GardenGame home = Go(isEventGarden: false).gardenGame;
        home.metaPerksManager.GetOrAddPerk("Renown").lvl = 30;
        home.playerStatsManager.SetPlayerStat(PlayerStat.HeartLvl, 40);
        home.dailyStreakManager.curStreakDay = 30;
        foreach (PerkTemplate keepsake in Keepsakes.All)
            home.UpdateMetaPerk(keepsake.templateId, PerkStatus.Unlocked, 0);
        home.avatarManager.you = Avatar.CreateRandom("YouAvatarUnitTemplate");
        home.EquipGear(0, home.CreateNewGear(GearTemplate.GetGearTemplatesBySlotRarity(GearSlot.Head, GearRarity.Rare)![0].templateId).gid,
            GearSlot.Head);
        Assert.NotEqual(atHome, Helps(isAway: false));
        Assert.Equal(first, Helps(isAway: true));

        home.storeManager.IncPurchaseCount("PermaX2Gold", 1);
        Assert.NotEqual(first, Helps(isAway: true));

        string Helps(bool isAway)
        {
            GardenGame garden = Go(isAway).gardenGame;
            var room = new CoreGame();
            room.Initialize(isAway ? player.eventSave! : player.gardenSave!, player.metaSave);
            // The event has two places to check, the garden and its greenhouse, while at home the
            // garden alone counts and the room is left out.
            BaseGame[] places = isAway ? [garden, room] : [garden];
            // Puts the four kinds of bonus for each place into one text, so a change in any of
            // them makes the texts differ.
            return string.Join(' ', places.Select(place =>
                $"{GlobalFactors.Of(place, garden.idleStatsManager)} {HeartPerks.Of(place, SpecType.Perk_TipMul)} {Keepsakes.OnLadder(place)} {WornEffects.Sum(place, SpecType.AvatarPrimaryMvSpd)}"));
        }
    }

    /// <summary>
    /// Load must come before PostInitialize, which works on the loaded game. Each call builds a
    /// separate GameModes on the same player; the earlier one simply gets no more updates.
    /// </summary>
    private GameModes Go(bool isEventGarden)
    {
        var modes = new GameModes(isEventGarden: isEventGarden);
        modes.Load(player);
        modes.PostInitialize();
        return modes;
    }

    /// <summary>
    /// Runs 200 frames of 0.05, ten seconds of play, without moving the clock. Use Stay where the
    /// passing of real time matters.
    /// </summary>
    private static void Play(GameModes modes)
    {
        for (int i = 0; i < 200; i++)
            modes.OnUpdate(0.05f);
    }

    /// <summary>
    /// Takes ten steps per second and moves the clock before each update, so frame time and clock
    /// time stay equal: 600 seconds are 6000 steps of 0.1.
    /// </summary>
    private void Stay(GameModes modes, int seconds)
    {
        for (int i = 0; i < seconds * 10; i++)
        {
            clock.Now = clock.Now.AddSeconds(0.1);
            modes.OnUpdate(0.1f);
        }
    }

    /// <summary>
    /// Raises the lowest floor only. Unlocking it counts as its first level, so Grow(modes, 5) on a
    /// locked floor unlocks it and then buys four more. The unlocking is paid from the gold the
    /// garden already has, the levels from the gold added here.
    /// </summary>
    private static void Grow(GameModes modes, int levels)
    {
        GardenGame game = modes.gardenGame;
        string floor = game.Template.cropFloorDefs[0].defId;
        FloorAISubController floors = modes.gardenGameAI.GetAISubController<FloorAISubController>()!;
        if (!game.IsFloorUnlocked(floor))
        {
            floors.ConsumeCostUnlockFloor(floor);
            levels--;
        }
        game.ModifyResourceCount(SpecType.Gold, new IdleNum(1e9), AnalyticsSource.Cheat);
        floors.ConsumeCostToLvl(floor, levels);
    }
}
