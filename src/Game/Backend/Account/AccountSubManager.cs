namespace Tolvane;

/// <summary>Signs the player in and keeps the accounts of this device.</summary>
public partial class AccountSubManager : MetaSubManager
{
    private const string KEY_TOL_AUTH_MODEL = "TOL_AUTH_MODEL";
    private const int SilentReloads = 2;

    private TolAuthModel tolAuthModel = new();

    /// <summary>Whether the player is signed in. Only then do calls to the backend carry a token.</summary>
    public override bool IsInit() => GetCurTolAuthClient()?.jwt != null;

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => false;

    public override void OnStart()
    {
        base.OnStart();
        tolAuthModel = ProtectedStore.Read(KEY_TOL_AUTH_MODEL, Read, out bool isDamaged) ?? ReadPlain() ?? new TolAuthModel();
        // An account list restored from a backup may have no current account: choose the newest one.
        if (isDamaged && tolAuthModel.GetCur() == null && tolAuthModel.allAccounts is [.., var latest])
            tolAuthModel.SetCur(latest.pid!);
        MergeSetAsideAccounts();
    }

    public TolAuthClient? GetCurTolAuthClient() => tolAuthModel.GetCur();

    /// <summary>The accounts that can be signed in to.</summary>
    public IEnumerable<TolAuthClient> UsableAccounts =>
        tolAuthModel.allAccounts.Where(static a => !string.IsNullOrEmpty(a.pid) && !string.IsNullOrEmpty(a.password));

    public int GetNumTolAuthClients() => tolAuthModel.allAccounts.Count;

    public TolAuthClient GetTolAuthClientByIndex(int index) => tolAuthModel.allAccounts[index];

    public TolAuthClient? GetTolAuthClientByPid(string pid) => tolAuthModel.GetTolAuthByPid(pid);

    public void SetCurTolAuthPid(string pid) => tolAuthModel.SetCur(pid);

    public void AddTolAuthClient(TolAuthClient account) => tolAuthModel.Add(account);

    public void LocalSaveTolAuthModel() => ProtectedStore.Write(KEY_TOL_AUTH_MODEL, SerializerUtil.Serialize(tolAuthModel));

