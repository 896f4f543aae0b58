using System.Net;
using System.Text.Json.Nodes;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests;

/// <summary>Whatever the network or the backend does, the player finds the save as it was left.</summary>
public sealed class SaveFaultTests : IDisposable
{
    private readonly GameRun game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Without_a_connection_the_player_is_asked_to_try_again_until_it_is_back()
    {
        game.Faults.IsDown = true;
        game.Begin();
        game.Accept("Error/PleaseCheckConnection");
        game.Until(() => game.Dialogs.Count > 0);
        Assert.False(GameRun.IsStarted);
        game.Faults.IsDown = false;
        game.Accept("Error/PleaseCheckConnection");
        game.Until(() => GameRun.IsStarted);

        // The connection breaks during play, and the game is closed before it is back.
        game.Faults.IsDown = true;
        Gems(3);
        game.Saves.ServerSyncAuto(() => { });
        game.Until(() => game.Dialogs.Count > 0);
        GameRun.Stop();

        game.Faults.IsDown = false;
        game.Start();
        Assert.Equal(3, Gems());
        Assert.Equal(3, Stored());
    }

    [Fact]
    public void Requests_that_fail_together_show_one_message_and_one_click_retries_them_all()
    {
        game.Start();
        game.Faults.IsDown = true;
        int numAnswered = 0;
        for (int i = 0; i < 3; i++)
            TolRestAPI.instance.InvokeRestAPI(new APICall("ServerTime", null, (_, _) => numAnswered++));
        game.Until(() => game.Dialogs.Count > 0);
        DateTime end = DateTime.UtcNow.AddSeconds(1);
        game.Until(() => DateTime.UtcNow > end);
        Assert.Single(game.Dialogs);

        game.Faults.IsDown = false;
        game.Accept("Error/PleaseCheckConnection");
        game.Until(() => numAnswered == 3);
        Assert.Empty(game.Dialogs);
    }

    [Fact]
    public void After_play_on_two_devices_the_player_chooses_a_save_and_the_other_is_kept()
    {
        game.Start();
        TolAuthClient account = MetaManager.instance!.GetSubManager<AccountSubManager>()!.GetCurTolAuthClient()!;
        Aux.ServerGeneric("setName", static _ => { }, isAddDbPlayerData: false, new KeyValuePair<string, object?>("name", "Zoe"));
        game.Until(() => Name == "Zoe");
        Gems(5);
        game.Saves.SaveNow();
        using Client other = new Client(game.Server!).SignIn(account.pid!, account.password!);
        dbPlayer document = SerializerUtil.Deserialize<dbPlayer>(other.Load().ToJsonString())!;
        document.playerData.metaSave.resourceManager.Modify(SpecType.Gems, 9);
        Assert.Null(Client.ErrorOf(other.Save(JsonNode.Parse(SerializerUtil.Serialize(document))!.AsObject())));

        game.Saves.ServerCheck();
        game.Accept("Error/TendedTwice");
        game.Clock.Shift += TimeSpan.FromMinutes(1);
        Gems(6);
        GameRun.Stop();

        // The player chooses between two saves, but the disk can't keep both: nothing is changed, and the next start asks again.
        game.Begin();
        game.Until(() => game.Dialogs.Count > 0);
        string saves = Path.Combine(DataPath.persistentDataPath, "saves"), away = saves + ".away";
        Directory.Move(saves, away);
        File.WriteAllText(saves, "");
        game.Accept("Save/TwoStates");
        game.Accept("Save/Failing");
        File.Delete(saves);
        Directory.Move(away, saves);
        GameRun.Stop();

        game.Begin();
        game.Accept("Save/TwoStates");
        game.Until(() => GameRun.IsStarted);
        Assert.Equal((6, 6), (Gems(), Stored()));
        game.Until(() => Name == "Zoe");
        AccountSubManager accounts = MetaManager.instance!.GetSubManager<AccountSubManager>()!;
        accounts.SetCurTolAuthPid(accounts.UsableAccounts.Last().pid!);
        accounts.LocalSaveTolAuthModel();
        GameRun.Stop();
        game.Start();
        Assert.Equal((9, 9), (Gems(), Stored()));
        game.Until(() => Name == "Zoe");
        Assert.Empty(game.Dialogs);
    }

