/*
 * Plays a note as a sum of decaying sine waves. A short burst of filtered noise is then added for
 * the knock, and the shared envelope shapes the whole.
 */
namespace Merrowdale.ContentBuild.Sound;

/// <summary>Instrument for struck sounds, such as marimba, bell and drum: partials that begin together, each with its own decay.</summary>
internal sealed class Struck((double Ratio, double Level, double Decay)[] partials, double knock, double tremolo = 0) : IInstrument
{
    public float[] Play(Note note, Random random)
    {
        // Low notes ring longer than high ones.
        double stretch = Math.Pow(440 / note.Pitch, 0.45), longest = partials.Max(p => p.Decay) * stretch;
        // A negative release or attack means that the note leaves it to the instrument.
        double release = note.Release >= 0 ? note.Release : 0.35, attack = note.Attack >= 0 ? note.Attack : 0.0015;
        // Stops after seven decay times at the latest, when the slowest partial is down to about
        // 0.001.
        float[] samples = Instruments.NewSamples(Math.Min(note.Length + release, longest * 7));
        foreach ((double ratio, double level, double decay) in partials)
        {
            // Skips partials above 14400 Hz, since those beyond half the sample rate would fold
            // back as false tones.
            if (note.Pitch * ratio > Recording.Rate * 0.45)
                continue;
            double phase = 0;
            for (int i = 0; i < samples.Length; i++)
            {
                double time = i / (double)Recording.Rate;
                // Adding up the phase keeps the wave unbroken while the pitch glides.
                phase += 2 * Math.PI * note.PitchAt(time) * ratio / Recording.Rate;
                samples[i] += (float)(level * Math.Sin(phase) * Math.Exp(-time / (decay * stretch)));
            }
        }
        double low = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            double time = i / (double)Recording.Rate;
            low += (random.NextDouble() * 2 - 1 - low) * 0.35;
            double swell = 1 - tremolo * (0.5 - 0.5 * Math.Cos(2 * Math.PI * 4.6 * time));
            samples[i] = (float)((samples[i] * swell + knock * 3 * low * Math.Exp(-time / 0.006))
                * Instruments.Envelope(time, attack, note.Length, release));
        }
        return samples;
    }
}
