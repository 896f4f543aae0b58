namespace Lantern;

/// <summary>
/// The handle of a sound that is being played: its slot in the mixer, and a number that no other sound has. The handle may still be used
/// after the sound has ended, since the number shows whether the slot has been reused.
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
