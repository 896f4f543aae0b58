namespace Tolvane.Merrowdale.Model;

/// <summary>The saved state of the merge event: a board of items, orders to fill, and energy that comes back over time.</summary>
public class MergeEventManager : EventDataManager<MergeEventManager>
{
    public const int MAX_ENERGY = 100, ENERGY_CD_SEC = 120;

    public uint itemUUID;
    public uint orderId;
    public Dictionary<string, int> mergePurchaseCount = [];
    public MergeBoard board = new();
    public MergeOrders orders = new();
    public HashSet<string> discoveredItemIds = [];
    public Dictionary<string, int> seriesEvoTimes = [];

    /// <summary>IDs of the items that wait for a free cell, in this order.</summary>
    public List<string> queuedItems = [];

    /// <summary>Unix time at which the next point of energy began to recharge; -1 when energy is full.</summary>
    public long energyCdStartAt;

    public MergeBubbleData bubbles = new();
    public MergeContextAdViewData contextAdViewData = new();
    public TolAnalyticsStatsTracker statsTracker = new();
    public long updatedAt;

    public GameEvent<ModelEventMergeEnergyChangedData> ModelEventMergeEnergy;
    public GameEvent<ModelEventMergeQueueUpdatedData> ModelEventMergeQueueUpdated;

    /// <summary>
    /// Clears the event's state. The recharge of energy then seems to have begun in 1970 (Unix time 0), so the next call of
    /// <see cref="RefreshEnergy"/> refills it completely.
    /// </summary>
    public override void ResetToNewEvent(string eventId)
    {
        base.ResetToNewEvent(eventId);
        itemUUID = orderId = 0;
        mergePurchaseCount.Clear();
        board.Reset();
        orders.Reset();
        discoveredItemIds.Clear();
        seriesEvoTimes.Clear();
        queuedItems.Clear();
        energyCdStartAt = updatedAt = 0;
        bubbles.Reset();
        statsTracker.Reset();
    }

    public int GetEnergy()
    {
        RefreshEnergy();
        return StoredEnergy;
    }

    public int GetMaxEnergy() => MAX_ENERGY;

    public long GetSecTillMaxEnergy() => Math.Max(0, MAX_ENERGY - GetEnergy()) * (long)ENERGY_CD_SEC;

    public long GetNextEnergyRechargeAt() => energyCdStartAt + ENERGY_CD_SEC;

    /// <summary>Adds the energy that has recharged since the last call. Adds none if the clock was turned back.</summary>
    public void RefreshEnergy()
    {
        int old = StoredEnergy;
        if (old >= MAX_ENERGY)
            return;
        long now = ServerTime.Unix;
        energyCdStartAt = Math.Min(energyCdStartAt, now);
        long gained = (now - energyCdStartAt) / ENERGY_CD_SEC;
        if (gained == 0)
            return;
        bool isFull = old + gained >= MAX_ENERGY;
        energyCdStartAt = isFull ? -1 : energyCdStartAt + gained * ENERGY_CD_SEC;
        SetEnergy(old, isFull ? MAX_ENERGY : (int)(old + gained));
    }

    /// <summary>Changes the energy by <paramref name="delta"/>, but never to less than 0. Purchased energy may exceed the limit.</summary>
    public void ModifyEnergy(int delta)
    {
        int old = GetEnergy(), now = Math.Max(0, old + delta);
        if (old >= MAX_ENERGY && now < MAX_ENERGY)
            energyCdStartAt = ServerTime.Unix;
        SetEnergy(old, now);
    }

    public void QueueAddItem(string itemId)
    {
        if (itemId == null)
            throw new ArgumentNullException(nameof(itemId), "[MergeEventManager].QueueAddItem cannot queue null item!");
        if (MBItemTemplate.GetById(itemId) == null)
            throw new ArgumentException("[MergeEventManager].QueueAddItem is not an MBItemTemplate: " + itemId);
        queuedItems.Add(itemId);
        ReportQueue();
    }

