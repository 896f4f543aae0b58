/*
 * Fills the panels that tell what a loot box may hold and how likely it is. LootBoxChances is the
 * core: Of turns the box's loot table into shares, and GearIn, OutfitsIn and PiecesOf expand those
 * shares into things. The info panel shows a limited choice of these things, and the odds scroller
 * lists them with percentages. The grid scrollers work through CellDatas or Chests: the list must
 * be filled before the count, prefab and update methods read it by index. Clothes depend on the
 * player's progress, so the same box can give different lists.
 */
using System.Globalization;
using Lantern;
using Tolvane.Merrowdale.Lootboxes;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class LootBoxInfoViewExt
{
    /// <summary>
    /// The limits hold for one pool of views, not for the panel as a whole. Other clothes get the
    /// smaller limit when the box has a list of featured ones.
    /// </summary>
    private const int Shown = 12, ShownBesideFeatured = 8;

    internal static void Open(BaseGame game, BaseGameView gameView, string lootboxTemplateId) =>
        Panel.Open<LootBoxInfoView>("loot_boxes/info", panel => panel.Initialize(game, gameView, lootboxTemplateId));

    /// <summary>The rarest things first, as many as fit.</summary>
    public static void Initialize(BaseGame game, BaseGameView gameView, LootBoxInfoView panel, string lootboxTemplateId)
    {
        LootboxTemplate box = LootboxTemplate.GetLootboxTemplateById(lootboxTemplateId)!;
        BoxHead.Show(panel.anchorIcon, panel.nameText, panel.itemCountText, box);
        // A null list makes the comparison false, so null and empty lists both hide the featured
        // part.
        panel.featuredPanel?.SetActive(box.featuredIds?.Length > 0);
        if (box.featuredIds?.Length > 0)
            panel.outfitScroller?.Initialize(game, gameView, box.featuredIds, isDelayLoad: false);
        // The pools are emptied before they are refilled; otherwise a second call on the same
        // panel would add to the views of the first.
        panel.gearViewPool!.ReleaseAll();
        panel.outfitViewPool!.ReleaseAll();
        foreach (GearTemplate gear in LootBoxChances.GearIn(box).Take(Shown))
            panel.gearViewPool.Get<UIGearInfo>()?.Initialize(game, gameView, gear.templateId);
        // Featured clothes are skipped because they have their own scroller. Without a featured
        // list, Contains yields null, which is not true, so nothing is filtered out.
        foreach (OutfitTemplate outfit in LootBoxChances.OutfitsIn(game, box).Where(o => box.featuredIds?.Contains(o.templateId) != true).Take(box.featuredIds == null ? Shown : ShownBesideFeatured))
            panel.outfitViewPool.Get<UIOutfitInfo>()?.Initialize(game, gameView, outfit.templateId, isShowTemplateOnly: true);
        panel.decorPool?.ReleaseAll();
        // Furniture has no rarity to sort by, so it comes in the order of the loot table and then
        // of the catalogue.
        foreach (LootBoxChances.Piece piece in LootBoxChances.PiecesOf(game, box).Where(static p => p.Thing.specType == SpecType.HouseDecor).Take(Shown))
            panel.decorPool?.Get<UIChestInfo>()?.Initialize(game, gameView, piece.Thing);
    }

    public static void OnChancesButtonClick(BaseGame game, BaseGameView gameView, LootBoxInfoView panel) =>
        Panel.Open<LootBoxInfoDetailedView>("loot_boxes/chances", chances => chances.Initialize(game, gameView, panel.LootboxTemplateId!));
}

public static class LootBoxInfoDetailedViewExt
{
    /// <summary>Where nothing else has to be told, the list has the whole panel.</summary>
    private const float LongList = 780;

