using Lantern;

namespace Tolvane;

/// <summary>Where crash reports go.</summary>
public interface ICrashReporter
{
    /// <summary>From now on an uncaught error is reported before the program ends.</summary>
    void Start();

    void SetUserId(string userId);

    void SetCustomKey(string key, string value);

    /// <summary>Leaves a breadcrumb: one of the last lines before a report.</summary>
    void Log(string message);

    void LogException(Exception error);
}

/// <summary>
/// Hands breadcrumbs and logged errors to the crash reporter, once reporting is allowed. A failing reporter disturbs nobody.
/// </summary>
public static class TolCrashlytics
{
    [ThreadStatic] private static bool isHandlingLog;

    private static bool isStarted;

    /// <summary>Set before reporting starts.</summary>
    public static ICrashReporter Reporter { get; set; } = new CrashFile();

    /// <summary>While the game restarts or ends, its errors are no news.</summary>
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
        // Whatever the reporter itself logs must not come back here.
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
