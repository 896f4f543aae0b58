namespace Merrowdale.ContentBuild.Sound;

/// <summary>
/// Instrument for air, water, leaves and brushes: noise within a band around the note's pitch. The note's shape is the width of the band:
/// 0.1 sounds almost like a whistle, 2 like rushing water.
/// </summary>
internal sealed class Noise : IInstrument
{
    public float[] Play(Note note, Random random)
    {
        double rise = note.Attack >= 0 ? note.Attack : 0.003, fall = note.Release >= 0 ? note.Release : 0.08;
        float[] samples = Instruments.NewSamples(note.Length + fall);
        // Two band-pass filters in a row: high frequencies fall off fast enough not to hiss.
        double width = note.Shape >= 0 ? note.Shape : 1;
        (Band band, Band second) = (new Band(note.Pitch, width), new Band(note.Pitch, width));
        for (int i = 0; i < samples.Length; i++)
        {
            double time = i / (double)Recording.Rate;
            if (note.To > 0 && i % 16 == 0)
                band.Centre = second.Centre = note.PitchAt(time);
            samples[i] = (float)(1.4 * second.Next(band.Next(random.NextDouble() * 2 - 1))
                * Instruments.Envelope(time, rise, note.Length, fall));
        }
        return samples;
    }
}

/// <summary>A band-pass filter around a frequency.</summary>
internal struct Band(double centre, double width)
{
    private double low, band, step = StepOf(centre);

    internal double Centre { set => step = StepOf(value); }

    internal double Next(double input)
    {
        // Two half steps per sample keep the filter stable at high frequencies.
        for (int i = 0; i < 2; i++)
        {
            low += step * band;
            band += step * (input - low - width * band);
        }
        return band * width;
    }

    private static double StepOf(double centre) => 2 * Math.Sin(Math.PI * Math.Min(centre, Recording.Rate * 0.4) / (Recording.Rate * 2));
}