    public static void Initialize(BaseGame game, BaseGameView gameView, LootBoxInfoDetailedView panel, string lootboxTemplateId)
    {
        LootboxTemplate box = LootboxTemplate.GetLootboxTemplateById(lootboxTemplateId)!;
        BoxHead.Show(panel.anchorIcon, panel.nameText, panel.itemCountText, box);
        // The number counts the box that brings the guaranteed reward. With timesTillGuarantee 9
        // and 7 boxes opened it is 10 - 7 % 10 = 3; with 9 opened it is 1, so the next box has it.
        panel.featuredShardDescText?.Text = LootboxRolls.UntilGuaranteed(game, box) switch
        {
            0 => "",
            1 => CommonUtil.LString("LootBox/GuaranteedNow"),
            var boxes => new StringParamLoc("LootBox/GuaranteedIn", boxes),
        };
        panel.outfitScroller?.Initialize(game, gameView, lootboxTemplateId, isDelayLoad: false);
        // A box with only gear and furniture yields no clothes here, so a list of shard counts
        // would have nothing to explain.
        bool hasShards = LootBoxChances.OutfitsIn(game, box).Any();
        panel.shardCountScroller?.GameObject.SetActive(hasShards);
        // Only the height changes; the width is kept.
        if (!hasShards && panel.outfitScroller?.Transform is RectTransform list)
            list.SizeDelta = list.SizeDelta with { Y = LongList };
        if (hasShards)
            panel.shardCountScroller?.Initialize(game, gameView, lootboxTemplateId, isDelayLoad: false);
    }
}

/// <summary>Picture, name and size of a box.</summary>
internal static class BoxHead
{
    /// <summary>
    /// The parts of the panel are optional: a null one is skipped, so panels with different layouts
    /// can share this method.
    /// </summary>
    internal static void Show(UIAnchor? icon, Label? name, Label? count, LootboxTemplate box)
    {
        icon?.SetPrefab(box.largeIconPrefab);
        icon?.AddChild();
        name?.Text = box.name;
        count?.Text = new StringParamLoc("LootBox/Contents", box.numLootRolls);
    }
}

/// <summary>What a box may hold, read from the very table that is drawn from.</summary>
internal static class LootBoxChances
{
    /// <summary>One kind of find: gear or clothes of a rarity, furniture of a style.</summary>
    internal readonly record struct Chance(GearRarity Rarity, HouseDecorTags Style, bool IsGear, double Part);

    /// <summary>
    /// Part is the share of this one thing in a roll, not that of its whole kind.
    /// </summary>
    internal readonly record struct Piece(LootChest Thing, double Part);

    /// <summary>
    /// Turns the weights in the loot table into shares that add up to 1. Entries with dropCount 60,
    /// 30 and 10 give 0.6, 0.3 and 0.1. The order of the table is kept.
    /// </summary>
    internal static IEnumerable<Chance> Of(LootboxTemplate box)
    {
        double total = box.lootDef.Sum(static entry => (double)entry.dropCount);
        // Style is None for gear and clothes. The methods below rely on this: a style means
        // furniture, IsGear means gear, and what is neither counts as clothes.
        return box.lootDef.Select(entry => new Chance(RarityOf(entry), entry.specType == SpecType.HouseDecorByTag ? Enum.Parse<HouseDecorTags>(entry.dropType!) : HouseDecorTags.None,
            SpecTypeExt.IsGearRarity(entry.specType), (double)entry.dropCount / total));
    }

    /// <summary>
    /// Sorts by the value of the rarity, highest first, before expanding to templates. A rarity
    /// without templates adds nothing.
    /// </summary>
    internal static IEnumerable<GearTemplate> GearIn(LootboxTemplate box) =>
        Of(box).Where(static c => c.IsGear).OrderByDescending(static c => c.Rarity).SelectMany(static c => GearTemplate.GetGearTemplatesByRarity(c.Rarity) ?? []);

    /// <summary>
    /// Distinct is needed because two entries can have the same rarity, for example one with a
    /// random and one with a fixed number of shards, and both would yield the same clothes.
    /// </summary>
    internal static IEnumerable<OutfitTemplate> OutfitsIn(BaseGame game, LootboxTemplate box) =>
        Of(box).Where(static c => c is { IsGear: false, Style: HouseDecorTags.None }).OrderByDescending(static c => c.Rarity).SelectMany(c => LootboxRolls.ClothesOf(game, box, c.Rarity)).Distinct();

    internal static IEnumerable<Piece> PiecesOf(BaseGame game, LootboxTemplate box) => Of(box).SelectMany(chance => PiecesOf(game, box, chance));

