using Lantern;

namespace Tolvane.Audio;

/// <summary>The music: one playlist, whose songs the logic module chooses.</summary>
public class MusicController : AudioController
{
    public const string PlaylistName = "Music", Setting = "IsMusicOn";

    private const string HookType = "Tolvane.Audio.MusicControllerCore";

    private static readonly string[] day = ["garden_day", "garden_breeze", "garden_rain"],
        evening = ["garden_evening", "garden_breeze", "garden_rain"];

    /// <summary>
    /// The songs for the garden at this hour. The array only changes with the time of day, so callers can compare the reference.
    /// </summary>
    public static string[] GardenSongs => DateTime.Now.Hour is >= 7 and < 19 ? day : evening;

    /// <summary>How often each song has been repeated; set by the logic module.</summary>
    public Dictionary<string, int> loopTimes { get; } = [];

    public bool GetIsUnmute() => Hook.Named(HookType).Ask(true, this);

    public void SetIsUnmute(bool isUnmute, bool isSetPrefs = true) => Hook.Named(HookType).Call(this, isUnmute, isSetPrefs);

    public void RegisterPlaylistController(Playlist playlist)
    {
        UnregisterPlaylistController(playlist);
        playlist.SongEnded.AddListener(OnSongEnded);
        playlist.SongLooped.AddListener(OnSongLooped);
    }

    public void UnregisterPlaylistController(Playlist playlist)
    {
        playlist.SongEnded.RemoveListener(OnSongEnded);
        playlist.SongLooped.RemoveListener(OnSongLooped);
    }

    public void OnSongEnded(string songName) => Hook.Named(HookType).Call(this, songName);

    public void OnSongLooped(string songName) => Hook.Named(HookType).Call(this, songName);

    public override void OnInitialized()
    {
        base.OnInitialized();
        Sounds.FindPlaylist(PlaylistName)?.Start();
        SetIsUnmute(GetIsUnmute());
    }
}
