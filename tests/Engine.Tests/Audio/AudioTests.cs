/*
 * Checks sound groups, playlists, the mixer, sound events and the opening of the sound output. The
 * constructor writes short tones and a list of sounds to a temporary folder and opens it in the
 * static Sounds. Most tests then let time go by with Pass, which runs frames without a window,
 * while two start a whole GameHost with a chosen sound driver. Sounds outlives each test, so
 * several tests stop their music or wait for voices to end before they return.
 */
using System.Diagnostics;
using System.Net.Sockets;
using System.Numerics;
using Lantern;
using SDL;

namespace Merrowdale.Tests.Audio;

public class AudioTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("sound").FullName;

    public AudioTests()
    {
        // The lengths matter to the tests: a tap of 0.5 seconds is still sounding when the next
        // ones start 0.1 seconds later, and songs of one second make the number of loops equal to
        // the seconds passed.
        WriteTone("tap", 0.5f);
        WriteTone("day", 1);
        WriteTone("night", 1);
        File.WriteAllText(Path.Combine(folder, "sounds.txt"), """
            # what there is
            tap      volume=0.5 voices=2 pause=0.05
            click    clips=tap rank=1
            open     clips=tap rank=2
            prize    clips=tap rank=3
            playlist Music songs=day,night volume=0.8
            event    Evening
            """);
        Sounds.Open(folder);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_sound_group_keeps_its_minimum_interval_and_its_maximum_of_voices()
    {
        Pass(0.1f);
        SoundVoice first = Sounds.Play("tap");
        // No time has passed since the first tap, less than the pause of 0.05 seconds, so no voice
        // is given out.
        Assert.Equal(SoundVoice.None, Sounds.Play("tap"));
        Pass(0.1f);
        SoundVoice second = Sounds.Play("tap");
        Pass(0.1f);
        // The third tap exceeds voices=2, and the oldest voice has to give way. It is checked 0.22
        // seconds after its start, so its tone of 0.5 seconds can't have ended by itself.
        Sounds.Play("tap");
        Assert.Equal(2, Sounds.CountVoices("tap"));
        Pass(0.02f);
        Assert.False(Sounds.IsPlaying(first));
        Assert.True(Sounds.IsPlaying(second));

        Sounds.Stop("tap");
        Pass(0.02f);
        Assert.Equal(0, Sounds.CountVoices("tap"));
        // An unknown name is no error; it gives the same result as a sound that is held back.
        Assert.Equal(SoundVoice.None, Sounds.Play("nobody knows this"));
    }

    [Theory]
    [InlineData("click open prize")]
    [InlineData("prize click open")]
    [InlineData("open prize click")]
    public void Of_several_sounds_for_one_tap_only_the_most_important_is_played(string answers)
    {
        Pass(0.1f);
        // The three ranked sounds come in the same frame, and in any order the one with rank 3
        // must win. The tap has no rank in the list and sounds beside it.
        foreach (string answer in answers.Split(' '))
            Sounds.Play(answer);
        Sounds.Play("tap");
        Assert.Equal([0, 0, 1, 1], Heard());
        Pass(0.1f);
        // The competition is over after 0.1 seconds: the click is heard although the higher-ranked
        // prize still sounds.
        Sounds.Play("click");
        Assert.Equal([1, 0, 1, 1], Heard());
        // Outlasts the tone of 0.5 seconds, so no voice is left over for the next case.
        Pass(0.6f);

        static int[] Heard() => [.. new[] { "click", "open", "prize", "tap" }.Select(Sounds.CountVoices)];
    }

    [Fact]
    public void A_playlist_raises_events_when_a_song_loops_and_when_it_ends()
    {
        Playlist music = Sounds.FindPlaylist("Music")!;
        music.RepeatsSong = true;
        var heard = new List<string>();
        music.SongLooped.AddListener(song => heard.Add(song + " looped"));
        music.SongEnded.AddListener(song => heard.Add(song + " ended"));
        music.Start();
        // Two rounds of one second end within 2.05 seconds. A repeated song reports loops but no
        // end.
        Pass(2.05f);
        Assert.Equal(["day looped", "day looped"], heard);

        heard.Clear();
        music.RepeatsSong = false;
        Assert.True(music.Play("night", 0));
        Pass(1.05f);
        Assert.Equal(["night ended"], heard);
        // After the last song the playlist goes on with the first.
        Assert.Equal("day", music.Current);
        // Kept in a variable because RemoveListener needs the same delegate again. Playing a song
        // from within SongEnded must take precedence over the playlist's own step to "night".
        Action<string> again = song => music.Play(song, 0);
        music.SongEnded.AddListener(again);
        Pass(1.05f);
        Assert.Equal("day", music.Current);
        music.SongEnded.RemoveListener(again);
        // Stopping from within the event must also hold, so no next song follows.
        music.SongEnded.AddListener(_ => music.Stop());
        Pass(1.05f);
        Assert.Null(music.Current);
        music.Stop(0);
        Pass(0.1f);
    }

    [Fact]
    public void A_song_leaves_memory_when_it_has_faded_out_and_comes_back_when_it_is_played_again()
    {
        Playlist music = Sounds.FindPlaylist("Music")!;
        SoundClip day = music.Songs[0];
        music.Play("day", 0);
        day.Load();
        Pass(0.1f);
        // The old song fades for 0.5 seconds and is still needed after 0.3. After 0.6 it is silent
        // and its samples can be released.
        music.Play("night", 0.5f);
        Pass(0.3f);
        Assert.True(day.IsInMemory);
        Pass(0.3f);
        Assert.False(day.IsInMemory);

        day.Load();
        Assert.True(day.IsInMemory);
        music.Stop(0);
        Pass(0.1f);
    }

    [Fact]
    public void The_mixer_allocates_nothing_never_overdrives_and_plays_nothing_that_is_muted()
    {
        var mixer = new Mixer();
        var clip = new SoundClip(Path.Combine(folder, "day.wav"));
        clip.Load();
        var buffer = new float[640];
        // Twelve looping voices at different speeds, each near full volume, would add up to far
        // more than 1 without a limit.
        for (int i = 0; i < 12; i++)
            mixer.Play(clip, null, SoundKind.Effect, new VoiceSound(1, 1 + i * 0.1f) { LowPass = 4000, HighPass = 50 }, 0, isLooping: true);
        // The first call stays outside the measurement, so that one-time allocations don't count.
        mixer.Mix(buffer);

        float loudest = 0;
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (int i = 0; i < 50; i++)
            {
                mixer.Mix(buffer);
                foreach (float sample in buffer)
                    loudest = Math.Max(loudest, Math.Abs(sample));
            }
        }));
        // The lower bound makes sure that the limit doesn't simply turn the mix down to a whisper.
        Assert.InRange(loudest, 0.8f, 1f);

        mixer.SetLevel(SoundKind.Effect, 0);
        // Leaves the level time to fade to 0; only the last of the twenty buffers is checked.
        for (int i = 0; i < 20; i++)
            mixer.Mix(buffer);
        Assert.All(buffer, sample => Assert.Equal(0, sample));
    }

    /// <summary>
    /// Length 0 empties the file, 60 keeps the header of 44 bytes and eight samples, and -1 deletes
    /// the file. A cut file is silent as a whole, even though its first samples could be read.
    /// </summary>
    [Theory]
    [InlineData("tap.wav", 0)]
    [InlineData("tap.wav", 60)]
    [InlineData("night.wav", -1)]
    public void An_unreadable_sound_file_is_silent_and_the_others_still_play(string file, int length)
    {
        string path = Path.Combine(folder, file);
        if (length < 0)
            File.Delete(path);
        else
            File.WriteAllBytes(path, File.ReadAllBytes(path)[..length]);
        Sounds.Open(folder);

        Assert.NotEqual(SoundVoice.None, Sounds.Play("tap"));
        Assert.True(Sounds.FindPlaylist("Music")!.Play("day"));
        var (mixer, buffer) = (new Mixer(), new float[640]);
        var broken = new SoundClip(path);
        broken.Load();
        mixer.Play(broken, null, SoundKind.Effect, new VoiceSound(1, 1), 0);
        mixer.Mix(buffer);
        Assert.All(buffer, static sample => Assert.Equal(0, sample));
        Sounds.FindPlaylist("Music")!.Stop(0);
        Pass(0.1f);
    }

    [Fact]
    public void A_sound_event_receiver_that_registered_twice_gets_each_event_once()
    {
        var receiver = new Receiver();
        // One removal must undo both registrations, or the second "Evening" would be heard.
        // "Morning" is dropped because SubscribesToEvent declines it.
        SoundEvents.AddReceiver(receiver);
        SoundEvents.AddReceiver(receiver);
        SoundEvents.Raise("Evening");
        SoundEvents.Raise("Morning");
        SoundEvents.RemoveReceiver(receiver);
        SoundEvents.Raise("Evening");
        Assert.Equal(["Evening"], receiver.Heard);
    }

    /// <summary>
    /// An open output plays songs in real time, however fast the frames follow each other. A closed one leaves that to the frames.
    /// </summary>
    [Fact]
    public void The_sound_output_is_closed_after_a_minute_without_sound_and_opened_again_with_it()
    {
        // Other systems can't draw without a screen.
        if (!OperatingSystem.IsLinux())
            return;
        using GameHost host = Start("dummy");
        Playlist music = Sounds.FindPlaylist("Music")!;
        int ended = 0;
        music.SongEnded.AddListener(_ => ended++);
        Assert.True(SpinWait.SpinUntil(() => Sounds.IsReady, 5000));
        music.Play("day", 0);
        host.RunFor(0.1f, 0.1f);
        // From here on nothing can be heard, and the minute begins. The frames cover 59 seconds
        // far faster than real time, so an output that is still open lets only a few songs end.
        Mute(true);
        host.RunFor(59, 0.1f);
        Assert.InRange(ended, 0, 5);
        host.RunFor(2, 0.1f);
        // With 61 seconds passed the output closes. The songs now follow the frames, and three
        // seconds of frames bring at least two ends.
        Assert.True(SpinWait.SpinUntil(() => EndedInThreeSeconds() >= 2, 5000));

        Mute(false);
        Assert.True(SpinWait.SpinUntil(() => EndedInThreeSeconds() < 2, 5000));
        music.Stop(0);

        int EndedInThreeSeconds()
        {
            ended = 0;
            host.RunFor(3, 0.1f);
            return ended;
        }

        static void Mute(bool isMuted)
        {
            Sounds.SetMuted(SoundKind.Music, isMuted);
            Sounds.SetMuted(SoundKind.Effect, isMuted);
        }
    }

    /// <summary>A sound service that hangs still accepts connections, but never answers.</summary>
    [Fact]
    public void The_game_starts_without_sound_if_the_sound_service_hangs()
    {
        if (!OperatingSystem.IsLinux())
            return;
        string address = Path.Combine(folder, "service");
        var service = new Socket(AddressFamily.Unix, SocketType.Stream, ProtocolType.Unspecified);
        // The socket listens, but nothing here accepts or answers: the system itself lets clients
        // connect and wait.
        service.Bind(new UnixDomainSocketEndPoint(address));
        service.Listen();
        // Must be set before the host starts, because the sound client reads the address when it
        // connects.
        SDL3.SDL_setenv_unsafe("PULSE_SERVER", "unix:" + address, 1);
        var sinceStart = Stopwatch.StartNew();
        using GameHost host = Start("pulseaudio");
        host.RunFor(0.1f);
        Assert.InRange(sinceStart.Elapsed.TotalSeconds, 0, 10);
        // Closes the service before the host, which is disposed only at the end of the method.
        service.Dispose();
    }

    private static GameHost Start(string soundDriver)
    {
        // SDL reads these hints when it starts up, so they have to be set before the GameHost is
        // made.
        SDL3.SDL_SetHint(SDL3.SDL_HINT_VIDEO_DRIVER, "offscreen");
        // The highest priority, since the game itself may have reset this.
        SDL3.SDL_SetHintWithPriority(SDL3.SDL_HINT_AUDIO_DRIVER, soundDriver, SDL_HintPriority.SDL_HINT_OVERRIDE);
        return new GameHost("test", 100, 100);
    }

    private static void Pass(float seconds)
    {
        // The small tolerance stops summed float errors from adding a frame: 0.1 seconds are ten
        // frames.
        for (float done = 0; done < seconds - 0.0001f; done += 0.01f)
        {
            FrameLoop.Run(0.01f);
            Sounds.Follow();
        }
    }

    /// <summary>Writes a tone of 440 hertz at full volume.</summary>
    private void WriteTone(string name, float seconds)
    {
        int count = (int)(seconds * Mixer.Rate);
        using var writer = new BinaryWriter(File.Create(Path.Combine(folder, name + ".wav")));
        // The u8 literals write bare bytes, whereas Write(string) would put a length in front.
        writer.Write("RIFF"u8);
        // The RIFF size leaves out its own first 8 bytes: 44 bytes of header less 8 are 36, plus
        // two bytes a sample.
        writer.Write(36 + count * 2);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        // Format 1 is uncompressed PCM, followed by one channel. The casts to short matter, since
        // an int would take four bytes and shift the rest of the header.
        writer.Write((short)1);
        writer.Write((short)1);
        writer.Write(Mixer.Rate);
        writer.Write(Mixer.Rate * 2);
        writer.Write((short)2);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(count * 2);
        for (int i = 0; i < count; i++)
            writer.Write((short)(32000 * MathF.Sin(MathF.Tau * 440 * i / Mixer.Rate)));
    }

    private sealed class Receiver : ISoundEventReceiver
    {
        internal readonly List<string> Heard = [];

        public void CheckForIllegalCustomEvents() { }

        public void ReceiveEvent(string customEventName, Vector3 originPoint) => Heard.Add(customEventName);

        public bool SubscribesToEvent(string customEventName) => customEventName == "Evening";
    }
}
