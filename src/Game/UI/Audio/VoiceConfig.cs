namespace Tolvane.Audio;

/// <summary>
/// The voice of a character: pitch offset in semitones, volume, and the cutoff frequencies of the filters in hertz (0 for no filter).
/// </summary>
public struct VoiceConfig(float pitchOffset, float volume, float lowPassCutoff, float highPassCutoff)
{
    public float pitchOffset = pitchOffset, volume = volume, lowPassCutoff = lowPassCutoff, highPassCutoff = highPassCutoff;

    public static VoiceConfig Default => new(0, 1, 0, 0);
}
