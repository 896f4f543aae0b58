/*
 * Shows the merge event's energy, sells more of it, and runs the HUD button that leads to the
 * event. The counter redraws its amount on energy events and its countdown on timer ticks, and a
 * click on it opens the buy dialog. That dialog reads one store offer that can be had for an ad or
 * for gems: the ad path grants the loot here, while the gem path hands the purchase to the store
 * controller and waits for its event. The HUD button depends on an active event and refreshes its
 * timer and badges on ticks.
 */
using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

/// <summary>Spoons, and when the next is clean.</summary>
public static class ResourceViewMergeEnergyExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, ResourceViewMergeEnergy counter) => Show(game, counter);

    public static void OnModelEventMergeEnergyChanged(HouseGame game, HouseGameView gameView, ResourceViewMergeEnergy counter, ModelEventMergeEnergyChangedData data) => Show(game, counter);

    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, ResourceViewMergeEnergy counter)
    {
        // The countdown is visible only below the maximum, so energy at or above it hides the
        // timer.
        bool isWashing = game.mergeEventManager.GetEnergy() < game.mergeEventManager.GetMaxEnergy();
        counter.timerPanel?.SetActive(isWashing);
        // A recharge time that has just passed would give a negative span, so it is held at zero:
        // a recharge at 1000 with the clock at 1003 shows 0, not -3.
        if (isWashing)
            counter.timerText?.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(Math.Max(0, game.mergeEventManager.GetNextEnergyRechargeAt() - ServerTime.Unix)));
    }

    public static void OnButtonClick(HouseGame game, HouseGameView gameView, ResourceViewMergeEnergy counter) => UIMergeEnergyBuyDialogExt.Open(game);

    private static void Show(HouseGame game, ResourceViewMergeEnergy counter) => counter.resourceInfo?.Initialize(game, SpecType.MergeEnergy, new IdleNum(game.mergeEventManager.GetEnergy()));
}

public static class UIMergeEnergyBuyDialogExt
{
    /// <summary>
    /// One key for the store offer, the ad request and the ad's price, so a change here must fit
    /// all of them.
    /// </summary>
    private const string Spoons = "MergeSpoons";

    /// <summary>
    /// Called by the energy counter and when a generator is used without spoons. Nothing opens
    /// while there is no house view, because the dialog is initialized with it.
    /// </summary>
    internal static void Open(HouseGame game)
    {
        if (CoreGameManager.instance?.houseGameView is { } view)
            Panel.Open<UIMergeEnergyBuyDialog>("merge/spoons", dialog => dialog.Initialize(game, view));
    }

    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog)
    {
        dialog.unitInfo?.Initialize(game, gameView, "BiscuitGuestUnitTemplate");
        ShowOffers(game, gameView, dialog);
    }

    /// <summary>It stays until the tea was drunk: whoever leaves it early can still choose the other way.</summary>
    public static void OnClaimButtonClick(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog) =>
        CoreGameManager.instance!.houseGameAI.WatchAd?.Invoke(Spoons, state =>
        {
            // Any other state grants nothing and leaves the dialog open, so the gem button can
            // still be used.
            if (state != AdViewState.Success)
                return;
            // AdsOffer is read when the ad has ended, so a store update during the ad decides what
            // is granted. A missing offer counts as an empty list.
            foreach (LootChest spoons in dialog.AdsOffer?.buyWithAds ?? [])
                game.GrantLoot(spoons, AnalyticsSource.Store_Special);
            Audio.AudioTrigger.PlaySound("level_up");
            dialog.RequestClose();
        });

    /// <summary>
    /// Only starts the purchase. The dialog stays open until the purchase event closes it.
    /// </summary>
    public static void OnPremiumClaimButtonClick(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog)
    {
        if (dialog.GemOffer is { } offer)
            CoreGameManager.instance!.gardenGameAI.GetAISubController<AI.TolStoreGardenAISubController>()!.Purchase(offer.id, SpecType.Gems);
    }

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog) => dialog.unitInfo?.Unload();

    public static void OnModelEventMergeEventIdChanged(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog, ModelEventMergeEventIdChangedData data) => dialog.RequestClose();

    /// <summary>
    /// An update can change the offer while the dialog is open, so both buttons are drawn again
    /// from the new data.
    /// </summary>
    public static void OnModelEventTolStoreUpdated(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog, ModelEventTolStoreUpdatedData data) => ShowOffers(game, gameView, dialog);

    public static void OnModelEventTolStorePurchased(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog, ModelEventTolStorePurchasedData data) => dialog.RequestClose();

    /// <summary>One offer, and two ways to have it.</summary>
    private static void ShowOffers(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog)
    {
        // Both properties hold the same offer; the ad button uses its buyWithAds loot and the gem
        // button its buy loot. Without store data or a matching offer both become null, and the
        // buttons keep what they showed before.
        dialog.AdsOffer = dialog.GemOffer = game.storeManager.tolStoreData?.GetOfferById(Spoons);
        if (dialog.GemOffer is not { } offer)
            return;
        // The ad's price comes from TeaBreak, whereas the gem price is part of the offer itself.
        dialog.adClaimButton?.Initialize(game, gameView, TeaBreak.Price(Spoons));
        dialog.gemClaimButton?.Initialize(game, gameView, offer.cost);
        // A missing list leaves a bare "+", but a list that is present needs at least one entry,
        // since the first is read directly.
        dialog.adClaimButton?.buttonText?.Text = $"+{offer.buyWithAds?[0].dropCount}";
        dialog.gemClaimButton?.buttonText?.Text = $"+{offer.buy?[0].dropCount}";
    }
}

