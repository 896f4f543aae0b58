/*
 * Applies the music mute to the sound system and, if asked, to the stored setting, where a missing
 * value counts as on. It also counts the loops of each song, and hands an ended song to
 * MusicChoice, which stops the playlist and picks what follows after a pause.
 */
using Lantern;

namespace Tolvane.Audio;

/// <summary>Stores the player's setting for music, and starts the next song when one has ended.</summary>
public static class MusicControllerCore
{
    public static bool GetIsUnmute(MusicController controller) => Preferences.GetInt(MusicController.Setting, 1) != 0;

    public static void SetIsUnmute(MusicController controller, bool isUnmute, bool isSetPrefs)
    {
        Sounds.SetMuted(SoundKind.Music, !isUnmute);
        // False mutes or unmutes for now and leaves the stored setting as it was.
        if (isSetPrefs)
            Preferences.SetInt(MusicController.Setting, isUnmute ? 1 : 0);
    }

    public static void OnSongEnded(MusicController controller, string songName)
    {
        controller.loopTimes.Remove(songName);
        if (Sounds.FindPlaylist(MusicController.PlaylistName) is { } playlist)
            MusicChoice.Rest(playlist, songName);
    }

    public static void OnSongLooped(MusicController controller, string songName) =>
        controller.loopTimes[songName] = controller.loopTimes.GetValueOrDefault(songName) + 1;
}
