using Lantern;

namespace Tolvane.UI;

/// <summary>
/// One layer of open panels, the newest on top. The topmost panel that dims, and all above it, are drawn by the front camera;
/// everything below goes to the back camera, under the dimmer.
/// </summary>
public class OverlaySubViewWorker(OverlaySubView subView, string id, CameraDepthType cameraDepthType)
{
    private const int OrderStep = 10;

    /// <summary>The top is the last.</summary>
    private readonly List<UIOverlay> overlayStack_ = [];
    private GameObject? dimmer_;

    public Action<UIOverlay>? onOpen, onClose;
    public Action<UIOverlay?>? onFocus, onUnfocus;

    public int Count => overlayStack_.Count;

    /// <summary>From the top down.</summary>
    public IEnumerable<UIOverlay> Overlays => Enumerable.Reverse(overlayStack_);

    public UIOverlay? GetFrontOverlay() => overlayStack_.Count > 0 ? overlayStack_[^1] : null;

    public void Open(UIOverlay overlay)
    {
        Log.Info("[OverlaySubViewWorker].Open: " + overlay.id);
        UIOverlay? previous = GetFrontOverlay();
        overlay.OnModelEventOpen();
        onOpen?.Invoke(overlay);
        overlayStack_.Remove(overlay);
        overlayStack_.Add(overlay);
        Sort();
        if (previous == overlay)
            return;
        previous?.OnModelEventUnfocus();
        onUnfocus?.Invoke(previous);
        overlay.OnModelEventFocus();
        onFocus?.Invoke(overlay);
    }

    public bool Close(UIOverlay overlay)
    {
        if (!overlayStack_.Remove(overlay))
            return false;
        Log.Info("[OverlaySubViewWorker].Close: " + overlay.id);
        Sort();
        overlay.OnModelEventUnfocus();
        onUnfocus?.Invoke(overlay);
        overlay.OnModelEventClose();
        onClose?.Invoke(overlay);
        GetFrontOverlay()?.OnModelEventFocus();
        onFocus?.Invoke(GetFrontOverlay());
        return true;
    }

    public void CloseAllOverlays()
    {
        UIOverlay[] open = [.. Overlays];
        overlayStack_.Clear();
        foreach (UIOverlay overlay in open)
        {
            overlay.OnModelEventUnfocus();
            overlay.OnModelEventClose();
        }
        Sort();
    }

    /// <summary>A panel was destroyed while it was open.</summary>
    public bool OnOverlayDestroy(UIOverlay overlay)
    {
        bool wasFront = GetFrontOverlay() == overlay;
        if (!overlayStack_.Remove(overlay))
            return false;
        Sort();
        if (wasFront)
            GetFrontOverlay()?.OnModelEventFocus();
        return true;
    }

    private void Sort()
    {
        bool isDim = false;
        for (int i = overlayStack_.Count - 1; i >= 0; i--)
        {
            UIOverlay overlay = overlayStack_[i];
            overlay.Canvas.Camera = subView.GetCamera(cameraDepthType, isFront: !isDim);
            overlay.Canvas.SortingLayer = isDim ? "UI_Front" : "UI_Back";
            overlay.Canvas.SortingOrder = OrderStep * (i + 1);
            if (overlay.GraphicRaycaster is { } raycaster)
                raycaster.Enabled = i == overlayStack_.Count - 1;
            isDim |= overlay.dimBackground;
        }
        SetDim(isDim);
    }

    private void SetDim(bool isDim)
    {
        if (isDim && !dimmer_.IsAlive() && subView.dimmerPrefab.GetPrefab() is { } template)
        {
            dimmer_ = GameObject.Instantiate(template, subView.Transform);
            dimmer_.GetComponent<Canvas>()!.Camera = subView.GetCamera(cameraDepthType, isFront: false);
        }
        if (dimmer_.IsAlive())
        {
            dimmer_.GetComponent<Canvas>()!.SortingOrder = OrderStep * (overlayStack_.Count + 1);
            dimmer_.SetActive(isDim);
        }
        subView.onCameraDimChangeRequested?.Invoke(cameraDepthType, id, isDim);
    }
}
