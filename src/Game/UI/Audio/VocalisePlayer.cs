namespace Tolvane.Audio;

/// <summary>How a character speaks: higher or lower in half tones, how loud, and what is cut off above and below, in hertz (0: nothing).</summary>
public struct VoiceConfig(float pitchOffset, float volume, float lowPassCutoff, float highPassCutoff)
{
    public float pitchOffset = pitchOffset, volume = volume, lowPassCutoff = lowPassCutoff, highPassCutoff = highPassCutoff;

    public static VoiceConfig Default => new(0, 1, 0, 0);
}

/// <summary>Gives text that types itself a voice.</summary>
public static class VocalisePlayer
{
    private const string HookType = "Tolvane.Audio.VocalisePlayerExt";

    public static void Reset(VoiceConfig voiceConfig) => Hook.Named(HookType).Call(voiceConfig);

    public static void OnCharacterPrinted(char character) => Hook.Named(HookType).Call(character);

    public static void Stop() => Hook.Named(HookType).Call();
}
