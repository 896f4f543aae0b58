/*
 * Checks the number type for very large amounts, which holds a coefficient and a magnitude that
 * counts powers of 1000. The tests follow an amount from construction and parsing through
 * arithmetic and comparison to rounding and display. Number format and language come from
 * DeviceLocale, which is shared state, so tests that change it set it back to en-US.
 */
using Tolvane;

namespace Merrowdale.Tests.Kernel;

public class IdleNumTests
{
    private static readonly IdleNum five = new(5);

    /// <summary>
    /// Comparing the two fields shows the exact result, whereas == on the type itself ignores small
    /// differences.
    /// </summary>
    private static (double, int) Parts(IdleNum n) => (n.coefficient, n.magnitude);

    /// <summary>
    /// Each step of 1000 moves into the magnitude: -2500000 at 1 becomes -2.5 at 3, and 0.5 at 2
    /// becomes 500 at 1. At magnitude 0 a fraction such as 0.5 stays as it is, but 0.005 becomes 5
    /// at -1. Zero drops its magnitude, and NaN and infinity become zero so that they cannot spread
    /// through later sums.
    /// </summary>
    [Theory]
    [InlineData(0, 7, 0, 0)]
    [InlineData(0.5, 0, 0.5, 0)]
    [InlineData(0.005, 0, 5, -1)]
    [InlineData(1500, 0, 1.5, 1)]
    [InlineData(0.5, 2, 500, 1)]
    [InlineData(-2500000, 1, -2.5, 3)]
    [InlineData(double.NaN, 3, 0, 0)]
    [InlineData(double.PositiveInfinity, 0, 0, 0)]
    public void Numbers_are_normalized_to_one_coefficient_and_magnitude(double c, int m, double coefficient, int magnitude)
    {
        IdleNum n = new(c, m);
        Assert.Equal((coefficient, magnitude), (Math.Round(n.coefficient, 12), n.magnitude));
    }

    [Theory]
    [InlineData("{\"coefficient\":1,\"magnitude\":-2147483648}")]
    [InlineData("{\"coefficient\":1e-300,\"magnitude\":-2147483648}")]
    [InlineData("{\"coefficient\":1e300,\"magnitude\":2147483647}")]
    [InlineData("{\"coefficient\":1e999,\"magnitude\":0}", "0")]
    [InlineData("{\"coefficient\":0,\"magnitude\":2147483647}", "0")]
    [InlineData("1e9999", "0")]
    public void Extreme_amounts_read_from_a_file_can_be_calculated_with_and_written(string json, string? written = null)
    {
        IdleNum amount = SerializerUtil.Deserialize<IdleNum>(json);
        string text = IdleNumUtil.ToString(amount.coefficient, amount.magnitude);
        // Without an expected text this line passes by itself; those cases rest on the length and
        // on the addition below. 1e999 is beyond a double and must end as zero.
        Assert.Equal(written ?? text, text);
        Assert.InRange(text.Length, 1, 20);
        Assert.True(amount + 1 >= amount);
    }

    [Fact]
    public void Arithmetic_works_for_the_smallest_and_largest_amounts()
    {
        // Twenty magnitudes are 60 decimal places, far more than the 16 or so digits of a double,
        // so the 1 vanishes. Two magnitudes apart it still counts: 5 in a million gives 1.000005.
        Assert.Equal((1, 20), Parts(new IdleNum(1, 20) + new IdleNum(1)));
        Assert.Equal((-1, 20), Parts(new IdleNum(1) - new IdleNum(1, 20)));
        Assert.Equal((1.000005, 2), Parts(new IdleNum(1, 2) + five));
        Assert.Equal((5, -2), Parts(5 / new IdleNum(1, 2)));
        // Division by zero gives zero, with no exception and no infinity.
        Assert.Equal(IdleNum.zero, five / IdleNum.zero);
        Assert.Equal(IdleNum.zero, five / 0);
        // 2.5 times a multiplier of 2000 is 5000, that is 5 at magnitude 1.
        Assert.Equal((5, 1), Parts(new IdleStat(2.5) { mul = new IdleNum(2, 1) }.GetValue()));
        // A price too high to be represented stays unaffordable when it is multiplied.
        Assert.True(IdleNum.max_value * IdleNum.max_value >= IdleNum.max_value);
        Assert.True(IdleNum.max_value * new IdleNum(999, 5) > new IdleNum(1, 1000));
    }

    [Fact]
    public void Comparing_numbers_is_exact_but_equality_ignores_small_differences()
    {
        IdleNum[] rising =
        [
            new(-1, 20), new(-1, 1), new(-1), IdleNum.zero, new(5, -3), new(0.5), new(1.0001), new(1.0002), new(999.9995), new(1, 1),
            new(1, 20), new(2, 20), IdleNum.max_value
        ];
        // Every pair is compared in both directions. The indexes are part of the tuples so that a
        // failure shows which pair was wrong.
        for (int i = 0; i < rising.Length; i++)
            for (int j = 0; j < rising.Length; j++)
                Assert.Equal((i, j, i.CompareTo(j)), (i, j, rising[i].CompareTo(rising[j])));
        // Two amounts can be equal by == although CompareTo orders them. The next pair differs by
        // only 0.0005 but lies in different magnitudes, so it is unequal.
        Assert.True(new IdleNum(1.0001) == new IdleNum(1.0002));
        Assert.True(new IdleNum(1, 1) != new IdleNum(999.9995));
    }

