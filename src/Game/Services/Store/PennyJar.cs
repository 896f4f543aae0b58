using System.Globalization;

namespace Tolvane.TolStore;

/// <summary>
/// A counter where everything costs play money. The jar on it fills a little with each day; what was bought stands in a ledger
/// on the disk before anybody hears of it, so that nothing paid for gets lost. Amounts are in hundreds of pennies, as with other money.
/// </summary>
public sealed class PennyJar : IStoreCounter
{
    public const decimal Most = 20;

    private const decimal AtFirst = 5, EachDay = 1;
    private const int Pennies = 100, NumBackups = 2;

    private sealed class Ledger
    {
        public decimal balance = AtFirst;
        public long lastDay;
        public List<StoreOrder> unconfirmed = [];
    }

    private readonly Dictionary<string, decimal> prices = [];
    private Ledger? ledger;

    public Action<StoreOrder>? OnPending { get; set; }

    public Action<string, string>? OnFailed { get; set; }

    public Action<string>? OnDeferred { get; set; }

    public Action<string>? OnDisconnected { get; set; }

    /// <summary>What is in the jar today.</summary>
    public decimal Balance
    {
        get
        {
            Ledger book = Book();
            long today = ServerTimeSubManager.startOfDayInLA.ToUnixTimeSeconds() / 86400;
            if (today == book.lastDay)
                return book.balance;
            // Nothing comes in at the first look, nor for a day that was noted on a wrong date.
            if (book.lastDay > 0)
                book.balance = Math.Max(book.balance, Math.Min(Most, book.balance + EachDay * (today - book.lastDay)));
            book.lastDay = today;
            // A disk that takes nothing spoils purchases, not prices: the day comes in again at the next start.
            SafeFile.TryWrite(FileName, SerializerUtil.Serialize(book), NumBackups);
            return book.balance;
        }
    }

    /// <summary>There is enough in the jar for it.</summary>
    public bool CanPay(string productId) => !prices.TryGetValue(productId, out decimal price) || price <= Balance;

    private static string FileName => Path.Combine(DataPath.persistentDataPath, "penny_jar.json");

    /// <summary>Nobody has half a penny.</summary>
    public static string Format(decimal amount) => new StringParamLoc("Store/PlayMoney", (int)Math.Round(amount * Pennies));

    public Task<IReadOnlyList<TolStoreProduct>> Open(IEnumerable<IapProduct> products)
    {
        prices.Clear();
        var open = new List<TolStoreProduct>();
        foreach ((IapProduct product, string? id) in products.SelectMany(static p => new[] { (p, p.idAndroid), (p, p.idAndroidA) }))
        {
            if (string.IsNullOrEmpty(id) || !prices.TryAdd(id, (decimal)product.price))
                continue;
            open.Add(new TolStoreProduct
            {
                productIdentifier = id, formattedPrice = Format((decimal)product.price), price = product.price.ToString("0.00", CultureInfo.InvariantCulture), currencyCode = "XTS",
            });
        }
        return Task.FromResult<IReadOnlyList<TolStoreProduct>>(open);
    }

    public void FetchPurchases()
    {
        foreach (StoreOrder order in Book().unconfirmed.ToArray())
            OnPending?.Invoke(order);
    }

    public void Purchase(string productId)
    {
        if (!prices.TryGetValue(productId, out decimal price) || price > Balance)
        {
            OnFailed?.Invoke(productId, prices.ContainsKey(productId) ? "PaymentDeclined" : "ProductUnavailable");
            return;
        }
        var order = new StoreOrder(Guid.NewGuid().ToString("N"), productId);
        Book().balance -= price;
        Book().unconfirmed.Add(order);
        if (TrySave())
            OnPending?.Invoke(order);
        else
            OnFailed?.Invoke(productId, "PurchasingUnavailable");
    }

    public void Confirm(StoreOrder order)
    {
        if (Book().unconfirmed.Remove(order))
            TrySave();
    }

    /// <summary>What could not be written has not happened: the book is read again when the counter opens anew.</summary>
    private bool TrySave()
    {
        try
        {
            Save();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            ledger = null;
            OnDisconnected?.Invoke(e.Message);
            return false;
        }
    }

    private Ledger Book() => ledger ??= SafeFile.Read(FileName, static content => (Ledger?)SerializerUtil.Deserialize(typeof(Ledger), content), out _) ?? new Ledger();

    private void Save() => SafeFile.Write(FileName, SerializerUtil.Serialize(Book()), NumBackups);
}