    /// <summary>
    /// The player uses another computer while the game stays open here, and a sync program replaces this computer's save by the other one's.
    /// </summary>
    [Fact]
    public void A_save_that_a_sync_program_brings_into_an_open_game_is_opened_or_kept()
    {
        game.Start();
        Gems(1);
        game.Sync();
        Bring(Play("elsewhere/1", 5));
        game.Saves.SaveNow();
        game.Accept("Error/ConditionalUpdateError");
        GameRun.Stop();
        game.Start();
        Assert.Equal(5, Gems());

        // Both computers are played. The other one's save arrives twice, the second time after it has got an account here.
        string other = Play("elsewhere/2", 9);
        for (int gems = 6; gems <= 7; gems++)
        {
            Bring(other);
            Gems(gems);
            Assert.True(game.Saves.SaveNow());
            GameRun.Stop();
            game.Start();
            Assert.Equal(gems, Gems());
        }
        AccountSubManager accounts = MetaManager.instance!.GetSubManager<AccountSubManager>()!;
        Assert.Equal(2, accounts.GetNumTolAuthClients());
        accounts.SetCurTolAuthPid(accounts.UsableAccounts.Last().pid!);
        accounts.LocalSaveTolAuthModel();
        GameRun.Stop();
        game.Start();
        Assert.Equal(9, Gems());
        // The backup of the save that was moved to this account isn't another computer's.
        Assert.DoesNotContain(game.Errors, static e => e.Contains("LocalSaves", StringComparison.Ordinal));

        void Bring(string document) =>
            File.WriteAllText(Path.Combine(DataPath.persistentDataPath, "saves", game.Save.pid + ".json"), document);
    }

    /// <summary>
    /// Three computers were played at once. A sync program brings the save of the second one before the start, and that of the third one,
    /// which the backend has, too, during the start.
    /// </summary>
    [Fact]
    public void A_conflict_copy_that_arrives_during_the_start_loses_no_save()
    {
        game.Start();
        game.Sync();
        TolAuthClient account = MetaManager.instance!.GetSubManager<AccountSubManager>()!.GetCurTolAuthClient()!;
        string early = Path.Combine(DataPath.persistentDataPath, "saves", account.pid + " (conflicted copy).json"),
            late = early.Replace("copy", "copy 2", StringComparison.Ordinal), third = Play("third/1", 9);
        File.WriteAllText(early, Play("second/1", 7));
        using Client other = new Client(game.Server!).SignIn(account.pid!, account.password!);
        Assert.Null(Client.ErrorOf(other.Save(JsonNode.Parse(third)!.AsObject())));
        Gems(6);
        GameRun.Stop();

        game.Begin();
        game.Until(() => !File.Exists(early));
        File.WriteAllText(late, third);
        game.Accept("Save/TwoStates");
        game.Until(() => GameRun.IsStarted);
        GameRun.Stop();
        game.Start();
        Assert.Contains(Directory.GetFiles(Path.GetDirectoryName(late)!, "*.json"),
            static file => GemsOf(SerializerUtil.Deserialize<dbPlayer>(File.ReadAllText(file))!) == 9);
    }

    /// <summary>
    /// The game stays open at home while the player uses another computer. Income that the garden at home earns by itself neither blocks
    /// the other computer's save nor makes the player choose between the two.
    /// </summary>
    [Fact]
    public void A_save_that_only_earned_income_is_replaced_without_a_question()
    {
        game.Start();
        new GameModes().Load(game.Save.playerData);
        var quest = new QuestCollectGold(new IdleNum(1000), new LootChoice([], []));
        game.Save.playerData.gardenSave!.questManager.quest = quest;
        var task = new BPTask();
        game.Save.playerData.metaSave.battlePassManager.tasks.Add(task);
        game.Sync();
        TolAuthClient account = MetaManager.instance!.GetSubManager<AccountSubManager>()!.GetCurTolAuthClient()!;
        using Client other = new Client(game.Server!).SignIn(account.pid!, account.password!);
        dbPlayer elsewhere = SerializerUtil.Deserialize<dbPlayer>(other.Load().ToJsonString())!;
        elsewhere.playerData.metaSave.resourceManager.Modify(SpecType.Gems, 9);
        elsewhere.lineage.writes.Add("elsewhere/1");

        Earn();
        game.Sync();
        Assert.Null(Client.ErrorOf(other.Save(JsonNode.Parse(SerializerUtil.Serialize(elsewhere))!.AsObject())));
        Earn();
        game.Saves.ServerCheck();
        game.Accept("Error/ConditionalUpdateError");
        GameRun.Stop();
        game.Start();
        Assert.Equal((9, 9), (Gems(), Stored()));

        // If both computers have made the same changes, the player needn't choose between their saves.
        Gems(10);
        game.Saves.SaveNow();
        elsewhere = SerializerUtil.Deserialize<dbPlayer>(SerializerUtil.Serialize(game.Save))!;
        elsewhere.lineage.writes[^1] = "elsewhere/2";
        Assert.Null(Client.ErrorOf(other.Save(JsonNode.Parse(SerializerUtil.Serialize(elsewhere))!.AsObject())));
        GameRun.Stop();
        game.Start();
        Assert.Equal((10, 10), (Gems(), Stored()));
        Assert.Empty(game.Dialogs);

        void Earn()
        {
            quest.curProgress += IdleNum.one;
            task.count++;
            game.Save.playerData.gardenSave!.resourceManager.Modify(SpecType.Gold, 5);
        }
    }

