namespace Tolvane.Merrowdale.View;

/// <summary>Fills buttons on which the player chooses how much to pay for a larger reward.</summary>
internal static class CostButtons
{
    /// <summary>
    /// Sets the button's price and its text, which contains <paramref name="factor"/>: how many times the usual reward the player gets.
    /// </summary>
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
