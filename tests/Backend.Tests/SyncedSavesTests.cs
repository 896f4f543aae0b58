using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Loot;

namespace Merrowdale.Tests;

/// <summary>A sync program shares the folder of saves with other computers, but not the accounts.</summary>
public sealed class SyncedSavesTests : IDisposable
{
    private readonly GameRun game = new();

    public void Dispose() => game.Dispose();

    private static string Folder => Path.Combine(DataPath.persistentDataPath, "saves");

    private static AccountSubManager Accounts => MetaManager.instance!.GetSubManager<AccountSubManager>()!;

    private IdleNum Gems => game.Save.playerData.metaSave.resourceManager.Get(SpecType.Gems);

    /// <summary>Earlier versions named a backup after all accounts that it had been through.</summary>
    [Fact]
    public void A_save_can_move_to_a_new_account_any_number_of_times()
    {
        const string Oldest = "the oldest backup";
        game.Start();
        Save(gems: 7);
        GameRun.Stop();
        string former = string.Concat("abcd".Select(static account => $".from-{new string(account, 32)}.json"));
        File.WriteAllText(Directory.GetFiles(Folder, "*.json").Single() + former, Oldest);
        for (int move = 1; move <= 7; move++)
        {
            Array.ForEach(Directory.GetFiles(DataPath.persistentDataPath, "TOL_AUTH_MODEL*"), File.Delete);
            game.Start();
            Assert.Equal(7, Gems);
            GameRun.Stop();
        }
        Assert.Single(Directory.GetFiles(Folder), static file => File.ReadAllText(file) == Oldest);
    }

    [Fact]
    public void Two_computers_that_share_only_the_saves_take_turns_in_one_garden_without_adding_accounts()
    {
        const string First = "game", Second = "second computer";
        (string here, string there) = (First, Second);
        for (int turn = 0; turn < 6; turn++, (here, there) = (there, here))
        {
            game.Start(here);
            Assert.Equal((turn, 1), (Gems, Accounts.GetNumTolAuthClients()));
            Save(gems: turn + 1);
            game.Close();
            Directory.CreateDirectory(Path.Combine(game.Folder, there));
            Directory.Move(Folder, Path.Combine(game.Folder, there, "saves"));
        }
    }

    /// <summary>
    /// Each computer has its own backend and accounts. The sync program brings changed files, but doesn't delete any. In the end, one
    /// computer loses its accounts.
    /// </summary>
    [Fact]
    public void With_the_backend_inside_the_game_a_save_from_another_computer_stays_under_its_account()
    {
        string? pid = null;
        for (int turn = 0; turn < 6; turn++)
        {
            StartAlone(turn % 2 == 0 ? "first" : "second");
            pid ??= game.Save.pid;
            Assert.Equal((pid, turn, 1), (game.Save.pid, Gems, Accounts.GetNumTolAuthClients()));
            Save(gems: turn + 1);
            game.Close();
            Bring(from: turn % 2 == 0 ? "first" : "second", to: turn % 2 == 0 ? "second" : "first");
        }
        Array.ForEach(Directory.GetFiles(DataPath.persistentDataPath, "TOL_AUTH_MODEL*"), File.Delete);
        StartAlone("second");
        Assert.Equal((pid, 6, 1), (game.Save.pid, Gems, Accounts.GetNumTolAuthClients()));
        Assert.All(Directory.GetFiles(Folder), file => Assert.StartsWith(pid!, Path.GetFileName(file), StringComparison.Ordinal));
        Assert.Empty(game.Dialogs);
    }

    /// <summary>Both computers find the conflict copy before the sync program has told them what the other one does with it.</summary>
    [Fact]
    public void A_garden_played_on_two_computers_at_once_gets_the_same_second_account_on_both()
    {
        string pid = ShareGarden();
        string copy = Save(gems: 5);
        game.Close();
        StartAlone("first");
        Save(gems: 9);
        game.Close();
        File.WriteAllText(Path.Combine(Folder, pid + " (conflicted copy).json"), copy);
        Bring("first", "second");
        foreach (string computer in new[] { "first", "second", "first" })
        {
            StartAlone(computer);
            Assert.Equal((9, 2), (Gems, Accounts.GetNumTolAuthClients()));
            game.Close();
            Bring(computer, computer == "first" ? "second" : "first");
        }
        Assert.Empty(game.Dialogs);
    }

