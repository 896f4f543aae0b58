/*
 * Registers the default listener, initializes the controllers and then starts the routine that
 * updates them, so none is updated before it is initialized. The view holds the current listener.
 * Removing that one makes the default current again.
 */
using System.Collections;
using Lantern;

namespace Tolvane.Audio;

/// <summary>Creates the controllers for sound effects and music, and updates them.</summary>
public static class AudioSubViewController
{
    public static void OnInitialize(AudioSubView view)
    {
        if (view.defaultAudioListener != null)
            view.RegisterAudioListener(view.defaultAudioListener);
        view.Controllers = [new SfxController(), new MusicController()];
        foreach (AudioController controller in view.Controllers)
            controller.Initialize();
        view.StartRoutine(Run(view.Controllers));
    }

    /// <summary>Adds a listener and deactivates all others: only the one that was registered last is active.</summary>
    public static void RegisterAudioListener(this AudioSubView view, AudioListener listener)
    {
        // Disabling comes first, so registering the current listener again leaves it enabled.
        if (view.CurrentAudioListener.IsAlive())
            view.CurrentAudioListener.Enabled = false;
        view.CurrentAudioListener = listener;
        listener.Enabled = true;
    }

    public static void UnregisterAudioListener(this AudioSubView view, AudioListener listener)
    {
        // A listener that was already replaced must not displace its successor.
        if (view.CurrentAudioListener != listener)
            return;
        view.CurrentAudioListener = view.defaultAudioListener;
        if (view.defaultAudioListener.IsAlive())
            view.defaultAudioListener.Enabled = true;
    }

    private static IEnumerator Run(AudioController[] controllers)
    {
        float since = 0;
        while (true)
        {
            since += Clock.UnscaledDelta;
            // Controllers get the time really elapsed, not a fixed 0.25. With frames of 0.1
            // seconds, they are updated on the third frame with about 0.3, and the excess isn't
            // carried over.
            if (since >= 0.25f)
            {
                foreach (AudioController controller in controllers)
                    controller.OnUpdateFourFPS(since);
                since = 0;
            }
            yield return null;
        }
    }
}
