/*
 * Starts a fresh garden for each test case, plays its first 240 seconds and then raises the events
 * or calls the controllers that stand behind the panels. The purchase test is driven by a name
 * that three members share: Paid pairs it with a currency, Ask sends its request and Owned
 * measures what the player has of it. Fill and Purse set and read the currency around these calls.
 * The other tests look at hiring, unmet conditions, guaranteed rewards and resource counters in
 * the same prepared garden.
 */
using Lantern;
using Merrowdale.Simulation;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Merge;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests;

/// <summary>
/// Sends requests to the rules, as the buttons do. A request must do nothing if the player can't pay, or if it comes too early.
/// </summary>
public sealed class RequestTests : IDisposable
{
    /// <summary>
    /// Owned counts Piece for two of the purchases, so both must give exactly this template. Hat
    /// must still be at level -1 after the opening minutes, because a test compares with that
    /// value.
    /// </summary>
    private const string Piece = "HeartsLilacWallHDecorTemplate", Hat = "HdGardenerOutfitTemplate", Parcel = "KeyMid",
        Tart = "TartMBItemTemplate";
    /// <summary>
    /// Both claim methods get this choice, and the rows in Paid expect it to cost gems.
    /// </summary>
    private const int WithGems = 2;

    /// <summary>
    /// A field initializer runs before the constructor's body, so the clock exists before the run
    /// is created.
    /// </summary>
    private readonly GameClock clock = new();
    private readonly GardenRun run;

    /// <summary>
    /// xUnit creates a new instance for each row of a theory, so no purchase sees the effects of
    /// another row. The content is opened before the rules, and both before the run that is built
    /// on them.
    /// </summary>
    public RequestTests()
    {
        GameContent.Open(GameContent.FindFolder());
        PlayedGame.OpenRules();
        run = new GardenRun(new DateTimeOffset(2026, 3, 1, 9, 0, 0, TimeSpan.Zero));
        MergeTable.LayOut(run.Modes.houseGame);
        var player = new SensiblePlayer(run);
        // Advance has to move run.Seconds on, or this loop would not end. The player acts after
        // each step, so the tests begin with a garden that has made some progress.
        while (run.Seconds < 240)
        {
            run.Advance();
            player.Play();
        }
    }

    public void Dispose()
    {
        clock.Dispose();
        Scenes.Clear();
    }

    /// <summary>
    /// A new row needs a case in Ask and in Owned too. A name unknown to Ask sends nothing, and the
    /// test stops at "it was not given". A name unknown to Owned falls through to the purchase
    /// count of Parcel.
    /// </summary>
    public static TheoryData<string, SpecType> Paid => new()
    {
        { "floor", SpecType.Gold }, { "floor level", SpecType.Gold }, { "big button", SpecType.Gold }, { "perk", SpecType.Gold },
        { "heart level", SpecType.Heart },
        { "box", SpecType.OutfitLootKeySmall }, { "yard", SpecType.Honey }, { "furniture", SpecType.Honey }, { "parcel", SpecType.Gems },
        { "threefold chest", SpecType.Gems }, { "investor's trunk", SpecType.Gems }, { "neighbours", SpecType.Gems },
        { "bubble at school", SpecType.Gems }, { "series of furniture", SpecType.Honey },
    };

    /// <summary>
    /// Asks three times: with nothing, with 100,000 and with nothing again. The last round shows
    /// that a purchase which has worked once still checks the price.
    /// </summary>
    [Theory]
    [MemberData(nameof(Paid))]
    public void A_purchase_takes_its_price_and_fails_without_enough_currency(string what, SpecType coin)
    {
        Fill(coin, IdleNum.zero);
        double before = Owned(what);
        Ask(what);
        // Exact comparison of doubles is fine here, because a refused request must leave the very
        // same figure.
        Assert.Equal(before, Owned(what));
        Assert.True(Purse(coin).isZero);

        // This is enough for each of the purchases. Much more would take long: a request for a heart level buys levels until the hearts
        // run out.
        Fill(coin, new IdleNum(1e5));
        Ask(what);
        // This can't ask for exactly one more, because one request may give several heart levels,
        // and a claim of gold adds a whole amount.
        Assert.True(Owned(what) > before, "it was not given");
        Assert.True(Purse(coin) < new IdleNum(1e5), "it cost nothing");

        // The purse still holds what the purchase left over, so it must be emptied before the
        // refusal can be tested again.
        Fill(coin, IdleNum.zero);
        before = Owned(what);
        Ask(what);
        Assert.Equal(before, Owned(what));
    }

