using System.Text.RegularExpressions;
using Tolvane;

namespace Merrowdale.Checks;

/// <summary>
/// Finds texts, templates and sprites that are never used. A name composed at run time counts as used if the sources contain its start,
/// such as "Race/Title/", or the part before an ending such as "Des". A text also counts as used if the sources contain its accessor, such
/// as ScriptLocalization.Race_Title.Pirate.
/// </summary>
internal static partial class UnusedCheck
{
    private static readonly string[] readers =
    [
        "src/Engine", "src/Game", "src/LogicProject", "src/Merrowdale", "content/templates", "content/balance", "content/gamedata",
        "content/animations", "content/rigs", "content/art", "tools/ContentBuild",
    ];

    [GeneratedRegex("""[A-Za-z_]\w*(?:/[\w-]*)+(?<goesOn>\{|" \+)?""")]
    private static partial Regex Path();

    [GeneratedRegex("""(?<=\+ ")[A-Z][a-z]+(?=")""")]
    private static partial Regex Ending();

    [GeneratedRegex("""(?<=ScriptLocalization\.)(\w+)\._?(\w+)""")]
    private static partial Regex Accessor();

    internal static List<(string Place, string What)> Run(SourcePlaces places)
    {
        var found = new List<(string Place, string What)>();
        if (TextCheck.FindSources() is not { } root)
            return found;
        HashSet<string> named = [], beginnings = [], endings = [], accessors = [];
        foreach (string file in readers.SelectMany(folder => Files(root, folder, ".*")).Where(IsRead))
        {
            string text = File.ReadAllText(file);
            accessors.UnionWith(Accessor().Matches(text).Select(static m => $"{m.Groups[1].Value}_{m.Groups[2].Value}"));
            endings.UnionWith(Ending().Matches(text).Select(static m => m.Value));
            foreach (Match match in Path().Matches(text))
            {
                bool goesOn = match.Groups["goesOn"].Success || match.Value.EndsWith('/');
                (goesOn ? beginnings : named).Add(match.Value.TrimEnd('{', '"', ' ', '+'));
            }
        }
        bool IsNamed(string name) => named.Contains(name) || beginnings.Any(b => name.StartsWith(b, StringComparison.Ordinal))
            || endings.Any(e => name.EndsWith(e, StringComparison.Ordinal) && named.Contains(name[..^e.Length]));

        MetaManager.ReadShippedTexts();
        found.AddRange(TermTable.Terms.Where(term => !IsNamed(term) && !accessors.Contains(term.Replace('/', '_')))
            .Select(term => (places.OfTerm(term), "nothing shows this text")));
        found.AddRange(Names(root, "content/templates", ".tpl")
            .Where(name => !name.StartsWith("scenes/", StringComparison.Ordinal) && !IsNamed(name))
            .Select(static name => ($"content/templates/{name}.tpl", "nothing uses this template")));
        found.AddRange(Names(root, "content/art", ".svg").Where(name => !IsNamed(name))
            .Select(static name => ($"content/art/{name}.svg", "nothing shows this drawing")));
        return found;
    }

    /// <summary>
    /// Whether names in this file count as used. That includes promised.txt, which lists what other logic modules may use.
    /// </summary>
    private static bool IsRead(string file) =>
        System.IO.Path.GetExtension(file) is ".cs" or ".tpl" or ".csv" or ".json" or ".anim" or ".scene"
        && !file.Contains("/obj/") && !file.Contains("/bin/") || System.IO.Path.GetFileName(file) == "promised.txt";

    private static IEnumerable<string> Files(string root, string folder, string ending) =>
        Directory.EnumerateFiles(System.IO.Path.Combine(root, folder), "*" + ending, SearchOption.AllDirectories);

    private static IEnumerable<string> Names(string root, string folder, string ending) => Files(root, folder, ending)
        .Select(file => System.IO.Path.GetRelativePath(System.IO.Path.Combine(root, folder), file)[..^ending.Length].Replace('\\', '/'));
}
