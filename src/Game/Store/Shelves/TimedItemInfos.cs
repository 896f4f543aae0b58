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
    protected virtual TimeSpan? TimeLeft(TolStoreData store) =>
        store.GetOfferSetByOfferId(Offer!.id) is TolSpecialOfferSet running && running.end - ServerTime.Utc is var left && left >= TimeSpan.Zero ? left : null;

    private void UpdateTimer()
    {
        if (Offer == null || Game?.storeManager.tolStoreData is not { } store)
            return;
        TimeSpan? left = TimeLeft(store);
        timerPanel?.SetActive(left != null);
        if (left is { } time)
            timer?.SetTimeSpan(time);
    }
}

/// <summary>When an offer that was taken comes back: with the next day, or after its pause.</summary>
public class StoreItemInfoTimerVoucher : StoreItemInfoTimer
{
    protected override TimeSpan? TimeLeft(TolStoreData store) =>
        Offer!.GetCDUntil() - ServerTime.Utc is var left && left > TimeSpan.Zero ? left : null;
}

public class StoreItemInfoSkipItPass : TimedStoreItemInfo
{
    public GameObject? nextTimerPanel;
    public Label? nextTimer;
    public GameObject? claimsLeftPanel;
    public Label? claimsLeftText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    protected override void UpdateSlowly() => OnUpdateFourFPS();

    private void OnUpdateFourFPS() => this.Hook().Call(Game, GameView, this);
}

/// <summary>What is in a box, and how often; the info button tells more.</summary>
public class StoreItemInfoLootbox : TimedStoreItemInfo
{
    public Label? boxNameText, itemCountText;
    public GameObject? resetTimerPanel;
    public UITimer? resetTimer;
    public UIButton? infoButton;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    protected override void UpdateSlowly() => OnUpdateFourFPS();

    protected override void Activated() => infoButton?.onClick.AddListener(OnInfoButtonClick);

    protected override void Deactivated() => infoButton?.onClick.RemoveListener(OnInfoButtonClick);

    private void OnUpdateFourFPS() => this.Hook().Call(Game, GameView, this);

    private void OnInfoButtonClick() => this.Hook().Call(Game, GameView, this);
}

/// <summary>A parcel for the merge board.</summary>
public class StoreItemInfoMerge : StoreItemInfo
{
    public UIChestInfo? rewardInfo;
    public UIObjectPool? extraRewardPool;
    public UIAnchor? anchorAlert;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        rewardInfo?.Unload();
        extraRewardPool?.ReleaseAll();
        anchorAlert?.Unload();
    }
}
