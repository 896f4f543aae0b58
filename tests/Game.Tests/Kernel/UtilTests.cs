/*
 * Checks small helpers that don't depend on each other: random numbers, array search and sorting,
 * logging, enums, list-based collections, number texts and colours. The tests share no fields, but
 * some use state of the whole process, namely GlobalRandom, Log.Written and ListPool. They
 * therefore save, unsubscribe or release what they use where the result depends on it.
 */
using Lantern;
using Tolvane;

namespace Merrowdale.Tests.Kernel;

public class UtilTests
{
    /// <summary>
    /// The gap after 1 matters: the mask of all members is 0 | 1 | 4 = 5, which isn't a member
    /// itself.
    /// </summary>
    private enum Plant { None = 0, Carrot = 1, Pumpkin = 4 }

    [Fact]
    public void A_restored_random_generator_repeats_its_numbers_whatever_the_global_one_returns()
    {
        var first = new RandomUtil.Generator(42);
        first.Range(0, 10);
        RandomState saved = first.state;
        int[] rolls = [.. Enumerable.Range(0, 20).Select(_ => first.Range(0, 1000))];

        RandomState global = GlobalRandom.State;
        var again = new RandomUtil.Generator(saved);
        Assert.Equal(rolls, Enumerable.Range(0, 20).Select(_ =>
        {
            // Moves the global generator on between two draws, which must not affect the restored
            // one.
            GlobalRandom.Range(0, 5);
            return again.Range(0, 1000);
        }));
        // `first` rolled once before its state was saved and 20 times after. The count isn't part
        // of what is restored, so `again` has 20.
        Assert.Equal((21, 20), (first.numRolls, again.numRolls));

        // Reset the global random state: drawing a number from a generator must leave it unchanged.
        GlobalRandom.State = global;
        again.Range(0f, 1f);
        Assert.Equal(global, GlobalRandom.State);
        // For whole numbers the upper bound is exclusive, so 5 must not occur.
        Assert.All(Enumerable.Range(0, 100), _ => Assert.InRange(again.Range(3, 5), 3, 4));
    }

    [Fact]
    public void Weights_of_zero_and_less_are_never_chosen()
    {
        float[] weights = [-5, 10, 0, 10, -1];
        int[] chosen = new int[5];
        for (int i = 0; i < 2000; i++)
            chosen[ArrayUtil.WeightedRandomSelect(weights, static w => w)]++;
        Assert.Equal((0, 0, 0), (chosen[0], chosen[2], chosen[4]));
        // Two equal weights share 2000 draws, about 1000 each. The standard deviation is about 22,
        // so chance alone practically never leaves this range.
        Assert.InRange(chosen[1], 800, 1200);
        Assert.Equal(-1, ArrayUtil.WeightedRandomSelect<float>([], static w => w));
    }

    [Fact]
    public void Array_helpers_search_by_key_or_level_and_sort_stably()
    {
        int[] keys = [10, 20, 30];
        // The result is the index of the last key that isn't greater than the value: 25 gives 1. A
        // value below the first key gives 0, not -1.
        Assert.Equal([0, 0, 0, 1, 1, 2, 2],
            new[] { 5, 10, 15, 20, 25, 30, 35 }.Select(v => ArrayUtil.BinarySearch(keys, v, static k => k)));
        // Levels count from 1 and are limited to the array, so 0 gives the first value and 7 the
        // last.
        Assert.Equal([10, 10, 30, 30], new[] { 0, 1, 3, 7 }.Select(l => ArrayUtil.GetValueByLevel(keys, l)));
        string[] words = ["b1", "a1", "b2", "a2"];
        // Compares just the first letter, so b1 and b2 are equal and must keep their order.
        ArrayUtil.StableSort(words, static (x, y) => x[0].CompareTo(y[0]));
        Assert.Equal(["a1", "a2", "b1", "b2"], words);
    }

    /// <summary>
    /// With too few values the format is written as it is; with no array at all the placeholder is
    /// left blank.
    /// </summary>
    [Theory]
    [InlineData("{0} bears", new object?[] { 3 }, "3 bears")]
    [InlineData("{0} and {1}", new object?[] { 3 }, "{0} and {1}")]
    [InlineData("{0} bears", null, " bears")]
    [InlineData(null, new object?[] { 3 }, "")]
    public void A_log_line_is_written_even_if_its_format_or_values_are_missing(string? format, object?[]? values, string expected)
    {
        var lines = new List<string>();
        Log.Written += Remember;
        // The event is static, so a listener left behind by an exception would go on collecting
        // lines of other tests.
        try { TolDebug.LogWarningFormat(format, values); }
        finally { Log.Written -= Remember; }
        Assert.Equal([expected], lines);

        void Remember(LogLevel level, string message, EngineObject? context) => lines.Add(message);
    }