/// <summary>There while school is on, for those who know the garden well.</summary>
public static class MergeHudButtonAnchorExt
{
    private const int FromGarden = 8;

    /// <summary>
    /// Both conditions must hold. InitializeHudButton relies on the first, because it reads the
    /// active event's id without a null check.
    /// </summary>
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, MergeHudButtonAnchor anchor) => MergeEventDef.GetActive() != null && HudGate.IsOpen(game, "School", gardens: FromGarden);

    public static void InitializeHudButton(GardenGame game, GardenGameView gameView, MergeHudButtonAnchor anchor) =>
        (anchor.HudButton as MergeHudButton)?.Initialize(game, gameView, MergeEventDef.GetActive()!.id);

    public static void OnModelEventMergeEventIdChanged(GardenGame game, GardenGameView gameView, MergeHudButtonAnchor anchor, ModelEventMergeEventIdChangedData data) => anchor.CheckAndUpdateButtonDisplay();
}

public static class MergeHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, MergeHudButton button)
    {
        button.anchorIcon!.ShowPicture(Assets.Load<Sprite>("merge/hat"));
        // Fills the timer and the badges at once, so that they don't wait for the first tick.
        OnUpdateFourFPS(game, gameView, button);
    }

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, MergeHudButton button)
    {
        // The button stays with the event id that it was initialized with, and stops updating when
        // that id has no definition.
        if (MergeEventDef.GetById(button.MergeEventId) is not { } school)
            return;
        button.timerText?.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(school.endAt - ServerTime.Unix));
        bool isNew = !game.mergeEventManager.wasEventOpened;
        button.anchorNew!.AddOrRemoveChild(isNew);
        // The two badges exclude each other: an event that was never opened shows only the new
        // badge. After that, full energy or a store alert is enough, so 100 of 100 shows the
        // alert, while 99 of 100 needs the store's. A missing handler counts as no alert.
        button.anchorAlert!.AddOrRemoveChild(!isNew && (game.mergeEventManager.GetEnergy() >= game.mergeEventManager.GetMaxEnergy() || game.IsHaveMergeStoreAlert?.Invoke() == true));
    }

    /// <summary>
    /// Only raises the view event; its subscribers do the opening, and without any the click has no
    /// effect.
    /// </summary>
    public static void OnButtonClick(GardenGame game, GardenGameView gameView, MergeHudButton button) =>
        gameView.ViewEventMergeEventViewOpen?.Invoke(EventDataPool.instance.GetViewEventMergeEventViewOpenData());

    public static void OnModelEventMergeEventIdChanged(GardenGame game, GardenGameView gameView, MergeHudButton button, ModelEventMergeEventIdChangedData data) => OnUpdateFourFPS(game, gameView, button);
}

/// <summary>Counts the coins of the event.</summary>
public static class ResourceViewMergeExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ResourceViewMerge counter) => counter.specType = SpecType.MergeCoinMagicSchool;
}
