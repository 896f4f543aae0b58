using System.Globalization;

namespace Tolvane;

/// <summary>
/// Formats translated texts. "{0} {0:cup|cups}" picks the word form for the number; Russian has three: "{0:куст|куста|кустов}". "{0:lower}"
/// puts a name in lower case, for the middle of a sentence.
/// </summary>
public sealed class TextFormat : IFormatProvider, ICustomFormatter
{
    private const string Lower = "lower";

    public static readonly TextFormat instance = new();

    public object? GetFormat(Type? formatType) =>
        formatType == typeof(ICustomFormatter) ? this : DeviceLocale.Numbers.GetFormat(formatType);

    /// <summary>Formats the value of a placeholder. Returns null if string.Format should use the value's own format.</summary>
    public string Format(string? format, object? arg, IFormatProvider? formatProvider) =>
        format == Lower ? $"{arg}".ToLowerInvariant()
        : format != null && format.Contains('|') && format.Split('|') is var words
        ? words[Math.Min(FormOf(string.Format(DeviceLocale.Numbers, "{0}", arg)), words.Length - 1)]
        : null!;

    /// <summary>
    /// Returns the index of the word form that goes with a number. Numbers that aren't plain, such as "1.2M", take the last form.
    /// </summary>
    private static int FormOf(string written)
    {
        if (!decimal.TryParse(written, NumberStyles.Number, DeviceLocale.Numbers, out decimal number))
            return int.MaxValue;
        return LanguageManager.GetCurrentLanguageCode().Split('-')[0] switch
        {
            "ru" when number % 1 != 0 => 1,
            "ru" when number % 100 is >= 11 and <= 14 => 2,
            "ru" => (number % 10) switch { 1 => 0, 2 or 3 or 4 => 1, _ => 2 },
            "fr" or "pt" => number < 2 ? 0 : 1,
            _ => number == 1 ? 0 : 1,
        };
    }
}
