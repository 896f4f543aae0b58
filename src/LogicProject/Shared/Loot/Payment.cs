namespace Tolvane.Merrowdale.AI;

/// <summary>Pays any kind of price: nothing, a tea break or a resource.</summary>
internal static class Payment
{
    /// <summary>Calls back with null after the payment, or with the reason why it failed.</summary>
    internal static void Pay(GardenLogicContext context, LootChest? price, AnalyticsSource source, string secondaryContext,
        Action<string?> done) =>
        Pay(context.Game, context.Ai.ShowAd, price, source, secondaryContext, done);

    /// <summary>For modes that use the garden's tea breaks.</summary>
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
