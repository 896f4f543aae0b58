namespace Tolvane.Merrowdale.View;

public static class LootBoxInfoViewExt
{
    private const int Shown = 12, ShownBesideFeatured = 8;

    internal static void Open(BaseGame game, BaseGameView gameView, string lootboxTemplateId) =>
        Panel.Open<LootBoxInfoView>("loot_boxes/info", panel => panel.Initialize(game, gameView, lootboxTemplateId));

    /// <summary>The rarest things first, as many as fit.</summary>
    public static void Initialize(BaseGame game, BaseGameView gameView, LootBoxInfoView panel, string lootboxTemplateId)
    {
        LootboxTemplate box = LootboxTemplate.GetLootboxTemplateById(lootboxTemplateId)!;
        BoxHead.Show(panel.anchorIcon, panel.nameText, panel.itemCountText, box);
        panel.featuredPanel?.SetActive(box.featuredIds?.Length > 0);
        if (box.featuredIds?.Length > 0)
            panel.outfitScroller?.Initialize(game, gameView, box.featuredIds, isDelayLoad: false);
        panel.gearViewPool!.ReleaseAll();
        panel.outfitViewPool!.ReleaseAll();
        foreach (GearTemplate gear in LootBoxChances.GearIn(box).Take(Shown))
            panel.gearViewPool.Get<UIGearInfo>()?.Initialize(game, gameView, gear.templateId);
        foreach (OutfitTemplate outfit in LootBoxChances.OutfitsIn(game, box).Where(o => box.featuredIds?.Contains(o.templateId) != true).Take(box.featuredIds == null ? Shown : ShownBesideFeatured))
            panel.outfitViewPool.Get<UIOutfitInfo>()?.Initialize(game, gameView, outfit.templateId, isShowTemplateOnly: true);
        panel.decorPool?.ReleaseAll();
        foreach (LootBoxChances.Piece piece in LootBoxChances.PiecesOf(game, box).Where(static p => p.Thing.specType == SpecType.HouseDecor).Take(Shown))
            panel.decorPool?.Get<UIChestInfo>()?.Initialize(game, gameView, piece.Thing);
    }

    public static void OnChancesButtonClick(BaseGame game, BaseGameView gameView, LootBoxInfoView panel) =>
        Panel.Open<LootBoxInfoDetailedView>("loot_boxes/chances", chances => chances.Initialize(game, gameView, panel.LootboxTemplateId!));
}
