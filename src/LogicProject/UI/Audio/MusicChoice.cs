using Lantern;

namespace Tolvane.Audio;

/// <summary>Which song fits: the garden has one for the day and one for the evening, and indoors it is cosy.</summary>
internal static class MusicChoice
{
    private const string Garden = "GardenGameView", Yard = "YardGameView", House = "HouseGameView", Mirror = "AvatarGameView", Greenhouse = "CoreGameView",
        EventGarden = "LTEGardenGameView";

    /// <summary>After so many rounds another song is heard once, before it tires.</summary>
    private const int RoundsBeforeChange = 2;

    /// <summary>Between two songs the garden is heard alone.</summary>
    private const float PauseSec = 30;

    /// <summary>A song ends where it would begin anew.</summary>
    private const float EndSec = 0.3f;

    private static string place = Garden;
    private static string fitting = "", next = "";
    private static double nextAt;

    /// <summary>The events that tell where the player is.</summary>
    internal static string[] Places { get; } = [Garden, Yard, House, Mirror, Greenhouse, EventGarden];

    internal static void GoTo(string newPlace) => place = newPlace;

    internal static void Begin(Playlist playlist)
    {
        (place, fitting, next) = (Garden, "", "");
        Follow(playlist);
    }

    /// <summary>Goes over to another song when the player goes elsewhere or the evening comes.</summary>
    internal static void Follow(Playlist playlist)
    {
        string song = place is House or Mirror or Greenhouse ? "lounge" : DateTime.Now.Hour is >= 7 and < 19 ? "garden_day" : "garden_evening";
        if (song != fitting)
        {
            (fitting, next) = (song, "");
            playlist.Play(song, 3);
        }
        else if (next != "" && Clock.UnscaledTime >= nextAt)
        {
            playlist.Play(next, EndSec);
            next = "";
        }
    }

    internal static void OnSongLooped(MusicController controller, Playlist playlist, string song)
    {
        int rounds = controller.loopTimes[song] = controller.loopTimes.GetValueOrDefault(song) + 1;
        if (rounds < (song == fitting ? RoundsBeforeChange : 1))
            return;
        controller.loopTimes[song] = 0;
        (next, nextAt) = (song == fitting ? After(playlist, song) : fitting, Clock.UnscaledTime + PauseSec);
        playlist.Stop(EndSec);
    }

    private static string After(Playlist playlist, string song)
    {
        int at = 0;
        while (playlist.Songs[at].Name != song)
            at++;
        return playlist.Songs[(at + 1) % playlist.Songs.Count].Name;
    }
}
