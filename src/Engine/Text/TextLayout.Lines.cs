using System.Numerics;

namespace Lantern;

// Breaks text into lines, by the rules of each script.
public sealed partial class TextLayout
{
    private record struct Line(float Width, float Top, float Height, float Baseline);

    /// <summary>A possible line break: the index of the next line's first character, and the width of the line that ends here.</summary>
    private record struct Break(int Next, float Width);

    /// <summary>The share of the maximum line width below which the last line counts as too short.</summary>
    private const float ShortLine = 0.4f;

    private readonly List<Line> lines = [];

    /// <summary>
    /// Breaks the text into lines. If the last line is too short, makes the whole text as narrow as possible without adding a line, so that
    /// the lines become more even.
    /// </summary>
    private void BalanceLines(float maxWidth, float fontSize)
    {
        BreakLines(maxWidth, fontSize);
        if (lines.Count < 2 || lines[^1].Width >= maxWidth * ShortLine || TearsWord || !IsLastLineWrapped() || HasIdeographs())
            return;
        int count = lines.Count;
        float tooNarrow = Size.X / 2, narrowest = Size.X;
        while (narrowest - tooNarrow > fontSize / 4)
        {
            float width = (tooNarrow + narrowest) / 2;
            BreakLines(width, fontSize);
            if (lines.Count > count || TearsWord)
                tooNarrow = width;
            else
                narrowest = Math.Min(width, Size.X); // Size.X can exceed the width by spaces before a "\n".
        }
        BreakLines(narrowest, fontSize);
    }

    private bool IsLastLineWrapped()
    {
        int first = markCount;
        while (first > 0 && marks[first - 1].Line == lines.Count - 1)
            first--;
        return first < markCount && marks[first - 1].Character != '\n';
    }

    private bool HasIdeographs()
    {
        for (int i = 0; i < markCount; i++)
            if (IsIdeograph(marks[i].Character))
                return true;
        return false;
    }

    private void BreakLines(float maxWidth, float fontSize)
    {
        lines.Clear();
        TearsWord = false;
        int start = 0;
        float x = 0;
        Break last = default, lastGood = default;
        // The limit has a tolerance for rounding errors: a text has to fit into a box of the width that was measured for it.
        float limit = maxWidth > 0 ? maxWidth + 0.1f : float.MaxValue;
        for (int i = 0; i < markCount; i++)
        {
            ref Mark mark = ref marks[i];
            if (mark.Character == '\n')
            {
                EndLine(start, i + 1, x, fontSize);
                (start, x, last, lastGood) = (i + 1, 0, default, default);
                continue;
            }
            if (x + mark.Advance > limit && i > start && mark.Character != ' ')
            {
                // End the line between two phrases, unless that leaves the line half empty.
                Break end = lastGood.Width > limit / 2 ? lastGood : last.Next > start ? last : new Break(i, x);
                TearsWord |= end.Next == i && !CanBreakAfter(i - 1);
                EndLine(start, end.Next, end.Width, fontSize);
                (start, x, last, lastGood) = (end.Next, 0, default, default);
                i = end.Next - 1;
                continue;
            }
            mark.X = x;
            x += mark.Advance;
            if (i + 1 < markCount && CanBreakAfter(i))
            {
                // Spaces at the end of a line don't count towards its width.
                last = new Break(i + 1, mark.Character != ' ' ? x : i > start && marks[i - 1].Character == ' ' ? last.Width : mark.X);
                if (IsBetweenPhrases(i))
                    lastGood = last;
            }
        }
        EndLine(start, markCount, x, fontSize);

        float widest = 0;
        foreach (Line line in lines)
            widest = Math.Max(widest, line.Width);
        Size = new Vector2(widest, lines[^1].Top + lines[^1].Height);
    }

    private void EndLine(int from, int to, float width, float fontSize)
    {
        float size = from < to ? 0 : fontSize;
        for (int i = from; i < to; i++)
        {
            marks[i].Line = lines.Count;
            size = Math.Max(size, marks[i].Size);
        }
        float top = lines.Count == 0 ? 0 : lines[^1].Top + lines[^1].Height, height = size * style.LineHeight;
        // Centre capitals vertically in the line: half their height is about a third of the font size.
        lines.Add(new Line(width, top, height, height / 2 + size * 0.336f));
    }

    private float OffsetOf(int line) => Align switch
    {
        TextAlign.Center => -lines[line].Width / 2,
        TextAlign.Right => -lines[line].Width,
        _ => 0,
    };

    private bool CanBreakAfter(int index)
    {
        ref Mark mark = ref marks[index], next = ref marks[index + 1];
        if (mark.IsBound && next.IsBound)
            return false;
        if (mark.Character == ' ')
            return next.Character is not ('%' or '!' or '?' or ':' or ';' or '»' or '—');
        if (mark.Character is '-' or '–' or '—' or '/')
            return next.Character is not (>= '0' and <= '9' or ' ');
        return (IsIdeograph(mark.Character) || IsIdeograph(next.Character)) && !IsOpening(mark.Character) && CanStartLine(next.Character);
    }

    /// <summary>
    /// Whether a line break after this character falls between two phrases. Japanese has no spaces, so a phrase is taken to begin where the
    /// script changes, except to hiragana, in which the endings of words are written.
    /// </summary>
    private bool IsBetweenPhrases(int index)
    {
        int c = marks[index].Character, next = marks[index + 1].Character;
        // Don't leave only one or two characters for the last line.
        if (IsIdeograph(next) && markCount - index < 4)
            return false;
        if (!isJapanese || !IsIdeograph(c) && !IsIdeograph(next) || c is ' ' or '、' or '。' or '！' or '？' or '：' or '」')
            return true;
        // The honorific "o" belongs to the word after it, so a phrase begins before the "o".
        if (next == 'お' && index + 2 < markCount && ScriptOf(marks[index + 2].Character) != Hiragana)
            return true;
        return c is not ('お' or 'っ') && ScriptOf(next) != Hiragana && ScriptOf(next) != ScriptOf(c) && !char.IsAsciiDigit((char)c);
    }

    private const int Hiragana = 0x3040, Katakana = 0x30A0, Kanji = 0x3100;

    private static int ScriptOf(int c) => c switch { < Hiragana => 0, < Katakana => Hiragana, < Kanji => Katakana, _ => Kanji };

    /// <summary>Whether a character belongs to Chinese or Japanese text, which has no spaces between words.</summary>
    private static bool IsIdeograph(int c) => c is >= 0x3000 and <= 0x9FFF or >= 0xFF00 and <= 0xFFEF;

    private static bool IsOpening(int c) => c is '(' or '[' or '“' or '‘' or '「' or '『' or '（' or '【' or '〈' or '《';

    private static bool CanStartLine(int c) => c > char.MaxValue || !" .,!?:;)]%”’。、，．！？：；）」』】〉》〜ー…・ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ".Contains((char)c);
}
