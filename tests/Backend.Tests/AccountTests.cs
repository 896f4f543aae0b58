/*
 * Checks which garden the game opens, offers or deletes when a player has several accounts,
 * several computers or a backend that lost its data. A test typically starts the game through
 * GameRun, stops it, changes the save files, the account record or the backend's files, and starts
 * it again to see which account ID is open. Tests of the list of gardens instantiate the
 * ChooseAccount scene themselves and must wait until its view is initialized before they read the
 * scroller. The running game is reached through static members, so a test has to stop one run
 * before it starts the next.
 */
using System.Text.Json.Nodes;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.View;
using Tolvane.Social;

namespace Merrowdale.Tests;

public sealed class AccountTests : IDisposable
{
    private readonly GameRun game = new();

    private static AccountSubManager Accounts => MetaManager.instance!.GetSubManager<AccountSubManager>()!;

    public void Dispose()
    {
        // This field is static and outlives the test. If it kept the ChooseAccount scene, the next
        // test's game would start with that setting.
        MetaManager.overrideInitGameState = TolScene.Invalid;
        game.Dispose();
    }

    [Fact]
    public void A_player_with_several_gardens_opens_the_chosen_one()
    {
        game.Start();
        game.Sync();
        string first = game.Save.pid!;
        using Client other = new Client(game.Server!).SignUp(), broken = new Client(game.Server!).SignUp();
        other.Load();
        JsonObject damaged = broken.Load();
        // A number stands where the save needs an object, so the document is still valid JSON but
        // no longer a usable save.
        damaged["playerData"]!["metaSave"] = 7;
        broken.Save(damaged);
        AccountSubManager accounts = MetaManager.instance!.GetSubManager<AccountSubManager>()!;
        // The accounts were created by separate clients, so this computer doesn't know them yet.
        // With ID, password and token added, the scene can list them next to the game's own
        // account.
        foreach (Client client in new[] { other, broken })
            accounts.AddTolAuthClient(new TolAuthClient(client.Pid, client.Password, client.Token));

        ChooseAccountManager scene = GameObject.Instantiate(Templates.Load("scenes/ChooseAccount")!).GetComponent<ChooseAccountManager>()!;
        ChooseAccountView view = scene.view!;
        game.Until(() => view.IsInitialized);
        Assert.Equal(first, view.SelectedPid);
        // The account whose save is damaged isn't offered.
        Assert.Equal(new HashSet<string?> { first, other.Pid }, view.scroller!.Players.Select(static p => p.pid).ToHashSet());

        // Choosing takes two steps: the cell's button selects a garden and the confirm button
        // accepts it. The restart below then shows that the choice outlasts the run.
        view.scroller.GetActiveCells().OfType<ChooseAccountCell>().Single(c => c.Player!.pid == other.Pid).selectButton!.OnClick();
        view.confirmButton!.OnClick();
        GameObject.Destroy(scene.GameObject);
        GameRun.Stop();
        game.Start();
        Assert.Equal(other.Pid, game.Save.pid);
    }

    /// <summary>
    /// Another computer that shares the save folder, or the backend, has played on. If each has a state that the other lacks, the list shows
    /// the later one, or with a shared backend always the backend's.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_list_of_gardens_shows_the_latest_state_whether_the_disk_has_it_or_the_backend(bool isShared)
    {
        // The inner backend has to be in place before the game starts, since the game already
        // talks to its backend while starting.
        if (!isShared)
            game.StartInnerBackend();
        game.Start();
        string file = Path.Combine(DataPath.persistentDataPath, "saves", game.Save.pid + ".json");
        // Makes three versions of the save file, with 1, 2 and 3 gems. Only the second is synced,
        // so the backend stays at 2 gems while states[0] is behind it and states[2] is ahead of
        // it.
        string[] states = [.. Enumerable.Range(1, 3).Select(gems =>
        {
            game.Save.playerData.metaSave.resourceManager.resources[SpecType.Gems] = new IdleNum(gems);
            Assert.True(game.Saves.SaveNow());
            if (gems == 2)
                game.Sync();
            return File.ReadAllText(file);
        })];
        // The last write in the lineage has the form run/number. Replacing the run in a file makes
        // its writes look like those of another computer, so that disk and backend each have a
        // state the other lacks.
        string run = game.Save.lineage.writes[^1].Split('/')[0];
        // The game is still running while the loop swaps the file. A save of its own would
        // overwrite the state under test.
        game.Saves.IncSaveLock("TEST");
        // An older file loses to the backend's 2 gems, and a file that continues the backend's
        // state wins with 3. With writes from elsewhere, the older file still loses, and the one
        // with 3 gems wins only against an inner backend.
        foreach ((string onDisk, int shown) in new[]
        {
            (states[0], 2), (states[2], 3), (states[0].Replace(run, "elsewhere"), 2), (states[2].Replace(run, "elsewhere"), isShared ? 2 : 3)
        })
        {
            File.WriteAllText(file, onDisk);
            ChooseAccountManager scene = GameObject.Instantiate(Templates.Load("scenes/ChooseAccount")!).GetComponent<ChooseAccountManager>()!;
            game.Until(() => scene.view!.IsInitialized);
            // Single also checks that the copies on disk and in the backend appear as one garden,
            // not two.
            Assert.Equal(shown, Assert.Single(scene.view!.scroller!.Players).playerData.metaSave.resourceManager.Get(SpecType.Gems));
            GameObject.Destroy(scene.GameObject);
        }
    }

