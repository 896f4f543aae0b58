using System.Collections;
using System.Globalization;
using Lantern;

namespace Tolvane;

/// <summary>
/// Signs in at start, with the current account or a new one. Each save in the data folder whose account has no password on this device gets
/// a new account.
/// </summary>
public partial class AccountSubManager
{
    /// <summary>A wait that never ends, for routines that only wait for the game to restart.</summary>
    private static readonly IWaitable untilRestart = Wait.For(static () => false);

    /// <summary>
    /// Signs in with the current account, or creates one. Calls back only on success; after a failure the player is shown a message.
    /// </summary>
    public void Login(Action<LoginResult> doneCallback) =>
        MetaManager.instance!.StartRoutine(SignIn(LocalSaves.FindWithoutAccount(tolAuthModel), doneCallback));

    private IEnumerator SignIn(List<string> orphans, Action<LoginResult> doneCallback)
    {
        bool isHasOtherAccounts = tolAuthModel.allAccounts.Count > 0;
        if (TolRestAPI.isBackendOwn && !isHasOtherAccounts && orphans.Count == 0)
            yield return OfferFoundAccount();
        if (GetCurTolAuthClient()?.pid is not { } pid)
        {
            yield return CreateAccounts(orphans);
            doneCallback(new LoginResult
            {
                isSuccess = true,
                pid = tolAuthModel.curPID,
                isFirstSignIn = true,
                isHasOtherAccounts = isHasOtherAccounts,
            });
            yield break;
        }

        yield return OpenAccount(pid);
        TolDebug.Log("Login Success: " + pid);
        // Create accounts for saves that have none, such as those copied from another computer. Then let the player choose which account
        // to open.
        if (orphans.Count > 0)
        {
            yield return CreateAccounts(orphans);
            tolAuthModel.SetCur(pid);
            LocalSaveTolAuthModel();
            MetaManager.overrideInitGameState = TolScene.ChooseAccount;
        }
        doneCallback(new LoginResult { isSuccess = true, pid = pid });
    }

    /// <summary>
    /// Offers to open a save that exists only in the embedded backend, because all files of the client are gone. A player who declines can
    /// still open it in the settings.
    /// </summary>
    private IEnumerator OfferFoundAccount()
    {
        ApiAnswer answer = Ask("TolAuth", new() { ["action"] = "Reclaim", ["deviceId"] = Installation.Id });
        yield return answer;
        if (answer.Reply.GetValueOrDefault("pid") is not string pid)
            yield break;
        tolAuthModel.Add(new TolAuthClient(pid, answer.Reply["password"] as string, answer.Reply["jwt"] as string));
        TimeSpan since = ServerTime.Utc - DateTimeOffset.Parse((string)answer.Reply["updatedAt"]!, CultureInfo.InvariantCulture);
        bool? isWanted = null;
        new SystemDialog
        {
            Title = "Account/Choose",
            Content = new StringParamLoc("Save/Found", TimeUtil.GetTimeSpanString(since, TimeUtil.TimeSpanFormat.SingleLetter)),
            IsChoice = true,
            Accept = "Account/Open",
            OnAccept = () => isWanted = true,
            Reject = "Save/BeginAnew",
            OnReject = () => isWanted = false,
        }.Show();
        while (isWanted == null)
            yield return null;
        if (isWanted.Value)
            tolAuthModel.SetCur(pid);
    }

    /// <summary>
    /// Creates an account for each save that has none, or a single new account if there are no such saves. The account created last, which
    /// gets the newest save, becomes the current one.
    /// </summary>
    private IEnumerator CreateAccounts(List<string> orphans)
    {
        foreach (string? orphan in orphans.DefaultIfEmpty())
        {
            TolAuthClient? created = null;
            CreateNewAccount(account => created = account);
            while (created == null)
                yield return null;
            TolDebug.Log("New Account: " + created.pid);
            // Copy the save first, and set the original aside last: if the program ends in between, the next start finds the original
            // again.
            if (orphan != null)
                LocalSaves.CopyToAccount(orphan, created.pid!);
            tolAuthModel.SetCur(created.pid!);
            LocalSaveTolAuthModel();
            if (orphan != null)
                LocalSaves.KeepAsBackups(orphan, created.pid!);
        }
    }

    /// <summary>
    /// Signs in to an account, and returns only when that has worked. After a failure the player is shown a message, and the game restarts.
    /// </summary>
    private IEnumerator OpenAccount(string pid)
    {
        bool isAnswered = false;
        string? error = null;
        ServerLogin(pid, GetTolAuthClientByPid(pid)!.password!, problem => (isAnswered, error) = (true, problem));
        while (!isAnswered)
            yield return null;
        if (error == null && GetTolAuthClientByPid(pid) != null)
            yield break;

        if (error == null)
            SystemDialog.ShowAndRestart("Error/ServerMaintenance");
        else if (error.Contains("GIVEN_BACK"))
            AskToDeleteSave(pid);
        else if (IsAccountLost(error))
        {
            yield return SignInByRecoveryKey(GetTolAuthClientByPid(pid)!);
            yield return OpenAccount(pid);
            yield break;
        }
        yield return untilRestart;
    }

    /// <summary>
    /// Asks before deleting the save of an account that was deleted on another computer. If the player declines, the save moves to a new
    /// account.
    /// </summary>
    private void AskToDeleteSave(string pid) => new SystemDialog
    {
        Title = "Settings/DeleteAccount",
        Content = "Save/GivenBack",
        Footnote = "Settings/DeleteAccountHold",
        Accept = "Settings/DeleteAccountYes",
        Reject = "Save/KeepHere",
        IsDestructive = true,
        HoldSec = 3,
        OnReject = () => ClearCredentials(pid),
        OnAccept = () =>
        {
            DeleteFromDevice(pid);
            MetaManager.instance?.ForceReloadGame();
        },
    }.Show();

    /// <summary>
    /// Uses the account's recovery key to replace a password that the backend rejects, as it may after losing its data. If that fails, the
    /// save moves to a new account.
    /// </summary>
    private IEnumerator SignInByRecoveryKey(TolAuthClient account)
    {
        string? password = null;
        if (account.gardenKey is { Length: > 0 } key)
        {
            ApiAnswer proof = Ask("TolAuthSocial", new() { ["action"] = "googleToken", ["authCode"] = key });
            yield return proof;
            object? token = proof.Reply.GetValueOrDefault("token");
            ApiAnswer recovered = Ask("TolAuthSocial", new() { ["action"] = "recover", ["token"] = token });
            yield return recovered;
            if (recovered.Reply.GetValueOrDefault("accountStringId") as string == account.pid)
                password = recovered.Reply.GetValueOrDefault("password") as string;
        }
        if (password == null)
        {
            ClearCredentials(account.pid!);
            yield return untilRestart;
        }
        account.password = password;
        LocalSaveTolAuthModel();
    }

    /// <summary>Clears the credentials of an account that can't be signed in to. The next start moves its save to a new account.</summary>
    private void ClearCredentials(string pid)
    {
        TolDebug.LogError("!! Critical !! [AccountManager] reseting: " + pid);
        GetTolAuthClientByPid(pid)?.password = null;
        tolAuthModel.ClearCur();
        LocalSaveTolAuthModel();
        MetaManager.instance?.ForceReloadGame();
    }

    private static ApiAnswer Ask(string function, Dictionary<string, object?> payload)
    {
        var answer = new ApiAnswer();
        Call(function, payload, answer.Take);
        return answer;
    }
}
