using Lantern;

namespace Tolvane.UI;

[Flags]
public enum CameraDimEffect { None = 0, Blur = 1, Grayscale = 2 }

/// <summary>The three cameras that draw the UI over the game. The picture of each can be dimmed on request.</summary>
[TemplateName("ScreenCameras")]
public class CameraSubView : MetaSubView
{
    public CameraDimEffect dimEffect = CameraDimEffect.Blur;
    public Camera? cameraDepth0, cameraDepth10, cameraDepth20;

    private readonly HashSet<string> locksDim0_ = [], locksDim10_ = [];

    public override void OnInitialize() => MetaView!.onCameraDimChangeRequested += OnCameraDimChangeRequested;

    public override void OnViewDestroy() => MetaView!.onCameraDimChangeRequested -= OnCameraDimChangeRequested;

    public Camera? GetCamera(CameraDepthType depth) => depth switch
    {
        CameraDepthType.Depth0 => cameraDepth0,
        CameraDepthType.Depth10 => cameraDepth10,
        CameraDepthType.Depth20 => cameraDepth20,
        _ => null,
    };

    public CameraDepthType GetNextDepth(CameraDepthType depth) =>
        depth == CameraDepthType.Depth0 ? CameraDepthType.Depth10 : CameraDepthType.Depth20;

    public Camera? GetNextDepthCamera(CameraDepthType depth) => depth == CameraDepthType.Depth20 ? null : GetCamera(GetNextDepth(depth));

    private void OnCameraDimChangeRequested(CameraDepthType depth, string id, bool isEnabled)
    {
        if (depth == CameraDepthType.Depth20)
            return;
        HashSet<string> locks = depth == CameraDepthType.Depth0 ? locksDim0_ : locksDim10_;
        if (isEnabled)
            locks.Add(id);
        else
            locks.Remove(id);
        if (GetCamera(depth) is { } camera)
            Dim(camera, locks.Count > 0);
    }

    /// <summary>Blurs the picture of a camera behind a panel or makes it gray, depending on <see cref="dimEffect"/>.</summary>
    public void Dim(Camera camera, bool isDim)
    {
        if (dimEffect.HasFlag(CameraDimEffect.Blur))
            camera.Blur = isDim;
        if (dimEffect.HasFlag(CameraDimEffect.Grayscale))
            camera.Grayscale = isDim;
    }
}

/// <summary>Lets one of the screen cameras draw the canvas on the same object.</summary>
public class CanvasTolCamera : Component
{
    public CameraDepthType cameraDepth;

    protected override void Activated()
    {
        if (GetComponent<Canvas>() is { } canvas)
            canvas.Camera = MetaManager.MetaView?.GetSubView<CameraSubView>()?.GetCamera(cameraDepth);
    }
}
