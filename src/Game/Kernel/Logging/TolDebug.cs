using System.Globalization;
using Lantern;

namespace Tolvane;

/// <summary>
/// The game's log. Info lines are written only if the loaded configuration enables them, warnings unless it disables them, errors always.
/// Info lines and warnings also become breadcrumbs of crash reports.
/// </summary>
public static class TolDebug
{
#if DEBUG
    public static bool isDebugBuild => true;
#else
    public static bool isDebugBuild => false;
#endif

    public static bool doForwardToEngine => ClientConfig.config is { isLogCat: true };

    public static bool doForwardToEngineWarning => ClientConfig.config is null or { isLogCat: true };

    public static bool doForwardToEngineError => true;

    /// <summary>Does nothing; logic modules may still call it.</summary>
    public static void Init() { }

    /// <summary>Does nothing, in any build: a failed assertion must not stop the game for players.</summary>
    public static void Assert(bool condition, object? message = null) { }

    public static void Log(object? message, EngineObject? context = null)
    {
        string text = message?.ToString() ?? "";
        if (doForwardToEngine)
            Lantern.Log.Info(text, context);
        else
            TolCrashlytics.Log(text);
    }

    public static void LogFormat(string? format, params object?[]? args) => Log(Format(format, args));

    public static void LogFormat(EngineObject? context, string? format, params object?[]? args) => Log(Format(format, args), context);

    public static void LogWarning(object? message, EngineObject? context = null)
    {
        string text = message?.ToString() ?? "";
        if (doForwardToEngineWarning)
            Lantern.Log.Warning(text, context);
        else
            TolCrashlytics.Log("[W] " + text);
    }

    public static void LogWarningFormat(string? format, params object?[]? args) => LogWarning(Format(format, args));

    public static void LogError(object? msg) => Lantern.Log.Error(msg?.ToString() ?? "");

    public static void LogError(string functionName, object? msg) => Lantern.Log.Error($"{functionName}: {msg}");

    /// <summary>Formats a log line. If the format string is broken, returns it without the values.</summary>
    private static string? Format(string? format, object?[]? args)
    {
        // C# passes null instead of an array if the only value is a plain null.
        try { return string.Format(CultureInfo.InvariantCulture, format ?? "", args ?? [null]); }
        catch (FormatException) { return format; }
    }
}
