using System.Globalization;
using System.Text;

namespace Tolvane;

/// <summary>
/// Writes crash reports to a text file that the player can find in the data folder and send. Each run starts a new file. The previous one
/// is kept under a second name, so that the report of a crash is still there after the game has been started again.
/// </summary>
public sealed class CrashFile : ICrashReporter
{
    private const int MostBreadcrumbs = 60, MostReports = 100;

    private readonly Lock fileLock = new();
    private readonly Queue<string> breadcrumbs = new();
    private readonly StringBuilder heading = new();
    private int numReports;
    private bool isEndReported;

    public static string FileName => Path.Combine(DataPath.persistentDataPath, "crash_report.txt");

    /// <summary>The path of the previous crash report.</summary>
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
            // If the old file can't be renamed, the reports of both runs end up in one file.
        }
        AppDomain.CurrentDomain.UnhandledException += (_, e) => ReportEnd(e.ExceptionObject);
    }

    /// <summary>
    /// Reports the error that ends the game. A message box calls this before it waits for the player; a second call does nothing.
    /// </summary>
    public void ReportEnd(object error)
    {
        if (isEndReported)
            return;
        isEndReported = true;
        Write("The game ended with an error", error);
    }

    public void SetUserId(string userId) => SetCustomKey("Player", userId);

    public void SetCustomKey(string key, string value)
    {
        lock (fileLock)
            heading.Append(key).Append(": ").AppendLine(value);
    }

    public void Log(string message)
    {
        lock (fileLock)
        {
            if (breadcrumbs.Count == MostBreadcrumbs)
                breadcrumbs.Dequeue();
            breadcrumbs.Enqueue(message);
        }
    }

    public void LogException(Exception error) => Write("Error", $"{error.Message}\n{error.StackTrace}");

    /// <summary>Deletes all reports when a player's account is deleted. Later reports of this run don't name that player.</summary>
    public void Delete(string userId)
    {
        lock (fileLock)
        {
            FileUtil.SafeDeleteFile(FileName);
            FileUtil.SafeDeleteFile(FormerName);
            breadcrumbs.Clear();
            heading.Replace(userId, "");
        }
    }

    private void Write(string title, object error)
    {
        lock (fileLock)
        {
            // Limit the number of reports: an error in every frame would fill the disk.
            if (++numReports > MostReports)
                return;
            string time = DateTime.UtcNow.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
            File.AppendAllText(FileName, $"{title}, {time} UTC\n{heading}{error}\nBefore it:\n  {string.Join("\n  ", breadcrumbs)}\n\n");
            breadcrumbs.Clear();
        }
    }
}