    /// <summary>Every thing of a kind comes as often as the others.</summary>
    internal static IEnumerable<Piece> PiecesOf(BaseGame game, LootboxTemplate box, Chance chance)
    {
        // The things are collected in an array because their number is needed to divide the share.
        // A piece of furniture fits if it has at least one tag bit in common with the style. A
        // kind with a share of 0.3 and 6 things gives 0.05 for each thing; a kind without things
        // gives no pieces, so nothing is divided by zero.
        LootChest[] things = chance.Style != HouseDecorTags.None
            ? [.. Challenge.RoomJudge.Catalogue.Where(d => (d.decorTag & chance.Style) != 0).Select(static d => LootChest.ChestHouseDecor(d.templateId, 1))]
            : chance.IsGear ? [.. (GearTemplate.GetGearTemplatesByRarity(chance.Rarity) ?? []).Select(static g => new LootChest(SpecType.GearInstance, IdleNum.one, g.templateId))]
            : [.. LootboxRolls.ClothesOf(game, box, chance.Rarity).Select(static o => LootChest.ChestOutfitShard(o.templateId, 1))];
        return things.Select(thing => new Piece(thing, chance.Part / things.Length));
    }

    /// <summary>
    /// Shares below 1% get up to two decimals, so that small odds don't shrink to 0 too soon:
    /// 0.0025 becomes 0.25%, while 0.125 becomes 12.5%. Trailing zeros are dropped.
    /// </summary>
    internal static string Percent(double part) => (part * 100).ToString(part < 0.01 ? "0.##" : "0.#", DeviceLocale.Numbers) + "%";

    /// <summary>
    /// Gear carries its rarity in specType, other entries in dropType. Furniture needs its own case
    /// because its dropType holds a style, which Enum.Parse would reject as a rarity; callers check
    /// Style before they use the Common returned here.
    /// </summary>
    private static GearRarity RarityOf(LootChest entry) => entry.specType switch
    {
        SpecType.Gear_Common => GearRarity.Common,
        SpecType.Gear_Rare => GearRarity.Rare,
        SpecType.Gear_Epic => GearRarity.Epic,
        SpecType.Gear_Legendary_Blueprint => GearRarity.Legendary,
        SpecType.HouseDecorByTag => GearRarity.Common,
        _ => Enum.Parse<GearRarity>(entry.dropType!),
    };
}

/// <summary>A header for each rarity or style, and below it every piece with its own odds.</summary>
public static class LootBoxChanceScrollerExt
{
    /// <summary>
    /// Flattens the two levels into one list, where the type of an entry tells headers from pieces.
    /// A kind with 3 pieces takes 4 rows. The pieces must directly follow their header, as nothing
    /// else links them.
    /// </summary>
    public static void InitializeData(BaseGame game, BaseGameView gameView, LootBoxChanceScroller scroller)
    {
        scroller.CellDatas.Clear();
        LootboxTemplate box = LootboxTemplate.GetLootboxTemplateById(scroller.LootboxTemplateId)!;
        foreach (LootBoxChances.Chance chance in LootBoxChances.Of(box))
        {
            scroller.CellDatas.Add(chance);
            foreach (LootBoxChances.Piece piece in LootBoxChances.PiecesOf(game, box, chance))
                scroller.CellDatas.Add(piece);
        }
    }

