using Lantern;
using Merrowdale.LocalBackend;
using Tolvane;

namespace Merrowdale.Tests;

/// <summary>
/// Runs the game without a window against a real backend. Each instance has its own data folder. Restarting it works like a new start of
/// the program.
/// </summary>
internal sealed class GameRun : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("merrowdale").FullName;
    private bool hasBackend;
    private InnerBackend? inner;
    private readonly List<string> errors = [];

    internal GameRun()
    {
        if (Assets.Folder != GameContent.FindFolder())
            GameContent.Open(GameContent.FindFolder());
        ClientConfig.SetClientConfig(
            new ClientConfig
            {
                networkConfig = new ClientConfigNetwork
                {
                    minIdleTimeout = 0.3f,
                    maxIdleTimeout = 0.5f,
                    delayMul = 0.05f,
                    retryPromptApi = 3,
                    retryPromptFile = 6
                }
            });
        Log.Written += Remember;
        SystemDialog.Presenter = Dialogs.Add;
        StartBackend();
    }

    internal Faults Faults { get; } = new();

    internal ShiftedClock Clock { get; } = new();

    internal BackendServer Server { get; private set; } = null!;

    /// <summary>Dialogs that the player was shown.</summary>
    internal List<SystemDialog> Dialogs { get; } = [];

    internal IReadOnlyList<string> Errors => errors;

    internal string Folder => folder;

    internal string BackendFolder => Path.Combine(folder, "backend");

    internal PlayerDataSubManager Saves => MetaManager.instance!.GetSubManager<PlayerDataSubManager>()!;

    internal dbPlayer Save => Saves.GetDbPlayer()!;

    internal static bool IsStarted => MetaManager.instance is { IsInFirstScene: true };

    /// <summary>Stops the current backend and starts one on the given data folder. Data that is already there is kept.</summary>
    internal void StartBackend(string data = "backend", string? content = null, string? module = null)
    {
        StopBackend();
        hasBackend = true;
        Server = BackendServer.Start(
            new BackendOptions
            {
                DataFolder = Path.Combine(folder, data),
                ContentFolder = content ?? Assets.Folder,
                LogicModule = module ?? HotfixSubManager.ShippedPath,
                Clock = Clock
            }, middleware: Faults.Inject).Result;
        TolRestAPI.OverrideBackendURL(Server.Url, null);
    }

    /// <summary>Runs the backend inside the game, as players have it.</summary>
    internal void StartInnerBackend(string data = "backend")
    {
        StopBackend();
        inner = new InnerBackend(
            new BackendOptions
            {
                DataFolder = Path.Combine(folder, data),
                ContentFolder = Assets.Folder,
                LogicModule = HotfixSubManager.ShippedPath,
                Clock = Clock
            });
        TolRestAPI.UseOwnBackend(inner);
    }

    internal void StopBackend()
    {
        inner?.Dispose();
        inner = null;
        if (hasBackend)
            Server.DisposeAsync().AsTask().Wait();
        hasBackend = false;
    }

    /// <summary>Starts the game and waits until its initial load is done. Doesn't open a scene.</summary>
    internal void Start(string data = "game")
    {
        Begin(data);
        Until(() => IsStarted);
    }

    internal void Begin(string data = "game")
    {
        DataPath.Use(Path.Combine(folder, data));
        var root = new GameObject("MetaManager") { Tag = "MetaManager" };
        root.AddComponent<MetaManager>();
    }

    /// <summary>Simulates a crash: the next start finds only what is on disk at this moment.</summary>
    internal void KillAndStart(Action? meanwhile = null)
    {
        string remains = "after-" + Guid.NewGuid().ToString("N");
        Copy(DataPath.persistentDataPath, remains);
        Stop();
        meanwhile?.Invoke();
        Start(remains);
    }

    /// <summary>Copies a data folder to another folder of this test.</summary>
    internal void Copy(string from, string to)
    {
        foreach (string file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(folder, to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            try
            {
                File.Copy(file, copy);
            }
            catch (FileNotFoundException)
            {
                // The running game has renamed this temporary file since the files were listed.
            }
        }
    }

    /// <summary>Closes the game as a player does, so that it sends the latest save first.</summary>
    internal void Close()
    {
        Saves.OnApplicationPause();
        Until(() => !Saves.HasOngoingApi());
        Stop();
    }

    /// <summary>Ends the game as a restart does: it still saves to disk, but doesn't send the save to the backend.</summary>
    internal static void Stop()
    {
        Scenes.Clear();
        TolRestAPI.ForgetCalls();
    }

    /// <summary>Moves the clock of the backend forward, and with it the game's time.</summary>
    internal void Pass(TimeSpan time)
    {
        DateTimeOffset then = ServerTime.Utc + time;
        Clock.Shift += time;
        MetaManager.instance!.GetSubManager<ServerTimeSubManager>()!.SetDirty();
        Until(() => ServerTime.Utc >= then);
    }

    /// <summary>Sends the save and waits until the backend has stored it.</summary>
    internal void Sync()
    {
        bool isDone = false;
        Saves.ServerSyncAuto(() => isDone = true);
        Until(() => isDone);
    }

    internal void Accept(string term) => Answer(term, isYes: true);

    /// <summary>Waits for a dialog and presses one of its buttons.</summary>
    internal void Answer(string term, bool isYes)
    {
        Until(() => Dialogs.Exists(d => d.Content.term == term));
        SystemDialog dialog = Dialogs.Find(d => d.Content.term == term)!;
        Dialogs.Remove(dialog);
        (isYes ? dialog.OnAccept : dialog.OnReject)?.Invoke();
    }

    internal void Until(Func<bool> isSo, double seconds = 60)
    {
        DateTime end = DateTime.UtcNow.AddSeconds(seconds);
        while (!isSo())
        {
            Assert.True(DateTime.UtcNow < end,
                $"it did not happen in {seconds} s. Dialogs: {string.Join("; ", Dialogs.Select(d => d.Content.term))}. Errors: {string.Join("\n", errors)}");
            FrameLoop.Run(0.05f);
            Thread.Sleep(1);
        }
    }

    public void Dispose()
    {
        Scenes.Clear();
        Log.Written -= Remember;
        SystemDialog.Presenter = null;
        StopBackend();
        Directory.Delete(folder, recursive: true);
    }

    private void Remember(LogLevel level, string message, EngineObject? context)
    {
        if (level != LogLevel.Info)
            errors.Add($"{level}: {message}");
    }
}
