using Lantern;

namespace Tolvane.UI;

/// <summary>
/// One layer of open panels, the newest on top. The topmost panel that dims its background, and all panels above it, are drawn by the front
/// camera; all panels below it are drawn by the back camera, under the dimmer.
/// </summary>
public class OverlaySubViewWorker(OverlaySubView subView, string id, CameraDepthType cameraDepthType)
{
    private const int OrderStep = 10;

    /// <summary>The open panels, the topmost last.</summary>
    private readonly List<UIOverlay> overlayStack_ = [];
    private GameObject? dimmer_;
    private Tween shading_;
    private bool isDim_;

    public Action<UIOverlay>? onOpen, onClose;
    public Action<UIOverlay?>? onFocus, onUnfocus;

    public int Count => overlayStack_.Count;

    /// <summary>The open panels from the top down.</summary>
    public IEnumerable<UIOverlay> Overlays => Enumerable.Reverse(overlayStack_);

    /// <summary>Returns the topmost panel of a type. Allocates nothing, since rules call it many times a second.</summary>
    public T? Find<T>() where T : UIOverlay
    {
        for (int i = overlayStack_.Count - 1; i >= 0; i--)
            if (overlayStack_[i] is T found)
                return found;
        return null;
    }

    public UIOverlay? GetFrontOverlay() => overlayStack_.Count > 0 ? overlayStack_[^1] : null;

    public void Open(UIOverlay overlay)
    {
        Log.Info("[OverlaySubViewWorker].Open: " + overlay.id);
        UIOverlay? previous = GetFrontOverlay();
        Tell(overlay, static o => o.OnModelEventOpen(), nameof(UIOverlay.OnOpen));
        onOpen?.Invoke(overlay);
        overlayStack_.Remove(overlay);
        overlayStack_.Add(overlay);
        Sort();
        Unfocus(previous);
        Focus(overlay);
        TellFocus(previous, overlay);
    }

    public bool Close(UIOverlay overlay)
    {
        if (!overlayStack_.Remove(overlay))
            return false;
        Log.Info("[OverlaySubViewWorker].Close: " + overlay.id);
        Sort();
        Leave(overlay, isSeen: true);
        Focus(GetFrontOverlay());
        onFocus?.Invoke(GetFrontOverlay());
        return true;
    }

    public void CloseAllOverlays(bool isRestart)
    {
        UIOverlay[] open = [.. Overlays];
        overlayStack_.Clear();
        Sort();
        foreach (UIOverlay overlay in open)
            Leave(overlay, isSeen: false, isRestart);
    }

    /// <summary>Removes a panel that was destroyed while it was open.</summary>
    public bool OnOverlayDestroy(UIOverlay overlay)
    {
        bool wasFront = GetFrontOverlay() == overlay;
        if (!overlayStack_.Remove(overlay))
            return false;
        Sort();
        onClose?.Invoke(overlay);
        if (wasFront)
            Focus(GetFrontOverlay());
        return true;
    }

    private void Leave(UIOverlay overlay, bool isSeen, bool isClearedAway = false)
    {
        Unfocus(overlay);
        if (isSeen)
            Tell(overlay, o => onUnfocus?.Invoke(o), nameof(onUnfocus));
        Tell(overlay, o => o.OnModelEventClose(isSeen, isClearedAway), nameof(UIOverlay.OnClose));
        Tell(overlay, o => onClose?.Invoke(o), nameof(onClose));
    }

    private void TellFocus(UIOverlay? from, UIOverlay? to)
    {
        onUnfocus?.Invoke(from);
        onFocus?.Invoke(to);
    }

    private static void Focus(UIOverlay? overlay) => Tell(overlay, static o => o.OnModelEventFocus(), nameof(UIOverlay.OnFocus));

    private static void Unfocus(UIOverlay? overlay) => Tell(overlay, static o => o.OnModelEventUnfocus(), nameof(UIOverlay.OnUnfocus));

    /// <summary>Calls a method of a panel and logs its exceptions, so that it can't block the panels below it.</summary>
    private static void Tell(UIOverlay? overlay, Action<UIOverlay> moment, string name)
    {
        if (overlay == null)
            return;
        try { moment(overlay); }
        catch (Exception fault) { Log.Fault(fault, overlay, name); }
    }

    private void Sort()
    {
        bool isDim = false, isCovered = false;
        for (int i = overlayStack_.Count - 1; i >= 0; i--)
        {
            UIOverlay overlay = overlayStack_[i];
            overlay.Canvas.Camera = subView.GetCamera(cameraDepthType, isFront: !isDim);
            overlay.Canvas.SortingLayer = isDim ? "UI_Front" : "UI_Back";
            overlay.Canvas.SortingOrder = OrderStep * (i + 1);
            if (overlay.GraphicRaycaster is { } raycaster)
            {
                // Only the topmost panel with a raycaster takes taps: a panel without one leaves them to the panel below.
                raycaster.Enabled = !isCovered;
                isCovered = true;
            }
            isDim |= overlay.dimBackground;
        }
        SetDim(isDim);
    }

    /// <summary>Fades the dimmer in or out. This takes as long as blurring the game behind the panel.</summary>
    private void Shade(GameObject dimmer, bool isDim)
    {
        CanvasGroup shade = dimmer.GetComponent<CanvasGroup>()!;
        shade.BlocksHits = isDim;
        dimmer.SetActive(true);
        shading_.Stop();
        shading_ = Tween.Fade(shade, isDim ? 1 : 0, Painter.FocusSec, Ease.OutQuad, isDim ? null : () => dimmer.SetActive(false));
    }

    private void SetDim(bool isDim)
    {
        if (isDim && !dimmer_.IsAlive() && subView.dimmerPrefab?.GetPrefab() is { } template)
        {
            dimmer_ = GameObject.Instantiate(template, subView.Transform);
            dimmer_.GetComponent<Canvas>()!.Camera = subView.GetCamera(cameraDepthType, isFront: false);
            dimmer_.GetComponent<CanvasGroup>()!.Alpha = 0;
        }
        if (dimmer_.IsAlive())
        {
            dimmer_.GetComponent<Canvas>()!.SortingOrder = OrderStep * (overlayStack_.Count + 1);
            if (isDim != isDim_)
                Shade(dimmer_, isDim);
        }
        isDim_ = isDim;
        subView.onCameraDimChangeRequested?.Invoke(cameraDepthType, id, isDim);
    }
}
