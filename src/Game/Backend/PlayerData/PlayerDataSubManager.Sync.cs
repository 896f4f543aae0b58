using System.Collections;
using System.Text;
using Lantern;
using Tolvane.Merrowdale.Loot;

namespace Tolvane;

/// <summary>Keeps the save document in step with the backend's.</summary>
public partial class PlayerDataSubManager
{
    private const string SyncId = "SYNC", CheckId = "CLOUD_CHECK";

    /// <summary>What a garden has that nobody has played yet.</summary>
    private const uint FirstLock = 1;

    private readonly List<Action> syncPlayerDataCallbacks = [];

    /// <summary>Another one for each garden that is opened: its saves build on one another.</summary>
    private string run = SaveLineage.NewRun();

    /// <summary>The latest that the backend is known to have of what was played.</summary>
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
        while (!LocalSaves.IsDone)
            yield return null;
        // What no file can hold can't be sent either. Whoever waits for it waits for the next one.
        if (isAutoSync && LocalSaves.Hindrance != null)
        {
            NumApiCallsDec(SyncId);
            yield break;
        }
        LocalSaves.Copy? sent = null;
        // Where only the answer got lost, the backend says again what it said to the first try: it has no more than that one brought.
        ApiAnswer answer = Send(isAutoSync ? "AutoSync" : "InitSync", copy => sent ??= copy);
        yield return answer;
        // What else is known of the player keeps no garden away that has room without it.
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

    /// <summary>The documents of several accounts of this device, to choose from.</summary>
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

    /// <summary>Takes over a lock that came with the reply to another call; never an older one.</summary>
    public void UpdateTolLock(TolLockData lockData)
    {
        if (GetDbPlayer() is { } current && current.pid == lockData.pid && lockData.tollock >= current.tollock)
            current.UpdateTolLock(lockData.tollock);
        else
            TolDebug.LogWarning($"[PlayerDataSubManager].UpdateTolLock passes over {lockData.tollock}");
    }

    /// <summary>
    /// Another computer has overtaken this one. Where somebody has played here, too, the next start asks which garden to open.
    /// </summary>
    public void OnSyncError()
    {
        if (isOvertaken || IsTooLarge)
            return;
        TolDebug.LogError($"[PlayerDataSubManager].OnSyncError Conditional Update Error, local lock {document?.tollock}");
        LocalSaveDbPlayerData();
        isOvertaken = true;
        bool isPlayedHere = document?.lineage.Last != confirmedWrite;
        SystemDialog.ShowAndRestart(isPlayedHere ? "Error/TendedTwice" : "Error/ConditionalUpdateError", "Word/Retry", "Word/Error");
    }

    private ApiAnswer Send(string action, Action<LocalSaves.Copy>? onSending = null, bool isAlone = false)
    {
        var answer = new ApiAnswer();
        var payload = new Dictionary<string, object?> { ["action"] = action };
        if (isRestored)
            payload["isBackup"] = true;
        // A backend that doesn't know the player yet takes over the name, the race and the rooms.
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
                LocalSaves.Copy copy = LocalSaves.WrittenOf(current);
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
        if (ReadGarden(reply["dbPlayer"]!, out string error) is not { } theirs)
        {
            OnBackendError(error);
            yield break;
        }
        if (theirs.IsTooNew)
        {
            RefuseNewer();
            yield break;
        }
        // Nobody else writes to a backend inside the game: where it is ahead, somebody has put an older save back.
        bool isPutBack = TolRestAPI.isBackendOwn && !isRestored;
        if (GetDbPlayer() is not { } ours || ours.lineage.IsPartOf(theirs.lineage) && !isPutBack)
        {
            TakeOver(theirs, theirAux);
            yield break;
        }

        // Both have something that the other lacks: two computers went on from one garden, or a folder was copied.
        bool? isOurs = null;
        DateTimeOffset now = TimeUtil.ParseTime(reply.GetValueOrDefault("serverTime") as string) ?? ServerTime.Utc;
        AskWhich(ours, theirs, now, chosen => isOurs = chosen == ours);
        while (isOurs == null)
            yield return null;
        (dbPlayer other, string? otherAux) = isOurs.Value ? (theirs, theirAux) : (ours, LocalSaves.LoadAux(ours.pid!));
        bool isKept = false;
        yield return GiveAccount(other, otherAux, () => isKept = true);
        // Without room for both, neither takes the other's place.
        if (!isKept)
        {
            SystemDialog.ShowAndRestart("Save/Failing", "Word/Retry", "Word/Error");
            yield break;
        }
        if (!isOurs.Value)
        {
            TakeOver(theirs, theirAux);
            yield break;
        }
        LocalSaves.PreferAux(ours.pid!, theirAux);
        ours.UpdateTolLock(theirs.tollock);
        ours.lineage.Replace(theirs.lineage);
        LocalSaveDbPlayerData();
        ServerSyncInit(static () => { });
    }

    private static dbPlayer? ReadGarden(object sent, out string error)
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

    private static void AskWhich(dbPlayer ours, dbPlayer theirs, DateTimeOffset now, Action<dbPlayer> chosen)
    {
        (dbPlayer later, dbPlayer earlier) = ours.TendedAt > theirs.TendedAt ? (ours, theirs) : (theirs, ours);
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

        string Since(dbPlayer garden) => TimeUtil.GetTimeSpanString(now > garden.TendedAt ? now - garden.TendedAt : TimeSpan.Zero,
            TimeUtil.TimeSpanFormat.SingleLetter);

        static IdleNum Gold(dbPlayer garden) => garden.playerData.gardenSave?.resourceManager.Get(SpecType.Gold) ?? IdleNum.zero;
    }

    /// <summary>
    /// It lies beside the other gardens of this computer, with its name, race and rooms, and reaches the backend when it is first opened.
    /// </summary>
    private static IEnumerator GiveAccount(dbPlayer garden, string? aux, Action onKept)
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
        bool isKept = LocalSaves.Finish();
        garden.pid = pid;
        if (isKept)
            onKept();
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
        (run, confirmedWrite) = (SaveLineage.NewRun(), theirs.lineage.Last);
        FinishSync(isNew);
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

    /// <summary>What the backend doesn't take goes on at this computer, whatever others make of the garden that they know.</summary>
    private void GoOnHere()
    {
        if (!IsTooLarge)
            Tell("Word/Error", "Save/TooLarge");
        IsTooLarge = true;
        FinishSync(isNew: false);
    }

    /// <summary>Errors that nobody knows end the run too, but not the progress: the restart saves it and sends it again.</summary>
    private void OnBackendError(string error)
    {
        if (TolRestApiUtil.IsTooLong(error))
        {
            GoOnHere();
        }
        else if (error == nameof(APIError.ConditionalUpdateError))
        {
            // It came with the garden, which has become small enough again.
            IsTooLarge = false;
            OnSyncError();
        }
        else if (!TolRestAPI.HandleTypicalErrors(error, isHandleAll: false))
            SystemDialog.ShowAndRestart("Error/Login");
    }

    private static uint? ReadLock(Dictionary<string, object?> reply, string key) =>
        uint.TryParse(reply.GetValueOrDefault(key)?.ToString(), out uint value) ? value : null;
}
