using System.Text.RegularExpressions;
using Lantern;

namespace Merrowdale.Checks;

/// <summary>
/// Finds sound names in code and templates that content/sound/sounds.txt lacks. At run time a missing sound is simply silent.
/// </summary>
internal static partial class SoundCheck
{
    [GeneratedRegex("""\b(?:PlaySound|StopSound|PlayAt|Sounds\.Play|[pP]layEvent =|[sS]topEvent =)""")]
    private static partial Regex Played();

    [GeneratedRegex("""(?<=")[a-z]\w*(?=")""")]
    private static partial Regex Word();

    [GeneratedRegex("""(?<=\b(?:sound|\w*[pP]layEvent|\w*[sS]topEvent)=)[a-z]\w*""")]
    private static partial Regex InTemplate();

    /// <summary>Runs the check. Returns no errors if the source code isn't available.</summary>
    internal static IEnumerable<TemplateException> Run()
    {
        if (TextCheck.FindSources() is not { } root)
            yield break;
        foreach (string folder in new[] { "src/Game", "src/LogicProject", "content/templates" })
            foreach (string file in Directory.EnumerateFiles(Path.Combine(root, folder), "*.*", SearchOption.AllDirectories)
                .Where(static f => !f.Contains("/obj/") && Path.GetExtension(f) is ".cs" or ".tpl"))
                foreach ((int index, string line) in File.ReadLines(file).Index())
                    foreach (string sound in NamedIn(file, line).Where(static name => !Sounds.HasGroup(name)))
                        yield return new TemplateException(Path.GetRelativePath(root, file), index + 1, $"there is no sound \"{sound}\"");
    }

    /// <summary>Returns the sound names in a line. In files named *Sounds.cs, every string is a sound name.</summary>
    private static IEnumerable<string> NamedIn(string file, string line) =>
        file.EndsWith(".tpl", StringComparison.Ordinal) ? InTemplate().Matches(line).Select(static m => m.Value)
        : file.EndsWith("Sounds.cs", StringComparison.Ordinal) ? Word().Matches(line).Select(static m => m.Value)
        : Played().Match(line) is { Success: true } call ? Word().Matches(line[call.Index..]).Select(static m => m.Value)
        : [];
}
