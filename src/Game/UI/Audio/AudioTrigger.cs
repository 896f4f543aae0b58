using Lantern;

namespace Tolvane.Audio;

/// <summary>Plays sounds for animations and for whoever has no controller at hand. Before the sounds are ready nothing happens.</summary>
public class AudioTrigger : Component
{
    public static SfxController? GetSfxController() =>
        MetaManager.MetaView?.GetSubView<AudioSubView>() is { IsInitialized: true } view ? view.GetController<SfxController>() : null;

    public static void PlaySound(string groupName, float fadeTime = 0) => GetSfxController()?.PlaySound(groupName, fadeTime);

    public static void StopSound(string groupName, float fadeTime = 0) => GetSfxController()?.StopSound(groupName, fadeTime);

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
