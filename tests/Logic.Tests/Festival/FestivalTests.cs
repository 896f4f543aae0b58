/*
 * Tests a festival from its first tokens to the start of the next one. The constructor opens a
 * played game and begins the festival that is active on the clock's date; tests then move the
 * clock by hours to earn things, or by a month to end the festival. A new festival takes effect
 * when Festivals.Begin is called, not when the date changes. Buy and Price go through the game's
 * own purchase and price code, so tests can hand out the exact number of tokens needed.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Festival;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Merrowdale.Tests.Events;

/// <summary>Earning and spending a festival's tokens, and what changes when the next festival begins.</summary>
public sealed class FestivalTests : IDisposable
{
    private const string Rug = "SpookyFestRugFItemHDecorTemplate";

    private readonly GameModes modes;
    private readonly GameClock clock = new(new DateTimeOffset(2026, 10, 12, 9, 0, 0, TimeSpan.Zero));

    /// <summary>
    /// Field initializers run before this body, so the clock already shows the festival's date when
    /// the game begins and GetActive looks for a festival.
    /// </summary>
    public FestivalTests()
    {
        modes = PlayedGame.Begin();
        Festivals.Begin(Game, FestivalDef.GetActive()!);
    }

    private HouseGame Game => modes.houseGame;

    public void Dispose() => clock.Dispose();

    [Fact]
    public void Mama_Bear_collects_festival_tokens_over_time_up_to_a_limit()
    {
        clock.Now = clock.Now.AddHours(1);
        // Emptying twice at the same moment must pay once: 12 tokens for one hour.
        FestivalBear.Empty(Game);
        FestivalBear.Empty(Game);
        Assert.Equal(new IdleNum(12), Game.GetResourceCount(SpecType.FestSpooky));

        clock.Now = clock.Now.AddDays(2);
        // At 12 tokens an hour, two days would come to 576, but the count stops at 60, which is
        // reached after five hours.
        Assert.Equal(60, FestivalBear.Count(Game));
    }

    /// <summary>The reward is the festival's dress, or a key if the player has it already or the festival is over.</summary>
    [Theory]
    [InlineData(false, false, SpecType.Skin)]
    [InlineData(true, false, SpecType.OutfitLootKeyLarge)]
    [InlineData(false, true, SpecType.OutfitLootKeyLarge)]
    public void Completing_the_festival_room_is_rewarded_once(bool hasDress, bool isOver, SpecType thanks)
    {
        string[] pieces = [.. HouseTemplate.GetById("SeasonalSpookyHouseTemplate")!.decorCount!.Select(static piece => piece.key)];
        // Grants one token less than all the pieces cost together, so the purchases succeed in
        // order until the last one fails. The room is then one piece short and brings no reward
        // yet.
        Game.ModifyResourceCount(SpecType.FestSpooky, pieces.Aggregate(IdleNum.zero, (sum, piece) => sum + Price(piece)) - 1,
            AnalyticsSource.Festival_BearClaim);
        Assert.Equal([null, null, null, null, "Error/NotEnough"], pieces.Select(Buy));
        Assert.Empty(Festivals.GrantRoomReward(Game));

        Game.ModifyResourceCount(SpecType.FestSpooky, new IdleNum(1), AnalyticsSource.Festival_BearClaim);
        Assert.True(Festivals.CanBuySomething(Game));
        if (hasDress)
            Skins.PutOn(Game, "SeasonalSpookySkinTemplate");
        // The festival ends before the last piece is bought. The purchase must still go through,
        // and only the reward changes.
        if (isOver)
            clock.Now = clock.Now.AddMonths(1);
        Assert.Null(Buy(pieces[^1]));
        Assert.Equal(thanks, Festivals.GrantRoomReward(Game)[^1].specType);
        Assert.Empty(Festivals.GrantRoomReward(Game));
    }

    [Fact]
    public void The_baker_comes_back_some_hours_after_each_tray()
    {
        for (int i = 0; i < FestivalGuest.Most; i++)
        {
            clock.Now = clock.Now.AddHours(5);
            FestivalGuest.Refill(Game);
        }
        // Use works once for each stored tray, up to Most, however often it is tried. A Refill at
        // the same moment then adds nothing, since no time has passed.
        Assert.Equal(FestivalGuest.Most, Enumerable.Range(0, 9).Count(_ => FestivalGuest.Use(Game)));
        FestivalGuest.Refill(Game);
        Assert.False(FestivalGuest.Use(Game));
        clock.Now = clock.Now.AddHours(5);
        FestivalGuest.Refill(Game);
        Assert.True(FestivalGuest.Use(Game));
        clock.Now = clock.Now.AddHours(11);
        FestivalGuest.Refill(Game);
        // Four hours are left because the time already waited counts towards the next tray; a
        // Refill doesn't start the wait over.
        Assert.Equal((3, TimeSpan.FromHours(4)), (Game.festivalManager.specialGuest.charges, FestivalGuest.UntilNext(Game)));
    }

    [Fact]
    public void Tokens_that_are_left_can_still_buy_a_piece_when_the_festival_is_over()
    {
        Assert.False(Festivals.CanBuySomething(Game));
        // Exactly the price of the rug, so after buying it nothing is affordable any more.
        Game.ModifyResourceCount(SpecType.FestSpooky, Price(Rug), AnalyticsSource.Festival_BearClaim);
        clock.Now = clock.Now.AddMonths(1);
        Assert.True(Festivals.CanBuySomething(Game));
        Assert.Null(Buy(Rug));
        Assert.False(Festivals.CanBuySomething(Game));
    }

    [Fact]
    public void The_bubble_game_pays_at_least_thirty_tokens_even_if_the_player_leaves_early()
    {
        UnitStateFestBubbleGame bubbles = BubbleGame.Begin(modes.gardenGame);
        // The 30 tokens are paid at the start, so leaving early can't lose them. The three rounds
        // reach a reward of 50, and the balance ends at 50 rather than 80: the first 30 are part
        // of the reward.
        Assert.Equal(new IdleNum(30), Game.GetResourceCount(SpecType.FestSpooky));
        foreach (float place in new[] { 0f, 0.5f, 1f })
        {
            bubbles.curPos = place;
            Assert.NotNull(BubbleGame.Stop(modes.gardenGame, bubbles));
            // A round can be stopped once; a second Stop returns null until Next starts another
            // round.
            Assert.Null(BubbleGame.Stop(modes.gardenGame, bubbles));
            BubbleGame.Next(bubbles);
        }
        Assert.Equal((new IdleNum(50), new IdleNum(50), 1),
            (Game.GetResourceCount(SpecType.FestSpooky), bubbles.curRewards!.dropCount, bubbles.status));
    }

    [Fact]
    public void The_next_festival_has_a_new_room_and_purchased_furniture_is_kept()
    {
        Game.ModifyResourceCount(SpecType.FestSpooky, Price(Rug), AnalyticsSource.Festival_BearClaim);
        Assert.Null(Buy(Rug));
        clock.Now = clock.Now.AddMonths(1);
        // Between the end of one festival and Begin for the next, no festival is running, even
        // though a new one is already active by date.
        Assert.Null(Festivals.Running(Game));
        Festivals.Begin(Game, FestivalDef.GetActive()!);

        Assert.Equal("SeasonalLanternHouseTemplate", Game.houseManager.GetHouse(HouseType.Festival)!.houseTemplateId);
        Assert.Equal(1, Game.houseManager.GetHouseDecorOwnedCount(Rug));
        Assert.Equal(0, FestivalBear.Count(Game));
    }

    [Fact]
    public void An_offer_limited_to_one_purchase_is_available_again_in_the_next_festival()
    {
        TolStoreGardenAISubController shop = modes.gardenGameAI.GetAISubController<TolStoreGardenAISubController>()!;
        modes.gardenGame.GrantLoot(LootChest.ChestGems(1000), AnalyticsSource.StartGrant);
        Assert.True(IsForSale());
        shop.Purchase("FestDress");
        Assert.False(IsForSale());
        shop.RejectLastChanceOffer("FestDress");
        // Besides the purchase limit, the rejected last chance leaves an expiry time on the offer.
        // Both must be cleared by the next festival, or the offer would stay hidden; -1 means no
        // expiry is stored.
        Assert.True(Game.storeManager.GetOfferExpiredAt("FestDress") > 0);
        clock.Now = clock.Now.AddMonths(1);
        Festivals.Begin(Game, FestivalDef.GetActive()!);
        Assert.True(IsForSale());
        Assert.Equal(-1, Game.storeManager.GetOfferExpiredAt("FestDress"));

        // The store is generated again at each call because its data doesn't follow purchases by
        // itself. An offer that is missing counts as not for sale, just like one whose limit is
        // reached.
        bool IsForSale()
        {
            shop.ForceGenerateStore();
            return modes.gardenGame.storeManager.tolStoreData!.GetOfferById("FestDress")?.IsLimitReached() == false;
        }
    }

    [Fact]
    public void The_festivals_offers_are_there_in_the_frame_in_which_their_tab_opens()
    {
        GameContent.Open(GameContent.FindFolder());
        modes.gardenGameAI.GetAISubController<TolStoreGardenAISubController>()!.ForceGenerateStore();
        UIFestivalEventView panel = GameObject.Instantiate(Templates.Load<UIFestivalEventView>("festival/festival")!);
        panel.Initialize(Game, GameObject.Instantiate(Templates.Load<HouseGameView>("houses/game")!), FestivalDef.GetActive()!.id,
            isLastChance: false);
        FrameLoop.Run(1 / 60f);
        Assert.Equal(0, panel.offerPool!.inUseCount);

        UIToggle[] tabs = [.. panel.tabs!.Transform.Children.Select(static tab => tab.GameObject.GetComponent<UIToggle>()!)];
        // Opens the festival's shop tab, leaves it and opens it again. No frame runs in between or
        // afterwards, so the offers must be there at once, and the second opening must not add
        // them twice.
        foreach (UIToggle tab in (ReadOnlySpan<UIToggle>)[tabs[1], tabs[0], tabs[1]])
            tab.Toggle();
        TolStoreData shop = Game.storeManager.tolStoreData!;
        Assert.Equal(shop.festDailySets!.Sum(static set => set.offers!.Length) + shop.festOfferSets!.Sum(static set => set.offers!.Length),
            panel.offerPool.inUseCount);
        Scenes.Clear();
    }

    private IdleNum Price(string decorId) => HouseDecorTemplate.GetById(decorId)!.GetCost(Game.houseManager)!.dropCount;

    /// <summary>
    /// Returns null when the purchase succeeds, otherwise the error key passed to the callback.
    /// This relies on the callback being called before the method returns.
    /// </summary>
    private string? Buy(string decorId)
    {
        string? error = null;
        modes.houseGameAI.ConsumeCostToUnlockAndPlaceHouseDecor(HouseType.Festival, decorId, (said, _) => error = said);
        return error;
    }
}
