using System.Globalization;

namespace Tolvane.Merrowdale.Lootboxes;

/// <summary>Draws the contents of boxes at random, grants them at once, and returns a list of them.</summary>
internal static class LootboxRolls
{
    /// <summary>Opens a box and returns what was in it, together with the hearts that new furniture has brought.</summary>
    internal static List<LootChest> Open(GardenGame game, LootboxTemplate box)
    {
        game.lootboxManager.IncNumBoxesOpened(box.templateId);
        game.ModifyPlayerStatInt(PlayerStat.LootboxOpened, 1);
        Race.StampCard.Stamp(game, box);
        var rewards = new List<LootChest>();
        int hearts = 0;
        for (int roll = 0; roll < box.numLootRolls; roll++)
            if (Grant(game, box, IsGuaranteed(game, box, roll) ? box.guaranteedRoll! : box.RollLootDef(NextPlace(game))) is { } reward)
            {
                Merge(rewards, reward);
                hearts += LootRouter.HeartsWith(game, reward);
            }
        if (hearts > 0)
            rewards.Add(LootChest.ChestHeart(new IdleNum(hearts)));
        return rewards;
    }

    /// <summary>
    /// Returns the next position in the loot table, from 0 to 1. Positions come from a saved, shuffled list of 100, so that 100 rolls, in
    /// any boxes, match the odds and no player has bad luck for long.
    /// </summary>
    private static float NextPlace(GardenGame game)
    {
        const int Row = 100, Digits = 2;
        LootboxManager luck = game.lootboxManager;
        if (luck.lootRollTypes?.Length != Row * Digits || luck.lootRollIndex is < 0 or >= Row)
            (luck.lootRollTypes, luck.lootRollIndex) =
                (string.Concat(ArrayUtil.Shuffle([.. Enumerable.Range(0, Row)], game.rng)
                    .Select(static place => place.ToString("00", CultureInfo.InvariantCulture))), 0);
        int next = int.Parse(luck.lootRollTypes.AsSpan(luck.lootRollIndex++ * Digits, Digits), CultureInfo.InvariantCulture);
        return (next + game.rng.Range(0f, 1f)) / Row;
    }

    /// <summary>Opens boxes that need no key, grants their contents and shows them.</summary>
    internal static void OpenLootboxOnly(GardenGame game, LootboxTemplate box, int count = 1)
    {
        var rewards = new List<LootChest>();
        for (int i = 0; i < count; i++)
            foreach (LootChest reward in Open(game, box))
                Merge(rewards, reward);
        game.ModelEventLootBoxOpenedOnly.Invoke(EventDataPool.instance.GetModelEventLootBoxOpenedOnlyData(box.templateId));
        game.ModelEventLootBoxOpened.Invoke(
            EventDataPool.instance.GetModelEventLootBoxOpenedData([new LootChest(SpecType.Lootbox, new IdleNum(count), box.templateId)],
                rewards));
    }

    /// <summary>
    /// Whether this roll is replaced by the box's guaranteed reward. This happens to the first roll of a box, after a set number of boxes
    /// of the same kind.
    /// </summary>
    private static bool IsGuaranteed(GardenGame game, LootboxTemplate box, int roll) =>
        roll == 0 && box is { timesTillGuarantee: > 0, guaranteedRoll: not null }
            && game.lootboxManager.GetNumBoxesOpened(box.templateId) % (box.timesTillGuarantee + 1) == 0;

    /// <summary>
    /// How many boxes the player must open to get the next guaranteed reward: 1 if the next box contains it; 0 if this kind never does.
    /// </summary>
    internal static int UntilGuaranteed(BaseGame game,
        LootboxTemplate box) => box is not { timesTillGuarantee: > 0, guaranteedRoll: not null } ? 0
        : box.timesTillGuarantee + 1 - (int)(game.lootboxManager.GetNumBoxesOpened(box.templateId) % (box.timesTillGuarantee + 1));

    /// <summary>
    /// Grants a drawn entry of the loot table, and returns the exact reward, such as the piece of gear. Null if no piece fits the entry.
    /// </summary>
    internal static LootChest? Grant(GardenGame game, LootboxTemplate box, LootChest drawn) => drawn.specType switch
    {
        SpecType.Gear_Common => Gear(game, GearRarity.Common),
        SpecType.Gear_Rare => Gear(game, GearRarity.Rare),
        SpecType.Gear_Epic => Gear(game, GearRarity.Epic),
        SpecType.Gear_Legendary_Blueprint => Gear(game, GearRarity.Legendary),
        SpecType.OutfitShardByRarity =>
            Shards(game, box, EnumUtil.ParseEnum<GearRarity>(drawn.dropType!),
                game.rng.Range(box.minShardPerRoll, box.minShardPerRoll + 3)),
        SpecType.OutfitShardRarityCount =>
            Shards(game, box, EnumUtil.ParseEnum<GearRarity>(drawn.dropType!), IdleNumUtil.RoundToInt(drawn.dropCount)),
        SpecType.HouseDecorByTag => Furniture(game, EnumUtil.ParseEnum<HouseDecorTags>(drawn.dropType!)),
        _ => Other(game, drawn),
    };

