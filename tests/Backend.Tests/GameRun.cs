using Lantern;
using Merrowdale.LocalBackend;
using Tolvane;

namespace Merrowdale.Tests;

/// <summary>A game without a window against a real backend, each with a folder of its own. Restarting it is like a new start of the program.</summary>
internal sealed class GameRun : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("merrowdale").FullName;
    private readonly List<string> errors = [];

    internal GameRun()
    {
        Assets.Folder = GameContent.FindFolder();
        ClientConfig.SetClientConfig(new ClientConfig { networkConfig = new ClientConfigNetwork { minIdleTimeout = 0.3f, maxIdleTimeout = 0.5f, delayMul = 0.05f } });
        Log.Written += Remember;
        SystemDialog.Presenter = Dialogs.Add;
        StartBackend();
    }

    internal Faults Faults { get; } = new();

    internal BackendServer Server { get; private set; } = null!;

    /// <summary>What the player was told.</summary>
    internal List<SystemDialog> Dialogs { get; } = [];

    internal IReadOnlyList<string> Errors => errors;

    internal string GameFolder => Path.Combine(folder, "game");

    internal PlayerDataSubManager Saves => MetaManager.instance!.GetSubManager<PlayerDataSubManager>()!;

    internal dbPlayer Save => Saves.GetDbPlayer()!;

    internal static bool IsStarted => MetaManager.instance is { IsInFirstScene: true };

    internal void StartBackend(string data = "backend")
    {
        Server = BackendServer.Start(new BackendOptions { DataFolder = Path.Combine(folder, data), ContentFolder = Assets.Folder, LogicModule = HotfixSubManager.ShippedPath, Faults = Faults }).Result;
        TolRestAPI.OverrideBackendURL(Server.Url, null);
    }

    /// <summary>Starts the game and waits until it would enter its first scene.</summary>
    internal void Start(string data = "game")
    {
        DataPath.Use(Path.Combine(folder, data));
        var root = new GameObject("MetaManager") { Tag = "MetaManager" };
        root.AddComponent<MetaManager>();
        Until(() => IsStarted);
    }

    /// <summary>The program is gone from one moment to the next.</summary>
    internal static void Kill()
    {
        foreach (GameObject kept in Scenes.Kept.Roots.ToArray())
            kept.SetActive(false);
        Scenes.Clear();
    }

    internal void Until(Func<bool> isSo, double seconds = 15)
    {
        DateTime end = DateTime.UtcNow.AddSeconds(seconds);
        while (!isSo())
        {
            Assert.True(DateTime.UtcNow < end, $"it did not happen in {seconds} s. Dialogs: {string.Join("; ", Dialogs.Select(d => d.Content))}. Errors: {string.Join("\n", errors)}");
            FrameLoop.Run(0.02f);
            Thread.Sleep(2);
        }
    }

    public void Dispose()
    {
        Scenes.Clear();
        Log.Written -= Remember;
        SystemDialog.Presenter = null;
        Server.DisposeAsync().AsTask().Wait();
        Directory.Delete(folder, recursive: true);
    }

    private void Remember(LogLevel level, string message, EngineObject? context)
    {
        if (level != LogLevel.Info)
            errors.Add($"{level}: {message}");
    }
}
