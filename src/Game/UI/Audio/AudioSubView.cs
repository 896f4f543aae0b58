using Lantern;
using Tolvane.UI;

namespace Tolvane.Audio;

/// <summary>The sounds of the screen: holds the controllers, which the logic module sets up as soon as the recordings are there.</summary>
public class AudioSubView : MetaSubView
{
    private const string HookType = "Tolvane.Audio.AudioSubViewController";

    public AudioListener? defaultAudioListener;

    /// <summary>Sounds that rules bring in packs of their own.</summary>
    [RuntimeOnly] public TolAssetPrefab[] bundleSoundGroupPrefabs = [];

    public AudioController[]? Controllers { get; set; }

    public AudioListener? CurrentAudioListener { get; set; }

    public override void OnViewAwake(MetaView metaView)
    {
        base.OnViewAwake(metaView);
        defaultAudioListener ??= Scenes.FindByTag("AudioController").FirstOrDefault()?.GetComponent<AudioListener>();
        // The music comes with the title picture, long before the controllers' rules are there.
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

    /// <summary>The sounds outlive a restart, the controllers must not.</summary>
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

    /// <summary>Each footstep asks.</summary>
    public T? GetController<T>() where T : AudioController
    {
        foreach (AudioController controller in Controllers ?? [])
            if (controller is T found)
                return found;
        return null;
    }
}
