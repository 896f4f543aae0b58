namespace Tolvane;

/// <summary>Signs the player in and keeps the accounts of this device.</summary>
public class AccountSubManager : MetaSubManager
{
    private const string KEY_TOL_AUTH_MODEL = "TOL_AUTH_MODEL";
    internal const int SilentReloads = 2;

    private TolAuthModel tolAuthModel = new();

    /// <summary>Signed in: calls carry a token from now on.</summary>
    public override bool IsInit() => GetCurTolAuthClient()?.jwt != null;

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => false;

    public override void OnStart()
    {
        base.OnStart();
        // An older version kept the record among the plain preferences.
        if (Preferences.GetString(KEY_TOL_AUTH_MODEL) is { Length: > 0 } plain)
        {
            if (ProtectedStore.Read(KEY_TOL_AUTH_MODEL) == null)
                ProtectedStore.Write(KEY_TOL_AUTH_MODEL, plain);
            Preferences.DeleteKey(KEY_TOL_AUTH_MODEL);
        }
        if (ProtectedStore.Read(KEY_TOL_AUTH_MODEL, out bool isDamaged) is { } stored)
            tolAuthModel = SerializerUtil.Deserialize<TolAuthModel>(stored) ?? tolAuthModel;
        // The version before the damage may be the one from before the new account became the current one.
        if (isDamaged && tolAuthModel.GetCur() == null && tolAuthModel.allAccounts is [.., var latest])
            tolAuthModel.SetCur(latest.pid!);
    }

    public TolAuthClient? GetCurTolAuthClient() => tolAuthModel.GetCur();

    public int GetNumTolAuthClients() => tolAuthModel.allAccounts.Count;

    public TolAuthClient GetTolAuthClientByIndex(int index) => tolAuthModel.allAccounts[index];

    public TolAuthClient? GetTolAuthClientByPid(string pid) => tolAuthModel.GetTolAuthByPid(pid);

    public void SetCurTolAuthPid(string pid) => tolAuthModel.SetCur(pid);

    public void AddTolAuthClient(TolAuthClient account) => tolAuthModel.Add(account);

    public void LocalSaveTolAuthModel() => ProtectedStore.Write(KEY_TOL_AUTH_MODEL, SerializerUtil.Serialize(tolAuthModel));

    /// <summary>Signs in with the current account, or makes one. Only a success calls back; every failure has its message.</summary>
    public void Login(Action<LoginResult> doneCallback)
    {
        if (GetCurTolAuthClient() is { } account)
        {
            ServerLogin(account.pid!, account.password!, error => OnLogin(account.pid!, error, doneCallback));
            return;
        }
        var result = new LoginResult { isFirstSignIn = true, isHasOtherAccounts = tolAuthModel.allAccounts.Count > 0 };
        ServerCreateNewAccountToken(token => ServerCreateNewAccount(token, created =>
        {
            TolDebug.Log("New Account: " + created.pid);
            tolAuthModel.SetCur(created.pid!);
            LocalSaveTolAuthModel();
            (result.pid, result.isSuccess) = (created.pid, true);
            doneCallback(result);
        }));
    }

    public void ServerLogin(string pid, string password, Action<string?> doneCallback) =>
        Call("TolAuth", new() { ["action"] = "Login", ["pid"] = pid, ["password"] = password, ["deviceId"] = Device.Id }, (error, reply) =>
        {
            // The account is lost for good, which is for the caller to deal with.
            if (error?.Contains("ERR_BAD_ACCOUNT_MUST_RESET") == true)
            {
                doneCallback(error);
                return;
            }
            if (TolRestAPI.IsValidErr(error))
            {
                TolRestAPI.HandleTypicalErrors(error, maxAutoRetries: SilentReloads, customErrorCallback: e =>
                {
                    ShowMsgGenericLoginError();
                    doneCallback(e);
                });
                return;
            }
            if (reply!.GetValueOrDefault("jwt") is not string jwt)
            {
                TolDebug.LogError("[AccountSubManager].ServerLogin Invalid JWT");
                ShowMsgGenericLoginError();
                doneCallback("Invalid JWT");
                return;
            }
            if (tolAuthModel.GetTolAuthByPid(pid) is { } account)
            {
                account.jwt = jwt;
                LocalSaveTolAuthModel();
            }
            doneCallback(null);
        });

