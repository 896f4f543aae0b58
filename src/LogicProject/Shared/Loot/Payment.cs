namespace Tolvane.Merrowdale.AI;

/// <summary>Pays a price of any kind: a resource, or a tea break that the player must take. A price of null is free.</summary>
internal static class Payment
{
    /// <summary>Pays the price. The callback gets null on success, otherwise the localisation key of an error message.</summary>
    internal static void Pay(GardenLogicContext context, LootChest? price, AnalyticsSource source, string secondaryContext,
        Action<string?> done) =>
        Pay(context.Game, context.Ai.ShowAd, price, source, secondaryContext, done);

    /// <summary>
    /// Pays the price in any mode of the game. If the price is a tea break, <paramref name="takeBreak"/> is called to show it.
    /// </summary>
    internal static void Pay(BaseGame game, Action<string, Action<AdViewState>> takeBreak, LootChest? price, AnalyticsSource source,
        string secondaryContext, Action<string?> done)
    {
        if (price is null)
        {
            done(null);
            return;
        }
        if (price.specType == SpecType.WatchAd)
        {
            takeBreak(price.dropType ?? "", state => done(state switch
            {
                AdViewState.Success => null,
                AdViewState.Unavailable => "Error/NoTea",
                _ => "Error/TeaLeft",
            }));
            return;
        }
        if (!game.IsHaveEnough(price))
        {
            done("Error/NotEnough");
            return;
        }
        SharedPurse.Take(game, price, source, secondaryContext);
        done(null);
    }
}