    /// <summary>
    /// The first computer finds an earlier conflict copy than the second one. Then the sync program brings the second one the account that
    /// the first one has added, and keeps a file that this replaces as another conflict copy.
    /// </summary>
    [Fact]
    public void An_early_and_a_late_conflict_copy_of_a_garden_do_not_replace_each_other()
    {
        string pid = ShareGarden();
        string early = Save(gems: 5), late = Save(gems: 7);
        game.Close();
        StartAlone("first");
        Save(gems: 9);
        game.Close();
        Bring("first", "second");
        string added = Add("first", early), replaced = Add("second", late);
        File.Copy(replaced, replaced.Replace(".json", " (conflicted copy).json", StringComparison.Ordinal));
        File.Copy(added, Path.Combine(Folder, Path.GetFileName(added)), overwrite: true);
        StartAlone("second");
        Assert.Contains(7, StoredGems);

        string Add(string computer, string copy)
        {
            File.WriteAllText(Path.Combine(game.Folder, computer, "saves", pid + " (conflicted copy).json"), copy);
            StartAlone(computer);
            string account = Accounts.UsableAccounts.Last().pid!;
            game.Close();
            return Path.Combine(Folder, account + ".json");
        }
    }

    /// <summary>
    /// The second computer's save arrives in the first one's open game. Then there is no room for one file after the other: a folder in the
    /// place of the temporary file lets the write fail.
    /// </summary>
    [Fact]
    public void If_the_disk_is_full_another_computers_save_is_offered_once_there_is_room()
    {
        string pid = ShareGarden();
        string other = Save(gems: 5), run = game.Save.lineage.writes[^1].Split('/')[0];
        game.Close();

        StartAlone("first");
        Save(gems: 8);
        string kept = Path.Combine(Folder, $"{pid}-{run}.json"),
            accounts = Path.Combine(DataPath.persistentDataPath, "TOL_AUTH_MODEL.secret");
        Directory.CreateDirectory(kept + ".new");
        File.WriteAllText(Path.Combine(Folder, pid + ".json"), other);
        Save(gems: 9);
        Assert.False(IsListShown(noRoomFor: kept));
        // With room, the save gets the same account on each computer.
        GameRun.Stop();
        game.Copy(DataPath.persistentDataPath, "third");
        StartAlone("third");
        string added = Accounts.UsableAccounts.Last().pid + ".json";
        Assert.False(IsListShown(noRoomFor: Path.Combine(game.Folder, "first", "saves", added)));
        Assert.False(IsListShown(noRoomFor: accounts));
        Assert.True(IsListShown());
        Assert.Equal([9, 5], StoredGems);
        Assert.False(IsListShown());
        Assert.Empty(game.Dialogs);

        bool IsListShown(string? noRoomFor = null)
        {
            GameRun.Stop();
            if (noRoomFor != null)
                Directory.CreateDirectory(noRoomFor + ".new");
            game.StartInnerBackend(Path.Combine("first", "backend"));
            game.Begin("first");
            bool isShown = false;
            game.Until(() => (isShown |= MetaManager.overrideInitGameState == TolScene.ChooseAccount) | GameRun.IsStarted);
            game.Until(static () => GameRun.IsStarted);
            Assert.Equal(9, Gems);
            if (noRoomFor != null)
                Directory.Delete(noRoomFor + ".new");
            return isShown;
        }
    }

    /// <summary>
    /// The third computer has already given a conflict copy an account of its own. Of that account's save, the sync program has brought the
    /// first computer only the name so far.
    /// </summary>
    [Fact]
    public void A_save_that_cannot_be_read_yet_waits_and_blocks_neither_the_own_garden_nor_a_new_one()
    {
        string pid = ShareGarden(), copy = Save(gems: 5);
        game.Close();
        StartAlone("first");
        Save(gems: 9);
        game.Close();
        string here = Folder, own = Path.Combine(here, pid + ".json");
        File.WriteAllText(Path.Combine(here, pid + " (conflicted copy).json"), copy);
        game.Copy(DataPath.persistentDataPath, "third");
        StartAlone("third");
        string added = Accounts.UsableAccounts.Last().pid + ".json";
        GameRun.Stop();
        File.Copy(Path.Combine(Folder, added), Path.Combine(here, added));
        using (new FileStream(Path.Combine(here, added), FileMode.Open, FileAccess.Read, FileShare.None))
        {
            // Without the own save, the other one may be the same garden in a later state, moved by another computer.
            File.Move(own, own + ".away");
            StopAndBegin();
            game.Accept("Save/Closed");
            File.Move(own + ".away", own);
            StopAndBegin();
            game.Until(static () => GameRun.IsStarted);
            Assert.Equal((9, 1), (Gems, Accounts.GetNumTolAuthClients()));

            bool isDeleted = false;
            Accounts.ServerDeleteAccount(_ => isDeleted = true);
            game.Until(() => isDeleted);
            Assert.Equal(TolScene.ChooseAccount, MetaManager.overrideInitGameState);
            StopAndBegin();
            game.Until(static () => GameRun.IsStarted);
            Assert.Equal((0, 1), (Gems, Accounts.GetNumTolAuthClients()));
        }
        StopAndBegin();
        game.Until(static () => GameRun.IsStarted);
        Assert.Equal([0, 5], StoredGems);
        Assert.Empty(game.Dialogs);

        void StopAndBegin()
        {
            GameRun.Stop();
            game.StartInnerBackend(Path.Combine("first", "backend"));
            game.Begin("first");
        }
    }

