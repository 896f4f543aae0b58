/*
 * Fills the outfit detail panel and the small widgets that show an outfit's level, perks and
 * rarity. Opening, level-ups, shard changes and equipment changes all lead to one private Show,
 * which asks the managers again for ownership and wearer. Clicks go the other way: wearing and
 * removing call the garden game directly, while an upgrade goes out as a request event on the
 * view. The panel must hold its template id before these methods run, since they take it as not
 * null.
 */
using Lantern;
using Tolvane.Audio;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class OutfitInfoViewExt
{
    /// <summary>
    /// The id, the flag and the outfit are not passed on: Show reads them from the panel, so the
    /// panel must hold them already.
    /// </summary>
    public static void Initialize(BaseGame game, BaseGameView gameView, OutfitInfoView panel, string outfitTemplateId, bool showTemplateInfoOnly, Outfit? outfit) => Show(game, gameView, panel);

    public static void PlayLevelUpAnim(OutfitInfoView panel)
    {
        // Effects from an earlier level-up go back to the pool first, so quick upgrades don't pile
        // them up.
        panel.StopLevelUpAnim();
        AudioTrigger.PlaySound("star");
        panel.levelUpVfxPool?.Get();
        if (panel.outfitInfo != null)
            Tween.Punch(panel.outfitInfo.Transform, 0.16f, panel.levelUpScaleTime);
    }

    public static void StopLevelUpAnim(OutfitInfoView panel) => panel.levelUpVfxPool?.ReleaseAll();

    public static void OnModelEventOutfitLvl(GardenGame game, BaseGameView gameView, OutfitInfoView panel, ModelEventOutfitLvlData data)
    {
        // Level events for other outfits are ignored, or this panel would celebrate a level-up
        // that isn't its own.
        if (data.templateId != panel.OutfitTemplateId)
            return;
        Show(game, gameView, panel);
        panel.PlayLevelUpAnim();
    }

    /// <summary>
    /// No id check here: an event for another outfit just redraws the same values.
    /// </summary>
    public static void OnModelEventOutfitShardCountChanged(GardenGame game, BaseGameView gameView, OutfitInfoView panel, ModelEventOutfitShardCountChangedData data) => Show(game, gameView, panel);

    public static void OnModelEventOutfitEquipped(GardenGame game, BaseGameView gameView, OutfitInfoView panel, ModelEventOutfitEquippedData data) => Show(game, gameView, panel);

    /// <summary>
    /// Only asks for the level-up; the panel changes when the level event comes back. With another
    /// kind of view nothing is sent, and no event data is taken from the pool.
    /// </summary>
    public static void OnUpgradeButtonClick(BaseGame game, BaseGameView gameView, OutfitInfoView panel) =>
        (gameView as GardenGameView)?.ViewEventOutfitLevelUpRequested?.Invoke(EventDataPool.instance.GetViewEventOutfitLevelUpRequestedData(panel.OutfitTemplateId!));

    public static void OnEquipYouButtonClick(BaseGame game, BaseGameView gameView, OutfitInfoView panel) => Wear(game, panel, GoesAlongViewExt.You);

    public static void OnEquipPartnerButtonClick(BaseGame game, BaseGameView gameView, OutfitInfoView panel) => Wear(game, panel, GoesAlongViewExt.Partner);

    public static void OnRemoveOutfitButtonClick(BaseGame game, BaseGameView gameView, OutfitInfoView panel)
    {
        // A null id empties the slot of whoever wears the outfit. The panel stays open, unlike
        // after putting something on.
        if (game.avatarManager.IsOutfitEquipped(panel.OutfitTemplateId!, out int wearer))
            (game as GardenGame)?.EquipOutfit(wearer, OutfitTemplate.GetById(panel.OutfitTemplateId)!.slot, null);
    }

    /// <summary>There is one of each: who puts it on takes it from the other.</summary>
    private static void Wear(BaseGame game, OutfitInfoView panel, int avatarIndex)
    {
        string id = panel.OutfitTemplateId!;
        GearSlot slot = OutfitTemplate.GetById(id)!.slot;
        // Checked before anything changes, so in another kind of game there is no sound and the
        // panel stays open.
        if (game is not GardenGame garden)
            return;
        // The other wearer's slot is emptied first. If the partner wears the hat and you take it,
        // the partner's head slot is cleared, then yours is filled.
        if (game.avatarManager.IsOutfitEquipped(id, out int wearer) && wearer != avatarIndex)
            garden.EquipOutfit(wearer, slot, null);
        garden.EquipOutfit(avatarIndex, slot, id);
        AudioTrigger.PlaySound("whoosh");
        panel.RequestClose();
    }

    private static void Show(BaseGame game, BaseGameView gameView, OutfitInfoView panel)
    {
        string id = panel.OutfitTemplateId!;
        panel.outfitInfo!.Initialize(game, gameView, id, panel.Outfit, panel.ShowTemplateInfoOnly);
        // The wearer index counts only when isWorn is true; otherwise Nobody is passed to
        // ShowBears below.
        bool isOwned = game.outfitManager.IsOutfitUnlocked(id), isWorn = game.avatarManager.IsOutfitEquipped(id, out int wearer);
        panel.buttonsPanel!.SetActive(!panel.ShowTemplateInfoOnly);
        // Button and alert use the same test, so they appear and vanish together.
        panel.upgradeButton!.GameObject.SetActive(game.outfitManager.IsCanLevelUp(id));
        panel.anchorUpgradeAlert?.AddOrRemoveChild(game.outfitManager.IsCanLevelUp(id));
        GoesAlongViewExt.ShowBears(panel, panel.removeOutfitButton!, isOwned, isWorn ? wearer : GoesAlongViewExt.Nobody);
    }
}

