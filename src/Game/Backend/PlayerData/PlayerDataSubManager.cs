using Lantern;

namespace Tolvane;

/// <summary>
/// Owns the save document: on disk every few seconds, at the backend every few minutes. The backend refuses what does not follow
/// on its own version; then its document wins and the game starts anew with it.
/// </summary>
public partial class PlayerDataSubManager : MetaSubManager
{
    /// <summary>One that fails may be chance; so many in a row are worth a word.</summary>
    private const int FailuresUntilTold = 3;

    /// <summary>A garden that nobody touches is saved so often: a disk must get some sleep, and income comes again as time away.</summary>
    private const float UnattendedSaveSec = 60;

    /// <summary>
    /// What somebody does may take so long until it shows, as a tea break does. Whatever changes later, nobody has played.
    /// </summary>
    private const double ShowsAfterSec = 60;

    private readonly CountedLocks saveLocks = new();
    private readonly Queue<SystemDialog> untold = new();
    private dbPlayer? document;
    private float secTillNextLocalSave = 3, secTillNextCloudSave = 60, secTillNextCloudCheck = 120, secSinceSave;
    private bool isRestored, isLost, isOvertaken;
    private int numFailedSaves;
    private double savedAt = double.NegativeInfinity, openedAt = double.PositiveInfinity;

    /// <summary>Frames know nothing of a computer that slept, so the latest press is noted by the clock, too.</summary>
    private (double Frame, DateTimeOffset At) lastAct = (double.NegativeInfinity, default);

    /// <summary>The backend has refused the garden for its length, and knows at most an older one.</summary>
    internal bool IsTooLarge { get; private set; }

    /// <summary>The document of the account that is signed in; none while it is not there, or another's.</summary>
    public dbPlayer? GetDbPlayer() =>
        document?.pid != null && document.pid == MetaManager.instance?.GetSubManager<AccountSubManager>()?.GetCurTolAuthClient()?.pid
            ? document
            : null;

    /// <summary>
    /// When somebody has done what shows now; a press that led to the garden is none. Without a screen somebody always does something.
    /// </summary>
    private DateTimeOffset? TendedAt
    {
        get
        {
            if (isOvertaken)
                return null;
            if (GameHost.Current == null)
                return ServerTime.Utc;
            return lastAct.Frame > Math.Max(openedAt, Clock.UnscaledTime - ShowsAfterSec) ? lastAct.At : null;
        }
    }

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
        NoteAct();
        if (root.IsInFirstScene)
            openedAt = Math.Min(openedAt, Clock.UnscaledTime);
        while (root.IsInFirstScene && untold.TryDequeue(out SystemDialog? message))
            message.Show();
        secTillNextLocalSave -= Clock.FrameSeconds;
        secSinceSave += Clock.FrameSeconds;
        if (!HasOngoingApi())
        {
            secTillNextCloudSave -= Clock.FrameSeconds;
            secTillNextCloudCheck -= Clock.FrameSeconds;
        }
        ForceUpdateCheck(isCheckLocalSave: true, isCheckCloudSave: true);
    }

    /// <summary>The player may go on at another computer: what was played last is to be there.</summary>
    public override void OnApplicationPause()
    {
        base.OnApplicationPause();
        // Where the disk takes nothing, the backend is the only one that can keep it.
        SaveNow();
        SendRest();
    }

    /// <summary>
    /// Sends what the backend lacks. A sync that is already on its way carries an older save: when it has arrived, the rest follows.
    /// </summary>
    private void SendRest()
    {
        if (isLost || IsSaveLock() || !IsInit() || GetDbPlayer() is not { } current || current.lineage.Last == confirmedWrite)
            return;
        ServerSyncAuto(NumApiCalls(SyncId) > 0 ? SendRest : static () => { });
        LocalSaves.Finish();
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

    /// <summary>While any lock is held nothing is saved: a change of several steps is under way.</summary>
    public bool IsSaveLock() => saveLocks.IsHeld;

    public void IncSaveLock(string key) => saveLocks.Inc(key);

    public void DecSaveLock(string key)
    {
        saveLocks.Dec(key);
        if (!saveLocks.IsHeld)
            SaveOnNextUpdate();
    }

    public void SaveOnNextUpdate() => (secTillNextLocalSave, savedAt) = (0, double.NegativeInfinity);

    /// <summary>For whoever is about to go on at another computer.</summary>
    public void SendOnNextUpdate() => secTillNextCloudSave = 0;

    private void NoteAct()
    {
        if (InputState.LastActAt != lastAct.Frame)
            lastAct = (InputState.LastActAt, ServerTime.Utc);
    }

    public void LocalSaveDbPlayerData()
    {
        TellOutcome();
        NoteAct();
        // After a lost race the backend's document counts, not this one.
        if (GetDbPlayer() is not { } current || isLost)
            return;
        LocalSaves.Save(current, run, TendedAt ?? (current.lineage.Last == null ? ServerTime.Utc : null));
        (secTillNextLocalSave, secSinceSave, savedAt) = (MetaSettings.GetSettings().saveLocalSec, 0, Clock.UnscaledTime);
        if (LocalSaves.Hindrance is { } hindrance && HotfixSubManager.instance?.GiveUpTrial() == true)
            TolDebug.LogError("[PlayerDataSubManager].LocalSaveDbPlayerData", hindrance);
    }

    /// <summary>What is due every few seconds. A save that failed is tried again with each.</summary>
    private void SaveRegularly()
    {
        TellOutcome();
        if (numFailedSaves == 0 && InputState.LastAt < savedAt && secSinceSave < UnattendedSaveSec && GetDbPlayer() is { } current
            && LocalSaves.IsSavedButForIncome(current))
            secTillNextLocalSave = MetaSettings.GetSettings().saveLocalSec;
        else
            LocalSaveDbPlayerData();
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
    private void Tell(string title, string content) =>
        untold.Enqueue(new SystemDialog { Title = title, Content = content, Accept = "Word/Ok", IsCritical = false });

    /// <summary>Does whatever is due of saving, syncing and checking.</summary>
    public void ForceUpdateCheck(bool isCheckLocalSave, bool isCheckCloudSave)
    {
        if (IsSaveLock())
            return;
        if (isCheckLocalSave && secTillNextLocalSave <= 0)
            SaveRegularly();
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
}
