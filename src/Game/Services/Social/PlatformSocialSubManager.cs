namespace Tolvane.Social;

/// <summary>
/// Links the account to the player's identity on a platform. If that identity already belongs to an account that isn't on this device, adds
/// that account to the device. Never runs for minors. If linking fails, it isn't retried until the next start.
/// </summary>
public abstract class PlatformSocialSubManager : MetaSubManager
{
    /// <summary>
    /// Called when the player's search for another account finds none; null while no search is running. During a search, the platform
    /// identity isn't linked to the current account.
    /// </summary>
    protected Action? onNothingFound;

    private static AccountSubManager Accounts => MetaManager.instance!.GetSubManager<AccountSubManager>()!;

    /// <summary>Whether the service can start: only after the end of start-up, because the result may restart the game.</summary>
    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) =>
        base.IsReadyToInit(root, db) && root.IsInFirstScene && !TolConsentManager.IsPlayerAgeMinor();

    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        InitiateSignIn();
        base.OnInit(root, db);
    }

    protected abstract void InitiateSignIn();

    /// <summary>Called when the platform identity belongs to an account on this device.</summary>
    protected abstract void OnOwnerKnown(TolAuthClient owner);

    protected abstract void UpdateRestAPIParamsWithAuthToken(Dictionary<string, object?> parameters);

    protected void OnAuthTokenReady() =>
        Call("accountLookUp", [],
            reply => OnServerAccountLookUp(reply.GetValueOrDefault("accountID") as string,
                reply.GetValueOrDefault("accountUpdatedAt") as string));

    protected void Call(string action, Dictionary<string, object?> payload, Action<Dictionary<string, object?>> onSuccess)
    {
        payload["action"] = action;
        UpdateRestAPIParamsWithAuthToken(payload);
        NumApiCallsInc("DEFAULT");
        TolRestAPI.instance.InvokeRestAPI(new APICall("TolAuthSocial", payload, (error, reply) =>
        {
            NumApiCallsDec("DEFAULT");
            if (!TolRestAPI.IsValidErr(error))
            {
                onSuccess(reply!);
                return;
            }
            TolDebug.LogError($"[PlatformSocialSubManager].{action}", error);
            EndSearch();
        })
        { mode = TolRestAPI.Mode.Queue });
    }

    private void OnServerAccountLookUp(string? pid, string? accountUpdatedAt)
    {
        TolAuthClient current = Accounts.GetCurTolAuthClient()!;
        TolAuthClient? known = pid == null ? null : Accounts.UsableAccounts.FirstOrDefault(a => a.pid == pid);
        if (known != null)
            OnOwnerKnown(known);
        if (string.IsNullOrEmpty(pid) && onNothingFound == null)
            Call("link", new() { ["jwtToken"] = current.jwt }, _ =>
            {
                TolDebug.Log("[PlatformSocialSubManager] Link Account Success");
                OnOwnerKnown(current);
            });
        else if (known == null && TimeUtil.ParseTime(accountUpdatedAt) != null)
            Call("recover", new() { ["deviceId"] = Installation.Id, ["accountUpdatedAt"] = accountUpdatedAt }, OnServerAccountRecovered);
        else if (known != null && known != current && onNothingFound != null)
            LetChoose(known);
        else
            EndSearch();
    }

    private void OnServerAccountRecovered(Dictionary<string, object?> reply)
    {
        if (reply.GetValueOrDefault("accountStringId") is not string pid || reply.GetValueOrDefault("password") is not string password)
            return;
        Accounts.AddTolAuthClient(new TolAuthClient(pid, password, null));
        TolAuthClient found = Accounts.GetTolAuthClientByPid(pid)!;
        OnOwnerKnown(found);
        LetChoose(found);
    }

    /// <summary>Restarts the game in the scene where the player chooses an account.</summary>
    private void LetChoose(TolAuthClient found)
    {
        onNothingFound = null;
        // Save before switching accounts, because only the current account's save is written.
        MetaManager.instance!.GetSubManager<PlayerDataSubManager>()!.SaveNow();
        Accounts.SetCurTolAuthPid(found.pid!);
        Accounts.LocalSaveTolAuthModel();
        MetaManager.instance.ForceReloadGame(TolScene.ChooseAccount);
    }

    private void EndSearch()
    {
        Action? tell = onNothingFound;
        onNothingFound = null;
        tell?.Invoke();
    }
}
