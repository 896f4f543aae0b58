/*
 * Shows the shop, single offers in it and the offers of special weeks. Gold, the jar and furniture
 * are arranged in Before, while ShelvesOfLater restocks the shop during opening, and so sees what
 * Before has changed. Offers are fetched by id or position, so a preview fails if the current shop
 * lacks its offer.
 */
using Tolvane.Merrowdale.Store;

namespace Tolvane.Merrowdale.View;

internal sealed class StorePreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("store", static (game, view) => StoreViewExt.Open(game, view, null)) { Before = NeedGold },
        new("store house", static (game, view) => StoreViewExt.Open(game, view, "MoonlightLoft")) { Before = FillJar },
        new("store details", static (game, view) =>
            OfferPurchase.ShowDetails(game, view, game.storeManager.tolStoreData!.GetOfferById("PermaX2Gold")!)),
        new("store confirm", static (game, view) => OfferPurchase.Ask(game, view, game.storeManager.tolStoreData!.GetOfferById("KeyMid")!)),
        new("store dear", static (game, view) => OfferPurchase.Ask(game, view, ShelvesOfLater(game).GetOfferById("FurnitureBox")!))
        { Before = LackFurniture },
        new("store pennies", static (game, view) =>
            OfferPurchase.Ask(game, view, game.storeManager.tolStoreData!.GetOfferById("PermaX2Gold")!)) { Before = FillJar },
        new("store many", static (game, view) => OfferPurchase.Ask(game, view, ShelvesOfLater(game).GetOfferById("MoonlightLoft")!)),
        new("store market", static (game, view) =>
            StoreOfferPopupViewExt.Open(game, view, game.storeManager.tolStoreData!.limitedTimeOffers![0].offers![1])),
        new("endless", static (game, view) =>
        {
            // The week is switched before the panel opens, because the offer may not be on in the
            // current one.
            OfferWeek.LookAheadTo(static () => OfferWeek.Endless);
            EndlessOfferViewExt.Open(game, view);
        }),
        new("series", static (game, view) =>
        {
            OfferWeek.LookAheadTo(static () => OfferWeek.Series);
            DecorSeriesViewExt.Open(game, view);
        }),
    ];

    /// <summary>Takes away a piece of today's furniture box: the shop offers the box only if it can bring a new one.</summary>
    private static void LackFurniture(GardenGame game)
    {
        // The first thing that the offer sells is the box itself; its dropType is the id of the
        // loot box template.
        string box = OfferRow.Find("FurnitureBox")!.For(game, "FurnitureBox")!.buy![0].dropType!;
        string piece = LootBoxChances.PiecesOf(game, LootboxTemplate.GetLootboxTemplateById(box)!).First().Thing.dropType!;
        // Subtracts the whole count, so 3 owned become 0 and 0 stays 0. One missing piece is
        // enough for the box to bring something new.
        game.houseManager.ModifyDecorOwnedCount(piece, -game.houseManager.GetHouseDecorOwnedCount(piece));
    }
}