    /// <summary>Draws a piece that the player doesn't have yet. If there is none in this style, draws any.</summary>
    private static LootChest? Furniture(GardenGame game, HouseDecorTags style)
    {
        HouseDecorTemplate[] all = FurnitureOf(style), missing = Missing(game, all);
        return ArrayUtil.RandomSelect(missing.Length > 0 ? missing : all, game.rng) is { } piece
            ? Other(game, LootChest.ChestHouseDecor(piece.templateId, 1))
            : null;
    }

    internal static HouseDecorTemplate[] FurnitureOf(HouseDecorTags style) =>
        [.. Challenge.RoomJudge.Catalogue.Where(d => (d.decorTag & style) != 0)];

    /// <summary>The pieces of which the player has none.</summary>
    internal static HouseDecorTemplate[] Missing(BaseGame game, HouseDecorTemplate[] furniture) =>
        Array.FindAll(furniture, piece => game.houseManager.GetHouseDecorOwnedCount(piece.templateId) == 0);

    private static LootChest? Gear(GardenGame game, GearRarity rarity)
    {
        if (ArrayUtil.RandomSelect(GearTemplate.GetGearTemplatesByRarity(rarity), game.rng) is not { } template)
            return null;
        return template.IsBlueprint()
            ? LootChest.ChestGearBlueprintInstance(game.CreateNewBlueprint(template.templateId).gid, template.templateId)
            : LootChest.ChestGearInstance(game.CreateNewGear(template.templateId).gid, template.templateId);
    }

    private static LootChest? Shards(GardenGame game, LootboxTemplate box, GearRarity rarity, int count)
    {
        if (ArrayUtil.RandomSelect(ClothesOf(game, box, rarity), game.rng)?.templateId is not { } outfitId)
            return null;
        GiveShards(game, outfitId, count);
        return LootChest.ChestOutfitShard(outfitId, count);
    }

    /// <summary>
    /// Returns the clothes of a rarity that the box can contain. Clothes of chapters that the player hasn't reached are left out, and so
    /// are those of which the player has all shards, unless nothing would be left. Featured clothes come from the box's own list.
    /// </summary>
    internal static OutfitTemplate[] ClothesOf(BaseGame game, LootboxTemplate box, GearRarity rarity)
    {
        OutfitTemplate[] all = rarity == GearRarity.FeaturedLegendary
            ? [.. (box.featuredIds ?? []).Select(OutfitTemplate.GetById).OfType<OutfitTemplate>()]
            : [.. OutfitTemplate.GetOutfitTemplatesByRarity(rarity) ?? []];
        int chapter = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0);
        OutfitTemplate[] known = Array.FindAll(all, o => o.unlockMainChap <= chapter) is { Length: > 0 } seen ? seen : all;
        return Array.FindAll(known, o => !HasAllShards(game, o)) is { Length: > 0 } unfinished
            ? unfinished
            : known;
    }

    /// <summary>Whether most finds in the box would be shards that the player can't use any more.</summary>
    internal static bool IsUsedUp(BaseGame game, LootboxTemplate box) =>
        View.LootBoxChances.Of(box).Where(find => find is { IsGear: false, Style: HouseDecorTags.None }
            && Array.TrueForAll(ClothesOf(game, box, find.Rarity), o => HasAllShards(game, o))).Sum(static find => find.Part) > 0.5;

    /// <summary>Whether the player's shards are enough to raise the clothes to their highest level.</summary>
    private static bool HasAllShards(BaseGame game, OutfitTemplate clothes)
    {
        int lvl = game.outfitManager.GetLvl(clothes.templateId), shards = game.outfitManager.GetShardCount(clothes.templateId);
        for (; !clothes.IsAtMaxLvl(lvl); lvl++)
            if ((shards -= clothes.GetShardsToNextLvl(lvl)) < 0)
                return false;
        return true;
    }

    /// <summary>Grants shards of clothes. The first shard unlocks the clothes, so it doesn't count towards the next level.</summary>
    internal static void GiveShards(GardenGame game, string outfitId, int count)
    {
        game.ModifyOutfitShardCount(outfitId, count);
        if (game.outfitManager.IsOutfitUnlocked(outfitId))
            return;
        game.ModifyOutfitShardCount(outfitId, -1);
        game.OutfitLvlUpOnly(outfitId, 1);
    }

    private static LootChest Other(GardenGame game, LootChest chest)
    {
        game.GrantLoot(chest, AnalyticsSource.Lootbox_Open);
        return chest;
    }

    /// <summary>Adds a reward to the list. Shards of the same clothes are combined into one entry, and so are hearts.</summary>
    internal static void Merge(List<LootChest> rewards, LootChest reward)
    {
        if (reward.specType is SpecType.OutfitShard or SpecType.Heart
            && rewards.Find(r => r.specType == reward.specType && r.dropType == reward.dropType) is { } same)
            same.dropCount += reward.dropCount;
        else
            rewards.Add(reward);
    }
}