    [Fact]
    public void An_invalid_token_is_renewed_without_a_message()
    {
        game.Start();
        Gems(4);
        game.Sync();
        File.Delete(Path.Combine(game.BackendFolder, "backend.key"));
        game.StartBackend();
        Gems(5);
        game.Sync();
        Assert.Equal(5, Stored());

        Assert.Empty(game.Dialogs);
    }

    [Fact]
    public void Failing_writes_show_one_message_and_so_does_their_recovery()
    {
        game.Start();
        game.Saves.SaveNow();
        string inTheWay = Directory.GetFiles(Path.Combine(DataPath.persistentDataPath, "saves"), "*.json").Single() + ".new";
        Directory.CreateDirectory(inTheWay);
        for (int i = 0; i < 6; i++)
            game.Saves.SaveNow();
        game.Until(() => game.Dialogs.Count > 0);
        Assert.Equal("Save/Failing", Assert.Single(game.Dialogs).Content.term);
        Directory.Delete(inTheWay);
        for (int i = 0; i < 3; i++)
            game.Saves.SaveNow();
        game.Until(() => game.Dialogs.Count > 1);
        Assert.Equal(["Save/Failing", "Save/WorksAgain"], game.Dialogs.Select(static d => d.Content.term));

        // A save that can't be written to disk still reaches the backend when the game closes.
        Directory.CreateDirectory(inTheWay);
        Gems(4);
        game.Close();
        Directory.Delete(inTheWay);
        game.Start();
        Assert.Equal(4, Gems());
    }

    /// <summary>A subclass that the serializer doesn't know.</summary>
    private sealed class StrangeGarden : GardenSaveGame;

    [Fact]
    public void If_the_save_cannot_be_serialized_the_player_is_told_and_the_last_one_stays()
    {
        game.Start();
        Gems(1);
        game.Sync();
        Gems(2);
        (GardenSaveGame? ours, game.Save.playerData.gardenSave) = (game.Save.playerData.gardenSave, new StrangeGarden());
        int numErrors = game.Errors.Count;
        for (int i = 0; i < 300; i++)
            FrameLoop.Run(0.1f);
        game.Saves.ServerSyncAuto(static () => { });
        game.Until(() => game.Dialogs.Count > 0 && !game.Saves.HasOngoingApi());
        Assert.Equal("Save/Failing", Assert.Single(game.Dialogs).Content.term);
        Assert.InRange(game.Errors.Count - numErrors, 3, 10);
        Assert.Equal(1, Stored());

        game.Save.playerData.gardenSave = ours;
        game.Sync();
        game.KillAndStart();
        Assert.Equal((2, 2), (Gems(), Stored()));
    }

    [Fact]
    public void Without_input_the_game_saves_once_a_minute_unless_more_than_income_changes()
    {
        game.Start();
        game.Saves.SaveNow();
        PassFrames(6);
        Earn(7);
        PassFrames(20);
        Assert.Equal(0, GoldOnDisk());
        Gems(2);
        PassFrames(6);
        game.Until(() => GoldOnDisk() == 7);

        Earn(8);
        PassFrames(30);
        Assert.Equal(7, GoldOnDisk());
        PassFrames(35);
        game.Until(() => GoldOnDisk() == 15);

        Earn(1);
        InputState.Post(new InputEvent(InputKind.Down, default));
        PassFrames(6);
        game.Until(() => GoldOnDisk() == 16);
        InputState.Post(new InputEvent(InputKind.Up, default));

        // The save interval counts seconds, not frames, so a slow computer saves as often as a fast one.
        Earn(1);
        Gems(3);
        for (int frame = 0; frame < 3; frame++)
            FrameLoop.Run(2);
        Assert.True(SpinWait.SpinUntil(static () => GoldOnDisk() == 17, 5000));

        void Earn(int gold)
        {
            game.Save.playerData.metaSave.resourceManager.Modify(SpecType.Gold, gold);
            // Like gold, the time left of a neighbour's visit changes by itself, so it must not cause an early save. Any amount will do.
            game.Save.playerData.metaSave.avatarManager.invNeighborUntil.secLeft += gold;
        }

        static int GoldOnDisk() =>
            IdleNumUtil.RoundToInt(SerializerUtil.Deserialize<dbPlayer>(
                File.ReadAllText(Directory.GetFiles(Path.Combine(DataPath.persistentDataPath, "saves"), "*.json")
                    .Single()))!.playerData.metaSave.resourceManager.resources.GetValueOrDefault(SpecType.Gold));

        static void PassFrames(int seconds)
        {
            for (int i = 0; i < seconds * 10; i++)
            {
                InputState.BeginFrame();
                FrameLoop.Run(0.1f);
            }
        }
    }

