/*
 * Handles the panels around the pet tower: the widget that gathers loot during a climb, the
 * dialogs for meeting bees and for leaving, and the HUD button with its anchor. Both dialogs list
 * loot through TowerLoot.Show and report the player's choice through callbacks stored on the
 * dialog, while the widget publishes an event instead. The bee dialog treats its unloading as
 * running away, unless Leave has marked it first or the app is quitting.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Pets;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The load, one place for each kind.</summary>
public static class UITowerRewardsWidgetExt
{
    /// <summary>
    /// The claim button stays hidden until AddLoot brings in some loot.
    /// </summary>
    public static void Initialize(GardenGame game, GardenGameView gameView, UITowerRewardsWidget widget) => widget.ClaimButton?.SetActive(false);

    public static void AddLoot(GardenGame game, GardenGameView gameView, UITowerRewardsWidget widget, LootChest loot, Vector3 source)
    {
        // Loot is merged by specType: with 5 of a kind held, adding 3 raises the same entry to 8.
        LootChest? held = widget.LootList.Find(l => l.specType == loot.specType);
        // The first chest of a kind goes in as a new object, so later additions change the
        // widget's own count and not the caller's chest.
        if (held is null)
            widget.LootList.Add(held = new LootChest(loot));
        else
            held.dropCount += loot.dropCount;
        // A kind that is already on show keeps its view, so the pool is asked for a new item only
        // for a new kind.
        if (!widget.LootViews.TryGetValue(loot.specType, out UITowerItemView? item))
            widget.LootViews[loot.specType] = item = widget.LootItemsPool!.Get<UITowerItemView>()!;
        item.Initialize(game, gameView, held, isCrossed: false);
        Tween.Punch(item.Transform, 0.25f, 0.45f);
        // Once there is loot to lose, claiming takes the place of giving up.
        widget.ClaimButton?.SetActive(true);
        widget.GiveUpButton?.SetActive(false);
    }

    public static void OnExitButtonClick(GardenGame game, GardenGameView gameView, UITowerRewardsWidget widget) =>
        widget.Mediator!.Publish(EventDataPool.instance.GetViewEventExitBtnClickedData());
}

public static class UITowerBombDialogExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, UITowerBombDialog dialog, EventMediator mediator, PetTowerData data, bool hasTea, int gems)
    {
        dialog.AnchorResourceList!.AddOrGetChild<ResourceView>()?.Initialize(game, gameView);
        TowerLoot.Show(dialog.DiscoveredRewardsPool!, game, gameView, data.Loot);
        dialog.AdsButton!.Initialize(game, gameView, TeaBreak.Price("TowerBees"));
        dialog.AdsButton.onClick = dialog.OnDefuseAdsButtonClick;
        dialog.GemsButton!.Initialize(game, gameView, LootChest.ChestGems(gems));
        dialog.GemsButton.onClick = dialog.OnDefuseGemsButtonClick;
        dialog.AdsButton.buttonText!.Text = dialog.GemsButton.buttonText!.Text = CommonUtil.LString("Tower/Smoke");
    }

    /// <summary>
    /// OnUnload invokes CloseBtnCallback, so calling it here as well would run it twice.
    /// </summary>
    public static void OnGiveUpButtonClick(GardenGame game, GardenGameView gameView, UITowerBombDialog dialog) => dialog.RequestClose();

    public static void OnDefuseAdsButtonClick(GardenGame game, GardenGameView gameView, UITowerBombDialog dialog) => dialog.AdsBtnCallback?.Invoke();

    public static void OnDefuseGemsButtonClick(GardenGame game, GardenGameView gameView, UITowerBombDialog dialog) => dialog.GemsDefuseBtnCallback?.Invoke();

    /// <summary>However it goes away, unless the bees are gone it means running from them.</summary>
    public static void OnUnload(GardenGame game, GardenGameView gameView, UITowerBombDialog dialog)
    {
        if (dialog.id != Settled && !MetaManager.isAppQuitting)
            dialog.CloseBtnCallback?.Invoke();
    }

    /// <summary>
    /// Value of the dialog's id that tells OnUnload to leave CloseBtnCallback alone.
    /// </summary>
    private const string Settled = "settled";

    /// <summary>
    /// Closes the dialog without counting it as running away.
    /// </summary>
    internal static void Leave(UITowerBombDialog dialog)
    {
        // The mark has to be set before the close request, because OnUnload reads it and would
        // otherwise invoke CloseBtnCallback.
        dialog.id = Settled;
        dialog.RequestClose();
    }
}

public static class UITowerExitDialogExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, UITowerExitDialog dialog, PetTowerData data, List<LootChest> ahead)
    {
        // The first two groups exclude each other: with no loot only ZeroRewardsGroup shows, with
        // one entry or more only DiscoveredRewardsGroup.
        dialog.DiscoveredRewardsGroup!.SetActive(data.Loot.Count > 0);
        dialog.ZeroRewardsGroup!.SetActive(data.Loot.Count == 0);
        dialog.PotentialRewardsGroup!.SetActive(ahead.Count > 0);
        TowerLoot.Show(dialog.DiscoveredRewardsPool!, game, gameView, data.Loot);
        TowerLoot.Show(dialog.PossibleRewardsPool!, game, gameView, ahead);
    }

    public static void OnExitButtonClick(GardenGame game, GardenGameView gameView, UITowerExitDialog dialog)
    {
        // The callback is read before the close request, so the answer still arrives if closing
        // clears the dialog's fields. True means that the player leaves.
        Action<bool>? answer = dialog.OnClaimConfirmationResult;
        dialog.RequestClose();
        answer?.Invoke(true);
    }

    public static void OnContinueButtonClick(GardenGame game, GardenGameView gameView, UITowerExitDialog dialog)
    {
        // Keeps the same order as OnExitButtonClick, but answers false because the climb goes on.
        Action<bool>? answer = dialog.OnClaimConfirmationResult;
        dialog.RequestClose();
        answer?.Invoke(false);
    }
}

internal static class TowerLoot
{
    internal static void Show(UIObjectPool pool, BaseGame game, BaseGameView gameView, List<LootChest> loot)
    {
        // Item and loot are paired by index, so the pool must not yield more than the loot.Count
        // items asked for.
        int i = 0;
        foreach (UITowerItemView item in pool.GetAndReleaseRemaining<UITowerItemView>(loot.Count))
            item.Initialize(game, gameView, loot[i++], isCrossed: false);
    }
}

public static class PetTowerHudButtonExt
{
    public static void OnButtonClick(GardenGame game, GardenGameView gameView, PetTowerHudButton button) => PetTrainer.Open(game, gameView);
}

/// <summary>The tower stands while the one who brings it is here.</summary>
public static class PetTowerHudButtonAnchorExt
{
    /// <summary>
    /// Without a game the button stays hidden, and PetTrainer.IsHere isn't called.
    /// </summary>
    public static bool IsDisplayButton(GardenGame? game, GardenGameView? gameView, PetTowerHudButtonAnchor anchor) => game != null && PetTrainer.IsHere(game);

    /// <summary>
    /// The data isn't examined, so the arrival of any unit prompts a check, not just that of the
    /// trainer.
    /// </summary>
    public static void OnModelEventUnitEntered(GardenGame game, GardenGameView gameView, PetTowerHudButtonAnchor anchor, ModelEventUnitEnteredData data) => anchor.CheckAndUpdateButtonDisplay();

    public static void OnModelEventUnitExited(GardenGame game, GardenGameView gameView, PetTowerHudButtonAnchor anchor, ModelEventUnitExitedData data) => anchor.CheckAndUpdateButtonDisplay();
}
