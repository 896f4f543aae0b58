using Lantern;
using Tolvane.AssetBundle;
using Tolvane.Social;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane;

/// <summary>
/// The application root: one for the whole run. It makes the services in their order, runs the start-up sequence, ticks
/// everything each frame and restarts the game on request.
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

    /// <summary>The link that the program was started with. The first game follows it; a restart doesn't go there again.</summary>
    public static string? launchUrl { get; set; }

    public static uint FrameNum { get; private set; }

    public static bool isRestarting => TolSceneManager.isRestarting;

    /// <summary>True also during a restart: services are going, and nobody should hand things back to them.</summary>
    public static bool isAppQuitting => m_isAppQuitting || isRestarting;

    /// <summary>Chance for what must not disturb the game's own; it goes on through restarts.</summary>
    public static RandomUtil.Generator nonCombatRandomGenerator => field ??= new(GlobalRandom.State);

    /// <summary>A link to follow, until the rules have done so. It may be anything: it comes from outside.</summary>
    public string? deepLink;

    /// <summary>Set once the version check and the consent flow are through.</summary>
    [RuntimeOnly] public bool IsInitialVersionCheckDone;

    public IReadOnlyList<MetaSubManager> SubManagers => subManagers;

    /// <summary>The service of exactly that type.</summary>
    public T? GetSubManager<T>() where T : MetaSubManager => (T?)subManagerDict.GetValueOrDefault(typeof(T));

    protected override void Created()
    {
        if (instance.IsAlive())
        {
            GameObject.Destroy(GameObject);
            return;
        }
        (instance, m_isAppQuitting) = (this, false);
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
    }

    /// <summary>Initialises every service that the start-up sequence has not, and lets the general ones tick from now on.</summary>
    public void SubManagerInit()
    {
        isCanUpdateSubManagers_ = true;
        foreach (MetaSubManager service in subManagers)
            if (!service.IsInit())
                service.Initialize(this, CurrentSave);
    }

    /// <summary>A link was opened: the one that started the program, or one that came while it runs.</summary>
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

    // Rules may write to the log through the root, too.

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
        GetSubManager<HotfixSubManager>()?.Leave();
        // A window closes without a pause before it; what a pause would save must not be lost.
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
