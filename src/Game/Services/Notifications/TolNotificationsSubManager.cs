namespace Tolvane;

/// <summary>
/// Schedules the reminders that the logic module registers. New reminders of a type replace the earlier ones of that type.
/// </summary>
public class TolNotificationsSubManager : MetaSubManager
{
    private const string PermissionKey = "NOTIFICATIONS";
    private const int QuestsBeforeReminders = 8;

    private readonly Dictionary<NotificationType, List<TolNotificationData>> notificationsToProcess = [];
    private readonly TolNotificationRecords records = new();

    /// <summary>Seconds until the logic module next updates the reminders. Set by the module.</summary>
    public float secTillNextNotificationsUpdate = 5;

    /// <summary>Whether the scene has changed since the rule that schedules the reminders was last called.</summary>
    public bool isGameStateChanged { get; private set; }

    /// <summary>The client that shows the reminders on this platform.</summary>
    public INotificationClient Client { get; init; } = new DesktopNotices();

    /// <summary>
    /// Whether the player allows reminders. They are scheduled in any case, since the player may allow them before they are due.
    /// </summary>
    public static bool IsAllowed
    {
        get => Preferences.GetInt(PermissionKey) == 1;
        set => Preferences.SetInt(PermissionKey, value ? 1 : 0);
    }

    /// <summary>Schedules the reminders of earlier runs again.</summary>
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

    /// <summary>Whether the service can start: only after the player has made some progress, since new players get no reminders.</summary>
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

    /// <summary>Whether reminders can be scheduled: true once the service is initialised.</summary>
    public bool IsReadyToRegisterNotifications() => IsInit();

    public void SetTestNotifications() =>
        RegisterNotifications(NotificationType.Test, [new(ServerTime.Utc.AddMinutes(2), NotificationType.Test, "This is a test")]);

    /// <summary>Replaces the reminders of a type; an empty list cancels them.</summary>
    public void RegisterNotifications(NotificationType type, List<TolNotificationData>? notifications)
    {
        notifications ??= [];
        notifications.Sort(static (a, b) => a.notifyTime.CompareTo(b.notifyTime));
        if (records.IsListTheSame(type, notifications))
            notificationsToProcess.Remove(type);
        else
            notificationsToProcess[type] = notifications;
    }

    /// <summary>
    /// Cancels all scheduled reminders, and deletes the stored ones, which would otherwise be scheduled again at the next start.
    /// </summary>
    public void CancelAllScheduledNotifications()
    {
        Client.CancelAll();
        records.Clear();
    }

    /// <summary>Removes shown reminders, since the player is already in the game.</summary>
    public void ClearDeliveredNotifications() => Client.ClearDelivered();

    /// <summary>Called when the player has collected the income earned while away. Makes the logic module update the reminders.</summary>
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
