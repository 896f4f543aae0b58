namespace Tolvane.Ads;

/// <summary>
/// Stands in for a network. What it serves are breaks of the game's own: a cup of tea, a quick sip, or a line of village news at
/// the foot of the screen. They are always ready, earn nothing and tell nobody.
/// </summary>
public sealed class TeaHouse(string networkId) : IAdNetwork
{
    private readonly Dictionary<AdFormat, IAdListener> served = [];

    public void Initialize(AdAudience audience, Action onInitialized) => onInitialized();

    /// <summary>It knows nothing that it could sell.</summary>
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

    /// <summary>Puts a break on the screen, whose end tells whether it was enjoyed; false where there is none to put it on.</summary>
    private bool Pour(bool isQuick, Action<bool> onEnded) => this.Hook().Ask(false, isQuick, onEnded);

    private void ShowNews(bool isShown) => this.Hook().Call(isShown);

    private AdInfo Info(AdFormat format) => new(networkId, format, "TeaHouse" + format, "", Revenue: 0);
}