    /// <summary>
    /// From 5 on, names count through the alphabet, starting with two letters: aa is 5, ba is 5 +
    /// 26 = 31, and after the 676 pairs aaa is 681. Negative magnitudes take the name of the
    /// positive one with ᵗʰ added.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(4, "T")]
    [InlineData(5, "aa")]
    [InlineData(31, "ba")]
    [InlineData(680, "zz")]
    [InlineData(681, "aaa")]
    [InlineData(18257, "aaaa")]
    [InlineData(2147483646, "fxshryr")]
    [InlineData(-1, "Kᵗʰ")]
    [InlineData(-5, "aaᵗʰ")]
    public void Magnitudes_have_names(int magnitude, string name)
    {
        Assert.Equal(name, IdleNum.GetAlphabeticMagnitudeName(magnitude));
        if (name != "")
            Assert.Equal((true, magnitude), (IdleNum.GetMagnitudeFromAlphabeticName(name, out int back), back));
    }

    /// <summary>
    /// Commas and outer spaces are dropped, and at most one space may stand before the name.
    /// "zzzzzzz" lies beyond "fxshryr", the name of 2147483646, so it does not fit an int. A failed
    /// read leaves zero in the out value.
    /// </summary>
    [Theory]
    [InlineData("1.5 aa", 1.5, 5)]
    [InlineData("12.5K", 12.5, 1)]
    [InlineData(" 2,000 ", 2.0, 1)]
    [InlineData("3Mᵗʰ", 3.0, -2)]
    [InlineData("-7", -7.0, 0)]
    [InlineData("1 2 3", null, 0)]
    [InlineData("1  K", null, 0)]
    [InlineData("K", null, 0)]
    [InlineData("5 Q", null, 0)]
    [InlineData("5 zzzzzzz", null, 0)]
    [InlineData("", null, 0)]
    [InlineData(null, null, 0)]
    public void Amounts_are_read_from_text(string? text, double? coefficient, int magnitude)
    {
        Assert.Equal(coefficient != null, IdleNum.GetIdleNumFromString(text, out IdleNum value));
        Assert.Equal((coefficient ?? 0, magnitude), Parts(value));
    }

    /// <summary>
    /// Further digits are cut, not rounded: 999999 is 999K, so nobody seems to have more than they
    /// do. Errors of binary fractions must not cost a digit, though: 0.29 * 100 is slightly below
    /// 29 in a double, and 999.9999999999999 counts as 1K.
    /// </summary>
    [Theory]
    [InlineData(1234, 0, "1.23K")]
    [InlineData(12345, 0, "12.3K")]
    [InlineData(999999, 0, "999K")]
    [InlineData(1150, 0, "1.15K")]
    [InlineData(2300, 0, "2.3K")]
    [InlineData(0.29, 0, "0.29")]
    [InlineData(1.5, 5, "1.5aa")]
    [InlineData(0.5, 1, "500")]
    [InlineData(5, -1, "5Kᵗʰ")]
    [InlineData(-2.5, 2, "-2.5M")]
    [InlineData(0, 0, "0")]
    [InlineData(1 / 1.04 * 1.04, 2, "1M")]
    [InlineData(999.9999999999999, 0, "1K")]
    [InlineData(-999.9999999999999, 0, "-1K")]
    public void Numbers_are_shown_with_three_digits(double c, int m, string text) => Assert.Equal(text, IdleNumUtil.ToString(c, m));

    [Theory]
    [InlineData("en-US", "1.23K", "12,345")]
    [InlineData("de-AT", "1,23K", "12.345")]
    [InlineData("de-CH", "1.23K", "12’345")]
    [InlineData("ru-RU", "1,23K", "12\u00A0345")]
    [InlineData("es-MX", "1.23K", "12,345")]
    [InlineData("pt-BR", "1,23K", "12.345")]
    public void Numbers_are_formatted_for_the_players_region(string place, string large, string whole)
    {
        DeviceLocale.Follow(place);
        try
        {
            Assert.Equal((large, whole), (IdleNumUtil.ToString(1234, 0), StringUtil.ToString(12345)));
            // Files are written with invariant number formats, so that any computer can read them.
            Assert.Equal("{\"a\":1.5}", JsonUtil.Serialize(new Dictionary<string, double> { ["a"] = 1.5 }));
        }
        finally
        {
            // Runs even when an assertion fails, since later tests expect the en-US format.
            DeviceLocale.Follow("en-US");
        }
    }

