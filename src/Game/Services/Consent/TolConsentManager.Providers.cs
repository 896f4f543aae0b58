using System.Globalization;
using System.Text.RegularExpressions;

namespace Tolvane;

/// <summary>Tells which providers may use the player's data. The answers are read each time, because the player can change them.</summary>
public static partial class TolConsentManager
{
    internal const string PurposeConsents = "IABTCF_PurposeConsents", VendorConsents = "IABTCF_VendorConsents",
        AddtlConsent = "IABTCF_AddtlConsent";
    internal const int GameAnalyticsId = 1267, AppLovinId = 1301, AdjustId = 2822;

    private const string PurposeLegitimateInterests = "IABTCF_PurposeLegitimateInterests",
        VendorLegitimateInterests = "IABTCF_VendorLegitimateInterests";
    private const int GoogleId = 755;

    /// <summary>The TCF purposes for measuring ads and content and for research.</summary>
    private static readonly int[] analyticsPurposes = [7, 8, 9];

    public static IConsentForm Form { get; set; } = new LocalConsentForm();

    public static bool IsNeedGDPR() => Form.IsNeedGDPR;

    // The player's stored answers about the use of data; null if consent isn't required.

    public static string? GetUMPPurposeConsentString() => AnswerTo(PurposeConsents);

    public static string? GetUMPLegitimatePurposeConsentString() => AnswerTo(PurposeLegitimateInterests);

    public static string? GetUMPVendorConsentString() => AnswerTo(VendorConsents);

    public static string? GetUMPVendorLegitConsentString() => AnswerTo(VendorLegitimateInterests);

    public static string? GetUMPAdditionalConsentString() => AnswerTo(AddtlConsent);

    public static bool IsGDPRAnalyticsGameAnalyticsConsent() => !IsNeedGDPR() || IsExtraVendorEnabled(GameAnalyticsId);

    public static bool IsGDPRAnalyticsAdjustConsent() => !IsNeedGDPR() || IsExtraVendorEnabled(AdjustId) && IsGDPRAnalyticsPurposeEnabled();

    public static bool IsGDPRAnalyticsFirebaseAnalyticsConsent() =>
        !IsNeedGDPR() || IsGDPRAnalyticsPurposeEnabled() && IsVendorEnabled(GoogleId);

    public static bool IsGDPRApplovin() => !IsNeedGDPR() || IsExtraVendorEnabled(AppLovinId);

    public static bool IsGDPRAnalyticsPurposeEnabled() =>
        !IsNeedGDPR() || Array.TrueForAll(analyticsPurposes,
            static purpose => IsPurposeEnabled(Form.Read(PurposeConsents), purpose)
            || IsPurposeEnabled(Form.Read(PurposeLegitimateInterests), purpose));

    /// <summary>Whether a purpose is allowed. The string has one character per purpose, counted from 1; all but "0" mean yes.</summary>
    public static bool IsPurposeEnabled(string? purposeString, int purposeId) =>
        purposeId >= 1 && purposeId <= purposeString?.Length && purposeString[purposeId - 1] != '0';

    /// <summary>
    /// Whether a vendor may use data, by consent or by legitimate interest. False if the stored list of consents is too short to contain
    /// the vendor.
    /// </summary>
    public static bool IsVendorEnabled(int vendorId)
    {
        string consents = Form.Read(VendorConsents);
        return vendorId >= 1 && vendorId <= consents.Length
            && (consents[vendorId - 1] == '1' || Form.Read(VendorLegitimateInterests).ElementAtOrDefault(vendorId - 1) == '1');
    }

    /// <summary>
    /// Whether a vendor that isn't on the IAB's list may use data. The IDs of the allowed vendors are stored in a separate string, between
    /// two tildes: "2~1267.1301~dv.".
    /// </summary>
    public static bool IsExtraVendorEnabled(int vendorId) =>
        ExtraVendors().Match(Form.Read(AddtlConsent)) is { Success: true } match
            && match.Groups[1].Value.Split('.').Contains(vendorId.ToString(CultureInfo.InvariantCulture));

    private static string? AnswerTo(string key) => IsNeedGDPR() ? Form.Read(key) : null;

    [GeneratedRegex(@"\d+~([0-9.]+)~dv")]
    private static partial Regex ExtraVendors();
}
