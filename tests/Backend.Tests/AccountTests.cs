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
}
