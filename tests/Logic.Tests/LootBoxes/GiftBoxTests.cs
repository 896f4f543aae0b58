/*
 * Opens boxes of gear, clothes and furniture with the real game data and compares what comes out
 * with the odds and the player's belongings. The constructor loads the data, starts a game for a
 * new player and listens for the event that reports opened boxes. Most tests grant a box or spend
 * keys and then read the recorded event. The furniture test calls LootboxRolls directly instead,
 * because it has to reset the owned furniture before each box.
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Lootboxes;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.Lootboxes;

public sealed class GiftBoxTests
{
    private readonly GameModes modes;
    private readonly GardenGame game;
    /// <summary>
    /// One entry per event, not per box: opening 25 boxes with one grant is expected to give a
    /// single entry.
    /// </summary>
    private readonly List<(List<LootChest> Keys, List<LootChest> Rewards)> opened = [];

    public GiftBoxTests()
    {
        LogicModule.Use(typeof(GardenIncome).Assembly);
        LoadedData.LoadFolder(Path.Combine(GameContent.FindFolder(), "gamedata"));
        modes = new GameModes();
        modes.Load(new PlayerData());
        game = modes.gardenGame;
        // Copies both lists, so the record doesn't depend on what happens to the event's own lists
        // later.
        game.ModelEventLootBoxOpened.Subscribe(data => opened.Add(([.. data.keys], [.. data.rewards])));
    }

    [Fact]
    public void Each_key_opens_one_gift_box_and_its_rewards_are_granted_immediately()
    {
        LootboxGardenAISubController feature = modes.gardenGameAI.GetAISubController<LootboxGardenAISubController>()!;
        game.GrantLoot(new LootChest(SpecType.LootboxKeyMid, 2), AnalyticsSource.Lootbox_Open);

        // Try to use more keys than the player has, and a key of a kind that the player doesn't have.
        feature.ConsumeCostToOpenLootbox([new LootChest(SpecType.LootboxKeyMid, 5), new LootChest(SpecType.LootboxKeyLarge, 1)]);

        (List<LootChest> keys, List<LootChest> rewards) = Assert.Single(opened);
        Assert.Equal((SpecType.LootboxKeyMid, new IdleNum(2)), (Assert.Single(keys).specType, keys[0].dropCount));
        Assert.Equal(IdleNum.zero, game.GetResourceCount(SpecType.LootboxKeyMid));
        Assert.Equal(2 * LootboxTemplate.GetLootboxTemplateById("MediumGearLootboxTemplate")!.numLootRolls, rewards.Count);
        // For gear, dropLvl is the key under which the equipment manager holds the new piece, so
        // finding it there proves that it was granted.
        Assert.All(rewards, reward => Assert.Equal(reward.dropType, game.gearManager.GetEquipment(reward.dropLvl)?.templateId));

        // No keys are left, so no further event may arrive.
        feature.ConsumeCostToOpenLootbox([new LootChest(SpecType.LootboxKeyMid, 1)]);
        Assert.Single(opened);
    }

    [Fact]
    public void A_hundred_gift_box_rewards_in_a_row_match_the_published_odds()
    {
        // 25 boxes must give 54 + 30 + 15 + 1 = 100 pieces, four per box. The counts are compared
        // exactly, without a tolerance, so the rolls have to keep to the odds within a run of a
        // hundred.
        game.GrantLoot(LootChest.ChestLootbox("MediumGearLootboxTemplate", 25), AnalyticsSource.Lootbox_Open);

        Dictionary<GearRarity, int> found = Assert.Single(opened).Rewards.CountBy(static r => GearTemplate.GetById(r.dropType)!.rarity)
            .ToDictionary();
        Assert.Equal((54, 30, 15, 1),
            (found[GearRarity.Common], found[GearRarity.Rare], found[GearRarity.Epic], found[GearRarity.Legendary]));
    }

    [Fact]
    public void Equal_clothes_from_a_gift_box_are_combined_and_the_first_piece_unlocks_them()
    {
        game.GrantLoot(LootChest.ChestLootbox("BigOutfitLootboxTemplate", 2), AnalyticsSource.Lootbox_Open);

        List<LootChest> rewards = Assert.Single(opened).Rewards;
        Assert.InRange(rewards.Sum(static r => (double)r.dropCount), 10, 30);
        // Equal pieces must share one entry with a higher dropCount.
        Assert.Equal(rewards.Count, rewards.Select(static r => r.dropType).Distinct().Count());
        Assert.All(rewards, reward =>
        {
            Assert.True(game.outfitManager.IsOutfitUnlocked(reward.dropType!));
            // The first piece unlocks the clothes and the rest become shards: a dropCount of 3
            // leaves 2 shards.
            Assert.Equal(IdleNumUtil.RoundToInt(reward.dropCount) - 1, game.outfitManager.GetShardCount(reward.dropType!));
        });
    }

    [Fact]
    public void The_rare_clothes_from_a_box_are_those_that_its_odds_list()
    {
        // Many boxes are opened so that the listed rare pieces get the chance to turn up. Only the
        // sets of ids are compared, not how often each was found.
        game.GrantLoot(LootChest.ChestLootbox("BigOutfitLootboxTemplate", 200), AnalyticsSource.Lootbox_Open);

        LootboxTemplate box = LootboxTemplate.GetLootboxTemplateById("BigOutfitLootboxTemplate")!;
        Assert.Equal(Rare(LootBoxChances.PiecesOf(game, box).Select(static piece => piece.Thing)), Rare(Assert.Single(opened).Rewards));

        static IEnumerable<string?> Rare(IEnumerable<LootChest> clothes) =>
            clothes.Select(static c => c.dropType).Where(static id => OutfitTemplate.GetById(id)!.rarity == GearRarity.Rare).Distinct()
                .Order();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(6)]
    public void A_box_of_furniture_first_brings_what_the_player_lacks_and_shows_the_odds_of_that(int missing)
    {
        const int Boxes = 1000, Pieces = 4;
        LootboxTemplate box = LootboxTemplate.GetLootboxTemplateById("CozyFurnitureLootboxTemplate")!;
        HouseDecorTemplate[] all = LootboxRolls.FurnitureOf(HouseDecorTags.Cozy);
        Dictionary<string, double> odds = [];
        var found = new List<string>();
        for (int i = 0; i < Boxes; i++)
        {
            // Starts each box from the same belongings: everything owned except the first
            // `missing` pieces. Otherwise one box could change what the next one sees.
            game.houseManager.houseDecorOwnedCount = [];
            foreach (HouseDecorTemplate piece in all[missing..])
                game.houseManager.ModifyDecorOwnedCount(piece.templateId, 1);
            odds = LootBoxChances.PiecesOf(game, box).ToDictionary(static piece => piece.Thing.dropType!, static piece => piece.Part);
            string[] pieces =
                [.. LootboxRolls.Open(game, box).Where(static r => r.specType == SpecType.HouseDecor).Select(static r => r.dropType!)];
            // Intersect counts a repeated piece once, so with 6 missing the four pieces must be
            // four different missing ones; with 2 missing, both must come.
            Assert.Equal(Math.Min(missing, Pieces), pieces.Intersect(all[..missing].Select(static piece => piece.templateId)).Count());
            found.AddRange(pieces);
        }
        Assert.Equal(Boxes * Pieces, found.Count);
        // Compares each piece's share of the 4000 found with its shown odds, within 0.03, or 120
        // pieces. A piece that the odds don't list counts as 0.
        Assert.All(all, piece =>
            Assert.Equal(odds.GetValueOrDefault(piece.templateId), (double)found.Count(id => id == piece.templateId) / found.Count, 0.03));
    }
}
