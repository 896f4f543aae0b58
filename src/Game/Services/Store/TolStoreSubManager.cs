using Lantern;

namespace Tolvane.TolStore;

/// <summary>
/// Sells products. A paid order is first delivered to its callback, then saved, and only then confirmed. The save keeps the transaction ID,
/// so that after a crash at any point the goods are delivered exactly once.
/// </summary>
public class TolStoreSubManager : MetaSubManager
{
    private const int KeptTransactions = 50;
    private const double LongestPause = 30, PauseAfterFailedSave = 5;

    private readonly Dictionary<string, Action<TolStorePurchaseResult>> m_purchaseCallbacks = [];
    private readonly List<StoreOrder> m_pendingOrders = [], m_awaitingRestore = [];
    private Dictionary<string, TolStoreProduct> fetchedProducts = [];
    private int m_storeInitFails;
    private double m_nextInitTime, m_nextDelivery;

    public static TolStoreSubManager? instance => MetaManager.instance?.GetSubManager<TolStoreSubManager>();

    /// <summary>The payment provider of this build.</summary>
    public IPaymentProvider Payments { get; init; } = new PennyJar();

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => Clock.RealTime >= m_nextInitTime && base.IsReadyToInit(root, db);

    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        NumApiCallsInc("Init");
        root.StartRoutine(OpenCounter(root, db));
    }

    public override void OnUpdate(MetaManager root, dbPlayer? db)
    {
        // Orders wait while the game can't be saved, because they must be saved before they are confirmed.
        if (IsInit() && m_pendingOrders.Count > 0 && Clock.RealTime >= m_nextDelivery && db != null && !HasOngoingApi()
            && !root.GetSubManager<PlayerDataSubManager>()!.IsSaveLock())
        {
            StoreOrder order = m_pendingOrders[0];
            m_pendingOrders.RemoveAt(0);
            Complete(root, db.playerData.metaSave.storeManager, order);
        }
        base.OnUpdate(root, db);
    }

    /// <summary>Starts a purchase. Always calls back, even if the purchase can't start.</summary>
    public void Purchase(string iapProductId, Action<TolStorePurchaseResult>? doneCallback)
    {
        Await(iapProductId, doneCallback);
        if (!IsInit() || !IsAvailable(iapProductId))
        {
            OnFailed(iapProductId, IsInit() ? "ProductUnavailable" : "StoreNotConnected");
            return;
        }
        MetaManager.instance?.ShowPleaseWaitCanvas(WaitId(iapProductId));
        Payments.Purchase(iapProductId);
    }

    public TolStoreProduct? GetProductPricing(string? productId) => productId == null ? null : fetchedProducts.GetValueOrDefault(productId);

    public static string? GetFirstProductIdFromOrder(StoreOrder? order) => order?.ProductId;

    public bool IsAvailable(string? productId) => GetProductPricing(productId) != null;

    /// <summary>
    /// Returns the oldest order that was paid but not delivered, because the game ended in between; null if there is none.
    /// </summary>
    public StoreOrder? GetPurchaseAwaitingRestore() => m_awaitingRestore.FirstOrDefault();

    /// <summary>
    /// Delivers the order returned by <see cref="GetPurchaseAwaitingRestore"/> to the callback. If that order is for another product, the
    /// callback gets an error.
    /// </summary>
    public void BeginPurchaseRestoreProcess(string productId, Action<TolStorePurchaseResult> doneCallback)
    {
        if (GetPurchaseAwaitingRestore() is not { } order || order.ProductId != productId)
        {
            doneCallback(new TolStorePurchaseResult("PurchaseMissing"));
            return;
        }
        m_awaitingRestore.RemoveAt(0);
        Await(productId, doneCallback);
        m_pendingOrders.Add(order);
    }

    private System.Collections.IEnumerator OpenCounter(MetaManager root, dbPlayer? db)
    {
        (Payments.OnPending, Payments.OnFailed, Payments.OnDeferred, Payments.OnDisconnected) = (OnPending, OnFailed, OnDeferred,
            OnDisconnected);
        Task<IReadOnlyList<TolStoreProduct>> opening = Payments.Open(TolStoreTemplate.GetTemplate()?.GetAllIAPProducts() ?? []);
        while (!opening.IsCompleted)
            yield return null;
        NumApiCallsDec("Init");
        if (opening.IsFaulted)
        {
            OnDisconnected(opening.Exception.InnerException!.Message);
            yield break;
        }
        m_storeInitFails = 0;
        fetchedProducts = opening.Result.ToDictionary(static p => p.productIdentifier);
        Payments.FetchPurchases();
        base.OnInit(root, db);
    }

    /// <summary>Delivers, saves and confirms an order. If saving fails, it is tried again later.</summary>
    private void Complete(MetaManager root, StoreManager store, StoreOrder order)
    {
        if (!store.grantedTransactionIds.Contains(order.TransactionId))
        {
            if (!m_purchaseCallbacks.ContainsKey(order.ProductId))
            {
                root.HidePleaseWaitCanvas(WaitId(order.ProductId));
                m_awaitingRestore.Add(order);
                return;
            }
            // If the callback throws, the order stays unconfirmed and is delivered again at the next start.
            Answer(order.ProductId, new TolStorePurchaseResult(store));
            store.grantedTransactionIds.Add(order.TransactionId);
            if (store.grantedTransactionIds.Count > KeptTransactions)
                store.grantedTransactionIds.RemoveAt(0);
            TolAnalyticsSubManager.LogPurchase(order, GetProductPricing(order.ProductId), isFirst: store.grantedTransactionIds.Count == 1);
        }
        if (root.GetSubManager<PlayerDataSubManager>()!.SaveNow())
        {
            Payments.Confirm(order);
            return;
        }
        m_pendingOrders.Add(order);
        m_nextDelivery = Clock.RealTime + PauseAfterFailedSave;
    }

    private void OnPending(StoreOrder order)
    {
        if (!m_pendingOrders.Concat(m_awaitingRestore).Any(o => o.TransactionId == order.TransactionId))
            m_pendingOrders.Add(order);
    }

    /// <summary>
    /// Schedules a new connection to the store, after a pause that grows with each failure. The known prices are kept until then.
    /// </summary>
    private void OnDisconnected(string reason)
    {
        TolDebug.LogError("[TolStoreSubManager].OnStoreDisconnected", reason);
        m_storeInitFails++;
        m_nextInitTime = Clock.RealTime + Math.Min(m_storeInitFails * m_storeInitFails, LongestPause);
        SetDirty();
    }

    private void OnDeferred(string productId)
    {
        if (Answer(productId, new TolStorePurchaseResult("PURCHASE_DEFERRED")))
            new SystemDialog
            {
                Title = "Account/PurchaseDeferredTitle",
                Content = "Account/PurchaseDeferredDesc",
                Accept = "Word/Ok",
                IsCritical = false
            }.Show();
    }

    private void OnFailed(string productId, string reason)
    {
        TolDebug.Log($"OnPurchaseFailed: FAIL. Product: '{productId}', PurchaseFailureReason: {reason}");
        Answer(productId, new TolStorePurchaseResult(reason));
        if (reason != "UserCancelled")
            new SystemDialog
            {
                Title = "Error/PurchaseFailed",
                Content = reason == "PaymentDeclined" ? "Error/PennyJarLow" : "Error/PurchaseFailedDes",
                Accept = "Word/Ok"
            }.Show();
    }

    private void Await(string productId, Action<TolStorePurchaseResult>? callback)
    {
        if (callback != null)
            m_purchaseCallbacks[productId] = m_purchaseCallbacks.GetValueOrDefault(productId) + callback;
    }

    /// <summary>
    /// Passes the result to all callbacks of a product, once. They are removed first, because a callback may start another purchase.
    /// </summary>
    private bool Answer(string productId, TolStorePurchaseResult result)
    {
        MetaManager.instance?.HidePleaseWaitCanvas(WaitId(productId));
        if (!m_purchaseCallbacks.Remove(productId, out Action<TolStorePurchaseResult>? waiting))
            return false;
        waiting(result);
        return true;
    }

    private static string WaitId(string productId) => "IAP_PURCHASING_" + productId;
}
