namespace Merrowdale.ContentBuild.Data;

/// <summary>Finds the place in the sources where something is written, for messages.</summary>
internal sealed class Sources(string folder)
{
    private static readonly string[] rooms = ["gamedata", "balance", "texts"];

    private readonly Lazy<List<(string Place, string Text)>> lines = new(() =>
    [
        .. from room in rooms
           from file in Directory.EnumerateFiles(Path.Combine(folder, room)).Order(StringComparer.Ordinal)
           where Path.GetExtension(file) != ".py"
           from line in File.ReadLines(file).Select((text, i) => ($"content/{room}/{Path.GetFileName(file)}:{i + 1}", text))
           select line,
    ]);

    /// <summary>The last place that names it: of two records with one id the second is the one too many.</summary>
    internal ContentException Fault(string culprit, string message) =>
        new($"{lines.Value.FindLast(l => l.Text.Contains(culprit, StringComparison.Ordinal)).Place ?? "content"}: {message}");
}