    /// <summary>Without this button no player could get past the first floor.</summary>
    [Fact]
    public void Each_gardener_on_offer_has_a_button_that_hires_it()
    {
        LootChoice[] choices =
        [
            .. new[] { "Maple", "Juniper", "Clover" }
                .Select(static name => new LootChoice(
                    new LootChest { specType = SpecType.Choose_Gardener, dropType = name + "StaffUnitTemplate" })),
        ];
        // The panel gets its choices directly, so the test doesn't depend on which gardeners the
        // run would offer.
        GardenerLootChoiceSelectView panel = GameObject.Instantiate(Templates.Load<GardenerLootChoiceSelectView>("garden/gardener")!);
        panel.Initialize(run.Game, run.Garden, run.Game.Template.cropFloorDefs[0].defId, choices);
        var taken = new List<(int Choice, int Cost)>();
        foreach (LootChoiceView bear in panel.lootChoiceViews)
        {
            // Set after Initialize, so that the click reports to this list and hires nobody.
            // Single also fails if a choice has no cost button or more than one.
            bear.onSelected = (choice, cost) => taken.Add((choice, cost));
            bear.CostButtons.Single().button!.OnClick();
        }
        // The choices must arrive as their positions 0, 1 and 2, each at cost 0, so a button that
        // reports its neighbour's choice is noticed.
        Assert.Equal([(0, 0), (1, 0), (2, 0)], taken);
    }

    /// <summary>
    /// Sends four requests too early: a quest one step short, a new garden, a new yard and a level
    /// for an outfit that is still at -1. The yard's request only has to pass without an exception,
    /// as its result isn't compared.
    /// </summary>
    [Fact]
    public void Requests_whose_conditions_are_not_met_change_nothing()
    {
        Quest quest = run.Game.questManager.quest!;
        quest.curProgress = quest.tgtProgress - 1;
        string garden = run.Game.gardenTemplateId;
        run.Garden.ViewEventQuestClaim!(EventDataPool.instance.GetViewEventQuestClaimData(0));
        run.Garden.ViewEventGardenPrestigeRequested!(EventDataPool.instance.GetViewEventPrestigeRequestedData());
        run.Yard.ViewEventYardPrestigeRequested!(EventDataPool.instance.GetViewEventYardPrestigeRequestedData());
        run.Garden.ViewEventOutfitLevelUpRequested!(EventDataPool.instance.GetViewEventOutfitLevelUpRequestedData(Hat));
        // One step of the game gives effects that are applied later a chance to show before the
        // comparison.
        run.Advance();
        Assert.Same(quest, run.Game.questManager.quest);
        Assert.Equal((garden, -1), (run.Game.gardenTemplateId, run.Game.outfitManager.GetLvl(Hat)));

        // The same event now has to work. Without this counterpart the test would also pass if the
        // claim did nothing at all.
        quest.curProgress = quest.tgtProgress;
        run.Garden.ViewEventQuestClaim(EventDataPool.instance.GetViewEventQuestClaimData(0));
        Assert.NotSame(quest, run.Game.questManager.quest);
    }

    /// <summary>
    /// With timesTillGuarantee = 2, two openings give the ordinary gem and the third gives the
    /// hearts. Then the count starts again, so the hearts come at openings 3 and 6. Single makes
    /// sure that the guaranteed reward replaces the ordinary roll and isn't added to it.
    /// </summary>
    [Fact]
    public void A_gift_box_gives_its_guaranteed_reward_at_the_promised_opening()
    {
        var box = new LootboxTemplate
        {
            templateId = "Promise",
            numLootRolls = 1,
            lootDef = [LootChest.ChestGems(1)],
            timesTillGuarantee = 2,
            guaranteedRoll = LootChest.ChestHeart(new IdleNum(5))
        };
        Assert.Equal([SpecType.Gems, SpecType.Gems, SpecType.Heart, SpecType.Gems, SpecType.Gems, SpecType.Heart],
            Enumerable.Range(0, 6).Select(_ => Tolvane.Merrowdale.Lootboxes.LootboxRolls.Open(run.Game, box).Single().specType));
    }

