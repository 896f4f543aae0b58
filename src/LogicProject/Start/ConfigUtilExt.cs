namespace Tolvane.Util.Config;

/// <summary>The game's switches: one fair variant for everybody.</summary>
public static class ConfigUtilExt
{
    /// <summary>Every event admits everybody.</summary>
    private const int AllGroups = 0;

    public static int GetAdsMode() => (int)ConfigAdsMode.RewardedVideosOnly;

    public static bool GetIsHouse() => true;

    /// <summary>All gardens of a chapter are played, not only its last.</summary>
    public static bool IsRetention1_BigLvls() => false;

    public static bool IsMonetize2_eCPMPricer() => false;

    public static int GetEventGrpFlag_Monetize2() => AllGroups;

    public static int GetEventGrpFlag_June2026_BattlePass() => AllGroups;

    public static int GetEventGrpFlag_Pets() => AllGroups;
}
