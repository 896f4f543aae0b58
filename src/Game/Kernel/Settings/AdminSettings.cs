using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>Overrides that developers keep on their own machines.</summary>
public static class AdminSettings
{
    public enum AssetBundleMode { Simulator = 0, MatchBackend = 1 }

    public enum AssetBundleVariant { HD = 0, SD = 1 }

    public static AssetBundleMode GetAssetBundleMode() => EnumUtil.TryParseEnum(Preferences.GetString("ASSET_BUNDLE_MODE"), out AssetBundleMode mode) ? mode : AssetBundleMode.Simulator;

    public static void SetAssetBundleMode(string name) => Preferences.SetString("ASSET_BUNDLE_MODE", name);

    public static bool IsAssetBundleHD() => Preferences.GetString("ASSET_BUNDLE_VARIANT", "HD") == "HD";

    /// <summary>Packs of the other size are on the disk now, so all of them are checked again.</summary>
    public static void SetAssetBundleVariant(AssetBundleVariant variant)
    {
        if (Preferences.GetString("ASSET_BUNDLE_VARIANT") == variant.ToString())
            return;
        Preferences.SetString("ASSET_BUNDLE_VARIANT", variant.ToString());
        TolAssetBundleDownloadSubManager.SetForceCheckMD5(true);
    }

    public static string GetABOverride() => Preferences.GetString("SETTING_AB_OVERRIDE");

    public static void SetABOverride(string value) => Preferences.SetString("SETTING_AB_OVERRIDE", value);

    public static string GetBackendUri() => Preferences.GetString("BACKEND_URL");

    public static void SetBackendUri(string value) => Preferences.SetString("BACKEND_URL", value);

    public static string GetBackendPath() => Preferences.GetString("BACKEND_PATH");

    public static void SetBackendPath(string value) => Preferences.SetString("BACKEND_PATH", value);

    public static string GetStagingBackendPath() => Preferences.GetString("STAGING_BACKEND_PATH");

    public static void SetStagingBackendPath(string value) => Preferences.SetString("STAGING_BACKEND_PATH", value);

    public static string GetLocalDbPath() => Preferences.GetString("LOCAL_DB_PATH");

    public static void SetLocalDbPath(string value) => Preferences.SetString("LOCAL_DB_PATH", value);

    public static string GetLocalRedisPath() => Preferences.GetString("SETTINGS_REDIS");

    public static void SetLocalRedisPath(string value) => Preferences.SetString("SETTINGS_REDIS", value);

    public static string GetPerforcePath() => CommandLine.GetArg(CommandLine.ARG_PERFORCE_PATH) ?? Preferences.GetString("P4_PATH", "../../");

    public static void SetPerforcePath(string value) => Preferences.SetString("P4_PATH", value);
}
