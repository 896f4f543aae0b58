/*
 * Turns values into display text, and encodes or hashes strings. ToString sends numbers through
 * Format, which applies the number conventions of DeviceLocale, and can pass the result on to
 * ToMonospace for rich-text tags of fixed character width. The methods share no state beyond the
 * read-only numeral table, so they can be called in any order.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using Lantern;

namespace Tolvane;

public static partial class StringUtil
{
    /// <summary>
    /// Must stay in descending order, with pairs such as CM as entries of their own, because
    /// ToRomanNumber uses up the larger entries first.
    /// </summary>
    private static readonly (int Value, string Sign)[] roman =
    [
        (1000, "M"), (900, "CM"), (500, "D"), (400, "CD"), (100, "C"), (90, "XC"), (50, "L"), (40, "XL"), (10, "X"), (9, "IX"), (5, "V"),
        (4, "IV"), (1, "I"),
    ];

    /// <summary>Formats a value: whole numbers with digit groups, fractions with two decimals, anything else by its ToString.</summary>
    public static string ToString<T>(T value, string? format = null, bool monospace = false, float monospaceSize = 0.6f)
    {
        // Other numeric types, such as double or decimal, ignore the format and use their plain
        // ToString.
        bool isNumber = value is int or long or uint or ulong or float;
        string text = value is IFormattable number && isNumber ? Format(number, format) : value?.ToString() ?? "";
        return monospace ? ToMonospace(text, digitsOnly: isNumber, monospaceSize) : text;
    }

    public static string ToRichTextColor(object? value, Color color) => $"<color=#{ColorUtil.ToHex(color)}>{value}</color>";

    public static string Base64Encode(string plainText) => Convert.ToBase64String(Encoding.UTF8.GetBytes(plainText));

    public static string Base64Decode(string base64EncodedData) => Encoding.UTF8.GetString(Convert.FromBase64String(base64EncodedData));

    /// <summary>Empties a string builder and releases its memory.</summary>
    public static void Clear(StringBuilder builder) => builder.Clear().Capacity = 0;

    public static string ToMonospace(string value, bool digitsOnly, float size)
    {
        string open = string.Create(CultureInfo.InvariantCulture, $"<mspace={size:0.00}em>");
        // "1,234" gets two tagged runs, 1 and 234, so the separator keeps its natural width.
        return digitsOnly ? Digits().Replace(value, $"{open}$0</mspace>") : $"{open}{value}</mspace>";
    }

    public static string ToRomanNumber(long value)
    {
        if (value == 0)
            return "0";
        var text = new StringBuilder(value < 0 ? "-" : "");
        value = value < 0 ? -value : value;
        // 1994 gives M, CM, XC and IV: 1994 - 1000 - 900 - 90 - 4 = 0.
        foreach ((int size, string sign) in roman)
            for (; value >= size; value -= size)
                text.Append(sign);
        return text.ToString();
    }

    /// <summary>
    /// Returns a hash that is the same in every run and on every machine, for pseudo-random choices that must not change.
    /// </summary>
    public static uint StableHash(string? text)
    {
        uint hash = 0;
        foreach (char letter in text ?? "")
            hash = hash * 31 + letter;
        return hash;
    }

    /// <summary>
    /// A format containing a brace is used as the whole pattern; any other is wrapped, so "0.0"
    /// becomes "{0:0.0}".
    /// </summary>
    private static string Format(IFormattable value, string? format) =>
        string.Format(DeviceLocale.Numbers,
            format == null ? value is float ? "{0:n}" : "{0:n0}" : format.Contains('{') ? format : $"{{0:{format}}}", value);

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Digits();
}
