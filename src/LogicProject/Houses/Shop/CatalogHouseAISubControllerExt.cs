using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

public static class CatalogHouseAISubControllerExt
{
    /// <summary>Buys a piece of the catalogue for the stock. Whoever wishes for one gets theirs as well, as if it had been bought there.</summary>
    public static void ConsumeCostToUnlock(HouseLogicContext context, string decorId)
    {
        HouseGame game = context.Game;
        if (HouseDecorTemplate.GetById(decorId)?.GetCost(game.houseManager) is { } price)
            DecorPurchase.Buy(context, decorId, price, AnalyticsSource.Catalog_Unlock, (error, hearts) =>
            {
                HouseCeremonies.ShowBought(error, hearts);
                if (error != null)
                    return;
                game.ModelEventHouseDecorCatalogUnlocked.Invoke(EventDataPool.instance.GetModelEventHouseDecorCatalogUnlockedData(decorId, hearts!));
                if (Wishes.Put(game, HouseType.Request, decorId))
                    Panel.Say("Shop/InWish");
            });
    }
}
