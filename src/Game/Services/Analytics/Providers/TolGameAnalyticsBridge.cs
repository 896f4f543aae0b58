using System.Globalization;

namespace Tolvane.Analytics;

/// <summary>
/// Remote configuration: settings that can change without a new build. Read from a file in the data folder, else from the one shipped with
/// the game. Until it is loaded, callers get their defaults.
/// </summary>
public static class TolGameAnalyticsBridge
{
    private const string FileName = "remote_config";

    private static readonly Dictionary<string, int> cachedInts = [];
    private static Dictionary<string, string>? remoteConfig;
    private static DateTime readFrom;

    public static bool IsRemoteConfigReady() => remoteConfig != null;

    /// <summary>
    /// Returns a number of the configuration, or the default if it is missing or not a number. Cached until the configuration is loaded
    /// again.
    /// </summary>
    public static int GetConfigInt(string key, int defaultValue)
    {
        if (remoteConfig == null)
            return defaultValue;
        if (!cachedInts.TryGetValue(key, out int value))
            cachedInts[key] = value = int.TryParse(remoteConfig.GetValueOrDefault(key), CultureInfo.InvariantCulture, out int found)
                ? found
                : defaultValue;
        return value;
    }

    /// <summary>Loads the configuration again if its file has changed.</summary>
    internal static void Refresh()
    {
        if (remoteConfig != null && File.GetLastWriteTimeUtc(OwnFile) != readFrom)
            OnRemoteConfigUpdated();
    }

    private static string OwnFile => Path.Combine(DataPath.persistentDataPath, FileName + ".json");

    private static void OnRemoteConfigUpdated()
    {
        TolDebug.Log("[TolGameAnalyticsBridge].OnRemoteConfigUpdated");
        Open();
    }

    internal static void Open()
    {
        string own = OwnFile;
        readFrom = File.GetLastWriteTimeUtc(own);
        cachedInts.Clear();
        try
        {
            string? text = File.Exists(own) ? File.ReadAllText(own) : BuildInfo.Read(FileName);
            remoteConfig = text == null ? [] : SerializerUtil.Deserialize<Dictionary<string, string>>(text) ?? [];
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or SerializerException)
        {
            remoteConfig = [];
            TolDebug.LogWarning("[TolGameAnalyticsBridge].Open " + e.Message);
        }
    }
}
