namespace Tolvane.Social;

/// <summary>Trades the platform's code for a token of the backend's, which goes along with every further call.</summary>
public class PlatformSocialGooglePlaySubManager : PlatformSocialSubManager
{
    /// <summary>Kept in memory only.</summary>
    private string gpgsAccessToken = "";

    /// <summary>Set before the game starts.</summary>
    public static IPlatformSignIn SignIn { get; set; } = new GardenKey();

    /// <summary>Signs out and in again: the player may be somebody else now.</summary>
    public void OnButtonClickGooglePlay()
    {
        gpgsAccessToken = "";
        InitiateSignIn();
    }

    protected override void InitiateSignIn() => SignIn.Authenticate(OnGooglePlaySignIn);

    protected override void UpdateRestAPIParamsWithAuthToken(Dictionary<string, object?> parameters) => (parameters["token"], parameters["platform"]) = (gpgsAccessToken, "google");

    private void OnGooglePlaySignIn(string? authCode)
    {
        if (!string.IsNullOrEmpty(authCode))
            Call("googleToken", new() { ["authCode"] = authCode }, OnGooglePlayTokenExchanged);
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
