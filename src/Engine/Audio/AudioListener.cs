namespace Lantern;

/// <summary>While this component is active, its <see cref="Volume"/> applies to all sounds of the game.</summary>
public sealed class AudioListener : Component
{
    private static readonly List<AudioListener> active = [];

    [Configured] private float volume = 1;

    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            Listen();
        }
    }

    protected internal override void Activated()
    {
        active.Add(this);
        Listen();
    }

    protected internal override void Deactivated()
    {
        active.Remove(this);
        Listen();
    }

    /// <summary>Applies the volume of the listener that was activated last.</summary>
    private static void Listen() => Sounds.SetMasterVolume(active.Count > 0 ? active[^1].volume : 1);
}
