using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.AI;

/// <summary>Dresses the shop's window anew each day, and sells each piece in it once.</summary>
public static class DailyDecorShopHouseAISubControllerExt
{
    public static void OnFirstUpdate(DailyDecorShopHouseAISubController feature, HouseLogicContext context) => OnUpdateFourFPS(feature, context, 0);

    public static void OnUpdateFourFPS(DailyDecorShopHouseAISubController feature, HouseLogicContext context, float deltaTime)
    {
        // Nobody takes away what the player is looking at.
        if (!feature.isOverlayOpen && HouseGate.IsOpen(context.Game))
            DecorShop.Dress(context.Game);
    }

    internal static bool Buy(HouseLogicContext context, string decorId)
    {
        HouseGame game = context.Game;
        if (game.dailyDecorShopManager.FindOffer(decorId) is not { isPurchased: false })
            return false;
        LootChest price = DecorShop.PriceOf(game, decorId);
        if (!game.IsHaveEnough(price))
            return false;
        game.ConsumeCost(price, AnalyticsSource.DecorShop_Unlock, decorId);
        int hearts = game.GetHouseDecorUnlockHearts(decorId);
        game.dailyDecorShopManager.MarkPurchased(decorId);
        game.ModifyHouseDecorOwnedCount(decorId, 1);
        if (hearts > 0)
            game.GrantLoot(LootChest.ChestHeart(new IdleNum(hearts)), AnalyticsSource.DecorShop_Unlock, decorId);
        return true;
    }
}

public static class CatalogHouseAISubControllerExt
{
    /// <summary>Buys a piece of the catalogue without a house to put it in.</summary>
    public static void ConsumeCostToUnlock(HouseLogicContext context, string decorId)
    {
        HouseGame game = context.Game;
        if (HouseDecorTemplate.GetById(decorId)?.GetCost(game.houseManager) is not { } price || !game.IsHaveEnough(price))
            return;
        LootChest hearts = LootChest.ChestHeart(new IdleNum(game.GetHouseDecorUnlockHearts(decorId)));
        game.ConsumeCost(price, AnalyticsSource.Catalog_Unlock, decorId);
        game.ModifyHouseDecorOwnedCount(decorId, 1);
        if (!hearts.dropCount.isZero)
            game.GrantLoot(hearts, AnalyticsSource.Catalog_Unlock, decorId);
        game.ModelEventHouseDecorCatalogUnlocked.Invoke(EventDataPool.instance.GetModelEventHouseDecorCatalogUnlockedData(decorId, hearts));
    }
}
