/*
 * Moves a test clock past the start and end of events and checks that what the player has not
 * collected is paid once and then gone. Follow on a life cycle moves an event on, and the
 * UnclaimedRewards methods take what is owed, so many tests call them twice and expect nothing the
 * second time. The tests work on one played game per test, whose state they prepare directly.
 * FollowOneAnother checks the handover within a calendar, and Fair is a tiny life cycle that tests
 * the base class alone.
 */
using System.Numerics;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Endings;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Festival;
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Merge;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Pets;
using Tolvane.Merrowdale.Season;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.Yards;

namespace Merrowdale.Tests.Endings;

/// <summary>Events pay what they owe before they end. The clock starts on 13 October 2026.</summary>
public sealed class EventEndTests : IDisposable
{
    private readonly GameModes modes;
    private readonly GameClock clock = new(new DateTimeOffset(2026, 10, 13, 9, 0, 0, TimeSpan.Zero));

    public EventEndTests()
    {
        // The clock field is initialized before this body runs, so the game already begins on the
        // test's date.
        modes = PlayedGame.Begin();
        modes.gardenGame.metaPerksManager.GetOrAddPerk("Renown").lvl = 9;
    }

    private GardenGame Garden => modes.gardenGame;

    public void Dispose() => clock.Dispose();

    [Fact]
    public void An_event_pays_its_rewards_once_and_ends_before_the_next_one_begins()
    {
        var fair = new Fair { Now = "May" };
        // No event is running yet, so this call only begins "May".
        fair.Follow(Garden, null);
        IdleNum gems = Garden.GetResourceCount(SpecType.Gems);
        (fair.Gems, fair.HasMore, fair.Now) = (7, true, "June");
        // June is due, but HasMore gives "May" a last chance: it stays and pays its 7 gems. The
        // second call finds Gems at 0 and adds nothing.
        fair.Follow(Garden, null);
        fair.Follow(Garden, null);
        Assert.Equal(("May", gems + 7), (fair.In, Garden.GetResourceCount(SpecType.Gems)));

        // The fair "May" ends and no other begins. After a restart of the game, "May" must not pay its gems again.
        (fair.HasMore, fair.Now) = (false, null);
        fair.Follow(Garden, null);
        // The new object keeps only the id, as a saved game would, and owes 7 gems again. With no
        // next event, Follow must leave both the id and the player's gems alone.
        var afterRestart = new Fair { In = fair.In, Now = null, Gems = 7 };
        afterRestart.Follow(Garden, null);
        Assert.Equal(("May", gems + 7), (afterRestart.In, Garden.GetResourceCount(SpecType.Gems)));
        afterRestart.Now = "August";
        afterRestart.Follow(Garden, null);
        Assert.Equal("August", afterRestart.In);
    }

    /// <summary>Covers all calendars except that of races, which need a backend and are tested in Backend.Tests.</summary>
    [Fact]
    public void The_events_of_each_calendar_follow_one_another()
    {
        HouseGame homes = modes.houseGame;
        FollowOneAnother<BattlePassDef, BattlePassDefModel>(() => SeasonLife.Instance.Follow(Garden, null),
            () => Garden.battlePassManager.battlePassId);
        FollowOneAnother<PetEventDef, PetEventDefModel>(() =>
        {
            // The first call meets the new date with the old pet still in place, and the second
            // one can end that week because the store is now empty.
            PetLife.Instance.Follow(Garden, null);
            // Remove the biscuits that are left, as if the old pet had eaten them: otherwise its week would go on.
            Garden.petEventManager.resourceManager = new();
            PetLife.Instance.Follow(Garden, null);
        }, () => Garden.petEventManager.eventId);
        FollowOneAnother<FestivalDef, FestivalDefModel>(() => FestivalLife.Instance.Follow(homes, null),
            () => homes.festivalManager.eventId);
        FollowOneAnother<MergeEventDef, MergeEventDefModel>(() => SchoolLife.Instance.Follow(homes, null),
            () => homes.mergeEventManager.eventId);
        // This calendar has no Follow call here: asking for today's room is what moves the event
        // on.
        FollowOneAnother<HouseChallengeEventDef, HouseChallengeEventDefModel>(() => Challenges.Room(homes, Challenges.Today!),
            () => homes.houseManager.challengeEventId);
    }

