namespace Tolvane.Ads;

/// <summary>The ad formats: a banner, and full-screen ads with a reward (short and long).</summary>
public enum AdFormat { Banner, RewardedInterstitial, Rewarded }

/// <summary>What a network reports about an ad.</summary>
public readonly record struct AdInfo(string Network, AdFormat Format, string AdUnit, string CreativeId, double Revenue);

public readonly record struct AdError(int Code, string Message);

/// <summary>Which ads a network may show, and what it may know about the player.</summary>
public readonly record struct AdAudience(string? UserId = null, bool IsForChildren = false, string? MaxContentRating = null,
    bool IsPersonalised = true);

/// <summary>Receives the events of one ad format.</summary>
public interface IAdListener
{
    void OnAdLoaded(AdInfo ad);

    void OnAdLoadFailed(AdError error);

    void OnAdDisplayed(AdInfo ad);

    void OnAdFailedToDisplay(AdError error);

    void OnRewardGranted(AdInfo ad);

    void OnRevenuePaid(AdInfo ad);

    /// <summary>Called whenever an ad closes, even if it was watched to the end and the reward was granted.</summary>
    void OnAdCancelled(AdInfo ad);
}

/// <summary>
/// An ad network, or <see cref="TeaHouse"/>, which shows the game's own breaks instead of ads. Holds one loaded ad per format.
/// </summary>
public interface IAdNetwork
{
    void Initialize(AdAudience audience, Action onInitialized);

    void SetDoNotSell(bool isDoNotSell);

    /// <summary>Loads an ad. The listener receives all events of this format from now on.</summary>
    void Load(AdFormat format, IAdListener listener);

    bool IsReady(AdFormat format);

    void Show(AdFormat format);

    /// <summary>Hides a banner but keeps it loaded.</summary>
    void Hide(AdFormat format);

    void Release(AdFormat format);
}
