using Lantern;

namespace Tolvane;

/// <summary>Keeps the save document in step with the backend's.</summary>
public partial class PlayerDataSubManager
{
    private const string SyncId = "SYNC", CheckId = "CLOUD_CHECK";

    /// <summary>What a garden has that nobody has played yet.</summary>
    private const uint FirstLock = 1;

    /// <summary>A program that was killed has not written what it had just sent.</summary>
    private static readonly TimeSpan justSent = TimeSpan.FromMinutes(2);

    private readonly List<Action> syncPlayerDataCallbacks = [];

    /// <summary>Another one for each garden that is opened: its writes build on one another.</summary>
    private string run = SaveLineage.NewRun();

    public void ServerSyncInit(Action doneCallback) => ServerSync(isAutoSync: false, doneCallback);

    public void ServerSyncAuto(Action doneCallback) => ServerSync(isAutoSync: true, doneCallback);

    public void ServerSync(bool isAutoSync, Action doneCallback)
    {
        syncPlayerDataCallbacks.Add(doneCallback);
        if (NumApiCalls(SyncId) > 0)
            return;
        uint? sentLock = null;
        NumApiCallsInc(SyncId);
        Send(isAutoSync ? "AutoSync" : "InitSync", NameWrite, (error, reply) =>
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

        void NameWrite(dbPlayer current)
        {
            sentLock = current.tollock;
            current.lineage.Write(run, IncomeMark.Of(SerializerUtil.SerializeToBytes(current)));
            // However the program ends, its garden knows what this backend got, also after it went on with another one.
            if (isAutoSync)
                LocalSaveDbPlayerData();
        }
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

    public TolLockData? GetTolLockData() => GetDbPlayer() is { } current ? new TolLockData { pid = current.pid, tollock = current.tollock, writes = current.lineage.writes } : null;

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
        ShowConflict();
    }

    private void Send(string action, Action<dbPlayer>? onSending, ApiDoneCallback done)
    {
        var payload = new Dictionary<string, object?> { ["action"] = action };
        if (isRestored)
            payload["isBackup"] = true;
        // A backend that doesn't know the player yet takes over the name, the race and the rooms.
        if (action == "InitSync" && GetDbPlayer()?.pid is { } pid)
            payload["clientDbPlayerAux"] = LocalSaves.LoadAux(pid);
        TolRestAPI.instance.InvokeRestAPI(new APICall("PlayerData", payload, done)
        {
            mode = TolRestAPI.Mode.Queue,
            readyToProcessAddPayload = p =>
            {
                p.Remove("clientDbPlayer");
                if (GetDbPlayer() is not { } current)
                    return;
                onSending?.Invoke(current);
                p["clientDbPlayer"] = SerializerUtil.Serialize(current);
            },
        });
    }

    private void Adopt(Dictionary<string, object?> reply, bool isAutoSync)
    {
        if (isAutoSync)
            throw new InvalidOperationException("[PlayerDataSubManager].ServerSync We are replacing dbPlayerData with a new instance. The running game works on the old one.");
        string? error = null;
        if (TolRestAPI.Read<dbPlayer>(reply, "dbPlayer", ref error) is not { } theirs || theirs.pid != MetaManager.instance!.GetSubManager<AccountSubManager>()!.GetCurTolAuthClient()?.pid)
        {
            OnBackendError(error ?? "The garden in the answer is not this account's");
            return;
        }
        if (theirs.IsTooNew)
        {
            RefuseNewer();
            return;
        }
        string? theirAux = reply.GetValueOrDefault("dbPlayerAux") is { } known ? JsonUtil.Serialize(known) : null;
        if (GetDbPlayer() is not { } ours)
        {
            TakeOver(theirs, theirAux);
            return;
        }
        // Each by the clock that it was written by.
        TimeSpan here = DateTimeOffset.UtcNow - LocalSaves.WrittenAt(ours.pid!), there = (TimeUtil.ParseTime(reply.GetValueOrDefault("serverTime") as string) ?? ServerTime.Utc) - theirs.updatedAt;
        // Nobody else writes to a backend inside the game: where it is ahead, somebody has put an older save back.
        bool isPutBack = TolRestAPI.isBackendOwn && !isRestored && there + justSent < here;
        if (ours.lineage.IsPartOf(theirs.lineage, IncomeMark.Of(SerializerUtil.SerializeToBytes(ours))) && !isPutBack)
            TakeOver(theirs, theirAux);
        else
            Settle(ours, here, theirs, there, theirAux);
    }

    /// <summary>
    /// Both have something that the other lacks: two computers went on from one garden, or a folder was copied. The player says which one
    /// to open, and the other one stays as a garden of its own.
    /// </summary>
    private void Settle(dbPlayer ours, TimeSpan here, dbPlayer theirs, TimeSpan there, string? theirAux)
    {
        bool isOursLater = here < there;
        new SystemDialog
        {
            Title = "Account/Choose", Content = new StringParamLoc("Save/TwoStates", Since(isOursLater ? there : here), Since(isOursLater ? here : there)), Footnote = "Save/OtherStays",
            Accept = "Save/OpenLater", Reject = "Save/OpenEarlier", OnAccept = () => Choose(isOursLater), OnReject = () => Choose(!isOursLater), IsChoice = true,
        }.Show();

        void Choose(bool isOurs)
        {
            if (isOurs)
                GiveAccount(theirs, theirAux, Keep);
            else
                GiveAccount(ours, LocalSaves.LoadAux(ours.pid!), () => TakeOver(theirs, theirAux));
        }

        void Keep()
        {
            LocalSaves.PreferAux(ours.pid!, theirAux);
            ours.UpdateTolLock(theirs.tollock);
            ours.lineage.Replace(theirs.lineage);
            ServerSyncInit(static () => { });
        }

        static string Since(TimeSpan time) => TimeUtil.GetTimeSpanStringShort(time > TimeSpan.Zero ? time : TimeSpan.Zero);
    }

    /// <summary>It lies beside the other gardens of this computer, with its name, race and rooms, and reaches the backend when it is first opened.</summary>
    private static void GiveAccount(dbPlayer garden, string? aux, Action done)
    {
        AccountSubManager accounts = MetaManager.instance!.GetSubManager<AccountSubManager>()!;
        accounts.ServerCreateNewAccountToken(token => accounts.ServerCreateNewAccount(token, account =>
        {
            string? pid = garden.pid;
            if (aux != null)
                LocalSaves.SaveAux(account.pid!, aux.Replace(pid!, account.pid!, StringComparison.Ordinal));
            garden.pid = account.pid;
            LocalSaves.Save(garden);
            bool isKept = LocalSaves.Finish();
            garden.pid = pid;
            // Without room for both, neither takes the other's place.
            if (isKept)
                done();
            else
                SystemDialog.ShowAndRestart("Save/Failing", "Word/Retry", "Word/Error");
        }));
    }

    private void TakeOver(dbPlayer theirs, string? theirAux)
    {
        // The next start must not bring the race of the garden that was here.
        if (theirAux != null)
            LocalSaves.SaveAux(theirs.pid!, theirAux);
        // What another device has overtaken stays among the backups.
        if (document?.pid != null)
            LocalSaves.KeepBackup(document.pid);
        bool isNew = document == null && theirs.tollock <= FirstLock;
        document = theirs;
        run = SaveLineage.NewRun();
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
        document?.lineage.run = run;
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
