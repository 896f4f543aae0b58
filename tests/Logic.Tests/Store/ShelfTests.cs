/*
 * Plays whole gardens under a controlled clock and checks what the shop offers, what it charges
 * and what a purchase delivers. Begin builds a run for a date, a renown level and a pet state;
 * Game, Shop and Offers read from that run, so they can be used only once it is assigned. Tests
 * change the state, call Play so that the game takes notice, and then look at the shop again. Buy
 * pays for one offer, with IsOfUse asked before the purchase and Check comparing the goods, as
 * measured by Count, before and after it.
 */
using Lantern;
using Merrowdale.Simulation;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Festival;
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Pets;
using Tolvane.Merrowdale.Store;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Merrowdale.Tests.Store;

/// <summary>Everything that is for sale, at different stages of the game.</summary>
public sealed class ShelfTests : IDisposable
{
    /// <summary>
    /// The second value is derived from the first: 13 January plus four days is 17 January, also at
    /// 9:00 UTC.
    /// </summary>
    private static readonly DateTimeOffset school = new(2026, 1, 13, 9, 0, 0, TimeSpan.Zero), holidays = school.AddDays(4);

    /// <summary>Set before the catalogue is loaded, because the dates of repeating events are calculated for the time of loading.</summary>
    private readonly GameClock clock = new(school);
    /// <summary>
    /// Null until a test calls Begin or assigns a run itself, so the properties below fail before
    /// that.
    /// </summary>
    private GardenRun run = null!;

    /// <summary>
    /// Field initializers run before this body, so the clock is already set when the rules are
    /// opened.
    /// </summary>
    public ShelfTests() => PlayedGame.OpenRules();

    private GardenGame Game => run.Game;

    private TolStoreGardenAISubController Shop => run.Ai.GetAISubController<TolStoreGardenAISubController>()!;

    /// <summary>
    /// A lazy query: each enumeration reads the current shop data again, so a test sees changes
    /// without asking for a new sequence. Copy the result before doing anything that may change the
    /// shop.
    /// </summary>
    private IEnumerable<TolSpecialOffer> Offers =>
        TolStoreDataExt.All(Game.storeManager.tolStoreData!).SelectMany(static set => set.offers!);

