using System.Globalization;

namespace Merrowdale.ContentBuild.Data;

/// <summary>Calculates with amounts as the tables write them: 20, 5.6K, 750aa.</summary>
internal static class Amounts
{
    internal static string Multiply(string amount, double factor)
    {
        int digits = amount.TakeWhile(c => char.IsAsciiDigit(c) || c == '.').Count();
        double number = double.Parse(amount[..digits], CultureInfo.InvariantCulture) * factor;
        return number.ToString("0.##########", CultureInfo.InvariantCulture) + amount[digits..];
    }
}
