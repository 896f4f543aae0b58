namespace Tolvane.TolStore;

/// <summary>How a purchase ended.</summary>
public class TolStorePurchaseResult
{
    /// <summary>"PURCHASE_DEFERRED", or the store's reason; none for a success.</summary>
    public string? error;

    /// <summary>The player's side of the store after a success.</summary>
    public StoreManager? postPurchaseStoreManager;

    public TolStorePurchaseResult() { }

    public TolStorePurchaseResult(string error) => this.error = error;

    public TolStorePurchaseResult(StoreManager postPurchaseStoreManager) => this.postPurchaseStoreManager = postPurchaseStoreManager;

    public bool IsError => !string.IsNullOrEmpty(error);
}
