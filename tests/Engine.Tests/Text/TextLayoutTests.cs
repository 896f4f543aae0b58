using System.Numerics;
using Lantern;

namespace Merrowdale.Tests.Text;

public class TextLayoutTests
{
    private static readonly TextStyle style = new()
    {
        FontName = "Fredoka-Medium",
        Size = 30,
        Fill = Color.White,
        Outline = new Color(0, 0, 0),
        OutlineWidth = 4,
        Drop = 2
    };

    public TextLayoutTests()
    {
        FontAsset.Open(Path.Combine(RepoFolder(), "content/fonts"));
        Assets.Load<FontAsset>("Fredoka-Medium")!.Fallbacks = ["Nunito-ExtraBold", "MPlusRounded-JP", "Jua-KR", "NotoSans-SC"];
    }

    [Theory]
    [InlineData("two words", 90, 2)]
    [InlineData("two words", 0, 1)]
    [InlineData("wide 25 % wide", 115, 3)] // "%" stays with its number
    [InlineData("два слова — три", 165, 3)] // a Russian line never begins with a dash
    [InlineData("two<br>words\nthree", 0, 3)]
    [InlineData("<nobr>two words</nobr> more", 150, 2)] // words inside <nobr> stay together
    [InlineData("unbreakablylongword", 90, 4)] // a word wider than the line is broken
    [InlineData("トマトを摘む。", 182, 2)] // "。" never begins a line: the word before it moves down, too
    [InlineData("정원은 계속", 100, 2)] // Korean breaks at spaces
    [InlineData("", 100, 1)]
    public void Text_wraps_only_where_its_language_allows_a_line_break(string text, float width, int lines)
    {
        var layout = new TextLayout();
        layout.Set(text, style, 30, width, 1);
        Assert.Equal(lines, layout.LineCount);
        Assert.Equal(lines * 36, layout.Size.Y, 3);
        Assert.True(width == 0 || layout.Size.X <= width + 0.1f, $"{layout.Size.X} wide");
    }

    /// <summary>
    /// Japanese lines break between phrases, not within a word. In each case the first line is the longer one, so the width of the whole
    /// text shows where that line ends.
    /// </summary>
    [Theory]
    [InlineData("星にとても近い", "お部屋を", 275)]
    [InlineData("お庭の新しい", "トマトを", 245)]
    [InlineData("みんなでどこかへ", "引っ越しても", 320)] // no phrase ends with "っ"
    [InlineData("まいにちたのしくあ", "そびましょ", 275)] // no phrase ends in the first line: it takes as many characters as fit
    [InlineData("每天给花园里的胡", "萝卜浇水", 245)] // Chinese breaks after any character
    [InlineData("给老也不走的", "客人。", 215)] // Chinese text never leaves a single character on the last line
    public void Line_breaks_keep_Japanese_phrases_together(string first, string second, float width)
    {
        var layout = new TextLayout();
        layout.Set(first, style, 30, 0, 1);
        float expected = layout.Size.X;
        layout.Set(first + second, style, 30, width, 1);
        Assert.Equal((2, expected), (layout.LineCount, layout.Size.X));
    }

    /// <summary>
    /// The text is a little too long for one line. Without balancing, its last word would stand alone on the second line.
    /// </summary>
    [Theory]
    [InlineData("The neighbours come ", "to see the new garden")]
    [InlineData("A <b>basket</b> of ripe tomatoes for each ", "neighbour who helps with the harvest today")]
    [InlineData("이웃들이 새 ", "정원을 보러 와요")]
    [InlineData("每天给花园里的胡萝卜", "浇水吧")] // Chinese lines aren't balanced, as that could split a word
    [InlineData("The neighbours come to see our\n", "new")] // the line break is part of the text
    public void No_last_word_stands_alone_on_its_line(string first, string second)
    {
        var layout = new TextLayout();
        layout.Set(first.TrimEnd(), style, 30, 0, 1);
        float above = layout.Size.X;
        layout.Set(second, style, 30, 0, 1);
        float below = layout.Size.X;
        layout.Set(first + second, style, 30, (above + below) * 0.95f, 1);
        Assert.Equal((2, Math.Max(above, below)), (layout.LineCount, layout.Size.X));
    }

