/*
 * Sells catalogue pieces at the price from their template: DecorPurchase takes the payment and
 * grants the piece, and the callback shows the result and, on success, announces it.
 */
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

public static class CatalogHouseAISubControllerExt
{
    /// <summary>Buys a piece from the catalogue for the player's stock.</summary>
    public static void ConsumeCostToUnlock(HouseLogicContext context, string decorId)
    {
        HouseGame game = context.Game;
        // A piece without a template or a price is skipped silently.
        if (HouseDecorTemplate.GetById(decorId)?.GetCost(game.houseManager) is { } price)
            DecorPurchase.Buy(context, decorId, price, AnalyticsSource.Catalog_Unlock, (error, hearts) =>
            {
                HouseCeremonies.ShowBought(error, hearts);
                // "House/AnotherCup", a tea break before the last, also counts as an error here.
                if (error != null)
                    return;
                game.ModelEventHouseDecorCatalogUnlocked.Invoke(
                    EventDataPool.instance.GetModelEventHouseDecorCatalogUnlockedData(decorId, hearts!));
                Wishes.Share(game, decorId);
            });
    }
}
