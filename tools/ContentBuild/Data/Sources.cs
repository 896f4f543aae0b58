using System.Text.RegularExpressions;

namespace Merrowdale.ContentBuild.Data;

/// <summary>Finds the source file and line that an error is about.</summary>
internal sealed partial class Sources(string folder)
{
    private readonly record struct Line(string Place, string Text, string? DefinedId);

    private static readonly string[] rooms = ["gamedata", "balance", "texts"];

    private readonly Lazy<List<Line>> lines =
        new(() => [.. rooms.SelectMany(room => Directory.EnumerateFiles(Path.Combine(folder, room)).Order(StringComparer.Ordinal)
            .SelectMany(Read))]);

    /// <summary>
    /// Creates an error that names the line where an id is defined, or else a line that uses it. If two records have the same id, it names
    /// the second.
    /// </summary>
    internal ContentException Fault(string culprit, string message)
    {
        Line line = lines.Value.FindLast(l => l.DefinedId == culprit);
        if (line.Place == null)
            line = lines.Value.FindLast(l => Regex.IsMatch(l.Text, $@"(?<!\w){Regex.Escape(culprit)}(?!\w)"));
        string inTables = $@"\b{Regex.Escape(LeftOut().Replace(culprit, ""))}\b";
        if (line.Place == null)
            line = lines.Value.FindLast(l => l.Place.StartsWith("content/balance/", StringComparison.Ordinal)
                && Regex.IsMatch(l.Text, inTables));
        return new ContentException($"{line.Place ?? "content"}: {message}");
    }

    private static IEnumerable<Line> Read(string file)
    {
        string[] texts = File.ReadAllLines(file);
        string place = $"content/{Path.GetFileName(Path.GetDirectoryName(file))}/{Path.GetFileName(file)}";
        bool isTableOfRecords = texts.Length > 0 && texts[0].StartsWith("templateId,", StringComparison.Ordinal);
        return texts.Select((text, i) =>
            new Line($"{place}:{i + 1}", text,
                isTableOfRecords ? text.Split(',')[0] : WrittenId().Match(text) is { Success: true } id ? id.Groups[1].Value : null));
    }

    /// <summary>The parts of an id that tables leave out when they name dishes, furniture and texts.</summary>
    [GeneratedRegex(@"^\w+/|(MBItem|HDecor)Template$")]
    private static partial Regex LeftOut();

    [GeneratedRegex("\"templateId\": *\"([^\"]+)\"")]
    private static partial Regex WrittenId();
}
