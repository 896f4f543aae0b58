/*
 * Follows the loading events of TolSceneManager and keeps at most one current loading screen. A
 * start event creates the screen, progress events and EachFrame fill it in, and an end event lets
 * it fade out and forgets it. Subscriptions are made in OnViewStart and undone in OnViewDestroy,
 * both only if the scene manager exists.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>Shows a loading screen while something loads. Some loads, identified by their id, have a screen of their own.</summary>
public class LoadingScreenSubView : MetaSubView
{
    public struct LoadingScreenData
    {
        public string id;
        public TolAssetPrefab prefab;
    }

    public TolAssetPrefab defaultLoadingScreenPrefab = new();
    public LoadingScreenData[] loadingScreenPrefabs = [];

    /// <summary>
    /// Set by the first end event and not reset. Until then, loads use the default screen, even if
    /// their id has its own.
    /// </summary>
    private bool isInitialLoadDone_;
    private UILoadingScreen? curLoadingScreen_;
    private string? env;
    private string version = "";

    public override void OnViewStart()
    {
        if (TolSceneManager.instance is not { } scenes)
            return;
        scenes.onLoadingScreenStart += OnLoadingStart;
        scenes.onLoadingScreenEnd += OnLoadingEnd;
        scenes.onLoadingProgressChanged += OnLoadingProgressChanged;
    }

    public override void OnViewDestroy()
    {
        if (TolSceneManager.instance is not { } scenes)
            return;
        scenes.onLoadingScreenStart -= OnLoadingStart;
        scenes.onLoadingScreenEnd -= OnLoadingEnd;
        scenes.onLoadingProgressChanged -= OnLoadingProgressChanged;
    }

    public void OnLoadingStart(string id)
    {
        // A start may follow another without an end between them. The old screen leaves first, and
        // false keeps this from counting as a finished load.
        OnLoadingEnd(isFirst: false);
        // If no entry has this id, Find returns a default struct whose prefab is null, so the
        // default screen is used below.
        TolAssetPrefab? own = isInitialLoadDone_ ? Array.Find(loadingScreenPrefabs, p => p.id == id).prefab : null;
        if ((own?.IsSet() == true ? own : defaultLoadingScreenPrefab)?.GetPrefab<UILoadingScreen>() is not { } template)
        {
            Log.Error("[LoadingScreenSubView] OnLoadingStart no valid loading screen");
            return;
        }
        curLoadingScreen_ = GameObject.Instantiate(template, Transform);
        Camera.Curtain = curLoadingScreen_.GetComponent<Canvas>()!.Camera = MetaView?.GetSubView<CameraSubView>()?.cameraDepth10;
    }

    public void OnLoadingEnd() => OnLoadingEnd(isFirst: true);

    private void OnLoadingEnd(bool isFirst)
    {
        isInitialLoadDone_ |= isFirst;
        curLoadingScreen_?.Leave();
        // The old screen destroys itself after its fade. Dropping the reference now keeps later
        // progress from reaching it.
        curLoadingScreen_ = null;
        Camera.Curtain = null;
    }

    protected override void EachFrame()
    {
        if (curLoadingScreen_ == null || MetaManager.instance is not { } root)
            return;
        // Rebuilds the string only when the environment changes. The check for an empty version
        // covers the first pass, when both environments may be null.
        if (root.GetSubManager<BundleVersionSubManager>()?.GetEnv() is var newEnv && (newEnv != env || version == ""))
            (env, version) = (newEnv, $"{newEnv}({BundleVersionSubManager.GetBundleVersion()})");
        curLoadingScreen_.UpdateBundleVersion(version);
        if (curLoadingScreen_.playerIdText != null)
            curLoadingScreen_.UpdatePlayerId(ShortOf(root.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer()?.pid ?? ""));
    }

    /// <summary>Shortens a player id to 8 characters, enough to tell two accounts apart.</summary>
    private static string ShortOf(string playerId) => playerId.Length > 8 ? playerId[..8] : playerId;

    private void OnLoadingProgressChanged(float curVal, float maxVal, string? loadMsg)
    {
        curLoadingScreen_?.UpdateLoadingPercent(curVal / maxVal);
        if (!string.IsNullOrEmpty(loadMsg))
            curLoadingScreen_?.UpdateLoadingText(loadMsg);
    }
}
