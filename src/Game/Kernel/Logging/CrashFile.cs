using System.Globalization;
using System.Text;

namespace Tolvane;

/// <summary>
/// Crash reports as a text file in the data folder, for the player to send or not. It starts anew with each run: whoever saw the game end
/// has to start it again, so the file before is kept under a second name.
/// </summary>
public sealed class CrashFile : ICrashReporter
{
    private const int MostBreadcrumbs = 60, MostReports = 100;

    private readonly Lock turn = new();
    private readonly Queue<string> breadcrumbs = new();
    private readonly StringBuilder heading = new();
    private int numReports;

    public static string FileName => Path.Combine(DataPath.persistentDataPath, "crash_report.txt");

    /// <summary>Of the last run that had something to report.</summary>
    public static string FormerName => Path.Combine(DataPath.persistentDataPath, "crash_report_before.txt");

    public void Start()
    {
        try
        {
            if (File.Exists(FileName))
                File.Move(FileName, FormerName, overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Both runs then stand in one file.
        }
        AppDomain.CurrentDomain.UnhandledException += (_, e) => Write("The game ended with an error", e.ExceptionObject);
    }

    public void SetUserId(string userId) => SetCustomKey("Player", userId);

    public void SetCustomKey(string key, string value)
    {
        lock (turn)
            heading.Append(key).Append(": ").AppendLine(value);
    }

    public void Log(string message)
    {
        lock (turn)
        {
            if (breadcrumbs.Count == MostBreadcrumbs)
                breadcrumbs.Dequeue();
            breadcrumbs.Enqueue(message);
        }
    }

    public void LogException(Exception error) => Write("Error", $"{error.Message}\n{error.StackTrace}");

    private void Write(string title, object error)
    {
        lock (turn)
        {
            // An error of every frame would fill the disk.
            if (++numReports > MostReports)
                return;
            string time = DateTime.UtcNow.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
            File.AppendAllText(FileName, $"{title}, {time} UTC\n{heading}{error}\nBefore it:\n  {string.Join("\n  ", breadcrumbs)}\n\n");
            breadcrumbs.Clear();
        }
    }
}
