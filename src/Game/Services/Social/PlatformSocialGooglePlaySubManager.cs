using System.Collections;

namespace Tolvane.Social;

/// <summary>Trades the platform's code for a token of the backend's, which goes along with every further call.</summary>
public class PlatformSocialGooglePlaySubManager : PlatformSocialSubManager
{
    /// <summary>Kept in memory only.</summary>
    private string gpgsAccessToken = "", code = "";

    /// <summary>Set before the game starts.</summary>
    public static IPlatformSignIn SignIn { get; set; } = new GardenKey();

    /// <summary>Signs out and in again: the player may be somebody else now.</summary>
    public void OnButtonClickGooglePlay()
    {
        gpgsAccessToken = "";
        InitiateSignIn();
    }

    /// <summary>Opens the garden that a key from elsewhere is tied to. The garden that is open keeps its own key.</summary>
    public void OpenGarden(string key, Action nothingFound) => MetaManager.instance!.StartRoutine(Search(key, nothingFound));

    /// <summary>The garden's own key may still be on its way to be tied.</summary>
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

    /// <summary>Without a token nobody has proved anything.</summary>
    private void OnGooglePlayTokenExchanged(Dictionary<string, object?> reply)
    {
        if (reply.GetValueOrDefault("token") is not string { Length: > 0 } token)
            return;
        gpgsAccessToken = token;
        OnAuthTokenReady();
    }
}
