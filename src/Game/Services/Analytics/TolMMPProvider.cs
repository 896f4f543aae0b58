namespace Tolvane;

/// <summary>
/// One receiver of reports, with the kinds that it wants. Whether it may have them is asked each time: the player may change
/// their mind at any moment.
/// </summary>
public sealed class TolMMPProvider(string mmpId, params string[] events)
{
    private readonly HashSet<string> events = [.. events];

    public string GetMMPId() => mmpId;

    public bool IsEnabled() => ClientConfig.config?.GetMMPConfig(mmpId)?.IsEnabled() == true && !TolConsentManager.IsPlayerAgeMinor() && !TolAnalyticsSubManager.isCCPAOptOut;

    public bool Wants(string eventName) => events.Contains(eventName) && IsEnabled();
}
