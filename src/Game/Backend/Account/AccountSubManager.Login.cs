using System.Collections;
using System.Globalization;
using Lantern;

namespace Tolvane;

/// <summary>Which garden a start opens: the one that was open last, one that was left here without an account, or a new one.</summary>
public partial class AccountSubManager
{
    /// <summary>For whoever only waits for the game to start anew.</summary>
    private static readonly IWaitable never = Wait.For(static () => false);

    /// <summary>Signs in with the current account, or makes one. Only a success calls back; every failure has its message.</summary>
    public void Login(Action<LoginResult> doneCallback) =>
        MetaManager.instance!.StartRoutine(SignIn(LocalSaves.FindWithout(tolAuthModel), doneCallback));

    private IEnumerator SignIn(List<string> orphans, Action<LoginResult> doneCallback)
    {
        bool isHasOtherAccounts = tolAuthModel.allAccounts.Count > 0;
        if (TolRestAPI.isBackendOwn && !isHasOtherAccounts && orphans.Count == 0)
            yield return OfferFound();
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
        // Gardens that somebody put beside the one of this computer get accounts, too, and the player says which to open.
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
    /// Where all files of the game itself are gone, its backend may still have a garden. Who begins a new one finds it in the settings.
    /// </summary>
    private IEnumerator OfferFound()
    {
        ApiAnswer answer = Ask("TolAuth", new() { ["action"] = "Reclaim", ["deviceId"] = Device.Id });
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
    /// A new account takes over the garden on the disk whose own account is lost. Of several each gets one, the newest last: that is
    /// the one to go on with, and the others can be chosen in the settings.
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
            // In this order a program that ends in between finds the garden again.
            if (orphan != null)
                LocalSaves.HandDown(orphan, created.pid!);
            tolAuthModel.SetCur(created.pid!);
            LocalSaveTolAuthModel();
            if (orphan != null)
                LocalSaves.Retire(orphan, created.pid!);
        }
    }

    /// <summary>Goes on when the account is open. Where it can't be opened, the player hears why, and the game starts anew.</summary>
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
            AskToGiveBack(pid);
        else if (IsAccountLost(error))
        {
            yield return ProveByKey(GetTolAuthClientByPid(pid)!);
            yield return OpenAccount(pid);
            yield break;
        }
        yield return never;
    }

    /// <summary>Only the player's own hand deletes what lies here. Otherwise the garden goes on, as one whose account is lost.</summary>
    private void AskToGiveBack(string pid) => new SystemDialog
    {
        Title = "Settings/DeleteAccount",
        Content = "Save/GivenBack",
        Footnote = "Settings/DeleteAccountHold",
        Accept = "Settings/DeleteAccountYes",
        Reject = "Save/KeepHere",
        IsDestructive = true,
        HoldSec = 3,
        OnReject = () => GiveUp(pid),
        OnAccept = () =>
        {
            Forget(pid);
            MetaManager.instance?.ForceReloadGame();
        },
    }.Show();

    /// <summary>
    /// A backend that lost its data knows the password of one computer alone, and the player's key opens the garden on each.
    /// </summary>
    private IEnumerator ProveByKey(TolAuthClient account)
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
            GiveUp(account.pid!);
            yield return never;
        }
        account.password = password;
        LocalSaveTolAuthModel();
    }

    /// <summary>Nobody can open the account any more; the next start gives its garden to a new one.</summary>
    private void GiveUp(string pid)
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
