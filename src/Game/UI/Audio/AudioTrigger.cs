using Lantern;

namespace Tolvane.Audio;

/// <summary>
/// Plays and stops sound effects by name. Animations call <see cref="DoPlay"/> and <see cref="DoStop"/>; code calls the static methods.
/// </summary>
public class AudioTrigger : Component
{
    public static SfxController? GetSfxController() =>
        MetaManager.MetaView?.GetSubView<AudioSubView>() is { IsInitialized: true } view ? view.GetController<SfxController>() : null;

    public static void PlaySound(string groupName, float fadeTime = 0)
    {
        if (GetSfxController() is { } controller)
            controller.PlaySound(groupName, fadeTime);
        else
            PlayBeforeRules(groupName, fadeTime);
    }

    public static void StopSound(string groupName, float fadeTime = 0) => GetSfxController()?.StopSound(groupName, fadeTime);

    /// <summary>Plays a sound when the audio controllers don't exist yet, for example while a new player is asked for their age.</summary>
    private static void PlayBeforeRules(string groupName, float fadeTime)
    {
        if (Preferences.GetInt(SfxController.Setting, 1) != 0)
            Sounds.Play(groupName, fadeTime);
    }

    public void DoPlay(string groupName)
    {
        if (Enabled)
            PlaySound(groupName);
    }

    public void DoStop(string groupName)
    {
        if (Enabled)
            StopSound(groupName);
    }
}
