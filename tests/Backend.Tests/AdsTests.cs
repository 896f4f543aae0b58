/*
 * Drives the game's ad service with simulated networks and checks the answers that callers of
 * ShowAd get. The constructor replaces the static factory TolAdsSubManager.Networks before a game
 * starts, so the service creates Network objects that the tests can reach. Ask requests an ad and
 * returns its listener, through which a test plays the network's part by reporting a reward, a
 * cancellation or a failure. Time passes only through the frames a test runs, and the answers
 * collect in one list in order of arrival.
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests;

/// <summary>The game's ad requests, answered by simulated ad networks.</summary>
public sealed class AdsTests : IDisposable
{
    private sealed class Network(string id) : IAdNetwork
    {
        internal readonly string Id = id;
        internal readonly Dictionary<AdFormat, IAdListener> Loaded = [];
        internal IAdListener? Shown;
        internal int Loads;
        internal bool IsEmpty;

        public void Initialize(AdAudience audience, Action onInitialized) => onInitialized();

        public void SetDoNotSell(bool isDoNotSell) { }

        public void Load(AdFormat format, IAdListener listener)
        {
            Loads++;
            // Either answer comes at once, inside the call, so no frames are needed for loading
            // itself.
            if (IsEmpty)
                listener.OnAdLoadFailed(new AdError(204, "no fill"));
            else
                (Loaded[format] = listener).OnAdLoaded(default);
        }

        public bool IsReady(AdFormat format) => Loaded.ContainsKey(format);

        /// <summary>
        /// Moves the listener from Loaded to Shown. The shown ad thereby stops being ready, so each
        /// load serves one display.
        /// </summary>
        public void Show(AdFormat format) => Loaded.Remove(format, out Shown);

        public void Hide(AdFormat format) { }

        public void Release(AdFormat format) => Loaded.Remove(format);
    }

    private readonly GameRun game = new();
    private readonly Func<string, IAdNetwork> usual = TolAdsSubManager.Networks;
    private readonly List<Network> networks = [];
    private readonly List<AdViewState> answers = [];

    public AdsTests() => TolAdsSubManager.Networks = id =>
    {
        networks.Add(new Network(id));
        return networks[^1];
    };

    public void Dispose()
    {
        // The factory is static, so later tests would otherwise get this test's networks.
        TolAdsSubManager.Networks = usual;
        game.Dispose();
    }

    private static TolAdsSubManager Ads => TolAdsSubManager.instance!;

    private static void Pass(int frames)
    {
        for (int i = 0; i < frames; i++)
            Lantern.FrameLoop.Run(0.05f);
    }

    private void Start(int age)
    {
        game.Begin();
        TolConsentManager.DeclareAge(age);
        game.Until(() => GameRun.IsStarted && Ads.IsInit());
    }

    /// <summary>Requests an ad and returns the listener of the ad that is shown.</summary>
    private IAdListener Ask()
    {
        game.Until(() => Ads.IsReady(false));
        // Clears the ads of earlier requests, or the search below could return an old listener.
        networks.ForEach(static n => n.Shown = null);
        Ads.ShowAd("Test", answers.Add);
        game.Until(() => networks.Exists(static n => n.Shown != null));
        return networks.Find(static n => n.Shown != null)!.Shown!;
    }

    [Theory]
    [InlineData(30, "AppLovin")]
    [InlineData(9, "AdMob")]
    public void Each_ad_request_is_answered_once_with_success_or_failure(int age, string network)
    {
        Start(age);
        IAdListener ad = Ask();
        Assert.Equal([network], networks.Where(static n => n.Loads > 0).Select(static n => n.Id));

        ad.OnRewardGranted(default);
        // Closing the ad after its reward must not add a second answer.
        ad.OnAdCancelled(default);
        Pass(10);
        Assert.Equal([AdViewState.Success], answers);

        Ask().OnAdFailedToDisplay(default);
        Pass(10);
        Assert.Equal([AdViewState.Success, AdViewState.Failed], answers);

        // An ad that is closed early counts as failed, unless the network grants the reward shortly afterwards. Only long ads (type 1) can
        // be closed early, so make the next ads long.
        AdsManager kinds = game.Save.playerData.metaSave.adsManager;
        (kinds.adTypeSet, kinds.adTypeIndex, kinds.numRI, kinds.riCDUnix) = ([1, 1, 1], 0, 0, ServerTime.Unix);
        // The failure is only answered after a wait, which the frames below let pass.
        Ask().OnAdCancelled(default);
        Pass(10);
        ad = Ask();
        ad.OnAdCancelled(default);
        // The reward arrives before any frame has run, so it turns the pending failure into a
        // success.
        ad.OnRewardGranted(default);
        Pass(10);
        Assert.Equal([AdViewState.Success, AdViewState.Failed, AdViewState.Failed, AdViewState.Success], answers);
    }

    [Fact]
    public void An_ad_network_without_ads_is_requested_less_and_less_often()
    {
        Start(9);
        Network network = networks.Find(static n => n.Id == "AdMob")!;
        game.Until(() => Ads.IsReady(false));
        (network.IsEmpty, network.Loads) = (true, 0);
        // Drops the ad that was already loaded. ShowAd then finds none and has to answer
        // Unavailable.
        network.Release(AdFormat.Rewarded);
        Ads.ShowAd("Test", answers.Add);
        Pass(2);
        Assert.Equal([AdViewState.Unavailable], answers);
        // The pause between two attempts to load an ad doubles: they follow after 0, 2, 6 and 14 s.
        Pass((int)(13 / 0.05));
        // After about 13 s, the attempts at 0, 2 and 6 s have been made. Two more seconds pass the
        // one at 14 s.
        Assert.Equal(3, network.Loads);
        Pass((int)(2 / 0.05));
        Assert.Equal(4, network.Loads);
    }
}
