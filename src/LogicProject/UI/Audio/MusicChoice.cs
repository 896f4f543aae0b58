using Lantern;

namespace Tolvane.Audio;

/// <summary>Chooses the music: in the garden by the time of day, in other places a calm song. No song is played twice in a row.</summary>
internal static class MusicChoice
{
    private const string Garden = "GardenGameView", Yard = "YardGameView", House = "HouseGameView", Mirror = "AvatarGameView",
        Greenhouse = "CoreGameView",
        EventGarden = "LTEGardenGameView";

    /// <summary>Seconds of silence between two songs.</summary>
    private const float PauseSec = 30;

    private static readonly string[] indoors = ["lounge"];

    private static string place = Garden;
    private static string[] fitting = [];
    private static string next = "";
    private static double nextAt;

    /// <summary>The places for which music is chosen. Each is also the name of the event that is sent when the player goes there.</summary>
    internal static string[] Places { get; } = [Garden, Yard, House, Mirror, Greenhouse, EventGarden];

    internal static void GoTo(string newPlace) => place = newPlace;

    internal static void Begin(Playlist playlist)
    {
        (place, fitting, next) = (Garden, [], "");
        Follow(playlist);
    }

    /// <summary>
    /// Changes the song when the player goes to another place or the evening begins. If the current song fits there as well, it continues.
    /// </summary>
    internal static void Follow(Playlist playlist)
    {
        string[] songs = place is House or Mirror or Greenhouse ? indoors : MusicController.GardenSongs;
        if (songs != fitting)
        {
            (fitting, next) = (songs, "");
            if (!songs.Contains(playlist.Current))
                playlist.Play(songs[Random.Shared.Next(songs.Length)], 3);
        }
        else if (next != "" && Clock.UnscaledTime >= nextAt)
        {
            playlist.Play(next, fade: 0);
            next = "";
        }
    }

    internal static void Rest(Playlist playlist, string lastSong)
    {
        (next, nextAt) = (After(playlist, lastSong), Clock.UnscaledTime + PauseSec);
        playlist.Stop();
    }

    /// <summary>
    /// Chooses the song after this one. If no other song fits the place, plays any other one, so that the same song isn't repeated.
    /// </summary>
    private static string After(Playlist playlist, string song)
    {
        string[] others = [.. fitting.Where(s => s != song)];
        if (others.Length == 0)
            others = [.. playlist.Songs.Select(static s => s.Name).Where(s => s != song)];
        return others[Random.Shared.Next(others.Length)];
    }
}
