namespace Merrowdale.ContentBuild.Sound;

/// <summary>A chord such as "Am7", "Bbmaj7" or "C/E": its root, the semitones above it, and its bass.</summary>
internal sealed record Chord(int Root, int[] Tones, int Bass)
{
    private static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["9"] = [0, 4, 10, 14],
        ["m9"] = [0, 3, 10, 14],
        ["maj9"] = [0, 4, 11, 14],
        ["add9"] = [0, 4, 7, 14],
        ["sus4"] = [0, 5, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["m7b5"] = [0, 3, 6, 10],
        ["dim7"] = [0, 3, 6, 9],
    };

    internal static Chord Read(string name)
    {
        string[] parts = name.Split('/');
        int at = 1, root = Note.StepOf(parts[0], ref at), bassEnd = 1;
        return kinds.TryGetValue(parts[0][at..], out int[]? tones)
            ? new Chord(root, tones, parts.Length > 1 ? Note.StepOf(parts[1], ref bassEnd) : root)
            : throw new FormatException($"there is no chord \"{name}\"");
    }

    /// <summary>
    /// The MIDI key of the chord's n-th tone, counted from 1. Numbers above the last tone go on in the next octave; 0 is the bass.
    /// </summary>
    internal int KeyOf(int tone, int octave)
    {
        if (tone == 0)
            return Bass + 12 * (octave + 1);
        int index = (tone - 1) % Tones.Length;
        return Root + Tones[index] + 12 * (octave + 1 + (tone - 1) / Tones.Length);
    }
}