    [Fact]
    public void Of_several_gardens_without_an_account_the_newest_opens_and_the_others_can_be_chosen()
    {
        game.Start();
        string pid = game.Save.pid!, older = new('a', 32);
        GameRun.Stop();
        string save = Path.Combine(DataPath.persistentDataPath, "saves", pid + ".json"), other = save.Replace(pid, older);
        // Turns "playerAge":30, for example, into "playerAge":77,"was":30. That stays valid JSON
        // whatever the age was, and 77 marks the copy from here on.
        File.WriteAllText(other, File.ReadAllText(save).Replace(pid, older).Replace("\"playerAge\":", "\"playerAge\":77,\"was\":"));
        // Both files were written just now, so the copy is dated back a day to make the game's own
        // save clearly the newest.
        File.SetLastWriteTimeUtc(other, DateTime.UtcNow.AddDays(-1));
        // Without the account records, the next start has only the save files to go by.
        foreach (string record in Directory.GetFiles(DataPath.persistentDataPath, "TOL_AUTH_MODEL*"))
            File.Delete(record);

        game.Start();
        Assert.NotEqual(77, game.Save.playerData.playerAge);
        ChooseAccountManager scene = GameObject.Instantiate(Templates.Load("scenes/ChooseAccount")!).GetComponent<ChooseAccountManager>()!;
        game.Until(() => scene.view!.IsInitialized);
        Assert.Single(scene.view!.scroller!.Players, static p => p.playerData.playerAge == 77);
        Assert.Equal(2, scene.view.scroller.Players.Count);
    }

    /// <summary>
    /// The player has copied a save from another computer into the save folder. The next start asks which save to open; otherwise the
    /// copied one would never be seen.
    /// </summary>
    [Fact]
    public void A_save_copied_into_the_save_folder_can_be_chosen_at_the_next_start()
    {
        game.Start();
        string pid = game.Save.pid!, other = new('a', 32), save = Path.Combine(DataPath.persistentDataPath, "saves", pid + ".json");
        GameRun.Stop();
        File.WriteAllText(save.Replace(pid, other),
            File.ReadAllText(save).Replace(pid, other).Replace("\"playerAge\":", "\"playerAge\":77,\"was\":"));
        // Begin returns before the game has started, so the test can watch the start scene change
        // to ChooseAccount on the way.
        game.Begin();
        game.Until(static () => MetaManager.overrideInitGameState == TolScene.ChooseAccount);
        game.Until(static () => GameRun.IsStarted);
        // Until the player chooses, the garden that was played before stays the open one.
        Assert.Equal(pid, game.Save.pid);
        ChooseAccountManager scene = GameObject.Instantiate(Templates.Load("scenes/ChooseAccount")!).GetComponent<ChooseAccountManager>()!;
        game.Until(() => scene.view!.IsInitialized);
        // False sorts before true, so this demands exactly one garden without the mark and one
        // with it.
        Assert.Equal([false, true], scene.view!.scroller!.Players.Select(static p => p.playerData.playerAge == 77).Order());
        // If the chosen save can't be opened just now, the player can still choose the other one.
        string copied = scene.view.scroller.Players.Single(p => p.pid != pid).pid!;
        // Each file in turn is held open without sharing while the copied garden is confirmed.
        // OpenOrCreate also covers an .aux file that doesn't exist yet.
        foreach (string ending in new[] { ".json", ".aux" })
            using (new FileStream(Path.Combine(Path.GetDirectoryName(save)!, copied + ending), FileMode.OpenOrCreate, FileAccess.ReadWrite,
                FileShare.None))
                scene.OnPlayerConfirmed(copied);
        Assert.Equal(pid, Accounts.GetCurTolAuthClient()!.pid);
        // There is one message for each of the two attempts, and the account has not changed.
        Assert.Equal(["Save/Closed", "Save/Closed"], game.Dialogs.Select(static d => d.Content.term));
    }

