using Lantern;
using Tolvane.AssetBundle;
using Tolvane.Social;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane;

/// <summary>
/// The application root. It creates the services, runs the start-up sequence, updates the services each frame and restarts the game on
/// request. A restart replaces it with a new instance.
/// </summary>
public partial class MetaManager : Component
{
    private MetaSubManager[] foundationSubManagers = [];
    private MetaSubManager[] genericSubManagers = [];
    private readonly List<MetaSubManager> subManagers = [];
    private readonly Dictionary<Type, MetaSubManager> subManagerDict = [];
    private bool isCanUpdateSubManagers_;

    private static bool m_isAppQuitting;

    public MetaView? view;
    public TolSceneManager? tolSceneManager;

    public static MetaManager? instance { get; private set; }

    public static MetaView? MetaView => instance?.view;

    /// <summary>The scene to open after the next restart; Invalid leaves the choice to the start-up sequence.</summary>
    public static TolScene overrideInitGameState { get; set; } = TolScene.Invalid;

    /// <summary>The link that the program was started with. Followed once, not again after a restart.</summary>
    public static string? launchUrl { get; set; }

    public static uint FrameNum { get; private set; }

    public static bool isRestarting => TolSceneManager.isRestarting;

    /// <summary>Whether the game is exiting or restarting. Services are being destroyed then, so don't use them any more.</summary>
    public static bool isAppQuitting => m_isAppQuitting || isRestarting;

    /// <summary>
    /// A second random generator, for random choices that must not affect the sequence of the game's main generator. It isn't reset when
    /// the game restarts inside the running program.
    /// </summary>
    public static RandomUtil.Generator nonCombatRandomGenerator => field ??= new(GlobalRandom.State);

    /// <summary>A link that the logic module has yet to follow. Untrusted: any program can pass one.</summary>
    public string? deepLink;

    /// <summary>Whether the version check and the consent flow have finished.</summary>
    [RuntimeOnly] public bool IsInitialVersionCheckDone;

    public IReadOnlyList<MetaSubManager> SubManagers => subManagers;

    /// <summary>Returns the service of exactly this class, not of a subclass.</summary>
    public T? GetSubManager<T>() where T : MetaSubManager => (T?)subManagerDict.GetValueOrDefault(typeof(T));

    protected override void Created()
    {
        if (instance.IsAlive())
        {
            GameObject.Destroy(GameObject);
            return;
        }
        (instance, m_isAppQuitting, knownFault) = (this, false, Log.LastFault);
        ExporterUtil.SetIsExporter(false);
        Scenes.Keep(GameObject);
        if (launchUrl != null)
            OnDeepLinkActivated(launchUrl);
        launchUrl = null;
        foundationSubManagers =
        [
            new BundleVersionSubManager(),
            new HotfixSubManager(),
            new StaticDataSubManager(),
            new TolFileDownloaderSubManager(),
            new LocalizationSubManager(),
        ];
        genericSubManagers =
        [
            new TolFirebaseBridgeSubManager(),
            new AccountSubManager(),
            new ServerTimeSubManager(),
            new PlayerDataSubManager(),
            new PlayerAuxSubManager(),
            new TolStoreSubManager(),
            new TolAssetBundleDownloadSubManager(),
            new TolAdsSubManager(),
            new TolAnalyticsSubManager(),
            new TolNotificationsSubManager(),
            new TolFPSSubManager(),
            new TolDebugSubManager(),
            new PlatformSocialGooglePlaySubManager(),
        ];
        subManagers.AddRange(foundationSubManagers);
        subManagers.AddRange(genericSubManagers);
        foreach (MetaSubManager service in subManagers)
            subManagerDict.Add(service.GetType(), service);
    }

    protected override void FirstFrame()
    {
        Log.Info("[MetaManager].Start With Bundle Version: " + BundleVersionSubManager.GetBundleVersion());
        StartRoutine(Begin());
    }

    protected override void Activated() => ForEachService(static s => s.OnEnable(), "OnEnable");

    protected override void Deactivated() => ForEachService(static s => s.OnDisable(), "OnDisable");

    protected override void EachFrame()
    {
        FrameNum++;
        UpdateServices(foundationSubManagers, withSave: false);
        if (isCanUpdateSubManagers_)
            UpdateServices(genericSubManagers, withSave: true);
        CheckLoading();
    }

    /// <summary>
    /// Initialises every service that the start-up sequence hasn't initialised yet, and starts the per-frame updates of
    /// <see cref="genericSubManagers"/>, which need the save.
    /// </summary>
    public void SubManagerInit()
    {
        isCanUpdateSubManagers_ = true;
        ForEachService(service =>
        {
            if (!service.IsInit())
                service.Initialize(this, CurrentSave);
        }, "Initialize");
    }

    /// <summary>Stores an opened link for the logic module: the one that started the program, or one that arrives while it runs.</summary>
    public void OnDeepLinkActivated(string url)
    {
        TolDebug.Log("[MetaManager.OnDeepLinkActivated] " + url);
        deepLink = url;
    }

    public void ForceReloadGame() => tolSceneManager?.ForceReloadGame();

    public void ForceReloadGame(TolScene initGameState)
    {
        overrideInitGameState = initGameState;
        ForceReloadGame();
    }

    // Log methods for logic modules, which expect LogDebug to write an error line, as LogError does.

    public static void LogDebug(string message) => Log.Error(message);

    public static void LogError(string message) => Log.Error(message);

    public static bool DoLogDebug() => false;

    public bool HasLock(string token) => tolSceneManager?.HasLock(token) ?? false;

    protected override void AppPaused()
    {
        Log.Info("..... Pausing ......");
        ForEachService(static s => s.OnApplicationPause(), "OnApplicationPause");
    }

    protected override void AppResumed()
    {
        Log.Info("..... Resuming .....");
        ForEachService(static s => s.OnApplicationResume(), "OnApplicationResume");
    }

    protected override void AppQuitting()
    {
        Log.Info("..... Quiting .....");
        GetSubManager<HotfixSubManager>()?.OnPlayerQuits();
        // Closing the window raises no pause event, so save here what a pause would save.
        AppPaused();
        m_isAppQuitting = true;
        TolCrashlytics.SetReportingSuppressed(true);
    }

    protected override void Destroyed()
    {
        if (instance != this)
            return;
        if (!m_isAppQuitting)
            ForEachService(static s => s.OnDestroy(), "OnDestroy");
        instance = null;
    }

    private dbPlayer? CurrentSave => GetSubManager<PlayerDataSubManager>()?.GetDbPlayer();

    private void UpdateServices(MetaSubManager[] services, bool withSave)
    {
        foreach (MetaSubManager service in services)
        {
            try { service.OnUpdate(this, withSave ? CurrentSave : null); }
            catch (Exception e) { Log.Fault(e, this, $"SubManagerUpdate {service.GetType().Name}"); }
        }
    }

    private void ForEachService(Action<MetaSubManager> call, string name)
    {
        foreach (MetaSubManager service in subManagers)
        {
            try { call(service); }
            catch (Exception e) when (e is not ClosedFileException) { Log.Fault(e, this, $"{name} {service.GetType().Name}"); }
        }
    }
}
