using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class for aspects of an offer that change over time.</summary>
public abstract class TimedStoreItemInfo : StoreItemInfo
{
    private Ticker tickFourFPS = Ticker.FourFPS;

    protected abstract void UpdateSlowly();

    protected override void EachFrame()
    {
        if (Game != null && tickFourFPS.Advance(Clock.Delta, out _))
            UpdateSlowly();
    }
}

/// <summary>Shows how long the offer still runs. Permanent offers have no timer.</summary>
public class StoreItemInfoTimer : TimedStoreItemInfo
{
    public GameObject? timerPanel;
    public UITimer? timer;

    public override void OnInitialize() => UpdateTimer();

    public void OnUpdateFourFPS() => UpdateTimer();

    protected override void UpdateSlowly() => UpdateTimer();

    /// <summary>Returns the time left, or null if there is no limit.</summary>
    protected virtual TimeSpan? GetLeft(TolStoreData store) =>
        store.GetOfferSetByOfferId(Offer!.id) is TolSpecialOfferSet running && running.end - ServerTime.Utc is var left
            && left >= TimeSpan.Zero ? left : null;

    private void UpdateTimer()
    {
        if (Offer == null || Game?.storeManager.tolStoreData is not { } store)
            return;
        TimeSpan? left = GetLeft(store);
        timerPanel?.SetActive(left != null);
        if (left is { } time)
            timer?.SetTimeSpan(time);
    }
}

/// <summary>Shows the time until the daily purchase limits of all offers are reset. Not used by the shipped templates.</summary>
public class StoreItemInfoTimerVoucher : StoreItemInfoTimer
{
    protected override TimeSpan? GetLeft(TolStoreData store) =>
        DateTimeOffset.FromUnixTimeSeconds(Game!.GetNextDailyPurchaseResetAt()) - ServerTime.Utc is var left && left > TimeSpan.Zero
            ? left
            : null;
}

/// <summary>Shows when the player can buy an offer again: the next day, or after its cooldown.</summary>
public class StoreItemInfoBackIn : StoreItemInfoTimer
{
    protected override TimeSpan? GetLeft(TolStoreData store) =>
        Offer!.GetCDUntil() - ServerTime.Utc is var left && left > TimeSpan.Zero ? left : null;
}
