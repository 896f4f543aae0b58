using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.View;

public static class StoreItemRaceGuaranteedBoxProgressbarExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, StoreItemRaceGuaranteedBoxProgressbar card)
    {
        card.KeysBar!.UpdateMaxValue(StampCard.Stamps);
        card.KeyRewardsPanel?.Initialize(game, gameView, LootChest.ChestOutfitLootKeyGuaranteed(1));
        Show(game, card);
    }

    public static void OnClaimButtonClick(BaseGame game, BaseGameView gameView, StoreItemRaceGuaranteedBoxProgressbar card)
    {
        if (StampCard.Count(game) >= StampCard.Stamps)
            LootGain.FlyFrom(card.KeyRewardsPanel!, game, gameView, LootChest.ChestOutfitLootKeyGuaranteed(1));
        // The next click would claim another card: let the button ignore clicks for a moment, so that a double click doesn't claim two.
        card.ClaimKeysButton?.ChangeMeaning();
        gameView.ViewEventGuaranteedKeysClaimClicked?.Invoke(EventDataPool.instance.GetViewEventGuaranteedKeysClaimClickedData());
    }

    public static void OnModelEventFeaturedLootBoxOpenedGuaranteedProgress(
        BaseGame game, BaseGameView gameView, StoreItemRaceGuaranteedBoxProgressbar card,
        ModelEventFeaturedLootBoxOpenedGuaranteedProgressData data) => Show(game, card);

    public static void OnDestroy(BaseGame game, BaseGameView gameView, StoreItemRaceGuaranteedBoxProgressbar card) =>
        card.KeyRewardsPanel?.Unload();

    private static void Show(BaseGame game, StoreItemRaceGuaranteedBoxProgressbar card)
    {
        int stamps = StampCard.Count(game);
        // Show at most a full card. Further stamps count for the next one.
        int shown = Math.Min(stamps, StampCard.Stamps);
        card.KeysBar!.UpdateValue(shown);
        card.KeysCountText?.Text = new StringParamLoc("{0} / {1}", shown, StampCard.Stamps);
        card.ClaimKeysButton!.IsGray = stamps < StampCard.Stamps;
    }
}
