namespace Tolvane.Merrowdale.Houses;

/// <summary>
/// Buys a piece of decor, no matter where it is offered. If the price is several tea breaks, each call shows one of them, and the player
/// gets the piece after the last.
/// </summary>
internal static class DecorPurchase
{
    /// <summary>
    /// Pays for a piece and grants it. The callback gets an error, or null and the hearts that the player earned with the piece.
    /// </summary>
    internal static void Buy(HouseLogicContext context, string decorId, LootChest price, AnalyticsSource source,
        Action<string?, LootChest?> done, bool isForOthers = false) => Pay(context, decorId, price, source, error =>
    {
        if (error != null)
        {
            done(error, null);
            return;
        }
        done(null, HandOver(context.Game, decorId, price, source, isForOthers));
    });

    /// <summary>
    /// Grants a piece after the payment, and returns the hearts that come with it. A piece for another bear's wish is added
    /// to the player's own pieces only if the player doesn't own one yet.
    /// </summary>
    internal static LootChest HandOver(HouseGame game, string decorId, LootChest price, AnalyticsSource source, bool isForOthers = false)
    {
        LootChest hearts = LootChest.ChestHeart(new IdleNum(game.GetHouseDecorUnlockHearts(decorId)));
        if (!isForOthers || game.houseManager.GetHouseDecorOwnedCount(decorId) == 0)
            game.GrantLoot(LootChest.ChestHouseDecor(decorId, 1), source, decorId);
        game.ModifyPlayerStatInt(PlayerStat.HouseDecorUnlocked, 1);
        TolAnalyticsSubManager.LogHouseDecorUnlocked(decorId, price.specType, price.dropCount.Standard());
        return hearts;
    }

    private static void Pay(HouseLogicContext context, string decorId, LootChest price, AnalyticsSource source, Action<string?> done)
    {
        HouseGame game = context.Game;
        DailyDecorShopHouseAISubController counter = context.Ai.GetAISubController<DailyDecorShopHouseAISubController>()!;
        if (counter.purchaseInProgress)
            return;
        if (!game.IsHaveEnough(price))
        {
            done(price.specType == SpecType.WatchAd ? "Error/NoTea" : "Error/NotEnough");
            return;
        }
        if (price.specType != SpecType.WatchAd)
        {
            game.ConsumeCost(price, source, decorId);
            done(null);
            return;
        }
        counter.purchaseInProgress = true;
        context.Ai.WatchAd!(price.dropType!, state =>
        {
            counter.purchaseInProgress = false;
            if (state != AdViewState.Success)
            {
                done(state == AdViewState.Unavailable ? "Error/NoTea" : "Error/TeaLeft");
                return;
            }
            bool isLast = price.dropCount <= IdleNum.one;
            game.ModifyHouseDecorWatchedAdUnlockCount(decorId, isLast ? -game.GetHouseDecorWatchedAdUnlockCount(decorId) : 1);
            done(isLast ? null : "House/AnotherCup");
        });
    }
}
