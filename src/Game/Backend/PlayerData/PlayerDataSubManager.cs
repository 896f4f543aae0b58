using Lantern;

namespace Tolvane;

/// <summary>
/// Owns the save document: on disk every few seconds, at the backend every few minutes. The backend refuses what does not follow
/// on its own version; then its document wins and the game starts anew with it.
/// </summary>
public class PlayerDataSubManager : MetaSubManager
{
    private const string SyncId = "SYNC", CheckId = "CLOUD_CHECK";

    /// <summary>What a garden has that nobody has played yet.</summary>
    private const uint FirstLock = 1;

    /// <summary>One that fails may be chance; so many in a row are worth a word.</summary>
    private const int FailuresUntilTold = 3;

    /// <summary>A program that was killed has not written what it had just sent.</summary>
    private static readonly TimeSpan sameState = TimeSpan.FromMinutes(2);

    private readonly List<Action> syncPlayerDataCallbacks = [];
    private readonly CountedLocks saveLocks = new();
    private readonly Queue<SystemDialog> untold = new();
    private dbPlayer? document;
    private float secTillNextLocalSave = 3, secTillNextCloudSave = 60, secTillNextCloudCheck = 120;
    private bool isRestored, isLost;
    private int numFailedSaves;

    /// <summary>The document of the account that is signed in; none while it is not there, or another's.</summary>
    public dbPlayer? GetDbPlayer() =>
        document?.pid != null && document.pid == MetaManager.instance?.GetSubManager<AccountSubManager>()?.GetCurTolAuthClient()?.pid ? document : null;

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => false;

    public override void Initialize(MetaManager root, dbPlayer? db)
    {
        base.Initialize(root, db);
        if (root.GetSubManager<AccountSubManager>()?.GetCurTolAuthClient()?.pid is { } pid)
            document = LocalSaves.Load(pid, out isRestored);
        if (document is { IsTooNew: true })
        {
            RefuseNewer();
            return;
        }
        ServerSyncInit(() => OnInit(root, GetDbPlayer()));
    }

    public override void OnUpdate(MetaManager root, dbPlayer? db)
    {
        base.OnUpdate(root, db);
        while (root.IsInFirstScene && untold.TryDequeue(out SystemDialog? message))
            message.Show();
        secTillNextLocalSave -= Clock.UnscaledDelta;
        if (!HasOngoingApi())
        {
            secTillNextCloudSave -= Clock.UnscaledDelta;
            secTillNextCloudCheck -= Clock.UnscaledDelta;
        }
        ForceUpdateCheck(isCheckLocalSave: true, isCheckCloudSave: true);
    }

    public override void OnApplicationPause()
    {
        base.OnApplicationPause();
        SaveNow();
    }

    public override void OnApplicationResume()
    {
        base.OnApplicationResume();
        secTillNextCloudCheck = 3;
    }

    /// <summary>Every restart goes through here: nothing of the last seconds is left behind.</summary>
    public override void OnDestroy()
    {
        base.OnDestroy();
        SaveNow();
    }

    // Local

    /// <summary>While any lock is held nothing is saved: a change of several steps is under way.</summary>
    public bool IsSaveLock() => saveLocks.IsHeld;

    public void IncSaveLock(string key) => saveLocks.Inc(key);

    public void DecSaveLock(string key)
    {
        saveLocks.Dec(key);
        if (!saveLocks.IsHeld)
            SaveOnNextUpdate();
    }

    public void SaveOnNextUpdate() => secTillNextLocalSave = 0;

    public void LocalSaveDbPlayerData()
    {
        TellOutcome();
        // After a lost race the backend's document counts, not this one.
        if (GetDbPlayer() is not { } current || isLost)
            return;
        LocalSaves.Save(current);
        secTillNextLocalSave = MetaSettings.GetSettings().saveLocalSec;
    }

    /// <summary>The player hears once that nothing gets to the disk, and once that it does again.</summary>
    private void TellOutcome()
    {
        if (LocalSaves.TakeOutcome() is not { } problem)
            return;
        if (problem != "")
        {
            TolDebug.LogError("[PlayerDataSubManager].LocalSaveDbPlayerData", problem);
            if (++numFailedSaves == FailuresUntilTold)
                Tell("Word/Error", "Save/Failing");
            return;
        }
        if (numFailedSaves >= FailuresUntilTold)
            Tell("", "Save/WorksAgain");
        numFailedSaves = 0;
    }

    /// <summary>Waits for the first scene: a message on the loading screen goes with it, unread.</summary>
    private void Tell(string title, string content) => untold.Enqueue(new SystemDialog { Title = title, Content = content, Accept = "Word/Ok", IsCritical = false });

    /// <summary>Does whatever is due of saving, syncing and checking.</summary>
    public void ForceUpdateCheck(bool isCheckLocalSave, bool isCheckCloudSave)
    {
        if (IsSaveLock())
            return;
        if (isCheckLocalSave && secTillNextLocalSave <= 0)
            LocalSaveDbPlayerData();
        if (!isCheckCloudSave || HasOngoingApi())
            return;
        if (secTillNextCloudSave <= 0)
        {
            ServerSyncAuto(static () => { });
            ResetNextCloudSave();
        }
        else if (secTillNextCloudCheck <= 0)
        {
            ServerCheck();
            ResetCloudCheck();
        }
    }

    // Backend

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
            ShowConflict();
    }

    /// <summary>Answers whether everything is on the disk. It never is while a change of several steps is under way.</summary>
    public bool SaveNow()
    {
        if (IsSaveLock())
            return false;
        LocalSaveDbPlayerData();
        return LocalSaves.Finish() && !isLost;
    }

    /// <summary>
    /// For a garden that reads well and can't be played: the next start opens the newest version that can. False where that would help
    /// nothing; then the fault is elsewhere. Either way nothing of this run is saved any more.
    /// </summary>
    public bool GoBack(Func<PlayerData, bool> isPlayable)
    {
        isLost = true;
        return GetDbPlayer() is { } current && LocalSaves.GoBack(current, older => isPlayable(older.playerData));
    }

    /// <summary>Deletes the save of an account that is gone; from now on this game saves nothing more.</summary>
    public void DeleteSave(string pid)
    {
        IncSaveLock("DELETED");
        LocalSaves.Delete(pid);
    }

    /// <summary>The start waits here; nothing has been read into the game, and nothing will be written.</summary>
    private void RefuseNewer()
    {
        isLost = true;
        SystemDialog.ShowAndRestart("Save/TooNew", "Word/Retry", "Word/Error");
    }

    private static void ShowConflict() => SystemDialog.ShowAndRestart("Error/ConditionalUpdateError", "Word/Retry", "Word/Error");

    private static uint? ReadLock(Dictionary<string, object?> reply, string key) => uint.TryParse(reply.GetValueOrDefault(key)?.ToString(), out uint value) ? value : null;
}