    /// <summary>
    /// Reads the label twice, because the first text alone wouldn't show that the counter follows
    /// later changes. Both amounts are set after Initialize, and Wait gives the view frames in
    /// which to update.
    /// </summary>
    [Theory]
    [InlineData(SpecType.Gold)]
    [InlineData(SpecType.Gems)]
    public void Resource_counters_show_the_current_amount(SpecType coin)
    {
        ResourceView counter = GameObject.Instantiate(Templates.Load<ResourceView>("hud/counter")!);
        counter.specType = coin;
        counter.Initialize(run.Game, run.Garden);
        Fill(coin, new IdleNum(12));
        Wait();
        string before = counter.GameObject.Find("Number")!.GetComponent<Label>()!.Text;
        Fill(coin, new IdleNum(777));
        Wait();
        Assert.Equal(("12", "777"), (before, counter.GameObject.Find("Number")!.GetComponent<Label>()!.Text));
    }

    /// <summary>
    /// The events are invoked without a null check on purpose of the test: if no controller has
    /// subscribed, the call throws and the row fails, where a silent skip would look like a
    /// refusal.
    /// </summary>
    private void Ask(string what)
    {
        EventDataPool pool = EventDataPool.instance;
        switch (what)
        {
            case "floor":
                // Takes the first floor that is still locked, so after a purchase the next request
                // is for another floor. First throws if none is left.
                run.Garden.ViewEventFloorUnlockRequested!(
                    pool.GetViewEventFloorUnlockRequestedData(
                        run.Game.Template.cropFloorDefs.First(d => !run.Game.IsFloorUnlocked(d.defId)).defId));
                break;
            case "floor level": Grow(run.Game.Template.cropFloorDefs[0].defId); break;
            case "big button": run.Garden.ViewEventAutoUpgradeRequested!(pool.GetViewEventAutoUpgradeRequestedData()); break;
            case "perk": run.Ai.GetAISubController<FloorAISubController>()!.PurchasePerkManual(run.Game.GetManualPerkList()[0]); break;
            case "heart level": run.Garden.ViewEventHeartLvlUpRequested!(pool.GetViewEventHeartLvlUpRequestedData()); break;
            case "box":
                run.Garden.ViewEventLootBoxOpenRequested!(
                    pool.GetViewEventLootBoxOpenRequestedData([new LootChest(SpecType.OutfitLootKeySmall, IdleNum.one)]));
                break;
            // If the yard has no first upgrade choice, the guard fails and nothing is sent, so the
            // paid round of the test fails.
            case "yard" when run.Modes.yardGame.decorUpgradeChoices is [{ } step, ..]:
                run.Yard.ViewEventDecorSlotUpgradeRequested!(
                    pool.GetViewEventDecorSlotUpgradeRequestedData(step.GetReward(0)!.dropType!, step));
                break;
            case "furniture":
                run.Houses.ViewEventHouseDecorCatalogUnlockRequested!(pool.GetViewEventHouseDecorCatalogUnlockRequestedData(Piece));
                break;
            case "threefold chest":
                // Puts an hour and 100 gold up for collection before each claim. The third request
                // therefore has something to claim as well, and only the missing gems can stop it.
                AFKGardenAISubController away = run.Ai.GetAISubController<AFKGardenAISubController>()!;
                (away.cachedAfkSec, away.cachedAfkGold) = (3600, new IdleNum(100));
                away.ClaimAFKGold(WithGems, null);
                break;
            case "investor's trunk":
                // A claim may use up its visitor, so each request creates a new one and puts it
                // straight into the reward state.
                InvestorGardenAISubController visitors = run.Ai.GetAISubController<InvestorGardenAISubController>()!;
                visitors.investorInstanceId = run.Ai.CreateNewInvestor();
                run.Game.GetUnit(visitors.investorInstanceId)!.SetUnitState(new UnitStateInvestorReward(60));
                visitors.ClaimInvestorReward(WithGems, null);
                break;
            case "neighbours":
                AvatarGardenAISubController fence = run.Ai.GetAISubController<AvatarGardenAISubController>()!;
                // The choices are generated anew, and one that costs gems is picked. If there is
                // none, Find returns null and the test throws.
                fence.GeneratePossibleNeighbors();
                fence.InviteNeighbor(Array.Find(run.Game.avatarManager.neighborChoices!.choices!,
                    static n => n.cost?.specType == SpecType.Gems)!.neighborId, static _ => { });
                break;
            case "bubble at school":
                // Puts a bubble in a free place and then asks to catch it. An unpaid bubble stays
                // on the board, but Owned counts only tarts with the status None.
                HouseGame school = run.Modes.houseGame;
                MergeItemActions.Catch(school,
                    MergeTable.Put(school, new MergeSpawnContextBoard(school.mergeEventManager.board.FindClosestVacantLoc(school, default)),
                        Tart, MergeItemStatus.Bubble));
                break;
            case "series of furniture":
                // All five steps offer the same piece, so counting Piece is enough. The index goes
                // back to 0 before each request.
                DecorSeriesOfferData series = run.Game.storeManager.decorSeriesOfferData;
                (series.windowId, series.offerDecorIds, series.boughtStepIndex) = ("Test", [Piece, Piece, Piece, Piece, Piece], 0);
                run.Ai.GetAISubController<DecorSeriesOfferGardenAISubController>()!.Purchase(1);
                break;
            case "parcel": run.Garden.ViewEventTolStorePurchaseRequested!(pool.GetViewEventTolStorePurchaseRequestedData(Parcel)); break;
        }
    }

