using Lantern;
using Tolvane.UI;

namespace Tolvane;

/// <summary>
/// Changes between the top-level states of the game and manages the loading locks: the loading screen stays up until all locks are
/// released.
/// </summary>
public partial class TolSceneManager : Component
{
    public const string ASYNC_LOAD_LOCK = "ASYNC_SCENE_LOAD_LOCK";

    /// <summary>
    /// Number of frames that the loading screen stays up after a scene change, so that the player doesn't see how objects of the new scene
    /// move into place.
    /// </summary>
    private const int QuietFrames = 12;

    /// <summary>The longest time that the loading screen waits for sprites, in frames.</summary>
    private const int MostPictureFrames = 3000;

    private TolScene m_CurrentScene = TolScene.Invalid;
    private TolScene m_NextGameState = TolScene.Invalid;
    private SceneSetTransition? m_SceneSetTransition;
    private int asyncDoneLoadYield = -1;
    private double loadingStartAt = -1;

    public Action<TolScene, TolScene>? onGameStateBeginChange;
    public Action<TolScene, TolScene>? onGameStateChanged;
    public Action<TolScene, TolScene>? onGameStateEndChange;

    public static TolSceneManager? instance => MetaManager.instance?.tolSceneManager;

    /// <summary>Whether the game is restarting: from the request until the main scene is loaded again.</summary>
    public static bool isRestarting { get; private set; }

    public bool isGameStateChanging { get; private set; }

    public bool isLoading => loadingLocks.Count > 0 || m_SceneSetTransition != null || isGameStateChanging;

    /// <summary>
    /// Whether the new scene is loaded, and the loading screen only stays up until its picture is complete. That ends by itself.
    /// </summary>
    internal bool IsSettling =>
        loadingLocks.Count == 1 && HasLock(ASYNC_LOAD_LOCK) && m_SceneSetTransition is null or { isDone: true };

    public TolScene GetCurrentTolScene() => m_CurrentScene;

    public static TolScene StringToTolScene(string? text) => text switch
    {
        "ChooseAccount" => TolScene.ChooseAccount,
        "ChooseAvatar" => TolScene.ChooseAvatar,
        "Main" => TolScene.Main,
        _ => TolScene.Invalid,
    };

    /// <summary>
    /// Returns the first scene for a player who already has an avatar. It is configured by the backend or else by the build.
    /// </summary>
    public TolScene GetInitTolScene() =>
        Enum.TryParse(ClientConfig.config?.initialGameState, out TolScene scene) && Enum.IsDefined(scene) && scene != TolScene.Invalid
            ? scene
        : StringToTolScene(AppSettings.MetaManagerInitialGameState()) is var shipped and not TolScene.Invalid ? shipped : TolScene.Main;

    /// <summary>Starts a change of state. Ignored while another change is in progress, or if the state is already active.</summary>
    public void SetTolScene(TolScene newScene, bool allowSceneActivation)
    {
        Log.Info($"SetGameState(newGameState: {newScene}, allowSceneActivation: {allowSceneActivation})", this);
        if (m_CurrentScene != m_NextGameState || newScene == m_CurrentScene || SceneSetConfig.For(newScene) is not { } set)
            return;
        m_NextGameState = newScene;
        isGameStateChanging = true;
        if (initialProgressTracker != null)
            onLoadingProgressChanged?.Invoke(0, 1, null);
        CloseOverlays();
        loadingStartAt = Clock.RealTime;
        onGameStateBeginChange?.Invoke(m_CurrentScene, m_NextGameState);
        if (!HasLock(ASYNC_LOAD_LOCK))
        {
            LoadingStart(ASYNC_LOAD_LOCK);
            asyncDoneLoadYield = QuietFrames;
        }
        m_levelLoadTime = 0;
        m_SceneSetTransition = new SceneSetTransition(set, OnSceneTransitionFinished, allowSceneActivation, MetaManager.instance!);
    }

