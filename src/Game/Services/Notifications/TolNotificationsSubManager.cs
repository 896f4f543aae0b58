namespace Tolvane;

/// <summary>Schedules reminders for the time when the game is closed.</summary>
public class TolNotificationsSubManager : MetaSubManager
{
}
