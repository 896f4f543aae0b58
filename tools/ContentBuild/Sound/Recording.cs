/*
 * Turns a score into stereo samples and writes them as a WAV file. Of plays the notes in parallel,
 * mixes them one by one into shared buffers, adds reverb, brightens songs, then sets the loudness
 * and trims the end. That order matters, since loudness is measured on the finished mix and the
 * silence threshold in Trimmed refers to levelled samples. Level and Trimmed change the arrays in
 * place. Both channels are kept until Save, which mixes effects down to one.
 */
using System.Runtime.InteropServices;
using System.Text;

namespace Merrowdale.ContentBuild.Sound;

/// <summary>A score rendered to samples at an even loudness, saved as a 16-bit WAV file.</summary>
public sealed class Recording
{
    public const int Rate = 32000;

    /// <summary>The target loudness (RMS) of an effect's loudest quarter second, and of a whole song.</summary>
    private const double EffectLevel = 0.16, SongLevel = 0.1;

    private const double Ceiling = 0.89;

    private readonly bool isMono;

    private Recording(float[] left, float[] right, bool isMono) => (Left, Right, this.isMono) = (left, right, isMono);

    public float[] Left { get; }

    public float[] Right { get; }

    public static Recording Of(Score score)
    {
        var played = new (Note Note, float[] Samples)[score.Notes.Count];
        // Each note has a Random seeded with its own index and fills only its own slot, so the
        // result doesn't depend on how threads are scheduled.
        Parallel.For(0, played.Length,
            i => played[i] = (score.Notes[i], score.Notes[i].Instrument.Play(score.Notes[i], new Random(i))));

        bool hasRoom = score.Notes.Any(n => n.Room > 0);
        // Truncates the start just as the mixing loop does, so that the note ending last fits
        // exactly. Reverb needs 1.6 s more, or 51200 samples. Max throws if there are no notes.
        int length = played.Max(p => (int)(p.Note.Start * Rate) + p.Samples.Length) + (hasRoom ? (int)(1.6 * Rate) : 0);
        var (left, right, send) = (new float[length], new float[length], new float[length]);
        foreach ((Note note, float[] samples) in played)
        {
            // Keeps the power equal at every position: pan -1 gives 1 and 0, pan 0 gives about
            // 0.707 to both sides.
            double angle = (Math.Clamp(note.Pan, -1, 1) + 1) * Math.PI / 4;
            float toLeft = (float)(note.Level * Math.Cos(angle)), toRight = (float)(note.Level * Math.Sin(angle)),
                toRoom = (float)(note.Level * note.Room);
            for (int i = 0, at = (int)(note.Start * Rate); i < samples.Length; i++, at++)
            {
                left[at] += samples[i] * toLeft;
                right[at] += samples[i] * toRight;
                send[at] += samples[i] * toRoom;
            }
        }
        if (hasRoom)
            Room.AddTo(left, right, send);
        if (score.IsSong)
        {
            Brighten(left);
            Brighten(right);
        }
        var recording = new Recording(left, right, isMono: !score.IsSong);
        recording.Level(score.IsSong ? SongLevel : EffectLevel, score.IsSong);
        return recording.Trimmed();
    }

    public void Save(string file)
    {
        var samples = new short[Left.Length * (isMono ? 1 : 2)];
        for (int i = 0; i < Left.Length; i++)
        {
            if (isMono)
                samples[i] = ToShort((Left[i] + Right[i]) / 2);
            else
                (samples[2 * i], samples[2 * i + 1]) = (ToShort(Left[i]), ToShort(Right[i]));
        }
        short channels = (short)(isMono ? 1 : 2);
        using var writer = new BinaryWriter(File.Create(file), Encoding.ASCII);
        writer.Write("RIFF"u8);
        writer.Write(36 + samples.Length * 2);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write(channels);
        writer.Write(Rate);
        writer.Write(Rate * channels * 2);
        writer.Write((short)(channels * 2));
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(samples.Length * 2);
        writer.Write(MemoryMarshal.AsBytes(samples.AsSpan()));

        // Limit has kept the values within 0.89, so the product fits a short.
        static short ToShort(float value) => (short)Math.Round(value * 32767);
    }

    /// <summary>
    /// Doubles the volume of frequencies above the melody, so that the instruments can be told apart on small speakers, too.
    /// </summary>
    private static void Brighten(float[] samples)
    {
        const double Above = 1800;
        // The share is about 0.3. Each sample must enter low before it is changed; what low
        // doesn't follow is then added a second time.
        double share = 1 - Math.Exp(-2 * Math.PI * Above / Rate), low = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            low += (samples[i] - low) * share;
            samples[i] += (float)(samples[i] - low);
        }
    }

    private void Level(double wanted, bool isSong)
    {
        // The lower bound avoids dividing by zero; silence stays silent. An effect of loudness
        // 0.05 and peak 0.5 asks for 3.2, but its peak allows only 0.7 / 0.5 = 1.4.
        double factor = wanted / Math.Max(1e-6, isSong ? Loudness(0, Left.Length) : Loudest());
        // Very short sounds stay below the target loudness: to reach it, their peaks would have to be amplified until they are distorted.
        if (!isSong)
            factor = Math.Min(factor, 0.7 / Math.Max(Left.Max(Math.Abs), Right.Max(Math.Abs)));
        for (int i = 0; i < Left.Length; i++)
            (Left[i], Right[i]) = (Limit(Left[i] * factor), Limit(Right[i] * factor));

        // Compresses high peaks, so that they stay below the ceiling without being clipped.
        static float Limit(double value)
        {
            // The curve leaves the knee with slope 1, so it joins the straight part smoothly: 1.0
            // becomes about 0.855.
            const double Knee = 0.6;
            double size = Math.Abs(value);
            return (float)(size <= Knee
                ? value
                : Math.Sign(value) * (Knee + (Ceiling - Knee) * Math.Tanh((size - Knee) / (Ceiling - Knee))));
        }
    }

    private double Loudest()
    {
        int window = Rate / 4;
        double loudest = 0;
        // Windows of 8000 samples advance by 1000. The test for 0 lets a recording shorter than
        // one window be measured once.
        for (int start = 0; start == 0 || start + window <= Left.Length; start += window / 8)
            loudest = Math.Max(loudest, Loudness(start, window));
        return loudest;
    }

    private double Loudness(int start, int count)
    {
        double sum = 0;
        for (int i = start; i < Math.Min(start + count, Left.Length); i++)
            sum += Left[i] * Left[i] + Right[i] * Right[i];
        // Divides by the full count even where the samples run out, so 2000 samples at 0.4 measure
        // 0.2 in a window of 8000.
        return Math.Sqrt(sum / count / 2);
    }

    /// <summary>Cuts off the silence at the end, with a short fade.</summary>
    private Recording Trimmed()
    {
        int end = Left.Length;
        while (end > 1 && Math.Abs(Left[end - 1]) + Math.Abs(Right[end - 1]) < 0.002)
            end--;
        // Puts back up to 320 quiet samples, so that about half of the 640-sample fade falls on
        // them. The last sample becomes exactly zero.
        end = Math.Min(Left.Length, end + Rate / 100);
        int fade = Math.Min(end, Rate / 50);
        for (int i = 0; i < fade; i++)
        {
            Left[end - 1 - i] *= i / (float)fade;
            Right[end - 1 - i] *= i / (float)fade;
        }
        return new Recording(Left[..end], Right[..end], isMono);
    }
}