    [Fact]
    public void If_the_backend_was_restored_from_a_backup_the_clients_newer_save_is_kept()
    {
        game.Start();
        Gems(1);
        game.Sync();
        game.StopBackend();
        game.Copy(game.BackendFolder, "older");
        game.StartBackend();
        Gems(2);
        game.Sync();
        game.Sync();
        GameRun.Stop();
        game.StartBackend("older");
        game.Start();
        Assert.Equal(2, Gems());
        Assert.Equal(2, Stored());
    }

    [Fact]
    public void After_a_kill_and_play_on_another_backend_the_newer_save_is_accepted()
    {
        game.Start();
        Gems(1);
        game.Saves.SaveNow();
        Gems(2);
        game.Sync();
        game.KillAndStart(meanwhile: () => game.StartInnerBackend("alone"));
        Gems(3);
        game.Close();
        string folder = DataPath.persistentDataPath;
        game.StartBackend();
        game.Start(folder);
        Assert.Equal((3, 3), (Gems(), Stored()));
    }

    /// <summary>
    /// Only what is on the disk is sent: if the program were killed, the backend would otherwise have a newer save than the disk.
    /// </summary>
    [Fact]
    public void Changes_made_while_the_game_saves_are_sent_only_after_they_are_on_the_disk()
    {
        game.Start();
        game.Saves.IncSaveLock("TEST");
        Gems(1);
        bool isDone = false;
        game.Saves.ServerSyncAuto(() => isDone = true);
        Gems(2);
        game.Until(() => isDone);
        Assert.Equal(1, Stored());
    }

