using Lantern;

namespace Tolvane.UI;

/// <summary>Requests that the screen camera of this depth is dimmed, or withdraws the request with this id.</summary>
public delegate void CameraDimChangeDelegate(CameraDepthType cameraDepthType, string id, bool isEnabled);

/// <summary>One service of the UI: overlays, popups, cameras, texts and so on. <see cref="MetaView"/> initializes it.</summary>
public abstract class MetaSubView : Component
{
    public CameraDimChangeDelegate? onCameraDimChangeRequested;

    public MetaView? MetaView { get; private set; }

    public bool IsInitialized { get; private set; }

    public virtual void OnViewAwake(MetaView metaView) => MetaView = metaView;

    public virtual bool IsReadyToInit() => MetaView != null && !IsInitialized;

    public virtual void OnInitialize() { }

    public virtual void OnViewStart() { }

    public virtual void OnViewEnable() { }

    public virtual void OnViewDisable() { }

    public virtual void OnViewDestroy() { }

    public void Initialize()
    {
        OnInitialize();
        IsInitialized = true;
    }
}