    /// <summary>
    /// A space at the end of a line may extend beyond the width. When lines are balanced, it must not cause another line break.
    /// </summary>
    [Fact]
    public void A_space_before_a_line_break_changes_no_lines()
    {
        var layout = new TextLayout();
        for (float width = 80; width < 400; width += 5)
        {
            layout.Set("Four short words here\nand then some more of them", style, 30, width, 1);
            int lines = layout.LineCount;
            layout.Set("Four short words here \nand then some more of them", style, 30, width, 1);
            Assert.Equal(lines, layout.LineCount);
        }
    }

    [Fact]
    public void Rich_text_tags_change_the_style_and_are_not_counted_as_characters()
    {
        var layout = new TextLayout();
        float Width(string text, bool isRich = true)
        {
            layout.Set(text, style, 30, 0, 1, isRich);
            return layout.Size.X;
        }
        float plain = Width("AV 12");
        Assert.Equal(plain, Width("<color=#FF0000>AV</color> <link=a>12</link>"), 3);
        Assert.Equal(5, layout.CharacterCount);
        Assert.Equal(plain * 2, Width("<size=200%>AV 12"), 2);
        Assert.Equal(plain * 2, Width("<size=+30>AV 12"), 2);
        Assert.NotEqual(plain, Width("<b>AV 12</b>"), 1f);
        Assert.Equal(Width("<mspace=0.6em>1111"), Width("<mspace=0.6em>8080"), 3);
        Assert.True(Width("<b>AV 12</b>", isRich: false) > plain * 2);
        Assert.True(Width("3 < 4 > 2") > Width("3 2"));
    }

    [Fact]
    public void Kerning_ignores_spaces_and_digits_use_the_font_of_the_text_beside_them()
    {
        Assert.Equal(WidthOf("V") - WidthOf("H"), WidthOf("Gold. V") - WidthOf("Gold. H"), 1);
        foreach ((string text, string font) in new[] { ("День 31: +40%", "Nunito-ExtraBold"), ("모든 벌이 +12%", "Jua-KR") })
            Assert.Equal(WidthOf(text, font), WidthOf(text), 1);

        static float WidthOf(string text, string font = "Fredoka-Medium")
        {
            var layout = new TextLayout();
            layout.Set(text, new TextStyle { FontName = font, Size = 30 }, 30, 0, 1);
            return layout.Size.X;
        }
    }

    [Fact]
    public void Fallback_fonts_are_loaded_for_letters_but_not_for_line_breaks()
    {
        Assets.Forget<FontAsset>();
        Assets.Load<FontAsset>("Fredoka-Medium")!.Fallbacks = ["Nunito-ExtraBold"];
        List<string> loaded = [];
        FontAsset.Loaded += Note;
        var layout = new TextLayout();
        layout.Set("two\nlines<br>or three", style, 30, 0, 1);
        Assert.Empty(loaded);
        layout.Set("two\nстроки", style, 30, 0, 1);
        Assert.Equal(["Nunito-ExtraBold"], loaded);
        FontAsset.Loaded -= Note;

        void Note(FontAsset font) => loaded.Add(font.Name);
    }

    [Fact]
    public void A_link_in_a_text_is_found_only_at_its_own_position()
    {
        var layout = new TextLayout { Align = TextAlign.Center };
        layout.Set("first line\n<link=shop>here</link>", style, 30, 0, 1);
        Assert.Equal("shop", layout.LinkAt(new Vector2(0, -50)));
        Assert.Null(layout.LinkAt(new Vector2(0, -20)));
        Assert.Null(layout.LinkAt(new Vector2(60, -50)));
    }

    [Fact]
    public void Displaying_a_changing_number_allocates_no_memory()
    {
        var (layout, batch) = (new TextLayout(), new SpriteBatch());
        layout.Set("0,123,456,789.KMB", style, 30, 0, 1);
        layout.Draw(batch, Matrix3x2.Identity, Color.White, 1);
        // Only the first run allocates memory, to cache the kerning of new pairs of digits. It doesn't count.
        Assert.Equal(0, Garbage.Of(() =>
        {
            Span<char> text = stackalloc char[16];
            for (int i = 0; i < 2000; i++)
            {
                (i * 37.5f).TryFormat(text, out int length, "F1", System.Globalization.CultureInfo.InvariantCulture);
                layout.Set(text[..length], style, 30, 0, 1);
                batch.Clear();
                layout.Draw(batch, Matrix3x2.Identity, Color.White, 1);
            }
        }));
    }

    private static string RepoFolder()
    {
        DirectoryInfo? at = new(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(at!.FullName, "Merrowdale.slnx")))
            at = at.Parent;
        return at.FullName;
    }
}
