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
        Task<bool> withLink = Task.Run(static () => SingleInstance.NotifyRunning(Link));
        Assert.True(SpinWait.SpinUntil(() => File.Exists(Note), 5000));
        Task<bool> without = Task.Run(static () => SingleInstance.NotifyRunning(null));
        await Task.Delay(300);
        Assert.False(withLink.IsCompleted || without.IsCompleted);
        Assert.Equal(Link, await File.ReadAllTextAsync(Note));
        File.Delete(Note);
        Assert.True(await withLink && await without);
    }

    [Fact]
    public async Task A_second_start_gets_the_data_folder_if_the_running_game_ends()
    {
        Task<bool> second;
        using (FileStream? running = DataPath.Lock(folder))
        {
            File.SetLastWriteTimeUtc(running!.SafeFileHandle, DateTime.UtcNow.AddDays(-1));
            second = Task.Run(static () => SingleInstance.NotifyRunning(Link));
            Assert.True(SpinWait.SpinUntil(() => File.Exists(Note), 5000));
        }
        Assert.False(await second);
        Assert.Null(DataPath.Lock(folder));
        Assert.InRange(DateTime.UtcNow - DataPath.LockedAt, TimeSpan.Zero, TimeSpan.FromMinutes(1));
    }
}
