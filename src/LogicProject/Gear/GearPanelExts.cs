/*
 * Fills and drives the panels for one piece of gear: its info panel, the panel that feeds spare
 * pieces into it, the list of spares, and the panel for a pattern. Wearing and taking off change
 * the game directly, while levelling up and crafting only raise a view event, and the model event
 * handlers redraw once the change has happened. In the level-up panel, the scroller's
 * SelectedGearIds is the shared state: cell clicks toggle ids in it, OnGearSelectChanged turns it
 * into a previewed result, and the button sends a copy of it.
 */
using System.Collections;
using Lantern;
using Tolvane.Merrowdale.AI;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One piece of gear.</summary>
public static class GearInfoViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, GearInfoView panel, string? gearTemplateId, long gearInstanceId)
    {
        // An instance id above zero shows a piece that exists; with any other id the panel
        // describes only the template.
        if (gearInstanceId > 0)
            panel.gearInfo!.Initialize(game, gameView, gearInstanceId);
        else
            panel.gearInfo!.Initialize(game, gameView, gearTemplateId);
        Gear? gear = game.gearManager.GetGear(gearInstanceId);
        // The wearer is 0 for you, 1 for the partner and -1 for nobody. With wearer 0, "equip you"
        // is hidden while "equip partner" and "remove" are shown.
        int wearer = gear == null ? -1 : game.GetGearEquippedAvatarIndex(gear.gid);
        panel.buttonsPanel!.SetActive(gear != null);
        // The null check must come first, because the template is looked up through the piece.
        panel.upgradeButton!.GameObject.SetActive(gear != null && !GearTemplate.GetById(gear.templateId)!.IsAtMaxLvl(gear.lvl));
        panel.equipYouButton!.GameObject.SetActive(wearer != 0);
        panel.equipPartnerButton!.GameObject.SetActive(wearer != 1);
        panel.removeGearButton!.GameObject.SetActive(wearer >= 0);
        panel.avatarIconYou?.Initialize(game, gameView, game.avatarManager.you);
        panel.avatarIconPartner?.Initialize(game, gameView, game.avatarManager.partner);
        // Without a wearer there is no avatar to look up, and the remove button that shows this
        // icon is hidden.
        if (wearer >= 0)
            panel.avatarIconRemove?.Initialize(game, gameView, game.avatarManager.GetByIndex(wearer));
    }

    /// <summary>
    /// Redraws from the ids that the panel already holds, so the event data is not needed.
    /// </summary>
    public static void OnModelEventGearLvlUp(GardenGame game, GardenGameView gameView, GearInfoView panel, ModelEventGearLvlUpData data) =>
        Initialize(game, gameView, panel, panel.GearTemplateId, panel.GearInstanceId);

    public static void OnUpgradeButtonClick(GardenGame game, GardenGameView gameView, GearInfoView panel)
    {
        // The id is copied before the panel closes, so that the callback does not depend on a
        // closing panel.
        long gid = panel.GearInstanceId;
        panel.RequestClose();
        Panel.Open<GearLevelUpView>(panel.levelUpViewPrefab.path, view => view.Initialize(game, gameView, gid));
    }

    public static void OnEquipYouButtonClick(GardenGame game, GardenGameView gameView, GearInfoView panel) => Wear(game, panel, 0);

    public static void OnEquipPartnerButtonClick(GardenGame game, GardenGameView gameView, GearInfoView panel) => Wear(game, panel, 1);

    public static void OnRemoveGearButtonClick(GardenGame game, GardenGameView gameView, GearInfoView panel)
    {
        TakeOff(game, panel.GearInstanceId, SlotOf(panel));
        panel.RequestClose();
    }

    private static void Wear(GardenGame game, GearInfoView panel, int avatarIndex)
    {
        // The old wearer has to give the piece up before the new one gets it. If avatar 1 wears it
        // and avatarIndex is 0, slot of avatar 1 is first set to NoGear, then avatar 0 receives
        // the piece.
        TakeOff(game, panel.GearInstanceId, SlotOf(panel));
        game.EquipGear(avatarIndex, panel.GearInstanceId, SlotOf(panel));
        panel.RequestClose();
    }

    /// <summary>There is only one of each piece: who else wears it gives it up.</summary>
    private static void TakeOff(GardenGame game, long gid, GearSlot slot)
    {
        // Does nothing when nobody wears the piece, as the index is then negative and the pattern
        // fails.
        if (game.GetGearEquippedAvatarIndex(gid) is >= 0 and var wearer)
            game.EquipGear(wearer, Avatar.NoGear, slot);
    }

    /// <summary>
    /// The slot comes from the template, so the panel's template id must be a known one.
    /// </summary>
    private static GearSlot SlotOf(GearInfoView panel) => GearTemplate.GetById(panel.GearTemplateId)!.slot;
}