    [Fact]
    public void Furniture_from_yesterdays_challenge_room_can_be_placed_again_today()
    {
        const string Lamp = "FloorLampSunFItemHDecorTemplate";
        HouseGame homes = modes.houseGame;
        // The player owns a single lamp, so it can only be free on the second day if yesterday's
        // room no longer holds it.
        homes.ModifyHouseDecorOwnedCount(Lamp, 1);
        for (int day = 1; day <= 2; day++)
        {
            Challenges.Room(homes, Challenges.Today!);
            Assert.Equal(1, Stock.Free(homes, Lamp, HouseType.Event));
            modes.houseGameAI.PlaceHouseDecorFromInventory(Lamp, HouseType.Event, default, Vector2.One);
            Assert.Equal(0, Stock.Free(homes, Lamp, HouseType.Event));
            clock.Now += TimeSpan.FromDays(1);
        }
    }

    /// <summary>Fails when a new calendar has no code that ends its events.</summary>
    [Fact]
    public void Every_event_calendar_has_a_class_that_ends_its_events()
    {
        // Only concrete classes directly below ScheduleModel are counted, and below only those
        // directly under LifeCycle. A class in between would hide a calendar or a life cycle from
        // this test. Fair does not count, since it belongs to the test assembly.
        int calendars = typeof(ScheduledDef).Assembly.GetTypes()
            .Count(static type => type is { IsAbstract: false, BaseType: { IsGenericType: true } model }
                && model.GetGenericTypeDefinition() == typeof(ScheduleModel<>));
        int lives = typeof(UnclaimedRewards).Assembly.GetTypes()
            .Count(static type => type.BaseType is { IsGenericType: true } life && life.GetGenericTypeDefinition() == typeof(LifeCycle<>));
        Assert.Equal(calendars, lives);
    }

    [Fact]
    public void Unclaimed_quest_rewards_and_yard_honey_are_paid_when_the_player_moves_on()
    {
        // The quest asks for 3 coins and has 2, so nothing is owed yet. Raising the progress to 3
        // makes its 4 gems due.
        Garden.questManager.quest = new QuestCollectCoins(3,
            new LootChoice([LootChest.ChestGold(new IdleNum(50)), LootChest.ChestGems(4)], []))
        { curProgress = new IdleNum(2) };
        Assert.Empty(UnclaimedRewards.ByGarden(Garden));
        Garden.questManager.quest.curProgress = new IdleNum(3);
        foreach (CropFloorDef crop in Garden.Template.cropFloorDefs)
            GardenGameExt.RaiseLvl(Garden, crop.defId, Garden.Template.prestigeAllFloorLvl - 1, []);
        // Read this before the prestige, which changes the garden. The quest's 4 gems must then
        // appear in the same entry as the prestige gems, not as a second one.
        double gems = Garden.GetPrestigeRewards().Single(static reward => reward.specType == SpecType.Gems).dropCount.Standard();
        modes.gardenGameAI.GetAISubController<PrestigeGardenAISubController>()!.Prestige();
        Assert.Contains((SpecType.Gems, gems + 4), What(Garden.GetPrestigeRewardCache()!));
        Assert.Null(Garden.questManager.quest);

        YardGame yard = modes.yardGame;
        foreach (ItemBoxDef pot in HoneyPots.Of(yard))
            HoneyPots.Fill(yard, pot, new IdleNum(5));
        // The pots are paid as one sum: three pots with 5 honey each would give a single chest of
        // 15.
        Assert.Equal([(SpecType.Honey, 5.0 * HoneyPots.Of(yard).Length)], What(UnclaimedRewards.ByYard(yard)));
        Assert.Empty(UnclaimedRewards.ByYard(yard));
    }

