using System.Collections.Concurrent;
using System.ComponentModel;
using System.Diagnostics;
using Lantern;

namespace Tolvane;

/// <summary>Schedules and shows reminders.</summary>
public interface INotificationClient
{
    void Send(TolNotificationData notification);

    void Cancel(int uuid);

    void CancelAll();

    /// <summary>Removes reminders that are on the screen.</summary>
    void ClearDelivered();

    /// <summary>Shows reminders that are due.</summary>
    void OnUpdate();
}

/// <summary>
/// Shows reminders as desktop notifications where the system supports them: at most one a day, none at night, and none while the game's
/// window has the focus. Only works while the game is running.
/// </summary>
public sealed class DesktopNotices : INotificationClient
{
    private const string Program = "notify-send", Remover = "gdbus", LastDayKey = "NOTIFIED_DAY";
    private const int Morning = 9, Evening = 21;

    /// <summary>Whether this system can show notifications.</summary>
    public static bool IsPossible { get; } = OperatingSystem.IsLinux()
        && (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator)
        .Any(static folder => File.Exists(Path.Combine(folder, Program)));

    private readonly List<TolNotificationData> scheduled = [];

    /// <summary>The IDs that the desktop gave to the notifications on the screen.</summary>
    private readonly ConcurrentQueue<uint> shown = [];

    public void Send(TolNotificationData notification) => scheduled.Add(notification);

    public void Cancel(int uuid) => scheduled.RemoveAll(n => n.uuid == uuid);

    public void CancelAll() => scheduled.Clear();

    public void ClearDelivered()
    {
        while (shown.TryDequeue(out uint id))
            Run(Remover, ["call", "--session", "--dest=org.freedesktop.Notifications", "--object-path=/org/freedesktop/Notifications",
                "--method=org.freedesktop.Notifications.CloseNotification", $"{id}"], static _ => { });
    }

    public void OnUpdate()
    {
        bool isWatched = GameHost.Current?.Window is not { IsFocused: false };
        // The player has returned to the game, so remove the notifications that are still on the screen.
        if (isWatched && !shown.IsEmpty)
            ClearDelivered();
        DateTime now = DateTime.Now;
        // Reminders due at night wait until the morning. While the player is in the game, due reminders are discarded, even at night.
        if (!isWatched && now.Hour is < Morning or >= Evening)
            return;
        for (int i = scheduled.Count - 1; i >= 0; i--)
        {
            if (scheduled[i].notifyTime > ServerTime.Utc)
                continue;
            if (TolNotificationsSubManager.IsAllowed && !isWatched && IsFirstOf(now))
                Show(scheduled[i]);
            scheduled.RemoveAt(i);
        }
    }

    private static bool IsFirstOf(DateTime day)
    {
        int today = DateOnly.FromDateTime(day).DayNumber;
        if (Preferences.GetInt(LastDayKey) == today)
            return false;
        Preferences.SetInt(LastDayKey, today);
        return true;
    }

    private void Show(TolNotificationData notice)
    {
        string[] picture = string.IsNullOrEmpty(notice.picturePath) ? [] : ["--icon=" + notice.picturePath];
        string[] arguments = ["--app-name=Merrowdale", .. picture, "Merrowdale", notice.message];
        Run(Program, ["--print-id", .. arguments], answer =>
        {
            if (uint.TryParse(answer, out uint id))
                shown.Enqueue(id);
            // Versions from before May 2022 don't know --print-id, and show nothing if they are called with it.
            else
                Run(Program, arguments, static _ => { });
        });
    }

    /// <summary>Runs a program and passes its output to the callback, on another thread.</summary>
    private static void Run(string program, string[] arguments, Action<string> onAnswered)
    {
        if (!IsPossible)
            return;
        try
        {
            Process? process = Process.Start(
                new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true });
            process?.StandardOutput.ReadToEndAsync().ContinueWith(answer =>
            {
                process.Dispose();
                if (answer.IsCompletedSuccessfully)
                    onAnswered(answer.Result.Trim());
            }, TaskScheduler.Default);
        }
        catch (Win32Exception)
        {
            TolDebug.Log("[DesktopNotices] This system has no " + program);
        }
    }
}