    /// <summary>
    /// If saving is locked when the game closes, the latest state is not sent, because a change of several steps is still under way.
    /// </summary>
    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 1)]
    public void Changes_made_during_a_running_sync_are_sent_when_the_game_closes(bool isLocked, int stored)
    {
        game.Start();
        Gems(1);
        var line = new HeldLine(game.Server.Url);
        TolRestAPI.UseOwnBackend(line);
        game.Saves.ServerSyncAuto(static () => { });
        game.Until(() => line.HasSync);
        Gems(2);
        game.Saves.OnApplicationPause();
        if (isLocked)
            game.Saves.IncSaveLock("TEST");
        line.Opened.SetResult();
        game.Until(() => !game.Saves.HasOngoingApi());
        Assert.Equal(stored, Stored());
    }

    /// <summary>Holds syncs back until the test lets them through to the backend. The game waits for them without a timeout.</summary>
    private sealed class HeldLine(string url) : DelegatingHandler(new SocketsHttpHandler())
    {
        internal TaskCompletionSource Opened { get; } = new();

        internal bool HasSync { get; private set; }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            if (request.Content is { } call
                && (await call.ReadAsStringAsync(cancellationToken)).Contains("AutoSync", StringComparison.Ordinal))
            {
                HasSync = true;
                await Opened.Task;
            }
            request.RequestUri = new Uri(new Uri(url), request.RequestUri!.PathAndQuery);
            return await base.SendAsync(request, cancellationToken);
        }
    }

    [Fact]
    public void Accounts_can_be_read_again_once_their_encryption_key_is_back()
    {
        game.Start();
        string first = game.Save.pid!;
        game.Sync();
        GameRun.Stop();
        string[] keys = [.. Directory.GetFiles(DataPath.persistentDataPath, "device.key*")];
        byte[] key = File.ReadAllBytes(keys[0]);
        Array.ForEach(keys, File.Delete);
        game.Start();
        Assert.NotEqual(first, game.Save.pid);
        GameRun.Stop();
        File.WriteAllBytes(keys[0], key);
        game.Start();
        AccountSubManager accounts = MetaManager.instance!.GetSubManager<AccountSubManager>()!;
        Assert.Equal(2, accounts.GetNumTolAuthClients());
        Assert.NotNull(accounts.GetTolAuthClientByPid(first));
    }

    [Fact]
    public void An_unplayable_save_is_replaced_by_the_version_before_also_on_the_backend()
    {
        game.Start();
        Gems(1);
        game.Sync();
        game.Saves.SaveNow();
        foreach (string backup in Directory.GetFiles(Path.Combine(DataPath.persistentDataPath, "saves"), "*.1"))
            File.SetLastWriteTimeUtc(backup, DateTime.UtcNow.AddHours(-1));
        Gems(2);
        game.Sync();
        game.Saves.SaveNow();
        // Nothing is restored if no version can be played, or if the latest one can: then the fault is not in the save.
        Assert.False(game.Saves.RestoreOlderVersion(static _ => false));
        Assert.False(game.Saves.RestoreOlderVersion(static _ => true));
        Assert.True(game.Saves.RestoreOlderVersion(static data => data.metaSave.resourceManager.Get(SpecType.Gems) != 2));
        GameRun.Stop();
        game.Start();
        Assert.Equal((1, 1), (Gems(), Stored()));
        Assert.NotEmpty(Directory.GetFiles(Path.Combine(DataPath.persistentDataPath, "saves"), "*.bad-*"));
    }

    [Fact]
    public void A_truncated_account_file_does_not_lose_the_save()
    {
        game.Start();
        string pid = game.Save.pid!;
        Gems(8);
        GameRun.Stop();
        string record = Path.Combine(DataPath.persistentDataPath, "TOL_AUTH_MODEL.secret");
        File.WriteAllBytes(record, File.ReadAllBytes(record)[..50]);

        game.Start();
        Assert.Equal(pid, game.Save.pid);
        Assert.Equal(8, Gems());
    }

    /// <summary>
    /// After the backend has refused the save as too large, the game continues with its local save and ignores conflicts until the backend
    /// accepts a save again.
    /// </summary>
    [Fact]
    public void A_save_that_is_too_long_for_the_backend_is_still_kept_on_the_disk()
    {
        game.Start();
        var backend = new FixedReply { Status = HttpStatusCode.RequestEntityTooLarge };
        TolRestAPI.UseOwnBackend(backend);
        Gems(3);
        game.Sync();
        game.Sync();
        game.Accept("Save/TooLarge");
        game.Saves.OnSyncError();
        Gems(4);
        Assert.True(game.Saves.SaveNow());
        Assert.Empty(game.Dialogs);

        (backend.Status, backend.Text) = (HttpStatusCode.OK, """{"errorMessage":"ConditionalUpdateError"}""");
        game.Saves.ServerCheck();
        game.Until(() => game.Dialogs.Count > 0);
        Assert.Equal("Error/TendedTwice", game.Dialogs[0].Content.term);
        Gems(5);
        GameRun.Stop();

        game.Dialogs.Clear();
        TolRestAPI.OverrideBackendURL(game.Server.Url, null);
        game.Start();
        Assert.Equal((5, 5), (Gems(), Stored()));
    }

    private sealed class FixedReply : HttpMessageHandler
    {
        internal HttpStatusCode Status { get; set; }

        internal string Text { get; set; } = "";

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            Task.FromResult(new HttpResponseMessage(Status) { Content = new StringContent(Text) });
    }

    private static PlayerAuxSubManager Aux => MetaManager.instance!.GetSubManager<PlayerAuxSubManager>()!;

    private static string? Name => Aux.GetDbPlayerAux()?.playerAuxData!.nameManager!.name;

    /// <summary>Number of gems in the backend's save.</summary>
    private IdleNum Stored()
    {
        TolAuthClient account = MetaManager.instance!.GetSubManager<AccountSubManager>()!.GetCurTolAuthClient()!;
        using Client client = new Client(game.Server!).SignIn(account.pid!, account.password!);
        return GemsOf(SerializerUtil.Deserialize<dbPlayer>(client.Load().ToJsonString())!);
    }

    private static IdleNum GemsOf(dbPlayer document) => document.playerData.metaSave.resourceManager.Get(SpecType.Gems);

    /// <summary>Returns the current save as another computer would have saved it after playing on.</summary>
    private string Play(string write, int gems)
    {
        dbPlayer document = SerializerUtil.Deserialize<dbPlayer>(SerializerUtil.Serialize(game.Save))!;
        document.playerData.metaSave.resourceManager.Modify(SpecType.Gems, gems - GemsOf(document));
        document.lineage.writes.Add(write);
        document.lineage.mark += (ulong)gems;
        return SerializerUtil.Serialize(document);
    }

    private IdleNum Gems() => GemsOf(game.Save);

    private void Gems(int number) => game.Save.playerData.metaSave.resourceManager.Modify(SpecType.Gems, number - Gems());
}
