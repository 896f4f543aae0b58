using System.Globalization;
using System.Runtime.InteropServices;

namespace Tolvane;

/// <summary>
/// The number format of the player's region: 1.23K and 12,345, or 1,23K and 12.345. Taken from the system, or from the game's language if
/// the system has none. Only for numbers shown to players; files and the backend use the invariant format.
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

    /// <summary>The culture by which numbers are formatted for the player. Dates use the invariant format.</summary>
    public static CultureInfo Numbers { get; private set; } = CultureInfo.InvariantCulture;

    /// <summary>The system's locale for number formats, such as "de-AT"; empty if unknown.</summary>
    public static string Name { get; private set; } = "";

    /// <summary>The language of the system, which can differ from that of its number format.</summary>
    public static string Language { get; private set; } = "";

    /// <summary>Reads the system's settings. Tools and tests that don't call this use the English format.</summary>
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

    /// <summary>
    /// Returns the locale from the first of these environment variables that is set: "de-AT" for "de_AT.UTF-8", "de" for the list "de:en",
    /// and empty for "C".
    /// </summary>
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
