using Tolvane.Tables;

namespace Tolvane;

/// <summary>
/// All texts of the game by term (key) and language. Read from a CSV table with the columns Key, Type, Desc and one for each language.
/// </summary>
public static class TermTable
{
    /// <summary>The key of the preference that stores the player's language.</summary>
    internal const string Setting = "Language";

    private static readonly List<string> languages = [];
    private static readonly Dictionary<string, string[]> terms = [];
    private static int current;

    /// <summary>Raised when the language or the table has changed, so that the texts on the screen can be updated.</summary>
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

    /// <summary>
    /// Returns the text in the current language, or in the table's first language if it isn't translated; null for an unknown term.
    /// </summary>
    public static string? Find(string term) => Find(term, current);

    public static string? Find(string term, string language) => Find(term, languages.IndexOf(language));

    private static string? Find(string term, int language)
    {
        if (!terms.TryGetValue(term, out string[]? texts))
            return null;
        return language >= 0 && language < texts.Length && texts[language] != "" ? texts[language] : texts.Length > 0 ? texts[0] : "";
    }

    /// <summary>Returns the terms that have no translation in this language.</summary>
    public static IEnumerable<string> MissingIn(string language) =>
        languages.IndexOf(language) is >= 0 and var index
            ? terms.Where(t => t.Value[0] != "" && t.Value.ElementAtOrDefault(index) is null or "").Select(static t => t.Key)
            : terms.Keys;

    /// <summary>Returns why a table can't be used; null if it can.</summary>
    public static string? FaultIn(string csv) =>
        Csv.ReadRows(csv[..(csv.IndexOf('\n') + 1)]) is [["Key", "Type", "Desc" or "Description", _, ..]]
            ? null
            : "the header must read Key,Type,Desc and the languages";

    /// <summary>Replaces the whole table. If the header is wrong, changes nothing and returns the error.</summary>
    public static string? Import(string csv)
    {
        if (FaultIn(csv) is { } fault)
            return fault;
        List<string[]> rows = Csv.ReadRows(csv);
        string before = CurrentLanguage;
        languages.Clear();
        languages.AddRange(rows[0].Skip(3));
        terms.Clear();
        foreach (string[] row in rows.Skip(1))
            if (row[0] != "")
                terms[row[0]] = [.. row.Skip(3)];
        current = Math.Max(0, languages.IndexOf(before != "" ? before : Preferences.GetString(Setting, LanguageManager.OfDevice())));
        Changed?.Invoke();
        return null;
    }
}
