/*
 * Scans the C# files under src and the texts under content/texts once, in the constructor, and
 * keeps where each type and term is first met. OfMember and OfTerm look names up in these tables
 * and return the bare name if there is no entry. WordsIn reads its folders anew on each call.
 */
using System.Text.RegularExpressions;

namespace Merrowdale.Checks;

/// <summary>Finds the file and line of a declaration, for reports.</summary>
internal sealed partial class SourcePlaces
{
    /// <summary>
    /// Line is a zero-based index into Lines, the whole file, which OfMember searches later.
    /// </summary>
    private readonly Dictionary<string, (string File, string[] Lines, int Line)> types = [];
    private readonly Dictionary<string, string> terms = [];
    private readonly string? root;

    internal SourcePlaces(string? root)
    {
        this.root = root;
        if (root == null)
            return;
        // A partial type is declared several times; TryAdd keeps the first declaration met.
        foreach (string file in Directory.EnumerateFiles(Path.Combine(root, "src"), "*.cs", SearchOption.AllDirectories)
            .Where(static f => !f.Contains("/obj/")))
        {
            string[] lines = File.ReadAllLines(file);
            foreach ((int index, string line) in lines.Index())
                if (Declaration().Match(line) is { Success: true } match)
                    types.TryAdd(match.Groups["name"].Value, (Path.GetRelativePath(root, file), lines, index));
        }
        foreach (string file in Directory.EnumerateFiles(Path.Combine(root, "content", "texts"), "*.txt"))
            foreach ((int index, string line) in File.ReadAllLines(file).Index())
                terms.TryAdd(line.Split('=')[0].Trim(), $"{Path.GetRelativePath(root, file)}:{index + 1}");
    }

    /// <summary>
    /// Needs one of the three modifiers on the same line, so a private nested type isn't found.
    /// </summary>
    [GeneratedRegex(@"^\s*(?:public|internal|file)\b.*\b(?:class|struct|enum|interface)\s+(?<name>\w+)")]
    private static partial Regex Declaration();

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();

    internal string OfMember(string type, string member)
    {
        if (!types.TryGetValue(type, out var place))
            return $"{type}.{member}".TrimEnd('.');
        // Starts at the type's declaration, so mentions above it don't count, and takes the first
        // whole-word match. With no member or no match, -1 selects the type's own line: index 11
        // is reported as 12.
        int line = member == "" ? -1 : Array.FindIndex(place.Lines, place.Line, l => Regex.IsMatch(l, $@"\b{member}\b"));
        return $"{place.File}:{(line < 0 ? place.Line : line) + 1}: {type}.{member}".TrimEnd('.');
    }

    /// <summary>
    /// Returns all words in source code, templates and animations of these folders. They show what is used outside the checked assemblies.
    /// </summary>
    internal HashSet<string> WordsIn(params string[] folders) => root == null ? [] :
    [
        .. folders.SelectMany(folder => Directory.EnumerateFiles(Path.Combine(root, folder), "*.*", SearchOption.AllDirectories))
            .Where(static f => Path.GetExtension(f) is ".cs" or ".tpl" or ".anim" && !f.Contains("/obj/"))
            .SelectMany(static f => Word().Matches(File.ReadAllText(f))).Select(static m => m.Value),
    ];

    internal string OfTerm(string term) => terms.TryGetValue(term, out string? place) ? $"{place}: {term}" : term;
}
