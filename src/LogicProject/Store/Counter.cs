using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Store;

/// <summary>Sells products for money, and grants purchased goods.</summary>
internal static class Counter
{
    /// <summary>The player's balance in the game's pretend money; 0 if another payment provider is used.</summary>
    internal static decimal Pennies => (TolStoreSubManager.instance?.Payments as PennyJar)?.Balance ?? 0;

    /// <summary>The text that names the balance, and says so if the jar is full: it then gains nothing more.</summary>
    internal static StringParamLoc JarContent =>
        new(Pennies < PennyJar.Most ? "Shop/Jar" : "Shop/JarFull", PennyJar.Format(Pennies));

    internal static bool CanPay(LootChest price) => (TolStoreSubManager.instance?.Payments as PennyJar)?.CanPay(price.prop2 ?? "") ?? true;

    /// <summary>Starts the purchase, and calls <paramref name="paid"/> if it succeeds. The payment provider shows errors itself.</summary>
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

    /// <summary>Grants goods and returns them, together with the hearts that new furniture has brought.</summary>
    internal static List<LootResult> Give(GardenGame game, IEnumerable<LootChest> goods, AnalyticsSource source, string context)
    {
        var got = new List<LootResult>();
        int hearts = 0;
        foreach (LootChest chest in goods)
        {
            game.GrantLoot(chest, source, context);
            got.Add(new LootResult(chest, [chest]));
            hearts += LootRouter.HeartsWith(game, chest);
        }
        if (hearts > 0)
        {
            LootChest extra = LootChest.ChestHeart(new IdleNum(hearts));
            got.Add(new LootResult(extra, [extra]));
        }
        TolAnalyticsSubManager.LogSpecialEvent(source, context, ("goods", got.Count));
        return got;
    }
}
