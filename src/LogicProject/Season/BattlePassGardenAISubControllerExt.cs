using Tolvane.Merrowdale.Season;
using Tolvane.Merrowdale.View;
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.AI;

/// <summary>Handles the player's requests around the season pass: taking rewards, and buying tiers or the pass itself.</summary>
public static class BattlePassGardenAISubControllerExt
{
    public static void FirstUpdate(BattlePassGardenAISubController feature, GardenLogicContext context) =>
        OnUpdateFourFPS(feature, context, 0);

    public static void OnUpdateFourFPS(BattlePassGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        SeasonLife.Instance.Follow(context.Game, context.View);
        SeasonTasks.Refresh(context.Game);
        SeasonGuest.Follow(context);
    }

    public static void OnModelEventPlayerStatUpdated(BattlePassGardenAISubController feature, GardenLogicContext context,
        ModelEventPlayerStatUpdatedData data) =>
        SeasonTasks.OnPlayerStat(context.Game, data);

    public static void CompleteTask(this BattlePassGardenAISubController feature, BPTaskType taskType) =>
        SeasonTasks.Claim(feature.Garden.Game, taskType);

    public static void ClaimTierRewards(this BattlePassGardenAISubController feature, int tierIndex, bool isPremium)
    {
        GardenLogicContext context = feature.Garden;
        if (SeasonPass.Running(context.Game) is not { } season
            || !SeasonPass.CanTake(context.Game.battlePassManager, season, tierIndex, isPremium))
            return;
        List<LootResult> rewards = SeasonPass.Take(context.Game, season, tierIndex, isPremium);
        context.Game.ModelEventBattlePassTierRewardsClaimed.Invoke(
            EventDataPool.instance.GetModelEventBattlePassTierRewardsClaimedData(tierIndex, isPremium, rewards));
    }

    /// <summary>Unlocks a tier for gems, by adding points. Does nothing if it isn't the player's next tier.</summary>
    public static void UnlockTierWithGems(this BattlePassGardenAISubController feature, int tierIndex)
    {
        GardenLogicContext context = feature.Garden;
        BattlePassManager pass = context.Game.battlePassManager;
        if (SeasonPass.Running(context.Game) is not { } season || tierIndex != SeasonPass.Reached(pass, season) + 1
            || tierIndex >= season.rewardTiers.Length)
            return;
        (LootChest? price, int points) = SeasonPass.Skip(season, pass.battlePassPoints);
        Payment.Pay(context, price, AnalyticsSource.BattlePass_TierUnlock, season.id, error =>
        {
            if (error == null)
                context.Game.BattlePassModifyPoints(points, nameof(UnlockTierWithGems));
            else
                Panel.Say(error);
        });
    }

    public static void Purchase(this BattlePassGardenAISubController feature, bool isElite)
    {
        GardenLogicContext context = feature.Garden;
        if (SeasonPass.Running(context.Game) == null || ProductFor(context.Game, isElite)?.GetId() is not { } productId
            || TolStoreSubManager.instance is not { } store)
            return;
        store.Purchase(productId, result =>
        {
            // If there is an error, the store has already shown it.
            if (!result.IsError)
                HandleIAPPurchase(feature, context, productId);
        });
    }

    /// <summary>Grants a purchased product. Returns false if it doesn't belong to the season pass.</summary>
    public static bool HandleIAPPurchase(BattlePassGardenAISubController feature, GardenLogicContext context, string productId)
    {
        if (Array.Find([Product(isElite: false), Product(isElite: true)],
            p => p?.GetId() == productId || p?.idIos == productId) is not { } product)
            return false;
        var got = new List<LootResult>();
        foreach (LootChest chest in (product.loots ?? []).OfType<LootChest>())
        {
            context.Game.GrantLoot(chest, AnalyticsSource.Store_IAP, productId);
            got.Add(new LootResult(chest, [chest]));
        }
        context.Game.ModelEventTolStorePurchased.Invoke(EventDataPool.instance.GetModelEventTolStorePurchasedData(productId, got));
        if (feature.GetAvailableLegendaryGardeners() is { } company)
            Floors.GardenerOffers.Introduce(context, company);
        return true;
    }

    /// <summary>
    /// ID of the gardener whom players with the elite pass can choose for a floor at no cost until the season ends; null without that pass.
    /// </summary>
    public static string? GetAvailableLegendaryGardeners(BaseGame game) =>
        game.battlePassManager.GetIsEliteClaimed(isCheckSeasonActive: true) ? BattlePassDef.GetActive()?.GetBattlePassEliteGuest() : null;

    internal static string? GetAvailableLegendaryGardeners(this BattlePassGardenAISubController feature) =>
        GetAvailableLegendaryGardeners(feature.Garden.Game);

    /// <summary>
    /// The product with which this player buys an edition of the pass. The elite pass costs as much as two plain ones, so players who have
    /// the plain pass upgrade it with a second one.
    /// </summary>
    internal static IapProduct? ProductFor(BaseGame game, bool isElite) => Product(isElite && !SeasonPass.HasPass(game.battlePassManager));

    internal static IapProduct? Product(bool isElite) =>
        isElite ? TolStoreTemplate.GetTemplate()?.battlePassHigh : TolStoreTemplate.GetTemplate()?.battlePassLow;
}
