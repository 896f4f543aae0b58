using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Store;

/// <summary>Pays at the counter and hands over the goods.</summary>
internal static class Counter
{
    /// <summary>What is in the jar of pretend pennies.</summary>
    internal static decimal Pennies => (TolStoreSubManager.instance?.Counter as PennyJar)?.Balance ?? 0;

    internal static bool CanPay(LootChest price) => (TolStoreSubManager.instance?.Counter as PennyJar)?.CanPay(price.prop2 ?? "") ?? true;

    /// <summary>The counter itself tells why nothing was bought.</summary>
    internal static void Buy(LootChest price, Action<string> paid)
    {
        if (TolStoreTemplate.GetTemplate()?.GetIAPProductById(price.prop2!)?.GetId() is not { } productId)
            return;
        TolStoreSubManager.instance?.Purchase(productId, result =>
        {
            if (!result.IsError)
                paid(productId);
        });
    }

    internal static List<LootResult> Give(GardenGame game, IEnumerable<LootChest> goods, AnalyticsSource source, string context)
    {
        var got = new List<LootResult>();
        foreach (LootChest chest in goods)
        {
            game.GrantLoot(chest, source, context);
            got.Add(new LootResult(chest, [chest]));
        }
        TolAnalyticsSubManager.LogSpecialEvent(source, context, ("goods", got.Count));
        return got;
    }
}
