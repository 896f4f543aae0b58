namespace Tolvane;

/// <summary>Client settings, sent by the backend with every version check. <see cref="config"/> is null before the first check.</summary>
public class ClientConfig
{
    public string? env;
    public bool isLogCat;
    public string? initialGameState;
    public bool isBackgroundDownload = true;
    public bool isCheckStoreAge = true;
    public ClientConfigAds[]? adConfigs;
    public ClientConfigMMP[]? mmpConfigs;
    public bool debugToolsEnabled;
    public string[]? debugToolsForceEnabledIds;
    public bool tapTwiceToExit;
    public int bugsnagLogCount = 150;
    public byte logPlayerLvl;
    public int attWaitTime;
    public int httpPostMode;
    public int abTestOverride = -1;
    public ClientConfigNetwork? networkConfig;

    public static ClientConfig? config { get; private set; }

    public static void SetClientConfig(ClientConfig newClientConfig)
    {
        if (config != null)
            TolDebug.LogWarning("[ClientConfig].SetClientConfig config_ is not null, this should only happen when restarting");
        config = newClientConfig;
    }

    public static int GetHttpPostMode() => config?.httpPostMode ?? 0;

    public bool IsEnvironmentLive() => env == "live";

    public ClientConfigAds? GetAdsConfigByNetworkId(string networkId) => adConfigs?.FirstOrDefault(c => c.networkId == networkId);

    public ClientConfigMMP? GetMMPConfig(string mmpId) => mmpConfigs?.FirstOrDefault(c => c.mmpId == mmpId);

    public bool IsDebugToolsEnabled(string? uid) => debugToolsEnabled || uid != null && (debugToolsForceEnabledIds?.Contains(uid) ?? false);
}

/// <summary>The settings of one ad network.</summary>
public class ClientConfigAds
{
    public string? networkId;
    public int mode;
    public int weight;

    public bool IsModeEnabled() => (mode & 1) != 0;

    public bool IsModeTest() => (mode & 2) != 0;

    public bool IsModeVerbose() => (mode & 4) != 0;

    public bool IsBannerModeAdaptive() => (mode & 8) != 0;
}

/// <summary>The settings of one provider of attribution or analytics.</summary>
public class ClientConfigMMP
{
    public string? mmpId;
    public int mode;

    public bool IsEnabled() => HasMode(0);

    /// <summary>Whether a bit of the mode is set. Bit 0 means enabled; the provider defines the others.</summary>
    public bool HasMode(int bit) => (mode >> bit & 1) != 0;
}