    [Fact]
    public void Unclaimed_tasks_still_unlock_season_rewards_when_the_season_ends()
    {
        SeasonLife.Instance.Follow(Garden, null);
        SeasonTasks.Refresh(Garden);
        BattlePassDef season = SeasonPass.Running(Garden)!;
        BPTask login = Garden.battlePassManager.tasks.Find(SeasonTasks.IsDone)!;
        // The last tier with a free item is the target, so that its reward can only come from the
        // very end of the points gained here.
        int step = Array.FindLastIndex(season.rewardTiers, static tier => tier.freeItem != null);
        // Leaves the player short by just the points of the finished but unclaimed task. If the
        // tier needs 500 and the task gives 20, the player gets 480, and only paying the task
        // first reaches the tier.
        Garden.BattlePassModifyPoints(season.rewardTiers[step].req - (int)login.rewards![0].dropCount.Standard(), "test");
        Assert.True(SeasonPass.Reached(Garden.battlePassManager, season) < step);
        Assert.Contains(season.rewardTiers[step].freeItem!, UnclaimedRewards.BySeason(Garden));
        Assert.Empty(UnclaimedRewards.BySeason(Garden));
    }

    [Fact]
    public void Rewards_found_in_an_abandoned_pet_tower_or_cookie_tray_are_paid()
    {
        PetLife.Instance.Follow(Garden, null);
        PetGranny.Take(Garden);
        PetTowerData tower = TowerLine.Build();
        // The 5 gems already carried and the 2 in the opened box must come out as one chest of 7.
        tower.AddLoot(LootChest.ChestGems(5));
        // The box was opened, but the panel was closed before its reward was collected.
        PetTowerGridItemData box = tower.GetLineData(0)!.Boxes[0];
        (box.State, box.Loot) = (PetTowerGridItemData.States.picked, LootChest.ChestGems(2));
        Garden.petEventManager.SetDataStoreValue("PetTower", tower);
        Assert.Equal([(SpecType.Gems, 7.0)], What(UnclaimedRewards.ByPet(Garden)));
        Assert.Empty(UnclaimedRewards.ByPet(Garden));

        FestivalLife.Instance.Follow(modes.houseGame, null);
        Festivals.Begin(modes.houseGame, FestivalDef.GetActive()!);
        Garden.festivalManager.bearCurrency.cdStartAt = -1;
        CookieCrackerMap tray = CookieBoard.Bake();
        // The treasure is found but its 60 tokens were never paid out. At 20 tokens to a gem they
        // become the 3 gems expected below.
        tray.foundTreasures.Add(new CookieCrackerTreasure { value = 60 });
        Garden.festivalManager.SetDataStoreValue("CookieCracker", tray);
        clock.Now = clock.Now.AddMonths(1);
        // The festival is over and the tokens are too few to buy anything, so the player gets gems for them.
        Assert.Equal([(SpecType.Gems, 3.0)], What(UnclaimedRewards.ByFestival(modes.houseGame)));
        Assert.Empty(UnclaimedRewards.ByFestival(modes.houseGame));
    }

    [Fact]
    public void Presents_left_on_the_merge_board_are_opened_when_the_school_event_ends()
    {
        HouseGame game = modes.houseGame;
        game.mergeEventManager.ResetToNewEvent("Test");
        MergeTable.LayOut(game);
        // Any template that holds a drop will do as a present, so the test does not depend on a
        // certain id.
        string present = LoadedData.Get<MBItemTemplateModel>().All.First(static t => t is MBLootItemTemplate { drop: not null }).templateId;
        MergeTable.Put(game, new MergeSpawnContextBoard(game.mergeEventManager.board.FindClosestVacantLoc(game, default)), present);
        Assert.Single(UnclaimedRewards.BySchool(game));
        Assert.Empty(UnclaimedRewards.BySchool(game));
    }

