using Lantern;

namespace Tolvane.Audio;

/// <summary>Plays a sound when an animation or a control triggers it.</summary>
public class PlaySoundVFX : Component
{
    public string SFX = "";

    public void Trigger() => AudioTrigger.PlaySound(SFX);
}
