namespace Lantern;

/// <summary>Mixes all voices. The game's thread starts and stops voices while the sound card's thread fetches the mixed samples.</summary>
public sealed class Mixer
{
    public const int Rate = 32000;

    /// <summary>The shortest fade-out in seconds: a sound that stops abruptly would click.</summary>
    private const float SoftEdge = 0.006f;

    private readonly Lock gate = new();
    private readonly MixerVoice[] voices = new MixerVoice[40];
    private readonly float[] wantedLevels = [1, 1];
    private readonly float[] levels = [1, 1];
    private int lastNumber;

    internal float MasterVolume { get; set; } = 1;

    /// <summary>Whether sound is on. If not, all voices are faded to silence but go on playing.</summary>
    internal bool IsHeard { get; set; } = true;

    public SoundVoice Play(SoundClip clip, SoundGroup? group, SoundKind kind, in VoiceSound sound, float fade, bool isLooping = false)
    {
        lock (gate)
        {
            int place = PlaceFor(group);
            voices[place].Start(clip, group, kind, sound, isLooping);
            voices[place].Fade(sound.Volume, fade);
            voices[place].Number = ++lastNumber;
            return new SoundVoice(place, lastNumber);
        }
    }

    internal void Stop(SoundVoice voice, float fade)
    {
        lock (gate)
            if (IsAlive(voice))
                voices[voice.Place].End(Math.Max(fade, SoftEdge));
    }

    internal void Stop(SoundGroup group, float fade)
    {
        lock (gate)
            foreach (ref MixerVoice voice in voices.AsSpan())
                if (voice.Group == group && voice.IsPlaying)
                    voice.End(Math.Max(fade, SoftEdge));
    }

    public void SetLevel(SoundKind kind, float level)
    {
        lock (gate)
            wantedLevels[(int)kind] = level;
    }

    internal bool IsPlaying(SoundVoice voice)
    {
        lock (gate)
            return IsAlive(voice);
    }

    internal bool IsPlaying(SoundClip clip)
    {
        lock (gate)
            foreach (ref readonly MixerVoice voice in voices.AsSpan())
                if (voice.IsPlaying && voice.Clip == clip)
                    return true;
        return false;
    }

    /// <summary>Returns how many times a looping voice has started again.</summary>
    internal int LoopsOf(SoundVoice voice)
    {
        lock (gate)
            return IsAlive(voice) ? voices[voice.Place].Loops : 0;
    }

    internal int CountOf(SoundGroup group)
    {
        lock (gate)
            return Count(group, out _);
    }

    /// <summary>Writes the next samples of the mix in stereo, left and right interleaved.</summary>
    public void Mix(Span<float> target)
    {
        target.Clear();
        lock (gate)
        {
            int frames = target.Length / 2;
            Span<float> before = stackalloc float[levels.Length];
            levels.CopyTo(before);
            MoveLevels(frames);
            foreach (ref MixerVoice voice in voices.AsSpan())
                if (voice.IsPlaying)
                    voice.AddTo(target, before[(int)voice.Kind], levels[(int)voice.Kind]);
        }
        Limit(target);
    }

    /// <summary>Advances all voices without computing samples, while no sound output is open.</summary>
    internal void Skip(float seconds)
    {
        lock (gate)
            foreach (ref MixerVoice voice in voices.AsSpan())
                if (voice.IsPlaying)
                    voice.Skip((int)(seconds * Rate));
    }

    private bool IsAlive(SoundVoice voice) => voice.Number > 0 && voices[voice.Place] is { IsPlaying: true } v && v.Number == voice.Number;

    private int Count(SoundGroup group, out int oldest)
    {
        (int count, oldest) = (0, -1);
        for (int i = 0; i < voices.Length; i++)
        {
            if (voices[i].Group != group || !voices[i].IsPlaying || voices[i].IsEnding)
                continue;
            count++;
            if (oldest < 0 || voices[i].Number < voices[oldest].Number)
                oldest = i;
        }
        return count;
    }

    private int PlaceFor(SoundGroup? group)
    {
        if (group != null && Count(group, out int own) >= group.VoiceLimit)
            voices[own].End(SoftEdge);
        int oldest = 0;
        for (int i = 0; i < voices.Length; i++)
        {
            if (!voices[i].IsPlaying)
                return i;
            if (voices[oldest].Kind == SoundKind.Music || voices[i].Kind != SoundKind.Music && voices[i].Number < voices[oldest].Number)
                oldest = i;
        }
        return oldest;
    }

    private void MoveLevels(int frames)
    {
        float step = frames / (0.15f * Rate), volume = IsHeard ? MasterVolume : 0;
        for (int i = 0; i < levels.Length; i++)
            levels[i] += Math.Clamp(wantedLevels[i] * volume - levels[i], -step, step);
    }

    /// <summary>Applies a soft limiter: it compresses loud samples, so that many sounds at once don't clip.</summary>
    private static void Limit(Span<float> target)
    {
        const float Knee = 0.75f;
        foreach (ref float sample in target)
        {
            float size = MathF.Abs(sample);
            if (size > Knee)
                sample = MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((size - Knee) / (1 - Knee)), sample);
        }
    }
}
