namespace Tolvane.Util.Config;

/// <summary>The game's switches: one fair variant for everybody, unless somebody tests another.</summary>
public static class ConfigUtilExt
{
    /// <summary>Everybody is in one group. It must be a real one: races run only for groups that they name.</summary>
    private const int EverybodysGroup = 1;

    private static int Group =>
        AdminSettings.GetABOverride() ?? (ClientConfig.config is { abTestOverride: >= 0 and var group } ? group : EverybodysGroup);

    /// <summary>The kettle is hot every two hours: then a break is only a sip.</summary>
    public static int GetAdsMode() => TolGameAnalyticsBridge.GetConfigInt("AdsMode", (int)ConfigAdsMode.MixedRIAmmo);

    extension(ConfigUtil)
    {
        public static bool GetIsHouse() => true;
    }

    /// <summary>All gardens of a chapter are played, not only its last.</summary>
    public static bool IsRetention1_BigLvls() => false;

    public static bool IsMonetize2_eCPMPricer() => false;

    public static int GetEventGrpFlag_Monetize2() => Group;

    public static int GetEventGrpFlag_June2026_BattlePass() => Group;

    public static int GetEventGrpFlag_Pets() => Group;
}
