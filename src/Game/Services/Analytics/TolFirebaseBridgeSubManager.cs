namespace Tolvane.Analytics;

public enum FirebaseInitState { None = 0, Initializing = 1, Initialized = 2, Error = 3 }

/// <summary>
/// Checks once whether analytics events can be written to disk. If so, starts crash reporting, provided the player allows it.
/// </summary>
public class TolFirebaseBridgeSubManager : MetaSubManager
{
    private const string Check = "FirebaseInitCheck";

    /// <summary>
    /// The state of the check for write access. Static, so that the check isn't repeated when the game restarts inside the running program.
    /// </summary>
    public static FirebaseInitState fbInitState { get; private set; }

    public static bool IsInitializing() => fbInitState is FirebaseInitState.None or FirebaseInitState.Initializing;

    public static bool IsReadyToUse() => fbInitState == FirebaseInitState.Initialized;

    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        if (!IsInitializing())
        {
            base.OnInit(root, db);
            return;
        }
        fbInitState = FirebaseInitState.Initializing;
        root.StartRoutine(CheckAndFixDependencies(root, db));
    }

    private System.Collections.IEnumerator CheckAndFixDependencies(MetaManager root, dbPlayer? db)
    {
        // Up to version 1.1.8, the events stayed when the player withdrew consent.
        if (!TolConsentManager.IsGDPRAnalyticsPurposeEnabled())
            AnalyticsJournal.Delete();
        NumApiCallsInc(Check);
        string fileName = AnalyticsJournal.FileName;
        Task<bool> check = Task.Run(() => AnalyticsJournal.Prepare(fileName));
        while (!check.IsCompleted)
            yield return null;
        NumApiCallsDec(Check);
        fbInitState = check.Result ? FirebaseInitState.Initialized : FirebaseInitState.Error;
        TolDebug.Log("[TolFirebaseBridgeSubManager].OnInit " + fbInitState);
        if (IsReadyToUse())
            CrashlyticsCheckToEnable(db);
        base.OnInit(root, db);
    }

    private static bool IsCrashlyticsEnabled(dbPlayer? db) =>
        TolFirebaseMMPProvider.IsCrashlyticsModeEnabled() && !TolConsentManager.IsPlayerAgeMinor()
        && db is { playerData.metaSave.settingsManager.isCCPAOptOut: false } && TolConsentManager.IsGDPRAnalyticsFirebaseAnalyticsConsent();

    private static void CrashlyticsCheckToEnable(dbPlayer? db)
    {
        if (IsCrashlyticsEnabled(db))
            TolCrashlytics.EnableReporting(db!.pid, BundleVersionSubManager.GetBundleVersion());
        else
            TolDebug.Log("[TolFirebaseBridgeSubManager].CrashlyticsCheckToEnable Crashlytics stays disabled for this launch");
    }
}
