/*
 * Checks how static data is looked up by id, group or class name, and what several templates
 * calculate from their own data. Some tests register a few JSON records through Define and then
 * query the static template methods; others build a template directly and need no registered data.
 * The static methods read data shared by the whole process, which the base class clears before and
 * after each test.
 */
using Merrowdale.Tests.Model;
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Template;
using Tolvane.TolStore;

namespace Merrowdale.Tests.StaticDataTests;

public class CatalogueTests : GameFixture
{
    /// <summary>
    /// Makes this test assembly the place where rules are looked up by name. Dispose in the base
    /// class unloads it again.
    /// </summary>
    public CatalogueTests() => LogicModule.Use(typeof(CatalogueTests).Assembly);

    [Fact]
    public void Gear_is_grouped_by_rarity_and_slot_and_a_missing_group_is_null()
    {
        Define<GearTemplateModel>(
            """[{"templateId":"a","rarity":"Rare","slot":"Head"},{"templateId":"b","rarity":"Rare","slot":"Hand"}]""");
        Assert.Equal(["a", "b"], GearTemplate.GetGearTemplatesByRarity(GearRarity.Rare)!.Select(g => g.templateId));
        // Both calls must return the same list object, so the groups are built once and reused
        // rather than filtered on each call.
        Assert.Same(GearTemplate.GetGearTemplatesByRarity(GearRarity.Rare), GearTemplate.GetGearTemplatesByRarity(GearRarity.Rare));
        Assert.Null(GearTemplate.GetGearTemplatesByRarity(GearRarity.Epic));
        Assert.Equal("b", Assert.Single(GearTemplate.GetGearTemplatesBySlotRarity(GearSlot.Hand, GearRarity.Rare)!).templateId);
        Assert.Null(GearTemplate.GetById(null));
        Assert.Null(GearTemplate.GetById("c"));
    }

    [Fact]
    public void A_record_may_name_a_class_in_place_of_an_id()
    {
        // The record has no templateId, so the name of the class given in $type serves as its id.
        Define<PerkTemplateModel>("""[{"$type":"Tolvane.Merrowdale.Template.HotTipPerkTemplate"}]""");
        Define<ItemTemplateModel>("""[{"$type":"Tolvane.Merrowdale.Template.FestSpookyItemTemplate"}]""");
        Define<UnitTemplateModel>("""[{"$type":"Tolvane.Merrowdale.Template.SheriffStoryUnitTemplate"}]""");
        Define<LootboxTemplateModel>("""[{"$type":"Tolvane.Merrowdale.Template.EpicOutfitLootboxTemplate"}]""");
        Assert.IsType<HotTipPerkTemplate>(PerkTemplate.GetTemplateById("HotTipPerkTemplate"));
        Assert.IsType<FestSpookyItemTemplate>(ItemTemplate.GetItemById("FestSpookyItemTemplate"));
        Assert.IsType<SheriffStoryUnitTemplate>(UnitTemplate.GetUnitById("SheriffStoryUnitTemplate"));
        Assert.IsType<EpicOutfitLootboxTemplate>(LootboxTemplate.GetLootboxTemplateById("EpicOutfitLootboxTemplate"));
    }

    [Fact]
    public void A_doubled_id_fails_every_time()
    {
        // Define itself succeeds, as it asserts a finished load, so the duplicate shows up only at
        // the lookup. The second lookup must fail like the first: a half-built index left behind
        // by the first failure must not start answering.
        Define<CropTemplateModel>("""[{"templateId":"a"},{"templateId":"a"}]""");
        Assert.Throws<StaticDataFault>(() => CropTemplate.GetCropById("a"));
        Assert.Throws<StaticDataFault>(() => CropTemplate.GetCropById("a"));
    }

    [Fact]
    public void Pet_clothes_without_a_price_are_free()
    {
        // Outfit b has a cost but no dropCount, so its price is zero and it is listed with the
        // free ones, like a, which has no cost at all.
        Define<PetOutfitTemplateModel>(
            """[{"templateId":"a","slot":"VFX"},{"templateId":"b","slot":"VFX","cost":{"specType":"Gems"}},{"templateId":"c","slot":"VFX","cost":{"specType":"Gems","dropCount":5}}]""");
        Assert.Equal(["a", "b"], PetOutfitTemplate.GetBySlot(PetOutfitSlot.VFX, isPremium: false).Select(o => o.templateId));
        Assert.Equal(["c"], PetOutfitTemplate.GetBySlot(PetOutfitSlot.VFX, isPremium: true).Select(o => o.templateId));
    }

    [Fact]
    public void A_merge_item_series_lists_each_generator_of_its_items_once()
    {
        Define<MBItemSeriesTemplateModel>(
            """[{"templateId":"Tools","mbItemIds":["Box"]},{"templateId":"Tea","mbItemIds":["Leaf","Cup"]}]""");
        // Box can produce both items of Tea, Leaf as its filler and Cup as another item, yet it
        // must appear only once among the sources. Nothing produces an item of Tools, so that
        // series has null and not an empty list.
        Define<MBItemTemplateModel>("""
            [{"$type":"Tolvane.Merrowdale.Template.MBGenItemTemplate","templateId":"Box","mbSeriesId":"Tools","spawnFillerItemId":"Leaf","otherItemChances":[{"itemTemplateId":"Cup","dropChances":[{"x":1,"y":3},{"x":2,"y":1}]}]},
             {"templateId":"Leaf","mbSeriesId":"Tea","orderValue":5},{"templateId":"Cup","mbSeriesId":"Tea","orderValue":20}]
            """);
        Assert.Equal(["Box"], MBItemSeriesTemplate.GetSources("Tea"));
        Assert.Null(MBItemSeriesTemplate.GetSources("Tools"));
        // In a drop chance x is the amount and y its weight: (1 * 3 + 2 * 1) / (3 + 1) = 1.25.
        var box = (MBGenItemTemplate)MBItemTemplate.GetById("Box")!;
        Assert.Equal((true, false, 1.25f),
            (box.IsCanGenerateSeries("Tea"), box.IsCanGenerateSeries("Tools"), box.otherItemChances[0].GetExpectedValue()));
        MBItemSeriesTemplate tea = MBItemSeriesTemplate.GetById("Tea")!;
        // A value equal to the item's own is enough, so 20 finds Cup, while 12 finds Leaf. The
        // value 3 is below every item and falls back to the cheapest one.
        Assert.Equal(["Leaf", "Leaf", "Cup"], new[] { 3, 12, 20 }.Select(v => tea.GetClosestAvailableItemLessThanValue(v)!.templateId));
    }

