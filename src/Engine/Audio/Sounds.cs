namespace Lantern;

/// <summary>
/// Plays all sounds and music. Without a sound card, or while the window is minimized, nothing is heard, but voices still start and end at
/// the usual time.
/// </summary>
public static class Sounds
{
    private static readonly Mixer mixer = new();
    private static readonly HashSet<string> missing = [];
    private static readonly bool[] muted = new bool[2];
    private static SoundList? list, loading;
    private static SoundCard? card;
    private static volatile bool isLoaded;

    /// <summary>
    /// Sounds that start within this many seconds of each other, or in successive frames, count as responses to the same touch.
    /// </summary>
    private const double OneTouchSec = 0.05;

    /// <summary>
    /// How many seconds all sound is off before the sound output is closed. An open one keeps computers awake, even if it is silent. Not
    /// shorter: if the player has moved the game to another output in the system's mixer, closing it may undo that.
    /// </summary>
    private const double SilentSec = 60;

    /// <summary>When sound was last on.</summary>
    private static double heardAt;

    /// <summary>The sound that responded to the last touch, and when it started.</summary>
    private static (SoundGroup? Group, SoundVoice Voice, double At) answer;

    /// <summary>Whether the list of sounds is read and, if there is a sound card, all clips are loaded.</summary>
    public static bool IsReady => list != null && (card == null || isLoaded);

    /// <summary>Whether there is a sound card; without one nothing can be heard.</summary>
    public static bool HasCard => card != null;

    /// <summary>Reads the list of sounds from the folder that contains them.</summary>
    public static void Open(string folder)
    {
        list = new SoundList(folder, mixer);
        LoadIfHeard();
    }

    public static SoundVoice Play(string group, float fade = 0) => Play(group, new VoiceSound(1, 1), fade);

    /// <summary>
    /// Plays a group's next clip. Nothing is played, and <see cref="SoundVoice.None"/> returned, if the group was played only a moment ago,
    /// or if another sound of at least the same priority already responds to the same touch.
    /// </summary>
    public static SoundVoice Play(string group, in VoiceSound sound, float fade = 0)
    {
        if (Find(group) is not { } found || Clock.UnscaledTime - found.LastStart < found.ShortestPause || !TryTakeTouch(found))
            return SoundVoice.None;
        found.LastStart = Clock.UnscaledTime;
        float pitch = sound.Pitch * (1 + (Random.Shared.NextSingle() * 2 - 1) * found.PitchSpread);
        SoundClip clip = found.NextClip();
        Prepare(clip);
        SoundVoice voice = mixer.Play(clip, found, SoundKind.Effect, sound with { Volume = sound.Volume * found.Volume, Pitch = pitch },
            fade);
        if (found.TouchPriority > 0)
            answer = (found, voice, Clock.UnscaledTime);
        return voice;
    }

    /// <summary>
    /// Returns whether the group may be played now. Only one sound responds to a touch: if another one already does, the group is played
    /// only if it has a higher priority, and the other sound is stopped.
    /// </summary>
    private static bool TryTakeTouch(SoundGroup group)
    {
        if (group.TouchPriority == 0 || answer.Group is not { } other || other == group
            || Clock.UnscaledTime - Clock.UnscaledDelta - answer.At >= OneTouchSec)
            return true;
        if (group.TouchPriority <= other.TouchPriority)
            return false;
        mixer.Stop(answer.Voice, 0);
        return true;
    }

    public static void Stop(SoundVoice voice, float fade = 0) => mixer.Stop(voice, fade);

    /// <summary>Ends all voices of a group.</summary>
    public static void Stop(string group, float fade = 0)
    {
        if (Find(group) is { } found)
            mixer.Stop(found, fade);
    }

    public static bool IsPlaying(SoundVoice voice) => mixer.IsPlaying(voice);

    public static int CountVoices(string group) => Find(group) is { } found ? mixer.CountOf(found) : 0;

    public static bool HasGroup(string group) => list?.Groups.ContainsKey(group) ?? false;

    public static Playlist? FindPlaylist(string name) => list?.Playlists.GetValueOrDefault(name);

    public static bool IsMuted(SoundKind kind) => muted[(int)kind];

    public static void SetMuted(SoundKind kind, bool isMuted)
    {
        muted[(int)kind] = isMuted;
        mixer.SetLevel(kind, isMuted ? 0 : 1);
    }

    /// <summary>Mutes or unmutes all sound. Called when the window is minimized or restored.</summary>
    internal static void SetHeard(bool isHeard) => mixer.IsHeard = isHeard;

    internal static void SetMasterVolume(float volume) => mixer.MasterVolume = volume;

    /// <summary>Opens the sound card. If there is none, the game runs without sound.</summary>
    internal static void Start()
    {
        card = SoundCard.Open(mixer);
        if (card == null)
            Log.Info("No sound card: the game is silent.");
        else
            LoadIfHeard();
    }

    internal static void Close()
    {
        card?.Dispose();
        card = null;
    }

    /// <summary>Runs an action that stops all threads for a moment, such as a garbage collection, without a gap in the sound.</summary>
    internal static void PlayThrough(Action pause)
    {
        if (card != null)
            card.PlayThrough(pause);
        else
            pause();
    }

    /// <summary>Updates the sounds and playlists. Called once a frame, on the game's thread.</summary>
    public static void Follow()
    {
        if (mixer.IsHeard && muted.Contains(false))
            heardAt = Clock.UnscaledTime;
        card?.Use(Clock.UnscaledTime < heardAt + SilentSec);
        if (card is not { IsOpen: true })
            mixer.Skip(Clock.UnscaledDelta);
        if (list == null)
            return;
        foreach (Playlist playlist in list.Playlists.Values)
            playlist.Follow();
    }

    internal static void Prepare(SoundClip clip)
    {
        if (card != null && clip.Samples == null)
            clip.LoadInBackground();
    }

    /// <summary>
    /// Loads all clips in the background once the sound list is read and the sound card is open. Called after each of these two steps,
    /// since either may be the last.
    /// </summary>
    private static void LoadIfHeard()
    {
        lock (mixer)
        {
            if (card == null || list == null || list == loading)
                return;
            loading = list;
        }
        Task.Run(() => LoadAll(loading));
    }

    private static void LoadAll(SoundList sounds)
    {
        foreach (SoundGroup group in sounds.Groups.Values)
            foreach (SoundClip clip in group.Clips)
                clip.Load();
        isLoaded = true;
    }

    private static SoundGroup? Find(string group)
    {
        if (list == null || string.IsNullOrEmpty(group))
            return null;
        if (list.Groups.TryGetValue(group, out SoundGroup? found))
            return found;
        if (missing.Add(group))
            Log.Error($"[Sounds] There is no sound \"{group}\".");
        return null;
    }
}
