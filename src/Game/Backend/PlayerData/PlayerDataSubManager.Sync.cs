using System.Collections;
using System.Text;
using Lantern;
using Tolvane.Merrowdale.Loot;

namespace Tolvane;

/// <summary>Synchronizes the save document with the backend.</summary>
public partial class PlayerDataSubManager
{
    private const string SyncId = "SYNC", CheckId = "CLOUD_CHECK";

    /// <summary>Version number of a save that has never been played.</summary>
    private const uint FirstLock = 1;

    private readonly List<Action> syncPlayerDataCallbacks = [];

    /// <summary>The part of the write IDs that identifies the current run. Opening another save begins a new run.</summary>
    private string run = SaveLineage.NewRun();

    /// <summary>ID of the last write that the backend has confirmed.</summary>
    private string? confirmedWrite;

    public void ServerSyncInit(Action doneCallback) => ServerSync(isAutoSync: false, doneCallback);

    public void ServerSyncAuto(Action doneCallback) => ServerSync(isAutoSync: true, doneCallback);

    public void ServerSync(bool isAutoSync, Action doneCallback)
    {
        syncPlayerDataCallbacks.Add(doneCallback);
        if (NumApiCalls(SyncId) > 0)
            return;
        NumApiCallsInc(SyncId);
        MetaManager.instance!.StartRoutine(Sync(isAutoSync));
    }

    private IEnumerator Sync(bool isAutoSync)
    {
        if (isAutoSync && GetDbPlayer() is { } current && !LocalSaves.IsSavedButForIncome(current))
            LocalSaveDbPlayerData();
        while (!LocalSaves.IsIdle)
            yield return null;
        // Skip the sync if the save can't be serialized; the callbacks wait for the next one. The sync at the start is never skipped,
        // because the game waits for it.
        if (isAutoSync && LocalSaves.SerializeError != null)
        {
            NumApiCallsDec(SyncId);
            yield break;
        }
        LocalSaves.Copy? sent = null;
        // Retries send the copy of the first attempt: if only the reply was lost, the backend repeats that reply.
        ApiAnswer answer = Send(isAutoSync ? "AutoSync" : "InitSync", copy => sent ??= copy);
        yield return answer;
        // If the request is too large for the backend, send the save alone, without the player's name, race and rooms.
        if (!isAutoSync && TolRestApiUtil.IsTooLong(answer.Error))
        {
            answer = Send("InitSync", copy => sent ??= copy, isAlone: true);
            yield return answer;
        }

        NumApiCallsDec(SyncId);
        if (answer.Error != null)
            OnBackendError(answer.Error);
        else if (answer.Reply.GetValueOrDefault("dbPlayer") == null)
            Confirm(sent, answer.Reply);
        else if (!isAutoSync)
            yield return Adopt(answer.Reply);
        else
            throw new InvalidOperationException(
                "[PlayerDataSubManager].ServerSync We are replacing dbPlayerData with a new instance. The running game works on the old one.");
    }

    public void ServerCheck() => MetaManager.instance!.StartRoutine(Check());

    private IEnumerator Check()
    {
        NumApiCallsInc(CheckId);
        ApiAnswer answer = Send("Check");
        yield return answer;
        NumApiCallsDec(CheckId);
        if (answer.Error != null)
            OnBackendError(answer.Error);
        else
            ResetCloudCheck();
    }

    /// <summary>Requests the saves of several accounts of this device, from which the player chooses.</summary>
    public void ServerGetMulti(string[] pids, Action<string?, string[]?> doneCallback)
    {
        AccountSubManager accounts = MetaManager.instance!.GetSubManager<AccountSubManager>()!;
        var payload = new Dictionary<string, object?>
        {
            ["action"] = "GetMulti",
            ["pids"] = pids,
            ["tokens"] = Array.ConvertAll(pids, pid => accounts.GetTolAuthClientByPid(pid)?.jwt),
        };
        TolRestAPI.instance.InvokeRestAPI(new APICall("PlayerDataReadOnly", payload, (error, reply) =>
        {
            if (TolRestAPI.IsValidErr(error))
                TolRestAPI.HandleTypicalErrors(error);
            doneCallback(error, TolRestAPI.IsValidErr(error) ? null : JsonUtil.Deserialize<string[]>(reply!, "dbPlayerStrings"));
        })
        { isLoadingIcon = true });
    }

    public void ResetNextCloudSave() => secTillNextCloudSave = GlobalRandom.Range(0.66f, 1.33f) * MetaSettings.GetSettings().saveCloudSec;

    public void ResetCloudCheck() => secTillNextCloudCheck = GlobalRandom.Range(0.66f, 1.33f) * MetaSettings.GetSettings().cloudCheckSec;

    public TolLockData? GetTolLockData() =>
        GetDbPlayer() is { } current
            ? new TolLockData { pid = current.pid, tollock = current.tollock, writes = current.lineage.writes }
            : null;

