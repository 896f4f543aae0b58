namespace Tolvane;

/// <summary>The scheduled reminders by type. Stored, so that the next run can schedule them again or cancel them.</summary>
public class TolNotificationRecords
{
    private const string Key = "TolNotificationRecords-ScheduledNotifications";

    private Dictionary<NotificationType, List<TolNotificationData>> scheduledNotifications = [];

    public IEnumerable<TolNotificationData> All => scheduledNotifications.Values.SelectMany(static list => list);

    /// <summary>Loads the stored reminders. Unreadable ones are discarded.</summary>
    public void Load()
    {
        try
        {
            scheduledNotifications =
                SerializerUtil.Deserialize<Dictionary<NotificationType, List<TolNotificationData>>>(Preferences.GetString(Key, "{}")) ?? [];
        }
        catch (SerializerException e)
        {
            TolDebug.LogWarning("[TolNotificationRecords].Load " + e.Message);
        }
    }

    public void Clear()
    {
        scheduledNotifications.Clear();
        Save();
    }

    public void Save() => Preferences.SetString(Key, SerializerUtil.Serialize(scheduledNotifications));

    public IReadOnlyList<TolNotificationData> GetSortedNotificationsByType(NotificationType type) =>
        scheduledNotifications.GetValueOrDefault(type) ?? [];

    public void SetNotifications(NotificationType type, List<TolNotificationData> sorted) => scheduledNotifications[type] = sorted;

    /// <summary>
    /// Whether the scheduled reminders of a type have the same times and texts as the given ones, which must be sorted by time.
    /// </summary>
    public bool IsListTheSame(NotificationType type, List<TolNotificationData> sorted)
    {
        IReadOnlyList<TolNotificationData> known = GetSortedNotificationsByType(type);
        return known.Count == sorted.Count && known.Zip(sorted).All(static pair => pair.First.IsSame(pair.Second));
    }
}