    public void Dispose()
    {
        clock.Dispose();
        Scenes.Clear();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    [InlineData(10)]
    public void Every_shop_offer_can_be_bought_at_each_of_its_prices_and_used(int gardens)
    {
        // Collects across the eight games of one case (two dates, pet small or grown, two ways to
        // pay), because no single game has to sell everything.
        var bought = new HashSet<string>();
        foreach (DateTimeOffset day in new[] { school, holidays })
            foreach (bool isPetGrown in new[] { false, true })
                foreach (bool isOtherWay in new[] { false, true })
                {
                    // Each combination gets a new run, so purchases made in one can't use up or
                    // hide offers in the next.
                    Begin(day, gardens, isPetGrown);
                    // The ids are copied first and each offer is looked up again just before its
                    // purchase. One that an earlier purchase has removed or sent away is skipped
                    // instead of failing.
                    foreach (string offerId in Offers.Select(static o => o.id).ToArray())
                        if (Game.storeManager.tolStoreData!.GetOfferById(offerId) is { } offer && !offer.IsAway()
                            && (!isOtherWay || offer.OtherPrice() != null))
                        {
                            Buy(offer, isOtherWay ? offer.OtherPrice() : offer.cost);
                            // An id can carry a suffix after an @, so "a@b" is noted as "a" to
                            // match the ids in the table.
                            bought.Add(offerId.Split('@')[0]);
                        }
                }
        // Only the highest level has to reach every row of the table. Each row must then have been
        // bought in at least one of the eight games.
        if (gardens == 10)
            Assert.Empty(Tolvane.Merrowdale.Balance.Table.Read("offers").Select(static row => row["id"]).Except(bought));
    }

    [Fact]
    public void Furniture_changes_its_style_when_the_day_begins()
    {
        Begin(school, 10, isPetGrown: false);
        // Hours count from midnight of the school day. As school is at 9:00, Style(8) moves the
        // clock back one hour, and Style(24 + 7) sets it to 7:00 on the next day. The two
        // assertions below therefore place the change between 6:00 and 7:00.
        string? Style(int hour)
        {
            clock.Now = school.AddHours(hour - school.Hour);
            return OfferRow.Find("FurnitureOfTheDay")!.For(Game, "")!.buy![0].dropType;
        }
        Assert.Equal(Style(8), Style(24 + 6));
        Assert.NotEqual(Style(8), Style(24 + 7));
    }

    [Fact]
    public void Furniture_boxes_are_only_offered_while_they_can_hold_a_new_piece()
    {
        Begin(school, 10, isPetGrown: false);
        LootboxTemplate box = LootboxTemplate.GetLootboxTemplateById(OfferRow.Find("FurnitureBox")!.For(Game, "")!.buy![0].dropType)!;
        // The pieces that the box can give and the house doesn't own yet. At least one is needed,
        // because the slice from 1 below throws on an empty array.
        string[] missing = [.. LootBoxChances.PiecesOf(Game, box).Select(static piece => piece.Thing.dropType!)
            .Where(id => Game.houseManager.GetHouseDecorOwnedCount(id) == 0)];
        // Leaves exactly one piece missing, the last state in which the box may still be offered.
        Own(missing[1..]);
        Assert.Equal(["FurnitureOfTheDay", "FurnitureBox"], Boxes());
        Own(missing[..1]);
        Assert.Empty(Boxes());

        void Own(IEnumerable<string> pieces)
        {
            foreach (string id in pieces)
                Game.GrantLoot(LootChest.ChestHouseDecor(id, 1), AnalyticsSource.StartGrant);
            // Gives the shop time to react to the new pieces before its offers are read.
            Play(1);
        }

        IEnumerable<string> Boxes() => Offers.Select(static o => o.id).Where(static id => id.StartsWith("Furniture", StringComparison.Ordinal));
    }

    [Fact]
    public void Offers_for_an_event_are_only_in_the_shop_while_it_runs()
    {
        Begin(school, 10, isPetGrown: false);
        // Except yields the listed ids that the shop lacks, so an empty result means that all of
        // them are on sale. Other offers don't matter here.
        Assert.Empty(new[]
        {
            "GoldLarge", "MergeSpoons", "MergeSpecial8", "PetSpecial8", "FestTokens", "MoonlightLoft"
        }.Except(Offers.Select(static o => o.id)));

        Game.petEventManager.petLvl = 12;
        // Four days are 345,600 seconds, which takes the garden from the school date to the
        // holidays.
        run.StayAway(TimeSpan.FromDays(4).TotalSeconds);
        Play(1);
        Assert.DoesNotContain(Offers,
            static o => o.id.StartsWith("Merge", StringComparison.Ordinal) || o.id.StartsWith("School", StringComparison.Ordinal)
            || o.id.StartsWith("Pet", StringComparison.Ordinal));
    }

    [Fact]
    public void The_shop_sells_gold_only_after_the_first_income_and_gold_tokens_open_the_first_floor()
    {
        // Begin can't be used here, because it plays on until the garden earns gold.
        run = new GardenRun(school);
        Play(0.5);
        Assert.DoesNotContain(Offers, static o => o.id.StartsWith("Gold", StringComparison.Ordinal));
        // Nothing is played between the two counts, so no income mixes with the value of the
        // token, which has to equal the unlock cost exactly.
        IdleNum before = Game.GetResourceCount(SpecType.Gold);
        Game.GrantLoot(new LootChest(SpecType.GoldTokenSmall, IdleNum.one), AnalyticsSource.Quest_Claim);
        Assert.Equal(Game.GetFloorUnlockCost(Game.Template.cropFloorDefs[0].defId), Game.GetResourceCount(SpecType.Gold) - before);

        Begin(school, 0, isPetGrown: false);
        Assert.Contains(Offers, static o => o.id == "GoldLarge");
    }

    [Fact]
    public void Shop_timers_count_down_to_the_correct_time()
    {
        Begin(school, 10, isPetGrown: false);
        // HoneySpoon is taken without a price; its waiting time, four hours, is what the first
        // timer has to show.
        Buy(Game.storeManager.tolStoreData!.GetOfferById("HoneySpoon")!, null);
        TolSpecialOfferSet market = (TolSpecialOfferSet)Game.storeManager.tolStoreData!.limitedTimeOffers![0];
        DateTimeOffset now = ServerTime.Utc;
        Assert.Equal((float)TimeSpan.FromHours(4).TotalSeconds, Shown<StoreItemInfoBackIn>("HoneySpoon"), 2f);
        // Date plus 31 hours is 7:00 tomorrow. That is the next change of day only because the
        // test starts after 7:00: from 9:00 it leaves 22 hours.
        Assert.Equal((float)(now.Date.AddHours(24 + 7) - now.DateTime).TotalSeconds, Shown<StoreItemInfoTimerVoucher>("GiftOfTheDay"), 2f);
        Assert.Equal((float)(market.end - now).TotalSeconds, Shown<StoreItemInfoTimer>(market.offers![0].id), 2f);

        // Builds the timer component without its usual panel, so the UITimer it writes to has to
        // be attached before Initialize. The result is in seconds.
        float Shown<T>(string offerId) where T : StoreItemInfoTimer, new()
        {
            T info = new GameObject(offerId).AddComponent<T>();
            info.timer = info.GameObject.AddComponent<UITimer>();
            info.Initialize(Game, null!, Game.storeManager.tolStoreData!.GetOfferById(offerId)!);
            return info.timer.value;
        }
    }

    /// <summary>
    /// The level and the quest count are set before the long play, so that the garden develops
    /// under them; the pet's level comes after it and gets its own half second. The last assertion
    /// makes sure that the garden has an income, without which gold wouldn't be on sale.
    /// </summary>
    private void Begin(DateTimeOffset day, int gardens, bool isPetGrown)
    {
        run = new GardenRun(day);
        Game.metaPerksManager.GetOrAddPerk(Renown.PerkId).lvl = gardens;
        Game.ModifyPlayerStatInt(PlayerStat.QuestCompleted, gardens == 0 ? StoreHudButtonExt.FromQuest : 100);
        Play(20);
        if (isPetGrown)
            Game.petEventManager.petLvl = 12;
        Play(0.5);
        Assert.False(GardenIncome.Of(Game).Rate.isZero);
    }

    /// <summary>
    /// Advances step by step and lets the player act after each one. The end is measured on the
    /// run's own time, so the last step may overshoot it slightly.
    /// </summary>
    private void Play(double seconds)
    {
        var player = new SensiblePlayer(run);
        for (double end = run.Seconds + seconds; run.Seconds < end;)
        {
            run.Advance();
            player.Play();
        }
    }

    /// <summary>
    /// A null price means free. A price in WatchAd delivers buyWithAds instead of buy, and a
    /// real-money price goes through HandleIAPPurchase with the product id from prop2.
    /// </summary>
    private void Buy(TolSpecialOffer offer, LootChest? price)
    {
        string what = $"{offer.id} for {price}";
        LootChest[] goods = price is { specType: SpecType.WatchAd } ? offer.buyWithAds! : offer.buy!;
        Assert.All(goods, good => Assert.True(IsOfUse(good), what));
        if (price is { specType: SpecType.IAP_PRODUCT })
        {
            Assert.InRange(TolStoreTemplate.GetTemplate()!.GetIAPProductById(price.prop2!)!.price, 0.01, (double)PennyJar.Most);
            Check(what, goods, () => Shop.HandleIAPPurchase(price.prop2!));
            return;
        }
        // Adds the difference, so that the player owns exactly the price: with 300 owned and a
        // price of 50 it adds -250. Any remainder after the purchase then shows a wrong charge.
        if (price is { specType: not SpecType.WatchAd })
            Game.ModifyResourceCount(price.specType, price.dropCount - Game.GetResourceCount(price.specType), AnalyticsSource.StartGrant);
        Assert.True(price == null || Game.IsHaveEnough(price), what);
        Check(what, goods, () => Shop.PurchaseWith(offer.id, price?.specType ?? SpecType.None));
        // The count must be zero afterwards, except where nothing was paid from it or where the
        // goods contain the same resource as the price.
        Assert.True(price is null or { specType: SpecType.WatchAd } || goods.Any(good => good.specType == price.specType)
            || Game.GetResourceCount(price.specType).isZero, what);
    }

    /// <summary>
    /// All counts are taken before the purchase, and each must rise strictly. An equal count means
    /// that this item wasn't delivered.
    /// </summary>
    private void Check(string what, LootChest[] goods, Action buy)
    {
        double[] before = [.. goods.Select(Count)];
        buy();
        for (int i = 0; i < goods.Length; i++)
            Assert.True(Count(goods[i]) > before[i], $"{what}: {goods[i]} has not come");
    }

    /// <summary>
    /// Goods tied to a feature are of use only while it is open or running. Pet food also needs a
    /// pet that isn't grown yet.
    /// </summary>
    private bool IsOfUse(LootChest good) => good.specType switch
    {
        SpecType.HouseDecor => HouseGate.IsOpen(Game),
        SpecType.MergeEnergy or SpecType.MergeBoardItem =>
            MergeHudButtonAnchorExt.IsDisplayButton(Game, null!, null!) && Game.mergeEventManager.board.IsInit(),
        SpecType.PetFood => PetRaising.Running(Game) != null && !PetRaising.IsGrown(Game),
        SpecType.Skin => Festivals.Running(Game) != null,
        _ => !SpecTypeExt.IsFestivalResource(good.specType) || Festivals.Running(Game) != null,
    };

    /// <summary>
    /// Measures goods by their effect where they aren't kept as such: tokens by the gold they turn
    /// into, a box by how many were opened, a skin by being worn (0 or 1). A skin that was already
    /// worn would therefore fail in Check.
    /// </summary>
    private double Count(LootChest good) => good.specType switch
    {
        SpecType.GoldTokenSmall or SpecType.GoldTokenMid or SpecType.GoldTokenLarge => Game.GetResourceCount(SpecType.Gold).Standard(),
        SpecType.PaymentMul => LastingGold.Factor(Game).Standard(),
        SpecType.Lootbox => Game.lootboxManager.GetNumBoxesOpened(good.dropType!),
        SpecType.Skin => Skins.WornBy(Game, SkinTemplate.GetById(good.dropType)!.baseUnitId) == good.dropType ? 1 : 0,
        SpecType.MergeBoardItem => Game.mergeEventManager.queuedItems.Count,
        _ => Belongings.Count(Game, good).Standard(),
    };
}
