namespace Tolvane.Merrowdale.View;

/// <summary>What was bought goes from its shelf to the number beside it. Boxes are opened at once.</summary>
public static class UIRaceStallViewExt
{
    public static void OnModelEventTolStorePurchased(BaseGame game, BaseGameView gameView, UIRaceStallView panel, ModelEventTolStorePurchasedData data)
    {
        if (Array.Find(panel.setCell!.offerCells, cell => cell?.Offer?.id == data.offerId) is { purchaseButton: { } shelf, Offer.buy: { } bought })
            LootGain.FlyFrom(shelf, game, gameView, bought.Where(static chest => chest.specType != SpecType.Lootbox));
    }
}
