namespace Tolvane.UI;

/// <summary>How long a short text has to stay on the screen, so that children who are learning to read can read it.</summary>
public static class ReadingTime
{
    private const float Shortest = 1.75f, LetterSec = 0.08f;

    /// <summary>A Chinese, Japanese or Korean character stands for about as much as three letters.</summary>
    private const int LettersPerCjk = 3;

    private const char FirstCjk = '\u2E80';

    /// <summary>Returns the seconds for a text as it is shown, <paramref name="least"/> or more. Tags don't count.</summary>
    public static float Of(string text, float least = Shortest)
    {
        int letters = 0;
        for (int i = 0; i < text.Length; i++)
            if (text[i] == '<' && text.IndexOf('>', i) is > 0 and int end)
                i = end;
            else
                letters += text[i] < FirstCjk ? 1 : LettersPerCjk;
        return Math.Max(least, letters * LetterSec);
    }
}
