namespace Tolvane.Merrowdale.AI;

/// <summary>Pays any kind of price: nothing, a tea break or a resource.</summary>
internal static class Payment
{
    /// <summary>Tells why it was not paid, or null.</summary>
    internal static void Pay(GardenLogicContext context, LootChest? price, AnalyticsSource source, string secondaryContext, Action<string?> done)
    {
        if (price is null)
        {
            done(null);
            return;
        }
        if (price.specType == SpecType.WatchAd)
        {
            context.Ai.ShowAd(price.dropType ?? "", state => done(state switch
            {
                AdViewState.Success => null,
                AdViewState.Unavailable => "Error/NoTea",
                _ => "Error/TeaLeft",
            }));
            return;
        }
        if (!context.Game.IsHaveEnough(price))
        {
            done("Error/NotEnough");
            return;
        }
        context.Game.ConsumeCost(price, source, secondaryContext);
        done(null);
    }
}
