using Lantern;
using Tolvane.UI;

namespace Tolvane.Audio;

/// <summary>Holds the audio controllers, which the logic module creates as soon as the sounds are loaded.</summary>
public class AudioSubView : MetaSubView
{
    private const string HookType = "Tolvane.Audio.AudioSubViewController";

    public AudioListener? defaultAudioListener;

    /// <summary>Sounds from additional packs; only some logic modules provide any.</summary>
    [RuntimeOnly] public TolAssetPrefab[] bundleSoundGroupPrefabs = [];

    public AudioController[]? Controllers { get; set; }

    public AudioListener? CurrentAudioListener { get; set; }

    public override void OnViewAwake(MetaView metaView)
    {
        base.OnViewAwake(metaView);
        defaultAudioListener ??= Scenes.FindByTag("AudioController").FirstOrDefault()?.GetComponent<AudioListener>();
        // Start the music together with the splash screen, long before the controllers exist.
        string[] songs = MusicController.GardenSongs;
        if (Preferences.GetInt(MusicController.Setting, 1) != 0
            && Sounds.FindPlaylist(MusicController.PlaylistName) is { Current: null } playlist)
            playlist.Play(songs[Random.Shared.Next(songs.Length)], 1);
    }

    public override bool IsReadyToInit() => base.IsReadyToInit() && Sounds.IsReady && (HotfixSubManager.instance?.IsInit() ?? false);

    public override void OnInitialize()
    {
        base.OnInitialize();
        Hook.Named(HookType).Call(this);
    }

    /// <summary>
    /// Removes the controllers. After a restart of the game, the logic module creates new ones; the loaded sounds are kept.
    /// </summary>
    public override void OnViewDestroy()
    {
        base.OnViewDestroy();
        foreach (AudioController controller in Controllers ?? [])
        {
            controller.UnregisterReceiver();
            controller.OnUnload();
        }
        Controllers = null;
    }

    /// <summary>Returns the controller of this type. Uses a plain loop, which allocates nothing, since each footstep calls this.</summary>
    public T? GetController<T>() where T : AudioController
    {
        foreach (AudioController controller in Controllers ?? [])
            if (controller is T found)
                return found;
        return null;
    }
}
