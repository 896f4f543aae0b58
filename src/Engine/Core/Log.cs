namespace Lantern;

public enum LogLevel { Info, Warning, Error }

/// <summary>
/// Receives all log lines of the engine and the game. Sinks (console, file, crash report) subscribe to <see cref="Written"/> at start.
/// </summary>
public static class Log
{
    public static event Action<LogLevel, string, EngineObject?>? Written;

    /// <summary>The exception that <see cref="Fault"/> has logged last; null if there was none.</summary>
    public static Exception? LastFault { get; private set; }

    public static void Info(string message, EngineObject? context = null) => Write(LogLevel.Info, message, context);

    public static void Warning(string message, EngineObject? context = null) => Write(LogLevel.Warning, message, context);

    public static void Error(string message, EngineObject? context = null) => Write(LogLevel.Error, message, context);

    /// <summary>Logs an exception that was caught so that the frame can go on, with the object and the callback that threw it.</summary>
    public static void Fault(Exception error, EngineObject? context, string doing)
    {
        LastFault = error;
        string where = context switch
        {
            GameObject o => o.Path,
            Component c => $"{c.GameObject.Path}:{c.GetType().Name}",
            null => "",
            _ => context.ToString(),
        };
        Write(LogLevel.Error, $"[{doing}] {where}: {error}", context);
    }

    private static void Write(LogLevel level, string message, EngineObject? context) => Written?.Invoke(level, message, context);
}
