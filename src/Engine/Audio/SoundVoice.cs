namespace Lantern;

/// <summary>
/// The handle of a sound that is being played. It may still be used after the sound has ended: the number tells whether the mixer has
/// reused its slot.
/// </summary>
public readonly record struct SoundVoice(int Place, int Number)
{
    public static SoundVoice None => default;
}

/// <summary>The volume, pitch and filters of a single voice.</summary>
public readonly record struct VoiceSound(float Volume = 1, float Pitch = 1)
{
    /// <summary>The cutoff frequency of the low-pass filter, in hertz; 0 for no filter.</summary>
    public float LowPass { get; init; }

    /// <summary>The cutoff frequency of the high-pass filter, in hertz; 0 for no filter.</summary>
    public float HighPass { get; init; }
}
