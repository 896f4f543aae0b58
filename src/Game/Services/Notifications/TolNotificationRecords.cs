namespace Tolvane;

/// <summary>What was scheduled last, by type: the next run has to know, to take it back or to go on with it.</summary>
public class TolNotificationRecords
{
    private const string Key = "TolNotificationRecords-ScheduledNotifications";

    private Dictionary<NotificationType, List<TolNotificationData>> scheduledNotifications = [];

    public IEnumerable<TolNotificationData> All => scheduledNotifications.Values.SelectMany(static list => list);

    /// <summary>Records that can't be read are as good as none.</summary>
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

    /// <summary>Compares times and texts; both lists are in the order of their times.</summary>
    public bool IsListTheSame(NotificationType type, List<TolNotificationData> sorted)
    {
        IReadOnlyList<TolNotificationData> known = GetSortedNotificationsByType(type);
        return known.Count == sorted.Count && known.Zip(sorted).All(static pair => pair.First.IsSame(pair.Second));
    }
}