    public string? PeekFirstItem() => queuedItems.Count > 0 ? queuedItems[0] : null;

    public string? QueuePopFirstItem()
    {
        string? first = PeekFirstItem();
        if (first != null)
            queuedItems.RemoveAt(0);
        ReportQueue();
        return first;
    }

    /// <summary>
    /// Returns the highest item of a series that the player has, or could get by merging the items on the board and in the queue.
    /// </summary>
    public string? GetHighestTierItemOnBoardOrQueueFromSeries(MBItemSeriesTemplate series)
    {
        Span<int> counts = stackalloc int[series.mbItemIds.Length];
        foreach (string itemId in board.GetAll().Select(static i => i.templateId).Concat(queuedItems))
            if (series.GetItemIndex(itemId) is >= 0 and var tier)
                counts[tier]++;
        int highest = -1;
        for (int tier = 0; tier < counts.Length; tier++)
        {
            if (counts[tier] > 0)
                highest = tier;
            if (tier + 1 < counts.Length)
                counts[tier + 1] += counts[tier] / 2;
        }
        return highest < 0 ? null : series.mbItemIds[highest];
    }

    public int GetEvoSeriesUseTimes(string seriesId) => seriesEvoTimes.CountOf(seriesId);

    public void IncEvoSeriesUseTimes(string seriesId) => seriesEvoTimes.AddTo(seriesId, 1);

    public int GetMergeEventPurchaseCount(string offerId) => mergePurchaseCount.CountOf(offerId);

    public void IncMergeEventPurchaseCount(string offerId) => mergePurchaseCount.AddTo(offerId, 1);

    public bool IsSeen(string itemTemplateId) => discoveredItemIds.Contains(itemTemplateId);

    public void SetAsSeen(string itemTemplateId) => discoveredItemIds.Add(itemTemplateId);

    private int StoredEnergy => IdleNumUtil.RoundToInt(resourceManager.Get(SpecType.MergeEnergy));

    private void SetEnergy(int old, int energy)
    {
        resourceManager.Modify(SpecType.MergeEnergy, energy - old);
        if (!ModelEventMergeEnergy.IsEmpty)
            ModelEventMergeEnergy.Invoke(EventDataPool.instance.GetModelEventEnergyChangedData(old, energy, energyCdStartAt));
    }

    private void ReportQueue()
    {
        if (!ModelEventMergeQueueUpdated.IsEmpty)
            ModelEventMergeQueueUpdated.Invoke(EventDataPool.instance.GetModelEventMergeQueueUpdatedData());
    }
}

/// <summary>
/// Counts the recent bubbles with items for sale, so that the rules can keep them rare. The count restarts after eight hours.
/// </summary>
public class MergeBubbleData
{
    private const long ResetSeconds = 28800;

    public long lastResetAt;
    public int bubblesSinceReset;
    public int mergesSinceLastBubble;

    public void OnSpawnBubble()
    {
        RefreshCounts();
        bubblesSinceReset++;
        mergesSinceLastBubble = 0;
    }

    public void OnMergeItem()
    {
        RefreshCounts();
        mergesSinceLastBubble++;
    }

    public int GetBubblesSinceReset()
    {
        RefreshCounts();
        return bubblesSinceReset;
    }

    public int GetMergesSinceLastBubble()
    {
        RefreshCounts();
        return mergesSinceLastBubble;
    }

    public void Reset() => (lastResetAt, bubblesSinceReset, mergesSinceLastBubble) = (0, 0, 0);

    private void RefreshCounts()
    {
        long now = ServerTime.Unix;
        // If the clock was ahead and has been corrected, the last reset lies in the future: reset again.
        if (now - lastResetAt >= ResetSeconds || lastResetAt > now)
            (lastResetAt, bubblesSinceReset) = (now, 0);
    }
}

public class MergeContextAdViewData
{
    public long lastChargeUsedAt;
    public int charges;
}
