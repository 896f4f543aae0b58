/*
 * Signs in, creates and links accounts through the backend's "TolAuth" call, whose "action" field
 * selects the operation. Both sign-ins hand their reply to TakeToken, which puts the token into
 * the loaded account list without saving it. New and linked accounts go through Keep, which adds
 * them to the list and saves it. Creating an account takes a token, which RequestNewAccountToken
 * obtains beforehand.
 */
namespace Tolvane;

/// <summary>The calls that sign in, make and link accounts.</summary>
public partial class TolAuthService
{
    public void Login(string pid, string password, Action<string?> doneCallback) =>
        AccountSubManager.Call("TolAuth", new() { ["action"] = "Login", ["pid"] = pid, ["password"] = password, ["deviceId"] = Device.Id }, (error, reply) =>
        {
            if (TolRestAPI.IsValidErr(error))
            {
                TolRestAPI.HandleTypicalErrors(error, maxAutoRetries: AccountSubManager.SilentReloads, customErrorCallback: doneCallback);
                return;
            }
            TakeToken(pid, reply!, doneCallback);
        });

    /// <summary>Signs in with an account that was linked to an id of the player's own.</summary>
    public void StartLoginCr(string accountID, string customID, Action<string?> doneCallback) =>
        TolRestAPI.instance.InvokeRestAPI(new APICall("TolAuth", new() { ["action"] = "Login", ["accountId"] = accountID, ["password"] = customID, ["deviceId"] = Device.Id }, (error, reply) =>
        {
            if (TolRestAPI.IsValidErr(error))
                doneCallback(error);
            else
                TakeToken(accountID, reply!, doneCallback);
        }) { reqTokenOnError = false, isLoadingIcon = true });

    /// <summary>
    /// The callback runs only on success. A reply without a token string counts as a failure too,
    /// and shows the message instead.
    /// </summary>
    public static void RequestNewAccountToken(Action<string> doneCallback) =>
        AccountSubManager.Call("TolAuth", new() { ["action"] = "CreateAccountToken" }, (error, reply) =>
        {
            if (!TolRestAPI.IsValidErr(error) && reply!.GetValueOrDefault("token") is string token)
                doneCallback(token);
            else
                AccountSubManager.ShowCreationFailed();
        });

    /// <summary>
    /// The reply must hold a pid, a password and a token, none of them empty; otherwise nothing is
    /// stored and the player sees the failure message.
    /// </summary>
    public void RequestNewAuthAccount(string token, Action<TolAuthClient> doneCallback) =>
        AccountSubManager.Call("TolAuth", new() { ["action"] = "Create", ["token"] = token, ["language"] = TermTable.CurrentLanguage, ["deviceId"] = Device.Id }, (error, reply) =>
        {
            if (TolRestAPI.IsValidErr(error))
                TolRestAPI.HandleTypicalErrors(error, maxAutoRetries: AccountSubManager.SilentReloads, customErrorCallback: static _ => AccountSubManager.ShowCreationFailed());
            else if (reply!.GetValueOrDefault("pid") is string { Length: > 0 } pid && reply!.GetValueOrDefault("password") is string { Length: > 0 } password && reply!.GetValueOrDefault("jwt") is string { Length: > 0 } jwt)
                doneCallback(Keep(new TolAuthClient(pid, password, jwt)));
            else
                AccountSubManager.ShowCreationFailed();
        });

    public void LinkWithCustomID(string accountID, string cognitoOpenIDToken) =>
        AccountSubManager.Call("TolAuth", new() { ["action"] = "LinkCustomID", ["accountID"] = accountID, ["cognitoOpenIDToken"] = cognitoOpenIDToken }, (error, reply) =>
        {
            if (TolRestAPI.IsValidErr(error) || reply!.GetValueOrDefault("customID") is not string { Length: > 0 } customID)
            {
                TolDebug.Log("Failed to Link CustomID: " + accountID);
                return;
            }
            // The custom ID is stored as the password, which is also how StartLoginCr sends it.
            Keep(new TolAuthClient(accountID, customID, cognitoOpenIDToken));
            LoadAccountSelection();
        });

    private void TakeToken(string pid, Dictionary<string, object?> reply, Action<string?> doneCallback)
    {
        // The token is stored before the callback runs, so that the caller can already use it.
        if (reply.GetValueOrDefault("jwt") is string jwt)
            SetJWT(pid, jwt);
        doneCallback(reply.GetValueOrDefault("jwt") is string ? null : nameof(APIError.JWT_EXPIRED));
    }

    private TolAuthClient Keep(TolAuthClient account)
    {
        // This call loads the list if necessary, so model is set when it is saved below. For a
        // known pid, Add updates the existing entry, and the returned object is then not the one
        // in the list.
        GetAllAccounts(false).Add(account);
        Save(model, performCloudSave: true);
        return account;
    }
}
