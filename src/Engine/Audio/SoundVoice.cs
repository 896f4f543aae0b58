namespace Lantern;

/// <summary>
/// The handle of a sound that is being played. It may still be used after the sound has ended: the number tells whether the mixer has
/// reused its slot.
/// </summary>
public readonly record struct SoundVoice(int Place, int Number)
{
    public static SoundVoice None => default;
}

/// <summary>How a single voice differs from its clip.</summary>
public readonly record struct VoiceSound(float Volume = 1, float Pitch = 1)
{
    /// <summary>Removes the frequencies above this one, in hertz; 0 removes none.</summary>
    public float LowPass { get; init; }

    /// <summary>Removes the frequencies below this one, in hertz; 0 removes none.</summary>
    public float HighPass { get; init; }
}
