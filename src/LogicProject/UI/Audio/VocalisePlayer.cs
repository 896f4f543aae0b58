using Lantern;

namespace Tolvane.Audio;

/// <summary>
/// Plays a short murmur for each letter while text is typed on the screen, so that the speaker seems to talk. The letter decides the pitch,
/// so the same word always sounds the same.
/// </summary>
public static class VocalisePlayer
{
    private const string Group = "voice";

    private static VoiceConfig voice = VoiceConfig.Default;

    public static void Reset(VoiceConfig voiceConfig) => voice = voiceConfig;

    public static void OnCharacterPrinted(char character)
    {
        if (!char.IsLetterOrDigit(character))
            return;
        float halfTones = voice.pitchOffset + char.ToLowerInvariant(character) % 7 - 3;
        Sounds.Play(Group, new VoiceSound(voice.volume, MathF.Pow(2, halfTones / 12))
        {
            LowPass = voice.lowPassCutoff,
            HighPass = voice.highPassCutoff
        });
    }

    public static void OnCharacterPrinted(string characters)
    {
        foreach (char character in characters)
            OnCharacterPrinted(character);
    }

    public static void Stop() => Sounds.Stop(Group, 0.05f);
}
