using System.Globalization;

namespace Tolvane;

/// <summary>Which garden a start opens: the one that was open last, one that was left here without an account, or a new one.</summary>
public partial class AccountSubManager
{
    /// <summary>Signs in with the current account, or makes one. Only a success calls back; every failure has its message.</summary>
    public void Login(Action<LoginResult> doneCallback)
    {
        if (GetCurTolAuthClient() is { } account)
        {
            ServerLogin(account.pid!, account.password!, error => OnLogin(account.pid!, error, doneCallback));
            return;
        }
        var result = new LoginResult { isFirstSignIn = true, isHasOtherAccounts = tolAuthModel.allAccounts.Count > 0 };
        var orphans = new Queue<string>(LocalSaves.FindWithout(tolAuthModel));
        if (TolRestAPI.isBackendOwn && orphans.Count == 0 && !result.isHasOtherAccounts)
            OfferFound(() => CreateAccount(orphans, result, doneCallback), doneCallback);
        else
            CreateAccount(orphans, result, doneCallback);
    }

    /// <summary>Where all files of the game itself are gone, its backend may still have a garden. Who begins a new one finds it in the settings.</summary>
    private void OfferFound(Action beginAnew, Action<LoginResult> doneCallback) =>
        Call("TolAuth", new() { ["action"] = "Reclaim", ["deviceId"] = Device.Id }, (error, reply) =>
        {
            if (TolRestAPI.IsValidErr(error) || reply?.GetValueOrDefault("pid") is not string pid)
            {
                beginAnew();
                return;
            }
            tolAuthModel.Add(new TolAuthClient(pid, reply["password"] as string, reply["jwt"] as string));
            TimeSpan since = ServerTime.Utc - DateTimeOffset.Parse((string)reply["updatedAt"]!, CultureInfo.InvariantCulture);
            new SystemDialog
            {
                Title = "Account/Choose", Content = new StringParamLoc("Save/Found", TimeUtil.GetTimeSpanStringShort(since)), Accept = "Account/Open", Reject = "Save/BeginAnew", OnReject = beginAnew, IsChoice = true,
                OnAccept = () =>
                {
                    tolAuthModel.SetCur(pid);
                    Login(doneCallback);
                },
            }.Show();
        });

    /// <summary>
    /// A new account takes over the garden on the disk whose own account is lost. Of several each gets one, the newest last: that is
    /// the one to go on with, and the others can be chosen in the settings.
    /// </summary>
    private void CreateAccount(Queue<string> orphans, LoginResult result, Action<LoginResult> doneCallback) =>
        ServerCreateNewAccountToken(token => ServerCreateNewAccount(token, created =>
        {
            TolDebug.Log("New Account: " + created.pid);
            // In this order a program that ends in between finds the garden again.
            string? orphan = orphans.TryDequeue(out string? next) ? next : null;
            if (orphan != null)
                LocalSaves.HandDown(orphan, created.pid!);
            tolAuthModel.SetCur(created.pid!);
            LocalSaveTolAuthModel();
            if (orphan != null)
                LocalSaves.Retire(orphan, created.pid!);
            if (orphans.Count > 0)
            {
                CreateAccount(orphans, result, doneCallback);
                return;
            }
            (result.pid, result.isSuccess) = (created.pid, true);
            doneCallback(result);
        }));

    private void OnLogin(string pid, string? error, Action<LoginResult> doneCallback)
    {
        if (error?.Contains("GIVEN_BACK") == true)
            AskToGiveBack(pid);
        else if (IsAccountLost(error))
            ProveByKey(pid, () => Login(doneCallback), () => GiveUp(pid));
        else if (error == null && GetTolAuthClientByPid(pid) != null)
        {
            TolDebug.Log("Login Success: " + pid);
            TakeInOthers(pid, () => doneCallback(new LoginResult { isSuccess = true, pid = pid }));
        }
        else if (error == null)
        {
            // The account went while the backend was asked.
            SystemDialog.ShowAndRestart("Error/ServerMaintenance");
        }
    }

    /// <summary>Only the player's own hand deletes what lies here. Otherwise the garden goes on, as one whose account is lost.</summary>
    private void AskToGiveBack(string pid) => new SystemDialog
    {
        Title = "Settings/DeleteAccount", Content = "Save/GivenBack", Accept = "Settings/DeleteAccountYes", Reject = "Save/KeepHere", IsDestructive = true, HoldSec = 3, Footnote = "Settings/DeleteAccountHold",
        OnReject = () => GiveUp(pid),
        OnAccept = () =>
        {
            Forget(pid);
            MetaManager.instance?.ForceReloadGame();
        },
    }.Show();

    /// <summary>A backend that lost its data knows the password of one computer alone, and the player's key opens the garden on each.</summary>
    private void ProveByKey(string pid, Action onProved, Action onFailed)
    {
        if (GetTolAuthClientByPid(pid) is not { gardenKey: { Length: > 0 } key } account)
        {
            onFailed();
            return;
        }
        Call("TolAuthSocial", new() { ["action"] = "googleToken", ["authCode"] = key }, (_, proof) =>
            Call("TolAuthSocial", new() { ["action"] = "recover", ["token"] = proof?.GetValueOrDefault("token") }, (_, reply) =>
            {
                if (reply?.GetValueOrDefault("accountStringId") as string != pid || reply?.GetValueOrDefault("password") is not string password)
                {
                    onFailed();
                    return;
                }
                account.password = password;
                LocalSaveTolAuthModel();
                onProved();
            }));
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

    /// <summary>Gardens that somebody put beside the one of this computer get accounts, too, and the player says which to open.</summary>
    private void TakeInOthers(string pid, Action doneCallback)
    {
        var others = new Queue<string>(LocalSaves.FindWithout(tolAuthModel));
        if (others.Count == 0)
        {
            doneCallback();
            return;
        }
        CreateAccount(others, new LoginResult(), _ =>
        {
            tolAuthModel.SetCur(pid);
            LocalSaveTolAuthModel();
            MetaManager.overrideInitGameState = TolScene.ChooseAccount;
            doneCallback();
        });
    }
}
