using Lantern;
using Merrowdale.LocalBackend;
using Tolvane;

namespace Merrowdale;

/// <summary>
/// One run of the game: its data folder, its backend and its first scene. The backend lives in this very program, where nobody
/// else reaches it. It opens while the window does, and content, rules and catalogue are read meanwhile. A build that names hosts of
/// its own does without a backend, and so does a developer who has set another one ("BACKEND_URL" among the preferences).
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
        LogicModule.LoadAhead(HotfixSubManager.ShippedPath);
        LoadedData.ReadAhead(Path.Combine(Assets.Folder, "gamedata"));
        backend = Task.Run(() =>
        {
            InnerBackend? own = !AppSettings.IsBackendOwn ? null : new InnerBackend(new BackendOptions
            {
                DataFolder = Path.Combine(DataPath.persistentDataPath, "backend"),
                ContentFolder = Assets.Folder,
                LogicModule = HotfixSubManager.ShippedPath,
                ShowsFrameRate = options.ShowsFrameRate,
                Clock = SleptClock.Instance,
            });
            // Not beside it: which language to show is asked of the same preferences.
            MetaManager.ReadShippedTexts();
            return own;
        });
    }

    /// <summary>
    /// Takes the player's folder, or says that another game has it. What is only looked at gets a folder that goes again.
    /// </summary>
    internal static GameSession? Begin(Options options, bool isPassing = false)
    {
        string? passing = isPassing && options.Data == null ? Directory.CreateTempSubdirectory("merrowdale").FullName : null;
        if ((passing ?? options.Data) is { } folder)
            DataPath.Use(folder);
        if (options.Language != null)
        {
            GameContent.FinishOpening();
            MetaManager.ReadShippedTexts();
            LanguageManager.SetLanguage(options.Language);
        }
        // Nobody is there to answer.
        if (isPassing && options.Newcomer == null && TolConsentManager.IsNeedConsent())
            TolConsentManager.DeclareAge(30);
        return DataPath.TryClaim() ? new GameSession(passing, options) : null;
    }

    /// <summary>Loads the first scene; everything else comes from there.</summary>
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
        DataPath.GiveUpClaim();
        FileUtil.DelDir(passingFolder);
    }
}