    /// <summary>The sync program has brought another computer's save, but of the file with its name and rooms only the file name.</summary>
    [Fact]
    public void With_a_shared_backend_a_save_whose_name_cannot_be_read_yet_is_not_copied_at_each_start()
    {
        game.Start();
        string pid = game.Save.pid!, other = new('a', 32), save = Path.Combine(Folder, other + ".json");
        File.WriteAllText(save, Save(gems: 5).Replace(pid, other, StringComparison.Ordinal));
        using (new FileStream(Path.ChangeExtension(save, ".aux"), FileMode.Create, FileAccess.Write, FileShare.None))
        {
            GameRun.Stop();
            game.Start();
        }
        GameRun.Stop();
        game.Start();
        Assert.Equal([5, 5], StoredGems);
    }

    /// <summary>As above, but on a new computer, which has no garden of its own to open meanwhile.</summary>
    [Fact]
    public void With_a_shared_backend_a_first_start_that_cannot_read_the_name_yet_leaves_no_copy_of_the_save()
    {
        game.Start();
        GameRun.Stop();
        Array.ForEach(Directory.GetFiles(DataPath.persistentDataPath, "TOL_AUTH_MODEL*"), File.Delete);
        string save = Directory.GetFiles(Folder, "*.json").Single();
        using (new FileStream(Path.ChangeExtension(save, ".aux"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None))
        {
            game.Begin();
            game.Accept("Save/Closed");
        }
        Assert.Equal([save], Directory.GetFiles(Folder, "*.json"));
    }

    /// <summary>The player has copied the save from another user account of this computer.</summary>
    [Theory]
    [InlineData(".json")]
    [InlineData(" (copy).json")]
    public void A_save_that_belongs_to_another_user_is_named_once_and_can_be_chosen_later(string ending)
    {
        if (!OperatingSystem.IsLinux())
            return;
        game.Start();
        string pid = game.Save.pid!, owner = ending == ".json" ? new('a', 32) : pid, copied = Path.Combine(Folder, owner + ending),
            own = Save(gems: 5);
        Save(gems: 9);
        string run = game.Save.lineage.writes[^1].Split('/')[0];
        File.WriteAllText(copied, own.Replace(pid, owner, StringComparison.Ordinal).Replace(run, "elsewhere", StringComparison.Ordinal));
        using (new DeniedFile(copied))
        {
            Restart();
            game.Until(() => game.Dialogs.Count > 0);
            Assert.Equal(copied, Assert.Single(game.Dialogs).Footnote.ToString());
            // The message stays until the player has closed it.
            game.Dialogs.Clear();
            Restart();
            game.Accept("Save/Closed");
            Restart();
            FrameLoop.Run(0.2f);
            Assert.Empty(game.Dialogs);
        }
        Restart();
        Assert.Equal([9, 5], StoredGems);

        void Restart()
        {
            GameRun.Stop();
            game.Start();
        }
    }

    /// <summary>
    /// The first computer stays open, and asks for the standings of a race again and again. The name from the second one arrives meanwhile.
    /// </summary>
    [Fact]
    public void A_name_given_on_one_computer_is_not_replaced_by_the_older_one_of_a_game_left_open()
    {
        StartAlone("first");
        SetName("Momo");
        game.Close();
        Bring("first", "second");
        StartAlone("second");
        SetName("Zoe");
        game.Close();

        StartAlone("first");
        for (int i = 0; i < 3; i++)
            AskForStandings();
        game.Saves.SaveNow();
        Bring("second", "first");
        AskForStandings();
        GameRun.Stop();
        StartAlone("first");
        Assert.Equal("Zoe", Name);
        GameRun.Stop();
        Bring("first", "second");
        StartAlone("second");
        Assert.Equal("Zoe", Name);

        void SetName(string name) => Call("setName", new KeyValuePair<string, object?>("name", name));

        void AskForStandings() => Call("raceSync", new("eventId", "R"), new("startAt", ServerTime.Unix), new("endAt", ServerTime.Unix + 86400),
            new("entries", Array.Empty<object>()));
    }

    /// <summary>Each sync program has its own way to name conflict copies.</summary>
    [Theory]
    [InlineData(" (conflicted copy)")]
    [InlineData("-laptop")]
    [InlineData(".conflict-20261230-121500")]
    public void A_conflict_copy_that_arrives_before_its_save_is_opened(string ending)
    {
        game.Start();
        string name = game.Save.pid!, save = Save(gems: 5), copy = Save(gems: 9);
        GameRun.Stop();

        DataPath.Use(Path.Combine(game.Folder, "second computer"));
        Directory.CreateDirectory(Folder);
        File.WriteAllText(Path.Combine(Folder, name + ending + ".json"), copy);
        game.Start("second computer");
        Assert.Equal(9, Gems);
        GameRun.Stop();
        File.WriteAllText(Path.Combine(Folder, name + ".json"), save);
        game.Start("second computer");
        Assert.Equal(9, Gems);
    }

    /// <summary>The player has put back an older save, and later deletes the account. Copies of the newer save lie in the folder.</summary>
    [Fact]
    public void Files_that_the_player_has_named_are_left_alone()
    {
        game.Start();
        string save = Path.Combine(Folder, game.Save.pid + ".json"), older = Save(gems: 5), newer = Save(gems: 9);
        GameRun.Stop();
        string[] own = [Path.Combine(Folder, "newer.json"), Path.Combine(Folder, "my garden.json")];
        Array.ForEach(own, file => File.WriteAllText(file, newer));
        File.WriteAllText(save, older);
        game.Start();
        Assert.Equal(5, Gems);

        File.WriteAllText(save.Replace(".json", " (conflicted copy).json", StringComparison.Ordinal), newer);
        bool isDeleted = false;
        Accounts.ServerDeleteAccount(_ => isDeleted = true);
        game.Until(() => isDeleted);
        GameRun.Stop();
        game.Start();
        Assert.Equal((0, 1), (Gems, Accounts.GetNumTolAuthClients()));
        Assert.All(own, file => Assert.Equal(newer, File.ReadAllText(file)));
    }

    /// <summary>Number of gems in the save of each account.</summary>
    private static IEnumerable<IdleNum> StoredGems => Accounts.UsableAccounts.Select(static account => SerializerUtil.Deserialize<dbPlayer>(
        File.ReadAllText(Path.Combine(Folder, account.pid + ".json")))!.playerData.metaSave.resourceManager.Get(SpecType.Gems));

    private string? Name
    {
        get
        {
            game.Until(() => Aux.GetDbPlayerAux() != null);
            return Aux.GetDbPlayerAux()!.playerAuxData!.nameManager!.name;
        }
    }

    private static PlayerAuxSubManager Aux => MetaManager.instance!.GetSubManager<PlayerAuxSubManager>()!;

    private void Call(string action, params KeyValuePair<string, object?>[] values)
    {
        bool isDone = false;
        game.Until(Aux.IsInit);
        Aux.ServerGeneric(action, _ => isDone = true, isAddDbPlayerData: false, values);
        game.Until(() => isDone);
    }

    /// <summary>Starts the game with the backend inside it, as players have it.</summary>
    private void StartAlone(string computer)
    {
        game.StartInnerBackend(Path.Combine(computer, "backend"));
        game.Start(computer);
    }

    /// <summary>Begins a garden on the first computer, and opens it on the second one. Returns its account ID.</summary>
    private string ShareGarden()
    {
        StartAlone("first");
        Save(gems: 1);
        game.Close();
        Bring("first", "second");
        StartAlone("second");
        return game.Save.pid!;
    }

    /// <summary>Brings all saves to another computer. Files that are only there stay.</summary>
    private void Bring(string from, string to)
    {
        string target = Directory.CreateDirectory(Path.Combine(game.Folder, to, "saves")).FullName;
        foreach (string file in Directory.GetFiles(Path.Combine(game.Folder, from, "saves")))
            File.Copy(file, Path.Combine(target, Path.GetFileName(file)), overwrite: true);
    }

    /// <summary>Saves the garden with a number of gems. Returns the content of the file.</summary>
    private string Save(int gems)
    {
        game.Save.playerData.metaSave.resourceManager.resources[SpecType.Gems] = new IdleNum(gems);
        Assert.True(game.Saves.SaveNow());
        return File.ReadAllText(Path.Combine(Folder, game.Save.pid + ".json"));
    }
}