    [Fact]
    public void Unused_purchases_for_a_school_event_are_available_in_the_next_one()
    {
        HouseGame game = modes.houseGame;
        MergeEventManager school = game.mergeEventManager;
        MergeEventDef[] schools = [.. LoadedData.Get<MergeEventDefModel>().All.Take(2)];
        // One minute after the start puts the clock safely inside the first event; the same step
        // later begins the second.
        clock.Now = DateTimeOffset.FromUnixTimeSeconds(schools[0].startAt + 60);
        SchoolLife.Instance.Follow(game, null);
        game.GrantLoot(LootChest.ChestMergeEnergy(60), AnalyticsSource.Store_IAP);
        game.GrantLoot(LootChest.ChestMergeItem(MergeTable.Id("Crate")), AnalyticsSource.Store_IAP);
        game.GrantLoot(LootChest.ChestMergeCoinsMagicSchool(329), AnalyticsSource.Cheat);
        // The tart stays on the board when the event ends, and its sell value must be added to the
        // 329 coins.
        string tart = MergeTable.Id("Tart");
        MergeTable.Put(game, new MergeSpawnContextBoard(school.board.FindClosestVacantLoc(game, default)), tart);
        clock.Now = DateTimeOffset.FromUnixTimeSeconds(schools[1].startAt + 60);
        SchoolLife.Instance.Follow(game, null);
        // The 60 bought energy comes on top of the 100 that the new event starts with, and the
        // bought crate is first in line again.
        Assert.Equal((schools[1].id, 160, MergeTable.Id("Crate")), (school.eventId, school.GetEnergy(), school.PeekFirstItem()));
        Assert.Equal(new IdleNum(329 + MBItemTemplate.GetById(tart)!.GetSellValue()), game.GetResourceCount(SpecType.MergeCoinMagicSchool));
    }

    /// <summary>
    /// The cases follow a rate of 20 tokens to a gem, rounded down, with at least one gem for any
    /// rest: 1330 / 20 = 66.5 gives 66, 7 tokens give 1, and none give 0.
    /// </summary>
    [Theory]
    [InlineData(1330, 66)]
    [InlineData(230, 11)]
    [InlineData(7, 1)]
    [InlineData(0, 0)]
    public void Unspent_festival_tokens_are_converted_to_gems_when_the_festival_ends(int tokens, int gems)
    {
        HouseGame game = modes.houseGame;
        FestivalLife.Instance.Follow(game, null);
        game.festivalManager.bearCurrency.cdStartAt = -1;
        game.ModifyResourceCount(SpecType.FestSpooky, new IdleNum(tokens), AnalyticsSource.Cheat);
        IdleNum before = game.GetResourceCount(SpecType.Gems);
        clock.Now = clock.Now.AddMonths(1);
        FestivalLife.Instance.Follow(game, null);
        Assert.Equal((before + gems, IdleNum.zero), (game.GetResourceCount(SpecType.Gems), game.GetResourceCount(SpecType.FestSpooky)));
        Assert.Empty(UnclaimedRewards.PurseOfFestival(game));
    }

    /// <summary>The price of the cheapest piece is only reached with the ten tokens on the floors.</summary>
    [Fact]
    public void Festival_tokens_left_on_the_floors_are_paid_when_the_festival_ends()
    {
        HouseGame game = modes.houseGame;
        FestivalLife.Instance.Follow(game, null);
        game.festivalManager.bearCurrency.cdStartAt = -1;
        game.ModifyResourceCount(SpecType.FestSpooky, new IdleNum(240), AnalyticsSource.Cheat);
        // The clock stands still while 1000 seconds of falling are simulated, so the festival is
        // still on and the floors fill up to their ten tokens.
        for (int sec = 0; sec < 1000; sec++)
            FestivalTokens.Fall(modes.gardenGameAI.context, 1);
        clock.Now = clock.Now.AddMonths(1);
        // A further step after the end must neither add tokens nor clear away those that are lying
        // there.
        FestivalTokens.Fall(modes.gardenGameAI.context, 1);
        // The 240 tokens in the purse and these 10 make 250, enough for a piece, so the ten are
        // paid as tokens and not turned into gems.
        Assert.Equal([(SpecType.FestSpooky, 10.0)], What(UnclaimedRewards.ByFestival(game)));
        Assert.Equal(0, FestivalTokens.TakeLying(game));
    }

