/*
 * Checks many kinds of rewards with one theory. Each entry of promises prepares a situation in a
 * new game and returns an action with the change that it must cause. The test takes a snapshot
 * with Belongings, runs the action twice and compares the change after each run, written as text
 * by Tell. A double grant, a missing grant and a wrong price all show up as a different text.
 */
using System.Globalization;
using Merrowdale.Simulation;
using Tolvane;
using Tolvane.Analytics;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Balance;
using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Pets;
using Tolvane.Merrowdale.Streak;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.Yards;

namespace Merrowdale.Tests;

/// <summary>A promised reward is granted once, even if it is requested twice, and its price is paid in full.</summary>
public sealed partial class PromiseTests : IDisposable
{
    /// <summary>
    /// Kinds of belongings that aren't counted in a purse. They begin with a small letter, so they
    /// can't collide with the names of SpecType in the same dictionary.
    /// </summary>
    private const string Gear = "gear", Furniture = "furniture", Growth = "growth", Points = "points", Scraps = "scraps",
        Clothes = "clothes", Cups = "cups", Gardeners = "gardeners";

    private readonly GameClock clock = new();
    private readonly GardenRun run;

    public PromiseTests()
    {
        // The rules and the catalogue must be loaded before GardenRun creates its game, so run
        // can't be set where it is declared.
        PlayedGame.OpenRules();
        run = new GardenRun(new DateTimeOffset(2027, 3, 1, 9, 0, 0, TimeSpan.Zero));
    }

    private GardenGame Game => run.Game;

    private HouseGame Houses => run.Modes.houseGame;

    public void Dispose() => clock.Dispose();

    /// <summary>
    /// The key is the name of the test case. The dictionary is static because the names are needed
    /// before a test object exists, so each entry receives the test object as an argument. To cover
    /// a new reward, add an entry whose preparation leaves exactly one claim open.
    /// </summary>
    private static readonly Dictionary<string, Func<PromiseTests, (Action Ask, (string, double)[] Promised)>> promises = new()
    {
        ["quest"] = static t => t.Quest(choice: 0),
        ["quest over tea"] = static t => t.Quest(choice: 1),
        ["gardener who comes for tea"] = static t => t.Gardener(),
        ["investor"] = static t => t.Investor(),
        ["rest of a finished garden"] = static t => t.Rest(),
        ["letter"] = static t => t.Letter(),
        ["box"] = static t => t.Box(),
        ["clothes"] = static t => t.Sewing(),
        ["biscuits"] = static t => t.Biscuits(),
        ["present of the shop"] = static t => t.Present(),
        ["present between offers"] = static t => t.Between(),
        ["streak"] = static t => (() => DailyStreak.Visit(t.Game), [(nameof(SpecType.Gems), StreakTable.Gems(1))]),
        ["streak's repair"] = static t => t.Repair(),
        ["task of the season"] = static t => t.SeasonTask(),
        ["guest of the season"] = static t => t.SeasonVisitor(),
        ["pass"] = static t => t.Pass(),
        ["step of the pass"] = static t => t.Step(),
        ["honey pot"] = static t => t.HoneyPot(),
        ["wish"] = static t => t.Wish(),
        ["wish at school"] = static t => t.SchoolWish(),
        ["school's counter"] = static t => t.SchoolPiece(),
        ["present at school"] = static t => t.SchoolPresent(),
        ["verdict on a room"] = static t => t.Verdict(),
        ["box of the day"] = static t => (() => DayBox.Keep(t.Houses),
            [
                (Furniture, DayBox.Items(t.Houses).Length),
                (nameof(SpecType.Heart), DayBox.Items(t.Houses).Sum(item => t.Houses.GetHouseDecorUnlockHearts(item.dropType!)))
            ]),
    };

    public static TheoryData<string> Promises => [.. promises.Keys];

    [Theory]
    [MemberData(nameof(Promises))]
    public void Promised_rewards_are_granted_exactly_once(string what)
    {
        (Action ask, (string, double)[] promised) = promises[what](this);
        // Tell leaves out zeros. A promise of nothing would give an empty text, and an action that
        // does nothing would then pass.
        Assert.NotEmpty(Tell(promised));
        // Taken after the preparation, so that gems or keys handed out there don't count as part
        // of the reward.
        Dictionary<string, double> before = Belongings();
        ask();
        Assert.Equal(Tell(promised), Tell(Change(before)));
        ask();
        // Compared with the same snapshot as before: if 3 gems were granted twice, the text would
        // say 6 here.
        Assert.Equal(Tell(promised), Tell(Change(before)));
    }