    /// <summary>
    /// The game follows the system's language, not its number format: on many computers they belong to different countries.
    /// </summary>
    [Theory]
    [InlineData("en-US", "English (United States)")]
    [InlineData("de", "German")]
    [InlineData("pt-BR", "Portuguese")]
    [InlineData("es-ES", "Spanish (Spain)")]
    [InlineData("es-AR", "Spanish (Mexico)")]
    [InlineData("zh-HK", "Chinese (Traditional)")]
    [InlineData("zh-Hant-HK", "Chinese (Traditional)")]
    [InlineData("zh-SG", "Chinese (Simplified)")]
    [InlineData("eo", "")]
    [InlineData("", "")]
    public void The_game_speaks_the_language_of_the_computer(string language, string spoken)
    {
        // The number format stays German in all cases, so a result taken from it instead of the
        // language would show. The setting is put back before the assertion, which may throw.
        DeviceLocale.Follow("de-DE", language);
        string found = LanguageManager.OfDevice();
        DeviceLocale.Follow("en-US");
        Assert.Equal(spoken, found);
    }

    /// <summary>
    /// Whole amounts are cut, but 434.99999999999994 is taken as 435 with a calculation error.
    /// Steps of 25 begin at 75 and do not turn halfway: 92.5 still goes down to 75 and 92.6 up to
    /// 100. From 1000 on nothing changes.
    /// </summary>
    [Theory]
    [InlineData(74.9, 74, 74)]
    [InlineData(80, 80, 75)]
    [InlineData(92.5, 92, 75)]
    [InlineData(92.6, 92, 100)]
    [InlineData(1000, 1000, 1000)]
    [InlineData(1500.5, 1500.5, 1500.5)]
    [InlineData(434.99999999999994, 435, 425)]
    public void Small_amounts_are_whole_or_in_steps_of_25(double value, double whole, double steps)
    {
        Assert.Equal(whole, IdleNumUtil.RoundBelow1K(new IdleNum(value)).Standard(), 9);
        Assert.Equal(steps, IdleNumUtil.RoundToIntAnd25Below1K(new IdleNum(value)).Standard(), 9);
    }

    /// <summary>
    /// Subtracting nearly equal coefficients such as 1.000000003 and 1 leaves a small error in the
    /// rest. The rounding must turn that into exactly 3, as a coin too few would show.
    /// </summary>
    [Theory]
    [InlineData(1001, 1000)]
    [InlineData(1_000_007, 1_000_000)]
    [InlineData(1_000_000_003, 1_000_000_000)]
    public void Paying_nearly_everything_leaves_the_exact_rest(long purse, long price) =>
        Assert.Equal(purse - price, IdleNumUtil.RoundBelow1K(new IdleNum(purse) - new IdleNum(price)).Standard());

    [Fact]
    public void Whole_amounts_stay_whole_up_to_the_last_coin()
    {
        // 16,777,217 is the first whole number that a float cannot hold, so it reveals any step
        // done in single precision. Amounts above the int range stop at int.MaxValue in
        // RoundToInt.
        long[] amounts = [1, 1001, 8_400_001, 16_777_217, 999_999_999_999, 1_234_567_890_123];
        foreach (long amount in amounts)
        {
            IdleNum n = new(amount);
            Assert.Equal(amount, IdleNumUtil.FloorToLong(n.coefficient, n.magnitude));
            Assert.Equal(Math.Min(amount, int.MaxValue), IdleNumUtil.RoundToInt(n));
        }
    }

    [Fact]
    public void Powers_pass_the_range_of_doubles()
    {
        IdleNum x = new(1.7);
        Assert.Equal(IdleNum.one, IdleNumUtil.Pow(x, 0));
        Assert.Equal(Math.Pow(1.7, 11), IdleNumUtil.Pow(x, 11).Standard(), 9);
        // 10 to the power of 3000 is 1000 to the power of 1000, far beyond a double's limit near
        // 1e308. A power too high even for this type gives max_value instead of overflowing.
        Assert.Equal((1, 1000), Parts(IdleNumUtil.Pow(new IdleNum(10), 3000)));
        Assert.Equal(IdleNum.max_value, IdleNumUtil.Pow(new IdleNum(10), new IdleNum(1, 5)));
        Assert.Throws<ArgumentOutOfRangeException>(() => IdleNumUtil.Pow(x, -1));
        Assert.Equal([1, 10, 100, 1000], IdleNumUtil.ExponentialDistribution(1, 1000, 4, 1).Select(v => Math.Round(v.Standard(), 9)));
    }

    [Fact]
    public void Calculating_allocates_nothing()
    {
        IdleNum gold = new(1, 3), total = gold;
        // The delegate and the variables it captures are created before Work is measured, so only
        // the arithmetic counts.
        Assert.Equal(0, Garbage.Of(Work));

        void Work()
        {
            // In units of magnitude 3 this is 1 + 1.01 - 0.2 = 1.81, which is more than 1, so
            // total keeps its value and each round does the same work.
            for (int i = 0; i < 1000; i++)
                total = total + gold * 1.01 - gold / five > gold ? total : IdleNum.zero;
        }
    }
}
