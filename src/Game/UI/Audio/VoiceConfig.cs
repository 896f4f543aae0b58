namespace Tolvane.Audio;

/// <summary>
/// How a character speaks: higher or lower in half tones, how loud, and what is cut off above and below, in hertz (0: nothing).
/// </summary>
public struct VoiceConfig(float pitchOffset, float volume, float lowPassCutoff, float highPassCutoff)
{
    public float pitchOffset = pitchOffset, volume = volume, lowPassCutoff = lowPassCutoff, highPassCutoff = highPassCutoff;

    public static VoiceConfig Default => new(0, 1, 0, 0);
}
