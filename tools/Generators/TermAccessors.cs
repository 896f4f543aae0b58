/*
 * Collects the term in front of "=" from each line of the additional .txt files, adds the store
 * terms, and writes one static class per path with a property per term. Each property looks up its
 * full, unaltered term at run time.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Microsoft.CodeAnalysis;

namespace Merrowdale.Generators;

/// <summary>
/// Generates a property for each text of content/texts, so that a misspelt term does not compile: "Race/Title/Pirate" is
/// <c>ScriptLocalization.Race_Title.Pirate</c>. A name that C# doesn't allow gets a "_" in front.
/// </summary>
[Generator]
public sealed class TermAccessors : IIncrementalGenerator
{
    /// <summary>Terms that content/texts lacks, because a platform's store provides their texts.</summary>
    private static readonly string[] ofStores = ["Account/AgeVerifyGo", "Account/AgeShareRequired", "Account/AgeVerifyAppleSettings"];

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        // A "=" at index 0 is refused, which also rules out empty lines before line[0] is read.
        // Only terms go on, so editing the wording of a text leaves the generated source as it is.
        IncrementalValuesProvider<string> terms = context.AdditionalTextsProvider
            .Where(static file => Path.GetExtension(file.Path) == ".txt")
            .SelectMany(static (file, stop) => file.GetText(stop)!.Lines.Select(static line => line.ToString()))
            .Where(static line => line.IndexOf('=') > 0 && line[0] != '#')
            .Select(static (line, _) => line.Substring(0, line.IndexOf('=')).Trim());
        context.RegisterSourceOutput(terms.Collect(), static (output, all) =>
            output.AddSource("ScriptLocalization.g.cs", Write(all.Concat(ofStores))));
    }

    private static string Write(IEnumerable<string> terms)
    {
        var code = new StringBuilder("#nullable enable\n#pragma warning disable\nnamespace Tolvane;\n\n");
        code.Append("public static class ScriptLocalization\n{\n");
        // Terms without "/" are dropped, as they would have no class. Sorting makes the output
        // independent of the order of the files.
        IEnumerable<string> named = terms.Distinct().Where(static t => t.Contains('/')).OrderBy(static t => t, StringComparer.Ordinal);
        foreach (IGrouping<string, string> part in named.GroupBy(ClassOf))
        {
            code.Append($"    public static class {part.Key}\n    {{\n");
            foreach (string term in part)
                code.Append($"        public static string {NameOf(term, part.Key)} => CommonUtil.LString(\"{term}\");\n");
            code.Append("    }\n\n");
        }
        return code.Append("}\n").ToString();
    }

    /// <summary>
    /// Everything before the last "/" forms the class: "Race/Title/Pirate" gives Race_Title.
    /// </summary>
    private static string ClassOf(string term) => term.Substring(0, term.LastIndexOf('/')).Replace('/', '_');

    private static string NameOf(string term, string within)
    {
        string name = term.Substring(term.LastIndexOf('/') + 1);
        // A member can't have the name of its enclosing class, so "Race/Race" becomes _Race, and
        // "Level/3" becomes _3. The name must not be empty, so a term can't end with "/".
        return char.IsDigit(name[0]) || name == within ? "_" + name : name;
    }
}
