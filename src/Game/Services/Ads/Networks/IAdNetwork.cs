namespace Tolvane.Ads;

/// <summary>What kind of place an ad is shown in.</summary>
public enum AdFormat { Banner, RewardedInterstitial, Rewarded }

/// <summary>What a network tells of an ad.</summary>
public readonly record struct AdInfo(string Network, AdFormat Format, string AdUnit, string CreativeId, double Revenue);

public readonly record struct AdError(int Code, string Message);

/// <summary>Whom a network serves, and what it may know of them.</summary>
public readonly record struct AdAudience(string? UserId = null, bool IsForChildren = false, string? MaxContentRating = null,
    bool IsPersonalised = true);

/// <summary>Hears how it goes with the ads of one format.</summary>
public interface IAdListener
{
    void OnAdLoaded(AdInfo ad);

    void OnAdLoadFailed(AdError error);

    void OnAdDisplayed(AdInfo ad);

    void OnAdFailedToDisplay(AdError error);

    void OnRewardGranted(AdInfo ad);

    void OnRevenuePaid(AdInfo ad);

    /// <summary>The ad has left the screen, with its reward earned or without.</summary>
    void OnAdCancelled(AdInfo ad);
}

/// <summary>Where ads come from: a network, or what stands in for it. It holds one ad of each format at a time.</summary>
public interface IAdNetwork
{
    void Initialize(AdAudience audience, Action onInitialized);

    void SetDoNotSell(bool isDoNotSell);

    /// <summary>Fetches an ad; the listener hears of it from then on.</summary>
    void Load(AdFormat format, IAdListener listener);

    bool IsReady(AdFormat format);

    void Show(AdFormat format);

    /// <summary>Takes a banner off the screen, but keeps it.</summary>
    void Hide(AdFormat format);

    void Release(AdFormat format);
}
