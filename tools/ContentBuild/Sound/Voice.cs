/*
 * Forms a vowel by weighting the harmonics of a gliding pitch according to how near they lie to
 * two resonances, which stay fixed for the whole note.
 */
namespace Merrowdale.ContentBuild.Sound;

/// <summary>
/// Instrument for the voice of a small animal. The note's shape is its vowel: 0 is u, 1 o, 2 a, 3 e, 4 i, and values between them blend
/// two.
/// </summary>
internal sealed class Voice : IInstrument
{
    private static readonly (double First, double Second)[] vowels = [(380, 850), (520, 1000), (850, 1450), (600, 2000), (380, 2500)];

    public float[] Play(Note note, Random random)
    {
        double rise = note.Attack >= 0 ? note.Attack : 0.012, fall = note.Release >= 0 ? note.Release : 0.05;
        float[] samples = Instruments.NewSamples(note.Length + fall);
        double shape = note.Shape >= 0 ? note.Shape : 2, phase = 0;
        // Stops at the last pair, so that low + 1 exists: shape 4 is pair 3 with part 1. Shape 2.5
        // lies halfway between a and e, giving 725 and 1725 Hz.
        int low = Math.Min((int)shape, vowels.Length - 2);
        double first = Between(vowels[low].First, vowels[low + 1].First, shape - low),
            second = Between(vowels[low].Second, vowels[low + 1].Second, shape - low);
        for (int i = 0; i < samples.Length; i++)
        {
            double time = i / (double)Recording.Rate, pitch = note.PitchAt(time);
            phase += Math.Tau * pitch / Recording.Rate;
            double sum = 0;
            // Compares actual frequencies, so the vowel stays the same as the pitch moves. A
            // harmonic right on the first resonance weighs at least 2.45, one far from both 0.25.
            for (int n = 1; n <= 14 && pitch * n < 5000; n++)
                sum += Math.Sin(phase * n) / n * (0.25 + 2.2 * Near(pitch * n, first, 170) + 1.8 * Near(pitch * n, second, 260));
            samples[i] = (float)(sum * Instruments.Envelope(time, rise, note.Length, fall));
        }
        return samples;

        static double Near(double pitch, double centre, double width) => Math.Exp(-Math.Pow((pitch - centre) / width, 2));
        static double Between(double from, double to, double part) => from + (to - from) * part;
    }
}