    /// <summary>Prepares a finished quest. The second choice costs a tea break and gives more gold.</summary>
    private (Action, (string, double)[]) Quest(int choice)
    {
        LootChest[] rewards = [LootChest.ChestGold(50), LootChest.ChestGems(3), LootChest.ChestHeart(2)];
        // The progress of one makes the quest finished, so it can be claimed at once.
        Game.questManager.quest = new QuestCollectCoins(1,
            new LootChoice(rewards, [TeaBreak.Price("QuestTriple")]))
        { curProgress = IdleNum.one };
        // Tea multiplies only the gold, which is the first reward. The 3 gems and 2 hearts stay as
        // they are, and one cup is used up.
        return (() => run.Garden.ViewEventQuestClaim!(EventDataPool.instance.GetViewEventQuestClaimData(choice)),
            choice == 0 ? Of(rewards) : [.. Of([LootChest.ChestGold(50 * Rules.QuestTeaMul), .. rewards[1..]]), (Cups, -1)]);
    }

    private (Action, (string, double)[]) Gardener()
    {
        // The floor is unlocked without a gardener, and its only choice costs a tea break. Once
        // the gardener has come, asking again must neither take a second cup nor add another
        // gardener.
        string floor = Game.Template.cropFloorDefs[0].defId;
        Game.UnlockFloorOnly(floor);
        Game.SetFloorStaffChoices(floor,
            [new LootChoice([new LootChest(SpecType.Choose_Gardener, IdleNum.one, "MapleStaffUnitTemplate")],
                [TeaBreak.Price("GardenerTreat")])]);
        return (() => run.Ai.GetAISubController<FloorAISubController>()!.ChooseGardener(floor, 0, 0, static _ => { }),
            [(Cups, -1), (Gardeners, 1)]);
    }

    private (Action, (string, double)[]) Wish()
    {
        run.Modes.houseGameAI.ChooseHouseRequest(run.Modes.houseGameAI.GetOrGenHouseRequests()[0]);
        House house = Houses.houseManager.GetHouse(HouseType.Request)!;
        // Putting a piece changes what is missing, so the list is copied before the loop.
        foreach (string piece in Wishes.Missing(house).ToArray())
            Wishes.Put(Houses, HouseType.Request, piece);
        // The house is looked up now, because the request may no longer have one after the reward
        // is claimed.
        return (() => run.Houses.ViewEventHouseRequestCompleted!(EventDataPool.instance.GetViewEventHouseRequestCompletedData()),
            Of(Wishes.Reward(Houses, house.houseTemplateId)));
    }

    private (Action, (string, double)[]) HoneyPot()
    {
        ItemBoxDef pot = HoneyPots.Of(run.Modes.yardGame)[0];
        // A claim must empty the whole pot: all 5 go to the player, and the second claim finds
        // nothing.
        HoneyPots.Fill(run.Modes.yardGame, pot, new IdleNum(5));
        return (() => run.Yard.ViewEventItemBoxClaim!(EventDataPool.instance.GetViewEventItemBoxClaimData(pot.itemBoxId)),
            [(nameof(SpecType.Honey), 5)]);
    }

    private (Action, (string, double)[]) Letter()
    {
        var letter = new MailPromoCode { promoCode = "HONEYCOMB" };
        Letters.Send(Game, letter);
        MailboxGardenAISubController post = run.Ai.GetAISubController<MailboxGardenAISubController>()!;
        // Claiming is a coroutine, which does nothing until it is stepped through. Each request
        // starts a new one for the same letter.
        return (() => PlayedGame.RunToEnd(post.ClaimMailbox(letter.instanceId)), Of(Letters.Presents(letter)));
    }

