using System.Collections;

namespace Tolvane.Social;

/// <summary>Exchanges the platform's sign-in code for an access token, by which the backend finds the player's account.</summary>
public class PlatformSocialGooglePlaySubManager : PlatformSocialSubManager
{
    /// <summary>The access token, which is never written to disk, and the latest sign-in code.</summary>
    private string gpgsAccessToken = "", code = "";

    /// <summary>The platform's sign-in. Set before the game starts.</summary>
    public static IPlatformSignIn SignIn { get; set; } = new GardenKey();

    /// <summary>Signs out and in again, possibly as another player.</summary>
    public void OnButtonClickGooglePlay()
    {
        gpgsAccessToken = "";
        InitiateSignIn();
    }

    /// <summary>Opens the account that a recovery key from another device belongs to. The current account keeps its own key.</summary>
    public void OpenGarden(string key, Action nothingFound) => MetaManager.instance!.StartRoutine(Search(key, nothingFound));

    /// <summary>
    /// Searches for the account of a recovery key. Waits for pending backend calls first, since one of them may still link the current
    /// account's own key.
    /// </summary>
    private IEnumerator Search(string key, Action nothingFound)
    {
        while (HasOngoingApi())
            yield return null;
        onNothingFound = nothingFound;
        OnGooglePlaySignIn(key);
    }

    protected override void InitiateSignIn() => SignIn.Authenticate(OnGooglePlaySignIn);

    protected override void UpdateRestAPIParamsWithAuthToken(Dictionary<string, object?> parameters) =>
        (parameters["token"], parameters["platform"]) = (gpgsAccessToken, "google");

    protected override void OnOwnerKnown(TolAuthClient owner) => GardenKey.Keep(owner, code);

    private void OnGooglePlaySignIn(string? authCode)
    {
        if (!string.IsNullOrEmpty(authCode))
            Call("googleToken", new() { ["authCode"] = code = authCode }, OnGooglePlayTokenExchanged);
    }

    /// <summary>
    /// Keeps the access token and looks up the account that belongs to it. If the reply contains no token, the sign-in has failed.
    /// </summary>
    private void OnGooglePlayTokenExchanged(Dictionary<string, object?> reply)
    {
        if (reply.GetValueOrDefault("token") is not string { Length: > 0 } token)
            return;
        gpgsAccessToken = token;
        OnAuthTokenReady();
    }
}
