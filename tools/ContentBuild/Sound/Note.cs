using System.Globalization;

namespace Merrowdale.ContentBuild.Sound;

/// <summary>One tone of a score. Times are in seconds, pitches in hertz.</summary>
public sealed record Note(IInstrument Instrument, double Start, double Pitch, double Length)
{
    public double Level { get; private init; } = 1;

    /// <summary>Position between the left speaker (-1) and the right one (1).</summary>
    public double Pan { get; private init; }

    /// <summary>Share of the tone that goes to the room's reverb.</summary>
    public double Room { get; private init; }

    /// <summary>The pitch to which the tone glides; 0 for a steady tone.</summary>
    public double To { get; private init; }

    /// <summary>Seconds until the tone is at its loudest; below 0, the instrument's own value.</summary>
    public double Attack { get; private init; } = -1;

    /// <summary>Seconds for which the tone fades after its length; below 0, the instrument's own value.</summary>
    public double Release { get; private init; } = -1;

    /// <summary>A parameter of the instrument: the width of a noise, or the vowel of a voice.</summary>
    public double Shape { get; private init; } = -1;

    public double PitchAt(double time) => To <= 0 ? Pitch : Pitch * Math.Pow(To / Pitch, Math.Min(1, time / Length));

    /// <summary>Applies settings such as "level=0.5 pan=-0.2".</summary>
    public Note With(IEnumerable<string> settings)
    {
        Note note = this;
        foreach (string setting in settings)
        {
            string[] pair = setting.Split('=');
            if (pair.Length != 2)
                throw new FormatException($"\"{setting}\" is no setting such as level=0.5");
            note = pair[0] switch
            {
                "length" => note with { Length = Number(pair[1]) },
                "level" => note with { Level = Number(pair[1]) },
                "pan" => note with { Pan = Number(pair[1]) },
                "room" => note with { Room = Number(pair[1]) },
                "to" => note with { To = PitchOf(pair[1]) },
                "attack" => note with { Attack = Number(pair[1]) },
                "release" => note with { Release = Number(pair[1]) },
                "shape" => note with { Shape = Number(pair[1]) },
                _ => throw new FormatException($"there is no setting \"{pair[0]}\""),
            };
        }
        return note;
    }

    /// <summary>Returns a copy with another start, pitch and loudness. The given length is only used if this note has none.</summary>
    internal Note Moved(double start, double pitch, double length, double level) =>
        this with { Start = start, Pitch = pitch, Length = Length > 0 ? Length : length, Level = Level * level };

    /// <summary>Returns a copy for the end of a song: it fades from a quarter of its length on, over twice its length.</summary>
    internal Note FadingOut() => this with { Length = Length / 4, Release = Length * 2 };

    internal static double Number(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double value)
            ? value
            : throw new FormatException($"\"{text}\" is no number");

    /// <summary>Reads "a4", "bb3", "f#5" or a number of hertz.</summary>
    internal static double PitchOf(string text) =>
        char.IsDigit(text[0]) ? Number(text) : HertzOf(KeyOf(text));

    /// <summary>The MIDI key of a note's name; 60 is middle C.</summary>
    internal static int KeyOf(string name)
    {
        int at = 1, key = StepOf(name, ref at);
        return int.TryParse(name[at..], out int octave)
            ? key + 12 * (octave + 1)
            : throw new FormatException($"\"{name}\" is no note such as c4 or f#5");
    }

    /// <summary>The semitones from C to a note's letter with its sharps and flats.</summary>
    internal static int StepOf(string name, ref int at)
    {
        int step = "c d ef g a b".IndexOf(char.ToLowerInvariant(name[0]));
        if (step < 0)
            throw new FormatException($"\"{name}\" begins with no note");
        for (; at < name.Length && name[at] is '#' or 'b'; at++)
            step += name[at] == '#' ? 1 : -1;
        return step;
    }

    internal static double HertzOf(int key) => 440 * Math.Pow(2, (key - 69) / 12.0);
}
