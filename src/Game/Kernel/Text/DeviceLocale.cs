using System.Globalization;
using System.Runtime.InteropServices;

namespace Tolvane;

/// <summary>
/// How people write numbers where the player lives: 1.23K and 12,345, or 1,23K and 12.345. The computer says it; where it doesn't, the
/// game's language does. Only what is shown goes by it: files and the backend have one way of their own.
/// </summary>
public static partial class DeviceLocale
{
    private static readonly (char Decimal, char Group, string[] Places)[] styles =
    [
        (',', '.', ["de", "es", "it", "pt", "nl", "da", "tr", "id", "el", "ro", "hr", "sl", "sr", "vi"]),
        (',', '\u00A0', ["fr", "ru", "uk", "pl", "cs", "sk", "bg", "hu", "fi", "sv", "nb", "nn", "no", "lt", "lv", "et", "pt-PT"]),
        ('.', '\u2019', ["de-CH", "it-CH", "de-LI"]),
        ('.', ',', ["es-MX", "es-US", "es-PR", "es-GT", "es-HN", "es-NI", "es-PA", "es-SV", "es-DO"]),
    ];

    /// <summary>What the player reads numbers in. Dates are the same everywhere, so that none can fail.</summary>
    public static CultureInfo Numbers { get; private set; } = CultureInfo.InvariantCulture;

    /// <summary>Whose numbers they are, such as "de-AT"; empty where the computer doesn't tell.</summary>
    public static string Name { get; private set; } = "";

    /// <summary>What the computer speaks. Many write their numbers another way.</summary>
    public static string Language { get; private set; } = "";

    /// <summary>Asks the computer. Tools and tests that don't ask write numbers the English way.</summary>
    public static void Follow()
    {
        if (OperatingSystem.IsWindows())
            Follow(OfWindows(isLanguage: false), OfWindows(isLanguage: true));
        else
            Follow(OfEnvironment("LC_ALL", "LC_NUMERIC", "LANG"), OfEnvironment("LANGUAGE", "LC_ALL", "LC_MESSAGES", "LANG"));
    }

    public static void Follow(string name, string? language = null)
    {
        (Name, Language) = (name, language ?? name);
        TermTable.Changed -= Choose;
        TermTable.Changed += Choose;
        Choose();
    }

    private static void Choose()
    {
        string place = Name != "" ? Name : LanguageManager.GetCurrentLanguageCode(), language = place.Split('-')[0];
        (char point, char group, _) = Array.Find(styles, s => s.Places.Contains(place)) is { Places: not null } exact ? exact
            : Array.Find(styles, s => s.Places.Contains(language)) is { Places: not null } near ? near : ('.', ',', []);
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        NumberFormatInfo numbers = culture.NumberFormat;
        numbers.NumberDecimalSeparator = numbers.PercentDecimalSeparator = $"{point}";
        numbers.NumberGroupSeparator = numbers.PercentGroupSeparator = $"{group}";
        Numbers = CultureInfo.ReadOnly(culture);
    }

    /// <summary>The first that is set counts. "de_AT.UTF-8" is "de-AT", and of the list "de:en" the first; "C" names no place.</summary>
    private static string OfEnvironment(params ReadOnlySpan<string> variables)
    {
        foreach (string variable in variables)
            if (Environment.GetEnvironmentVariable(variable) is { Length: > 0 } value)
                return value.Split('.', '@', ':')[0].Replace('_', '-') is var name and not ("C" or "POSIX") ? name : "";
        return "";
    }

    private static unsafe string OfWindows(bool isLanguage)
    {
        const int Longest = 85;
        char* name = stackalloc char[Longest];
        return (isLanguage ? LCIDToLocaleName(GetUserDefaultUILanguage(), name, Longest, 0) : GetUserDefaultLocaleName(name, Longest)) > 0
            ? new string(name)
            : "";
    }

    [LibraryImport("kernel32")]
    private static unsafe partial int GetUserDefaultLocaleName(char* name, int length);

    [LibraryImport("kernel32")]
    private static partial ushort GetUserDefaultUILanguage();

    [LibraryImport("kernel32")]
    private static unsafe partial int LCIDToLocaleName(uint language, char* name, int length, uint flags);
}
