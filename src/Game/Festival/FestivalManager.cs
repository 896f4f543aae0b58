namespace Tolvane.Merrowdale.Model;

/// <summary>The saved state of the current festival.</summary>
public class FestivalManager : EventDataManager<FestivalManager>
{
    private const int GuestCharges = 4;

    public Dictionary<string, int> eventPurchaseCount = [];
    public long lastDailyPurchaseResetAt;
    public Dictionary<string, int> dailyEventPurchaseCount = [];
    public FestSpecialGuestManager specialGuest = new(GuestCharges);
    public FestBearCurrencyManager bearCurrency = new();
    public SkinsManager skinsManager = new();

    public override void ResetToNewEvent(string eventId)
    {
        base.ResetToNewEvent(eventId);
        eventPurchaseCount.Clear();
        dailyEventPurchaseCount.Clear();
        lastDailyPurchaseResetAt = 0;
        (specialGuest, bearCurrency, skinsManager) = (new FestSpecialGuestManager(GuestCharges), new FestBearCurrencyManager(),
            new SkinsManager());
    }

    /// <summary>
    /// Returns how often the player has bought the offer during the festival. Older saves contain only the purchases of the current day;
    /// for them, returns that number.
    /// </summary>
    public int GetPurchaseCount(string offerId) =>
        eventPurchaseCount.TryGetValue(offerId, out int count) ? count : dailyEventPurchaseCount.CountOf(offerId);

    public void IncPurchaseCount(string offerId)
    {
        eventPurchaseCount.AddTo(offerId, 1);
        dailyEventPurchaseCount.AddTo(offerId, 1);
    }
}

/// <summary>
/// The saved state of the festival's special guest. Each game with the guest uses up one charge, and charges refill over time.
/// </summary>
public class FestSpecialGuestManager
{
    public int charges;
    public long chargeCDStartAt;

    /// <summary>
    /// Seconds of play since the guest last left, not since it came. Starts at the maximum, so that the first visit isn't delayed.
    /// </summary>
    public int countSinceLastSummon = int.MaxValue;

    public FestSpecialGuestManager() { }

    public FestSpecialGuestManager(int maxCharges) => charges = maxCharges;
}

/// <summary>The basket in which a bear collects the festival's currency, also while the player is away.</summary>
public class FestBearCurrencyManager
{
    public IdleNum cachedValue;
    public long cdStartAt = -1;
}

/// <summary>The skins that characters wear during an event.</summary>
public class SkinsManager
{
    public Dictionary<string, string> equippedSkins = [];

    public void SetSkin(string unitId, string? skinId)
    {
        if (string.IsNullOrEmpty(skinId))
            equippedSkins.Remove(unitId);
        else
            equippedSkins[unitId] = skinId;
    }

    public string? GetEquippedSkinId(string unitId) => equippedSkins.GetValueOrDefault(unitId);
}
