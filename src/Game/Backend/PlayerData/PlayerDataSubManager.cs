using System.Collections;
using Lantern;

namespace Tolvane;

/// <summary>
/// Owns the save document: writes it to the disk every few seconds and sends it to the backend every few minutes. The backend refuses a
/// save that isn't based on its latest one (optimistic concurrency).
/// </summary>
/// <remarks>
/// States of the save, and what leads from one to the other:
/// <list type="bullet">
/// <item>Normal: it is saved and sent.</item>
/// <item>Normal -> TooLarge: the backend refuses the save as too large. It is still saved here, and the game goes on.</item>
/// <item>Normal or TooLarge -> OutOfDate: the backend refuses the save because another device has sent one since the last sync. A dialog
/// restarts the game. The next start opens the backend's save, or asks the player which one to open if both have been played.</item>
/// <item>Any -> Stopped: the save was written by a newer version of the game, or can't be played. Nothing more is saved in this run.</item>
/// </list>
/// Only a restart of the game leads back to Normal. Save locks hold back saving and sending in every state.
/// </remarks>
public partial class PlayerDataSubManager : MetaSubManager
{
    /// <summary>Number of failed saves in a row after which the player is told. A single one may be chance.</summary>
    private const int FailuresUntilMessage = 3;

    /// <summary>
    /// Seconds between saves while the player does nothing, to spare the disk. A crash in between loses nothing: the next start pays the
    /// income since the last save, as after any time away.
    /// </summary>
    private const float UnattendedSaveSec = 60;

    /// <summary>
    /// Seconds after the player's last input during which changes count as made by the player: some input takes effect late, such as the
    /// start of a tea break.
    /// </summary>
    private const double InputEffectSec = 60;

    private enum State { Normal, TooLarge, OutOfDate, Stopped }

    private readonly CountedLocks saveLocks = new();
    private readonly Queue<SystemDialog> queuedMessages = new();
    private dbPlayer? document;
    private float secTillNextLocalSave = 3, secTillNextCloudSave = 60, secTillNextCloudCheck = 120, secSinceSave;
    private State state;

    /// <summary>Whether the save file was damaged, or only backups of it were left. Reset after the first sync.</summary>
    private bool isRestored;

    private int numFailedSaves;
    private double savedAt = double.NegativeInfinity, firstSceneAt = double.PositiveInfinity;

    /// <summary>
    /// Time of the player's last click, key press or scroll: in frame time, which stands still while the computer sleeps, and by the game's
    /// clock.
    /// </summary>
    private (double Frame, DateTimeOffset At) lastInput = (double.NegativeInfinity, default);

    /// <summary>Whether the backend has refused the save as too large. The backend then has only an older save, or none.</summary>
    internal bool IsTooLarge => state == State.TooLarge;

    /// <summary>Returns the save of the account that is signed in; null if none is loaded, or only another account's.</summary>
    public dbPlayer? GetDbPlayer() =>
        document?.pid != null && document.pid == MetaManager.instance?.GetSubManager<AccountSubManager>()?.GetCurTolAuthClient()?.pid
            ? document
            : null;

    /// <summary>
    /// Time of the player's last input; null if that was before the first scene or more than <see cref="InputEffectSec"/> seconds ago, or
    /// if the save is out of date. Changes then don't count as made by the player.
    /// </summary>
    private DateTimeOffset? PlayedAt
    {
        get
        {
            if (state == State.OutOfDate)
                return null;
            // Without a window, as in tests, there is no input: all changes count as the player's.
            if (GameHost.Current == null)
                return ServerTime.Utc;
            return lastInput.Frame > Math.Max(firstSceneAt, Clock.UnscaledTime - InputEffectSec) ? lastInput.At : null;
        }
    }

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => false;

