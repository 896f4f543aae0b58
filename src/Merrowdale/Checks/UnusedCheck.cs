using System.Text.RegularExpressions;
using Tolvane;

namespace Merrowdale.Checks;

/// <summary>Finds texts, templates and drawings that nothing names. Names that are put together count by their beginning: "Race/Title/", or by what is put behind another name: "Des".</summary>
internal static partial class UnusedCheck
{
    private static readonly string[] readers = ["src/Engine", "src/Game", "src/LogicProject", "src/Merrowdale", "content/templates", "content/balance", "content/gamedata", "content/animations", "content/rigs", "content/art", "tools/ContentBuild"];

    [GeneratedRegex("""[A-Za-z_]\w*(?:/[\w-]*)+(?<goesOn>\{|" \+)?""")]
    private static partial Regex Path();

    [GeneratedRegex("""(?<=\+ ")[A-Z][a-z]+(?=")""")]
    private static partial Regex Ending();

    internal static List<(string Place, string What)> Run(SourcePlaces places)
    {
        var found = new List<(string Place, string What)>();
        if (TextCheck.FindSources() is not { } root)
            return found;
        HashSet<string> named = [], beginnings = [], endings = [];
        foreach (string file in readers.SelectMany(folder => Directory.EnumerateFiles(System.IO.Path.Combine(root, folder), "*.*", SearchOption.AllDirectories)))
            if (System.IO.Path.GetExtension(file) is ".cs" or ".tpl" or ".csv" or ".json" or ".anim" or ".scene" && !file.Contains("/obj/") && !file.Contains("/bin/"))
            {
                string text = File.ReadAllText(file);
                endings.UnionWith(Ending().Matches(text).Select(static m => m.Value));
                foreach (Match match in Path().Matches(text))
                    (match.Groups["goesOn"].Success || match.Value.EndsWith('/') ? beginnings : named).Add(match.Value.TrimEnd('{', '"', ' ', '+'));
            }
        bool IsNamed(string name) => named.Contains(name) || beginnings.Any(b => name.StartsWith(b, StringComparison.Ordinal))
            || endings.Any(e => name.EndsWith(e, StringComparison.Ordinal) && named.Contains(name[..^e.Length]));

        MetaManager.ReadShippedTexts();
        found.AddRange(TermTable.Terms.Where(term => !IsNamed(term)).Select(term => (places.OfTerm(term), "nothing shows this text")));
        found.AddRange(Files(root, "content/templates", ".tpl").Where(name => !name.StartsWith("scenes/", StringComparison.Ordinal) && !IsNamed(name)).Select(name => ($"content/templates/{name}.tpl", "nothing uses this template")));
        found.AddRange(Files(root, "content/art", ".svg").Where(name => !IsNamed(name)).Select(name => ($"content/art/{name}.svg", "nothing shows this drawing")));
        return found;
    }

    private static IEnumerable<string> Files(string root, string folder, string ending) =>
        Directory.EnumerateFiles(System.IO.Path.Combine(root, folder), "*" + ending, SearchOption.AllDirectories)
            .Select(file => System.IO.Path.ChangeExtension(System.IO.Path.GetRelativePath(System.IO.Path.Combine(root, folder), file), null).Replace('\\', '/'));
}