public static class UIOutfitInfoButtonExt
{
    public static void OnButtonClick(BaseGame game, BaseGameView gameView, UIOutfitInfoButton info) =>
        Panel.Open<OutfitInfoView>("wardrobe/outfit", panel => panel.Initialize(game, gameView, info.TemplateId!, info.showTemplateInfoOnly, info.Outfit));
}

public static class UIOutfitInfoLevelExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIOutfitInfoLevel info)
    {
        Outfit? outfit = info.Outfit ?? info.GetOutfit();
        // Level -1 stands for an outfit not owned yet; levels count from 0 and are shown one
        // higher.
        int lvl = outfit?.lvl ?? -1, shards = outfit?.shards ?? 0;
        OutfitTemplate template = info.GetOutfitTemplate()!;
        bool isComplete = template.IsAtMaxLvl(lvl);
        // By the table in OutfitTemplateExt, level -1 wants 1 shard and level 2 wants 5. At the
        // top level the last entry, 50, still comes back, which is why isComplete is tested first
        // below.
        int wanted = template.GetShardsToNextLvl(lvl);
        info.lockPanel?.SetActive(lvl < 0 && !info.IsShowTemplateOnly);
        info.levelText?.Text = lvl < 0 ? "" : info.showNumberOnly ? $"{lvl + 1}" : new StringParamLoc("Common/LevelNum", lvl + 1);
        info.shardsCountText?.Text = isComplete ? CommonUtil.LString("Word/Max") : new StringParamLoc("Outfit/Shards", shards, wanted);
        info.shardsCountText?.Color = isComplete || shards >= wanted ? info.canLevelColor : shards > 0 ? info.hasShardsColor : info.noShardsColor;
        if (info.shardsBar == null)
            return;
        // At the top level the bar is drawn full as 1 of 1. Below it, spare shards are cut off: 7
        // of 5 shows as 5 of 5.
        info.shardsBar.UpdateMaxValue(isComplete ? 1 : wanted);
        info.shardsBar.UpdateValue(isComplete ? 1 : Math.Min(shards, wanted));
    }
}

public static class UIOutfitInfoPerksExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIOutfitInfoPerks info)
    {
        OutfitTemplate template = info.GetOutfitTemplate()!;
        // An outfit not owned counts as level 0 here, so its perks show what the first shard would
        // give.
        int lvl = Math.Max(0, (info.Outfit ?? info.GetOutfit())?.lvl ?? 0);
        string perk = new StringParamLoc("Outfit/AllGold", Percent(template.GetPrimaryEfxMul(lvl)));
        // Both percentages are rounded before subtracting, so the gain matches the figures shown:
        // a rare outfit goes from 20 at level 4 to 24 at level 5, a gain of 4.
        if (info.isShowNextLvlDelta && !template.IsAtMaxLvl(lvl))
            perk += $" <color={info.primaryDeltaColor}>{new StringParamLoc("Streak/Percent", Percent(template.GetPrimaryEfxMul(lvl + 1)) - Percent(template.GetPrimaryEfxMul(lvl)))}</color>";
        info.primaryPerkText?.Text = perk;
        info.secondaryPerkTextPool?.ReleaseAll();
        // Integer division opens one effect per three levels. At level 4, 4 / 3 is 1, so the first
        // is open and the second is marked as opening at 6.
        for (int i = 0; i < (template.secondaryEfx?.Length ?? 0); i++)
            if (info.secondaryPerkTextPool?.Get<UIText>()?.text is { } line)
                line.Text = Describe(template.secondaryEfx![i], opensAt: lvl / 3 > i ? 0 : (i + 1) * 3);
    }

    /// <summary>
    /// Zero means already open. Otherwise one is added, because players see levels counted from 1:
    /// level 6 reads as 7.
    /// </summary>
    private static string Describe(LootChest effect, int opensAt) =>
        opensAt == 0 ? WornEffects.Describe(effect) : new StringParamLoc("Outfit/From", WornEffects.Describe(effect), opensAt + 1);

    private static int Percent(IdleNum part) => (int)Math.Round(part.Standard() * 100);
}

public static class UIOutfitInfoRarityExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIOutfitInfoRarity info)
    {
        // The template's rarity wins; the widget's own value serves when there is no template.
        GearRarity rarity = info.GetOutfitTemplate()?.rarity ?? info.Rarity;
        info.rarityText?.Text = CommonUtil.LString("Rarity/" + rarity);
        foreach (Graphic graphic in info.majorColorGraphics)
            graphic.Color = RarityColors.Of(rarity);
        // The stars of the last drawing are returned first, or they would add up.
        info.starsPool?.ReleaseAll();
        for (int i = 0; i < rarity.ToStarCount(); i++)
            info.starsPool?.Get();
    }
}
