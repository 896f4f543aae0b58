/*
 * Checks which sounds and songs are heard, by counting voices and reading the playlist instead of
 * listening. The constructor writes ten-second clips and a rule file into a temporary folder,
 * opens Sounds on it and builds a root object with the meta view and the audio view under test.
 * Two tests then open Sounds again on the game's own sound folder. Time passes only through Pass,
 * so durations are exact and nobody waits. Sounds and Scenes are static and outlive a test, which
 * is why each test sets up its own and Dispose clears the scenes.
 */
using System.Text;
using Lantern;
using Tolvane;
using Tolvane.Audio;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Merrowdale.Tests.Audio;

public class SoundRulesTests : IDisposable
{
    /// <summary>
    /// Serves as both the data folder and the sound folder, and is new for each test because xUnit
    /// creates the class anew for each.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory("sound").FullName;
    private readonly AudioSubView view;

    public SoundRulesTests()
    {
        DataPath.Use(folder);
        // The waits in the music test depend on this length of ten seconds.
        foreach (string clip in new[]
        {
            "click", "deny", "open", "close", "garden_day", "garden_evening", "garden_rain", "garden_breeze", "lounge"
        })
            WriteClip(clip, seconds: 10);
        // The first four lines name single sounds, and the playlist names its songs by their
        // clips. A clip written above but not listed here would be unknown to the playlist.
        File.WriteAllText(Path.Combine(folder, "sounds.txt"), """
            click
            deny
            open
            close
            playlist Music songs=garden_day,garden_evening,garden_rain,garden_breeze,lounge
            event GardenGameView
            event YardGameView
            event HouseGameView
            event AvatarGameView
            event CoreGameView
            event LTEGardenGameView
            """);
        Sounds.Open(folder);
        ComponentTypes.Add(typeof(MetaManager).Assembly);
        LogicModule.Use(typeof(SfxControllerCore).Assembly);

        var root = new GameObject("Root");
        MetaManager manager = root.AddComponent<MetaManager>();
        // Keeps the manager's services from starting.
        manager.Enabled = false;
        // The view is linked by hand and sits on the same object as the meta view, where the first
        // test looks it up with GetComponent.
        manager.view = root.AddComponent<MetaView>();
        view = root.AddComponent<AudioSubView>();
        manager.view.subViews.Add(view);
    }

