/*
 * Checks which furniture the daily shop offers, what a piece costs and what the player gets for
 * it. Each test works on the house game of a newly begun set of modes, calls the shop or purchase
 * code directly and then compares owned pieces, hearts or answers. Rewards can arrive as return
 * values or through the loot box event, so the test about hearts collects both and compares them
 * with the balance.
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Store;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Houses;

/// <summary>The daily furniture shop, and pieces that are paid for with several tea breaks.</summary>
public class DecorShopTests
{
    private readonly GameModes modes = PlayedGame.Begin();

    private HouseGame Game => modes.houseGame;

    [Fact]
    public void The_daily_furniture_shop_always_offers_two_different_rows_of_three_pieces()
    {
        int festivals = 0;
        for (int day = 0; day < 40; day++)
        {
            // Without a window id the next refresh has to draw new offers, so each round of the
            // loop acts as another day.
            Game.dailyDecorShopManager.offersWindowId = null;
            DecorShop.RefreshOffers(Game);
            (string Header, string[] Pieces)[] rows = [.. DecorShop.Rows(Game)];
            Assert.Equal(2, rows.Length);
            // Two rows of three pieces give six distinct ids only if no piece appears twice, even
            // across the rows.
            Assert.Equal(6, rows.SelectMany(static row => row.Pieces).Distinct().Count());
            Assert.All(rows, static row => Assert.NotEqual("House/AllKinds", row.Header));
            Assert.NotEqual(rows[0].Header, rows[1].Header);
            Assert.All(rows.SelectMany(static row => row.Pieces),
                id => Assert.Contains(DecorShop.PriceOf(Game, id).specType, new[] { SpecType.Honey, SpecType.Gems, SpecType.WatchAd }));
            festivals += Game.dailyDecorShopManager.GetOrCreateGenManager().isFestivalHeavy ? 1 : 0;
        }
        // Festival days have to occur, but on no more than half of the 40 days.
        Assert.InRange(festivals, 1, 20);
    }

    /// <summary>
    /// Groups the pieces by sprite path and expects a single price within each group.
    /// </summary>
    [Fact]
    public void Furniture_pieces_with_the_same_sprite_have_the_same_price() =>
        Assert.All(LoadedData.Get<HouseDecorTemplateModel>().All.GroupBy(static piece => piece.decorSprite!.path),
            static look => Assert.Single(look.Select(static piece => piece.cost!.dropCount).Distinct()));

    [Fact]
    public void Furniture_bought_in_the_daily_shop_is_also_added_to_a_guests_wish()
    {
        DecorShop.RefreshOffers(Game);
        HouseTemplate wanted = HouseTemplate.GetAll().First(static house => house.decorCount is { Length: > 0 });
        string piece = wanted.decorCount![0].key;
        Game.dailyDecorShopManager.SetWindowOffers([piece]);
        // An empty slot in front of the piece checks that the purchase copes with gaps in the
        // offers.
        Game.dailyDecorShopManager.windowOffers!.Insert(0, null);
        modes.houseGameAI.ChooseHouseRequest(wanted.templateId);
        House wish = Game.houseManager.GetHouse(HouseType.Request)!;
        Game.GrantLoot(new LootChest(DecorShop.PriceOf(Game, piece)), AnalyticsSource.Cheat);
        // Counted after the wish is chosen and before the purchase, so the difference is due to
        // the purchase alone.
        int missing = Wishes.Missing(wish).Count();

        DailyDecorShopHouseAISubControllerExt.Buy(modes.houseGameAI.context, piece);

        Assert.Equal((missing - 1, 1), (Wishes.Missing(wish).Count(), Game.houseManager.GetHouseDecorOwnedCount(piece)));
    }

    /// <summary>A piece that the player has from an older version, which gave no hearts for it, brings none later either.</summary>
    [Fact]
    public void The_first_piece_of_a_kind_brings_its_hearts_once_however_it_comes()
    {
        const string Sofa = "SofaLilacFItemHDecorTemplate", Piano = "PianoFItemHDecorTemplate", Bed = "BedTealFItemHDecorTemplate";
        var shown = IdleNum.zero;
        // The loot box opened at the end gives its rewards through this event, not as a return
        // value, so the subscription must exist before then.
        modes.gardenGame.ModelEventLootBoxOpened.Subscribe(data => Show(data.rewards));
        // The sofa is owned before the balance is read, without any hearts shown for it. The
        // furniture given later must not bring them either.
        Game.houseManager.ModifyDecorOwnedCount(Sofa, 1);
        IdleNum before = Game.GetResourceCount(SpecType.Heart);

        var loft = (PremiumHouseTemplate)HouseTemplate.GetById("MoonlightLoftHouseTemplate")!;
        Show(Counter.Give(modes.gardenGame, loft.Furniture, AnalyticsSource.Store_Special, "").Select(static result => result.original));
        // The bed comes twice, and only the first may bring hearts.
        foreach (string piece in new[] { Piano, Bed, Bed })
            Show([DecorPurchase.HandOver(Game, piece, HouseDecorTemplate.GetById(piece)!.cost!, AnalyticsSource.Catalog_Unlock, true)]);
        Game.GrantLoot(LootChest.ChestLootbox("CozyFurnitureLootboxTemplate", 5), AnalyticsSource.Store_Special);

        // The keys hold each owned kind once, however many pieces there are of it, so two beds add
        // their hearts a single time.
        int due = Game.houseManager.houseDecorOwnedCount.Values.SelectMany(static kinds => kinds.Keys).Where(static id => id != Sofa)
            .Sum(static id => HouseDecorTemplate.GetById(id)!.unlockHeart);
        Assert.Equal((new IdleNum(due), new IdleNum(due)), (Game.GetResourceCount(SpecType.Heart) - before, shown));

        // Adds up only the hearts among the rewards, which lets the test compare what is shown to
        // the player with what reaches the balance.
        void Show(IEnumerable<LootChest> rewards) =>
            shown += new IdleNum(rewards.Where(static r => r.specType == SpecType.Heart).Sum(static r => r.dropCount.Standard()));
    }

    [Fact]
    public void A_piece_that_costs_several_tea_breaks_is_given_after_the_last()
    {
        const string candle = "CandleAccHDecorTemplate";
        string? answer = null;
        for (int cup = 1; cup <= 2; cup++)
        {
            // Also checked before the second cup, so the first one can't have handed over the
            // piece already.
            Assert.Equal(0, Game.houseManager.GetHouseDecorOwnedCount(candle));
            DecorPurchase.Buy(modes.houseGameAI.context, candle, HouseDecorTemplate.GetById(candle)!.GetCost(Game.houseManager)!,
                AnalyticsSource.Catalog_Unlock, (error, _) => answer = error);
            Assert.Equal(cup == 1 ? "House/AnotherCup" : null, answer);
        }
        // The count of watched ads goes back to 0 with the purchase, so another candle would need
        // two cups again.
        Assert.Equal((1, 0), (Game.houseManager.GetHouseDecorOwnedCount(candle), Game.GetHouseDecorWatchedAdUnlockCount(candle)));
    }
}