/// <summary>Spare gear becomes practice.</summary>
public static class GearLevelUpViewExt
{
    /// <summary>
    /// How long the experience bar takes to count to a new result, in seconds.
    /// </summary>
    private const float CountSec = 0.7f;

    public static void Initialize(GardenGame game, GardenGameView gameView, GearLevelUpView panel, long gid)
    {
        // The piece may have gone into another meanwhile.
        if (panel.Gear == null || panel.GearTemplate == null)
            return;
        panel.gearInfo!.Initialize(game, gameView, gid);
        // The scroller must be set up before OnGearSelectChanged below, which reads its ids and
        // selection. The displayed level and experience are set first too, as the count starts
        // from them.
        panel.gearScroller!.Initialize(game, gameView, gid, isInteractable: true, isDelayLoad: false);
        (panel.DisplayGearLvl, panel.DisplayXp) = (panel.Gear!.lvl, panel.Gear.xp);
        OnGearSelectChanged(game, gameView, panel);
    }

    /// <summary>
    /// Only asks for the level-up; the panel changes when OnModelEventGearLvlUp arrives. The ids
    /// are copied because that handler clears the selection list.
    /// </summary>
    public static void OnLevelUpButtonClick(GardenGame game, GardenGameView gameView, GearLevelUpView panel) =>
        gameView.ViewEventGearLvlUpRequested?.Invoke(EventDataPool.instance.GetViewEventGearLvlUpRequestedData(panel.Gear!.gid, [.. panel.gearScroller!.SelectedGearIds]));

    /// <summary>Shows what would come of it before anything is given away.</summary>
    public static void OnGearSelectChanged(GardenGame game, GardenGameView gameView, GearLevelUpView panel)
    {
        // This is the scroller's own list and not a copy, so it must not be changed here.
        List<long> chosen = panel.gearScroller!.SelectedGearIds;
        panel.GearTemplate!.CalcLvlUpResult(panel.Gear!.lvl, panel.Gear.xp, GearGardenAISubControllerExt.XpOf(game, chosen), out int lvl, out IdleNum xp);
        (panel.ResultGearLvl, panel.ResultXp) = (lvl, xp);
        panel.levelUpButton!.buttonState = chosen.Count > 0 ? ButtonState.Normal : ButtonState.Disabled;
        // The text depends on whether there are any spares to choose from, not on whether some are
        // chosen.
        panel.selectDescText?.Text = CommonUtil.LString(panel.gearScroller.GearIds.Count > 0 ? "Gear/FeedText" : "Gear/NoSpare");
        // A count that is still running is stopped first, otherwise two routines would write to
        // the same bar and texts.
        panel.StopRoutine(panel.XpChangeCoroutine);
        panel.XpChangeCoroutine = panel.StartRoutine(Count(panel));
    }

    public static void OnModelEventGearLvlUp(GardenGame game, GardenGameView gameView, GearLevelUpView panel, ModelEventGearLvlUpData data)
    {
        panel.gearInfo!.Initialize(game, gameView, data.gid);
        // Experience alone may not be enough for a level, so the punch is played only when the
        // level really rose.
        if (data.newLvl > data.oldLvl)
            Tween.Punch(panel.gearInfo.Transform);
        // The selection is cleared before the list is filled again, because UpdateCell marks cells
        // by it and the preview below would still count the old ids.
        panel.gearScroller!.SelectedGearIds.Clear();
        panel.gearScroller.Initialize(game, gameView, data.gid, isInteractable: true, isDelayLoad: false);
        OnGearSelectChanged(game, gameView, panel);
    }

