namespace Lantern;

/// <summary>A list of songs, of which one plays at a time.</summary>
public sealed class Playlist
{
    private readonly Mixer mixer;
    private readonly float volume;
    private SoundVoice voice;
    private int loops;

    internal Playlist(string name, SoundClip[] songs, float volume, Mixer mixer)
    {
        (Name, Songs, this.volume, this.mixer) = (name, songs, volume, mixer);
    }

    public string Name { get; }

    public IReadOnlyList<SoundClip> Songs { get; }

    /// <summary>The name of the song that plays; null if none does.</summary>
    public string? Current { get; private set; }

    /// <summary>Whether a song is repeated at its end. Otherwise the next song follows.</summary>
    public bool RepeatsSong { get; set; }

    /// <summary>
    /// Raised with the name of a song that has ended. A listener may play another one or stop the playlist; otherwise the next song
    /// follows.
    /// </summary>
    public Signal<string> SongEnded { get; } = new();

    /// <summary>Raised with the name of a repeated song each time it starts again.</summary>
    public Signal<string> SongLooped { get; } = new();

    /// <summary>Starts with the first song, unless one is playing.</summary>
    public void Start()
    {
        if (Current == null && Songs.Count > 0)
            Play(Songs[0].Name, 1);
    }

    /// <summary>Crossfades to a song within the given seconds. Returns false if the playlist has no song of that name.</summary>
    public bool Play(string song, float fade = 2)
    {
        if (song == Current && mixer.IsPlaying(voice))
            return true;
        foreach (SoundClip clip in Songs)
        {
            if (clip.Name != song)
                continue;
            mixer.Stop(voice, fade);
            Sounds.Prepare(clip);
            voice = mixer.Play(clip, null, SoundKind.Music, new VoiceSound(volume), fade, RepeatsSong);
            (Current, loops) = (song, 0);
            return true;
        }
        Log.Error($"[Sounds] The playlist \"{Name}\" has no song \"{song}\".");
        return false;
    }

    public void Stop(float fade = 1)
    {
        mixer.Stop(voice, fade);
        (voice, Current) = (SoundVoice.None, null);
    }

    /// <summary>
    /// Called each frame. Raises the events for a song that has ended or started again, and plays the next song after one that has ended.
    /// </summary>
    internal void Follow()
    {
        UnloadUnheard();
        if (Current is not { } song)
            return;
        if (!mixer.IsPlaying(voice))
        {
            SongEnded.Invoke(song);
            if (Current != song || mixer.IsPlaying(voice))
                return;
            int at = 0;
            while (Songs[at].Name != song)
                at++;
            Current = null;
            Play(Songs[(at + 1) % Songs.Count].Name, 0);
        }
        else if (mixer.LoopsOf(voice) is var now && now > loops)
        {
            loops = now;
            SongLooped.Invoke(song);
        }
    }

    /// <summary>Unloads songs that aren't playing, since the songs need as much memory as all other sounds together.</summary>
    private void UnloadUnheard()
    {
        for (int i = 0; i < Songs.Count; i++)
            if (Songs[i] is { Samples: not null } song && !mixer.IsPlaying(song))
                song.Unload();
    }
}
