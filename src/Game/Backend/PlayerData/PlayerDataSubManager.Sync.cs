using Lantern;

namespace Tolvane;

/// <summary>Keeps the save document in step with the backend's.</summary>
public partial class PlayerDataSubManager
{
    private const string SyncId = "SYNC", CheckId = "CLOUD_CHECK";

    /// <summary>What a garden has that nobody has played yet.</summary>
    private const uint FirstLock = 1;

    /// <summary>A program that was killed has not written what it had just sent.</summary>
    private static readonly TimeSpan sameState = TimeSpan.FromMinutes(2);

    private readonly List<Action> syncPlayerDataCallbacks = [];

    public void ServerSyncInit(Action doneCallback) => ServerSync(isAutoSync: false, doneCallback);

    public void ServerSyncAuto(Action doneCallback) => ServerSync(isAutoSync: true, doneCallback);

    public void ServerSync(bool isAutoSync, Action doneCallback)
    {
        syncPlayerDataCallbacks.Add(doneCallback);
        if (NumApiCalls(SyncId) > 0)
            return;
        uint? sentLock = null;
        NumApiCallsInc(SyncId);
        Send(isAutoSync ? "AutoSync" : "InitSync", tollock => sentLock = tollock, (error, reply) =>
        {
            NumApiCallsDec(SyncId);
            if (TolRestAPI.IsValidErr(error))
                OnBackendError(error!);
            else if (reply!.GetValueOrDefault("dbPlayer") != null)
                Adopt(reply!, isAutoSync);
            else if (ReadLock(reply!, "startTollock") is { } start && start == (sentLock ?? 0) && ReadLock(reply!, "tollock") is { } next)
                Confirm(next);
            else
                OnSyncError();
        });
    }

    public void ServerCheck()
    {
        NumApiCallsInc(CheckId);
        Send("Check", null, (error, _) =>
        {
            NumApiCallsDec(CheckId);
            if (TolRestAPI.IsValidErr(error))
                OnBackendError(error!);
            else
                ResetCloudCheck();
        });
    }

    /// <summary>The documents of several accounts of this device, to choose from.</summary>
    public static void ServerGetMulti(IReadOnlyList<TolAuthClient> accounts, Action<string?, List<string>?> doneCallback)
    {
        var payload = new Dictionary<string, object?> { ["action"] = "GetMulti", ["pids"] = accounts.Select(a => a.pid).ToList(), ["tokens"] = accounts.Select(a => a.jwt).ToList() };
        TolRestAPI.instance.InvokeRestAPI(new APICall("PlayerDataReadOnly", payload, (error, reply) =>
        {
            if (TolRestAPI.IsValidErr(error))
                TolRestAPI.HandleTypicalErrors(error);
            doneCallback(error, TolRestAPI.IsValidErr(error) ? null : JsonUtil.Deserialize<List<string>>(reply!, "dbPlayerStrings"));
        }) { isLoadingIcon = true });
    }

    public void ResetNextCloudSave() => secTillNextCloudSave = GlobalRandom.Range(0.66f, 1.33f) * MetaSettings.GetSettings().saveCloudSec;

    public void ResetCloudCheck() => secTillNextCloudCheck = GlobalRandom.Range(0.66f, 1.33f) * MetaSettings.GetSettings().cloudCheckSec;

    public TolLockData? GetTolLockData() => GetDbPlayer() is { } current ? new TolLockData { pid = current.pid, tollock = current.tollock } : null;

    /// <summary>Takes over a lock that came with the reply to another call; never an older one.</summary>
    public void UpdateTolLock(TolLockData lockData)
    {
        if (GetDbPlayer() is { } current && current.pid == lockData.pid && lockData.tollock >= current.tollock)
            current.UpdateTolLock(lockData.tollock);
        else
            TolDebug.LogWarning($"[PlayerDataSubManager].UpdateTolLock passes over {lockData.tollock}");
    }

    public void OnSyncError()
    {
        TolDebug.LogError($"[PlayerDataSubManager].OnSyncError Conditional Update Error, local lock {document?.tollock}");
        isLost = true;
        ShowConflict();
    }