    private static IEnumerator Count(GearLevelUpView panel)
    {
        // Both ends are worked out before the displayed values are overwritten with the result. A
        // count that is interrupted therefore hands its target, not the point it had reached, to
        // the next one as the start.
        double from = Progress(panel, panel.DisplayGearLvl, panel.DisplayXp), to = Progress(panel, panel.ResultGearLvl, panel.ResultXp);
        (panel.DisplayGearLvl, panel.DisplayXp) = (panel.ResultGearLvl, panel.ResultXp);
        // Nothing is animated when start and target are equal. After 0.35 of the 0.7 seconds, the
        // easing is asked for its value at 0.5.
        for (float elapsed = 0; elapsed < CountSec && from != to; elapsed += Clock.UnscaledDelta)
        {
            Show(panel, from + (to - from) * Ease.OutQuad.At(elapsed / CountSec));
            yield return null;
        }
        // The loop ends without drawing the end point, so the exact target is shown here.
        Show(panel, to);
    }

    /// <summary>Levels with the part of the next one that is done.</summary>
    private static double Progress(GearLevelUpView panel, int lvl, IdleNum xp) =>
        panel.GearTemplate!.IsAtMaxLvl(lvl) ? lvl : lvl + Math.Min(0.999, (double)(xp / panel.GearTemplate.GetXpToNextLvl(lvl)));

    /// <summary>
    /// Splits a progress value into level and bar: 3.5 gives level 3 and a half-full bar, with "4"
    /// in the text since levels count from zero. Progress caps the fraction at 0.999, so surplus
    /// experience cannot spill into the next level here.
    /// </summary>
    private static void Show(GearLevelUpView panel, double progress)
    {
        int lvl = (int)progress;
        // At the highest level the progress has no fraction, which would leave the bar empty, so
        // it is drawn full.
        panel.xpBar!.UpdateValue((float)(panel.GearTemplate!.IsAtMaxLvl(lvl) ? 1 : progress - lvl));
        panel.levelText?.Text = new StringParamLoc("Common/LevelNum", lvl + 1);
        panel.primaryPerkText?.Text = GearTexts.Gold(panel.GearTemplate, lvl);
    }
}

public static class GearSelectScrollerExt
{
    /// <summary>
    /// The list spans all slots, so it passes GearSlot.None; InitializeData goes through the slots
    /// itself.
    /// </summary>
    public static void Initialize(GardenGame game, GardenGameView gameView, GearSelectScroller list, bool isDelayLoad, long gearId, bool isInteractable) =>
        list.Initialize(game, gameView, GearSlot.None, isDelayLoad);

    public static void SetIsInteractable(GardenGame game, GardenGameView gameView, GearSelectScroller list, bool isInteractable)
    {
        // The flag is kept for cells that UpdateCell fills later; the loop reaches just the cells
        // that are active now.
        list.IsInteractable = isInteractable;
        foreach (GridCell cell in list.GetActiveCells())
            (cell as GearSelectCell)?.SetIsInteractable(isInteractable);
    }

    /// <summary>All that is spare, the least useful first.</summary>
    public static void InitializeData(GardenGame game, GardenGameView gameView, GearSelectScroller list)
    {
        list.GearIds.Clear();
        // The piece being levelled is left out so that it cannot be fed to itself, and worn pieces
        // so that no avatar loses its gear.
        foreach (GearSlot slot in Wearables.GearSlots)
            list.GearIds.AddRange(game.gearManager.GetGidsBySlot(slot).Where(gid => gid != list.GearId && !game.IsGearEquipped(gid)));
        // XpOf takes a list of ids, hence each id is wrapped in one; pieces worth 9 and 3 end up
        // as 3, 9.
        list.GearIds.Sort((a, b) => GearGardenAISubControllerExt.XpOf(game, [a]).CompareTo(GearGardenAISubControllerExt.XpOf(game, [b])));
    }

