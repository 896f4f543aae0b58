namespace Tolvane;

/// <summary>Feature flags, decided by the logic module.</summary>
public static class ConfigUtil
{
    private const string Ext = "Tolvane.Util.Config.ConfigUtilExt";

    /// <summary>Whether the logic module and the remote configuration are loaded. Before that, all flags return their defaults.</summary>
    public static bool IsReady() => HotfixSubManager.instance?.IsInit() == true && TolGameAnalyticsBridge.IsRemoteConfigReady();

    public static int GetAdsMode() => Hook.Named(Ext).Ask(0);

    public static bool IsRetention1_BigLvls() => Hook.Named(Ext).Ask(false);

    public static bool IsMonetize2_eCpmPricer() => Hook.Named(Ext, "IsMonetize2_eCPMPricer").Ask(false);

    public static int GetEventGrpFlag_Monetize2() => Hook.Named(Ext).Ask(0);

    public static int GetEventGrpFlag_June2026_BattlePass() => Hook.Named(Ext).Ask(0);

    public static int GetEventGrpFlag_Pets() => Hook.Named(Ext).Ask(0);
}
