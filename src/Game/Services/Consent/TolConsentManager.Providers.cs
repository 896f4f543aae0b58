using System.Globalization;
using System.Text.RegularExpressions;

namespace Tolvane;

/// <summary>What the player's answers allow to whom. They are read each time: minds change.</summary>
public static partial class TolConsentManager
{
    internal const string PurposeConsents = "IABTCF_PurposeConsents", VendorConsents = "IABTCF_VendorConsents",
        AddtlConsent = "IABTCF_AddtlConsent";
    internal const int GameAnalyticsId = 1267, AppLovinId = 1301, AdjustId = 2822;

    private const string PurposeLegitimateInterests = "IABTCF_PurposeLegitimateInterests",
        VendorLegitimateInterests = "IABTCF_VendorLegitimateInterests";
    private const int GoogleId = 755;

    /// <summary>To measure ads and contents, and to learn from it.</summary>
    private static readonly int[] analyticsPurposes = [7, 8, 9];

    public static IConsentForm Form { get; set; } = new LocalConsentForm();

    public static bool IsNeedGDPR() => Form.IsNeedGDPR;

    // The answers as the form has written them down; none where nobody has to be asked.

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

    /// <summary>One character for each purpose, counted from 1; anything but "0" grants it.</summary>
    public static bool IsPurposeEnabled(string? purposeString, int purposeId) =>
        purposeId >= 1 && purposeId <= purposeString?.Length && purposeString[purposeId - 1] != '0';

    /// <summary>A claim of legitimate interest counts only for who is in the list of consents.</summary>
    public static bool IsVendorEnabled(int vendorId)
    {
        string consents = Form.Read(VendorConsents);
        return vendorId >= 1 && vendorId <= consents.Length
            && (consents[vendorId - 1] == '1' || Form.Read(VendorLegitimateInterests).ElementAtOrDefault(vendorId - 1) == '1');
    }

    /// <summary>Those outside the common list stand in one of their own: a version, "~", their numbers with dots between, "~dv".</summary>
    public static bool IsExtraVendorEnabled(int vendorId) =>
        ExtraVendors().Match(Form.Read(AddtlConsent)) is { Success: true } match
            && match.Groups[1].Value.Split('.').Contains(vendorId.ToString(CultureInfo.InvariantCulture));

    private static string? AnswerTo(string key) => IsNeedGDPR() ? Form.Read(key) : null;

    [GeneratedRegex(@"\d+~([0-9.]+)~dv")]
    private static partial Regex ExtraVendors();
}
