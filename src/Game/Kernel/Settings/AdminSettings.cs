using System.Globalization;

namespace Tolvane;

/// <summary>What developers set among the preferences of their own machines.</summary>
public static class AdminSettings
{
    /// <summary>The test group to play in; none for the one that the backend or the rules choose.</summary>
    public static int? GetABOverride() =>
        int.TryParse(Preferences.GetString("SETTING_AB_OVERRIDE"), CultureInfo.InvariantCulture, out int group) ? group : null;

    public static string GetBackendUri() => Preferences.GetString("BACKEND_URL");
}