    private (Action, (string, double)[]) Investor()
    {
        InvestorGardenAISubController visitors = run.Ai.GetAISubController<InvestorGardenAISubController>()!;
        // The floor gets a level and a gardener so that the garden earns something on which the
        // investor's reward can be based.
        Floor floor = Game.floorManager.GetOrAddFloor(Game.Template.cropFloorDefs[0].defId);
        (floor.lvl, floor.staffId, floor.staffCount) = (10, "MapleStaffUnitTemplate", 1);
        // The fields of the floor were written directly, so the income must be told to compute
        // itself anew.
        GardenIncome.Of(Game).Invalidate();
        visitors.investorInstanceId = run.Ai.CreateNewInvestor();
        // Puts the investor straight into the state in which the reward can be claimed, without
        // waiting for the walk through the garden.
        Game.GetUnit(visitors.investorInstanceId)!.SetUnitState(new UnitStateInvestorReward(60));
        return (() => run.Garden.ViewEventInvestorRewardClaimRequested!(
            EventDataPool.instance.GetViewEventInvestorRewardClaimRequestedData(0)), Of([visitors.GetOrGenInvestorReward()!]));
    }

    private (Action, (string, double)[]) Box()
    {
        // Exactly one key, so the second request has none left to pay with. Each roll of the box
        // must give one piece of gear.
        Game.GrantLoot(LootChest.ChestLootBoxKeySmall(1), AnalyticsSource.Cheat);
        return (() => run.Garden.ViewEventLootBoxOpenRequested!(
            EventDataPool.instance.GetViewEventLootBoxOpenRequestedData([LootChest.ChestLootBoxKeySmall(1)])),
            [
                (nameof(SpecType.LootboxKeySmall), -1),
                (Gear, LootboxTemplate.GetLootboxTemplateById("SmallGearLootboxTemplate")!.numLootRolls)
            ]);
    }

    private (Action, (string, double)[]) Biscuits()
    {
        const int given = 12;
        PetEventDef week = PetEventDef.GetActive()!;
        // The reset comes before the pet and the food, because both belong to the new event.
        Game.petEventManager.ResetToNewEvent(week.id);
        Game.petEventManager.eventPet = Pet.CreateNew(week.petTemplateId, 0, 0);
        Game.petEventManager.ModPetFood(given, AnalyticsSource.Cheat);
        // Uses up all the food at once. Each biscuit adds one point of growth, and the second
        // feeding finds none left.
        return (() => PetRaising.Feed(Game, given), [(nameof(SpecType.PetFood), -given), (Growth, given)]);
    }

    private (Action, (string, double)[]) Present()
    {
        // Lets the game run for a moment, because the store's data is read below and must have
        // been filled by then.
        for (int i = 0; i < 1 / GardenRun.Step; i++)
            run.Advance();
        const string offer = "GiftOfTheDay";
        return (Request, Of(Game.storeManager.tolStoreData!.GetOfferById(offer)!.buy!));

        void Request() => run.Garden.ViewEventTolStorePurchaseRequested!(
            EventDataPool.instance.GetViewEventTolStorePurchaseRequestedData(offer));
    }

    private (Action, (string, double)[]) Between()
    {
        // The present before this one counts as the last one bought, so present 2 is next. After
        // the first purchase it is no longer next, and the second request must give nothing.
        const int present = 2;
        (Game.storeManager.endlessOfferData.eventId, Game.storeManager.endlessOfferData.boughtIndex) = ("Test", present - 1);
        EndlessOfferGardenAISubController offers = EndlessOfferGardenAISubControllerExt.Of(run.Ai.context);
        return (() => offers.Purchase(present), Of([EndlessOfferGardenAISubControllerExt.GetEndlessOffer(Game, present)!.buy!]));
    }

    private (Action, (string, double)[]) Rest()
    {
        LootChest[] rewards = [LootChest.ChestHeart(7), LootChest.ChestGems(9)];
        // Rewards left in this cache are paid out by the controller's update, without any request
        // by the player. The first update must also empty the cache, or the next would pay again.
        Game.SetPrestigeRewardCache(rewards);
        return (() => run.Ai.GetAISubController<PrestigeGardenAISubController>()!.OnUpdate(0), Of(rewards));
    }

    private (Action, (string, double)[]) Sewing()
    {
        const string hat = "HdGardenerOutfitTemplate";
        int price = OutfitTemplate.GetById(hat)!.GetShardsToNextLvl(0);
        Game.outfitManager.GetOrCreate(hat).lvl = 0;
        // One shard more than the price shows that only the price is taken and not all shards. The
        // remaining one can't pay for a further level.
        Game.ModifyOutfitShardCount(hat, price + 1);
        return (() => run.Garden.ViewEventOutfitLevelUpRequested!(EventDataPool.instance.GetViewEventOutfitLevelUpRequestedData(hat)),
            [(Scraps, -price), (Clothes, 1)]);
    }

