using System.Globalization;

namespace Tolvane.TolStore;

/// <summary>The balance of a save's penny jar, and orders that are paid but not confirmed.</summary>
public sealed class PennyLedger
{
    public decimal balance = PennyJar.AtFirst;
    public long lastDay;
    public List<StoreOrder> unconfirmed = [];
}

/// <summary>
/// A payment provider for play money. Each save has its own jar, which gains a little every day. An order is written to the save before
/// OnPending is called, so a crash can't lose it. Amounts are in units of 100 pennies.
/// </summary>
public sealed class PennyJar : IPaymentProvider
{
    public const decimal Most = 20;

    internal const decimal AtFirst = 5;

    private const decimal EachDay = 1;
    private const int Pennies = 100;

    /// <summary>File in which older versions stored one jar for all accounts on a device.</summary>
    private const string OldFile = "penny_jar.json";

    private readonly Dictionary<string, decimal> prices = [];

    public Action<StoreOrder>? OnPending { get; set; }

    public Action<string, string>? OnFailed { get; set; }

    public Action<string>? OnDeferred { get; set; }

    public Action<string>? OnDisconnected { get; set; }

    /// <summary>The current balance, including today's gain.</summary>
    public decimal Balance
    {
        get
        {
            PennyLedger book = Book;
            long today = ServerTimeSubManager.startOfDayInLA.ToUnixTimeSeconds() / 86400;
            if (today == book.lastDay)
                return book.balance;
            // Add the gain of the days since lastDay. Add nothing to a new jar, whose lastDay is 0, or if lastDay is in the future because
            // the clock was wrong.
            if (book.lastDay > 0)
                book.balance = Math.Max(book.balance, Math.Min(Most, book.balance + EachDay * (today - book.lastDay)));
            book.lastDay = today;
            return book.balance;
        }
    }

    /// <summary>Whether the balance covers the product's price. True if the price is unknown: the purchase then reports an error.</summary>
    public bool CanPay(string productId) => !prices.TryGetValue(productId, out decimal price) || price <= Balance;

    private static PlayerDataSubManager? Saves => MetaManager.instance?.GetSubManager<PlayerDataSubManager>();

    private static PennyLedger Book => Saves?.GetDbPlayer()?.playerData.metaSave.storeManager.pennyJar ?? new PennyLedger();

    /// <summary>Formats an amount of play money for the player, as a number of pennies: 1.5 becomes "150 pennies".</summary>
    public static string Format(decimal amount) => new StringParamLoc("Store/PlayMoney", (int)Math.Round(amount * Pennies));

    public Task<IReadOnlyList<TolStoreProduct>> Open(IEnumerable<IapProduct> products)
    {
        try
        {
            ImportOldJar();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The drive answers with an error. A failed task makes the store try again later.
            return Task.FromException<IReadOnlyList<TolStoreProduct>>(e);
        }
        prices.Clear();
        var open = new List<TolStoreProduct>();
        foreach ((IapProduct product, string? id) in products.SelectMany(static p => new[] { (p, p.idAndroid), (p, p.idAndroidA) }))
        {
            if (string.IsNullOrEmpty(id) || !prices.TryAdd(id, (decimal)product.price))
                continue;
            open.Add(new TolStoreProduct
            {
                productIdentifier = id,
                formattedPrice = Format((decimal)product.price),
                price = product.price.ToString("0.00", CultureInfo.InvariantCulture),
                currencyCode = "XTS",
            });
        }
        return Task.FromResult<IReadOnlyList<TolStoreProduct>>(open);
    }

    public void FetchPurchases()
    {
        foreach (StoreOrder order in Book.unconfirmed.ToArray())
            OnPending?.Invoke(order);
    }

    public void Purchase(string productId)
    {
        if (!prices.TryGetValue(productId, out decimal price) || price > Balance)
        {
            OnFailed?.Invoke(productId, prices.ContainsKey(productId) ? "PaymentDeclined" : "ProductUnavailable");
            return;
        }
        PennyLedger book = Book;
        var order = new StoreOrder(Guid.NewGuid().ToString("N"), productId);
        book.balance -= price;
        book.unconfirmed.Add(order);
        if (TrySave())
        {
            OnPending?.Invoke(order);
            return;
        }
        // The order couldn't be saved, so undo it.
        book.balance += price;
        book.unconfirmed.Remove(order);
        OnDisconnected?.Invoke("the garden can't be saved");
        OnFailed?.Invoke(productId, "PurchasingUnavailable");
    }

    /// <summary>
    /// Removes the order from the save. If a crash prevents the next save, the order is reported again, but its goods aren't delivered
    /// twice, because the save already contains its transaction ID.
    /// </summary>
    public void Confirm(StoreOrder order)
    {
        if (Book.unconfirmed.Remove(order))
            Saves?.SaveOnNextUpdate();
    }

    /// <summary>
    /// Writes the save and returns whether that worked. While saving is locked, returns true at once: the save is written when the lock
    /// ends.
    /// </summary>
    private static bool TrySave() => Saves is { } saves && (saves.IsSaveLock() || saves.SaveNow());

    private static void ImportOldJar()
    {
        string file = Path.Combine(DataPath.persistentDataPath, OldFile);
        // Check this first: if the drive answers with an error, reading would stop the game for more than a second.
        if (!SafeFile.Exists(file))
            return;
        if (SafeFile.Read(file, static content => SerializerUtil.Deserialize(typeof(PennyLedger), content), out _) is not PennyLedger old)
            return;
        PennyLedger book = Book;
        if (book.lastDay == 0)
            (book.balance, book.lastDay) = (old.balance, old.lastDay);
        book.unconfirmed.AddRange(old.unconfirmed.Except(book.unconfirmed));
        if (Saves?.SaveNow() == true)
            foreach (string version in Directory.GetFiles(DataPath.persistentDataPath, OldFile + "*"))
                FileUtil.SafeDeleteFile(version);
    }
}
