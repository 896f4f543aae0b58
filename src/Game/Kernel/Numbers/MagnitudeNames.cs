/*
 * Turns a power of 1000 into its short name and back. Of takes small powers from a table; the
 * others it builds once with Letters and then caches. Negative powers get the name of their
 * positive counterpart plus a suffix. TryParse reverses the same arithmetic, so the offset of 27
 * must match in both directions.
 */
namespace Tolvane;

/// <summary>The names of the powers of 1000: K, M, B, T, then aa to zz, aaa to zzz and so on.</summary>
internal static class MagnitudeNames
{
    private const string Below = "ᵗʰ";
    private const int MostLetters = 7;

    private static readonly string[] standard = ["", "K", "M", "B", "T"];
    private static readonly Dictionary<int, string> known = [];

    internal static string Of(int magnitude)
    {
        if ((uint)magnitude < (uint)standard.Length)
            return standard[magnitude];
        // Building a negative name calls Of again inside this lock, which works because a thread
        // may re-enter a lock it holds.
        lock (known)
        {
            // int.MinValue has no positive counterpart, so it is raised to -int.MaxValue and
            // shares that name.
            if (!known.TryGetValue(magnitude, out string? name))
                known[magnitude] = name = magnitude < 0
                    ? Of(-Math.Max(magnitude, -int.MaxValue)) + Below
                    : Letters(magnitude - standard.Length);
            return name;
        }
    }

    internal static bool TryParse(string? name, out int magnitude)
    {
        magnitude = 0;
        if (string.IsNullOrEmpty(name))
            return false;
        int sign = name.EndsWith(Below, StringComparison.Ordinal) ? -1 : 1;
        if (sign < 0)
            name = name[..^Below.Length];
        int found = name == "" ? -1 : Array.IndexOf(standard, name);
        if (found < 1)
        {
            // Seven letters are enough for int.MaxValue, and their value can't overflow the long
            // below.
            if (name.Length is < 2 or > MostLetters)
                return false;
            long value = 0;
            foreach (char c in name)
            {
                if (c is < 'a' or > 'z')
                    return false;
                value = value * 26 + (c - 'a' + 1);
            }
            // With the letters as digits from 1 to 26, "aa" is 27. It is the first name after the standard ones.
            value += standard.Length - 27;
            if (value > int.MaxValue)
                return false;
            found = (int)value;
        }
        magnitude = found * sign;
        return true;
    }

    private static string Letters(int index)
    {
        long value = (long)index + 27;
        Span<char> letters = stackalloc char[MostLetters];
        int at = MostLetters;
        while (value > 0)
        {
            // Digits run from 1 to 26 without a zero, hence the decrement: 28 becomes 27 and gives
            // b, then 1 becomes 0 and gives a, so the name is "ab".
            value--;
            letters[--at] = (char)('a' + value % 26);
            value /= 26;
        }
        return letters[at..].ToString();
    }
}
