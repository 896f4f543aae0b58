using System.Globalization;

namespace Tolvane;

/// <summary>Developers' settings, stored in the preferences of their own machines.</summary>
public static class AdminSettings
{
    /// <summary>Returns the A/B test group to play in; null to use the group chosen by the backend or the logic module.</summary>
    public static int? GetABOverride() =>
        int.TryParse(Preferences.GetString("SETTING_AB_OVERRIDE"), CultureInfo.InvariantCulture, out int group) ? group : null;

    public static string GetBackendUri() => Preferences.GetString("BACKEND_URL");
}