    /// <summary>
    /// Must make the same choice between header and piece as UpdateCell, which uses fields that
    /// belong to one kind of row.
    /// </summary>
    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, LootBoxChanceScroller scroller, int dataIndex) =>
        (scroller.CellDatas[dataIndex] is LootBoxChances.Chance ? scroller.headerPrefab : scroller.cellPrefab).GetPrefab<EnhancedGridCell>();

    public static int GetCellCount(BaseGame game, BaseGameView gameView, LootBoxChanceScroller scroller, VirtualGrid grid) => scroller.CellDatas.Count;

    public static void UpdateCell(BaseGame game, BaseGameView gameView, LootBoxChanceScroller scroller, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var row = (LootBoxChanceCell)cell;
        if (scroller.CellDatas[dataIndex] is LootBoxChances.Piece piece)
        {
            row.thingInfo!.Initialize(game, gameView, piece.Thing);
            row.percentText!.Text = LootBoxChances.Percent(piece.Part);
            return;
        }
        // What isn't a Piece must be a Chance, since InitializeData adds nothing else; the cast
        // would throw on a third type.
        var (rarity, style, isGear, part) = (LootBoxChances.Chance)scroller.CellDatas[dataIndex];
        // Furniture has only a nominal rarity, so the badge is hidden and the style is named
        // instead.
        row.rarityInfo!.GameObject.SetActive(style == HouseDecorTags.None);
        row.rarityInfo.Initialize(game, gameView, rarity);
        // Legendary gear is labelled as a blueprint, in line with the loot table, whose entry for
        // it is Gear_Legendary_Blueprint.
        row.boxText!.Text = style != HouseDecorTags.None ? CommonUtil.LString("HouseDecorTag/" + style)
            : CommonUtil.LString(!isGear ? "Loot/OutfitShard" : rarity == GearRarity.Legendary ? "Loot/GearBlueprintInstance" : "Loot/GearInstance");
        row.percentText!.Text = LootBoxChances.Percent(part);
    }
}

public static class LootBoxShardCountScrollerExt
{
    /// <summary>
    /// Matches the range of minShardPerRoll to minShardPerRoll + 3 that LootboxRolls.Grant passes
    /// to the random generator. Change both together, or the panel shows wrong odds.
    /// </summary>
    private const int Counts = 3;

    public static void InitializeData(BaseGame game, BaseGameView gameView, LootBoxShardCountScroller scroller)
    {
        scroller.CellDatas.Clear();
        // With a minShardPerRoll of 2 the rows are 2, 3 and 4 shards.
        for (int more = 0; more < Counts; more++)
            scroller.CellDatas.Add(LootboxTemplate.GetLootboxTemplateById(scroller.LootboxTemplateId)!.minShardPerRoll + more);
    }

    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, LootBoxShardCountScroller scroller, int dataIndex) => scroller.cellPrefab.GetPrefab<EnhancedGridCell>();

    public static int GetCellCount(BaseGame game, BaseGameView gameView, LootBoxShardCountScroller scroller, VirtualGrid grid) => scroller.CellDatas.Count;

    public static void UpdateCell(BaseGame game, BaseGameView gameView, LootBoxShardCountScroller scroller, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var row = (LootBoxShardCountCell)cell;
        row.shardCountText!.Text = new StringParamLoc("LootBox/Pieces", scroller.CellDatas[dataIndex]);
        // The counts are taken as equally likely, so three rows show 33.3% each.
        row.chanceText!.Text = LootBoxChances.Percent(1.0 / scroller.CellDatas.Count);
        row.background?.SetActive(dataIndex % 2 == 0);
    }
}

public static class LootScrollerExt
{
    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, LootScroller scroller, int dataIndex) => scroller.cellPrefab.GetPrefab<EnhancedGridCell>();

    public static int GetCellCount(BaseGame game, BaseGameView gameView, LootScroller scroller, VirtualGrid grid) => scroller.Chests.Count;

    /// <summary>
    /// The cell prefab must carry a UIChestInfo component, as a missing one isn't handled.
    /// </summary>
    public static void UpdateCell(BaseGame game, BaseGameView gameView, LootScroller scroller, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        cell.GetComponent<UIChestInfo>()!.Initialize(game, gameView, scroller.Chests[dataIndex]);
}

public static class FeaturedOutfitScrollerExt
{
    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, FeaturedOutfitScroller scroller, int dataIndex) => scroller.outfitCellPrefab.GetPrefab<EnhancedGridCell>();

    public static int GetCellCount(BaseGame game, BaseGameView gameView, FeaturedOutfitScroller scroller, VirtualGrid grid) => scroller.CellDatas.Count;

    /// <summary>
    /// A cell of another type is left untouched, but the entry of CellDatas must be a string when
    /// the cell is an OutfitCellBase.
    /// </summary>
    public static void UpdateCell(BaseGame game, BaseGameView gameView, FeaturedOutfitScroller scroller, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        (cell as OutfitCellBase)?.Initialize(game, gameView, (string)scroller.CellDatas[dataIndex]);
}
