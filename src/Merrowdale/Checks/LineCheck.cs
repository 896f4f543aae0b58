/*
 * Takes the limit from .editorconfig and yields the place of each longer line in the C# files
 * under src and tools. It yields nothing if the source folder isn't found.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Merrowdale.Checks;

/// <summary>
/// Finds lines of code that are longer than .editorconfig allows. The text in string literals doesn't count towards the length.
/// </summary>
internal static partial class LineCheck
{
    /// <summary>
    /// The lookbehind keeps the key out of the match, so that Run can parse the value as a number.
    /// </summary>
    [GeneratedRegex(@"(?<=^max_line_length = )\d+", RegexOptions.Multiline)]
    private static partial Regex Allowed();

    /// <summary>
    /// The form with three quotes must come first, or its first two quotes would match as an empty
    /// string.
    /// </summary>
    [GeneratedRegex("\"{3}.*?\"{3}|\"[^\"]*\"")]
    private static partial Regex Quoted();

    internal static IEnumerable<(string Place, string What)> Run()
    {
        if (TextCheck.FindSources() is not { } root)
            yield break;
        int longest = int.Parse(Allowed().Match(File.ReadAllText(Path.Combine(root, ".editorconfig"))).Value, CultureInfo.InvariantCulture);
        // With a limit of 140, a line of 150 columns with a literal of 30 characters counts as 120
        // and passes.
        foreach (string folder in (string[])["src", "tools"])
            foreach (string file in Directory.EnumerateFiles(Path.Combine(root, folder), "*.cs", SearchOption.AllDirectories))
                if (!file.Contains("/obj/"))
                    foreach ((int index, string line) in File.ReadLines(file).Index())
                        if (line.Length > longest && Quoted().Replace(line, "\"\"").Length > longest)
                            yield return ($"{Path.GetRelativePath(root, file)}:{index + 1}", $"a line of {line.Length} columns");
    }
}
