using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Lantern;

/// <summary>
/// A recording: a WAV file of 16-bit samples. Its length is known at once, its samples are read when they are needed. A file that can't be
/// read is replaced by a second of silence.
/// </summary>
public sealed class SoundClip
{
    private const int HeaderSize = 44;

    /// <summary>
    /// The states of the samples: not loaded, loaded (or being loaded), and silence in place of a file that can't be read.
    /// </summary>
    private const int Absent = 0, Loaded = 1, Silent = 2;

    private readonly string file;
    private short[]? samples;
    private int state;

    public SoundClip(string file)
    {
        this.file = file;
        try
        {
            Span<byte> header = stackalloc byte[HeaderSize];
            using FileStream stream = File.OpenRead(file);
            stream.ReadExactly(header);
            Channels = BinaryPrimitives.ReadInt16LittleEndian(header[22..]);
            Rate = BinaryPrimitives.ReadInt32LittleEndian(header[24..]);
            int bytes = BinaryPrimitives.ReadInt32LittleEndian(header[40..]);
            if (!header[..4].SequenceEqual("RIFF"u8) || !header.Slice(36, 4).SequenceEqual("data"u8)
                || BinaryPrimitives.ReadInt16LittleEndian(header[34..]) != 16
                || Channels is not (1 or 2) || Rate <= 0 || bytes <= 0)
                throw new InvalidDataException("It is not a whole WAV file of 16-bit samples");
            Frames = bytes / 2 / Channels;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            BeSilent(e);
        }
    }

    public string Name => Path.GetFileNameWithoutExtension(file);

    public int Channels { get; private set; }

    /// <summary>Samples per second in each channel.</summary>
    public int Rate { get; private set; }

    /// <summary>How many samples each channel has.</summary>
    public int Frames { get; private set; }

    public float Seconds => (float)Frames / Rate;

    public bool IsInMemory => Samples != null;

    /// <summary>The samples; null until they are loaded.</summary>
    internal short[]? Samples => Volatile.Read(ref samples);

    public void Load()
    {
        if (Interlocked.CompareExchange(ref state, Loaded, Absent) != Absent)
            return;
        try
        {
            using FileStream stream = File.OpenRead(file);
            if (stream.Length - HeaderSize < 2L * Frames * Channels)
                throw new EndOfStreamException("Its end is missing");
            var read = new short[Frames * Channels];
            stream.Position = HeaderSize;
            stream.ReadExactly(MemoryMarshal.AsBytes(read.AsSpan()));
            Volatile.Write(ref samples, read);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            BeSilent(e);
        }
    }

    private void BeSilent(Exception reason)
    {
        Log.Error($"[Sounds] \"{file}\" stays silent: {reason.Message}");
        (Channels, Rate, Frames, state) = (1, Mixer.Rate, Mixer.Rate, Silent);
        Volatile.Write(ref samples, new short[Frames]);
    }

    internal void LoadInBackground()
    {
        if (Volatile.Read(ref state) == Absent)
            Task.Run(Load);
    }

    /// <summary>Frees the samples of a clip that isn't playing. They are loaded again when it is next played.</summary>
    internal void Unload()
    {
        if (Samples == null || state == Silent)
            return;
        Volatile.Write(ref samples, null);
        Volatile.Write(ref state, Absent);
    }
}
