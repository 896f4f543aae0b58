using System.Text.Json.Nodes;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Loot;

namespace Merrowdale.Tests;

/// <summary>
/// A newer version of the game has written a save that this one can't read. It waits for the update, and its files stay as they are.
/// </summary>
public sealed class NewerSavesTests : IDisposable
{
    private readonly GameRun game = new();

    /// <summary>What a newer version may have changed in the save.</summary>
    private static readonly Dictionary<string, Func<string, string>> changes = new()
    {
        ["a new kind of reward"] = static save => Change(save, "\"resources\":{}", "\"resources\":{\"Stardust\":7}"),
        ["null instead of a value"] = static save => Change(save, "\"metaSave\":{", "\"metaSave\":null,\"newSave\":{"),
        ["deeper nesting"] = static save =>
            Change(save, "\"playerData\":{", $"\"playerData\":{{\"nest\":{new string('[', 500)}{new string(']', 500)},"),
        ["the end is missing"] = static save => save[..(save.Length / 2)],
    };

    public static TheoryData<string> Changes => [.. changes.Keys];

    private static string Folder => Path.Combine(DataPath.persistentDataPath, "saves");

    private static AccountSubManager Accounts => MetaManager.instance!.GetSubManager<AccountSubManager>()!;

    public void Dispose()
    {
        MetaManager.overrideInitGameState = TolScene.Invalid;
        game.Dispose();
    }

    /// <summary>
    /// The save has an older backup that this version can read. A second computer has no account, and may get the save as a conflict copy.
    /// </summary>
    [Theory]
    [MemberData(nameof(Changes))]
    public void A_newer_save_alone_is_left_as_it_is_and_the_player_is_asked_for_the_update(string change)
    {
        game.StartInnerBackend();
        game.Start();
        string saved = Folder, save = Path.Combine(saved, game.Save.pid + ".json");
        GameRun.Stop();
        File.Copy(save, save + ".1", overwrite: true);
        MakeNewer(save, change);
        AssertRefused("game");
        File.Delete(save + ".1");
        File.Move(save, Path.ChangeExtension(save, null) + " (conflicted copy).json");
        AssertRefused("game");

        foreach (string ending in new[] { ".json", " (conflicted copy).json", "-laptop.json" })
        {
            string second = "second" + ending, saves = Directory.CreateDirectory(Path.Combine(game.Folder, second, "saves")).FullName;
            File.Copy(Directory.GetFiles(saved, "*.json").Single(), Path.Combine(saves, Path.GetFileNameWithoutExtension(save) + ending));
            game.StartInnerBackend(second + "/backend");
            AssertRefused(second);
        }
    }

    /// <summary>Another computer's save has come beside the player's own, under an account of its own and as a conflict copy.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_newer_save_from_another_computer_waits_while_the_own_one_is_played(bool isShared)
    {
        if (!isShared)
            game.StartInnerBackend();
        game.Start();
        string pid = game.Save.pid!, other = new('a', 32), save = Path.Combine(Folder, pid + ".json"),
            added = Path.Combine(Folder, other + ".json"), copy = Path.Combine(Folder, pid + " (conflicted copy).json");
        GameRun.Stop();
        File.WriteAllText(added, File.ReadAllText(save).Replace(pid, other, StringComparison.Ordinal));
        File.Copy(save, copy);
        string[] newer = [added, copy];
        Array.ForEach(newer, static file => MakeNewer(file, "a new kind of reward"));
        string[] before = Array.ConvertAll(newer, File.ReadAllText);
        for (int i = 0; i < 2; i++)
        {
            game.Start();
            Assert.Equal((pid, 1), (game.Save.pid, Accounts.GetNumTolAuthClients()));
            Assert.True(game.Saves.SaveNow());
            GameRun.Stop();
        }
        Assert.Equal(before, Array.ConvertAll(newer, File.ReadAllText));
        Assert.Empty(game.Dialogs);
    }

    [Fact]
    public void If_another_garden_can_be_opened_the_player_may_choose_it_and_only_then_it_becomes_the_current_one()
    {
        game.Start();
        string newer = game.Save.pid!;
        using Client elsewhere = new Client(game.Server).SignUp();
        string other = elsewhere.Pid!;
        elsewhere.Load();
        Accounts.AddTolAuthClient(new TolAuthClient(other, elsewhere.Password, elsewhere.Token));
        Accounts.LocalSaveTolAuthModel();
        GameRun.Stop();
        MakeNewer(Path.Combine(Folder, newer + ".json"), "a new kind of reward");
        (string, string)[] before = Files();

        // Closing the message or the list changes nothing.
        for (int i = 0; i < 2; i++)
        {
            game.Begin();
            game.Answer("Save/TooNew", isYes: i > 0);
            if (i > 0)
                game.Until(static () => GameRun.IsStarted);
            GameRun.Stop();
            Assert.Equal(before, Files());
        }
        game.Begin();
        game.Accept("Save/TooNew");
        game.Until(static () => GameRun.IsStarted);
        Assert.Equal(newer, Accounts.GetCurTolAuthClient()!.pid);
        ChooseAccountManager list = GameObject.Instantiate(Templates.Load("scenes/ChooseAccount")!).GetComponent<ChooseAccountManager>()!;
        game.Until(() => list.view!.IsInitialized);
        // The backend still has an older state of the newer save. It isn't offered.
        Assert.Equal(other, Assert.Single(list.view!.scroller!.Players).pid);
        list.OnPlayerConfirmed(other);
        GameRun.Stop();
        game.Start();
        Assert.Equal(other, game.Save.pid);
        GameRun.Stop();
        Assert.Equal(before.Where(file => file.Item1.Contains(newer)), Files().Where(file => file.Item1.Contains(newer)));

        // A newer version has also sent the other save to the shared backend: no list is offered any more.
        JsonObject document = elsewhere.Load();
        document["version"] = 99;
        Assert.Null(Client.ErrorOf(elsewhere.Save(document)));
        game.Begin();
        game.Until(() => game.Dialogs.Count > 0);
        Assert.Equal(("Save/TooNew", "Word/Retry"), (game.Dialogs[0].Content.term, game.Dialogs[0].Accept.term));
    }