    [Fact]
    public void The_latest_heart_perk_of_each_kind_replaces_the_earlier_ones()
    {
        var hearts = new HeartLvlTemplate { heartsToNextLvl = [10, 20, 30] };
        // The investor value goes from 2 at level 2 to 5 at level 3: the later perk takes the
        // place of the earlier one and is not combined with it.
        Assert.Equal([2, 5, 2, 1],
            new[]
            {
                Value(SpecType.Perk_InvestorCoinMul, 2), Value(SpecType.Perk_InvestorCoinMul, 3), Value(SpecType.Perk_AdBoostMul, 3),
                Value(SpecType.Perk_HoneyHarvestMul, 3)
            });
        // The level is used as an index, so level 1 gives 20. Levels past the end, such as 7, use
        // the last entry.
        Assert.Equal((20, 30), (hearts.GetHeartsToNextLvl(1), hearts.GetHeartsToNextLvl(7)));

        double Value(SpecType kind, int lvl) => (double)hearts.GetPerkValueAtLvl(kind, lvl);
    }

    /// <summary>
    /// In the second case 25 points pay for two levels and leave 5, so those levels cost 20
    /// together. The first case has too few points for a level and keeps them all.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 0, 5)]
    [InlineData(0, 25, 2, 5)]
    [InlineData(2, 99, 3, 0)]
    public void Gear_gains_as_many_levels_as_its_experience_points_pay_for(int level, int practice, int newLevel, int rest)
    {
        new GearTemplate().CalcLvlUpResult(level, 0, practice, out int reached, out IdleNum left);
        Assert.Equal((newLevel, rest), (reached, (int)(double)left));
    }

    [Fact]
    public void Gear_rarities_are_found_by_score_including_both_limits()
    {
        var settings = new AvatarSettingsTemplate
        {
            sortedGearRanges = [
            .. new[] { 90, 100, 150, 200, 230 }.Select(s => new GearRarityScore { rarityStr = "s" + s, score = s })]
        };
        // The limits 100 and 200 are themselves part of the result; only 90 and 230 fall outside.
        Assert.Equal(["s100", "s150", "s200"], settings.GetGearRarityStrings(100, 200));
    }

    [Fact]
    public void The_perk_prices_of_a_room_are_calculated_once_for_each_garden_level()
    {
        RoomTemplate room = SerializerUtil.Deserialize<RoomTemplate>("""
            {"perks":[{"perkId":"p","cost":{"specType":"Gold","dropCount":100.5}}],
             "cropStarDef":[{"cropLvl":5,"totalStations":2,"totalValueMul":2},{"cropLvl":10,"totalStations":3,"totalValueMul":4},{"cropLvl":20,"totalStations":4,"totalValueMul":8}]}
            """)!;
        // The counter is static and may hold calls from elsewhere, so it is reset before the
        // prices are requested.
        Tolvane.Merrowdale.Model.CoreGameExt.Asked = 0;
        // At level 1 the price is twice 100.5, which is 201. At level 2 it is three times 100.5,
        // 301.5, with the fraction dropped. Level 1 is requested twice but calculated once, so the
        // counter ends at 2.
        Assert.Equal([201, 201, 301], new[] { 1, 1, 2 }.Select(lvl => (double)room.GetPerkDefById("p", lvl)!.cost.dropCount));
        Assert.Equal(2, Tolvane.Merrowdale.Model.CoreGameExt.Asked);
        // Level 4 reaches no entry but still has one star and one slot. Level 10 already counts
        // for the entry with cropLvl 10 and gets its 3 stations, and level 25 keeps the 4 stations
        // of the last entry.
        Assert.Equal([(1, 1), (2, 3), (3, 4)],
            new[] { 4, 10, 25 }.Select(lvl => (room.GetCropStarsbyLvl(lvl), room.GetCropNumSlotsByLvl(lvl))));
        Assert.Throws<ArgumentException>(() => new PerkSetDefStaff(9));
    }

    [Fact]
    public void A_product_is_found_by_any_of_its_ids()
    {
        var store = new TolStoreTemplate
        {
            starterPack = new IapProduct { idAndroid = "start", idIos = "start.i" },
            gemProducts = [new IapProduct { idAndroid = "gems", idAndroidA = "gems.a", price = 1.5f }],
        };
        // The search covers single products as well as lists, and the ids of each store and
        // variant.
        Assert.Same(store.starterPack, store.GetIAPProductById("start.i"));
        Assert.Same(store.gemProducts[0], store.GetIAPProductById("gems.a"));
        // The price is written with two decimals, so 1.5 becomes $1.50. The starter pack, for
        // which no price is set, has no fake product.
        Assert.Equal(("$1.50", "USD"), (store.GetFakeProduct("gems")!.formattedPrice, store.GetFakeProduct("gems")!.currencyCode));
        Assert.Null(store.GetFakeProduct("start"));
        Assert.Null(store.starterPack.GetItem());
    }
}
