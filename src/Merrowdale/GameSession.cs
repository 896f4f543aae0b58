using Lantern;
using Merrowdale.LocalBackend;
using Tolvane;

namespace Merrowdale;

/// <summary>
/// One run of the game: its data folder, backend and first scene. The backend runs inside this process, without a network port. No backend
/// is started in builds for a shared backend, or if a developer has set "BACKEND_URL" in the preferences.
/// </summary>
internal sealed class GameSession : IDisposable
{
    private readonly string? passingFolder;
    private readonly Task<InnerBackend?> backend;
    private readonly Task<string> scene;

    private GameSession(string? passingFolder, Options options)
    {
        this.passingFolder = passingFolder;
        string first = options.Gallery ? "Gallery" : "Start";
        scene = Task.Run(() =>
        {
            GameContent.FinishOpening();
            Templates.ReadAhead("scenes/" + first);
            return first;
        });
        LogicModule.Preload(HotfixSubManager.ShippedPath);
        LoadedData.Preload(Path.Combine(Assets.Folder, "gamedata"));
        backend = Task.Run(() =>
        {
            InnerBackend? own = !AppSettings.IsBackendOwn ? null : new InnerBackend(new BackendOptions
            {
                DataFolder = Path.Combine(DataPath.persistentDataPath, "backend"),
                ContentFolder = Assets.Folder,
                LogicModule = HotfixSubManager.ShippedPath,
                ShowsFrameRate = options.ShowsFrameRate,
                Clock = ShiftedClock.Instance,
            });
            // This can't run in parallel with the start of the backend, because both use the preferences.
            MetaManager.ReadShippedTexts();
            return own;
        });
    }

    /// <summary>
    /// Starts a run and locks its data folder. Returns null if another instance of the game uses the folder. With
    /// <paramref name="isPassing"/> the run uses a temporary data folder, unless the options name one.
    /// </summary>
    internal static GameSession? Begin(Options options, bool isPassing = false)
    {
        string? passing = isPassing && options.Data == null ? Directory.CreateTempSubdirectory("merrowdale").FullName : null;
        if ((passing ?? options.Data) is { } folder)
            DataPath.UseChosen(folder);
        // Before the preferences are read: the other instance may still change them.
        if (!DataPath.TryLock())
            return null;
        if (options.Language != null)
        {
            GameContent.FinishOpening();
            MetaManager.ReadShippedTexts();
            LanguageManager.SetLanguage(options.Language);
        }
        // Without a real player, nobody would enter the age that start-up waits for.
        if (isPassing && options.Newcomer == null && TolConsentManager.IsNeedConsent())
            TolConsentManager.DeclareAge(30);
        return new GameSession(passing, options);
    }

    /// <summary>Connects the backend and loads the first scene.</summary>
    internal void Open(Options options)
    {
        string first = scene.GetAwaiter().GetResult();
        if (backend.GetAwaiter().GetResult() is not { } own)
            TolRestAPI.OverrideBackendURL(AdminSettings.GetBackendUri(), null);
        else
            TolRestAPI.UseOwnBackend(own);
        MetaManager.launchUrl = options.Link;
        if (options.Gallery)
            GameContent.OpenRules(Assets.Folder);
        Scenes.Load(first);
    }

    public void Dispose()
    {
        backend.ContinueWith(static b => b.IsCompletedSuccessfully ? b.Result : null, TaskScheduler.Default).Result?.Dispose();
        if (passingFolder == null)
            return;
        DataPath.Unlock();
        FileUtil.DelDir(passingFolder);
    }
}
