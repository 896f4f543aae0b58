using System.Text.RegularExpressions;
using Lantern;
using Tolvane;

namespace Merrowdale.Checks;

/// <summary>
/// Searches code and templates for text that isn't translated: literal text shown to players, and terms (keys of texts) that
/// <see cref="TermTable"/> lacks. Also reports unknown names of sprites and templates.
/// </summary>
internal static partial class TextCheck
{
    /// <summary>Matches literal text that is shown on the screen.</summary>
    [GeneratedRegex("""(?:\.Text = |ShowSystemText(?:Critical)?\(|ShowFloatingText\(|SetTitle\(|SetDesc\()\$?"([^"]*)"|\+ Label .*\btext=("[^"]*"|\S+)""")]
    private static partial Regex Shown();

    [GeneratedRegex("""(?<!Named\()"([A-Z]\w*)/\w[\w/]*"(?<goesOn> \+)?|\b[tT]erm=([A-Z]\w*)/\S+""")]
    private static partial Regex Term();

    /// <summary>Matches a term that is used without values for placeholders.</summary>
    [GeneratedRegex("""(?:"(?<term>[A-Z]\w*/\w+)"|ScriptLocalization\.(?<group>\w+)\._?(?<name>\w+))[);]|\b[tT]erm=(?<term>[A-Z]\w*/\w+)""")]
    private static partial Regex Bare();

    /// <summary>Matches the name of a sprite or template, unless the code appends more to it.</summary>
    [GeneratedRegex("""(?<=")([a-z]\w*)/[\w/]*\w(?:@\w+)?(?="(?! \+))""")]
    private static partial Regex Drawn();

    /// <summary>Matches placeholders and formatting tags, which need no translation.</summary>
    [GeneratedRegex("""\{[^}]*\}|<[^>]*>""")]
    private static partial Regex Filled();

    /// <summary>Runs the check. Returns no errors if the source code isn't available.</summary>
    internal static List<TemplateException> Run()
    {
        var faults = new List<TemplateException>();
        if (FindSources() is not { } root)
            return faults;
        MetaManager.ReadShippedTexts();
        string[] terms = [.. TermTable.Terms.Order(StringComparer.Ordinal)];
        HashSet<string> groups =
        [
            .. terms.Select(static t => t.Split('/')[0]),
            .. new[] { "content/art", "content/templates" }
                .SelectMany(folder => new DirectoryInfo(Path.Combine(root, folder)).EnumerateDirectories())
                .Select(static room => room.Name),
        ];
        foreach (string folder in new[] { "src/Game", "src/LogicProject", "src/Rehearsal", "content/templates" })
            foreach (string file in Directory.EnumerateFiles(Path.Combine(root, folder), "*.*", SearchOption.AllDirectories))
                if (Path.GetExtension(file) is ".cs" or ".tpl"
                    && !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}"))
                    Read(Path.GetRelativePath(root, file), File.ReadAllLines(file), terms, groups, faults);
        // The gallery is for developers, so it isn't translated.
        foreach (var missing in TermTable.Languages.SelectMany(static language => TermTable.MissingIn(language)
            .Select(term => (term, language))).Where(static m => !m.term.StartsWith("Gallery/", StringComparison.Ordinal))
            .GroupBy(static m => m.term, static m => m.language))
            faults.Add(new TemplateException("content/texts", 0, $"{missing.Key} is missing in {string.Join(", ", missing)}"));
        return faults;
    }

    private static void Read(string file, string[] lines, string[] terms, HashSet<string> groups, List<TemplateException> faults)
    {
        for (int i = 0; i < lines.Length; i++)
        {
            foreach (Match match in Shown().Matches(lines[i]))
                if (Filled().Replace(match.Groups[1].Value + match.Groups[2].Value, "") is var words && words.Count(char.IsLetter) > 1
                    && !IsTerm(words, terms))
                    faults.Add(new TemplateException(file, i + 1, $"\"{words}\" is no term: nobody can translate it"));
            foreach (Match match in Term().Matches(lines[i]))
                if (groups.Contains(match.Groups[1].Value + match.Groups[2].Value)
                    && match.Value.Split('=')[^1].Trim('"', ' ', '+') is var term && !IsTerm(term, terms, match.Groups["goesOn"].Success))
                    faults.Add(new TemplateException(file, i + 1, $"there is no term \"{term}\""));
            foreach (Match match in Bare().Matches(lines[i]))
                if ($"{match.Groups["group"]}/{match.Groups["name"]}{match.Groups["term"]}".TrimStart('/') is var name
                    && new StringParamLoc(name).IsValid() != null)
                    faults.Add(new TemplateException(file, i + 1, $"\"{name}\" is shown without its values"));
            foreach (Match match in Drawn().Matches(lines[i]))
                if (groups.Contains(match.Groups[1].Value) && !Assets.Exists(typeof(Sprite), match.Value) && !Templates.Exists(match.Value))
                    faults.Add(new TemplateException(file, i + 1, $"there is no drawing or template \"{match.Value}\""));
        }
    }

    /// <summary>Whether the text is a term. If the code appends more to it, as to "Race/Title/", whether any term starts with it.</summary>
    private static bool IsTerm(string text, string[] terms, bool goesOn = false)
    {
        int at = Array.BinarySearch(terms, text, StringComparer.Ordinal);
        return at >= 0 || (goesOn || text.EndsWith('/')) && ~at < terms.Length && terms[~at].StartsWith(text, StringComparison.Ordinal);
    }

    /// <summary>Returns the root folder of the source code, if this build lies somewhere below it; otherwise null.</summary>
    internal static string? FindSources()
    {
        for (DirectoryInfo? at = new(AppContext.BaseDirectory); at != null; at = at.Parent)
            if (Directory.Exists(Path.Combine(at.FullName, "src", "LogicProject"))
                && Directory.Exists(Path.Combine(at.FullName, "content", "templates")))
                return at.FullName;
        return null;
    }
}