    public static void UpdateCell(GardenGame game, GardenGameView gameView, GearSelectScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout layout, GridGroupLayout group)
    {
        if (cell is not GearSelectCell gear)
            return;
        gear.Initialize(game, gameView, list.GearIds[dataIndex]);
        gear.SetIsInteractable(list.IsInteractable);
        // The mark is taken from the list and not from the cell, so a selection survives when a
        // cell is filled anew.
        gear.SetIsSelected(list.SelectedGearIds.Contains(gear.GearId));
        // The handler is assigned, not added, so it replaces one set for an earlier piece.
        gear.onClick = gid =>
        {
            if (!list.IsInteractable)
                return;
            // Remove reports whether the id was there, which makes this a toggle: an id not yet
            // chosen gives false, so isSelected is true and the id is added.
            bool isSelected = !list.SelectedGearIds.Remove(gid);
            if (isSelected)
                list.SelectedGearIds.Add(gid);
            gear.SetIsSelected(isSelected);
            // Raised last, so that listeners read the selection with this click already in it.
            list.onGearSelectChanged?.Invoke();
        };
    }
}

public static class GearSelectCellExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, GearSelectCell cell) => cell.IsEquipped = game.IsGearEquipped(cell.GearId);

    public static void SetIsSelected(GardenGame game, GardenGameView gameView, GearSelectCell cell, bool isSelected)
    {
        cell.IsSelected = isSelected;
        cell.selectedPanel?.SetActive(isSelected);
    }

    public static void SetIsInteractable(GardenGame game, GardenGameView gameView, GearSelectCell cell, bool isInteractable)
    {
        cell.IsInteractable = isInteractable;
        cell.dimPanel?.SetActive(!isInteractable);
    }
}

/// <summary>A pattern and the pieces that go into it.</summary>
public static class BlueprintCraftViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, BlueprintCraftView panel, string? gearTemplateId, long gid, bool isShowButton)
    {
        panel.gearInfo!.Initialize(game, gameView, gid);
        // Null means that the parts are not all there; the feeder list then stays empty and the
        // craft button is disabled.
        long[]? parts = GardenGameExt.FindParts(game, gid);
        panel.FeederGids.Clear();
        panel.FeederGids.AddRange(parts ?? []);
        panel.recipeViewPool!.ReleaseAll();
        // The recipe is shown whether or not the parts are there. An unknown template or one
        // without a recipe shows no parts.
        foreach (string part in GearTemplate.GetById(gearTemplateId)?.recipe ?? [])
            panel.recipeViewPool.Get<UIGearInfo>()?.Initialize(game, gameView, part);
        panel.buttonPanel!.SetActive(isShowButton);
        panel.craftButton!.buttonState = parts != null ? ButtonState.Normal : ButtonState.Disabled;
    }

    /// <summary>
    /// Sends the feeders found by the last Initialize, copied so that refilling FeederGids does not
    /// alter the request.
    /// </summary>
    public static void OnCraftButtonClick(GardenGame game, GardenGameView gameView, BlueprintCraftView panel) =>
        gameView.ViewEventBlueprintCraftRequested?.Invoke(EventDataPool.instance.GetViewEventBlueprintCraftRequestedData(panel.GearInstanceId, [.. panel.FeederGids]));

    public static void OnModelEventBlueprintCrafted(GardenGame game, GardenGameView gameView, BlueprintCraftView panel, ModelEventBlueprintCraftedData data)
    {
        panel.RequestClose();
        // Held in a local so that the callbacks keep the id and not the event data.
        long gid = data.craftedGearGid;
        Panel.Open<GearUnlockCeremony>("gear/unlock", ceremony =>
        {
            ceremony.Initialize(game, gameView, gid);
            // The new piece's own panel opens only once the ceremony is closed.
            ceremony.onClose.AddListener(_ => GearScrollerExt.OpenPiece(game, gameView, gid));
        });
    }
}
