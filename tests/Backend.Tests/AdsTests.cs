using Tolvane;
using Tolvane.Merrowdale.AI;

namespace Merrowdale.Tests;

public sealed class AdsTests : IDisposable
{
    private readonly GameRun game = new();
    private Action<AdViewState>? card;

    public void Dispose()
    {
        TolAdsSubManager.Presenter = null;
        game.Dispose();
    }

    /// <summary>What the card does, and what the request hears: exactly one answer each time, for both networks.</summary>
    [Theory]
    [InlineData(30, "AppLovin")]
    [InlineData(9, "AdMob")]
    public void Every_request_is_answered_once(int age, string network)
    {
        game.Start();
        TolConsentManager.DeclareAge(age);
        TolAdsSubManager ads = TolAdsSubManager.instance!;
        var answers = new List<AdViewState>();
        ads.ShowAd("Test", answers.Add);
        Assert.Equal([AdViewState.Unavailable], answers);

        TolAdsSubManager.Presenter = (_, done) => card = done;
        game.Until(() => ads.IsInit() && ads.IsReady());
        Assert.Equal(network, ads.GetSubWorkers().Single(static w => w.IsAdReady()).GetNetworkId());
        ads.ShowAd("Test", answers.Add);
        ads.ShowAd("Test", answers.Add);
        Assert.Equal(AdViewState.Unavailable, answers[^1]);
        Action<AdViewState> first = card!;
        first(AdViewState.Success);
        first(AdViewState.Success);
        Assert.Equal([AdViewState.Unavailable, AdViewState.Unavailable, AdViewState.Success], answers);

        game.Until(ads.IsReady);
        ads.ShowAd("Test", answers.Add);
        first(AdViewState.Success);
        card!(AdViewState.Failed);
        Assert.Equal(AdViewState.Failed, answers[3]);
        Assert.Equal(4, answers.Count);
    }
}
