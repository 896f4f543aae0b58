using System.Numerics;

namespace Lantern;

// Where lines end, by the customs of each script.
public sealed partial class TextLayout
{
    private record struct Line(float Width, float Top, float Height, float Baseline);

    private readonly List<Line> lines = [];

    private void BreakLines(float maxWidth, float fontSize)
    {
        lines.Clear();
        int start = 0, lastBreak = -1;
        float x = 0, widthAtBreak = 0;
        // A box as wide as its text was measured holds it, whatever the sums were rounded to.
        float limit = maxWidth > 0 ? maxWidth + 0.1f : float.MaxValue;
        for (int i = 0; i < markCount; i++)
        {
            ref Mark mark = ref marks[i];
            if (mark.Character == '\n')
            {
                EndLine(start, i + 1, x, fontSize);
                (start, x, lastBreak) = (i + 1, 0, -1);
                continue;
            }
            if (x + mark.Advance > limit && i > start && mark.Character != ' ')
            {
                bool hasBreak = lastBreak > start;
                int next = hasBreak ? lastBreak : i;
                EndLine(start, next, hasBreak ? widthAtBreak : x, fontSize);
                (start, x, lastBreak) = (next, 0, -1);
                i = next - 1;
                continue;
            }
            mark.X = x;
            x += mark.Advance;
            if (i + 1 < markCount && CanBreakAfter(i))
            {
                // Spaces at the end of a line don't count for its width.
                if (mark.Character != ' ')
                    widthAtBreak = x;
                else if (i == start || marks[i - 1].Character != ' ')
                    widthAtBreak = mark.X;
                lastBreak = i + 1;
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
        // Capitals stand in the middle of their line.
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
            return true;
        if (mark.Character is '-' or '–' or '—' or '/')
            return next.Character is not (>= '0' and <= '9' or ' ');
        return (IsIdeograph(mark.Character) || IsIdeograph(next.Character)) && !IsOpening(mark.Character) && CanStartLine(next.Character);
    }

    /// <summary>Scripts without spaces between words. Korean has them.</summary>
    private static bool IsIdeograph(int c) => c is >= 0x3000 and <= 0x9FFF or >= 0xFF00 and <= 0xFFEF;

    private static bool IsOpening(int c) => c is '(' or '[' or '“' or '‘' or '「' or '『' or '（' or '【' or '〈' or '《';

    private static bool CanStartLine(int c) => c > char.MaxValue || !" .,!?:;)]%”’。、，．！？：；）」』】〉》〜ー…・ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ".Contains((char)c);
}
