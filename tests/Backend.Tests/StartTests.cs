/*
 * Starts, stops, kills and restarts a whole game against a test backend and checks that the save
 * and the account come through. GameRun supplies the folder, the backend, the network faults and
 * the list of dialogs; a test causes one kind of trouble, lets frames run with Until, and then
 * compares gems, account ID and dialogs. Gems serve as the marker for which state of the save was
 * loaded. Game objects such as MetaManager are replaced by a restart, so they are looked up again
 * through static instances. Messages come by two ways: system dialogs collected in game.Dialogs,
 * and the overlay that Message finds.
 */
using System.Collections;
using System.Runtime.InteropServices;
using Lantern;
using Merrowdale.LocalBackend;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.UI;

namespace Merrowdale.Tests;

/// <summary>Whatever fails during the start, the player keeps the save.</summary>
public sealed class StartTests : IDisposable
{
    private readonly GameRun game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The setter changes only the save in memory, past the resource manager's own methods. The
    /// value reaches the disk or the backend with a later save, sync or stop.
    /// </summary>
    private double Gems
    {
        get => game.Save.playerData.metaSave.resourceManager.Get(SpecType.Gems).Standard();
        set => game.Save.playerData.metaSave.resourceManager.resources[SpecType.Gems] = new IdleNum(value);
    }

    /// <summary>
    /// Null also while the overlay view is missing or not yet set up, so it can be polled in the
    /// middle of a restart.
    /// </summary>
    private static UIOverlayDialog? Message =>
        OverlaySubView.instance is { IsInitialized: true } panels ? panels.GetOpenedOverlay<UIOverlayDialog>() : null;

    [Fact]
    public void A_new_player_gets_an_account_and_finds_the_garden_again()
    {
        game.Start();
        string pid = game.Save.pid!;
        Assert.Equal("", string.Join("\n", game.Errors));
        Gems = 5;
        GameRun.Stop();
        game.Start();
        Assert.Equal((pid, 5), (game.Save.pid, Gems));
        Assert.Empty(game.Dialogs);
    }

