using System.Collections;
using Lantern;

namespace Tolvane;

/// <summary>
/// Asks the store for the player's age once per start. If the store fails or doesn't answer in time, the player is treated as an adult, and
/// the error is logged after start-up.
/// </summary>
public static class TolStoreAgeSignalManager
{
    private const float LongestWait = 60;
    private const string HandledChanges = "TOL_SIGVERNUM";

    private static string? lastFetchError;

    public static IAgeSignals Signals { get; set; } = new NoStoreAgeSignals(CommandLine.GetArg(NoStoreAgeSignals.ARG_AGE_DEBUG));

    /// <summary>The store's answer; null before the first one in this run.</summary>
    public static TolStoreAgeSignal? CurrentSignal { get; private set; }

    public static TolSignificantChangeStatus SignificantChange { get; private set; }

    /// <summary>
    /// Changes of the game that may need the parents' approval, oldest first. A logic module can set them; the shipped one doesn't.
    /// </summary>
    public static TolSigChange[] sigChangeLog { get; set; } = [];

    /// <summary>
    /// Whether <see cref="sigChangeLog"/> lists changes of the game that aren't marked as handled. The first start marks all changes listed
    /// by then, because a new player has never played without them.
    /// </summary>
    public static bool HasUnhandledSigChanges => Preferences.GetInt(HandledChanges) is > 0 and int next && next <= sigChangeLog.Length;

    public static void MarkSigChangesHandled() => Preferences.SetInt(HandledChanges, sigChangeLog.Length + 1);

    public static IEnumerator FetchStoreAgeSignal(float timeoutSeconds = LongestWait)
    {
        (SignificantChange, lastFetchError) = (TolSignificantChangeStatus.None, null);
        if (Preferences.GetInt(HandledChanges) == 0)
            MarkSigChangesHandled();
        if (ClientConfig.config is { isCheckStoreAge: false })
        {
            CurrentSignal = TolStoreAgeSignal.TreatAsAdult;
            yield break;
        }
        double end = Clock.RealTime + timeoutSeconds;
        TolAgeSignalsAccessOp access = Signals.RequestAgeSignalsAccess();
        while (!access.IsDone && Clock.RealTime < end)
            yield return null;
        if (!IsAnswered(access, "requestAgeSignalsAccess") || access.Status != TolAgeSignalsStatus.Shared)
        {
            CurrentSignal = access is { IsDone: true, IsError: false, Status: TolAgeSignalsStatus.VerificationRequired }
                ? TolStoreAgeSignal.VerificationRequired
                : TolStoreAgeSignal.TreatAsAdult;
            yield break;
        }
        TolAgeSignalsCheckOp check = Signals.CheckAgeSignals();
        while (!check.IsDone && Clock.RealTime < end)
            yield return null;
        CurrentSignal = IsAnswered(check, "checkAgeSignals") ? Judge(check) : TolStoreAgeSignal.TreatAsAdult;
    }

    public static void CheckAndReportErrors()
    {
        if (lastFetchError != null)
            TolDebug.LogError("[TolStoreAgeSignalManager].CheckAndReportErrors Store Age Signal Fetch Failed", lastFetchError);
    }

    private static TolStoreAgeSignal Judge(TolAgeSignalsCheckOp check)
    {
        SignificantChange = check.SignificantChangeStatus;
        return SignificantChange is TolSignificantChangeStatus.Pending or TolSignificantChangeStatus.Declined
            ? TolStoreAgeSignal.VerificationRequired
            : check.IsMinor ? TolStoreAgeSignal.TreatAsMinor
            : TolStoreAgeSignal.TreatAsAdult;
    }

    private static bool IsAnswered(AgeSignalsOp op, string request)
    {
        if (op is { IsDone: true, IsError: false })
            return true;
        lastFetchError = op.IsDone ? $"{request} code: {op.ErrorCode} {op.ErrorMessage}" : request + " timed out";
        return false;
    }
}
