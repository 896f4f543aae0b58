/*
 * Builds a sustained tone from one or more copies of a set of overtones, each copy with its own
 * tuning and vibrato phase, then adds breath noise once for all copies and applies the envelope.
 */
namespace Merrowdale.ContentBuild.Sound;

/// <summary>Instrument for sustained tones: pipes, reeds, and a choir of several copies slightly out of tune.</summary>
internal sealed class Sung(double[] overtones, double attack, double release, double vibrato, double breath, int copies = 1) : IInstrument
{
    public float[] Play(Note note, Random random)
    {
        double rise = note.Attack >= 0 ? note.Attack : attack, fall = note.Release >= 0 ? note.Release : release;
        float[] samples = Instruments.NewSamples(note.Length + fall);
        for (int copy = 0; copy < copies; copy++)
        {
            // Spreads the copies evenly around the true pitch: three get 0.9965, 1 and 1.0035. A
            // single copy starts at phase 0, several start at random phases, so that they don't
            // peak together.
            double detune = copies == 1 ? 1 : 1 + (copy - (copies - 1) / 2.0) * 0.0035,
                phase = random.NextDouble() * Math.Tau * (copies - 1), wave = random.NextDouble();
            for (int i = 0; i < samples.Length; i++)
            {
                double time = i / (double)Recording.Rate;
                // The vibrato sets in after a moment.
                double shake = 1 + vibrato * Math.Clamp((time - 0.18) / 0.3, 0, 1) * Math.Sin(Math.Tau * (5.1 * time + wave));
                phase += Math.Tau * note.PitchAt(time) * detune * shake / Recording.Rate;
                double sum = 0;
                // Leaves out overtones from 14400 Hz up, which lie too close to half the sample
                // rate.
                for (int n = 0; n < overtones.Length && note.Pitch * (n + 1) < Recording.Rate * 0.45; n++)
                    sum += overtones[n] * Math.Sin(phase * (n + 1));
                // Dividing by the copies keeps the level independent of their number.
                samples[i] += (float)(sum / copies);
            }
        }
        var air = new Band(note.Pitch * 2, 0.6);
        for (int i = 0; i < samples.Length; i++)
            samples[i] = (float)((samples[i] + breath * 6 * (breath > 0 ? air.Next(random.NextDouble() * 2 - 1) : 0))
                * Instruments.Envelope(i / (double)Recording.Rate, rise, note.Length, fall));
        return samples;
    }
}
