namespace Tolvane.Merrowdale.View;

/// <summary>Fills buttons that offer a multiple of a reward for a price.</summary>
internal static class CostButtons
{
    /// <summary>The text names the factor that this price brings.</summary>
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
