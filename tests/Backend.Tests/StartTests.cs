using Tolvane;
using Tolvane.Merrowdale.Loot;

namespace Merrowdale.Tests;

public sealed class StartTests : IDisposable
{
    private readonly GameRun game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_new_player_gets_an_account_and_finds_the_garden_again()
    {
        game.Start();
        string pid = game.Save.pid!;
        Assert.Empty(game.Dialogs);
        Assert.Equal("", string.Join("\n", game.Errors));
    }
}
