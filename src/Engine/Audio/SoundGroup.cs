namespace Lantern;

/// <summary>The kinds of sound that can be muted separately.</summary>
public enum SoundKind { Effect, Music }

/// <summary>
/// A sound with one or more recordings. Each playback picks a recording at random and varies its pitch, so that repeats don't tire the
/// player.
/// </summary>
public sealed class SoundGroup(string name, SoundClip[] clips)
{
    public string Name { get; } = name;

    public IReadOnlyList<SoundClip> Clips { get; } = clips;

    public float Volume { get; init; } = 1;

    /// <summary>How far the pitch varies, as a fraction: 0.05 is about a semitone up or down.</summary>
    public float PitchSpread { get; init; }

    /// <summary>How many clips of the group may play at once. At the limit, a new clip stops the oldest one.</summary>
    public int VoiceLimit { get; init; } = 4;

    /// <summary>Minimum seconds between two starts. A sound that is requested sooner isn't played.</summary>
    public float ShortestPause { get; init; } = 0.03f;

    /// <summary>
    /// The group's priority: of the sounds that respond to the same touch, only the one with the highest priority is heard. 0 for sounds
    /// that don't respond to a touch.
    /// </summary>
    public int TouchPriority { get; init; }

    internal double LastStart = double.NegativeInfinity;
    private int last = -1;

    /// <summary>Returns a random clip, but not the one that was played last, unless it is the only one.</summary>
    internal SoundClip NextClip()
    {
        if (clips.Length > 1)
            last = (last + Random.Shared.Next(1, last < 0 ? clips.Length + 1 : clips.Length)) % clips.Length;
        else
            last = 0;
        return clips[last];
    }
}
