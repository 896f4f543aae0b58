using System.Collections;
using System.Globalization;
using Lantern;
using Tolvane.UI;

namespace Tolvane;

/// <summary>The player's age and consent. Both are requested before any service starts.</summary>
public static partial class TolConsentManager
{
    private const string PLAYER_AGE = "PLAYER_AGE", PLAYER_AGE_AT = "PLAYER_AGE_AT";
    private const int OfAge = 18;
    private const float LongestWaitForForm = 10;

    /// <summary>
    /// Whether the consent form has been shown or skipped since the program was started. A restart of the game inside the program doesn't
    /// show it again.
    /// </summary>
    public static bool isUMPInitialized { get; private set; }

    /// <summary>Returns the age that the player has entered; -1 before that.</summary>
    public static int GetPlayerAge() => Preferences.GetInt(PLAYER_AGE, -1);

    public static bool IsNeedConsent() => GetPlayerAge() < 0;

    public static bool IsPlayerAgeMinor() =>
        TolStoreAgeSignalManager.CurrentSignal == TolStoreAgeSignal.TreatAsMinor || GetPlayerAge() < OfAge;

    public static DateTimeOffset? GetPlayerAgeSetAt() =>
        long.TryParse(Preferences.GetString(PLAYER_AGE_AT), CultureInfo.InvariantCulture, out long seconds)
            && seconds is >= -62135596800 and < 253402300800 ? DateTimeOffset.FromUnixTimeSeconds(seconds) : null;

    public static void DeclareAge(int age)
    {
        Preferences.SetInt(PLAYER_AGE, age);
        Preferences.SetString(PLAYER_AGE_AT, DateTimeOffset.UtcNow.ToUnixTimeSeconds().ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Asks for the player's age and consent, as far as they are still unknown. The start-up sequence waits for the answers.
    /// </summary>
    public static IEnumerator GetConsent()
    {
        yield return PromptStoreAgeSignal();
        yield return PromptAgeConsent();
        yield return PromptGoogleUMP();
        Log.Info($"[TolConsentManager].GetConsent store: {TolStoreAgeSignalManager.CurrentSignal}, declared age: {GetPlayerAge()} => {(IsPlayerAgeMinor() ? "minor" : "adult")} treatment");
    }

    public static void CheckAndReportErrors() => TolStoreAgeSignalManager.CheckAndReportErrors();

    /// <summary>
    /// Waits for the app store's answer about the player's age. If the age must still be verified or a parent must approve, shows a dialog
    /// and waits until the player restarts the game.
    /// </summary>
    public static IEnumerator PromptStoreAgeSignal()
    {
        yield return TolStoreAgeSignalManager.FetchStoreAgeSignal();
        if (TolStoreAgeSignalManager.CurrentSignal != TolStoreAgeSignal.VerificationRequired)
            yield break;
        string content = TolStoreAgeSignalManager.SignificantChange switch
        {
            TolSignificantChangeStatus.Pending => "Account/ParentApprovalRequired",
            TolSignificantChangeStatus.Declined => "Account/ParentApprovalDeclined",
            _ => "Account/AgeVerifyVisitStore",
        };
        SystemDialog.ShowAndRestart(content, "Word/Ok", "Account/Attention");
        while (true)
            yield return null;
    }

    /// <summary>Asks for the player's age, unless it is known or the game runs without a UI, as in tests.</summary>
    public static IEnumerator PromptAgeConsent()
    {
        // If the date of the answer is missing, ask again: without it the terms would never count as accepted.
        if (!IsNeedConsent() && GetPlayerAgeSetAt() != null
            || OverlaySubView.instance?.Create<UIPolicyAcceptDialog>("accounts/policy_accept") is not { } dialog)
            yield break;
        int age = -1;
        dialog.onAccepted += chosen => age = chosen;
        OverlaySubView.instance.OpenCritical(dialog);
        while (age < 0)
            yield return null;
        DeclareAge(age);
    }

    /// <summary>
    /// Shows the consent form, without a time limit once it is open. If it fails or doesn't open in time, the game continues without
    /// answers.
    /// </summary>
    public static IEnumerator PromptGoogleUMP()
    {
        if (isUMPInitialized)
            yield break;
        string state = "";
        bool isOpen = false;
        Form.Start(IsPlayerAgeMinor(), status =>
        {
            isOpen = status == ConsentStatus.Required;
            if (isOpen)
                Form.Show(isDone => state = isDone ? "DONE" : "Error");
            else
                state = status == ConsentStatus.Unknown ? "Unknown" : "DONE";
        });
        double end = Clock.RealTime + LongestWaitForForm;
        while (state == "" && (isOpen || Clock.RealTime < end))
            yield return null;
        if (state != "DONE")
            TolDebug.LogError("[TolConsentManager].PromptGoogleUMP Failed", state == "" ? "timed out" : state);
        isUMPInitialized = true;
    }
}
