using System.Text;
using System.Text.RegularExpressions;
using Tolvane;

namespace Merrowdale.ContentBuild.Data;

/// <summary>
/// Makes the table of all texts. "content/texts/*.txt" has a line for each: term, "=", text. Names from the balance tables are terms as
/// well. Every other language has a folder with the same terms; where it lacks one, the game shows the English text.
/// </summary>
internal static partial class TextData
{
    private const string Font = "Font/Text";

    private static readonly string[] languages =
    [
        "English (United States)", "German", "French", "Spanish (Spain)", "Spanish (Mexico)", "Italian (Italy)", "Portuguese", "Russian",
        "Japanese", "Korean",
        "Chinese (Simplified)", "Chinese (Traditional)",
    ];

    /// <summary>Regional variants of a language. Their folders contain only the texts that differ from it.</summary>
    private static readonly Dictionary<string, string> dialects = new() { ["Spanish (Mexico)"] = "Spanish (Spain)" };

    internal static string Table(string source)
    {
        SortedDictionary<string, string> terms = ReadFolder(source, "texts");
        AddNames(new Tables(source), terms);
        SortedDictionary<string, string>[] translations = [.. languages.Skip(1)
            .Select(language => ReadTranslation(source, language, terms))];

        var table = new StringBuilder("Key,Type,Desc," + string.Join(',', languages) + "\n");
        foreach ((string term, string text) in terms)
        {
            table.Append(term).Append(",Text,,").Append(Quote(text));
            foreach (SortedDictionary<string, string> translation in translations)
                table.Append(',').Append(Quote(translation.GetValueOrDefault(term, "")));
            table.Append('\n');
        }
        return table.ToString();
    }

    private static SortedDictionary<string, string> ReadTranslation(string source, string language, SortedDictionary<string, string> terms)
    {
        string folder = "texts/" + language;
        if (!Directory.Exists(Path.Combine(source, folder)))
            return [];
        using var letters = new LetterCheck(source, FontOf(source, folder) ?? terms[Font]);
        SortedDictionary<string, string> translation = ReadFolder(source, folder, (term, text) =>
            !terms.TryGetValue(term, out string? original) ? $"there is no term \"{term}\" in English"
            : !Places(text).SetEquals(Places(original)) ? $"\"{term}\" has other places for values than the English text"
            : letters.FindFault(text));
        if (dialects.TryGetValue(language, out string? parent))
            foreach ((string term, string text) in ReadTranslation(source, parent, terms))
                translation.TryAdd(term, text);
        return translation;
    }

    /// <summary>
    /// Returns a language's fallback font, for characters that the game's own font lacks. It is set in a line of the language's texts.
    /// </summary>
    private static string? FontOf(string source, string folder) =>
        Directory.EnumerateFiles(Path.Combine(source, folder), "*.txt").SelectMany(File.ReadLines)
            .FirstOrDefault(static line => line.StartsWith(Font, StringComparison.Ordinal))?.Split('=')[1].Trim();

    private static HashSet<string> Places(string text) => [.. Regex.Matches(text, @"\{(\d+)[:}]").Select(m => m.Groups[1].Value)];

    /// <summary>Reads all texts of a folder. The exception lists all errors, each with its file and line.</summary>
    private static SortedDictionary<string, string> ReadFolder(string source, string folder,
        Func<string, string, string?>? findFault = null)
    {
        var terms = new SortedDictionary<string, string>(StringComparer.Ordinal);
        var faults = new List<string>();
        foreach (string file in Directory.EnumerateFiles(Path.Combine(source, folder), "*.txt").Order(StringComparer.Ordinal))
            foreach ((int index, string line) in File.ReadLines(file).Index())
                if (line.Length > 0 && line[0] != '#' && AddLine(line, terms, findFault) is { } fault)
                    faults.Add($"content/{folder}/{Path.GetFileName(file)}:{index + 1}: {fault}");
        return faults.Count == 0 ? terms : throw new ContentException(string.Join("\nerror : ", faults));
    }

    private static string? AddLine(string line, SortedDictionary<string, string> terms, Func<string, string, string?>? findFault)
    {
        int equals = line.IndexOf('=');
        if (equals < 1)
            return "a line reads TERM = text";
        string term = line[..equals].Trim(), text = line[(equals + 1)..].Trim().Replace("\\n", "\n");
        return !terms.TryAdd(term, text) ? "the term is there already" : FindFormatFault(text) ?? findFault?.Invoke(term, text);
    }

    /// <summary>Returns why the game could not put values into a text; null if it can.</summary>
    private static string? FindFormatFault(string text)
    {
        try { CompositeFormat.Parse(text); }
        catch (FormatException e)
        {
            return e.Message;
        }
        return UnknownFormat().Match(text) is { Success: true } unknown
            ? $"{unknown} should read {{0:lower}} or {{0:one|many}}"
            : null;
    }

    /// <summary>Matches a placeholder whose format <see cref="TextFormat"/> doesn't know.</summary>
    [GeneratedRegex(@"\{\d+:(?!lower\})[^|}]*\}")]
    private static partial Regex UnknownFormat();

    private static void AddNames(Tables tables, SortedDictionary<string, string> terms)
    {
        foreach (Row crop in tables.Read("crops"))
        {
            string id = crop["templateId"].Replace("CropTemplate", "");
            terms["Crop/" + id] = crop["name"];
            if (crop["floorName"] != "")
                terms["Floor/" + id] = crop["floorName"];
        }
        foreach (Row garden in tables.Read("gardens"))
        {
            terms["Garden/" + garden["templateId"].Replace("GardenTemplate", "")] = garden["name"];
            if (!GardenData.IsOfEvent(garden))
                terms["Chapter/" + garden["chapterName"].Replace(" ", "")] = garden["chapterName"];
        }
        foreach (Row gear in tables.Read("gear"))
            terms[WearData.TermOf(gear, "Gear/")] = gear["name"];
        foreach (Row outfit in tables.Read("outfits"))
            terms[WearData.TermOf(outfit, "Outfit/")] = outfit["name"];
        foreach (Row bear in tables.Read("gardeners"))
        {
            string id = bear["templateId"].Replace("StaffUnitTemplate", "");
            terms["Unit/" + id] = bear["name"];
            terms["UnitLine/" + id] = bear["line"];
        }
    }

    private static string Quote(string text) =>
        text.AsSpan().IndexOfAny(',', '"', '\n') < 0 ? text : '"' + text.Replace("\"", "\"\"") + '"';
}
