namespace Lantern;

/// <summary>What can be switched off on its own.</summary>
public enum SoundKind { Effect, Music }

/// <summary>
/// Recordings that answer to one name. Each time another of them is heard, a little higher or lower, so that repeats don't tire.
/// </summary>
public sealed class SoundGroup(string name, SoundClip[] clips)
{
    public string Name { get; } = name;

    public IReadOnlyList<SoundClip> Clips { get; } = clips;

    public float Volume { get; init; } = 1;

    /// <summary>How far the pitch may stray, as a part of it: 0.05 is about a semitone up or down.</summary>
    public float PitchSpread { get; init; }

    /// <summary>How many may be heard at once; one more ends the oldest.</summary>
    public int VoiceLimit { get; init; } = 4;

    /// <summary>Seconds that must lie between two starts: what comes sooner is left out.</summary>
    public float ShortestPause { get; init; } = 0.03f;

    /// <summary>How much it tells as the answer to a touch; 0 for what sounds on its own.</summary>
    public int Rank { get; init; }

    internal double LastStart = double.NegativeInfinity;
    private int last = -1;

    /// <summary>Any but the one before.</summary>
    internal SoundClip NextClip()
    {
        if (clips.Length > 1)
            last = (last + Random.Shared.Next(1, last < 0 ? clips.Length + 1 : clips.Length)) % clips.Length;
        else
            last = 0;
        return clips[last];
    }
}
