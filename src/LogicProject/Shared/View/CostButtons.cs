namespace Tolvane.Merrowdale.View;

/// <summary>Fills buttons that offer more for a price.</summary>
internal static class CostButtons
{
    /// <summary>The words say how many times as much there is for this price.</summary>
    internal static void Offer(BaseGame game, BaseGameView gameView, UICostButton button, LootChest? price, string term, double factor)
    {
        button.Initialize(game, gameView, price);
        button.GetButtonText()?.Text = new StringParamLoc(term, factor);
    }

    internal static void Offer(BaseGame game, BaseGameView gameView, UICostButton button, LootChest? price, string term, double factor,
        Action onClick)
    {
        Offer(game, gameView, button, price, term, factor);
        button.onClick = onClick;
    }
}
