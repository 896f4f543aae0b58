using System.Collections;
using Lantern;

namespace Tolvane.UI;

/// <summary>Manages the open panels, in two layers: normal ones, and above them critical ones.</summary>
public class OverlaySubView : MetaSubView
{
    private static uint uid_;

    public TolAssetPrefab dimmerPrefab = new();

    public Action<UIOverlay>? onOpen;
    public Action<UIOverlay>? onClose;

    /// <summary>
    /// <c>onUnfocus</c> gets the panel that closes or that a new panel covers; <c>onFocus</c> then gets the new front panel of the same
    /// layer. The argument is null if there is no such panel.
    /// </summary>
    public Action<UIOverlay?>? onFocus, onUnfocus;

    private OverlaySubViewWorker baseWorker_ = null!, criticalWorker_ = null!;

    public static OverlaySubView? instance => MetaManager.MetaView?.GetSubView<OverlaySubView>();

    public override void OnInitialize()
    {
        baseWorker_ = Register(new OverlaySubViewWorker(this, "BaseOverlays", CameraDepthType.Depth0));
        criticalWorker_ = Register(new OverlaySubViewWorker(this, "CriticalOverlays", CameraDepthType.Depth10));
    }

    /// <summary>Creates a panel from its template, without opening it. If it never opens, it is destroyed with its scene.</summary>
    public T? Create<T>(TolAssetPrefab? reference) where T : UIOverlay => Create(reference?.GetPrefab()?.GetComponent<T>(), reference);

    public T? Create<T>(T? template, object? source = null) where T : UIOverlay
    {
        if (template == null)
        {
            Log.Error("[OverlaySubView] Invalid UIOverlay prefab " + source);
            return null;
        }
        T overlay = UIUtil.CreateUI(template);
        overlay.SetInstanceId(++uid_);
        // Add the handlers instead of setting them: parts of the panel may have subscribed when they were created.
        overlay.onCloseRequested += Close;
        overlay.onDestroy += OnOverlayDestroy;
        return overlay;
    }

    public T? Create<T>(string templatePath) where T : UIOverlay => Create<T>(new TolAssetPrefab(templatePath));

    public void Open(UIOverlay? overlay)
    {
        if (overlay.IsAlive())
            baseWorker_.Open(overlay);
        else
            Log.Error("[OverlaySubView].Open: Null overlay");
    }

    public void OpenCritical(UIOverlay? overlay)
    {
        if (!overlay.IsAlive())
        {
            Log.Error("[OverlaySubView].OpenCritical: Null overlay");
            return;
        }
        // Keep a critical panel outside the scenes, so that it survives a change of scene.
        overlay.Transform.SetParent(MetaView!.Transform, keepWorldPosition: false);
        criticalWorker_.Open(overlay);
    }

    public void Close(UIOverlay? overlay)
    {
        if (overlay == null)
            Log.Error("[OverlaySubViewWorker].Close: Null overlay");
        else if (!baseWorker_.Close(overlay))
            criticalWorker_.Close(overlay);
    }

    public void CloseAllOverlays(bool includeCritical, bool isRestart = false)
    {
        baseWorker_.CloseAllOverlays(isRestart);
        if (includeCritical)
            criticalWorker_.CloseAllOverlays(isRestart);
    }

    public UIOverlay? GetFrontOverlay() => baseWorker_.GetFrontOverlay();

    /// <summary>
    /// Returns the frontmost panel other than <paramref name="notice"/>, which may be open above it. Critical panels are in front of all
    /// others.
    /// </summary>
    internal UIOverlay? ForemostBelow(UIOverlay? notice) =>
        criticalWorker_.Overlays.FirstOrDefault(o => o != notice) ?? GetFrontOverlay();

    public bool IsFrontOverlay(UIOverlay? overlay) => overlay != null && overlay == GetFrontOverlay();

    public int GetOpenedOverlayCount() => baseWorker_.Count;

    public int GetOpenedCriticalOverlayCount() => criticalWorker_.Count;

    public IEnumerable<UIOverlay> GetAllOpenedOverlays() => baseWorker_.Overlays.Concat(criticalWorker_.Overlays);

    public T? GetOpenedOverlay<T>() where T : UIOverlay => baseWorker_.Find<T>() ?? criticalWorker_.Find<T>();

    public bool IsHaveOverlayWithComponent<T>() where T : class => GetAllOpenedOverlays().Any(o => o.GetComponent<T>() != null);

    /// <summary>Waits until no panel has been open for a whole frame, since one panel often follows another.</summary>
    public IEnumerator WaitForAllOverlayClosed()
    {
        for (int quiet = 0; ; quiet++)
        {
            if (baseWorker_.Count + criticalWorker_.Count > 0)
                quiet = -1;
            if (quiet == 1)
                yield break;
            yield return null;
        }
    }

    internal Camera? GetCamera(CameraDepthType depth, bool isFront)
    {
        CameraSubView? cameras = MetaView?.GetSubView<CameraSubView>();
        return isFront ? cameras?.GetNextDepthCamera(depth) : cameras?.GetCamera(depth);
    }

    private OverlaySubViewWorker Register(OverlaySubViewWorker worker)
    {
        worker.onOpen = o => onOpen?.Invoke(o);
        worker.onClose = o => onClose?.Invoke(o);
        worker.onFocus = o => onFocus?.Invoke(o);
        worker.onUnfocus = o => onUnfocus?.Invoke(o);
        return worker;
    }

    private void OnOverlayDestroy(UIOverlay overlay)
    {
        bool wasOpen = baseWorker_.OnOverlayDestroy(overlay) || criticalWorker_.OnOverlayDestroy(overlay);
        // A panel must be closed before it is destroyed, except when the program ends and everything is destroyed at once.
        if (wasOpen && !MetaManager.isAppQuitting)
            Log.Warning("[OverlaySubView].OnOverlayDestroyed: Please close overlay before destroying it.");
    }
}
