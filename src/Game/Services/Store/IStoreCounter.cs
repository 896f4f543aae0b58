namespace Tolvane.TolStore;

/// <summary>A purchase that was paid for. It comes again with every start until it is confirmed.</summary>
public sealed record StoreOrder(string TransactionId, string ProductId);

/// <summary>Where products are paid for: the platform's store, or what stands in for it.</summary>
public interface IStoreCounter
{
    /// <summary>A paid order waits for its goods.</summary>
    Action<StoreOrder>? OnPending { get; set; }

    /// <summary>A purchase came to nothing, for a reason of the store's list.</summary>
    Action<string, string>? OnFailed { get; set; }

    /// <summary>Somebody else has to agree first; the order comes later.</summary>
    Action<string>? OnDeferred { get; set; }

    /// <summary>The store can't be reached any more; it has to be opened again.</summary>
    Action<string>? OnDisconnected { get; set; }

    /// <summary>Opens the store and answers what can be bought. Fails with an IOException when the store can't be reached.</summary>
    Task<IReadOnlyList<TolStoreProduct>> Open(IEnumerable<IapProduct> products);

    /// <summary>Has unconfirmed orders delivered again.</summary>
    void FetchPurchases();

    void Purchase(string productId);

    /// <summary>The goods are in the player's hands, and saved there.</summary>
    void Confirm(StoreOrder order);
}
