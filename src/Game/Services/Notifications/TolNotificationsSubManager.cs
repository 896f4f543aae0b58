using Lantern;
using Tolvane.Merrowdale.Model;

namespace Tolvane;

/// <summary>
/// Reminds the player of work that is done, while the game runs behind other windows. The rules say what is worth a reminder, and
/// say it anew whenever it changes; nothing runs while the game is closed.
/// </summary>
public class TolNotificationsSubManager : MetaSubManager
{
    private const string PermissionKey = "NOTIFICATIONS";
    private const int QuestsBeforeReminders = 8;

    private readonly Dictionary<NotificationType, List<TolNotificationData>> scheduledNotifications = [];

    /// <summary>Seconds until the rules look again.</summary>
    public float secTillNextNotificationsUpdate = 5;

    /// <summary>The player's switch.</summary>
    public static bool IsAllowed
    {
        get => Preferences.GetInt(PermissionKey, 1) == 1;
        set => Preferences.SetInt(PermissionKey, value ? 1 : 0);
    }

    /// <summary>Nobody is reminded of a game that they have hardly begun.</summary>
    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) =>
        base.IsReadyToInit(root, db) && db is { playerData: { tosAcceptAt: not null, metaSave.playerStatsManager: { } stats } }
        && (stats.GetPlayerStat(PlayerStat.GardenMainChapter, 0) > 0 || stats.GetPlayerStat(PlayerStat.GardenSubChapter, 0) > 0 || stats.GetPlayerStat(PlayerStat.QuestCompleted, 0) >= QuestsBeforeReminders);

    public override void OnUpdateFourFPS(MetaManager root, float deltaTime)
    {
        Hook.Named("Tolvane.TolNotificationsSubManagerExt", "OnUpdateFourFPS_ScheduleNotifications").Call(this, root, deltaTime);
        foreach (List<TolNotificationData> reminders in scheduledNotifications.Values)
        {
            if (reminders.Count == 0 || reminders[0].notifyTime > ServerTime.Utc)
                continue;
            // Who looks at the garden sees for themselves.
            if (IsAllowed && GameHost.Current?.Window is { IsFocused: false })
                DesktopNotice.Show(reminders[0].message);
            reminders.RemoveAt(0);
        }
    }

    /// <summary>Replaces the reminders of a type.</summary>
    public void RegisterNotifications(NotificationType type, List<TolNotificationData> notifications)
    {
        notifications.Sort(static (a, b) => a.notifyTime.CompareTo(b.notifyTime));
        scheduledNotifications[type] = notifications;
    }

    public void CancelAllScheduledNotifications() => scheduledNotifications.Clear();

    /// <summary>The player has just been there: reminders start to count anew.</summary>
    public void OnPlayerClaimAFKRewards(ModelEventAfkRewardsClaimedData data) => secTillNextNotificationsUpdate = 0;
}
