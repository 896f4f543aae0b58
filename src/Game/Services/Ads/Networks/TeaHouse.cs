namespace Tolvane.Ads;

/// <summary>
/// Replaces an ad network. Instead of ads it shows the game's own breaks: a cup of tea, a quick sip, or village news at the bottom of the
/// screen. They are always ready, earn nothing and send no data.
/// </summary>
public sealed class TeaHouse(string networkId) : IAdNetwork
{
    private readonly Dictionary<AdFormat, IAdListener> served = [];

    public void Initialize(AdAudience audience, Action onInitialized) => onInitialized();

    /// <summary>Does nothing: no data is collected.</summary>
    public void SetDoNotSell(bool isDoNotSell) { }

    public void Load(AdFormat format, IAdListener listener)
    {
        served[format] = listener;
        listener.OnAdLoaded(Info(format));
    }

    public bool IsReady(AdFormat format) => served.ContainsKey(format);

    public void Show(AdFormat format)
    {
        IAdListener listener = served[format];
        if (format == AdFormat.Banner)
        {
            ShowNews(true);
            return;
        }
        served.Remove(format);
        if (Pour(format == AdFormat.RewardedInterstitial, Finish))
            listener.OnAdDisplayed(Info(format));
        else
            listener.OnAdFailedToDisplay(new AdError(0, "there is no table to serve it at"));

        void Finish(bool isEnjoyed)
        {
            if (isEnjoyed)
                listener.OnRewardGranted(Info(format));
            listener.OnRevenuePaid(Info(format));
            listener.OnAdCancelled(Info(format));
        }
    }

    public void Hide(AdFormat format) => ShowNews(false);

    public void Release(AdFormat format)
    {
        if (served.Remove(format) && format == AdFormat.Banner)
            ShowNews(false);
    }

    /// <summary>Shows a break; the callback tells whether the player stayed to the end. Returns false if it can't be shown.</summary>
    private bool Pour(bool isQuick, Action<bool> onEnded) => this.Hook().Ask(false, isQuick, onEnded);

    private void ShowNews(bool isShown) => this.Hook().Call(isShown);

    private AdInfo Info(AdFormat format) => new(networkId, format, "TeaHouse" + format, "", Revenue: 0);
}
