namespace Tolvane;

/// <summary>
/// Keeps reminders in step with what the rules think worth one. They say so anew whenever it changes, type by type; what was
/// scheduled before under that type is taken back.
/// </summary>
public class TolNotificationsSubManager : MetaSubManager
{
    private const string PermissionKey = "NOTIFICATIONS";
    private const int QuestsBeforeReminders = 8;

    private readonly Dictionary<NotificationType, List<TolNotificationData>> notificationsToProcess = [];
    private readonly TolNotificationRecords records = new();

    /// <summary>Seconds until the rules look again; kept by them.</summary>
    public float secTillNextNotificationsUpdate = 5;

    /// <summary>Another scene has come since the rules last looked.</summary>
    public bool isGameStateChanged { get; private set; }

    /// <summary>Where this build leaves its reminders.</summary>
    public INotificationClient Client { get; init; } = new DesktopNotices();

    /// <summary>
    /// Off until the player wants them. Reminders are scheduled all the same: the permission may come before their time does.
    /// </summary>
    public static bool IsAllowed
    {
        get => Preferences.GetInt(PermissionKey) == 1;
        set => Preferences.SetInt(PermissionKey, value ? 1 : 0);
    }

    /// <summary>What an earlier run has scheduled is still to come.</summary>
    public override void OnStart()
    {
        records.Load();
        foreach (TolNotificationData known in records.All)
            if (known.notifyTime > ServerTime.Utc)
                Client.Send(known);
        if (TolSceneManager.instance is not { } scenes)
            return;
        scenes.onGameStateChanged -= OnSceneChanged;
        scenes.onGameStateChanged += OnSceneChanged;
    }

    public override void OnDestroy()
    {
        if (TolSceneManager.instance is { } scenes)
            scenes.onGameStateChanged -= OnSceneChanged;
    }

    /// <summary>Nobody is reminded of a game that they have hardly begun.</summary>
    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) =>
        base.IsReadyToInit(root, db) && db is { playerData: { tosAcceptAt: not null, metaSave.playerStatsManager: { } stats } }
        && (stats.GetPlayerStat(PlayerStat.GardenMainChapter, 0) > 0 || stats.GetPlayerStat(PlayerStat.GardenSubChapter, 0) > 0
            || stats.GetPlayerStat(PlayerStat.QuestCompleted, 0) >= QuestsBeforeReminders)
        && root.tolSceneManager is { isLoading: false } scenes && scenes.GetCurrentTolScene() is TolScene.Main or TolScene.LTEMain
        && !TolFirebaseBridgeSubManager.IsInitializing();

    public override void OnUpdateFourFPS(MetaManager root, float deltaTime)
    {
        this.Hook("OnUpdateFourFPS_ScheduleNotifications").Call(this, root, deltaTime);
        ProcessGameStateChanged();
        if (notificationsToProcess.Count > 0)
            ProcessNotifications();
        Client.OnUpdate();
    }

    public override void OnApplicationResume()
    {
        ClearDeliveredNotifications();
        if (IsInit())
            this.Hook().Call(this);
    }

    /// <summary>Scheduling takes no time here: nothing else has to be waited for.</summary>
    public bool IsReadyToRegisterNotifications() => IsInit();

    public void SetTestNotifications() =>
        RegisterNotifications(NotificationType.Test, [new(ServerTime.Utc.AddMinutes(2), NotificationType.Test, "This is a test")]);

    /// <summary>Replaces the reminders of a type; an empty list takes them back.</summary>
    public void RegisterNotifications(NotificationType type, List<TolNotificationData>? notifications)
    {
        notifications ??= [];
        notifications.Sort(static (a, b) => a.notifyTime.CompareTo(b.notifyTime));
        if (records.IsListTheSame(type, notifications))
            notificationsToProcess.Remove(type);
        else
            notificationsToProcess[type] = notifications;
    }

    /// <summary>What is on record would come back with the next start.</summary>
    public void CancelAllScheduledNotifications()
    {
        Client.CancelAll();
        records.Clear();
    }

    /// <summary>Who is here needs no reminder any more.</summary>
    public void ClearDeliveredNotifications() => Client.ClearDelivered();

    /// <summary>The player has just been there.</summary>
    public void OnPlayerClaimAFKRewards(ModelEventAfkRewardsClaimedData data) => this.Hook().Call(this);

    public void ProcessGameStateChanged() => isGameStateChanged = false;

    private void OnSceneChanged(TolScene oldScene, TolScene newScene)
    {
        isGameStateChanged = true;
        ClearDeliveredNotifications();
    }

    private void ProcessNotifications()
    {
        foreach ((NotificationType type, List<TolNotificationData> notifications) in notificationsToProcess)
        {
            try
            {
                foreach (TolNotificationData old in records.GetSortedNotificationsByType(type))
                    Client.Cancel(old.uuid);
                foreach (TolNotificationData wanted in notifications)
                    Client.Send(wanted);
                records.SetNotifications(type, notifications);
            }
            catch (Exception e)
            {
                TolDebug.LogWarning($"[TolNotificationsSubManager] {type} can't be scheduled: {e.Message}");
            }
        }
        notificationsToProcess.Clear();
        records.Save();
    }
}