    /// <summary>
    /// Sets the save's version number from the reply to a call other than a sync. Ignores an older number, or one for another account.
    /// </summary>
    public void UpdateTolLock(TolLockData lockData)
    {
        if (GetDbPlayer() is { } current && current.pid == lockData.pid && lockData.tollock >= current.tollock)
            current.UpdateTolLock(lockData.tollock);
        else
            TolDebug.LogWarning($"[PlayerDataSubManager].UpdateTolLock passes over {lockData.tollock}");
    }

    /// <summary>
    /// Handles a conflict: another device has sent a save since the last sync. If the player has also played here, the next start asks
    /// which save to open.
    /// </summary>
    public void OnSyncError()
    {
        if (state != State.Normal)
            return;
        TolDebug.LogError($"[PlayerDataSubManager].OnSyncError Conditional Update Error, local lock {document?.tollock}");
        LocalSaveDbPlayerData();
        state = State.OutOfDate;
        bool isPlayedHere = document?.lineage.Last != confirmedWrite;
        SystemDialog.ShowAndRestart(isPlayedHere ? "Error/TendedTwice" : "Error/ConditionalUpdateError", "Word/Retry", "Word/Error");
    }

    private ApiAnswer Send(string action, Action<LocalSaves.Copy>? onSending = null, bool isAlone = false)
    {
        var answer = new ApiAnswer();
        var payload = new Dictionary<string, object?> { ["action"] = action };
        if (isRestored)
            payload["isBackup"] = true;
        // Send the name, race and rooms along: a backend that doesn't know the player yet takes them over.
        if (action == "InitSync" && !isAlone && GetDbPlayer()?.pid is { } pid)
            payload["clientDbPlayerAux"] = LocalSaves.LoadAux(pid);
        TolRestAPI.instance.InvokeRestAPI(new APICall("PlayerData", payload, answer.Take)
        {
            mode = TolRestAPI.Mode.Queue,
            readyToProcessAddPayload = p =>
            {
                p.Remove("clientDbPlayer");
                if (GetDbPlayer() is not { } current)
                    return;
                LocalSaves.Copy copy = LocalSaves.GetCopyToSend(current);
                onSending?.Invoke(copy);
                p["clientDbPlayer"] = Encoding.UTF8.GetString(copy.Content);
            },
        });
        return answer;
    }

    private void Confirm(LocalSaves.Copy? sent, Dictionary<string, object?> reply)
    {
        if (ReadLock(reply, "startTollock") is not { } start || start != (sent?.Lock ?? 0) || ReadLock(reply, "tollock") is not { } next)
        {
            OnSyncError();
            return;
        }
        document?.UpdateTolLock(next);
        confirmedWrite = sent?.LastWrite;
        FinishSync(isNew: false);
    }

    private IEnumerator Adopt(Dictionary<string, object?> reply)
    {
        string? theirAux = reply.GetValueOrDefault("dbPlayerAux") is { } known ? JsonUtil.Serialize(known) : null;
        if (ReadSave(reply["dbPlayer"]!, out string error) is not { } theirs)
        {
            OnBackendError(error);
            yield break;
        }
        if (theirs.IsTooNew)
        {
            yield return RefuseNewer();
            yield break;
        }
        // A save older than the backend's was probably put back by the player, unless other computers use this backend or the game itself
        // has loaded a backup (isRestored).
        bool isOlderRestored = TolRestAPI.isBackendOwn && !isRestored;
        if (GetDbPlayer() is not { } ours || ours.lineage.IsPartOf(theirs.lineage) && !isOlderRestored)
        {
            ReplaceDocument(theirs, theirAux);
            yield break;
        }

        // The saves have diverged: the game was played on two computers, the save folder was copied, or an older save was restored. The
        // player chooses one. If the other one has already got an account, the player is about to choose between all accounts.
        bool isKept = MetaManager.overrideInitGameState == TolScene.ChooseAccount && LocalSaves.IsInOtherAccount(theirs);
        bool? isOurs = isKept ? true : null;
        DateTimeOffset now = TimeUtil.ParseTime(reply.GetValueOrDefault("serverTime") as string) ?? ServerTime.Utc;
        if (!isKept)
            AskWhichSave(ours, theirs, now, chosen => isOurs = chosen == ours);
        while (isOurs == null)
            yield return null;
        (dbPlayer other, string? otherAux) = isOurs.Value ? (theirs, theirAux) : (ours, LocalSaves.LoadAux(ours.pid!));
        // The old save of a game left open on another computer may arrive again and again: keep it once.
        isKept |= TolRestAPI.isBackendOwn && LocalSaves.IsInOtherAccount(other);
        if (!isKept)
            yield return SaveUnderNewAccount(other, otherAux, () => isKept = true);
        // The save that the player didn't choose could not be stored: replace neither save, and try again after a restart.
        if (!isKept)
        {
            SystemDialog.ShowAndRestart("Save/Failing", "Word/Retry", "Word/Error");
            yield break;
        }
        if (!isOurs.Value)
        {
            ReplaceDocument(theirs, theirAux);
            yield break;
        }
        LocalSaves.PreferAux(ours.pid!, theirAux);
        ours.UpdateTolLock(theirs.tollock);
        ours.lineage.Replace(theirs.lineage);
        LocalSaveDbPlayerData();
        ServerSyncInit(static () => { });
    }

