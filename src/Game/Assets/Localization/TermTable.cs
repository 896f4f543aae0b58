using System.Text;
using Lantern;

namespace Tolvane;

/// <summary>All texts of the game by term and language, from a comma-separated table with the columns Key, Type, Desc and one for each language.</summary>
public static class TermTable
{
    private static readonly List<string> languages = [];
    private static readonly Dictionary<string, string[]> terms = [];
    private static int current;

    /// <summary>Texts on screen are to be written anew.</summary>
    public static event Action? Changed;

    public static IReadOnlyList<string> Languages => languages;

    public static string CurrentLanguage
    {
        get => current < languages.Count ? languages[current] : "";
        set
        {
            int index = languages.IndexOf(value);
            if (index < 0 || index == current)
                return;
            current = index;
            Changed?.Invoke();
        }
    }

    public static IEnumerable<string> Terms => terms.Keys;

    /// <summary>The text in the current language, or in the first one while it is not translated; null for an unknown term.</summary>
    public static string? Find(string term)
    {
        if (!terms.TryGetValue(term, out string[]? texts))
            return null;
        return current < texts.Length && texts[current] != "" ? texts[current] : texts.Length > 0 ? texts[0] : "";
    }

    /// <summary>Replaces the whole table. A table without the right header changes nothing and names the fault.</summary>
    public static string? Import(string csv)
    {
        List<List<string>> rows = ReadRows(csv);
        if (rows.Count == 0 || rows[0].Count < 4 || rows[0][0] != "Key" || rows[0][1] != "Type" || rows[0][2] is not ("Desc" or "Description"))
            return "the header must read Key,Type,Desc and the languages";
        string before = CurrentLanguage;
        languages.Clear();
        languages.AddRange(rows[0].Skip(3));
        terms.Clear();
        foreach (List<string> row in rows.Skip(1))
            if (row[0] != "")
                terms[row[0]] = [.. row.Skip(3)];
        current = Math.Max(0, languages.IndexOf(before));
        Changed?.Invoke();
        return null;
    }

    private static List<List<string>> ReadRows(string csv)
    {
        var rows = new List<List<string>>();
        var row = new List<string>();
        var cell = new StringBuilder();
        bool isQuoted = false;
        for (int i = 0; i < csv.Length; i++)
        {
            char c = csv[i];
            if (isQuoted)
            {
                if (c != '"')
                    cell.Append(c);
                else if (i + 1 < csv.Length && csv[i + 1] == '"')
                    cell.Append(csv[++i]);
                else
                    isQuoted = false;
                continue;
            }
            switch (c)
            {
                case '"': isQuoted = true; break;
                case ',': EndCell(); break;
                case '\n': EndRow(); break;
                case '\r': break;
                default: cell.Append(c); break;
            }
        }
        if (cell.Length > 0 || row.Count > 0)
            EndRow();
        return rows;

        void EndCell()
        {
            row.Add(cell.ToString());
            cell.Clear();
        }

        void EndRow()
        {
            EndCell();
            rows.Add(row);
            row = [];
        }
    }
}
