using System.Collections;
using System.Globalization;
using Lantern;
using Tolvane.UI;

namespace Tolvane;

/// <summary>The player's age and consent, asked for before any service starts. Nothing leaves this computer, so the age is all there is to ask.</summary>
public static class TolConsentManager
{
    private const string PLAYER_AGE = "PLAYER_AGE", PLAYER_AGE_AT = "PLAYER_AGE_AT";
    private const int OfAge = 18;

    /// <summary>-1 until the player has declared one.</summary>
    public static int GetPlayerAge() => Preferences.GetInt(PLAYER_AGE, -1);

    public static bool IsNeedConsent() => GetPlayerAge() < 0;

    public static bool IsPlayerAgeMinor() => GetPlayerAge() < OfAge;

    public static DateTimeOffset? GetPlayerAgeSetAt() =>
        long.TryParse(Preferences.GetString(PLAYER_AGE_AT), CultureInfo.InvariantCulture, out long seconds) && seconds is > 0 and < 253402300800 ? DateTimeOffset.FromUnixTimeSeconds(seconds) : null;

    public static void DeclareAge(int age)
    {
        Preferences.SetInt(PLAYER_AGE, age);
        Preferences.SetString(PLAYER_AGE_AT, DateTimeOffset.UtcNow.ToUnixTimeSeconds().ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>Runs to its end before the game goes on. A game without a screen has nobody to ask.</summary>
    public static IEnumerator GetConsent()
    {
        // An age without a readable date would leave the terms unaccepted for good: it is asked for again.
        if ((IsNeedConsent() || GetPlayerAgeSetAt() == null) && OverlaySubView.instance is { } overlays)
            yield return PromptAgeConsent(overlays);
        Log.Info($"[TolConsentManager].GetConsent declared age: {GetPlayerAge()} => {(IsPlayerAgeMinor() ? "minor" : "adult")} treatment");
    }

    private static IEnumerator PromptAgeConsent(OverlaySubView overlays)
    {
        if (overlays.Create<UIPolicyAcceptDialog>("account/policy_accept") is not { } dialog)
            yield break;
        int age = -1;
        dialog.onAccepted += chosen => age = chosen;
        overlays.OpenCritical(dialog);
        while (age < 0)
            yield return null;
        DeclareAge(age);
    }
}