    public void ServerLogin(string pid, string password, Action<string?> doneCallback) =>
        Call("TolAuth", new() { ["action"] = "Login", ["pid"] = pid, ["password"] = password, ["deviceId"] = Installation.Id },
            (error, reply) =>
        {
            // Show no message if the account can't be opened any more: the caller handles this case.
            if (IsAccountLost(error))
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
            if (reply!.GetValueOrDefault("jwt") is not string { Length: > 0 } jwt)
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
        Call("TolAuth", new() { ["action"] = "Create", ["token"] = token, ["deviceId"] = Installation.Id }, (error, reply) =>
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
            var account = new TolAuthClient(reply!.GetValueOrDefault("pid") as string, reply!.GetValueOrDefault("password") as string,
                reply!.GetValueOrDefault("jwt") as string);
            if (account.pid == null || account.password == null || string.IsNullOrEmpty(account.jwt))
            {
                ShowCreationFailed();
                return;
            }
            tolAuthModel.Add(account);
            LocalSaveTolAuthModel();
            doneCallback(account);
        });

    internal void CreateNewAccount(Action<TolAuthClient> doneCallback) =>
        ServerCreateNewAccountToken(token => ServerCreateNewAccount(token, doneCallback));

    /// <summary>
    /// Deletes the current account with its save, from the backend and from this device. The game has to restart afterwards.
    /// </summary>
    public void ServerDeleteAccount(Action<string?> doneCallback) =>
        TolRestAPI.instance.InvokeRestAPI(new APICall("AccountManagement", new() { ["action"] = "DeleteAccount" }, (error, reply) =>
        {
            if (!TolRestAPI.IsValidErr(error) && reply!.GetValueOrDefault("deletedPid") is string pid)
                DeleteFromDevice(pid);
            Report(error, doneCallback);
        })
        { mode = TolRestAPI.Mode.Queue, isLoadingIcon = true });

    public void ServerRegisterPlayerAge(int age, DateTimeOffset ageAt, Action<string?> doneCallback) =>
        TolRestAPI.instance.InvokeRestAPI(
            new APICall("AccountManagement", new() { ["action"] = "PlayerAge", ["playerAge"] = age, ["playerAgeAt"] = ageAt },
                (error, _) => Report(error, doneCallback)));

    public void ShowMsgGenericLoginError() => SystemDialog.ShowAndRestart("Error/LoginProblem");

    /// <summary>
    /// Reads the accounts from the unencrypted preferences, where earlier versions kept them, and moves them to the encrypted store.
    /// </summary>
    private TolAuthModel? ReadPlain()
    {
        if (Preferences.GetString(KEY_TOL_AUTH_MODEL) is not { Length: > 0 } plain)
            return null;
        try
        {
            tolAuthModel = SerializerUtil.Deserialize<TolAuthModel>(plain) ?? tolAuthModel;
            LocalSaveTolAuthModel();
            Preferences.DeleteKey(KEY_TOL_AUTH_MODEL);
            return tolAuthModel;
        }
        catch (SerializerException e)
        {
            TolDebug.LogError("[AccountSubManager].OnStart The TolAuthModel can't be deserialized", e.InnerException?.GetType().Name ?? "");
            return null;
        }
    }

    /// <summary>
    /// Merges account lists that were set aside because they couldn't be decrypted, and that can be decrypted now. If that adds accounts
    /// besides the current one, the player chooses which one to open.
    /// </summary>
    private void MergeSetAsideAccounts()
    {
        List<(string Path, TolAuthModel Accounts)> found = ProtectedStore.ReadSetAside(KEY_TOL_AUTH_MODEL, Read);
        if (found.Count == 0)
            return;
        int known = tolAuthModel.allAccounts.Count;
        foreach ((_, TolAuthModel accounts) in found)
            tolAuthModel.MergeWith(accounts);
        if (tolAuthModel.GetCur() == null && found[^1].Accounts.GetCur() is { } last)
            tolAuthModel.SetCur(last.pid!);
        else if (tolAuthModel.allAccounts.Count > known)
            MetaManager.overrideInitGameState = TolScene.ChooseAccount;
        LocalSaveTolAuthModel();
        foreach ((string path, _) in found)
            FileUtil.SafeDeleteFile(path);
    }

    /// <summary>
    /// Deletes an account from this device, with its save and reminders, and with all analytics events and crash reports, since these can't
    /// be told apart by account.
    /// </summary>
    private void DeleteFromDevice(string pid)
    {
        try
        {
            // Delete the files first: a full disk then has room for the shorter list of accounts.
            MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.DeleteSave(pid);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Another program holds a file. The account stays in the list, so that the next start asks whether to delete its save.
            TolDebug.LogError("[AccountSubManager].DeleteFromDevice", e.Message);
            return;
        }
        MetaManager.instance?.GetSubManager<TolAnalyticsSubManager>()?.DeleteEvents();
        (TolCrashlytics.Reporter as CrashFile)?.Delete(pid);
        MetaManager.instance?.GetSubManager<TolNotificationsSubManager>()?.CancelAllScheduledNotifications();
        tolAuthModel.DeleteAccount(pid);
        LocalSaveTolAuthModel();
        // The next start creates a new account. Let the player choose between that one and the others, which are still here.
        if (LocalSaves.HasAny)
            MetaManager.overrideInitGameState = TolScene.ChooseAccount;
    }

    private static TolAuthModel? Read(string text) => SerializerUtil.Deserialize<TolAuthModel>(text);

    /// <summary>Whether the account can be opened after a restart. If the disk is full, it is only in memory.</summary>
    private static bool IsStored(string pid) =>
        ProtectedStore.Read(KEY_TOL_AUTH_MODEL, Read, out _)?.GetTolAuthByPid(pid) is { password.Length: > 0 };

    /// <summary>
    /// Whether the backend has deleted the account or rejects its password. Passwords are generated, not typed, so a retry can't help.
    /// </summary>
    private static bool IsAccountLost(string? error) =>
        error != null && (error.Contains(ErrorCodes.ERR_BAD_ACCOUNT_MUST_RESET) || error.Contains("ERR_WRONG_PASSWORD"));

    private static void Report(string? error, Action<string?> doneCallback)
    {
        if (TolRestAPI.IsValidErr(error))
            TolRestAPI.HandleTypicalErrors(error, maxAutoRetries: SilentReloads, customErrorCallback: doneCallback);
        else
            doneCallback(null);
    }

    private static void ShowCreationFailed() => SystemDialog.ShowAndRestart("Error/LoginCreateAccLater", "Word/Retry", "Word/Error");

    private static void Call(string function, Dictionary<string, object?> payload, ApiDoneCallback done) =>
        TolRestAPI.instance.InvokeRestAPI(new APICall(function, payload, done) { reqTokenOnError = false });
}
