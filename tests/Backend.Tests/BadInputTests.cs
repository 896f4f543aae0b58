using Lantern;
using Tolvane;

namespace Merrowdale.Tests;

/// <summary>What is broken, foreign or too new is told to the player, and the garden stays as it was.</summary>
public sealed class BadInputTests : IDisposable
{
    private readonly GameRun game = new();
    private readonly string content = Directory.CreateTempSubdirectory("merrowdale").FullName;

    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(content, recursive: true);
    }

    [Fact]
    public void A_module_that_nobody_signed_is_not_run()
    {
        string module = Path.Combine(content, HotfixSubManager.DLL_PATH);
        File.WriteAllText(module, "evil");
        File.WriteAllText(module + ".sig", "me");
        game.StartBackend(module: module);
        game.Start();
        Assert.Contains(game.Errors, static e => e.Contains("not signed", StringComparison.Ordinal));
        Assert.NotNull(LogicModule.Current!.FindType("Tolvane.MetaManagerExt"));
    }

    [Fact]
    public void A_garden_from_a_newer_game_is_left_alone()
    {
        game.Start();
        game.Save.version = 99;
        GameRun.Stop();
        // Also at the second try: the first one has not written over it.
        for (int i = 0; i < 2; i++)
        {
            game.Dialogs.Clear();
            game.Begin();
            game.Until(() => game.Dialogs.Exists(static d => d.Content.term == "Save/TooNew"));
            Assert.False(GameRun.IsStarted);
            GameRun.Stop();
        }
    }

    [Fact]
    public void A_broken_list_of_files_is_made_anew()
    {
        string folder = Path.Combine(content, "game");
        Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, "tol_files_states_v002.json"), "{\"gamedata/");
        game.Start(folder);
        Assert.Empty(game.Dialogs);
    }
}
