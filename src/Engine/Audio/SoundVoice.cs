namespace Lantern;

/// <summary>A sound that is being played. Stays harmless when the sound has ended and its place was given to another.</summary>
public readonly record struct SoundVoice(int Place, int Number)
{
    public static SoundVoice None => default;
}

/// <summary>How a single voice differs from its recording.</summary>
public readonly record struct VoiceSound(float Volume = 1, float Pitch = 1)
{
    /// <summary>Takes away what lies above, in hertz; 0 takes nothing.</summary>
    public float LowPass { get; init; }

    /// <summary>Takes away what lies below, in hertz; 0 takes nothing.</summary>
    public float HighPass { get; init; }
}
