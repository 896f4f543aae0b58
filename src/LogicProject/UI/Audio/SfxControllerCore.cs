/*
 * Passes sound effects on to Sounds by group name, and mutes or unmutes them as a kind. With
 * nothing stored, the setting reads as on.
 */
using Lantern;

namespace Tolvane.Audio;

/// <summary>Plays sound effects, and stores the player's setting for them.</summary>
public static class SfxControllerCore
{
    public static void OnPlaySound(SfxController controller, string groupName, float fadeTime) => Sounds.Play(groupName, fadeTime);

    public static void OnStopSound(SfxController controller, string groupName, float fadeTime) => Sounds.Stop(groupName, fadeTime);

    public static bool GetIsUnmute(SfxController controller) => Preferences.GetInt(SfxController.Setting, 1) != 0;

    public static void SetIsUnmute(SfxController controller, bool isUnmute, bool isSetPrefs)
    {
        Sounds.SetMuted(SoundKind.Effect, !isUnmute);
        // False changes the sound now and leaves the stored setting alone.
        if (isSetPrefs)
            Preferences.SetInt(SfxController.Setting, isUnmute ? 1 : 0);
    }
}
