namespace Tolvane.Social;

/// <summary>
/// Ties the garden to the player's identity on a platform: a garden that is not tied yet is tied now, and one that is tied but not on
/// this device is fetched. Minors are never asked, and a step that fails ends it for this run.
/// </summary>
public abstract class PlatformSocialSubManager : MetaSubManager
{
    /// <summary>The garden can be found by the player's identity from now on.</summary>
    public Action? onLinked;

    /// <summary>What it finds may restart the game, so the start comes first.</summary>
    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => base.IsReadyToInit(root, db) && root.IsInFirstScene && !TolConsentManager.IsPlayerAgeMinor();

    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        InitiateSignIn();
        base.OnInit(root, db);
    }

    protected abstract void InitiateSignIn();

    protected abstract void UpdateRestAPIParamsWithAuthToken(Dictionary<string, object?> parameters);

    protected void OnAuthTokenReady() => Call("accountLookUp", [], reply => OnServerAccountLookUp(reply.GetValueOrDefault("accountID") as string, reply.GetValueOrDefault("accountUpdatedAt") as string));

    protected void Call(string action, Dictionary<string, object?> payload, Action<Dictionary<string, object?>> onSuccess)
    {
        payload["action"] = action;
        UpdateRestAPIParamsWithAuthToken(payload);
        NumApiCallsInc("DEFAULT");
        TolRestAPI.instance.InvokeRestAPI(new APICall("TolAuthSocial", payload, (error, reply) =>
        {
            NumApiCallsDec("DEFAULT");
            if (TolRestAPI.IsValidErr(error))
                TolDebug.LogError($"[PlatformSocialSubManager].{action}", error);
            else
                onSuccess(reply!);
        }) { mode = TolRestAPI.Mode.Queue });
    }

    private void OnServerAccountLookUp(string? pid, string? accountUpdatedAt)
    {
        AccountSubManager accounts = MetaManager.instance!.GetSubManager<AccountSubManager>()!;
        if (string.IsNullOrEmpty(pid))
            Call("link", new() { ["jwtToken"] = accounts.GetCurTolAuthClient()!.jwt }, _ =>
            {
                TolDebug.Log("[PlatformSocialSubManager] Link Account Success");
                onLinked?.Invoke();
            });
        else if (accounts.GetTolAuthClientByPid(pid) == null && TimeUtil.ParseTime(accountUpdatedAt) != null)
            Call("recover", new() { ["deviceId"] = Device.Id, ["accountUpdatedAt"] = accountUpdatedAt }, OnServerAccountRecovered);
    }

    /// <summary>The player decides which of the gardens to open now.</summary>
    private static void OnServerAccountRecovered(Dictionary<string, object?> reply)
    {
        if (reply.GetValueOrDefault("accountStringId") is not string pid || reply.GetValueOrDefault("password") is not string password)
            return;
        AccountSubManager accounts = MetaManager.instance!.GetSubManager<AccountSubManager>()!;
        accounts.AddTolAuthClient(new TolAuthClient(pid, password, null));
        accounts.SetCurTolAuthPid(pid);
        accounts.LocalSaveTolAuthModel();
        MetaManager.instance.ForceReloadGame(TolScene.ChooseAccount);
    }
}
