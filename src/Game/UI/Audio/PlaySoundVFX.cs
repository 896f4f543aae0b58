using Lantern;

namespace Tolvane.Audio;

/// <summary>Plays one sound when an animation or a control says so.</summary>
public class PlaySoundVFX : Component
{
    public string SFX = "";

    public void Trigger() => AudioTrigger.PlaySound(SFX);
}
