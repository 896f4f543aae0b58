namespace Tolvane.Ads;

/// <summary>Posters of the house's own. When they hang, and which, is up to the rules.</summary>
public class TolAdsCrossPromoSubWorker : TolAdsSubWorker
{
    public const string NETWORK_ID = "CrossPromo";

    /// <summary>Whoever waits for the present poster; kept by the rules.</summary>
    public Action? doneCallback;

    public override string GetNetworkId() => NETWORK_ID;

    public override bool IsAdReady() => this.Hook().Ask(false, this);

    public override bool IsInterAdReady() => IsAdReady();

    public override void ShowAd(string adViewContext, Action<AdViewState> doneCallback) =>
        ShowAdWithMode(adViewContext, () => doneCallback(AdViewState.Success));

    public void ShowAdWithMode(string adViewContext, Action doneCallback) => this.Hook().Call(this, adViewContext, doneCallback);

    public override void OnUpdate()
    {
        this.Hook().Call(this);
        base.OnUpdate();
    }

    public void OnShowedOtherAd() => this.Hook().Call(this);
}