    private static dbPlayer? ReadSave(object sent, out string error)
    {
        error = "The garden in the answer is not this account's";
        try
        {
            string? pid = MetaManager.instance!.GetSubManager<AccountSubManager>()!.GetCurTolAuthClient()?.pid;
            dbPlayer? garden = SerializerUtil.DeserializeGarden(sent as string ?? JsonUtil.Serialize(sent));
            return garden?.pid == pid ? garden : null;
        }
        catch (SerializerException e)
        {
            error = e.Message;
            return null;
        }
    }

    private static void AskWhichSave(dbPlayer ours, dbPlayer theirs, DateTimeOffset now, Action<dbPlayer> chosen)
    {
        (dbPlayer later, dbPlayer earlier) = ours.PlayedAt > theirs.PlayedAt ? (ours, theirs) : (theirs, ours);
        new SystemDialog
        {
            Title = "Account/Choose",
            Content = new StringParamLoc("Save/TwoStates", Since(earlier), Since(later), Gold(earlier), Gold(later)),
            Footnote = "Save/OtherStays",
            Accept = "Save/OpenLater",
            OnAccept = () => chosen(later),
            Reject = "Save/OpenEarlier",
            OnReject = () => chosen(earlier),
            IsChoice = true,
        }.Show();

        string Since(dbPlayer garden) => TimeUtil.GetTimeSpanString(now > garden.PlayedAt ? now - garden.PlayedAt : TimeSpan.Zero,
            TimeUtil.TimeSpanFormat.SingleLetter);

        static IdleNum Gold(dbPlayer garden) => garden.playerData.gardenSave?.resourceManager.Get(SpecType.Gold) ?? IdleNum.zero;
    }

    /// <summary>
    /// Saves the garden under a new account on this computer, with the player's name, race and rooms. The save is sent to the backend when
    /// that account is first opened.
    /// </summary>
    private static IEnumerator SaveUnderNewAccount(dbPlayer garden, string? aux, Action onKept)
    {
        TolAuthClient? account = null;
        MetaManager.instance!.GetSubManager<AccountSubManager>()!.CreateNewAccount(created => account = created);
        while (account == null)
            yield return null;
        string? pid = garden.pid;
        if (aux != null)
            LocalSaves.SaveAux(account.pid!, aux.Replace(pid!, account.pid!, StringComparison.Ordinal));
        garden.pid = account.pid;
        LocalSaves.Save(garden);
        bool isKept = LocalSaves.WaitForWrites();
        garden.pid = pid;
        if (isKept)
            onKept();
    }

    private void ReplaceDocument(dbPlayer theirs, string? theirAux)
    {
        // Also replace the stored name, race and rooms, or the next start would send those of the replaced save.
        if (theirAux != null)
            LocalSaves.SaveAux(theirs.pid!, theirAux);
        // Keep the replaced save as a backup.
        if (document?.pid != null)
            LocalSaves.KeepBackup(document.pid);
        bool isNew = document == null && theirs.tollock <= FirstLock;
        document = theirs;
        (run, confirmedWrite) = (SaveLineage.NewRun(), theirs.lineage.Last);
        FinishSync(isNew);
    }

    private void FinishSync(bool isNew)
    {
        if (isRestored)
            QueueMessage("Word/Error", isNew ? "Save/Lost" : "Save/Restored");
        isRestored = false;
        // The new version number has to be on the disk too, or the next start would send the old one.
        SaveOnNextUpdate();
        ResetNextCloudSave();
        ResetCloudCheck();
        Action[] waiting = [.. syncPlayerDataCallbacks];
        syncPlayerDataCallbacks.Clear();
        foreach (Action callback in waiting)
            callback();
    }

    /// <summary>Plays on with local saves only, because the backend refuses the save as too large.</summary>
    private void ContinueWithoutBackend()
    {
        if (state == State.Normal)
        {
            QueueMessage("Word/Error", "Save/TooLarge");
            state = State.TooLarge;
        }
        FinishSync(isNew: false);
    }

    /// <summary>
    /// Handles a backend error. If it is unknown, a dialog restarts the game. This loses no progress: the game is saved first, and the next
    /// start sends the save again.
    /// </summary>
    private void OnBackendError(string error)
    {
        if (TolRestApiUtil.IsTooLong(error))
        {
            ContinueWithoutBackend();
        }
        else if (error == nameof(APIError.ConditionalUpdateError))
        {
            // A conflict shows that the backend has accepted the save's size. Set the state to Normal, because OnSyncError does nothing in
            // other states.
            if (IsTooLarge)
                state = State.Normal;
            OnSyncError();
        }
        else if (!TolRestAPI.HandleTypicalErrors(error, isHandleAll: false))
            SystemDialog.ShowAndRestart("Error/Login");
    }

    private static uint? ReadLock(Dictionary<string, object?> reply, string key) =>
        uint.TryParse(reply.GetValueOrDefault(key)?.ToString(), out uint value) ? value : null;
}
