namespace Tolvane.Merrowdale.View;

public static class UIRaceStallViewExt
{
    /// <summary>
    /// Closes the panel if the shop no longer sells one of the offers in it. The next race, for example, has another box of clothes.
    /// </summary>
    public static void OnModelEventTolStoreUpdated(BaseGame game, BaseGameView gameView, UIRaceStallView panel,
        ModelEventTolStoreUpdatedData data)
    {
        if (Array.Exists(panel.setCell!.offerCells, cell => cell?.Offer is { } offer && !OfferPurchase.IsSold(game, offer)))
            panel.RequestClose();
    }
}