    /// <summary>Restarts the game by loading the scene "Restart".</summary>
    public void ForceReloadGame()
    {
        isRestarting = GameHost.IsDrawingPaused = true;
        OverlaySubView.instance?.CloseAllOverlays(includeCritical: true, isRestart: true);
        Scenes.Load("Restart");
    }

    /// <summary>Closes all open panels of exactly this type; false if there are none.</summary>
    public bool CloseIfOpen(Type type)
    {
        UIOverlay[] open = [.. OverlaySubView.instance?.GetAllOpenedOverlays().Where(panel => panel.GetType() == type) ?? []];
        foreach (UIOverlay panel in open)
            OverlaySubView.instance!.Close(panel);
        return open.Length > 0;
    }

    /// <summary>
    /// Moves the root objects of a scene below one common parent, and activates or deactivates that parent. Objects with
    /// <see cref="TolSceneDoNotReparent"/> stay where they are.
    /// </summary>
    public static void ConfigureSceneRoot(Scene scene, bool isEnabled)
    {
        Scenes.Active = scene;
        GameObject root = GetSceneRootObject() ?? new GameObject(GetSceneRootName(scene));
        foreach (GameObject other in scene.Roots.ToArray())
            if (other != root && other.GetComponent<TolSceneDoNotReparent>() == null)
                other.Transform.SetParent(root.Transform);
        root.SetActive(isEnabled);
    }

    public static string GetSceneRootName(Scene scene) => scene.Name + "_Root";

    public static GameObject? GetSceneRootObject()
    {
        string name = GetSceneRootName(Scenes.Active);
        foreach (GameObject root in Scenes.Active.Roots)
            if (root.Name == name)
                return root;
        return null;
    }

    protected override void EachFrame()
    {
        UpdateTransition();
        UpdateProgress();
        if (IsSettling && --asyncDoneLoadYield < 0 && IsPictureComplete())
            LoadingEnd(ASYNC_LOAD_LOCK);
    }

    /// <summary>
    /// Whether all sprites of the scene are loaded, so that the player sees no low-resolution copies. Also true after a timeout, and if the
    /// game runs without drawing.
    /// </summary>
    private bool IsPictureComplete() =>
        asyncDoneLoadYield < -MostPictureFrames || GameHost.Current is not { IsDrawn: true, Painter: { } painter }
        || painter.PrepareScene();

    private void UpdateTransition()
    {
        if (m_SceneSetTransition is not { } transition)
            return;
        m_levelLoadTime += Clock.Delta;
        bool isNobodyElseLoading = loadingLocks.Count == 0 || loadingLocks.Count == 1 && HasLock(ASYNC_LOAD_LOCK);
        if (isNobodyElseLoading && !transition.allowSceneActivation)
            transition.SetAllowSceneActivationTrue();
        if (transition.isDone)
            m_SceneSetTransition = null;
    }

    private void OnSceneTransitionFinished(bool isComplete)
    {
        TolScene old = m_CurrentScene;
        m_CurrentScene = m_NextGameState;
        Log.Info($"[TolSceneManager] Game State Changed [{old}] -> [{m_CurrentScene}] Took Time: {Clock.RealTime - loadingStartAt:0.00}",
            this);
        isGameStateChanging = false;
        if (!isComplete)
            OnSceneMissing(m_CurrentScene);
        onGameStateChanged?.Invoke(old, m_CurrentScene);
        if (m_CurrentScene == TolScene.Main)
        {
            isRestarting = false;
            CloseOverlays();
        }
        onGameStateEndChange?.Invoke(old, m_CurrentScene);
        if (m_CurrentScene == TolScene.Main && StaticDataSubManager.instance is { } data && data.IsInit())
            data.PerformDataCheck();
    }

    /// <summary>Closes all panels except critical ones, such as error messages, which stay open when the scene changes.</summary>
    private static void CloseOverlays() => OverlaySubView.instance?.CloseAllOverlays(includeCritical: false);

    private static void OnSceneMissing(TolScene scene) => SystemDialog.ShowAndRestart(new StringParamLoc("Error/SceneMissing", scene));
}
