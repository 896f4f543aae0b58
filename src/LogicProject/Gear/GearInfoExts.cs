/*
 * Fills the small parts that make up a gear card: its perks, rarity, tags and the button that
 * opens the details. Each part reads the template or instance held by its own info object and
 * copes with having only a template. GearTexts holds the wording of the gold bonus, which the
 * level-up panel shares, so both show the same number.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>What gear does, in words.</summary>
internal static class GearTexts
{
    /// <summary>
    /// Turns the multiplier into a whole percentage: 0.254 becomes 25.4 and then 25.
    /// </summary>
    internal static string Gold(GearTemplate template, int lvl) => new StringParamLoc("Outfit/AllGold", (int)Math.Round(template.GetPrimaryEfxMul(lvl).Standard() * 100));
}

public static class UIGearInfoButtonExt
{
    public static void OnButtonClick(BaseGame game, BaseGameView gameView, UIGearInfoButton info)
    {
        // An id of 0 makes GearInfoView take its template branch, which hides the buttons for
        // wearing and upgrading.
        if (game is GardenGame garden && gameView is GardenGameView view)
            Panel.Open<GearInfoView>("gear/info", panel => panel.Initialize(garden, view, info.TemplateId, info.showTemplateInfoOnly ? 0 : info.InstanceId));
    }
}

public static class UIGearInfoPerksExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIGearInfoPerks info)
    {
        if (info.GetGearTemplate() is not { } template)
            return;
        // Without an instance the bonus is that of level 0, the lowest, which the level-up panel
        // shows as level 1.
        info.primaryPerkText?.Text = GearTexts.Gold(template, info.GetGear()?.lvl ?? 0);
        // Texts of the former piece go back to the pool first, or they would stay beside the new
        // ones.
        info.secondaryPerkTextPool?.ReleaseAll();
        foreach (LootChest effect in template.secondaryEfx ?? [])
            info.secondaryPerkTextPool?.Get<UIText>()?.text?.Text = WornEffects.Describe(effect);
    }
}

public static class UIGearInfoRarityExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIGearInfoRarity info)
    {
        // A rarity set on the info wins over the template's; None is left only if neither gives
        // one.
        GearRarity rarity = info.Rarity != GearRarity.None ? info.Rarity : info.GetGearTemplate()?.rarity ?? GearRarity.None;
        info.rarityText?.Text = CommonUtil.LString("Rarity/" + rarity);
        foreach (Graphic graphic in info.majorColorGraphics)
            graphic.Color = RarityColors.Of(rarity);
    }
}

public static class UIGearInfoTagExt
{
    /// <summary>
    /// Each non-zero tag that a template can carry needs an entry here, since the lookup throws on
    /// a missing key.
    /// </summary>
    private static readonly Dictionary<GearTags, Color> colors = new()
    {
        [GearTags.Neutral] = new(0.6f, 0.55f, 0.52f), [GearTags.Cute] = new(0.97f, 0.61f, 0.69f), [GearTags.Elegant] = new(0.66f, 0.54f, 0.82f), [GearTags.Cool] = new(0.36f, 0.5f, 0.72f),
        [GearTags.Warm] = new(0.93f, 0.56f, 0.3f), [GearTags.Sweet] = new(0.87f, 0.45f, 0.62f), [GearTags.Spicy] = new(0.83f, 0.36f, 0.3f), [GearTags.Natural] = new(0.44f, 0.64f, 0.35f), [GearTags.Crafted] = new(0.61f, 0.4f, 0.3f),
    };

    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIGearInfoTag info)
    {
        info.tagPool?.ReleaseAll();
        // Zero must be skipped, because HasFlag(0) is true for every value and would add a tag to
        // each piece.
        foreach (GearTags tag in Enum.GetValues<GearTags>())
            if (tag != 0 && info.GetGearTemplate()?.tags.HasFlag(tag) == true)
                info.tagPool?.Get<UIGearTag>()?.Show(CommonUtil.LString("GearTag/" + tag), colors[tag]);
    }
}

public static class GearHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, GearHudButton button) =>
        button.anchorAlert?.AddOrRemoveChild(HudGate.IsReached(game, BearsPanel.GearFromQuest) && BearsAlerts.Gear(game));

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, GearHudButton button) => GearCustomizeViewExt.Open(game, gameView);

    public static void OnModelEventGearAdded(GardenGame game, GardenGameView gameView, GearHudButton button, ModelEventGearAddedData data) => OnInitialize(game, gameView, button);

    public static void OnModelEventGearSeenUpdated(GardenGame game, GardenGameView gameView, GearHudButton button, ModelEventGearSeenUpdatedData data) => OnInitialize(game, gameView, button);
}
