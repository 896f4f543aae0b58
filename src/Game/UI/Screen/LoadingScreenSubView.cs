using Lantern;

namespace Tolvane.UI;

/// <summary>Covers the screen while something loads. What loads may bring a screen of its own, by the name of its lock.</summary>
public class LoadingScreenSubView : MetaSubView
{
    public struct LoadingScreenData
    {
        public string id;
        public TolAssetPrefab prefab;
    }

    public TolAssetPrefab defaultLoadingScreenPrefab = new();
    public LoadingScreenData[] loadingScreenPrefabs = [];

    private bool isInitialLoadDone_;
    private UILoadingScreen? curLoadingScreen_;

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
        OnLoadingEnd(isFirst: false);
        TolAssetPrefab? own = isInitialLoadDone_ ? Array.Find(loadingScreenPrefabs, p => p.id == id).prefab : null;
        if ((own ?? defaultLoadingScreenPrefab).GetPrefab<UILoadingScreen>() is not { } template)
            return;
        curLoadingScreen_ = GameObject.Instantiate(template, Transform);
        Camera.Curtain = curLoadingScreen_.GetComponent<Canvas>()!.Camera = MetaView?.GetSubView<CameraSubView>()?.cameraDepth10;
    }

    public void OnLoadingEnd() => OnLoadingEnd(isFirst: true);

    private void OnLoadingEnd(bool isFirst)
    {
        isInitialLoadDone_ |= isFirst;
        curLoadingScreen_?.Leave();
        curLoadingScreen_ = null;
        Camera.Curtain = null;
    }

    private void OnLoadingProgressChanged(float curVal, float maxVal, string? loadMsg)
    {
        curLoadingScreen_?.UpdateLoadingPercent(curVal / maxVal);
        if (!string.IsNullOrEmpty(loadMsg))
            curLoadingScreen_?.UpdateLoadingText(loadMsg);
    }
}

/// <summary>One loading screen: a bar that never goes back, and a line of text.</summary>
public class UILoadingScreen : Component
{
    private const float LeaveSec = 0.3f;

    public Label? loadingText, loadingPercentText, bundleVersionText;
    public Image? bar;

    private float loadingPercent_;

    public void UpdateLoadingPercent(float fraction)
    {
        if (fraction < loadingPercent_)
            return;
        loadingPercent_ = fraction;
        loadingPercentText?.Text = $"{(int)(fraction * 100)}%";
        bar?.FillAmount = fraction;
    }

    public void UpdateLoadingText(string text) => loadingText?.Text = text;

    /// <summary>Fades away over what is already there.</summary>
    public void Leave()
    {
        CanvasGroup group = GetComponent<CanvasGroup>() ?? GameObject.AddComponent<CanvasGroup>();
        group.BlocksHits = false;
        Tween.Fade(group, 0, LeaveSec, Ease.InQuad, () => GameObject.Destroy(GameObject));
    }

    protected override void Created() => bundleVersionText?.Text = TolRestAPI.GetVersionString();
}
