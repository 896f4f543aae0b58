namespace Lantern;

/// <summary>A voice of the mixer: a clip that is being played, with its playback position, volume and filters.</summary>
internal struct MixerVoice
{
    internal SoundClip Clip;
    internal SoundGroup? Group;
    internal SoundKind Kind;
    internal bool IsPlaying, IsEnding;
    internal int Number, Loops;

    private double position;
    private float step, volume, wantedVolume, lowPass, highPass, lowLeft, lowRight, highLeft, highRight;
    private int fadeLeft;
    private bool isLooping;

    internal void Start(SoundClip clip, SoundGroup? group, SoundKind kind, in VoiceSound sound, bool loops)
    {
        this = default;
        (Clip, Group, Kind, isLooping, IsPlaying) = (clip, group, kind, loops, true);
        step = (float)clip.Rate / Mixer.Rate * Math.Clamp(sound.Pitch, 0.1f, 8);
        // Filter coefficients: the share of each new sample in a running average. The low-pass filter plays this average (1 turns it off),
        // the high-pass filter subtracts it from the sample (0 turns it off).
        lowPass = sound.LowPass > 0 ? ShareOf(sound.LowPass) : 1;
        highPass = sound.HighPass > 0 ? ShareOf(sound.HighPass) : 0;

        static float ShareOf(float cutoff) => 1 - MathF.Exp(-2 * MathF.PI * cutoff / Mixer.Rate);
    }

    /// <summary>Changes the volume over the given number of seconds; 0 changes it at once.</summary>
    internal void Fade(float to, float seconds)
    {
        wantedVolume = to;
        fadeLeft = (int)(seconds * Mixer.Rate);
        if (fadeLeft == 0)
            volume = to;
    }

    internal void End(float seconds)
    {
        if (!IsEnding)
            Fade(0, seconds);
        IsEnding = true;
        // The voice hasn't been heard yet, so there is nothing to fade out.
        if (position == 0)
            IsPlaying = false;
    }

    internal void AddTo(Span<float> target, float levelBefore, float levelAfter)
    {
        // The clip is still being loaded; it starts when that is done.
        if (Clip.Samples is not { } samples)
            return;
        float level = levelBefore, levelStep = (levelAfter - levelBefore) / (target.Length / 2);
        int second = Clip.Channels - 1;
        for (int at = 0; at < target.Length; at += 2)
        {
            if (position >= Clip.Frames && !Wrap())
                return;
            int here = (int)position, next = here + 1 < Clip.Frames ? here + 1 : isLooping ? 0 : here;
            float part = (float)(position - here);
            here *= Clip.Channels;
            next *= Clip.Channels;
            float left = (samples[here] + (samples[next] - samples[here]) * part) / 32768;
            float right = second == 0 ? left : (samples[here + second] + (samples[next + second] - samples[here + second]) * part) / 32768;
            if (lowPass < 1)
                (left, right) = (lowLeft += (left - lowLeft) * lowPass, lowRight += (right - lowRight) * lowPass);
            if (highPass > 0)
                (left, right) = (left - (highLeft += (left - highLeft) * highPass), right - (highRight += (right - highRight) * highPass));
            if (fadeLeft > 0)
                volume += (wantedVolume - volume) / fadeLeft--;
            else if (IsEnding)
            {
                IsPlaying = false;
                return;
            }
            target[at] += left * volume * level;
            target[at + 1] += right * volume * level;
            level += levelStep;
            position += step;
        }
    }

    internal void Skip(int frames)
    {
        fadeLeft = Math.Max(0, fadeLeft - frames);
        if (fadeLeft == 0)
            volume = wantedVolume;
        position += (double)step * frames;
        if (IsEnding && fadeLeft == 0)
            IsPlaying = false;
        else if (position >= Clip.Frames)
            Wrap();
    }

    private bool Wrap()
    {
        if (!isLooping)
            return IsPlaying = false;
        Loops += (int)(position / Clip.Frames);
        position %= Clip.Frames;
        return true;
    }
}
