/*
 * Checks how the store offers, prices, sells and promotes goods, mostly by comparing balances
 * before and after a purchase. ForceGenerateStore fills storeManager.tolStoreData, where the tests
 * look up their offers. It has to run before the first lookup, and again after a change of time or
 * possessions that the offers should reflect. Some tests go through the store's controller, others
 * through OfferPurchase and the panels, which only pass on a request.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Race;
using Tolvane.Merrowdale.Store;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Merrowdale.Tests.Store;

public sealed class OfferTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so balances and offer states begin anew.
    /// </summary>
    private readonly GameModes modes = PlayedGame.Begin();

    public void Dispose() => Scenes.Clear();

    private GardenGame Game => modes.gardenGame;

    private TolStoreGardenAISubController Shop => modes.gardenGameAI.GetAISubController<TolStoreGardenAISubController>()!;

    [Theory]
    [InlineData("KeySmall", SpecType.None, SpecType.Gems, 15)]
    [InlineData("KeySmall", SpecType.Honey, SpecType.Honey, 220)]
    // This offer doesn't accept honey, so the player pays with gems.
    [InlineData("KeyMid", SpecType.Honey, SpecType.Gems, 40)]
    public void An_offer_takes_one_of_its_prices_and_never_both(string offerId, SpecType payWith, SpecType paidIn, double price)
    {
        // Both purses are filled, so the choice of price can't be explained by a lack of one
        // currency.
        Game.GrantLoot(LootChest.ChestGems(1000), AnalyticsSource.StartGrant);
        Game.GrantLoot(LootChest.ChestHoney(1000), AnalyticsSource.StartGrant);
        Shop.ForceGenerateStore();
        (double gems, double honey) = (Count(SpecType.Gems), Count(SpecType.Honey));
        SpecType goods = Game.storeManager.tolStoreData!.GetOfferById(offerId)!.buy![0].specType;
        double before = Count(goods);

        Shop.PurchaseWith(offerId, payWith);

        Assert.Equal(1, Count(goods) - before);
        // Compares both differences at once: for 15 gems it expects (15, 0), so any honey taken as
        // well would fail.
        Assert.Equal(paidIn == SpecType.Gems ? (price, 0) : (0, price), (gems - Count(SpecType.Gems), honey - Count(SpecType.Honey)));
    }

    /// <summary>
    /// With 100 gems the button shows 15. With no gems but 1000 honey it changes to 220. With
    /// neither it goes back to the gem price, and a press asks for nothing.
    /// </summary>
    [Theory]
    [InlineData(100, 0, "15", true)]
    [InlineData(0, 1000, "220", true)]
    [InlineData(0, 0, "15", false)]
    public void A_price_that_can_not_be_paid_gives_way_to_the_other(int gems, int honey, string shown, bool isPayable)
    {
        Game.ModifyResourceCount(SpecType.Gems, new IdleNum(gems) - Game.GetResourceCount(SpecType.Gems), AnalyticsSource.StartGrant);
        Game.ModifyResourceCount(SpecType.Honey, new IdleNum(honey) - Game.GetResourceCount(SpecType.Honey), AnalyticsSource.StartGrant);
        Shop.ForceGenerateStore();
        TolSpecialOffer offer = Game.storeManager.tolStoreData!.GetOfferById("KeySmall")!;
        UICostButton button = GameObject.Instantiate(Templates.Load<UICostButton>("store/price")!);
        OfferPurchase.ShowPrice(Game, null!, button, offer.cost, offer.OtherPrice());
        bool isAsked = false;
        // Set after ShowPrice, so that a press is recorded here. ShowPrice gets no view, as no
        // request is meant to leave the button.
        button.onClick = () => isAsked = true;

        button.button!.onClick.Invoke();
        Assert.Equal((shown, isPayable), (button.GetCostText()!.Text, isAsked));
    }

    [Fact]
    public void A_box_is_sold_until_the_player_has_all_pattern_pieces_that_it_can_bring()
    {
        const string Box = "LegendaryBox";
        Game.GrantLoot(LootChest.ChestGems(10_000), AnalyticsSource.StartGrant);
        Shop.ForceGenerateStore();
        // Ends when the box leaves the store or fewer than 180 gems remain. The loop doesn't
        // generate the store itself, so it relies on Purchase to renew the offers.
        while (Game.storeManager.tolStoreData!.GetOfferById(Box) != null && Count(SpecType.Gems) >= 180)
            Shop.Purchase(Box);

        // The lower bound shows that no outfit was left incomplete when the box went away. The
        // upper bound shows that pieces didn't keep going to outfits that had enough.
        Assert.All(OutfitTemplate.GetOutfitTemplatesByRarity(GearRarity.Legendary)!,
            clothes => Assert.InRange(Game.outfitManager.GetShardCount(clothes.templateId), 160, 182));
        // Another offer must still be there, so the box is gone for its own reason and not because
        // the store is empty.
        Assert.NotNull(Game.storeManager.tolStoreData!.GetOfferById("ButtonGold"));
    }

    /// <summary>
    /// Two purchases in a row bring 15 honey only once. After the pause the third brings the total
    /// to 30.
    /// </summary>
    [Fact]
    public void An_offer_with_a_pause_can_only_be_bought_again_after_it()
    {
        const string Offer = "HoneySpoon";
        Shop.ForceGenerateStore();
        double honey = Count(SpecType.Honey);
        Shop.Purchase(Offer);
        Shop.Purchase(Offer);
        Assert.Equal(15, Count(SpecType.Honey) - honey);

        // Moves the stored time one second into the past, which ends the pause without a wait. The
        // store is then generated again to take it up.
        Game.storeManager.SetOfferStatus(Offer, 0, ServerTime.Unix - 1);
        Shop.ForceGenerateStore();
        Shop.Purchase(Offer);
        Assert.Equal(30, Count(SpecType.Honey) - honey);
    }

    [Fact]
    public void An_offer_that_has_changed_since_the_player_saw_it_is_not_bought()
    {
        // Stops one second before the first race that sells a box, so that a single second later
        // on is enough to change the offer.
        using var clock = new GameClock(DateTimeOffset.FromUnixTimeSeconds(
            LoadedData.Get<LiveEventDefModel>().All.First(static race => Races.BoxPrice(race) > 0).startAt - 1));
        var view = new GardenGameView();
        List<string> wanted = [];
        view.ViewEventTolStorePurchaseRequested += data => wanted.Add(data.offerId);
        Shop.ForceGenerateStore();
        TolSpecialOffer[] seen = [.. Game.storeManager.tolStoreData!.GetAllOfferSets().SelectMany(static sets => sets ?? [])
            .SelectMany(static set => set.offers!)];
        // Generating the store again without a change must not make the offers seen before
        // invalid: each of them is still requested, in the same order.
        Shop.ForceGenerateStore();
        foreach (TolSpecialOffer offer in seen)
            OfferPurchase.Request(Game, view, offer);
        Assert.Equal(seen.Select(static offer => offer.id), wanted);

        // The next race has another box of clothes, at another price.
        wanted.Clear();
        // Opens two panels that show the race's box, to see which changes of the store close them.
        OverlaySubView panels = new GameObject("Panels").AddComponent<OverlaySubView>();
        panels.OnInitialize();
        StoreOfferDetailsView panel = panels.Create<StoreOfferDetailsView>("store/details")!;
        panel.Initialize(Game, view, seen.First(static offer => offer.id == "RaceBox"));
        panels.Open(panel);
        UIRaceStallView stall = panels.Create<UIRaceStallView>("race/stall")!;
        stall.Initialize(Game, view, Game.storeManager.tolStoreData!.GetOfferSetByOfferId("RaceBox")!);
        panels.Open(stall);
        // This box belongs to the same set, but neither panel shows it.
        foreach (OutfitTemplate clothes in OutfitTemplate.GetOutfitTemplatesByRarity(GearRarity.Legendary)!)
            Game.GrantLoot(LootChest.ChestOutfitShard(clothes.templateId, 200), AnalyticsSource.StartGrant);
        // Owning all the pieces removes the other box from the set. Both panels must stay open,
        // because the offer they show is unchanged.
        Shop.ForceGenerateStore();
        Assert.Null(Game.storeManager.tolStoreData!.GetOfferById("LegendaryBox"));
        Assert.True(panel.IsOpen && stall.IsOpen);
        // This second reaches the start of the race. The box has the same id as before but other
        // contents, so both panels must close and the offer seen earlier must not be requested.
        clock.Now = clock.Now.AddSeconds(1);
        Shop.ForceGenerateStore();
        Assert.False(panel.IsOpen || stall.IsOpen);
        OfferPurchase.Request(Game, view, seen.First(static offer => offer.id == "RaceBox"));
        Assert.Empty(wanted);
    }

    [Fact]
    public void An_event_offer_delivered_after_the_event_has_its_whole_content()
    {
        Shop.ForceGenerateStore();
        // Takes the offer out of the store, as after the end of its event. The 80 gems and 3
        // tickets can then no longer be read from the current offers.
        Game.storeManager.tolStoreData!.limitedTimeOffers = [];
        (double gems, double tea) = (Count(SpecType.Gems), Count(SpecType.SkipAdTix));
        Assert.True(Shop.HandleIAPPurchase(TolStoreTemplate.GetTemplate()!.GetIAPProductByKey("EventOffer4")!.GetId()));
        Assert.Equal((80, 3), (Count(SpecType.Gems) - gems, Count(SpecType.SkipAdTix) - tea));
    }

    [Fact]
    public void Only_one_offer_is_promoted_at_a_time_and_the_next_after_a_delay()
    {
        Shop.ForceGenerateStore();
        // Both sets are new, so their order decides that "A" comes first.
        TolSpecialOfferSetBase[] markets = [NewSet("A"), NewSet("B")];
        Game.storeManager.tolStoreData!.limitedTimeOffers = markets;

        GuideAIPopupOfferSubController.TriggerOfferAmmo(Game, "");
        Assert.Equal("A", Game.storeManager.nextPopupOfferId);

        (Game.storeManager.nextPopupOfferId, markets[0].isNewState) = (null, TolSpecialOfferNewState.Seen);
        // "A" has been seen and "B" is still new, but the delay hasn't passed, so nothing is
        // promoted.
        GuideAIPopupOfferSubController.TriggerOfferAmmo(Game, "");
        Assert.Null(Game.storeManager.nextPopupOfferId);
        // A refill time of 0 lies in the past, so the next call may promote "B".
        Game.storeManager.offerAmmoRefillAt = 0;
        GuideAIPopupOfferSubController.TriggerOfferAmmo(Game, "");
        Assert.Equal("B", Game.storeManager.nextPopupOfferId);

        static TolSpecialOfferSetBase NewSet(string id) =>
            new() { id = id, isNewState = TolSpecialOfferNewState.New, offers = [new TolSpecialOffer { id = id }] };
    }

    [Fact]
    public void All_game_modes_check_unlock_conditions_in_the_same_way()
    {
        BaseGame[] all = [Game, modes.houseGame, modes.yardGame];
        int quests = Game.playerStatsManager.GetPlayerStat(PlayerStat.QuestCompleted, 0);
        // Asks for one quest more than completed: after 4 quests the condition needs 5. The
        // chapter condition is one ahead in the same way.
        var condition = new LootChest(SpecType.QuestCompleted, IdleNum.zero) { dropLvl = quests + 1 };
        LootChest chapter = LootChest.ChestChapCompletionRate(Game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0) + 1,
            0);
        Assert.All(all, game => Assert.False(game.IsHaveEnough(condition) || game.IsHaveEnough(chapter)));

        // Only the garden's game is changed, yet the house and the yard must see both conditions
        // as met.
        Game.ModifyPlayerStatInt(PlayerStat.QuestCompleted, 1);
        Game.ModifyPlayerStatInt(PlayerStat.GardenMainChapter, 1);
        Assert.All(all, game => Assert.True(game.IsHaveEnough(condition) && game.IsHaveEnough(chapter)));
    }

    private double Count(SpecType kind) => (double)Game.GetResourceCount(kind);
}
