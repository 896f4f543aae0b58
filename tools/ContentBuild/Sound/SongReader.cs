namespace Merrowdale.ContentBuild.Sound;

/// <summary>
/// Reads a song. "tempo 92": beats per minute. "bar 8": steps per bar, each half a beat. "swing 0.1": delay of every second step, in steps.
/// "voice NAME INSTRUMENT octave=4 SETTINGS": a voice. "section NAME" begins a part: "chords F Am7 Bb,C" has one bar for each word;
/// "NAME: ..." is what a voice plays, step by step: notes (c5), tones of the chord (1 2 3; 0 is the bass), several at once (1+3+4), "-"
/// holds, "." rests. Bars end with "|", and a line shorter than its section repeats. "play A A B": the order of the sections.
/// </summary>
internal sealed class SongReader
{
    private sealed record Voice(Note Pattern, int Octave);

    private sealed class Section
    {
        internal readonly List<Chord[]> Bars = [];
        internal readonly List<(string Voice, string[] Steps)> Lines = [];
    }

    private readonly Dictionary<string, Voice> voices = [];
    private readonly Dictionary<string, Section> sections = [];
    private readonly List<Note> notes = [];

    /// <summary>Varies timing and loudness a little, as a human player does. The fixed seed makes the same song each time.</summary>
    private readonly Random hand = new(7);

    private double tempo = 90, swing;
    private int barSteps = 8;
    private string[] order = [];

    internal static Score Read(IEnumerable<string> lines)
    {
        var reader = new SongReader();
        Section? section = null;
        foreach (string[] words in Score.Words(lines))
            reader.ReadLine(words, ref section);
        return reader.Write();
    }

    private double StepTime => 30 / tempo;

    private void ReadLine(string[] words, ref Section? section)
    {
        switch (words[0])
        {
            case "tempo":
                tempo = Note.Number(words[1]);
                if (!(tempo > 0))
                    throw new FormatException($"\"{words[1]}\" is no tempo");
                break;
            case "bar": barSteps = (int)Note.Number(words[1]); break;
            case "swing": swing = Note.Number(words[1]); break;
            case "play": order = words[1..]; break;
            case "voice":
                int octave = words.FirstOrDefault(w => w.StartsWith("octave=", StringComparison.Ordinal)) is { } text
                    ? (int)Note.Number(text[7..])
                    : 4;
                voices[words[1]] = new Voice(new Note(Instruments.Find(words[2]), 0, 0, 0)
                    .With(words[3..].Where(w => !w.StartsWith("octave=", StringComparison.Ordinal))), octave);
                break;
            case "section": sections[words[1]] = section = new Section(); break;
            case "chords" when section != null:
                section.Bars.AddRange(words[1..].Where(w => w != "|").Select(w => w.Split(',').Select(Chord.Read).ToArray()));
                break;
            case var name when section != null && name.EndsWith(':') && voices.ContainsKey(name[..^1]):
                section.Lines.Add((name[..^1], StepsOf(words)));
                break;
            default: throw new FormatException($"\"{string.Join(' ', words)}\" is not understood");
        }
    }

    private string[] StepsOf(string[] words)
    {
        string[] bars = string.Join(' ', words[1..]).Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        foreach (string bar in bars)
            if (bar.Split(' ').Length != barSteps)
                throw new FormatException($"{words[0]} the bar \"{bar}\" has {bar.Split(' ').Length} steps and should have {barSteps}");
        string[] steps = [.. bars.SelectMany(static bar => bar.Split(' '))];
        // Read the notes here once, so that an error names their line.
        foreach (string tone in steps.Where(static step => step is not ("." or "-")).SelectMany(static step => step.Split('+')))
            if (!char.IsDigit(tone[0]))
                Note.KeyOf(tone);
        return steps;
    }

    private Score Write()
    {
        double time = 0;
        foreach (string name in order)
        {
            Section section = sections.GetValueOrDefault(name) ?? throw new FormatException($"there is no section \"{name}\"");
            foreach ((string voice, string[] steps) in section.Lines)
                WriteLine(section, voices[voice], steps, time);
            time += section.Bars.Count * barSteps * StepTime;
        }
        return new Score([.. notes.Select(n => n.Start + n.Length >= time ? n.FadingOut() : n)], IsSong: true);
    }

    private void WriteLine(Section section, Voice voice, string[] steps, double start)
    {
        int count = section.Bars.Count * barSteps;
        for (int step = 0; step < count; step++)
        {
            string text = steps[step % steps.Length];
            if (text is "." or "-")
                continue;
            int held = 1;
            while (step + held < count && steps[(step + held) % steps.Length] == "-")
                held++;
            Chord[] bar = section.Bars[step / barSteps];
            Chord chord = bar[step % barSteps * bar.Length / barSteps];
            double late = step % 2 == 1 ? swing * StepTime : 0, accent = step % barSteps == 0 ? 1 : step % 2 == 0 ? 0.92 : 0.82;
            double strum = 0;
            foreach (string tone in text.Split('+'))
            {
                int key = char.IsDigit(tone[0]) ? chord.KeyOf(tone[0] - '0', voice.Octave) : Note.KeyOf(tone);
                double at = start + step * StepTime + late + strum + hand.NextDouble() * 0.008;
                notes.Add(voice.Pattern.Moved(at, Note.HertzOf(key), held * StepTime, accent * (0.92 + 0.16 * hand.NextDouble())));
                strum += 0.012;
            }
        }
    }
}
