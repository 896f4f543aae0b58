using Tolvane;
using Tolvane.Merrowdale.Loot;

namespace Merrowdale.Tests;

/// <summary>Whichever file of the player's folder is damaged, the next start opens the newest save that can be read.</summary>
public sealed class DamagedFolderTests : IDisposable
{
    private const int Synced = 7, Latest = 8;

    private static readonly Dictionary<string, Action<string>> damages = new()
    {
        ["deleted"] = File.Delete,
        ["emptied"] = static file => File.WriteAllBytes(file, []),
        ["cut off"] = static file => File.WriteAllBytes(file, File.ReadAllBytes(file)[..(int)(new FileInfo(file).Length / 2)]),
        ["filled with random bytes"] = static file => File.WriteAllBytes(file, RandomBytes(new FileInfo(file).Length)),
        ["damaged in the middle"] = static file =>
        {
            byte[] content = File.ReadAllBytes(file);
            RandomBytes(content.Length / 3).CopyTo(content, content.Length / 3);
            File.WriteAllBytes(file, content);
        },
    };

    private readonly GameRun game = new();

    public void Dispose() => game.Dispose();

    private double Gems => game.Save.playerData.metaSave.resourceManager.Get(SpecType.Gems).Standard();

    /// <summary>Ways to damage a player's folder: several files are lost at once, or the save can be read but not played.</summary>
    private static readonly Dictionary<string, Action<string>> losses = new()
    {
        ["the key with its copy"] = static folder => Delete(folder, "device.key*"),
        ["all account files"] = static folder => Delete(folder, "TOL_AUTH_MODEL.secret*"),
        ["everything but the save"] = static folder =>
        {
            Delete(folder, "*");
            Directory.Delete(Path.Combine(folder, "backend"), recursive: true);
        },
        ["the garden within the save"] = static folder => Change(folder, "\"metaSave\":{", "\"metaSave\":null,\"lost\":{"),
        ["the gems"] = static folder => Change(folder, $"\"coefficient\":{Latest},", "\"coefficient\":1e9999,"),
    };

    [Fact]
    public void Losing_several_files_at_once_loses_no_save()
    {
        string whole = Play();
        var faults = new List<string>();
        foreach ((string name, Action<string> lose) in losses)
        {
            game.Copy(whole, name);
            lose(Path.Combine(game.Folder, name));
            for (int start = 1; start <= 2; start++)
            {
                double gems = Open(name);
                // The two losses whose names begin with "the g" damage the save itself. The game then opens an older save.
                if (gems != Latest && !(name.StartsWith("the g", StringComparison.Ordinal) && gems == Synced))
                    faults.Add($"{name}, start {start}: {gems} gems, {string.Join(", ", game.Dialogs.Select(static d => d.Content.term))}");
            }
        }
        Assert.Empty(faults);
    }

    [Fact]
    public void Any_damaged_file_leaves_the_newest_garden_that_can_be_read()
    {
        string whole = Play();
        var faults = new List<string>();
        foreach (string file in Directory.GetFiles(whole, "*", SearchOption.AllDirectories).Select(f => Path.GetRelativePath(whole, f)))
            foreach ((string name, Action<string> damage) in damages)
            {
                string copy = $"{file} {name}".Replace(Path.DirectorySeparatorChar, '-');
                game.Copy(whole, copy);
                damage(Path.Combine(game.Folder, copy, file));
                double gems = Open(copy);
                // If the save itself is damaged, the newest readable one is the backend's or a backup.
                bool isSave = file.StartsWith("saves", StringComparison.Ordinal) && !char.IsDigit(file[^1]);
                if (gems != Latest && !(isSave && gems == Synced))
                    faults.Add($"{file} {name}: {gems} gems, {string.Join(", ", game.Dialogs.Select(static d => d.Content.term))}");
            }
        Assert.Empty(faults);
    }

