/*
 * Checks how SingleInstance.NotifyRunning passes a link to a running game through the file
 * "second-start" in the data folder. Each test holds the folder's lock in the role of the running
 * game, begins the second start in a task and waits for the file. Deleting the file then gives
 * true; releasing the lock gives false.
 */
using Tolvane;

namespace Merrowdale.Tests.Kernel;

/// <summary>The game is started again while it is still running.</summary>
public sealed class SecondStartTests : IDisposable
{
    private const string Link = "merrowdale://shop";

    private readonly string folder = Directory.CreateTempSubdirectory("merrowdale").FullName;

    public SecondStartTests() => DataPath.Use(folder);

    private string Note => Path.Combine(folder, "second-start");

    public void Dispose()
    {
        DataPath.Unlock();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task A_second_start_waits_until_the_running_game_has_noticed_it()
    {
        using FileStream? running = DataPath.Lock(folder);
        Task<bool> second = Task.Run(static () => SingleInstance.NotifyRunning(Link));
        Assert.True(SpinWait.SpinUntil(() => File.Exists(Note), 5000));
        await Task.Delay(300);
        Assert.False(second.IsCompleted);
        Assert.Equal(Link, await File.ReadAllTextAsync(Note));
        File.Delete(Note);
        Assert.True(await second);
    }

    [Fact]
    public async Task A_second_start_gets_the_data_folder_if_the_running_game_ends()
    {
        Task<bool> second;
        using (DataPath.Lock(folder))
        {
            second = Task.Run(static () => SingleInstance.NotifyRunning(Link));
            Assert.True(SpinWait.SpinUntil(() => File.Exists(Note), 5000));
        }
        Assert.False(await second);
        // The second start holds the lock by now, so a further attempt gets null; Dispose releases
        // it.
        Assert.Null(DataPath.Lock(folder));
        Assert.False(File.Exists(Note));
    }
}