    private void Send(string action, Action<uint>? onSending, ApiDoneCallback done)
    {
        var payload = new Dictionary<string, object?> { ["action"] = action };
        if (isRestored)
            payload["isBackup"] = true;
        TolRestAPI.instance.InvokeRestAPI(new APICall("PlayerData", payload, done)
        {
            mode = TolRestAPI.Mode.Queue,
            readyToProcessAddPayload = p =>
            {
                p.Remove("clientDbPlayer");
                if (GetDbPlayer() is not { } current)
                    return;
                p["clientDbPlayer"] = SerializerUtil.Serialize(current);
                onSending?.Invoke(current.tollock);
            },
        });
    }

    private void Adopt(Dictionary<string, object?> reply, bool isAutoSync)
    {
        if (isAutoSync)
            throw new InvalidOperationException("[PlayerDataSubManager].ServerSync We are replacing dbPlayerData with a new instance. The running game works on the old one.");
        dbPlayer theirs = JsonUtil.Deserialize<dbPlayer>(reply, "dbPlayer")!;
        if (theirs.pid != MetaManager.instance!.GetSubManager<AccountSubManager>()!.GetCurTolAuthClient()?.pid)
        {
            OnBackendError("The garden in the answer is not this account's");
            return;
        }
        if (theirs.IsTooNew)
        {
            RefuseNewer();
            return;
        }
        if (TolRestAPI.isBackendOwn && !isRestored && GetDbPlayer() is { } ours)
            Settle(ours, theirs);
        else
            TakeOver(theirs);
    }

    /// <summary>
    /// Nobody else writes to a backend inside the game. Its state is another one where a player has put the folder of another computer over
    /// this one: then the save on the disk is the garden that they brought. Only where the other was tended later they are asked.
    /// </summary>
    private void Settle(dbPlayer ours, dbPlayer theirs)
    {
        DateTimeOffset written = LocalSaves.WrittenAt(ours.pid!);
        if (theirs.updatedAt <= written + sameState)
            Keep();
        else
            new SystemDialog
            {
                Title = "Account/Choose", Content = new StringParamLoc("Save/TwoStates", Since(written), Since(theirs.updatedAt)), Accept = "Save/OpenLater", Reject = "Save/OpenEarlier", OnAccept = () => TakeOver(theirs), OnReject = Keep,
            }.Show();

        void Keep()
        {
            ours.UpdateTolLock(theirs.tollock);
            ServerSyncInit(static () => { });
        }

        static string Since(DateTimeOffset time) => TimeUtil.GetTimeSpanStringShort(ServerTime.Utc - time);
    }

    private void TakeOver(dbPlayer theirs)
    {
        // What another device has overtaken stays among the backups.
        if (document?.pid != null)
            LocalSaves.KeepBackup(document.pid);
        bool isNew = document == null && theirs.tollock <= FirstLock;
        document = theirs;
        FinishSync(isNew);
    }

    private void Confirm(uint next)
    {
        document?.UpdateTolLock(next);
        FinishSync(isNew: false);
    }

    private void FinishSync(bool isNew)
    {
        if (isRestored)
            Tell("Word/Error", isNew ? "Save/Lost" : "Save/Restored");
        isRestored = false;
        // The new lock has to be on the disk too, or the next start would come with the old one.
        SaveOnNextUpdate();
        ResetNextCloudSave();
        ResetCloudCheck();
        Action[] waiting = [.. syncPlayerDataCallbacks];
        syncPlayerDataCallbacks.Clear();
        foreach (Action callback in waiting)
            callback();
    }

    /// <summary>Errors that nobody knows end the run too, but not the progress: the restart saves it and sends it again.</summary>
    private void OnBackendError(string error)
    {
        if (error == nameof(APIError.ConditionalUpdateError))
            OnSyncError();
        else if (!TolRestAPI.HandleTypicalErrors(error, isHandleAll: false))
            SystemDialog.ShowAndRestart("Error/Login");
    }

    private static void ShowConflict() => SystemDialog.ShowAndRestart("Error/ConditionalUpdateError", "Word/Retry", "Word/Error");

    private static uint? ReadLock(Dictionary<string, object?> reply, string key) => uint.TryParse(reply.GetValueOrDefault(key)?.ToString(), out uint value) ? value : null;
}
