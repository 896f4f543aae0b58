namespace Tolvane;

/// <summary>The subject of a reminder.</summary>
public enum NotificationType
{
    Test = 0,
    Generic = 100,
    ReminderA = 200,
    ReminderB = 300,
    ReminderC = 400,
    Quest = 500,
    FirstPlanterDone = 600,
    AllPlantersDone = 601,
    ReminderD = 700,
    ReminderE = 701,
    ReminderF = 800,
    ReminderG = 801,
}

/// <summary>A reminder and its time. Stored, so the field names must not change.</summary>
public class TolNotificationData
{
    public DateTimeOffset notifyTime;
    public NotificationType type;
    public string message = "";
    public int uuid = Guid.NewGuid().GetHashCode();

    /// <summary>The path of an image shown next to the text.</summary>
    public string? picturePath;

    public TolNotificationData() { }

    public TolNotificationData(DateTimeOffset notifyTime, NotificationType type, string message) =>
        (this.notifyTime, this.type, this.message) = (notifyTime, type, message);

    public bool IsSame(TolNotificationData other) => (notifyTime, type, message) == (other.notifyTime, other.type, other.message);
}