    public void ServerCreateNewAccountToken(Action<string> doneCallback) =>
        Call("TolAuth", new() { ["action"] = "CreateAccountToken" }, (error, reply) =>
        {
            if (!TolRestAPI.IsValidErr(error) && reply!.GetValueOrDefault("token") is string token)
                doneCallback(token);
            else
                ShowCreationFailed();
        });

    public void ServerCreateNewAccount(string token, Action<TolAuthClient> doneCallback) =>
        Call("TolAuth", new() { ["action"] = "Create", ["token"] = token, ["deviceId"] = Device.Id }, (error, reply) =>
        {
            if (TolRestAPI.IsValidErr(error))
            {
                TolRestAPI.HandleTypicalErrors(error, maxAutoRetries: SilentReloads, customErrorCallback: e =>
                {
                    TolDebug.LogError("!! CRITICAL !! [TolAuthService] Failed to create account: " + e);
                    ShowCreationFailed();
                });
                return;
            }
            var account = new TolAuthClient(reply!.GetValueOrDefault("pid") as string, reply!.GetValueOrDefault("password") as string, reply!.GetValueOrDefault("jwt") as string);
            if (account.pid == null || account.password == null || account.jwt == null)
            {
                ShowCreationFailed();
                return;
            }
            tolAuthModel.Add(account);
            LocalSaveTolAuthModel();
            doneCallback(account);
        });

    /// <summary>Deletes the current account with its garden, at the backend and here. The game has to start anew after it.</summary>
    public void ServerDeleteAccount(Action<string?> doneCallback) =>
        TolRestAPI.instance.InvokeRestAPI(new APICall("AccountManagement", new() { ["action"] = "DeleteAccount" }, (error, reply) =>
        {
            if (!TolRestAPI.IsValidErr(error) && reply!.GetValueOrDefault("deletedPid") is string pid)
            {
                tolAuthModel.DeleteAccount(pid);
                LocalSaveTolAuthModel();
                MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.DeleteSave(pid);
            }
            Report(error, doneCallback);
        }) { mode = TolRestAPI.Mode.Queue, isLoadingIcon = true });

    public void ServerRegisterPlayerAge(int age, DateTimeOffset ageAt, Action<string?> doneCallback) =>
        TolRestAPI.instance.InvokeRestAPI(new APICall("AccountManagement", new() { ["action"] = "PlayerAge", ["playerAge"] = age, ["playerAgeAt"] = ageAt }, (error, _) => Report(error, doneCallback)));

    public static void ShowMsgGenericLoginError() => SystemDialog.ShowAndRestart("Error/LoginProblem");

    private void OnLogin(string pid, string? error, Action<LoginResult> doneCallback)
    {
        if (error?.Contains("ERR_BAD_ACCOUNT_MUST_RESET") == true)
        {
            TolDebug.LogError("!! Critical !! [AccountManager] reseting: " + pid);
            tolAuthModel.ClearCur();
            LocalSaveTolAuthModel();
            MetaManager.instance?.ForceReloadGame();
        }
        else if (error == null && GetTolAuthClientByPid(pid) != null)
        {
            TolDebug.Log("Login Success: " + pid);
            doneCallback(new LoginResult { isSuccess = true, pid = pid });
        }
        else if (error == null)
        {
            // The account went while the backend was asked.
            SystemDialog.ShowAndRestart("Error/ServerMaintenance");
        }
    }

    private static void Report(string? error, Action<string?> doneCallback)
    {
        if (TolRestAPI.IsValidErr(error))
            TolRestAPI.HandleTypicalErrors(error, maxAutoRetries: SilentReloads, customErrorCallback: doneCallback);
        else
            doneCallback(null);
    }

    internal static void ShowCreationFailed() => SystemDialog.ShowAndRestart("Error/LoginCreateAccLater", "Word/Retry", "Error/ServerMaintenance");

    internal static void Call(string function, Dictionary<string, object?> payload, ApiDoneCallback done) =>
        TolRestAPI.instance.InvokeRestAPI(new APICall(function, payload, done) { reqTokenOnError = false });
}
