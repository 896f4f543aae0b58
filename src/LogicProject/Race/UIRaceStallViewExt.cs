namespace Tolvane.Merrowdale.View;

public static class UIRaceStallViewExt
{
    /// <summary>Closes the panel if the next race has begun, which has another box of clothes.</summary>
    public static void OnModelEventTolStoreUpdated(BaseGame game, BaseGameView gameView, UIRaceStallView panel,
        ModelEventTolStoreUpdatedData data)
    {
        if (Array.Exists(panel.setCell?.OfferSet?.offers ?? [], offer => !OfferPurchase.IsSold(game, offer)))
            panel.RequestClose();
    }
}