    [Fact]
    public void A_garden_in_a_folder_that_belongs_to_another_user_opens_again()
    {
        if (!OperatingSystem.IsLinux())
            return;
        string shared = Path.Combine(game.Folder, "shared");
        DataPath.Use(shared);
        string backend = Directory.CreateDirectory(Path.Combine(shared, "backend")).FullName;
        Assert.True(DataPath.TryLock());
        DataPath.Unlock();
        // Usually only root can give a folder away.
        if (ChangeOwner(shared, 65534, 65534) != 0)
            return;
        // Without the right to change modes, the process can't set the mode of the shared folder,
        // which now has another owner. Use has to get past that.
        using (new LostRights(LostRights.ChangeModes))
            DataPath.Use(shared);
        // ChangeOwner affects only the path it is given, so the backend folder inside still
        // belongs to the test's user. Its owner-only mode shows that Use went on to it.
        Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute, File.GetUnixFileMode(backend));
    }

    [Fact]
    public void The_chosen_language_is_used_again_after_a_restart()
    {
        game.Start();
        string first = TermTable.CurrentLanguage;
        Assert.True(LanguageManager.SetLanguage("German"));
        GameRun.Stop();
        // Clear the static texts and with them the language, so that it is read from the settings, as in a new process.
        TermTable.Import("Key,Type,Desc,\n");
        game.Start();
        Assert.Equal("German", TermTable.CurrentLanguage);
        // The language is static and would carry over into other tests.
        TermTable.CurrentLanguage = first;
    }

    [Fact]
    public void A_kill_costs_no_more_than_the_time_since_the_last_local_save()
    {
        game.Start();
        // Odd rounds are killed after a local save alone, even ones with a sync under way as well.
        // The gems, 10 to 60, differ in each round, so an older state can't pass for the current
        // one.
        for (int round = 1; round <= 6; round++)
        {
            Gems = round * 10;
            game.Saves.SaveNow();
            if (round % 2 == 0)
            {
                // The reply to this sync is lost: the backend is one version ahead of the disk.
                game.Saves.ServerSyncAuto(static () => { });
                // Gives the request time to reach the backend before the kill.
                Thread.Sleep(50);
            }
            game.KillAndStart();
            Assert.Equal(round * 10, Gems);
        }
        // A last complete sync shows that the lost replies have left no conflict to ask the player
        // about.
        game.Sync();
        Assert.Empty(game.Dialogs);
    }

    /// <summary>
    /// The first case renames the property that holds the account ID, the second makes the creation
    /// date unreadable. Both leave the JSON well formed, so the content has to be checked and not
    /// just the syntax.
    /// </summary>
    [Theory]
    [InlineData("{\"pid\":", "{\"pit\":")]
    [InlineData("\"createdAt\":\"2", "\"createdAt\":\"x")]
    public void A_reply_with_an_invalid_save_stops_the_start_with_a_message(string written, string damaged)
    {
        game.Start();
        game.Sync();
        GameRun.Stop();
        string saves = Path.Combine(DataPath.persistentDataPath, "saves"), garden = File.ReadAllText(Directory.GetFiles(saves, "*.json").Single());
        // With no local save left, the start depends on the backend's copy.
        Directory.Delete(saves, recursive: true);
        game.StopBackend();
        // If the save's format changes, Replace would find nothing and the backend would send an
        // intact save. This points to the cause.
        Assert.Contains(written, garden);
        StoredGardens.Replace(game.BackendFolder, "$text", garden.Replace(written, damaged));
        game.StartBackend();
        // Begin is used instead of Start because this start is not meant to complete.
        game.Begin();
        game.Accept("Error/Login");
    }

    [Fact]
    public async Task The_backends_message_is_shown_until_the_player_has_read_it()
    {
        const string News = "New hinges tonight";
        game.StopBackend();
        // This server takes over the data folder of the stopped backend, so the account stays the
        // same across the three starts.
        await using BackendServer speaker = await BackendServer.Start(
            new BackendOptions { DataFolder = game.BackendFolder, ContentFolder = Assets.Folder, Say = News });
        TolRestAPI.OverrideBackendURL(speaker.Url, null);
        // The first start shows the message and leaves it unanswered, the second shows it again
        // and accepts it, and the third must stay silent. Silence can't be awaited, so the third
        // start runs for 1.5 seconds before the list is checked.
        for (int start = 1; start <= 3; start++)
        {
            game.Start();
            DateTime end = DateTime.UtcNow.AddSeconds(1.5);
            game.Until(() => start < 3 ? game.Dialogs.Count > 0 : DateTime.UtcNow > end);
            Assert.Equal(start < 3 ? [News] : [], game.Dialogs.Select(static d => d.Content.ToString()));
            if (start == 2)
                game.Dialogs[0].OnAccept!();
            game.Dialogs.Clear();
            GameRun.Stop();
        }
    }

    /// <summary>Two dialogs may each have a button that restarts the game, and the player may press both.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(20)]
    public void Two_restarts_requested_in_quick_succession_keep_the_save(int framesBetween)
    {
        game.Start();
        TolConsentManager.DeclareAge(30);
        Gems = 6;
        MetaManager before = MetaManager.instance!;
        Scenes.Load("Restart");
        // With 0 frames the second request comes before the first has had a frame to act on; 20
        // frames put it a third of a second of game time later.
        for (int i = 0; i < framesBetween; i++)
            FrameLoop.Run(1 / 60f);
        Scenes.Load("Restart");
        // Comparing with the old instance matters: right after the request, the old game still
        // counts as started.
        game.Until(() => MetaManager.instance != before && GameRun.IsStarted);
        Assert.Single(Scenes.FindByTag("MetaManager"));
        // The first scene adds a few gems.
        Assert.InRange(Gems, 6, 10);
        Assert.False(RestartHelper.isRestarting);
    }

    [Fact]
    public void A_start_that_an_exception_has_stopped_can_be_repeated_until_the_cause_is_gone()
    {
        game.Start();
        TolConsentManager.DeclareAge(30);
        Gems = 6;
        string pid = game.Save.pid!;
        // A reply that arrives later would replace the locked file by a new one, which can be opened.
        game.Until(() => !MetaManager.instance!.GetSubManager<PlayerAuxSubManager>()!.HasOngoingApi());
        Assert.True(game.Saves.SaveNow());
        // While this handle is open, FileShare.None makes other attempts to open the file fail, so
        // loading stops with an exception.
        using (new FileStream(Path.Combine(DataPath.persistentDataPath, "saves", pid + ".aux"), FileMode.Open, FileAccess.Read,
            FileShare.None))
        {
            Scenes.Load("Restart");
            OpenAgain();
            // The message has to vanish and come back. Waiting only for a message could find the
            // one just accepted and miss that the second try failed too.
            game.Until(() => Message == null);
            game.Until(() => Message != null);
        }
        // The file is free now, so accepting the second message leads to a complete start.
        OpenAgain();
        game.Until(() => GameModes.instance is { isLoadComplete: true } && GameRun.IsStarted);
        Assert.Equal((pid, null), (game.Save.pid, Message));
        Assert.InRange(Gems, 6, 10);

        void OpenAgain()
        {
            game.Until(() => Message != null);
            Assert.Equal(ScriptLocalization.Save.Closed, Message!.contentText!.Text);
            Message.Accept();
        }
    }

    [Fact]
    public void A_message_about_an_exception_waits_until_nothing_is_being_loaded_and_closes_if_loading_ends()
    {
        game.Start();
        TolConsentManager.DeclareAge(30);
        Scenes.Load("Restart");
        game.Until(() => GameModes.instance is { isLoadComplete: true } && GameRun.IsStarted);
        MetaManager root = MetaManager.instance!;
        var download = new TaskCompletionSource();
        // Two things are now unfinished: this loading step, and the routine that waits for the
        // download. They end separately below, to show what each of them does to the message.
        root.tolSceneManager!.LoadingStart("TEST");
        root.StartRoutine(WaitFor(download.Task));
        Log.Fault(new InvalidOperationException("maybe harmless"), null, "Test");
        // 20 seconds of game time, run as 200 frames of 0.1 s.
        Run(seconds: 20);
        Assert.Null(Message);
        download.SetResult();
        // The end of the download is enough for the message to appear, even though the loading
        // step is still open.
        game.Until(() => Message?.contentText?.Text == ScriptLocalization.Save.Ended);

        root.tolSceneManager.LoadingEnd("TEST");
        // Once loading ends, the game has evidently survived the exception, and the message goes
        // without an answer. The same root object afterwards shows that no restart took place.
        game.Until(() => Message == null);
        Run(seconds: 1);
        Assert.Equal((root, true), (MetaManager.instance, GameRun.IsStarted));

        static IEnumerator WaitFor(Task work)
        {
            yield return Wait.For(work);
        }

        static void Run(int seconds)
        {
            for (int i = 0; i < 10 * seconds; i++)
                FrameLoop.Run(0.1f);
        }
    }

    [Fact]
    public void A_system_message_can_be_answered_during_the_tutorial()
    {
        game.Start();
        TolConsentManager.DeclareAge(30);
        Scenes.Load("Restart");
        // In selective mode the tutorial limits what can be pressed, which would also lock out the
        // dialog's button.
        game.Until(() => SelectiveInputModule.current is { isSelectiveMode: true });
        new SystemDialog { Content = "Error/PleaseCheckConnection", Accept = "Word/Retry" }.Show();
        for (int i = 0; i < 10; i++)
            FrameLoop.Run(0.1f);
        Assert.Equal((1, false), (OverlaySubView.instance!.GetOpenedCriticalOverlayCount(), SelectiveInputModule.current!.isSelectiveMode));
    }

    [Fact]
    public void A_damaged_save_gives_way_to_the_newest_good_one_and_the_player_is_told()
    {
        game.Start();
        // 7 is synced and 8 is not, so the number found later tells which state was restored.
        Gems = 7;
        game.Sync();
        Gems = 8;
        GameRun.Stop();
        string save = Directory.GetFiles(Path.Combine(DataPath.persistentDataPath, "saves"), "*.json").Single();
        // The first 200 characters are only the beginning of the JSON, so it can't be parsed.
        File.WriteAllText(save, File.ReadAllText(save)[..200]);

        game.Start();
        Assert.Equal(7, Gems);
        game.Until(() => game.Dialogs.Count > 0);
        Assert.Equal("Save/Restored", Assert.Single(game.Dialogs).Content.term);
        // The damaged file is kept under another name, not deleted.
        Assert.NotEmpty(Directory.GetFiles(Path.GetDirectoryName(save)!, "*.bad-*"));
    }

    [Fact]
    public void After_a_pause_or_sleep_of_minutes_the_version_is_checked_anew()
    {
        game.Start();
        BundleVersionSubManager version = MetaManager.instance!.GetSubManager<BundleVersionSubManager>()!;
        // This resume has no pause before it and must not count as the end of a long one.
        AppLife.Resume();
        Assert.True(version.IsInit());
        AppLife.Pause(since: DateTime.UtcNow.AddMinutes(-6));
        AppLife.Resume();
        // Being uninitialized again means that the earlier version check no longer counts. The
        // wait below ends when the new one is done.
        Assert.False(version.IsInit());
        game.Until(version.IsInit);
    }

    [Fact]
    public void A_backend_that_lost_its_data_takes_the_garden_in_again()
    {
        game.Start();
        Gems = 9;
        GameRun.Stop();
        // This backend has a different data folder and doesn't know the account, so the gems can
        // come only from the local save.
        game.StartBackend("another backend");

        game.Start();
        Assert.Equal(9, Gems);
        game.Sync();
        Assert.Empty(game.Dialogs);
    }

    [Fact]
    public void A_newer_save_from_another_device_replaces_an_unchanged_one_without_a_question()
    {
        game.Start("kitchen");
        game.Sync();
        GameRun.Stop();
        string kitchen = DataPath.persistentDataPath, attic = Path.Combine(Path.GetDirectoryName(kitchen)!, "attic");
        // Copy the account to a second device.
        foreach (string file in (string[])["TOL_AUTH_MODEL.secret", "device.key"])
        {
            Directory.CreateDirectory(attic);
            File.Copy(Path.Combine(kitchen, file), Path.Combine(attic, file));
        }
        game.Start("attic");
        Gems = 100;
        game.Sync();
        game.Sync();
        GameRun.Stop();

        // The save on the first device is older and has no changes of its own, so the second device's replaces it without a question.
        game.Start("kitchen");
        Assert.Equal(100, Gems);
        Assert.Empty(game.Dialogs);
    }

    [Theory]
    [InlineData("slow")]
    [InlineData("loses every third answer")]
    [InlineData("fails every second call")]
    [InlineData("cuts every third answer")]
    public void A_slow_or_unreliable_network_loses_nothing(string line)
    {
        switch (line)
        {
            case "slow": game.Faults.Delay = TimeSpan.FromMilliseconds(150); break;
            case "loses every third answer": game.Faults.LosesEvery = 3; break;
            case "fails every second call": game.Faults.FailsEvery = 2; break;
            default: game.Faults.CutsEvery = 3; break;
        }
        game.Start();
        // Stop automatic saves, so that only the syncs below are counted.
        game.Saves.IncSaveLock("TEST");
        Gems = 3;
        // A fault at every second or third call could miss a single sync; five in a row are sure
        // to meet it.
        for (int i = 0; i < 5; i++)
            game.Sync();
        GameRun.Stop();
        game.Start();
        Assert.Equal(3, Gems);
        // The version number began at 1 and has risen by one for each of the six writes. Retries don't count.
        Assert.Equal(7u, game.Save.tollock);
        Assert.Empty(game.Dialogs);
    }

    /// <summary>
    /// Returns 0 on success. Call it only after the check for Linux.
    /// </summary>
    [DllImport("libc", EntryPoint = "chown")]
    private static extern int ChangeOwner(string path, uint user, uint group);
}
