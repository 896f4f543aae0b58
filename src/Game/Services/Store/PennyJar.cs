using System.Globalization;

namespace Tolvane.TolStore;

/// <summary>What is in the jar of a garden, and what was paid from it and not handed over yet.</summary>
public sealed class PennyLedger
{
    public decimal balance = PennyJar.AtFirst;
    public long lastDay;
    public List<StoreOrder> unconfirmed = [];
}

/// <summary>
/// A counter where everything costs play money. The jar on it belongs to the garden and fills a little with each day; what was bought
/// stands in the garden's save before anybody hears of it, so that nothing paid for gets lost. Amounts are in hundreds of pennies, as with
/// other money.
/// </summary>
public sealed class PennyJar : IStoreCounter
{
    public const decimal Most = 20;

    internal const decimal AtFirst = 5;

    private const decimal EachDay = 1;
    private const int Pennies = 100;

    /// <summary>Older games kept one jar for all gardens of a computer.</summary>
    private const string OldFile = "penny_jar.json";

    private readonly Dictionary<string, decimal> prices = [];

    public Action<StoreOrder>? OnPending { get; set; }

    public Action<string, string>? OnFailed { get; set; }

    public Action<string>? OnDeferred { get; set; }

    public Action<string>? OnDisconnected { get; set; }

    /// <summary>What is in the jar today.</summary>
    public decimal Balance
    {
        get
        {
            PennyLedger book = Book;
            long today = ServerTimeSubManager.startOfDayInLA.ToUnixTimeSeconds() / 86400;
            if (today == book.lastDay)
                return book.balance;
            // Nothing comes in at the first look, nor for a day that was noted on a wrong date.
            if (book.lastDay > 0)
                book.balance = Math.Max(book.balance, Math.Min(Most, book.balance + EachDay * (today - book.lastDay)));
            book.lastDay = today;
            return book.balance;
        }
    }

    /// <summary>There is enough in the jar for it.</summary>
    public bool CanPay(string productId) => !prices.TryGetValue(productId, out decimal price) || price <= Balance;

    private static PlayerDataSubManager? Saves => MetaManager.instance?.GetSubManager<PlayerDataSubManager>();

    private static PennyLedger Book => Saves?.GetDbPlayer()?.playerData.metaSave.storeManager.pennyJar ?? new PennyLedger();

    /// <summary>Nobody has half a penny.</summary>
    public static string Format(decimal amount) => new StringParamLoc("Store/PlayMoney", (int)Math.Round(amount * Pennies));

    public Task<IReadOnlyList<TolStoreProduct>> Open(IEnumerable<IapProduct> products)
    {
        TakeInOldJar();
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
        // What could not be written has not happened.
        book.balance += price;
        book.unconfirmed.Remove(order);
        OnDisconnected?.Invoke("the garden can't be saved");
        OnFailed?.Invoke(productId, "PurchasingUnavailable");
    }

    /// <summary>The goods are in the same save as the order, and both go there together.</summary>
    public void Confirm(StoreOrder order)
    {
        if (Book.unconfirmed.Remove(order))
            Saves?.SaveOnNextUpdate();
    }

    /// <summary>In the middle of a change of several steps all is saved with its last one.</summary>
    private static bool TrySave() => Saves is { } saves && (saves.IsSaveLock() || saves.SaveNow());

    private static void TakeInOldJar()
    {
        string file = Path.Combine(DataPath.persistentDataPath, OldFile);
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
