namespace Tolvane.Merrowdale.View;

/// <summary>Sets up buttons that offer a choice, such as a free reward or a larger one for gems.</summary>
internal static class CostButtons
{
    /// <summary>Sets the button's price and text. The text can show <paramref name="factor"/>, by which the reward is multiplied.</summary>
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