    /// <summary>A sync program brings the save into the open game: one that continues the save there, or was played without it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_newer_save_that_arrives_in_an_open_game_is_kept_and_so_is_what_was_played_here(bool isContinued)
    {
        game.StartInnerBackend();
        game.Start();
        string pid = game.Save.pid!, save = Path.Combine(Folder, pid + ".json");
        Assert.True(game.Saves.SaveNow());
        JsonNode newer = JsonNode.Parse(Newer(File.ReadAllText(save), "a new kind of reward"))!;
        newer["lineage"]!["writes"]!.AsArray().Add("elsewhere/1");
        newer["lineage"]!["mark"] = 5;
        if (!isContinued)
        {
            game.Save.playerData.metaSave.resourceManager.resources[SpecType.Gems] = new IdleNum(5);
            Assert.True(game.Saves.SaveNow());
        }
        File.WriteAllText(save, newer.ToJsonString());
        game.Saves.SaveNow();
        GameRun.Stop();
        Assert.Equal(isContinued ? 1 : 2, Directory.GetFiles(Folder, "*.json").Length);
        game.Begin();
        if (isContinued)
        {
            game.Accept("Save/TooNew");
            Assert.Equal(newer.ToJsonString(), File.ReadAllText(save));
            return;
        }
        game.Until(static () => GameRun.IsStarted);
        Assert.Equal((pid, 5, 1),
            (game.Save.pid, game.Save.playerData.metaSave.resourceManager.Get(SpecType.Gems), Accounts.GetNumTolAuthClients()));
        string kept = Path.Combine(Folder, pid + "-elsewhere.json");
        Assert.Equal(newer.ToJsonString().Replace(pid, pid + "-elsewhere", StringComparison.Ordinal), File.ReadAllText(kept));
    }

    /// <summary>
    /// Two computers share the saves and the backend, but not the accounts. The newer one has moved the save to an account of its own. There
    /// may also be another save without an account here, which this version can open.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_newer_save_that_another_computer_has_moved_is_not_replaced_by_an_older_state(bool hasOther)
    {
        game.Start();
        string pid = game.Save.pid!, other = new('a', 32), save = Path.Combine(Folder, pid + ".json");
        GameRun.Stop();
        string old = File.ReadAllText(save);
        File.WriteAllText(Path.Combine(Folder, other + ".json"),
            Newer(File.ReadAllText(save), "a new kind of reward").Replace(pid, other, StringComparison.Ordinal));
        File.Delete(Path.ChangeExtension(save, ".aux"));
        foreach (string file in Directory.GetFiles(Folder, pid + "*"))
            File.Move(file, Path.Combine(Folder, $"{other}.json.from-{Path.GetFileName(file)}"));
        if (!hasOther)
        {
            AssertRefused("game");
            return;
        }
        string third = new('b', 32);
        File.WriteAllText(Path.Combine(Folder, third + ".json"), old.Replace(pid, third, StringComparison.Ordinal));
        game.Begin();
        game.Until(() => game.Dialogs.Count > 0 || GameRun.IsStarted);
        Assert.Equal("Save/TooNew", Assert.Single(game.Dialogs).Content.term);
        Assert.False(File.Exists(save));
    }

    private void AssertRefused(string computer)
    {
        (string, string)[] before = [];
        // Start twice: the second start shows that the first one has changed nothing.
        for (int i = 0; i < 2; i++)
        {
            game.Dialogs.Clear();
            game.Begin(computer);
            if (i == 0)
                before = Files();
            game.Until(() => game.Dialogs.Count > 0 || GameRun.IsStarted);
            Assert.Equal("Save/TooNew", Assert.Single(game.Dialogs).Content.term);
            Assert.False(GameRun.IsStarted);
            GameRun.Stop();
            Assert.Equal(before, Files());
        }
    }

    private static (string Name, string Content)[] Files() =>
        [.. Directory.GetFiles(Folder).Order().Select(static file => (file, File.ReadAllText(file)))];

    private static void MakeNewer(string file, string change) => File.WriteAllText(file, Newer(File.ReadAllText(file), change));

    private static string Newer(string save, string change) => changes[change](Change(save, "\"version\":1", "\"version\":99"));

    private static string Change(string save, string from, string to)
    {
        Assert.Contains(from, save, StringComparison.Ordinal);
        return save.Replace(from, to, StringComparison.Ordinal);
    }
}
