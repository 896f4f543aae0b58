using System.Buffers;
using System.Text.Json;

namespace Tolvane.Analytics;

/// <summary>
/// Replaces an analytics service: writes its events to a local file, one JSON object per line, which players can attach to a bug report.
/// Nothing is sent.
/// </summary>
public sealed class AnalyticsJournal(TolMMPProvider provider)
{
    private const int LongestFile = 1 << 20;

    private static readonly ArrayBufferWriter<byte> waiting = new(4096);
    private static Task writing = Task.CompletedTask;

    public static string FileName => Path.Combine(DataPath.persistentDataPath, "analytics.jsonl");

    /// <summary>Whether events are written; if not, they are discarded.</summary>
    public bool isCollecting { get; set; }

    public string? userId { get; set; }

    /// <summary>Checks that the file can be written, and empties it if it is larger than 1 MB.</summary>
    public static bool Prepare(string fileName)
    {
        try
        {
            using var file = new FileStream(fileName, FileMode.OpenOrCreate, FileAccess.Write, FileShare.ReadWrite);
            if (file.Length > LongestFile)
                file.SetLength(0);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    public void Log(string eventName, params ReadOnlySpan<(string Name, object? Value)> parameters)
    {
        if (!isCollecting)
            return;
        if (provider.IsVerbose())
            TolDebug.Log($"[{provider.GetType().Name}]: {eventName}");
        using (var line = new Utf8JsonWriter(waiting))
        {
            line.WriteStartObject();
            line.WriteString("at", ServerTime.Utc);
            line.WriteString("to", provider.GetMMPId());
            if (provider.IsTestMode())
                line.WriteBoolean("test", true);
            if (userId != null)
                line.WriteString("user", userId);
            line.WriteString("event", eventName);
            foreach ((string name, object? value) in parameters)
                Write(line, name, value);
            line.WriteEndObject();
        }
        waiting.Write("\n"u8);
    }

    /// <summary>Writes the buffered events to the file, in the background.</summary>
    public static void Flush()
    {
        if (waiting.WrittenCount == 0)
            return;
        (string fileName, byte[] events) = (FileName, waiting.WrittenSpan.ToArray());
        waiting.ResetWrittenCount();
        writing = writing.ContinueWith(_ => Append(fileName, events), TaskScheduler.Default);
    }

    /// <summary>Waits until all events are in the file. Call this before the program ends.</summary>
    public static void FlushAndWait()
    {
        Flush();
        writing.Wait();
    }

    /// <summary>Deletes the file and the buffered events.</summary>
    public static void Delete()
    {
        waiting.ResetWrittenCount();
        writing.Wait();
        FileUtil.SafeDeleteFile(FileName);
    }

    /// <summary>Adds events to the file. Errors are only logged.</summary>
    private static void Append(string fileName, byte[] events)
    {
        try
        {
            using var file = new FileStream(fileName, FileMode.Append, FileAccess.Write, FileShare.ReadWrite);
            file.Write(events);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            TolDebug.LogWarning("[AnalyticsJournal] " + e.Message);
        }
    }

    private static void Write(Utf8JsonWriter line, string name, object? value)
    {
        switch (value)
        {
            case int number: line.WriteNumber(name, number); break;
            case long number: line.WriteNumber(name, number); break;
            case double number when double.IsFinite(number): line.WriteNumber(name, number); break;
            case decimal number: line.WriteNumber(name, number); break;
            case bool isSo: line.WriteBoolean(name, isSo); break;
            default: line.WriteString(name, value?.ToString()); break;
        }
    }
}
