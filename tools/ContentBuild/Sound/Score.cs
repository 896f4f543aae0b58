namespace Merrowdale.ContentBuild.Sound;

/// <summary>The notes of a sound effect or a song.</summary>
public sealed record Score(IReadOnlyList<Note> Notes, bool IsSong)
{
    /// <summary>
    /// Reads an effect. It has a line for each tone: start, instrument, pitch, length, settings, as in "0.05 bell e6 0.4 level=0.5".
    /// </summary>
    public static Score ReadEffect(IEnumerable<string> lines)
    {
        var notes = new List<Note>();
        foreach (string[] words in Words(lines))
        {
            if (words.Length < 4)
                throw new FormatException($"\"{string.Join(' ', words)}\" lacks its start, instrument, pitch or length");
            notes.Add(new Note(Instruments.Find(words[1]), Note.Number(words[0]), Note.PitchOf(words[2]), Note.Number(words[3]))
                .With(words[4..]));
        }
        return new Score(notes, IsSong: false);
    }

    internal static IEnumerable<string[]> Words(IEnumerable<string> lines) =>
        lines.Select(l => (l.StartsWith('#') ? "" : l.Split(" #")[0]).Split([' ', '\t'], StringSplitOptions.RemoveEmptyEntries))
            .Where(w => w.Length > 0);
}