    [Fact]
    public void Uncollected_biscuits_are_available_for_the_next_event_pet()
    {
        PetLife.Instance.Follow(Garden, null);
        PetEventDef week = PetEventDef.GetActive()!;
        // Ten minutes after the end the next week may be due, yet the biscuits of six uncollected
        // plates must first reach the store.
        clock.Now = DateTimeOffset.FromUnixTimeSeconds(week.endAt + 600);
        // There are enough biscuits for the old pet to grow, so its week goes on.
        PetLife.Instance.Follow(Garden, null);
        Assert.Equal((week.id, 6 * PetGranny.OnPlate(Garden)), (Garden.petEventManager.eventId, PetRaising.Biscuits(Garden)));
        // Enter begins the next week directly, without waiting for the old pet to use up its
        // biscuits, so the test can see that they are carried over.
        PetLife.Instance.Enter(Garden, PetEventDef.GetActive()!.id);
        Assert.Equal(6 * PetGranny.OnPlate(Garden), PetRaising.Biscuits(Garden));
        // When the new week begins, a plate of biscuits is already waiting for the player.
        Assert.True(PetGranny.IsReady(Garden));
    }

    /// <summary>
    /// Half of 3 is 1.5 and becomes 2, and a single gem is kept whole instead of being lost. The
    /// expected numbers hold only while DroppedShare is one half.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 2)]
    [InlineData(30, 15)]
    public void Leaving_the_pet_tower_at_the_bees_keeps_half_of_each_reward_rounded_up(int carried, int left) =>
        Assert.Equal(new IdleNum(left), PetTower.Keep(LootChest.ChestGems(carried), 1 - TowerLine.DroppedShare).dropCount);

    private void FollowOneAnother<T, TCalendar>(Action follow, Func<string?> current) where T : ScheduledDef
        where TCalendar : ScheduleModel<T>
    {
        T[] events = [.. LoadedData.Get<TCalendar>().All.Take(2)];
        // The selector has side effects and runs while Assert.Equal walks through the ids. Each
        // event is therefore entered from the state that the one before it left behind, which is
        // the handover under test.
        Assert.Equal(events.Select(static e => e.id), events.Select(e =>
        {
            clock.Now = DateTimeOffset.FromUnixTimeSeconds(e.startAt + 60);
            follow();
            return current();
        }));
    }

    /// <summary>
    /// Reduces chests to type and count, so the tests compare nothing else about them.
    /// </summary>
    private static IEnumerable<(SpecType, double)> What(IEnumerable<LootChest> chests) =>
        chests.Select(static chest => (chest.specType, chest.dropCount.Standard()));

    /// <summary>A minimal event that only sets what the test needs.</summary>
    private sealed class Fair() : LifeCycle<GardenGame>(AnalyticsSource.Cheat)
    {
        /// <summary>
        /// The ids of the running and the due event; null stands for none.
        /// </summary>
        internal string? In, Now;
        internal int Gems;
        internal bool HasMore;

        protected override string? Current(GardenGame game) => In;

        protected override string? Next(GardenGame game) => Now;

        protected override void Begin(GardenGame game, string id) => In = id;

        protected override bool HasLastChance(GardenGame game) => HasMore;

        /// <summary>
        /// This is no iterator method, so Gems is cleared as soon as it is called, even if the
        /// caller never reads the result. A second call returns an empty list.
        /// </summary>
        protected override IEnumerable<LootChest> TakeOwed(GardenGame game)
        {
            int owed = Gems;
            Gems = 0;
            return owed == 0 ? [] : [LootChest.ChestGems(owed)];
        }
    }
}