    public void Dispose()
    {
        view.OnViewDestroy();
        Scenes.Clear();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Buttons_and_panels_play_sounds_even_before_the_rules_are_loaded()
    {
        // The button names "close" for its release and nothing for a release while disabled, so
        // any "click" or "deny" heard below comes from elsewhere.
        UIButton button = GameObject.Instantiate(Templates.Parse("""
            Button rect
              + Image
              + UIButton
              + SelectableAudioTriggers onRelease={playEvent=close disabledPlayEvent=""}
            """)).GetComponent<UIButton>()!;
        // Dialogs can open before the rules are loaded. Music and sounds must work even then.
        view.OnViewAwake(view.GetComponent<MetaView>()!);
        Assert.NotNull(Sounds.FindPlaylist("Music")!.Current);
        button.OnClick();
        Assert.Equal(1, Sounds.CountVoices("click"));

        view.Initialize();
        // The clips last ten seconds and the whole test takes less than one, so no voice ends and
        // the counts add up: 1, 2 and finally 3 clicks.
        Pass(0.1f);
        button.OnClick();
        Assert.Equal(2, Sounds.CountVoices("click"));

        // A button whose price is too high is grey. It can still be clicked, but plays the deny sound.
        button.IsGray = true;
        button.OnPointerDown(new PointerEvent());
        button.Release();
        button.OnClick();
        Assert.Equal((2, 1), (Sounds.CountVoices("click"), Sounds.CountVoices("deny")));
        Pass(0.1f);

        // The click sound is played even if the click itself disables the button.
        button.IsGray = false;
        button.OnPointerDown(new PointerEvent());
        // The state changes between the press and the event, as it would if a listener disabled
        // the button.
        button.buttonState = ButtonState.Disabled;
        button.onClick.Invoke();
        Assert.Equal(3, Sounds.CountVoices("click"));
        button.Release();
        Pass(0.1f);

        button.buttonState = ButtonState.DisabledAndInteractable;
        button.OnPointerDown(new PointerEvent());
        button.Release();
        // No click is sent here: press and release alone raise the count of "deny" from 1 to 2.
        // The three releases so far, grey, disabled and now this one, have played "close" once in
        // all.
        Assert.Equal(2, Sounds.CountVoices("deny"));
        Assert.Equal(1, Sounds.CountVoices("close"));
    }

    /// <summary>Gold arrives at its counter all the time: its sound must not suppress that of a click.</summary>
    [Theory]
    [InlineData(SpecType.Gold)]
    [InlineData(SpecType.Gems)]
    public void The_sound_of_arriving_rewards_does_not_suppress_that_of_a_click(SpecType prize)
    {
        Sounds.Open(Path.Combine(GameContent.FindFolder(), "sound"));
        LootFlyUpReceiver counter = new GameObject("Counter").AddComponent<LootFlyUpReceiver>();
        counter.specType = prize;
        Pass(0.1f);
        // No time passes between the reward and the click, since sounds could only get in each
        // other's way when they start together.
        counter.OnLootReceived(null!, null);
        Sounds.Play("click");
        Assert.Equal(1, Sounds.CountVoices("click"));
    }

    [Fact]
    public void A_new_floor_a_level_and_a_star_sound_different()
    {
        PlayedGame.OpenRules();
        GameContent.Open(GameContent.FindFolder());
        Sounds.Open(Path.Combine(GameContent.FindFolder(), "sound"));
        var modes = new GameModes(GameObject.Instantiate(Templates.Load<GardenGameView>("garden/game")!));
        modes.Load(new PlayerData());
        modes.PostInitialize();
        // Gold comes first, because the purchases below consume their cost.
        modes.gardenGame.GrantLoot(LootChest.ChestGold(new IdleNum(1, 9)), AnalyticsSource.Cheat);
        FloorAISubController floors = modes.gardenGameAI.GetAISubController<FloorAISubController>()!;
        string floor = modes.gardenGame.Template.cropFloorDefs.First(def => !modes.gardenGame.IsFloorUnlocked(def.defId)).defId;

        Assert.Equal("unlock_floor", HeardAfter(() => floors.ConsumeCostUnlockFloor(floor)));
        Assert.Equal("level_up", HeardAfter(() => floors.ConsumeCostToLvl(floor, 1)));
        // Eight levels at once reach a star, and "star" must then be heard without "level_up".
        Assert.Equal("star", HeardAfter(() => floors.ConsumeCostToLvl(floor, 8)));
        Assert.Equal("level_up", HeardAfter(() => floors.ConsumeCostToLvl(floor, 1)));

        // Joins the names of all sounds being heard, so two at once would give "level_up star" and
        // fail. The three seconds beforehand let the sound of the previous purchase end.
        static string HeardAfter(Action purchase)
        {
            Pass(3);
            purchase();
            return string.Join(' ', new[] { "unlock_floor", "level_up", "star" }.Where(static sound => Sounds.CountVoices(sound) > 0));
        }
    }

    [Fact]
    public void The_music_changes_with_the_place_and_its_mute_setting_is_saved()
    {
        view.Initialize();
        view.GetController<MusicController>()!.Initialize();
        Playlist music = Sounds.FindPlaylist("Music")!;
        Assert.StartsWith("garden_", music.Current);

        SoundEvents.Raise("HouseGameView");
        Pass(0.3f);
        Assert.Equal("lounge", music.Current);
        // With the 0.3 seconds above this makes 10.2, just past the end of the ten-second song.
        Pass(9.9f);

        // After a song there is a pause with ambient sound only, then the next song.
        Assert.Null(music.Current);
        Pass(30.5f);
        Assert.StartsWith("garden_", music.Current);
        Pass(10.1f);
        Assert.Null(music.Current);
        Pass(30.5f);
        Assert.Equal("lounge", music.Current);

        SoundEvents.Raise("GardenGameView");
        Pass(0.3f);
        HashSet<string> heard = [music.Current!];
        // Each round waits for the song to end and for the next to begin. Twenty rounds give every
        // song of the garden ample chance to turn up: of the four clips whose names start with
        // "garden_", three are heard.
        for (int song = 0; song < 20; song++)
        {
            string before = music.Current!;
            while (music.Current != null)
                Pass(1);
            while (music.Current == null)
                Pass(1);
            Assert.NotEqual(before, music.Current);
            heard.Add(music.Current);
        }
        Assert.Equal(3, heard.Count);
        Assert.All(heard, static song => Assert.StartsWith("garden_", song));

        view.GetController<MusicController>()!.SetIsUnmute(false);
        Assert.True(Sounds.IsMuted(SoundKind.Music));
        Assert.False(Sounds.IsMuted(SoundKind.Effect));
        // Unmutes the music behind the controller's back, so that only the saved setting can mute
        // it again in Initialize.
        Sounds.SetMuted(SoundKind.Music, false);
        view.GetController<MusicController>()!.Initialize();
        Assert.True(Sounds.IsMuted(SoundKind.Music));
    }

    [Fact]
    public void The_mirror_scene_has_music()
    {
        view.Initialize();
        AvatarGameView mirror = new GameObject("Mirror").AddComponent<AvatarGameView>();
        // No event is raised by hand: starting the view must be enough to change the music.
        mirror.Initialize(new AvatarGame());
        mirror.PostInitialize();
        Pass(0.3f);
        Assert.Equal("lounge", Sounds.FindPlaylist("Music")!.Current);
    }

    /// <summary>
    /// Runs frames of 0.05 seconds and lets Sounds follow after each. The margin of 0.001 keeps
    /// rounding errors in the sum from adding a frame: 0.1 seconds are two frames, not three.
    /// </summary>
    private static void Pass(float seconds)
    {
        for (float done = 0; done < seconds - 0.001f; done += 0.05f)
        {
            FrameLoop.Run(0.05f);
            Sounds.Follow();
        }
    }

    /// <summary>Writes only a WAV header: without a sound card the samples are never read.</summary>
    private void WriteClip(string name, int seconds)
    {
        const int Rate = 8000;
        using var writer = new BinaryWriter(File.Create(Path.Combine(folder, name + ".wav")), Encoding.ASCII);
        // The four spaces take the place of the RIFF size.
        writer.Write("RIFF    WAVEfmt "u8);
        writer.Write(16);
        // Two 16-bit fields in one number, the low half first: format 1, which is PCM, and one
        // channel.
        writer.Write(0x0001_0001);
        writer.Write(Rate);
        writer.Write(Rate * 2);
        // Again two fields: 2 bytes per sample frame and 16 bits per sample.
        writer.Write(0x0010_0002);
        writer.Write("data"u8);
        // Announces the length of the samples, 160000 bytes for ten seconds, though none follow.
        writer.Write(seconds * Rate * 2);
    }
}