    /// <summary>The player's folder is lost, and only the backend inside the game still has the save.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_save_that_only_the_embedded_backend_still_has_is_offered(bool isWanted)
    {
        string whole = Play();
        game.Copy(Path.Combine(whole, "backend"), "found");
        for (int start = 1; start <= 2; start++)
        {
            game.StartInnerBackend("found");
            game.Begin("empty");
            if (start == 1)
                game.Answer("Save/Found", isWanted);
            game.Until(() => GameRun.IsStarted);
            Assert.Equal(isWanted ? Synced : 0, Gems);
            Assert.Equal(isWanted ? 1 : 2, MetaManager.instance!.GetSubManager<AccountSubManager>()!.GetNumTolAuthClients());
            Assert.Empty(game.Dialogs);
            GameRun.Stop();
        }
    }

    /// <summary>
    /// The player restores an older copy of the saves, but not of the backend's database, which is now newer than they are.
    /// </summary>
    [Theory]
    [InlineData(0, true, Synced)]
    [InlineData(0, false, Latest)]
    [InlineData(5, true, Synced)]
    public void After_an_older_save_was_restored_the_player_chooses_one_and_the_other_is_kept(int hoursOlder, bool isLaterWanted, int gems)
    {
        string whole = Play();
        game.StartInnerBackend("whole/backend");
        game.Start("whole");
        game.Saves.SaveNow();
        game.Copy(Path.Combine(whole, "saves"), "brought");
        SetGems(Synced);
        for (int i = 0; i < 3; i++)
            game.Sync();
        GameRun.Stop();
        Directory.Delete(Path.Combine(whole, "saves"), recursive: true);
        game.Copy(Path.Combine(game.Folder, "brought"), "whole/saves");
        foreach (string file in Directory.GetFiles(Path.Combine(whole, "saves")))
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow.AddHours(-hoursOlder));

        game.Begin("whole");
        game.Answer("Save/TwoStates", isLaterWanted);
        game.Until(() => GameRun.IsStarted);
        Assert.Equal(gems, Gems);
        game.Sync();
        Assert.Empty(game.Dialogs);
        Assert.Equal(2, MetaManager.instance!.GetSubManager<AccountSubManager>()!.GetNumTolAuthClients());
    }

    [Fact]
    public void If_no_readable_save_is_left_the_player_gets_a_message()
    {
        string whole = Play();
        foreach (string save in Directory.GetFiles(Path.Combine(whole, "saves")))
            File.WriteAllText(save, "{");
        game.StartInnerBackend("another");
        game.Start("whole");
        game.Until(() => game.Dialogs.Count > 0);
        Assert.Equal("Save/Lost", Assert.Single(game.Dialogs).Content.term);
    }

    /// <summary>Creates the folder of a player whose latest save has not reached the backend yet. Returns its path.</summary>
    private string Play()
    {
        game.StartInnerBackend("whole/backend");
        game.Start("whole");
        SetGems(Synced);
        game.Sync();
        // Make the backup an hour old: a new one is only added if the newest is at least ten minutes old.
        game.Saves.SaveNow();
        foreach (string backup in Directory.GetFiles(Path.Combine(DataPath.persistentDataPath, "saves"), "*.1"))
            File.SetLastWriteTimeUtc(backup, DateTime.UtcNow.AddHours(-1));
        SetGems(Latest);
        GameRun.Stop();
        game.StopBackend();
        return DataPath.persistentDataPath;
    }

    /// <summary>Starts the game on a folder and returns its number of gems.</summary>
    private double Open(string folder)
    {
        game.StartInnerBackend(folder + "/backend");
        game.Dialogs.Clear();
        game.Start(folder);
        double gems = Gems;
        GameRun.Stop();
        game.StopBackend();
        return gems;
    }

    private static void Delete(string folder, string pattern)
    {
        foreach (string file in Directory.GetFiles(folder, pattern))
            File.Delete(file);
    }

    private static void Change(string folder, string from, string to)
    {
        string save = Directory.GetFiles(Path.Combine(folder, "saves"), "*.json").Single(), text = File.ReadAllText(save);
        Assert.Contains(from, text);
        File.WriteAllText(save, text.Replace(from, to, StringComparison.Ordinal));
    }

    private void SetGems(int number) => game.Save.playerData.metaSave.resourceManager.resources[SpecType.Gems] = new IdleNum(number);

    private static byte[] RandomBytes(long count)
    {
        byte[] bytes = new byte[count];
        new Random(3).NextBytes(bytes);
        return bytes;
    }
}