    /// <summary>
    /// Prepares a streak with one more missed day than the player can repair for free. No tea breaks are left, so that day costs gems.
    /// </summary>
    private (Action, (string, double)[]) Repair()
    {
        // The last visit was 4 days ago, so the 3 days between it and today were missed.
        Game.dailyStreakManager.markHistory.Clear();
        (Game.dailyStreakManager.curStreakDay, Game.dailyStreakManager.lastOpenDayStart) = (5, DailyStreak.Today - 4 * DailyStreak.DaySec);
        // The price names the tea offer while cups are left. Only after they are used up does the
        // next call to RepairPrice return the price in gems, so these two lines can't change
        // places.
        PlayedGame.EmptyKettle(Game, DailyStreak.RepairPrice(Game).dropType!);
        double price = DailyStreak.RepairPrice(Game).dropCount.Standard();
        Game.GrantLoot(LootChest.ChestGems((int)price * 3), AnalyticsSource.Cheat);
        // The repair also counts today's visit: the streak goes from 5 to 6 and earns the gems of
        // day 6. Both amounts are in gems, so only their difference is visible. Gems for three
        // repairs are there, so a second payment would show.
        return (() => DailyStreak.Repair(run.Ai.context), [(nameof(SpecType.Gems), StreakTable.Gems(6) - price)]);
    }

    /// <summary>
    /// Chests of the same kind aren't added up, while Belongings has one entry for each kind. A
    /// list with two chests of one kind would therefore never match.
    /// </summary>
    private static (string, double)[] Of(IEnumerable<LootChest> chests) =>
        [.. chests.Select(static c => (c.specType.ToString(), c.dropCount.Standard()))];

    /// <summary>All that the player owns, by kind.</summary>
    private Dictionary<string, double> Belongings()
    {
        // Outfits count as their level plus one, so that an outfit at level 0 counts as one and
        // each further level adds one.
        var all = new Dictionary<string, double>
        {
            [Gear] = Game.gearManager.CountEquipment(),
            [Scraps] = Game.outfitManager.outfits.Values.Sum(static o => o.shards),
            [Clothes] = Game.outfitManager.outfits.Values.Sum(static o => o.lvl + 1),
            [Furniture] = Houses.houseManager.houseDecorOwnedCount.Values.Sum(static kind => kind.Values.Sum()),
            [Gardeners] = Game.floorManager.floors.Values.Sum(static f => f.staffCount),
            [Cups] = BoostRow.All.Keys.Sum(offer => TeaBreak.ChargesLeft(Game, offer)),
            [Growth] = Game.petEventManager.petXp,
            [Points] = Game.battlePassManager.battlePassPoints,
        };
        // Each kind of resource should be in only one of these purses. If two had the same kind,
        // the later count would replace the earlier one.
        foreach (ResourceManager purse in new[]
        {
            Game.gardenResourceManager, Game.metaResourceManager, Game.festivalManager.resourceManager,
            Game.mergeEventManager.resourceManager, Game.petEventManager.resourceManager
        })
            foreach ((SpecType kind, IdleNum count) in purse.resources)
                all[kind.ToString()] = count.Standard();
        return all;
    }

    /// <summary>
    /// A kind that the player didn't have before counts from 0.
    /// </summary>
    private IEnumerable<(string, double)> Change(Dictionary<string, double> before) =>
        Belongings().Select(now => (now.Key, now.Value - before.GetValueOrDefault(now.Key)));

    /// <summary>
    /// Makes lists comparable as text: zeros are left out, kinds are sorted, and counts are rounded
    /// to three decimals. One cup spent and 3 gems gained give "Gems 3, cups -1", as capitals sort
    /// before small letters.
    /// </summary>
    private static string Tell(IEnumerable<(string Kind, double Count)> things) => string.Join(", ",
        things.Where(static t => t.Count != 0).OrderBy(static t => t.Kind, StringComparer.Ordinal)
        .Select(static t => string.Create(CultureInfo.InvariantCulture, $"{t.Kind} {t.Count:0.###}")));
}
