namespace Tolvane.TolStore;

/// <summary>A paid purchase. It is delivered again at every start until it is confirmed.</summary>
public sealed record StoreOrder(string TransactionId, string ProductId);

/// <summary>Sells products: the platform's store, or <see cref="PennyJar"/>, which takes play money.</summary>
public interface IPaymentProvider
{
    /// <summary>Called when an order has been paid and its goods are to be delivered.</summary>
    Action<StoreOrder>? OnPending { get; set; }

    /// <summary>Called with product and reason when a purchase has failed.</summary>
    Action<string, string>? OnFailed { get; set; }

    /// <summary>
    /// Called with the product when a purchase needs someone else's approval, such as a parent's. OnPending follows once it is approved.
    /// </summary>
    Action<string>? OnDeferred { get; set; }

    /// <summary>Called with the reason when the store becomes unavailable. Call <see cref="Open"/> to connect again.</summary>
    Action<string>? OnDisconnected { get; set; }

    /// <summary>Connects to the store and returns the available products. The task fails if the store can't be reached.</summary>
    Task<IReadOnlyList<TolStoreProduct>> Open(IEnumerable<IapProduct> products);

    /// <summary>Delivers unconfirmed orders again.</summary>
    void FetchPurchases();

    void Purchase(string productId);

    /// <summary>Completes an order. Call this only once its goods are in the save on disk.</summary>
    void Confirm(StoreOrder order);
}
