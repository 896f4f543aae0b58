namespace Tolvane.Ads;

/// <summary>Posters that advertise other places in the game. The logic module decides which poster is shown, and when.</summary>
public class TolAdsCrossPromoSubWorker : TolAdsSubWorker
{
    public const string NETWORK_ID = "CrossPromo";

    /// <summary>The callback for the poster that is being shown. Set by the logic module.</summary>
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
