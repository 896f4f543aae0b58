namespace Merrowdale.ContentBuild.Sound;

/// <summary>
/// Instrument for plucked strings: a wave circulates in a loop as long as its period and is damped on each round (Karplus-Strong
/// synthesis).
/// </summary>
internal sealed class Plucked(double brightness, double softening, double ring) : IInstrument
{
    public float[] Play(Note note, Random random)
    {
        double period = Recording.Rate / note.Pitch;
        double release = note.Release >= 0 ? note.Release : 0.5;
        float[] samples = Instruments.NewSamples(Math.Min(note.Length + release, ring * 2.2));

        // The loop has a whole number of samples. The softening and an all-pass filter delay it by the rest of the period. The all-pass
        // filter gets at least 0.1 samples, so that it stays stable.
        int whole = (int)(period - softening - 0.1);
        double part = period - softening - whole, tuning = (1 - part) / (1 + part);
        double loss = Math.Pow(0.001, period / Recording.Rate / (ring * Math.Pow(262 / note.Pitch, 0.4)));
        double[] loop = Pluck(whole, note.Pitch);

        (double before, double tuned, double tunedBefore, double nail) = (0, 0, 0, 0);
        for (int i = 0, at = 0; i < samples.Length; i++, at = (at + 1) % whole)
        {
            double now = loop[at];
            nail += (random.NextDouble() * 2 - 1 - nail) * 0.3;
            double time = i / (double)Recording.Rate;
            samples[i] = (float)((now + 0.25 * nail * Math.Exp(-time / 0.005)) * Instruments.Envelope(time, 0.002, note.Length, release));
            double filtered = loss * (now + softening * (before - now));
            before = now;
            tuned = tuning * filtered + tunedBefore - tuning * tuned;
            tunedBefore = filtered;
            loop[at] = tuned;
        }
        return samples;
    }

    /// <summary>The first period of a string that is plucked near a fifth of its length.</summary>
    private double[] Pluck(int length, double pitch)
    {
        var turn = new double[length];
        for (int n = 1; n * pitch < Recording.Rate * 0.4; n++)
        {
            double level = Math.Sin(Math.PI * n * 0.19) / n * Math.Exp(-n * pitch / brightness);
            for (int i = 0; i < length; i++)
                turn[i] += level * Math.Sin(Math.Tau * n * i / length);
        }
        double loudest = turn.Max(Math.Abs);
        for (int i = 0; i < length; i++)
            turn[i] /= loudest;
        return turn;
    }
}
