namespace Tolvane.Util.Config;

/// <summary>The game's feature switches: the same for all players, unless a developer or the configuration overrides them.</summary>
public static class ConfigUtilExt
{
    /// <summary>
    /// The test group that all players belong to. Each race lists the groups for which it runs, so this one must be in its list.
    /// </summary>
    private const int EverybodysGroup = 1;

    private static int Group =>
        AdminSettings.GetABOverride() ?? (ClientConfig.config is { abTestOverride: >= 0 and var group } ? group : EverybodysGroup);

    /// <summary>
    /// Which types of tea breaks are shown. By default, one in four is short, and an additional short one becomes available every two
    /// hours.
    /// </summary>
    public static int GetAdsMode() => TolGameAnalyticsBridge.GetConfigInt("AdsMode", (int)ConfigAdsMode.MixedRIAmmo);

    extension(ConfigUtil)
    {
        public static bool GetIsHouse() => true;
    }

    /// <summary>Whether each chapter consists only of its last garden. Always off, so that players play all gardens.</summary>
    public static bool IsRetention1_BigLvls() => false;

    public static bool IsMonetize2_eCPMPricer() => false;

    public static int GetEventGrpFlag_Monetize2() => Group;

    public static int GetEventGrpFlag_June2026_BattlePass() => Group;

    public static int GetEventGrpFlag_Pets() => Group;
}