    /// <summary>
    /// Each computer has its own password for the account. A backend that lost its data learns only the password of the first computer that
    /// signs in again, but the other computer must still be able to open the account.
    /// </summary>
    [Theory]
    [InlineData(null, false)]
    [InlineData("a key for both computers", true)]
    public void Two_computers_keep_their_garden_when_the_backend_loses_its_data(string? gardenKey, bool isSigningLost)
    {
        const string Record = "TOL_AUTH_MODEL";
        game.Start("first");
        string pid = game.Save.pid!;
        Accounts.GetCurTolAuthClient()!.gardenKey = gardenKey;
        Accounts.LocalSaveTolAuthModel();
        // The copy is taken after the account record was saved, so both computers know the same
        // account and the same garden key.
        game.Copy(DataPath.persistentDataPath, "second");
        GameRun.Stop();
        // The protected store works in the current data folder, so the second computer's folder
        // must be selected before its record is read and rewritten with another password.
        DataPath.Use(Path.Combine(game.Folder, "second"));
        TolAuthModel second = SerializerUtil.Deserialize<TolAuthModel>(ProtectedStore.Read(Record)!)!;
        second.GetCur()!.password = "of the second computer";
        ProtectedStore.Write(Record, SerializerUtil.Serialize(second));
        game.StopBackend();
        File.Delete(Path.Combine(game.BackendFolder, "backend.db"));
        // Each case leaves the second computer one proof besides its password: either the backend
        // still has its key file, or both computers hold the same garden key.
        if (isSigningLost)
            File.Delete(Path.Combine(game.BackendFolder, "backend.key"));
        game.StartBackend();

        game.Begin("first");
        TolConsentManager.DeclareAge(30);
        // The first computer must finish its calls before it stops. Otherwise the emptied backend
        // might not have learned its password yet, and the second computer would come first.
        game.Until(static () => GameRun.IsStarted && MetaManager.instance!.GetSubManager<PlatformSocialGooglePlaySubManager>() is { } keys
            && keys.IsInit() && !keys.HasOngoingApi());
        GameRun.Stop();
        game.Start("second");
        Assert.Equal(pid, game.Save.pid);
        Assert.Empty(game.Dialogs);
    }

    [Fact]
    public void If_the_account_was_deleted_elsewhere_its_save_is_only_deleted_after_a_question()
    {
        game.Start();
        game.Sync();
        game.Save.playerData.metaSave.resourceManager.Modify(SpecType.Gems, 77);
        game.Saves.SaveNow();
        // Both copies are taken before the deletion, so they still hold the account and its 77
        // gems when their turn comes.
        game.Copy(DataPath.persistentDataPath, "second computer");
        game.Copy(DataPath.persistentDataPath, "third computer");
        string pid = game.Save.pid!;
        using Client stillPlaying = new Client(game.Server!).SignIn(pid,
            MetaManager.instance!.GetSubManager<AccountSubManager>()!.GetCurTolAuthClient()!.password!);
        JsonObject document = stillPlaying.Load();
        // A successful deletion answers with null, so null can't also mean that no answer has
        // arrived. The text "none" marks that state.
        string? answer = "none";
        MetaManager.instance!.GetSubManager<AccountSubManager>()!.ServerDeleteAccount(error => answer = error);
        game.Until(() => answer != "none");
        Assert.Null(answer);
        // This client signed in before the deletion, and its token must have become worthless, or
        // its save would bring the account back.
        Assert.Equal("JWT_EXPIRED", Client.ErrorOf(stillPlaying.Save(document)));
        GameRun.Stop();
        game.Start();
        AssertGone();

        GameRun.Stop();
        game.Begin("second computer");
        // Accepting deletes the save. The following start must then open a different account.
        game.Accept("Save/GivenBack");
        GameRun.Stop();
        game.Start("second computer");
        AssertGone();

        GameRun.Stop();
        game.Begin("third computer");
        // Declining keeps the garden but not the account: the 77 gems turn up under a new ID.
        game.Answer("Save/GivenBack", isYes: false);
        GameRun.Stop();
        game.Start("third computer");
        Assert.NotEqual(pid, game.Save.pid);
        Assert.Equal(77, game.Save.playerData.metaSave.resourceManager.Get(SpecType.Gems));

        void AssertGone()
        {
            Assert.NotEqual(pid, game.Save.pid);
            // This looks for the ID in file paths, not in file contents.
            Assert.DoesNotContain(Directory.GetFiles(DataPath.persistentDataPath, "*", SearchOption.AllDirectories),
                file => file.Contains(pid));
        }
    }
}
