using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Lantern;

/// <summary>The computer's sound output, which fetches samples from the mixer in a thread of its own.</summary>
internal sealed unsafe class SoundCard : IDisposable
{
    /// <summary>How much sound <see cref="PlayThrough"/> hands over in advance, in bytes: 0.4 seconds in stereo.</summary>
    private const int AheadSize = Mixer.Rate * 2 / 5 * 2 * sizeof(float);

    /// <summary>How long to wait after a failed attempt to open the output, in milliseconds.</summary>
    private const int RetryMs = 5000;

    /// <summary>How long the start of the game waits for the output to open on Linux, in milliseconds.</summary>
    private const int LongestOpenMs = 2000;

    /// <summary>How long the program's end waits for the output to close, in milliseconds.</summary>
    private const int LongestCloseMs = 2000;

    private static readonly float[] buffer = new float[Mixer.Rate / 5];
    private static Mixer? mixer;

    private SDL_AudioStream* stream;
    private long retryAt;

    /// <summary>Opens or closes the stream in the background, since a sound service that hangs would otherwise stop the window.</summary>
    private Task change = Task.CompletedTask;

    /// <summary>Whether the output fetches samples from the mixer.</summary>
    internal bool IsOpen => change.IsCompleted && stream != null;

    /// <summary>
    /// Opens the sound output; returns null if the computer has none or another program occupies it. If a sound service on Linux hangs, the
    /// game starts without sound, and the output opens once the service answers.
    /// </summary>
    internal static SoundCard? Open(Mixer source)
    {
        mixer = source;
        var card = new SoundCard();
        if (OperatingSystem.IsLinux())
        {
            // In a thread of its own, since those of the thread pool are busy loading the game.
            card.change = Task.Factory.StartNew(card.OpenStream, default, TaskCreationOptions.LongRunning, TaskScheduler.Default);
            if (!card.change.Wait(LongestOpenMs))
                return card;
        }
        else
            card.OpenStream();
        if (card.stream != null)
            return card;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        return null;
    }

    /// <summary>
    /// Opens or closes the output in the background, if necessary. Called each frame, so that a failed attempt is repeated.
    /// </summary>
    internal void Use(bool isUsed)
    {
        if (change.IsCompleted && isUsed != (stream != null) && Environment.TickCount64 >= retryAt)
            change = Task.Run(isUsed ? OpenStream : CloseStream);
    }

    /// <summary>
    /// Runs an action that stops all threads for a moment, such as a garbage collection, without a gap in the sound. Meanwhile SDL plays
    /// what was mixed in advance: calling <see cref="Fill"/> would stop its thread, too.
    /// </summary>
    internal void PlayThrough(Action pause)
    {
        if (!IsOpen)
        {
            pause();
            return;
        }
        SDL_LockAudioStream(stream);
        Fill(stream, AheadSize);
        SDL_SetAudioStreamGetCallback(stream, null, 0);
        SDL_UnlockAudioStream(stream);
        try { pause(); }
        finally { SDL_SetAudioStreamGetCallback(stream, &Fill, 0); }
    }

    /// <summary>Closes the output. If the sound service hangs, that is left to the system, since the program has to end.</summary>
    public void Dispose()
    {
        if (change.ContinueWith(_ => CloseStream(), TaskScheduler.Default).Wait(LongestCloseMs))
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    private void OpenStream()
    {
        if (SDL_WasInit(SDL_InitFlags.SDL_INIT_AUDIO) == 0 && !SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            // The player may have set SDL_AUDIO_DRIVER for all programs, to a driver that no longer works.
            SDL_SetHintWithPriority(SDL_HINT_AUDIO_DRIVER, (string?)null, SDL_HintPriority.SDL_HINT_OVERRIDE);
            SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
        var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, &Fill, 0);
        if (stream != null && !SDL_ResumeAudioStreamDevice(stream))
            CloseStream();
        retryAt = stream == null ? Environment.TickCount64 + RetryMs : 0;
        // If the sound service has ended and started again, only a new start of SDL's audio part finds it.
        if (stream == null && OperatingSystem.IsLinux())
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    private void CloseStream()
    {
        SDL_DestroyAudioStream(stream);
        stream = null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint user, SDL_AudioStream* stream, int more, int total) => Fill(stream, more);

    private static void Fill(SDL_AudioStream* stream, int more)
    {
        while (more > 0)
        {
            int samples = Math.Min((more + 7) / 8 * 2, buffer.Length);
            mixer!.Mix(buffer.AsSpan(0, samples));
            fixed (float* data = buffer)
                SDL_PutAudioStreamData(stream, (nint)data, samples * sizeof(float));
            more -= samples * sizeof(float);
        }
    }
}