    public override void Initialize(MetaManager root, dbPlayer? db)
    {
        base.Initialize(root, db);
        ReportDeniedFile();
        if (root.GetSubManager<AccountSubManager>()?.GetCurTolAuthClient()?.pid is { } pid)
            document = LocalSaves.Load(pid, out isRestored);
        if (document is { IsTooNew: true } || document == null && LocalSaves.NeedsUpdate)
        {
            root.StartRoutine(RefuseNewer());
            return;
        }
        ServerSyncInit(() => OnInit(root, GetDbPlayer()));
    }

    public override void OnUpdate(MetaManager root, dbPlayer? db)
    {
        base.OnUpdate(root, db);
        NoteInput();
        if (root.IsInFirstScene)
            firstSceneAt = Math.Min(firstSceneAt, Clock.UnscaledTime);
        while (root.IsInFirstScene && queuedMessages.TryDequeue(out SystemDialog? message))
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

    /// <summary>Saves and sends the latest progress, because the player may go on at another computer.</summary>
    public override void OnApplicationPause()
    {
        base.OnApplicationPause();
        // Send even if the disk write fails: then the backend has the only copy.
        SaveNow();
        SendUnconfirmed();
    }

    /// <summary>
    /// Sends the save if the backend lacks the latest changes. If a sync with an older save is still running, another one follows it.
    /// </summary>
    private void SendUnconfirmed()
    {
        if (state == State.Stopped || IsSaveLock() || !IsInit() || GetDbPlayer() is not { } current
            || current.lineage.Last == confirmedWrite)
            return;
        ServerSyncAuto(NumApiCalls(SyncId) > 0 ? SendUnconfirmed : static () => { });
        LocalSaves.WaitForWrites();
    }

    public override void OnApplicationResume()
    {
        base.OnApplicationResume();
        secTillNextCloudCheck = 3;
    }

    /// <summary>Saves the last seconds of play before the game restarts.</summary>
    public override void OnDestroy()
    {
        base.OnDestroy();
        SaveNow();
    }

    /// <summary>Whether saving and sending are locked, for example during a change that must be saved as a whole.</summary>
    public bool IsSaveLock() => saveLocks.IsHeld;

    public void IncSaveLock(string key) => saveLocks.Inc(key);

    public void DecSaveLock(string key)
    {
        saveLocks.Dec(key);
        if (!saveLocks.IsHeld)
            SaveOnNextUpdate();
    }

    public void SaveOnNextUpdate() => (secTillNextLocalSave, savedAt) = (0, double.NegativeInfinity);

    /// <summary>Sends the save with the next update, for players who are about to go on at another computer.</summary>
    public void SendOnNextUpdate() => secTillNextCloudSave = 0;

    private void NoteInput()
    {
        if (InputState.LastActAt != lastInput.Frame)
            lastInput = (InputState.LastActAt, ServerTime.Utc);
    }

    public void LocalSaveDbPlayerData()
    {
        ReportWriteResult();
        NoteInput();
        if (GetDbPlayer() is not { } current || state == State.Stopped)
            return;
        LocalSaves.Save(current, run, PlayedAt ?? (current.lineage.Last == null ? ServerTime.Utc : null));
        (secTillNextLocalSave, secSinceSave, savedAt) = (MetaSettings.GetSettings().saveLocalSec, 0, Clock.UnscaledTime);
        if (LocalSaves.SerializeError is { } error && HotfixSubManager.instance?.GiveUpTrial() == true)
            TolDebug.LogError("[PlayerDataSubManager].LocalSaveDbPlayerData", error);
    }

    /// <summary>
    /// Saves if anything but income has changed, and at least every <see cref="UnattendedSaveSec"/> seconds. After a failed save, always
    /// tries again.
    /// </summary>
    private void SaveRegularly()
    {
        ReportWriteResult();
        if (LocalSaves.IsNewerOnDisk)
            OnSyncError();
        if (numFailedSaves == 0 && InputState.LastAt < savedAt && secSinceSave < UnattendedSaveSec && GetDbPlayer() is { } current
            && LocalSaves.IsSavedButForIncome(current))
            secTillNextLocalSave = MetaSettings.GetSettings().saveLocalSec;
        else
            LocalSaveDbPlayerData();
    }

    /// <summary>Shows one message when saving keeps failing, and one when it works again.</summary>
    private void ReportWriteResult()
    {
        if (LocalSaves.TakeWriteError() is not { } problem)
            return;
        if (problem != "")
        {
            TolDebug.LogError("[PlayerDataSubManager].LocalSaveDbPlayerData", problem);
            if (++numFailedSaves == FailuresUntilMessage)
                QueueMessage("Word/Error", "Save/Failing");
            return;
        }
        if (numFailedSaves >= FailuresUntilMessage)
            QueueMessage("", "Save/WorksAgain");
        numFailedSaves = 0;
    }

    /// <summary>Queues a message until the first scene is shown: on the loading screen it would disappear unread.</summary>
    private void QueueMessage(string title, string content, StringParamLoc? footnote = null, Action? onClosed = null) =>
        queuedMessages.Enqueue(new SystemDialog
        {
            Title = title,
            Content = content,
            Footnote = footnote,
            Accept = "Word/Ok",
            OnAccept = onClosed,
            OnReject = onClosed,
            IsCritical = false,
        });

    /// <summary>
    /// Queues a message for a file that this user account may not read. Once the player has closed it, later starts don't show it again. If
    /// there are several such files, the next start shows the next one.
    /// </summary>
    private void ReportDeniedFile()
    {
        if (LocalSaves.Denied.Find(static file => !Preferences.HasKey(KeyOf(file))) is { } denied)
            QueueMessage("Word/Error", "Save/Closed", StringParamLoc.Literal(denied), () => Preferences.SetInt(KeyOf(denied), 1));

        static string KeyOf(string file) => "DENIED_" + Path.GetFileName(file);
    }

    /// <summary>
    /// Saves locally, sends the save to the backend, or asks the backend whether another device has saved, each only when it is due.
    /// Despite the name, nothing is forced.
    /// </summary>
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

    /// <summary>Saves at once and returns whether that succeeded. While saving is locked, does nothing and returns false.</summary>
    public bool SaveNow()
    {
        if (IsSaveLock())
            return false;
        LocalSaveDbPlayerData();
        return LocalSaves.WaitForWrites() && state != State.Stopped;
    }

    /// <summary>
    /// If the save can be read but not played, replaces it by its newest playable version, which the next start opens.
    /// Returns false if there is none, or if the save can be played and the fault is elsewhere. Whatever the result, nothing more is saved
    /// in this run.
    /// </summary>
    public bool RestoreOlderVersion(Func<PlayerData, bool> isPlayable)
    {
        state = State.Stopped;
        return GetDbPlayer() is { } current && LocalSaves.RestoreOlderVersion(current, older => isPlayable(older.playerData));
    }

    /// <summary>Deletes the save of a deleted account. Nothing more is saved until the game restarts.</summary>
    public void DeleteSave(string pid)
    {
        IncSaveLock("DELETED");
        LocalSaves.Delete(pid);
    }

    /// <summary>
    /// Stops the start-up with a message if a newer version of the game has written the save. The save stays as it is. If this version can
    /// open another account's save, the start-up can go on without any, and then lets the player choose one.
    /// </summary>
    private IEnumerator RefuseNewer()
    {
        (document, state) = (null, State.Stopped);
        // Also stops the regular calls to the backend, for as long as the player takes to choose.
        IncSaveLock("TOO_NEW");
        var others = new List<dbPlayer>();
        yield return ChooseAccountManager.Find(others, static () => { });
        if (others.Count == 0)
        {
            SystemDialog.ShowAndRestart("Save/TooNew", "Word/Retry", "Word/Error");
            yield break;
        }
        new SystemDialog
        {
            Title = "Word/Error",
            Content = "Save/TooNew",
            Accept = "Account/Choose",
            OnAccept = () => OnInit(MetaManager.instance!, null),
            OnReject = static () => MetaManager.instance?.ForceReloadGame(),
        }.Show();
    }
}
