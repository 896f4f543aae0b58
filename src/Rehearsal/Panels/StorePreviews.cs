using Tolvane.Merrowdale.Store;

namespace Tolvane.Merrowdale.View;

internal sealed class StorePreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("store", static (game, view) => StoreViewExt.Open(game, view, null)) { Before = NeedGold },
        new("store house", static (game, view) => StoreViewExt.Open(game, view, "MoonlightLoft")),
        new("store details", static (game, view) =>
            OfferPurchase.ShowDetails(game, view, game.storeManager.tolStoreData!.GetOfferById("PermaX2Gold")!)),
        new("store confirm", static (game, view) => OfferPurchase.Ask(game, view, game.storeManager.tolStoreData!.GetOfferById("KeyMid")!)),
        new("store dear", static (game, view) =>
        {
            ShelvesOfLater(game);
            // Created here, since the shop doesn't offer the box on days on which it can't hold anything new.
            OfferPurchase.Ask(game, view, OfferRow.Find("FurnitureBox")!.For(game, "FurnitureBox")!);
        }),
        new("store many", static (game, view) => OfferPurchase.Ask(game, view, ShelvesOfLater(game).GetOfferById("MoonlightLoft")!)),
        new("store market", static (game, view) =>
            StoreOfferPopupViewExt.Open(game, view, game.storeManager.tolStoreData!.limitedTimeOffers![0].offers![1])),
        new("endless", static (game, view) =>
        {
            OfferWeek.LookAheadTo(static () => OfferWeek.Endless);
            EndlessOfferViewExt.Open(game, view);
        }),
        new("series", static (game, view) =>
        {
            OfferWeek.LookAheadTo(static () => OfferWeek.Series);
            DecorSeriesViewExt.Open(game, view);
        }),
    ];
}
