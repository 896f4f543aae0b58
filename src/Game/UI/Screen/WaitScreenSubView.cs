using Lantern;

namespace Tolvane.UI;

/// <summary>
/// Blocks input while the game waits, for example for an answer of the backend. Taps are blocked at once; the wait screen becomes visible
/// only if the wait lasts longer than <see cref="VisibleAfterSec"/>.
/// </summary>
public class WaitScreenSubView : MetaSubView
{
    private const float VisibleAfterSec = 0.6f, FadeSec = 0.2f;

    public TolAssetPrefab waitScreenPrefab = new();

    private GameObject? waitScreen_, taps;
    private CanvasGroup? look;
    private bool isWaiting;
    private float waitedSec;

    public override void OnViewStart() => MetaManager.instance!.onPleaseWaitChanged += SetWaitScreenDisplay;

    public override void OnViewDestroy()
    {
        if (MetaManager.instance is { } root)
            root.onPleaseWaitChanged -= SetWaitScreenDisplay;
    }

    public void SetWaitScreenDisplay(bool isShow)
    {
        isWaiting = isShow;
        if (isShow && !waitScreen_.IsAlive() && waitScreenPrefab.GetPrefab() is { } template)
        {
            waitScreen_ = GameObject.Instantiate(template, Transform);
            waitScreen_.GetComponent<Canvas>()!.Camera = MetaView?.GetSubView<CameraSubView>()?.cameraDepth20;
            (taps, look) = (waitScreen_.Find("Taps"), waitScreen_.Find("Look")!.GetComponent<CanvasGroup>());
        }
        if (isShow)
            waitScreen_?.SetActive(true);
        taps?.SetActive(isShow);
    }

    /// <summary>
    /// Fades the screen in and out. If a second wait starts during the fade-out, the screen returns at once, so that the player sees a
    /// single wait.
    /// </summary>
    protected override void EachFrame()
    {
        if (!waitScreen_.IsAlive() || !waitScreen_.ActiveSelf)
            return;
        // Stay invisible while the loading screen is up: it already shows that the player has to wait.
        bool isSeen = isWaiting && TolSceneManager.instance?.isLoading != true;
        waitedSec = isSeen ? waitedSec + Clock.UnscaledDelta : 0;
        float step = Clock.UnscaledDelta / FadeSec;
        look!.Alpha = Math.Clamp(look.Alpha + (waitedSec >= VisibleAfterSec || isSeen && look.Alpha > 0 ? step : -step), 0, 1);
        if (!isWaiting && look.Alpha <= 0)
            waitScreen_.SetActive(false);
    }
}
