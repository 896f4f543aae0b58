using Tolvane;
using Tolvane.Merrowdale.Loot;

namespace Merrowdale.Tests;

/// <summary>A sync program shares the folder of saves with other computers, but not the accounts.</summary>
public sealed class SyncedSavesTests : IDisposable
{
    private readonly GameRun game = new();

    public void Dispose() => game.Dispose();

    private static string Folder => Path.Combine(DataPath.persistentDataPath, "saves");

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

    /// <summary>Saves the garden with a number of gems. Returns the content of the file.</summary>
    private string Save(int gems)
    {
        game.Save.playerData.metaSave.resourceManager.resources[SpecType.Gems] = new IdleNum(gems);
        Assert.True(game.Saves.SaveNow());
        return File.ReadAllText(Path.Combine(Folder, game.Save.pid + ".json"));
    }
}
