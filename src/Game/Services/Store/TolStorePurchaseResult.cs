namespace Tolvane.TolStore;

public class TolStorePurchaseResult
{
    /// <summary>The error: "PURCHASE_DEFERRED" or the store's reason; null on success.</summary>
    public string? error;

    /// <summary>The player's store data after a successful purchase.</summary>
    public StoreManager? postPurchaseStoreManager;

    public TolStorePurchaseResult() { }

    public TolStorePurchaseResult(string error) => this.error = error;

    public TolStorePurchaseResult(StoreManager postPurchaseStoreManager) => this.postPurchaseStoreManager = postPurchaseStoreManager;

    public bool IsError => !string.IsNullOrEmpty(error);
}
