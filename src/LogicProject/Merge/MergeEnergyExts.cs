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
        bool isWashing = game.mergeEventManager.GetEnergy() < game.mergeEventManager.GetMaxEnergy();
        counter.timerPanel?.SetActive(isWashing);
        if (isWashing)
            counter.timerText?.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(Math.Max(0, game.mergeEventManager.GetNextEnergyRechargeAt() - ServerTime.Unix)));
    }

    public static void OnButtonClick(HouseGame game, HouseGameView gameView, ResourceViewMergeEnergy counter) => UIMergeEnergyBuyDialogExt.Open(game);

    private static void Show(HouseGame game, ResourceViewMergeEnergy counter) => counter.resourceInfo?.Initialize(game, SpecType.MergeEnergy, new IdleNum(game.mergeEventManager.GetEnergy()));
}

public static class UIMergeEnergyBuyDialogExt
{
    private const string TeaOffer = "MergeSpoons";
    private const int ForTea = 20, ForGems = 60, Gems = 15;

    internal static void Open(HouseGame game)
    {
        if (CoreGameManager.instance?.houseGameView is { } view)
            Panel.Open<UIMergeEnergyBuyDialog>("merge/spoons", dialog => dialog.Initialize(game, view));
    }

    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog)
    {
        dialog.unitInfo?.Initialize(game, gameView, "BiscuitGuestUnitTemplate");
        dialog.AdsOffer = TolSpecialOffer.Create_v1(TeaOffer, 0, 0, TeaBreak.Price(TeaOffer), LootChest.ChestMergeEnergy(ForTea));
        dialog.GemOffer = TolSpecialOffer.Create_v1("MergeSpoonsGems", 0, 0, new LootChest(SpecType.Gems, new IdleNum(Gems)), LootChest.ChestMergeEnergy(ForGems));
        dialog.adClaimButton?.Initialize(game, gameView, dialog.AdsOffer.cost);
        dialog.gemClaimButton?.Initialize(game, gameView, dialog.GemOffer.cost);
        dialog.adClaimButton?.buttonText?.Text = $"+{ForTea}";
        dialog.gemClaimButton?.buttonText?.Text = $"+{ForGems}";
    }

    public static void OnClaimButtonClick(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog)
    {
        TolSpecialOffer offer = dialog.AdsOffer!;
        dialog.RequestClose();
        CoreGameManager.instance!.houseGameAI.WatchAd?.Invoke(TeaOffer, state =>
        {
            if (state == AdViewState.Success)
                Grant(game, offer);
        });
    }

    public static void OnPremiumClaimButtonClick(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog)
    {
        if (dialog.GemOffer is not { cost: { } price } offer || !game.IsHaveEnough(price))
            return;
        game.ConsumeCost(price, AnalyticsSource.Store_Special);
        Grant(game, offer);
        dialog.RequestClose();
    }

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog) => dialog.unitInfo?.Unload();

    public static void OnModelEventMergeEventIdChanged(HouseGame game, HouseGameView gameView, UIMergeEnergyBuyDialog dialog, ModelEventMergeEventIdChangedData data) => dialog.RequestClose();

    private static void Grant(HouseGame game, TolSpecialOffer offer)
    {
        foreach (LootChest loot in offer.buy ?? [])
            game.GrantLoot(loot, AnalyticsSource.Store_Special);
        Audio.AudioTrigger.PlaySound("level_up");
    }
}

/// <summary>There while school is on, for those who know the garden well.</summary>
public static class MergeHudButtonAnchorExt
{
    private const int FromGarden = 8;

    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, MergeHudButtonAnchor anchor) => MergeEventDef.GetActive() != null && HudGate.IsOpen(game, "School", gardens: FromGarden);

    public static void OnModelEventMergeEventIdChanged(GardenGame game, GardenGameView gameView, MergeHudButtonAnchor anchor, ModelEventMergeEventIdChangedData data) => anchor.CheckAndUpdateButtonDisplay();
}

public static class MergeHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, MergeHudButton button) => OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, MergeHudButton button)
    {
        if (MergeEventDef.GetActive() is not { } school)
            return;
        button.timerText?.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(school.endAt - ServerTime.Unix));
        button.anchorNew?.AddOrRemoveChild(!game.mergeEventManager.wasEventOpened || game.mergeEventManager.GetEnergy() >= game.mergeEventManager.GetMaxEnergy()
            || game.IsHaveMergeStoreAlert?.Invoke() == true);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, MergeHudButton button) =>
        gameView.ViewEventMergeEventViewOpen?.Invoke(EventDataPool.instance.GetViewEventMergeEventViewOpenData());

    public static void OnModelEventMergeEventIdChanged(GardenGame game, GardenGameView gameView, MergeHudButton button, ModelEventMergeEventIdChangedData data) => OnUpdateFourFPS(game, gameView, button);
}

/// <summary>Counts the coins of the event.</summary>
public static class ResourceViewMergeExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ResourceViewMerge counter) => counter.specType = SpecType.MergeCoinMagicSchool;
}
