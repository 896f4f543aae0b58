/*
 * Runs the info panel of one piece of clothing. Show redraws everything from the game's state and
 * the panel's own properties, and both initialisation and the model events lead to it. The buttons
 * go the other way: they change what the bears wear, or send a request to level up, and leave the
 * redraw to the events. Putting clothes on also closes the panel, while taking them off leaves it
 * open.
 */
using Lantern;
using Tolvane.Audio;

namespace Tolvane.Merrowdale.View;

public static class OutfitInfoViewExt
{
    /// <summary>
    /// The id, the outfit and the flag aren't passed on: Show reads them from the panel, so they
    /// must be set there before this call.
    /// </summary>
    public static void Initialize(BaseGame game, BaseGameView gameView, OutfitInfoView panel, string outfitTemplateId,
        bool showTemplateInfoOnly, Outfit? outfit) => Show(game, gameView, panel);

    public static void PlayLevelUpAnim(this OutfitInfoView panel)
    {
        // Releases effects that are still playing, so that quick level-ups don't pile them up.
        panel.StopLevelUpAnim();
        AudioTrigger.PlaySound("star");
        panel.levelUpVfxPool?.Get();
        if (panel.outfitInfo != null)
            Tween.Punch(panel.outfitInfo.Transform, 0.16f, panel.levelUpScaleTime);
    }

    public static void StopLevelUpAnim(OutfitInfoView panel) => panel.levelUpVfxPool?.ReleaseAll();

    public static void OnModelEventOutfitLvl(GardenGame game, BaseGameView gameView, OutfitInfoView panel, ModelEventOutfitLvlData data)
    {
        // Other outfits can gain levels while this panel is open; without this check, their
        // animation would play here.
        if (data.templateId != panel.OutfitTemplateId)
            return;
        Show(game, gameView, panel);
        panel.PlayLevelUpAnim();
    }

    /// <summary>
    /// Not filtered by outfit: a change for another one only costs a redraw with the same result.
    /// </summary>
    public static void OnModelEventOutfitShardCountChanged(GardenGame game, BaseGameView gameView, OutfitInfoView panel,
        ModelEventOutfitShardCountChangedData data) => Show(game, gameView, panel);

    public static void OnModelEventOutfitEquipped(GardenGame game, BaseGameView gameView, OutfitInfoView panel,
        ModelEventOutfitEquippedData data) => Show(game, gameView, panel);

    /// <summary>
    /// Only asks for the level-up. Without a garden view or a subscriber nothing happens, and the
    /// panel changes only when a model event reports the result.
    /// </summary>
    public static void OnUpgradeButtonClick(BaseGame game, BaseGameView gameView, OutfitInfoView panel) =>
        (gameView as GardenGameView)?.ViewEventOutfitLevelUpRequested?.Invoke(
            EventDataPool.instance.GetViewEventOutfitLevelUpRequestedData(panel.OutfitTemplateId!));

    public static void OnEquipYouButtonClick(BaseGame game, BaseGameView gameView, OutfitInfoView panel) =>
        Wear(game, panel, EquipPanelExt.You);

    public static void OnEquipPartnerButtonClick(BaseGame game, BaseGameView gameView, OutfitInfoView panel) =>
        Wear(game, panel, EquipPanelExt.Partner);

    public static void OnRemoveOutfitButtonClick(BaseGame game, BaseGameView gameView, OutfitInfoView panel)
    {
        // The wearer is looked up at the click, so the piece comes off the bear that has it now.
        // Null in place of an id empties the slot.
        if (game.avatarManager.IsOutfitEquipped(panel.OutfitTemplateId!, out int wearer))
            (game as GardenGame)?.EquipOutfit(wearer, OutfitTemplate.GetById(panel.OutfitTemplateId)!.slot, null);
    }

    /// <summary>
    /// Opens the info panel of the loot box in which these clothes are featured or, if there is none, of a box that can contain any
    /// clothes.
    /// </summary>
    public static void OnWhereButtonClick(BaseGame game, BaseGameView gameView, OutfitInfoView panel) =>
        LootBoxInfoViewExt.Open(game, gameView,
            OutfitTemplate.GetById(panel.OutfitTemplateId)!.featuredLootboxId ?? "BigOutfitLootboxTemplate");

    /// <summary>Puts the clothes on a bear. The player has them only once, so the other bear takes them off first.</summary>
    private static void Wear(BaseGame game, OutfitInfoView panel, int avatarIndex)
    {
        string id = panel.OutfitTemplateId!;
        GearSlot slot = OutfitTemplate.GetById(id)!.slot;
        if (game is not GardenGame garden)
            return;
        // If bear 0 wears the piece and it goes to bear 1, slot by slot this empties bear 0 first,
        // then dresses bear 1. If bear 1 already has it, nothing is taken off.
        if (game.avatarManager.IsOutfitEquipped(id, out int wearer) && wearer != avatarIndex)
            garden.EquipOutfit(wearer, slot, null);
        garden.EquipOutfit(avatarIndex, slot, id);
        AudioTrigger.PlaySound("whoosh");
        panel.RequestClose();
    }

    /// <summary>
    /// Can be repeated at any time, but the upgrade button depends on its own earlier state as well
    /// as on the game.
    /// </summary>
    private static void Show(BaseGame game, BaseGameView gameView, OutfitInfoView panel)
    {
        string id = panel.OutfitTemplateId!;
        panel.outfitInfo!.Initialize(game, gameView, id, panel.Outfit, panel.ShowTemplateInfoOnly);
        bool isOwned = game.outfitManager.IsOutfitUnlocked(id), isWorn = game.avatarManager.IsOutfitEquipped(id, out int wearer);
        // Hides the buttons as a group when only the template is shown; their single states are
        // still set below.
        panel.buttonsPanel!.SetActive(!panel.ShowTemplateInfoOnly);
        bool isCanSew = game.outfitManager.IsCanLevelUp(id);
        // Once the button is visible, it stays, at least greyed out: if the buttons below moved up, quick taps would hit them.
        panel.upgradeButton!.GameObject.SetActive(isCanSew || panel.IsOpen && panel.upgradeButton.GameObject.ActiveSelf);
        panel.upgradeButton.buttonState = isCanSew ? UI.ButtonState.Normal : UI.ButtonState.Disabled;
        panel.anchorUpgradeAlert?.AddOrRemoveChild(isCanSew);
        panel.whereButton!.GameObject.SetActive(!isOwned);
        // The wearer counts only if the piece is worn. With bear 0 wearing it, the buttons left
        // are those for the partner and for taking it away; unowned and unworn clothes show none
        // of the three.
        EquipPanelExt.ShowBears(panel, panel.removeOutfitButton!, isOwned, isWorn ? wearer : EquipPanelExt.Nobody);
    }
}
