/*
 * Passes the callbacks of a music controller on to MusicChoice and ignores other kinds of
 * controller. Initialization subscribes the controller to the places and begins the playlist.
 * After that, received events change the place, and the regular update lets MusicChoice follow the
 * playlist.
 */
using Lantern;

namespace Tolvane.Audio;

/// <summary>Connects the music controller to its playlist, and changes the music when the player goes to another place.</summary>
public static class AudioControllerManager
{
    public static void OnInitialized(AudioController controller)
    {
        if (controller is not MusicController music || Sounds.FindPlaylist(MusicController.PlaylistName) is not { } playlist)
            return;
        foreach (string place in MusicChoice.Places)
            music.AddCustomEventToSubscribe(place);
        music.RegisterPlaylistController(playlist);
        MusicChoice.Begin(playlist);
    }

    public static void OnUnload(AudioController controller)
    {
        // The playlist is looked up again because no reference to it is kept here.
        if (controller is MusicController music && Sounds.FindPlaylist(MusicController.PlaylistName) is { } playlist)
            music.UnregisterPlaylistController(playlist);
    }

    public static void OnUpdateFourFPS(this AudioController controller, float deltaTime)
    {
        if (controller is MusicController && Sounds.FindPlaylist(MusicController.PlaylistName) is { } playlist)
            MusicChoice.Follow(playlist);
    }

    public static void ReceiveEvent(AudioController controller, string customEventName)
    {
        // The subscribed event names are the names in MusicChoice.Places, so the name is passed on
        // as the place.
        if (controller is MusicController)
            MusicChoice.GoTo(customEventName);
    }
}
