/*
 * Fills the info panel of a loot box from its template and opens the panel with the odds.
 * Initialize takes gear, clothes and furniture from LootBoxChances and puts them into pools of
 * views, which it empties first. If a box has featured clothes but no others to show, CloseGap
 * changes the layout.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class LootBoxInfoViewExt
{
    private const int Shown = 12, ShownBesideFeatured = 8;
    /// <summary>
    /// The vertical anchored position of the list of other clothes, to which CloseGap moves the
    /// featured list.
    /// </summary>
    private const float OthersAt = -460;

    internal static void Open(BaseGame game, BaseGameView gameView, string lootboxTemplateId) =>
        Panel.Open<LootBoxInfoView>("loot_boxes/info", panel => panel.Initialize(game, gameView, lootboxTemplateId));

    /// <summary>Shows some of the box's possible contents, the rarest first, as many as fit.</summary>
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
        // Collected in an array because the number is needed for the layout before the views are
        // made.
        OutfitTemplate[] others = [.. LootBoxChances.OutfitsIn(game, box).Where(o => box.featuredIds?.Contains(o.templateId) != true)
            .Take(box.featuredIds == null ? Shown : ShownBesideFeatured)];
        if (box.featuredIds?.Length > 0 && others.Length == 0)
            CloseGap(panel.featuredPanel!);
        foreach (OutfitTemplate outfit in others)
            panel.outfitViewPool.Get<UIOutfitInfo>()?.Initialize(game, gameView, outfit.templateId, isShowTemplateOnly: true);
        panel.decorPool?.ReleaseAll();
        foreach (LootBoxChances.Piece piece in LootBoxChances.PiecesOf(game, box).Where(static p => p.Thing.specType == SpecType.HouseDecor)
            .Take(Shown))
            panel.decorPool?.Get<UIChestInfo>()?.Initialize(game, gameView, piece.Thing);
    }

    /// <summary>
    /// Moves the list of featured clothes up to the place of the list of other clothes, which is empty, and makes the panel shorter.
    /// </summary>
    private static void CloseGap(GameObject featured)
    {
        var list = (RectTransform)featured.Transform;
        var sheet = (RectTransform)list.Parent!;
        // With the list at -700 the gap is -460 + 700 = 240: the list moves up by 240 and the
        // sheet loses 240 in height. A second call finds a gap of 0 and changes nothing, so the
        // panel can be initialized again.
        float gap = OthersAt - list.AnchoredPosition.Y;
        list.AnchoredPosition += new Vector2(0, gap);
        sheet.SizeDelta -= new Vector2(0, gap);
    }

    public static void OnChancesButtonClick(BaseGame game, BaseGameView gameView, LootBoxInfoView panel) =>
        Panel.Open<LootBoxInfoDetailedView>("loot_boxes/chances", chances => chances.Initialize(game, gameView, panel.LootboxTemplateId!));
}
