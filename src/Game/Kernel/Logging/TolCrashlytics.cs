using Lantern;

namespace Tolvane;

/// <summary>Stores or sends reports of crashes and logged errors.</summary>
public interface ICrashReporter
{
    /// <summary>Starts reporting uncaught exceptions.</summary>
    void Start();

    void SetUserId(string userId);

    void SetCustomKey(string key, string value);

    /// <summary>Adds a breadcrumb: a log line that is included in the next report.</summary>
    void Log(string message);

    void LogException(Exception error);
}

/// <summary>
/// Passes breadcrumbs and logged errors to the crash reporter, once <see cref="EnableReporting"/> has been called. Exceptions in the
/// reporter are ignored.
/// </summary>
public static class TolCrashlytics
{
    [ThreadStatic] private static bool isHandlingLog;

    private static bool isStarted;

    /// <summary>The crash reporter in use. Set it before reporting starts.</summary>
    public static ICrashReporter Reporter { get; set; } = new CrashFile();

    /// <summary>Whether error reports are suppressed, for example while the game restarts or exits.</summary>
    public static bool isSuppressed { get; private set; }

    public static bool IsStarted() => isStarted;

    public static void SetReportingSuppressed(bool value) => isSuppressed = value;

    public static void EnableReporting(string? userId, string? bundleVersion)
    {
        if (isStarted)
            return;
        isStarted = Try(() =>
        {
            Reporter.Start();
            if (!string.IsNullOrEmpty(userId))
                Reporter.SetUserId(userId);
            if (!string.IsNullOrEmpty(bundleVersion))
                Reporter.SetCustomKey("BundleVersion", bundleVersion);
        });
        if (isStarted)
            Lantern.Log.Written += static (level, message, _) => OnEngineLog(message, level);
    }

    public static void Log(string? message)
    {
        if (isStarted && !string.IsNullOrEmpty(message))
            Try(() => Reporter.Log(message));
    }

    private static void OnEngineLog(string condition, LogLevel level)
    {
        if (isHandlingLog || level == LogLevel.Error && isSuppressed)
            return;
        // Prevents recursion when the reporter logs an error itself.
        isHandlingLog = true;
        if (level == LogLevel.Error)
            Try(() => Reporter.LogException(new TolLoggedErrorException(condition, Environment.StackTrace)));
        else
            Log(level == LogLevel.Warning ? "[W] " + condition : condition);
        isHandlingLog = false;
    }

    private static bool Try(Action report)
    {
        try
        {
            report();
            return true;
        }
        catch (Exception)
        {
            return false;
        }
    }
}
