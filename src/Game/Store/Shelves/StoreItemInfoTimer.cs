using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>An aspect that changes while it is looked at.</summary>
public abstract class TimedStoreItemInfo : StoreItemInfo
{
    private float nextUpdateAt_;

    protected abstract void UpdateSlowly();

    protected override void EachFrame()
    {
        if (Game == null || (nextUpdateAt_ -= Clock.Delta) > 0)
            return;
        nextUpdateAt_ = GlobalRandom.Range(0.15f, 0.35f);
        UpdateSlowly();
    }
}

/// <summary>How long an offer runs. What always stands there has no clock.</summary>
public class StoreItemInfoTimer : TimedStoreItemInfo
{
    public GameObject? timerPanel;
    public UITimer? timer;

    public override void OnInitialize() => UpdateTimer();

    public void OnUpdateFourFPS() => UpdateTimer();

    protected override void UpdateSlowly() => UpdateTimer();

    /// <summary>What is left, or null where nothing ends.</summary>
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

/// <summary>How long until the day ends for which there is only so much of everything, taken or not.</summary>
public class StoreItemInfoTimerVoucher : StoreItemInfoTimer
{
    protected override TimeSpan? GetLeft(TolStoreData store) =>
        DateTimeOffset.FromUnixTimeSeconds(Game!.GetNextDailyPurchaseResetAt()) - ServerTime.Utc is var left && left > TimeSpan.Zero
            ? left
            : null;
}

/// <summary>When an offer that was taken comes back: with the next day, or after its pause.</summary>
public class StoreItemInfoBackIn : StoreItemInfoTimer
{
    protected override TimeSpan? GetLeft(TolStoreData store) =>
        Offer!.GetCDUntil() - ServerTime.Utc is var left && left > TimeSpan.Zero ? left : null;
}
