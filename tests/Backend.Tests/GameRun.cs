using Lantern;
using Merrowdale.LocalBackend;
using Tolvane;

namespace Merrowdale.Tests;

/// <summary>
/// A game without a window against a real backend, each with a folder of its own. Restarting it is like a new start of the program.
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

    /// <summary>What the player was told.</summary>
    internal List<SystemDialog> Dialogs { get; } = [];

    internal IReadOnlyList<string> Errors => errors;

    internal string Folder => folder;

    internal string BackendFolder => Path.Combine(folder, "backend");

    internal PlayerDataSubManager Saves => MetaManager.instance!.GetSubManager<PlayerDataSubManager>()!;

    internal dbPlayer Save => Saves.GetDbPlayer()!;

    internal static bool IsStarted => MetaManager.instance is { IsInFirstScene: true };

    /// <summary>A backend with data of its own takes the place of the one before.</summary>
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
            }, faults: Faults).Result;
        TolRestAPI.OverrideBackendURL(Server.Url, null);
    }

    /// <summary>As players have it: the backend is inside the game.</summary>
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

    /// <summary>Starts the game and waits until it would enter its first scene.</summary>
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

    /// <summary>The program is gone from one moment to the next; what is on the disk then is all that the next start finds.</summary>
    internal void KillAndStart(Action? meanwhile = null)
    {
        string remains = "after-" + Guid.NewGuid().ToString("N");
        Copy(DataPath.persistentDataPath, remains);
        Stop();
        meanwhile?.Invoke();
        Start(remains);
    }

    /// <summary>Copies a data folder to another of this run.</summary>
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
                // A running game has just put it in its place.
            }
        }
    }

    /// <summary>The player closes the game, and it sends what was played last.</summary>
    internal void Close()
    {
        Saves.OnApplicationPause();
        Until(() => !Saves.HasOngoingApi());
        Stop();
    }

    /// <summary>The game ends as it is, or starts anew.</summary>
    internal static void Stop()
    {
        Scenes.Clear();
        TolRestAPI.ForgetCalls();
    }

    /// <summary>Time passes for the backend, and with it for the game.</summary>
    internal void Pass(TimeSpan time)
    {
        DateTimeOffset then = ServerTime.Utc + time;
        Clock.Shift += time;
        MetaManager.instance!.GetSubManager<ServerTimeSubManager>()!.SetDirty();
        Until(() => ServerTime.Utc >= then);
    }

    /// <summary>Sends the save and waits until the backend has it.</summary>
    internal void Sync()
    {
        bool isDone = false;
        Saves.ServerSyncAuto(() => isDone = true);
        Until(() => isDone);
    }

    internal void Accept(string term) => Answer(term, isYes: true);

    /// <summary>Waits for a message to the player and presses one of its buttons.</summary>
    internal void Answer(string term, bool isYes)
    {
        Until(() => Dialogs.Exists(d => d.Content.term == term));
        SystemDialog dialog = Dialogs.Find(d => d.Content.term == term)!;
        Dialogs.Remove(dialog);
        (isYes ? dialog.OnAccept : dialog.OnReject)?.Invoke();
    }

    internal void Until(Func<bool> isSo, double seconds = 15)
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
