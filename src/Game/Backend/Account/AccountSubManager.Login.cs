using System.Collections;
using System.Globalization;
using Lantern;

namespace Tolvane;

/// <summary>
/// Signs in at start, with the current account or a new one. If the data folder has saves of accounts without a password on this device,
/// such as another computer's, these accounts are added. With a shared backend, such saves move to new accounts.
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
        if (LocalSaves.NeedsUpdate && !UsableAccounts.Any())
        {
            SystemDialog.ShowAndRestart("Save/TooNew", "Word/Retry", "Word/Error");
            yield return untilRestart;
        }
        bool isHasOtherAccounts = tolAuthModel.allAccounts.Count > 0;
        if (TolRestAPI.isBackendOwn && !isHasOtherAccounts && orphans.Count == 0)
            yield return OfferFoundAccount();
        if (GetCurTolAuthClient()?.pid is not { } pid)
        {
            yield return AddAccounts(orphans);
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
        // Add accounts for saves that have none, such as those copied from another computer. Then let the player choose which account to
        // open, unless the disk is full: the choice would be forgotten, and the next start would add the same accounts again.
        if (orphans.Count > 0)
            yield return AddAccounts(orphans, static () => MetaManager.overrideInitGameState = TolScene.ChooseAccount);
        doneCallback(new LoginResult { isSuccess = true, pid = tolAuthModel.curPID });
    }

    /// <summary>
    /// Offers to open a save that exists only in the embedded backend, because all files of the client are gone. A player who declines can
    /// still open it in the settings.
    /// </summary>
    private IEnumerator OfferFoundAccount()
    {
        ApiAnswer answer = Reclaim();
        yield return answer;
        if (Add(answer) is not { } pid)
            yield break;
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
    /// Adds an account for each save that has none on this device, or creates a single new account if there are no such saves. With the
    /// backend inside the game, each save stays under its account: two computers that share only the saves would otherwise move them back
    /// and forth. If there is no current account, the one added last becomes it, which has the newest save. Calls back for each account
    /// that could be stored.
    /// </summary>
    private IEnumerator AddAccounts(List<string> orphans, Action? onStored = null)
    {
        // Up to version 1.1.7, another computer moved saves to its own accounts. If it has moved the current one, open the newest instead.
        bool hasCurrent = GetCurTolAuthClient()?.pid is { } current && (!TolRestAPI.isBackendOwn || LocalSaves.Exists(current));
        foreach (string? orphan in orphans.DefaultIfEmpty())
        {
            string? pid = null;
            if (orphan != null && TolRestAPI.isBackendOwn)
            {
                ApiAnswer answer = Reclaim(LocalSaves.AccountFor(orphan));
                yield return answer;
                pid = Add(answer);
            }
            if (pid == null)
            {
                CreateNewAccount(account => pid = account.pid);
                while (pid == null)
                    yield return null;
                TolDebug.Log("New Account: " + pid);
            }
            bool isMoved = orphan != null && orphan != pid;
            // Copy the save first, and set the original aside last: if the program ends in between, the next start finds the original
            // again.
            try
            {
                if (isMoved)
                    LocalSaves.CopyToAccount(orphan!, pid);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException
                && (GetCurTolAuthClient() != null || orphan != orphans[^1]))
            {
                // The disk is full: the save waits for the next start. If there is no other to open, the player gets a message.
                TolDebug.LogError("[AccountSubManager].AddAccounts", e.Message);
                // It can be the current account, if a sync program has removed its save and brings another computer's copy.
                if (pid != tolAuthModel.curPID)
                    tolAuthModel.DeleteAccount(pid);
                LocalSaveTolAuthModel();
                continue;
            }
            if (!hasCurrent)
                tolAuthModel.SetCur(pid);
            LocalSaveTolAuthModel();
            if (onStored != null && IsStored(pid))
                onStored();
            if (isMoved)
                LocalSaves.KeepAsBackups(orphan!, pid);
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

    /// <summary>
    /// Asks the embedded backend for a new password for an account, or for the one played last. A shared backend refuses this.
    /// </summary>
    private static ApiAnswer Reclaim(string? pid = null) =>
        Ask("TolAuth", new() { ["action"] = "Reclaim", ["pid"] = pid, ["deviceId"] = Installation.Id });

    /// <summary>Adds the account that <see cref="Reclaim"/> has returned. Returns its ID; null if there is none.</summary>
    private string? Add(ApiAnswer reclaimed)
    {
        if (reclaimed.Reply.GetValueOrDefault("pid") is not string pid)
            return null;
        tolAuthModel.Add(new TolAuthClient(pid, reclaimed.Reply["password"] as string, reclaimed.Reply["jwt"] as string));
        return pid;
    }

    private static ApiAnswer Ask(string function, Dictionary<string, object?> payload)
    {
        var answer = new ApiAnswer();
        Call(function, payload, answer.Take);
        return answer;
    }
}
