using System.Text.Json;

namespace Tolvane;

/// <summary>
/// Where reports end: on this computer. A development build writes them to a file, a release build remembers the last few for a
/// player who wants to add them to a bug report. Nothing is sent anywhere.
/// </summary>
public static class AnalyticsJournal
{
    private const int Kept = 200;

    private static readonly Queue<string> last = new();

    public static IReadOnlyCollection<string> Last => last;

    internal static void Write(string provider, string eventName, ReadOnlySpan<(string Name, object? Value)> values)
    {
        var line = new Dictionary<string, object?> { ["at"] = ServerTime.Utc, ["to"] = provider, ["event"] = eventName };
        foreach ((string name, object? value) in values)
            line[name] = value is IdleNum amount ? amount.ToString() : value is Enum kind ? kind.ToString() : value;
        string text = JsonSerializer.Serialize(line);
        if (last.Count == Kept)
            last.Dequeue();
        last.Enqueue(text);
        if (TolDebug.isDebugBuild)
            File.AppendAllText(Path.Combine(DataPath.persistentDataPath, "analytics.jsonl"), text + "\n");
    }
}
