namespace Tolvane.Merrowdale.AI;

/// <summary>Pays a price of any kind: a resource, or a tea break that the player must watch. A price of null is free.</summary>
internal static class Payment
{
    /// <summary>Pays the price. The callback gets null on success, otherwise the text term of the error.</summary>
    internal static void Pay(GardenLogicContext context, LootChest? price, AnalyticsSource source, string secondaryContext,
        Action<string?> done) =>
        Pay(context.Game, context.Ai.ShowAd, price, source, secondaryContext, done);

    /// <summary>Pays the price in a mode without tea breaks of its own: <paramref name="takeBreak"/> shows one of the garden's.</summary>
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
