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

    private static readonly float[] buffer = new float[Mixer.Rate / 5];
    private static Mixer? mixer;

    private readonly SDL_AudioStream* stream;

    private SoundCard(SDL_AudioStream* stream) => this.stream = stream;

    /// <summary>Opens the sound output; returns null if the computer has none or another program occupies it.</summary>
    internal static SoundCard? Open(Mixer source)
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return null;
        mixer = source;
        var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        SDL_AudioStream* stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, &Fill, 0);
        if (stream != null && SDL_ResumeAudioStreamDevice(stream))
            return new SoundCard(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        return null;
    }

    /// <summary>
    /// Runs an action that stops all threads for a moment, such as a garbage collection, without a gap in the sound. Meanwhile SDL plays
    /// what was mixed in advance: calling <see cref="Fill"/> would stop its thread, too.
    /// </summary>
    internal void PlayThrough(Action pause)
    {
        SDL_LockAudioStream(stream);
        Fill(stream, AheadSize);
        SDL_SetAudioStreamGetCallback(stream, null, 0);
        SDL_UnlockAudioStream(stream);
        try { pause(); }
        finally { SDL_SetAudioStreamGetCallback(stream, &Fill, 0); }
    }

    public void Dispose()
    {
        SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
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
