using System.Text;
using System.Text.RegularExpressions;
using Tolvane;

namespace Merrowdale.ContentBuild.Data;

/// <summary>
/// The term table. Texts are written in "content/texts/*.txt", a line each: the term, "=", the text. Names from the balance
/// tables are terms as well. Every other language has a folder of its own name beside them, with the same terms; what is missing
/// there is said in English.
/// </summary>
internal static class TextData
{
    private static readonly string[] languages =
    [
        "English (United States)", "German", "French", "Spanish (Spain)", "Spanish (Mexico)", "Italian (Italy)", "Portuguese", "Russian", "Japanese", "Korean",
        "Chinese (Simplified)", "Chinese (Traditional)",
    ];

    internal static string Table(string source)
    {
        var terms = new SortedDictionary<string, string>(StringComparer.Ordinal);
        ReadFolder(Path.Combine(source, "texts"), terms);
        AddNames(new Tables(source), terms);
        SortedDictionary<string, string>[] translations = [.. languages.Skip(1).Select(language => ReadTranslation(source, language, terms))];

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
        var translation = new SortedDictionary<string, string>(StringComparer.Ordinal);
        string folder = Path.Combine(source, "texts", language);
        if (!Directory.Exists(folder))
            return translation;
        ReadFolder(folder, translation);
        foreach ((string term, string text) in translation)
            if (!terms.TryGetValue(term, out string? original))
                throw new ContentException($"content/texts/{language}: there is no term \"{term}\"");
            else if (!Places(text).SetEquals(Places(original)))
                throw new ContentException($"content/texts/{language}: \"{term}\" has other places for values than the English text");
        return translation;
    }

    private static HashSet<string> Places(string text) => [.. Regex.Matches(text, @"\{\d").Select(m => m.Value)];

    private static void ReadFolder(string folder, SortedDictionary<string, string> terms)
    {
        foreach (string file in Directory.EnumerateFiles(folder, "*.txt").Order(StringComparer.Ordinal))
            ReadFile(file, terms);
    }

    private static void ReadFile(string file, SortedDictionary<string, string> terms)
    {
        int number = 0;
        foreach (string line in File.ReadLines(file))
        {
            number++;
            if (line.Length == 0 || line[0] == '#')
                continue;
            int equals = line.IndexOf('=');
            if (equals < 1)
                throw new ContentException($"content/texts/{Path.GetFileName(file)}:{number}: a line reads TERM = text");
            if (!terms.TryAdd(line[..equals].Trim(), line[(equals + 1)..].Trim().Replace("\\n", "\n")))
                throw new ContentException($"content/texts/{Path.GetFileName(file)}:{number}: the term is there already");
        }
    }

    private static void AddNames(Tables tables, SortedDictionary<string, string> terms)
    {
        foreach (Row crop in tables.Read("crops"))
        {
            string id = crop["templateId"].Replace("CropTemplate", "");
            terms["Crop/" + id] = crop["name"];
            terms["Floor/" + id] = crop["floorName"];
        }
        foreach (Row garden in tables.Read("gardens"))
        {
            terms["Garden/" + garden["templateId"].Replace("GardenTemplate", "")] = garden["name"];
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

    private static string Quote(string text) => text.AsSpan().IndexOfAny(',', '"', '\n') < 0 ? text : '"' + text.Replace("\"", "\"\"") + '"';
}
