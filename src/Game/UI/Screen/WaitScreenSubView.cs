using Lantern;

namespace Tolvane.UI;

/// <summary>Holds the player back for a moment: the backend must answer first. It becomes visible only when the moment grows long.</summary>
public class WaitScreenSubView : MetaSubView
{
    private const float VisibleAfterSec = 0.6f;

    public TolAssetPrefab waitScreenPrefab = new();

    private GameObject? waitScreen_;

    public override void OnViewStart() => MetaManager.instance!.onPleaseWaitChanged += SetWaitScreenDisplay;

    public override void OnViewDestroy()
    {
        if (MetaManager.instance is { } root)
            root.onPleaseWaitChanged -= SetWaitScreenDisplay;
    }

    public void SetWaitScreenDisplay(bool isShow)
    {
        if (isShow && !waitScreen_.IsAlive() && waitScreenPrefab.GetPrefab() is { } template)
        {
            waitScreen_ = GameObject.Instantiate(template, Transform);
            waitScreen_.GetComponent<Canvas>()!.Camera = MetaView?.GetSubView<CameraSubView>()?.cameraDepth20;
        }
        if (!waitScreen_.IsAlive())
            return;
        waitScreen_.SetActive(isShow);
        CanvasGroup group = waitScreen_.GetComponent<CanvasGroup>()!;
        group.Alpha = 0;
        if (isShow)
            Tween.Run(group, 0.2f, Ease.Linear, t => group.Alpha = t, delay: VisibleAfterSec, unscaled: true);
    }
}
