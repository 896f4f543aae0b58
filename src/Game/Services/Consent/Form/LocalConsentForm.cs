using System.Globalization;

namespace Tolvane;

/// <summary>
/// A consent form that shows nothing, since analytics never leave the device. They are allowed until the player forbids them in the
/// settings.
/// </summary>
public sealed class LocalConsentForm : IConsentForm
{
    private const int NumPurposes = 11, NumVendors = 1000;

    public bool IsNeedGDPR => Preferences.HasKey(TolConsentManager.PurposeConsents);

    public void Start(bool isForChildren, Action<ConsentStatus> onStatus) =>
        onStatus(IsNeedGDPR ? ConsentStatus.Obtained : ConsentStatus.NotRequired);

    public void Show(Action<bool> onDone) => onDone(true);

    public string Read(string key) => Preferences.GetString(key);

    /// <summary>
    /// Stores the player's answer under the IAB TCF keys: the same for every purpose of data use and every vendor. "No" also deletes the
    /// recorded events.
    /// </summary>
    public static void Answer(bool isAllowed)
    {
        char mark = isAllowed ? '1' : '0';
        string providers = string.Join('.',
            new[]
            {
                TolConsentManager.GameAnalyticsId, TolConsentManager.AppLovinId, TolConsentManager.AdjustId
            }.Select(static id => id.ToString(CultureInfo.InvariantCulture)));
        Preferences.SetString(TolConsentManager.PurposeConsents, new string(mark, NumPurposes));
        Preferences.SetString(TolConsentManager.VendorConsents, new string(mark, NumVendors));
        Preferences.SetString(TolConsentManager.AddtlConsent, $"2~{(isAllowed ? providers : "")}~dv.");
        TolAnalyticsSubManager.OnCCPAOptOutChanged(TolAnalyticsSubManager.isCCPAOptOut);
        if (!isAllowed)
            AnalyticsJournal.Delete();
    }
}
