/*
 * Connects the instrument names in scores with the objects that compute the sound. Find returns
 * the instrument, and its Play turns a Note into a buffer of samples. Noise and Plucked get that
 * buffer from NewSamples, sized for the note's length plus its release, and multiply each sample
 * by Envelope with the same release. A buffer shorter than that cuts the fade off.
 */
namespace Merrowdale.ContentBuild.Sound;

/// <summary>Turns a note into samples.</summary>
public interface IInstrument
{
    /// <summary>
    /// The result can be longer than the note's Length because it includes the fade. Noise and
    /// Plucked do not apply Level, Pan or Room to it.
    /// </summary>
    float[] Play(Note note, Random random);
}

/// <summary>All instruments, by the names that scores use.</summary>
internal static class Instruments
{
    /// <summary>
    /// One instance plays all notes of its name, and songs are made in parallel, so Play must keep
    /// its state in locals.
    /// </summary>
    private static readonly Dictionary<string, IInstrument> all = new()
    {
        ["marimba"] = new Struck([(1, 1, 0.42), (3.93, 0.34, 0.1), (9.6, 0.12, 0.035)], knock: 0.12),
        ["kalimba"] = new Struck([(1, 1, 0.75), (2.0, 0.07, 0.5), (5.9, 0.16, 0.07), (9.1, 0.05, 0.04)], knock: 0.1),
        ["bell"] = new Struck([(1, 1, 0.9), (2.76, 0.34, 0.45), (5.4, 0.16, 0.22), (8.93, 0.06, 0.1)], knock: 0.04),
        ["celesta"] = new Struck([(1, 1, 0.9), (2.0, 0.12, 0.6), (4.0, 0.2, 0.28), (8.1, 0.05, 0.08)], knock: 0.05),
        ["vibes"] = new Struck([(1, 1, 1.5), (3.99, 0.2, 0.35), (9.9, 0.04, 0.06)], knock: 0.03, tremolo: 0.22),
        ["wood"] = new Struck([(1, 1, 0.05), (2.4, 0.6, 0.03), (4.3, 0.3, 0.016)], knock: 0.5),
        ["drum"] = new Struck([(1, 1, 0.13), (1.59, 0.5, 0.08), (2.3, 0.3, 0.05)], knock: 0.3),
        ["bass"] = new Struck([(1, 1, 0.75), (2, 0.42, 0.4), (3, 0.16, 0.22), (4, 0.07, 0.12)], knock: 0.05),
        ["coin"] = new Struck([(1, 1, 0.2), (1.504, 0.7, 0.26), (2.67, 0.45, 0.14), (4.1, 0.2, 0.08)], knock: 0.1),
        ["harp"] = new Plucked(brightness: 4500, softening: 0.2, ring: 3.2),
        ["guitar"] = new Plucked(brightness: 7000, softening: 0.15, ring: 2.2),
        ["flute"] = new Sung([1, 0.32, 0.12, 0.04, 0.015], attack: 0.06, release: 0.12, vibrato: 0.006, breath: 0.025),
        ["whistle"] = new Sung([1, 0.16, 0.07, 0.03], attack: 0.04, release: 0.09, vibrato: 0.009, breath: 0.02),
        ["reed"] = new Sung([1, 0.08, 0.42, 0.06, 0.2, 0.04, 0.07], attack: 0.05, release: 0.1, vibrato: 0.005, breath: 0.012),
        ["pad"] = new Sung([1, 0.5, 0.24, 0.13, 0.07, 0.04], attack: 0.5, release: 0.9, vibrato: 0.002, breath: 0, copies: 3),
        ["tone"] = new Sung([1], attack: 0.004, release: 0.03, vibrato: 0, breath: 0),
        ["voice"] = new Voice(),
        ["noise"] = new Noise(),
    };

    internal static IInstrument Find(string name) =>
        all.GetValueOrDefault(name) ?? throw new FormatException($"there is no instrument \"{name}\"");

    /// <summary>The volume at a time: it rises, stays for the note's length and fades.</summary>
    internal static double Envelope(double time, double attack, double length, double release)
    {
        // Half a cosine wave avoids a click at the start: 0 at time 0, 0.5 at half the attack, 1
        // at its end. An attack of 0 never reaches the division.
        double rise = time < attack ? 0.5 - 0.5 * Math.Cos(Math.PI * time / attack) : 1;
        if (time <= length)
            return rise;
        // Squaring makes the fade quick at first: halfway through the release, a quarter is left.
        // The limit of 1 keeps the volume at 0 afterwards.
        double fall = Math.Min(1, (time - length) / release);
        return rise * (1 - fall) * (1 - fall);
    }

    /// <summary>
    /// The cast rounds down; the extra sample means that even 0 seconds gives a buffer that is not
    /// empty.
    /// </summary>
    internal static float[] NewSamples(double seconds) => new float[(int)(seconds * Recording.Rate) + 1];
}