    /// <summary>Levels up a floor with the button of its panel.</summary>
    private void Grow(string floorId)
    {
        FloorLevelUpView panel = GameObject.Instantiate(Templates.Load<FloorLevelUpView>("garden/floor_panel")!);
        panel.Initialize(run.Game, run.Garden, floorId);
        panel.levelUpWidget!.levelUpButton!.onPress.Invoke();
        panel.levelUpWidget.levelUpButton.onPressTick.Invoke();
    }

    /// <summary>
    /// Returns a figure that must rise with the purchase and stay put otherwise. Neither Ask nor
    /// Fill advances the run, so gold earned by the garden over time can't be mistaken for the
    /// claimed gold.
    /// </summary>
    private double Owned(string what) => what switch
    {
        "floor" => run.Game.Template.cropFloorDefs.Count(d => run.Game.IsFloorUnlocked(d.defId)),
        "floor level" => run.Game.floorManager.GetFloor(run.Game.Template.cropFloorDefs[0].defId)!.lvl,
        "big button" or "perk" =>
            run.Game.floorManager.floors.Values.Sum(f => f.lvl + (f.perksUnlocked?.Values.Sum(static p => p.Count) ?? 0)),
        "heart level" => run.Game.playerStatsManager.GetPlayerStat(PlayerStat.HeartLvl, 0),
        "box" => run.Game.lootboxManager.GetTotalBoxesOpened(),
        "yard" => LoadedData.Get<DecorSlotTemplateModel>().All.Sum(s =>
            run.Modes.yardGame.decorSlotsManager.GetDecorSlotById(s.templateId)?.curTier ?? -1),
        "threefold chest" => run.Game.GetResourceCount(SpecType.Gold).Standard(),
        "investor's trunk" => run.Game.playerStatsManager.GetPlayerStat(PlayerStat.InvestorUsed, 0),
        "neighbours" => run.Game.playerStatsManager.GetPlayerStat(PlayerStat.NeighborsInvited, 0),
        "bubble at school" => run.Modes.houseGame.mergeEventManager.board.GetAll()
            .Count(static item => item is { templateId: Tart, status: MergeItemStatus.None }),
        "furniture" or "series of furniture" => run.Modes.houseGame.houseManager.GetHouseDecorOwnedCount(Piece),
        _ => run.Game.storeManager.GetPurchaseCount(Parcel),
    };

    /// <summary>
    /// Honey is read through the yard, while Fill changes it through the garden. The purchase test
    /// relies on both seeing the same amount.
    /// </summary>
    private IdleNum Purse(SpecType coin) =>
        coin == SpecType.Honey ? run.Modes.yardGame.GetResourceCount(coin) : run.Game.GetResourceCount(coin);

    /// <summary>
    /// Sets an exact amount by adding the difference: with 30 owned and 12 wanted, it adds -18.
    /// </summary>
    private void Fill(SpecType coin, IdleNum amount) =>
        run.Game.ModifyResourceCount(coin, amount - run.Game.GetResourceCount(coin), AnalyticsSource.StartGrant);

    private static void Wait()
    {
        // 120 frames of 1/60 second make two seconds of frame time.
        for (int i = 0; i < 120; i++)
            FrameLoop.Run(1 / 60f);
    }
}
