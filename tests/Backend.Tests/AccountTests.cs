using System.Text.Json.Nodes;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests;

public sealed class AccountTests : IDisposable
{
    private readonly GameRun game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_player_with_several_gardens_opens_the_chosen_one()
    {
        game.Start();
        game.Sync();
        string first = game.Save.pid!;
        using Client other = new Client(game.Server!).SignUp(), broken = new Client(game.Server!).SignUp();
        other.Load();
        JsonObject damaged = broken.Load();
        damaged["playerData"]!["metaSave"] = 7;
        broken.Save(damaged);
        AccountSubManager accounts = MetaManager.instance!.GetSubManager<AccountSubManager>()!;
        foreach (Client client in new[] { other, broken })
            accounts.AddTolAuthClient(new TolAuthClient(client.Pid, client.Password, client.Token));

        ChooseAccountManager scene = GameObject.Instantiate(Templates.Load("scenes/ChooseAccount")!).GetComponent<ChooseAccountManager>()!;
        ChooseAccountView view = scene.view!;
        game.Until(() => view.IsInitialized);
        Assert.Equal(first, view.SelectedPid);
        // The one that can't be read is left out.
        Assert.Equal(new HashSet<string?> { first, other.Pid }, view.scroller!.Players.Select(static p => p.pid).ToHashSet());

        view.scroller.GetActiveCells().OfType<ChooseAccountCell>().Single(c => c.Player!.pid == other.Pid).selectButton!.OnClick();
        view.confirmButton!.OnClick();
        GameObject.Destroy(scene.GameObject);
        GameRun.Stop();
        game.Start();
        Assert.Equal(other.Pid, game.Save.pid);
    }

    [Fact]
    public void Of_several_gardens_without_an_account_the_newest_opens_and_the_others_can_be_chosen()
    {
        game.Start();
        string pid = game.Save.pid!, older = new('a', 32);
        GameRun.Stop();
        string save = Path.Combine(DataPath.persistentDataPath, "saves", pid + ".json"), other = save.Replace(pid, older);
        File.WriteAllText(other, File.ReadAllText(save).Replace(pid, older).Replace("\"playerAge\":", "\"playerAge\":77,\"was\":"));
        File.SetLastWriteTimeUtc(other, DateTime.UtcNow.AddDays(-1));
        foreach (string record in Directory.GetFiles(DataPath.persistentDataPath, "TOL_AUTH_MODEL*"))
            File.Delete(record);

        game.Start();
        Assert.NotEqual(77, game.Save.playerData.playerAge);
        ChooseAccountManager scene = GameObject.Instantiate(Templates.Load("scenes/ChooseAccount")!).GetComponent<ChooseAccountManager>()!;
        game.Until(() => scene.view!.IsInitialized);
        Assert.Single(scene.view!.scroller!.Players, static p => p.playerData.playerAge == 77);
        Assert.Equal(2, scene.view.scroller.Players.Count);
    }

    [Fact]
    public void A_garden_that_was_given_back_is_gone_for_good_on_every_computer()
    {
        game.Start();
        game.Sync();
        game.Copy(DataPath.persistentDataPath, "second computer");
        string pid = game.Save.pid!;
        using Client stillPlaying = new Client(game.Server!).SignIn(pid, MetaManager.instance!.GetSubManager<AccountSubManager>()!.GetCurTolAuthClient()!.password!);
        JsonObject document = stillPlaying.Load();
        string? answer = "none";
        MetaManager.instance!.GetSubManager<AccountSubManager>()!.ServerDeleteAccount(error => answer = error);
        game.Until(() => answer != "none");
        Assert.Null(answer);
        Assert.Equal("JWT_EXPIRED", Client.ErrorOf(stillPlaying.Save(document)));
        GameRun.Stop();
        game.Start();
        AssertGone();

        GameRun.Stop();
        game.Begin("second computer");
        game.Accept("Save/GivenBack");
        GameRun.Stop();
        game.Start("second computer");
        AssertGone();

        void AssertGone()
        {
            Assert.NotEqual(pid, game.Save.pid);
            Assert.DoesNotContain(Directory.GetFiles(DataPath.persistentDataPath, "*", SearchOption.AllDirectories), file => file.Contains(pid));
        }
    }
}