    [Fact]
    public void Enum_helpers_return_the_smallest_and_largest_member_and_parse_names()
    {
        Assert.Equal((Plant.None, Plant.Pumpkin, (Plant)5),
            (EnumUtil.GetMinValue<Plant>(), EnumUtil.GetMaxValue<Plant>(), EnumUtil.GetAllMask<Plant>()));
        // TryParseEnum ignores case, while HasValue doesn't.
        Assert.True(EnumUtil.TryParseEnum("CARROT", out Plant plant) && plant == Plant.Carrot && !EnumUtil.HasValue<Plant>("CARROT"));
        Assert.False(EnumUtil.TryParseEnum("Turnip", out plant));
    }

    [Fact]
    public void Stack_items_can_be_moved_and_queue_items_inserted_at_the_front()
    {
        // The first item is the top of the stack, as Pop shows below.
        var stack = new ListStack<string>(["u", "v", "w"]);
        stack.MoveToTop("w");
        Assert.Equal(["w", "u", "v"], stack);
        stack.MoveToBack("w");
        stack.MoveToBack("v");
        // "x" isn't in the stack, so this must neither move nor add anything.
        stack.MoveToTop("x");
        Assert.Equal(["u", "w", "v"], stack);
        Assert.Equal("u", stack.Pop());
        stack.Clear();
        stack.Push("alone");
        stack.MoveToBack("alone");
        Assert.Equal(["alone"], stack);

        var queue = new ListQueue<string>(["u", "v"]);
        queue.InsertFirst("x");
        Assert.Equal(("x", "u", 1), (queue.Dequeue(), queue.Dequeue(), queue.Count));
    }

    [Fact]
    public void A_list_pool_returns_the_last_released_list_first_and_always_empty()
    {
        List<Plant> a = ListPool<Plant>.Get(), b = ListPool<Plant>.Get();
        a.Add(Plant.Carrot);
        ListPool<Plant>.Release(b);
        // `a` is released last and so returned first, without the item it held.
        ListPool<Plant>.Release(a);
        Assert.Same(a, ListPool<Plant>.Get());
        Assert.Empty(a);
        Assert.Same(b, ListPool<Plant>.Get());
    }

    [Theory]
    [InlineData(1994, "MCMXCIV")]
    [InlineData(-14, "-XIV")]
    [InlineData(0, "0")]
    [InlineData(long.MinValue, "-")]
    public void Numbers_are_converted_to_Roman_numerals(long value, string text) => Assert.Equal(text, StringUtil.ToRomanNumber(value));

    [Fact]
    public void Numbers_in_texts_get_thousands_separators_and_rich_text_tags()
    {
        Assert.Equal(("1,234,567", "1,234.50"), (StringUtil.ToString(1234567), StringUtil.ToString(1234.5f)));
        // Each run of digits gets a tag of its own, and the slash stays outside.
        Assert.Equal("Lv <mspace=0.60em>12</mspace>/<mspace=0.60em>345</mspace>",
            StringUtil.ToMonospace("Lv 12/345", digitsOnly: true, 0.6f));
        // The alpha value 17 doesn't appear in the tag.
        Assert.Equal("<color=#FF8000>5</color>", StringUtil.ToRichTextColor(5, ColorUtil.ToColor(255, 128, 0, 17)));
        var written = new System.Text.StringBuilder("Lv 12");
        StringUtil.Clear(written);
        Assert.Equal(0, written.Length);
    }

    /// <summary>
    /// Grey and black have no hue: the largest and smallest channel are equal, and a hue formula
    /// that divides by their difference would divide by zero.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(0, 1, 0)]
    [InlineData(0.2f, 0.4f, 1)]
    [InlineData(0.5f, 0.5f, 0.5f)]
    [InlineData(0, 0, 0)]
    [InlineData(1, 0.2f, 0.9f)]
    public void A_colour_converted_to_HSB_and_back_stays_the_same(float r, float g, float b)
    {
        var hsb = new HSBColor(new Color(r, g, b, 0.3f));
        Color back = hsb.ToColor();
        // The conversion may change the last digits of a channel, so these are rounded; alpha must
        // stay exactly the same.
        Assert.Equal((r, g, b, 0.3f), (MathF.Round(back.R, 4), MathF.Round(back.G, 4), MathF.Round(back.B, 4), back.A));
        Assert.Equal(Math.Max(r, Math.Max(g, b)), hsb.b);
    }
}
