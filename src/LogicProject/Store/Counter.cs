using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Store;

/// <summary>Buys products for money, and grants what was bought.</summary>
internal static class Counter
{
    /// <summary>The player's balance of pretend money.</summary>
    internal static decimal Pennies => (TolStoreSubManager.instance?.Payments as PennyJar)?.Balance ?? 0;

    internal static bool CanPay(LootChest price) => (TolStoreSubManager.instance?.Payments as PennyJar)?.CanPay(price.prop2 ?? "") ?? true;

    /// <summary>The payment provider shows its errors itself.</summary>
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
